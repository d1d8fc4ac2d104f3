// Creates textures on the graphics card, uploads images into them, copies their pixels and allocates areas in
// them. If the card supports it, textures use BGRA, the usual pixel format of windows. Software rendering can
// then copy pixels instead of converting each one.
#pragma once

#include <QImage>
#include <QPoint>
#include <QRect>
#include <QSize>
#include <memory>
#include <vector>

class QQuickWindow;
class QRhi;
class QRhiResourceUpdateBatch;
class QRhiTexture;
class QSGAreaAllocator;

namespace Tessera {

// Deletes a texture, but not before the frame that is being rendered is finished.
struct TextureDeleter {
  void operator()(QRhiTexture* texture) const;
};
using Texture = std::unique_ptr<QRhiTexture, TextureDeleter>;

Texture NewTexture(QRhi& rhi, QSize size);
// Returns the maximum width and height of a texture, or INT_MAX if it isn't known yet. A window doesn't know
// its graphics card before its first frame.
int LongestSide(const QQuickWindow& window);

struct ImageUpload {
  QPoint place;
  QImage image;
};
void Upload(const std::vector<ImageUpload>& arrivals, QRhiTexture& texture, QRhiResourceUpdateBatch& updates);

struct PixelCopy {
  QRect from;
  QPoint to;
};
void Copy(const std::vector<PixelCopy>& parts, QRhiTexture& from, QRhiTexture& to,
          QRhiResourceUpdateBatch& updates);

// Allocates areas in a texture that many images share.
class TextureAreas {
 public:
  explicit TextureAreas(QSize size);
  ~TextureAreas();
  QRect Take(QSize size);  // empty if there is no room left
  void Release(QRect area);

 private:
  std::unique_ptr<QSGAreaAllocator> areas_;
};

}  // namespace Tessera
