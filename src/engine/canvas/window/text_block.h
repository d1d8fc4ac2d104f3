// Lays out a text with its colours and links, and paints it with or without the game's thick contour.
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
  QColor lowerColour;  // if valid, letters in `colour` fade to this colour towards the bottom
  QColor contour = QColor(0x2a, 0x17, 0x3d);
  double contourWidth = 0;
};

class TextBlock {
 public:
  // Lines wrap at `width`; if it is negative, they don't. `alignment`: 0 left, .5 centre, 1 right.
  void SetText(const QString& text, bool hasMarkup, const QFont& font, double width, double alignment);

  QSizeF Size() const { return size_; }
  bool HasLinks() const { return hasLinks_; }
  // Whether a line ends where no break is allowed, or within a katakana word that would fit if the text were
  // a little smaller.
  bool BreaksWord() const;
  // Returns the name of the link at a point of the block; empty if there is none.
  QString LinkAt(QPointF point) const;
  // The width of the margin that Draw() adds on each side, with room for the contour.
  static double Margin(const TextLook& look) { return look.contourWidth * 1.5 + 2; }
  // Paints the block and its margin at `pixels` pixels per unit. If `visibleCharacters` is negative, all are
  // visible.
  QImage Draw(const TextLook& look, int visibleCharacters, double pixels) const;

 private:
  void BreakLines(double width);

  std::unique_ptr<QTextLayout> layout_;
  double width_ = -1;  // at which lines wrap
  QSizeF size_;
  bool hasLinks_ = false;
};

}  // namespace Tessera
