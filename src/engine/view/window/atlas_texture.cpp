#include "engine/view/window/atlas_texture.h"

#include <algorithm>
#include <utility>

namespace Tessera {

AtlasTexture::AtlasTexture() {
  setFiltering(Linear);
}

// Replaces earlier arrivals in the same area: their pictures have been removed from the atlas. Otherwise they
// would pile up while nothing is drawn.
void AtlasTexture::Change::Upload(ImageUpload arrival) {
  const QRect area(arrival.place, arrival.image.size());
  std::erase_if(arrivals, [&](const ImageUpload& other) {
    return area.intersects(QRect(other.place, other.image.size()));
  });
  arrivals.push_back(std::move(arrival));
}

void AtlasTexture::Change::Add(Change next) {
  if (!next.size.isEmpty()) {
    std::vector<AtlasPlan::Move> moved;
    // Pixels that aren't in the texture yet go directly to their new place.
    std::vector<ImageUpload> kept;
    for (const auto& [from, to] : next.moves) {
      const auto isHere = [&from](const AtlasPlan::Move& move) {
        return move.to.x == from.x && move.to.y == from.y;
      };
      const auto arrival = std::ranges::find(arrivals, QPoint(from.x - 1, from.y - 1), &ImageUpload::place);
      const auto before = std::ranges::find_if(moves, isHere);
      if (arrival != arrivals.end())
        kept.push_back({{to.x - 1, to.y - 1}, std::move(arrival->image)});
      else if (size.isEmpty())
        moved.push_back({from, to});
      else if (before != moves.end())
        moved.push_back({before->from, to});
    }
    *this = {next.size, std::move(moved), std::move(kept)};
  }
  for (ImageUpload& arrival : next.arrivals) Upload(std::move(arrival));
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
  // Moves the pictures within the same texture, by way of a temporary one that has only the used rows:
  // creating a texture of full size takes longer than a frame.
  if (rows == 0) return;
  const QSize used(size_.width(), rows);
  const Texture between = NewTexture(rhi, used);
  Copy(parts, *texture_, *between, updates);
  Copy({{{QPoint(), used}, {}}}, *between, *texture_, updates);
}

void AtlasTexture::commitTextureOperations(QRhi* rhi, QRhiResourceUpdateBatch* updates) {
  const Change change = std::exchange(change_, {});
  if (!change.size.isEmpty()) Move(change, *rhi, *updates);
  Upload(change.arrivals, *texture_, *updates);
}

}  // namespace Tessera
