// A laid-out piece of text: lines with their colours and links, and drawing it with the game's thick contour.
#pragma once

#include <QColor>
#include <QFont>
#include <QImage>
#include <QString>
#include <QTextLayout>
#include <memory>

namespace Tessera {

struct TextLook {
  QColor colour = Qt::white;
  QColor lowerColour;  // when valid, letters run from the colour at their top to this one
  QColor contour = QColor(0x2a, 0x17, 0x3d);
  double contourWidth = 0;
};

class TextBlock {
 public:
  // `width` wraps lines; negative never does. `alignment` is 0 for left, 1 for right.
  void SetText(const QString& text, bool hasMarkup, const QFont& font, double width, double alignment);

  QSizeF Size() const { return size_; }
  bool HasLinks() const { return hasLinks_; }
  // Whether a line ends within a word, because the word is wider than the block.
  bool BreaksWord() const;
  // The name of the link at a point of the block; empty without one.
  QString LinkAt(QPointF point) const;
  // How far the drawing reaches beyond the block on each side.
  static double Margin(const TextLook& look) { return look.contourWidth * 1.5 + 2; }
  // The block with its margin, `pixels` for each unit. A negative count shows all characters.
  QImage Draw(const TextLook& look, int visibleCharacters, double pixels) const;

 private:
  void BreakLines(double width);

  std::unique_ptr<QTextLayout> layout_;
  QSizeF size_;
  bool hasLinks_ = false;
};

}  // namespace Tessera
