#include "engine/view/window/atlas_texture.h"

#include <private/qrhi_p.h>

#include <algorithm>
#include <iterator>
#include <utility>

namespace Tessera {

AtlasTexture::AtlasTexture() {
  setFiltering(Linear);
}

AtlasTexture::~AtlasTexture() = default;

void AtlasTexture::Add(std::vector<Change> changes) {
  std::ranges::move(changes, std::back_inserter(changes_));
}

void AtlasTexture::Move(const Change& change, QRhi& rhi, QRhiResourceUpdateBatch& updates) {
  const auto copy = [&](QRhiTexture* to, QRhiTexture* from) {
    for (const AtlasPlan::Move& move : change.moves) {
      QRhiTextureCopyDescription part;  // with the empty edge around the picture
      part.setPixelSize({move.from.width + 2, move.from.height + 2});
      part.setSourceTopLeft({move.from.x - 1, move.from.y - 1});
      part.setDestinationTopLeft({move.to.x - 1, move.to.y - 1});
      updates.copyTexture(to, from, part);
    }
  };
  if (std::exchange(size_, change.size) != change.size || !texture_) {
    QRhiTexture* before = texture_.release();
    texture_.reset(NewTexture(rhi, size_));
    if (!before) return;
    copy(texture_.get(), before);
    before->deleteLater();
    return;
  }
  // Within the same texture by way of a small one: making a large one takes longer than a picture may.
  int rows = 0;
  for (const AtlasPlan::Move& move : change.moves) rows = std::max(rows, move.to.y + move.to.height + 1);
  if (rows == 0) return;
  QRhiTexture* between = NewTexture(rhi, {size_.width(), rows});
  copy(between, texture_.get());
  QRhiTextureCopyDescription all;
  all.setPixelSize(between->pixelSize());
  updates.copyTexture(texture_.get(), between, all);
  between->deleteLater();
}

void AtlasTexture::commitTextureOperations(QRhi* rhi, QRhiResourceUpdateBatch* updates) {
  for (const Change& change : std::exchange(changes_, {})) {
    if (!change.size.isEmpty()) Move(change, *rhi, *updates);
    Bring(change.arrivals, *texture_, *updates);
  }
}

}  // namespace Tessera
