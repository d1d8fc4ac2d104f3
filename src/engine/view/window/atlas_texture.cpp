#include "engine/view/window/atlas_texture.h"

#include <algorithm>
#include <iterator>
#include <utility>

namespace Tessera {

AtlasTexture::AtlasTexture() {
  setFiltering(Linear);
}

void AtlasTexture::Add(std::vector<Change> changes) {
  std::ranges::move(changes, std::back_inserter(changes_));
}

void AtlasTexture::Move(const Change& change, QRhi& rhi, QRhiResourceUpdateBatch& updates) {
  std::vector<PixelCopy> parts;  // with the empty edge around each picture
  int rows = 0;
  for (const auto& [from, to] : change.moves) {
    parts.push_back({{from.x - 1, from.y - 1, from.width + 2, from.height + 2}, {to.x - 1, to.y - 1}});
    rows = std::max(rows, to.y + to.height + 1);
  }
  if (std::exchange(size_, change.size) != change.size || !texture_) {
    const Texture before = std::exchange(texture_, NewTexture(rhi, size_));
    if (before) Copy(parts, *before, *texture_, updates);
    return;
  }
  // Within the same texture by way of a small one: making a large one takes longer than a picture may.
  if (rows == 0) return;
  const QSize used(size_.width(), rows);
  const Texture between = NewTexture(rhi, used);
  Copy(parts, *texture_, *between, updates);
  Copy({{{QPoint(), used}, {}}}, *between, *texture_, updates);
}

void AtlasTexture::commitTextureOperations(QRhi* rhi, QRhiResourceUpdateBatch* updates) {
  for (const Change& change : std::exchange(changes_, {})) {
    if (!change.size.isEmpty()) Move(change, *rhi, *updates);
    Bring(change.arrivals, *texture_, *updates);
  }
}

}  // namespace Tessera
