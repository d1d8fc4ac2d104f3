// Draws the floating damage numbers. Each character of each style is painted once and kept as a picture.
#pragma once

#include <QPainterPath>
#include <QString>
#include <array>
#include <map>
#include <utility>

#include "engine/view/floating_numbers.h"
#include "engine/view/sprite_list.h"

namespace Tessera {

class NumberPainter {
 public:
  // Adds all numbers that show now.
  void Draw(SpriteList& out);

 private:
  void Draw(const FloatingNumber& number, double now, SpriteList& out);
  // A character in layers that lie over the same layers of its neighbours: halo, contour, face.
  struct Letter {
    std::array<const Picture*, 3> layers{};
    double advance = 0;
  };
  const Letter& LetterOf(QChar character, NumberStyle style, bool isCaption);
  double WidthOf(const QString& text, NumberStyle style, bool isCaption);
  void DrawText(const QString& text, NumberStyle style, bool isCaption, const Affine& place, float opacity,
                std::vector<Sprite>& out);

  std::map<std::pair<int, QChar>, Letter> letters_;  // by style, captions after all styles
};

}  // namespace Tessera
