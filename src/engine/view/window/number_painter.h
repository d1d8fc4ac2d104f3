// Draws the floating damage numbers. Each character of each style is painted once and kept as a picture.
#pragma once

#include <QPainterPath>
#include <QRectF>
#include <QString>
#include <array>
#include <map>
#include <utility>
#include <vector>

#include "engine/view/floating_numbers.h"
#include "engine/view/sprite_list.h"

namespace Tessera {

class NumberPainter {
 public:
  // Adds the sprites of all visible numbers. If two numbers overlap, ends one of them.
  void Draw(SpriteList& out);

 private:
  struct NumberLayout {
    const FloatingNumber* number;
    QString text;
    // `textWidth` is the width at the font size of the style, and `size` is the factor on that font size.
    double textWidth, size;
    bool hasCaption = false;
    Vec2 place{};  // the middle of the text's lower edge
    QRectF area{};
  };
  NumberLayout Lay(const FloatingNumber& number, double now, const SpriteList& out);
  void Draw(const NumberLayout& laid, double now, SpriteList& out);
  // A character in three layers: halo, contour, face. Each layer is drawn for the whole text before the next
  // one, so that no contour covers a neighbour's face.
  struct Letter {
    std::array<const Picture*, 3> layers{};
    double advance = 0;
  };
  const Letter& LetterOf(QChar character, NumberStyle style, bool isCaption);
  double WidthOf(const QString& text, NumberStyle style, bool isCaption);
  void DrawText(const QString& text, NumberStyle style, bool isCaption, const Affine& place, float opacity,
                std::vector<Sprite>& out);

  // Key: the style (plus NumberStyle::Count for captions) and the character.
  std::map<std::pair<int, QChar>, Letter> letters_;
  std::vector<NumberLayout> laid_;  // kept to reuse its memory
};

}  // namespace Tessera
