// Pictures that the window paints itself while the game runs, such as shadows, numbers, names and speech
// bubbles. They are drawn like all others.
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

  // Stores the image as a picture with this name. `origin` is in pixels.
  const Picture& Add(const std::string& name, const QImage& image, QPointF origin, double scale = 1);
  // Stores only the function that paints the picture, and calls it whenever the pixels are needed.
  const Picture& Add(const std::string& name, QSize size, QPointF origin, std::function<QImage()> paint);
  const Picture* Find(const std::string& name) const;
  // Returns the pixels of a picture that the window paints itself.
  QImage ImageOf(const Picture& picture) const;

 private:
  struct Made {
    Picture picture;
    QImage image;
    std::function<QImage()> paint;  // if set, used instead of `image`
  };
  std::map<std::string, Made> made_;
};

}  // namespace Tessera
