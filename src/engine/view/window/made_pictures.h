// Pictures that the window paints itself while the game runs: shadows, numbers, names and speech bubbles.
// They are drawn like all others.
#pragma once

#include <QImage>
#include <functional>
#include <map>
#include <string>

#include "engine/view/picture.h"

namespace Tessera {

class MadePictures {
 public:
  static MadePictures& Get();

  // Keeps the picture under its name; `origin` in pixels.
  const Picture& Add(const std::string& name, const QImage& image, QPointF origin, double scale = 1);
  // Keeps only how it is painted.
  const Picture& Add(const std::string& name, QSize size, QPointF origin, std::function<QImage()> paint);
  const Picture* Find(const std::string& name) const;
  // The pixels of a picture that was made here.
  QImage ImageOf(const Picture& picture) const;

 private:
  struct Made {
    Picture picture;
    QImage image;
    std::function<QImage()> paint;  // when there is no image
  };
  std::map<std::string, Made> made_;
};

}  // namespace Tessera
