#include "engine/view/window/texture_pixels.h"

#include <private/qrhi_p.h>

#include "engine/log.h"

namespace Tessera {

QRhiTexture* NewTexture(QRhi& rhi, QSize size) {
  const bool isLikeWindow = rhi.isTextureFormatSupported(QRhiTexture::BGRA8);
  QRhiTexture* texture = rhi.newTexture(isLikeWindow ? QRhiTexture::BGRA8 : QRhiTexture::RGBA8, size, 1,
                                        QRhiTexture::UsedAsTransferSource);
  if (!texture->create()) LogError("the graphics card has no room for the pictures");
  return texture;
}

void Bring(const std::vector<ImageArrival>& arrivals, QRhiTexture& texture,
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

}  // namespace Tessera
