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
  // Some graphics cards don't support textures that are 2 * kWidth high, and would draw black boxes.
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
  const std::optional<AtlasPlan::Region> region = plan_.RegionOf(picture, size);
  if (!region) return std::nullopt;
  const double width = plan_.Width(), height = plan_.Height();
  return QRectF(region->x / width, region->y / height, region->width / width, region->height / height);
}

// Requests all pictures with the same Picture::page as `sizedPicture`, for example the closed eyes of a
// figure or the later frames of an animation. Pages with many pictures are skipped, because few of those are
// shown at the same time.
void PictureAtlas::ExpectFamily(AtlasPlan::SizedPicture sizedPicture) {
  constexpr size_t kLargest = 48;
  std::vector<const Picture*> family;
  for (const Picture& picture : GamePictures().All())
    if (picture.page == sizedPicture.picture->page) family.push_back(&picture);
  if (family.size() > kLargest) return;
  for (const Picture* picture : family) plan_.ExpectSibling(*picture, sizedPicture);
}

bool PictureAtlas::ProcessRequests() {
  bool isPainted = false;
  std::vector<AtlasPlan::SizedPicture> requests = plan_.TakeRequests();
  std::set<int> pages;
  for (const AtlasPlan::SizedPicture& sizedPicture : requests)
    if (sizedPicture.picture->page >= 0 && pages.insert(sizedPicture.picture->page).second)
      ExpectFamily(sizedPicture);
  std::ranges::copy(plan_.TakeRequests(), std::back_inserter(requests));

  std::vector<PictureReader::Request> readRequests;
  for (const AtlasPlan::SizedPicture& sizedPicture : requests) {
    const AtlasPlan::Region region = AtlasPlan::SizeOf(sizedPicture);
    const QSize size(region.width, region.height);
    if (sizedPicture.picture->page < 0) {
      const QImage made = MadePictures::Get().ImageOf(*sizedPicture.picture);
      Accept(sizedPicture, made.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation));
      isPainted = true;
      continue;
    }
    readRequests.push_back(
        {sizedPicture.picture, size, [atlas = QPointer(this), sizedPicture](const QImage& image) {
           if (atlas && !image.isNull()) atlas->Accept(sizedPicture, image);
         }});
  }
  if (!readRequests.empty()) PictureReader::Get().Read(std::move(readRequests));
  return isPainted;
}

void PictureAtlas::Accept(AtlasPlan::SizedPicture sizedPicture, QImage image) {
  const std::optional<AtlasPlan::Region> region = plan_.Fill(sizedPicture);
  if (!region) return;
  // Adds a transparent edge. Without it, smooth scaling would blend in the pixels around the picture, which
  // are undefined in a new texture.
  image = image.copy(-1, -1, region->width + 2, region->height + 2);
  change_.Upload({{region->x - 1, region->y - 1}, std::move(image)});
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
