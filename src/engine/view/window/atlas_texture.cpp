#include "engine/view/window/atlas_texture.h"

#include <QtGui/private/qrhi_p.h>

#include <iterator>
#include <utility>

#include "engine/log.h"

namespace Tessera {

AtlasTexture::AtlasTexture() {
  setFiltering(Linear);
}

AtlasTexture::~AtlasTexture() = default;

void AtlasTexture::Add(std::vector<Change> changes) {
  std::ranges::move(changes, std::back_inserter(changes_));
}

void AtlasTexture::Move(const Change& change, QRhi& rhi, QRhiResourceUpdateBatch& updates) {
  size_ = change.size;
  QRhiTexture* before = texture_.release();
  texture_.reset(rhi.newTexture(QRhiTexture::RGBA8, size_, 1, QRhiTexture::UsedAsTransferSource));
  if (!texture_->create()) LogError("the graphics card has no room for the pictures");
  if (!before) return;
  for (const AtlasPlan::Move& move : change.moves) {
    QRhiTextureCopyDescription part;  // with the empty edge around the picture
    part.setPixelSize({move.from.width + 2, move.from.height + 2});
    part.setSourceTopLeft({move.from.x - 1, move.from.y - 1});
    part.setDestinationTopLeft({move.to.x - 1, move.to.y - 1});
    updates.copyTexture(texture_.get(), before, part);
  }
  before->deleteLater();
}

void AtlasTexture::commitTextureOperations(QRhi* rhi, QRhiResourceUpdateBatch* updates) {
  for (const Change& change : std::exchange(changes_, {})) {
    if (!change.size.isEmpty()) Move(change, *rhi, *updates);
    if (change.arrivals.empty()) continue;
    std::vector<QRhiTextureUploadEntry> entries;
    for (const auto& [place, image] : change.arrivals) {
      QRhiTextureSubresourceUploadDescription part(image);
      part.setDestinationTopLeft(place);
      entries.emplace_back(0, 0, part);
    }
    QRhiTextureUploadDescription description;
    description.setEntries(entries.begin(), entries.end());
    updates->uploadTexture(texture_.get(), description);
  }
}

}  // namespace Tessera
