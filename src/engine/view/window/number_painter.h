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
  // Adds all numbers that show now.
  void Draw(SpriteList& out);

 private:
  // Where and how a number is drawn in this picture.
  struct Laid {
    const FloatingNumber* number;
    QString text;
    double letters, size;  // how wide the text is in its type, and what that is multiplied by
    bool hasCaption = false;
    Vec2 place{};  // the middle of its lower edge
    QRectF area{};
  };
  Laid Lay(const FloatingNumber& number, double now, const SpriteList& out);
  void Draw(const Laid& laid, double now, SpriteList& out);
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
  std::vector<Laid> laid_;                           // kept for its memory
};

}  // namespace Tessera
