// Textures of the graphics card, and images on their way into them. Pixels lie there as they do in the
// window, if the card can: a processor that has to draw by itself copies them then, instead of taking each
// apart.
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

// Goes once the card no longer needs it.
struct TextureDeleter {
  void operator()(QRhiTexture* texture) const;
};
using Texture = std::unique_ptr<QRhiTexture, TextureDeleter>;

Texture NewTexture(QRhi& rhi, QSize size);
// How long a texture's sides may be. Only the window's first picture tells.
int LongestSide(const QQuickWindow& window);

struct ImageArrival {
  QPoint place;
  QImage image;
};
void Bring(const std::vector<ImageArrival>& arrivals, QRhiTexture& texture, QRhiResourceUpdateBatch& updates);

struct PixelCopy {
  QRect from;
  QPoint to;
};
void Copy(const std::vector<PixelCopy>& parts, QRhiTexture& from, QRhiTexture& to,
          QRhiResourceUpdateBatch& updates);

// Who lies where in a texture that many share.
class TextureAreas {
 public:
  explicit TextureAreas(QSize size);
  ~TextureAreas();
  QRect Take(QSize size);  // empty when there is no room left
  void GiveBack(QRect area);

 private:
  std::unique_ptr<QSGAreaAllocator> areas_;
};

}  // namespace Tessera
