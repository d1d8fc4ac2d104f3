#include "engine/canvas/window/picture_textures.h"

#include <QTimer>
#include <algorithm>
#include <chrono>
#include <cmath>
#include <utility>

#include "engine/view/window/image_texture.h"
#include "engine/view/window/picture_reader.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

constexpr std::chrono::seconds kLongestWait{5};  // time between the checks of ForgetLater()
constexpr size_t kMaxKept = 24;
constexpr qsizetype kLargestKept = 200'000;  // bytes; enough for an icon

bool HasPanels(int page) {
  return std::ranges::any_of(GamePictures().All(), [page](const Picture& picture) {
    return picture.page == page && picture.left + picture.top + picture.right + picture.bottom > 0;
  });
}

}  // namespace

PictureTextures& PictureTextures::Get() {
  static PictureTextures textures;
  return textures;
}

void PictureTextures::EndFrame() {
  for (const QPointer<QQuickItem>& item : std::exchange(hidden_, {}))
    if (item) item->update();
  for (const Key& key : std::exchange(old_, {}))
    if (!pieces_[key].isKept) pieces_[key].image = {};
}

QRect PictureTextures::PartOf(const Picture& picture) {
  const auto [place, isNew] = isWhole_.try_emplace(picture.page);
  if (isNew) place->second = HasPanels(picture.page);
  // Landscapes are wider than the canvas, and screens show only their middle.
  const int beyond = picture.name.starts_with("Map/") ? (picture.width - int(kCanvasWidth)) / 2 : 0;
  if (!place->second) return {picture.x + beyond, picture.y, picture.width - 2 * beyond, picture.height};
  const PicturePage& page = GamePictures().Pages().at(size_t(picture.page));
  return {0, 0, page.width, page.height};
}

PictureTextures::Key PictureTextures::KeyOf(const Picture& picture, double size) {
  const QRect part = PartOf(picture);
  const Key wanted{picture.page, part.x(), part.y(), PixelsOf(picture, size).width()};
  const auto isSamePart = [&](const Key& key) {
    return std::get<0>(key) == picture.page && std::get<1>(key) == part.x() && std::get<2>(key) == part.y();
  };
  for (auto finer = pieces_.lower_bound(wanted); finer != pieces_.end() && isSamePart(finer->first); ++finer)
    if (finer->second.IsThere()) return finer->first;
  return wanted;
}

// The size at which a picture is loaded: the shown size, rounded up to eighths of its own size, so that a
// growing picture isn't loaded again for each size. It is never larger than the picture's own size.
QSize PictureTextures::PixelsOf(const Picture& picture, double size) {
  constexpr double kSteps = 8;
  const QSize own = PartOf(picture).size();
  if (isWhole_[picture.page]) return own;
  const double share = std::ceil(std::max(size, 1 / kSteps) * kSteps - .01) / kSteps;
  return (own * std::min(1., share * pixelScale_)).expandedTo({1, 1});
}

std::shared_ptr<QSGTexture> PictureTextures::TextureFor(QQuickItem& item, const Picture& picture,
                                                        double size) {
  const Key key = KeyOf(picture, size);
  Piece& piece = pieces_[key];
  if (auto texture = piece.texture.lock()) return texture;
  if (piece.image.isNull()) {
    if (!IsReady(picture, size)) piece.waiting.emplace_back(&item);
    return nullptr;
  }
  if (texturesLeft_ == 0) {
    item.update();
    return nullptr;
  }
  --texturesLeft_;
  const bool isSmall = piece.image.sizeInBytes() < kLargestKept;
  const std::shared_ptr<QSGTexture> texture =
      NewImageTexture(piece.image, isSmall ? TextureRoom::Common : TextureRoom::Own);
  piece.texture = texture;
  Keep(key);
  return texture;
}

bool PictureTextures::IsReady(const Picture& picture, double size) {
  Piece& piece = pieces_[KeyOf(picture, size)];
  piece.isAwaited = true;
  if (piece.IsThere() || piece.isBroken) return true;
  if (!std::exchange(piece.isOrdered, true)) Order(picture, size);
  return false;
}

void PictureTextures::Order(const Picture& picture, double size) {
  const QRect rect = PartOf(picture);
  Picture part;
  part.page = picture.page;
  part.x = rect.x();
  part.y = rect.y();
  part.width = rect.width();
  part.height = rect.height();
  PictureReader::Get().Read(part, PixelsOf(picture, size),
                            [this, key = KeyOf(picture, size)](const QImage& image) { Accept(key, image); });
}

void PictureTextures::Accept(Key key, const QImage& image) {
  Piece& piece = pieces_[key];
  piece.image = image;
  piece.isOrdered = false;
  piece.isBroken = image.isNull();
  for (const QPointer<QQuickItem>& item : std::exchange(piece.waiting, {}))
    if (item) item->update();
  ForgetLater(key);
}

// Frees an image that isn't shown in time, because its screen may have been closed. A screen that still waits
// for other images keeps those that it has. Otherwise a slow device would load them again and again and never
// show the screen.
void PictureTextures::ForgetLater(Key key) {
  QTimer::singleShot(kLongestWait, [this, key] {
    Piece& late = pieces_[key];
    if (std::exchange(late.isAwaited, false)) return ForgetLater(key);
    if (!late.isKept) late.image = {};
  });
}

void PictureTextures::Keep(Key key) {
  Piece& piece = pieces_[key];
  if (piece.isKept) return;
  if (piece.image.sizeInBytes() > kLargestKept) {
    piece.image = {};
    return;
  }
  piece.isKept = true;
  kept_.push_back(key);
  if (kept_.size() <= kMaxKept) return;
  pieces_[kept_.front()].isKept = false;
  old_.push_back(kept_.front());
  kept_.pop_front();
}

}  // namespace Tessera
