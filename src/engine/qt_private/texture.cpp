#include "engine/qt_private/texture.h"

#include <private/qquickwindow_p.h>
#include <private/qrhi_p.h>
#include <private/qsgareaallocator_p.h>

#include <climits>

#include "engine/log.h"

namespace Tessera {

void TextureDeleter::operator()(QRhiTexture* texture) const {
  texture->deleteLater();
}

Texture NewTexture(QRhi& rhi, QSize size) {
  const bool isLikeWindow = rhi.isTextureFormatSupported(QRhiTexture::BGRA8);
  Texture texture(rhi.newTexture(isLikeWindow ? QRhiTexture::BGRA8 : QRhiTexture::RGBA8, size, 1,
                                 QRhiTexture::UsedAsTransferSource));
  if (!texture->create()) LogError("the graphics card has no room for the pictures");
  return texture;
}

int LongestSide(const QQuickWindow& window) {
  static int longest = 0;  // kept, because the graphics card can't be asked while it is lost
  const QRhi* rhi = QQuickWindowPrivate::get(const_cast<QQuickWindow*>(&window))->rhi;
  if (longest == 0 && rhi) longest = rhi->resourceLimit(QRhi::TextureSizeMax);
  return longest == 0 ? INT_MAX : longest;
}

void Upload(const std::vector<ImageUpload>& arrivals, QRhiTexture& texture,
            QRhiResourceUpdateBatch& updates) {
  if (arrivals.empty()) return;
  const auto format = texture.format() == QRhiTexture::BGRA8 ? QImage::Format_ARGB32_Premultiplied
                                                             : QImage::Format_RGBA8888_Premultiplied;
  std::vector<QRhiTextureUploadEntry> entries;
  for (const auto& [place, image] : arrivals) {
    QRhiTextureSubresourceUploadDescription part(image.convertToFormat(format));
    part.setDestinationTopLeft(place);
    entries.emplace_back(0, 0, part);
  }
  QRhiTextureUploadDescription description;
  description.setEntries(entries.begin(), entries.end());
  updates.uploadTexture(&texture, description);
}

void Copy(const std::vector<PixelCopy>& parts, QRhiTexture& from, QRhiTexture& to,
          QRhiResourceUpdateBatch& updates) {
  for (const PixelCopy& part : parts) {
    QRhiTextureCopyDescription description;
    description.setPixelSize(part.from.size());
    description.setSourceTopLeft(part.from.topLeft());
    description.setDestinationTopLeft(part.to);
    updates.copyTexture(&to, &from, description);
  }
}

TextureAreas::TextureAreas(QSize size) : areas_(std::make_unique<QSGAreaAllocator>(size)) {}

TextureAreas::~TextureAreas() = default;

QRect TextureAreas::Take(QSize size) {
  return areas_->allocate(size);
}

void TextureAreas::Release(QRect area) {
  areas_->deallocate(area);
}

}  // namespace Tessera
