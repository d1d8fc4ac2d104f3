#include "engine/view/window/picture_atlas.h"

#include <QPointer>
#include <QQuickWindow>
#include <QScreen>
#include <algorithm>
#include <iterator>
#include <set>
#include <utility>

#include "engine/view/window/made_pictures.h"
#include "engine/view/window/picture_reader.h"
#include "engine/view/window/sprite_item.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

constexpr double kSmallCanvas = 900;  // device pixels; wider canvases need a higher texture

}  // namespace

PictureAtlas& PictureAtlas::Of(QQuickWindow& window) {
  auto* atlas = window.findChild<PictureAtlas*>(QString(), Qt::FindDirectChildrenOnly);
  return atlas ? *atlas : *new PictureAtlas(&window);
}

void PictureAtlas::RunFrame() {
  // Larger windows need a larger texture. Its height follows from the screen, not from the window's current
  // size: a new texture is empty at first, and all figures would vanish for a moment when the window grows.
  const auto& window = *static_cast<QQuickWindow*>(parent());
  const QSize screen = window.screen()->size();
  const double canvas =
      std::min(screen.width() / kCanvasWidth, screen.height() / kCanvasHeight) * kCanvasWidth;
  // Some graphics cards don't support textures of this height and would draw black boxes.
  const bool canBeHigh = LongestSide(window) >= 2 * kWidth;
  const bool isLarge = canvas * window.effectiveDevicePixelRatio() > kSmallCanvas;
  const int height = canBeHigh && isLarge ? 2 * kWidth : kWidth;
  const bool isOther = std::exchange(firstHeight_, height) != height;
  if (std::exchange(isLost_, false) || isOther) {
    plan_ = AtlasPlan(kWidth, height);
    change_ = EmptyTexture();
  }
  plan_.SetCanGrow(canBeHigh);
  plan_.StartFrame();
  // Includes items that are covered by a screen: they must be ready when it closes.
  std::vector<SpriteItem*> shown;
  std::ranges::copy_if(items_, std::back_inserter(shown), &SpriteItem::isVisible);
  for (SpriteItem* item : shown) item->Collect();
  const auto write = [&] {
    for (SpriteItem* item : shown) item->Write(*this);
  };
  write();
  if (plan_.IsFull()) {
    Repack();
    write();
  }
  if (ProcessRequests()) write();
}

void PictureAtlas::Repack() {
  std::vector<AtlasPlan::Move> moves = plan_.Repack();
  change_.Add({.size = {plan_.Width(), plan_.Height()}, .moves = std::move(moves)});
}

std::optional<QRectF> PictureAtlas::PlaceOf(const Picture& picture, double size) {
  const std::optional<AtlasPlan::Region> seat = plan_.RegionOf(picture, size);
  if (!seat) return std::nullopt;
  const double width = plan_.Width(), height = plan_.Height();
  return QRectF(seat->x / width, seat->y / height, seat->width / width, seat->height / height);
}

// Requests all pictures on the guest's atlas page together, for example the closed eyes of a figure or the
// later frames of an animation. Pages with many pictures are skipped, because few of those are shown at the
// same time.
void PictureAtlas::ExpectFamily(AtlasPlan::SizedPicture guest) {
  constexpr size_t kLargest = 48;
  std::vector<const Picture*> family;
  for (const Picture& picture : GamePictures().All())
    if (picture.page == guest.picture->page) family.push_back(&picture);
  if (family.size() > kLargest) return;
  for (const Picture* picture : family) plan_.ExpectSibling(*picture, guest);
}

bool PictureAtlas::ProcessRequests() {
  bool isPainted = false;
  std::vector<AtlasPlan::SizedPicture> orders = plan_.TakeRequests();
  std::set<int> pages;
  for (const AtlasPlan::SizedPicture& guest : orders)
    if (guest.picture->page >= 0 && pages.insert(guest.picture->page).second) ExpectFamily(guest);
  std::ranges::copy(plan_.TakeRequests(), std::back_inserter(orders));

  std::vector<PictureReader::Wish> wishes;
  for (const AtlasPlan::SizedPicture& guest : orders) {
    const AtlasPlan::Region seat = AtlasPlan::SizeOf(guest);
    const QSize size(seat.width, seat.height);
    if (guest.picture->page < 0) {
      const QImage made = MadePictures::Get().ImageOf(*guest.picture);
      Accept(guest, made.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation));
      isPainted = true;
      continue;
    }
    wishes.push_back({guest.picture, size, [atlas = QPointer(this), guest](const QImage& image) {
                        if (atlas && !image.isNull()) atlas->Accept(guest, image);
                      }});
  }
  if (!wishes.empty()) PictureReader::Get().Read(std::move(wishes));
  return isPainted;
}

void PictureAtlas::Accept(AtlasPlan::SizedPicture guest, QImage image) {
  const std::optional<AtlasPlan::Region> seat = plan_.Fill(guest);
  if (!seat) return;
  // Adds an empty edge, because the pixels of a new texture are undefined.
  image = image.copy(-1, -1, seat->width + 2, seat->height + 2);
  change_.Upload({{seat->x - 1, seat->y - 1}, std::move(image)});
}

std::shared_ptr<AtlasTexture> PictureAtlas::Texture() {
  std::shared_ptr<AtlasTexture> texture = texture_.lock();
  if (!texture) {
    texture_ = texture = std::make_shared<AtlasTexture>();
    // Some systems discard the texture while the window is hidden. Then all pictures are read again.
    isLost_ = std::exchange(wasMade_, true);
    if (isLost_) change_ = EmptyTexture();
  }
  texture->Add(std::exchange(change_, {}));
  return texture;
}

}  // namespace Tessera
