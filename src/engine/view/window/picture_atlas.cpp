#include "engine/view/window/picture_atlas.h"

#include <QPointer>
#include <QQuickWindow>
#include <algorithm>
#include <iterator>
#include <utility>

#include "engine/view/window/made_pictures.h"
#include "engine/view/window/picture_reader.h"
#include "engine/view/window/sprite_item.h"

namespace Tessera {

PictureAtlas& PictureAtlas::Of(QQuickWindow& window) {
  auto* atlas = window.findChild<PictureAtlas*>(QString(), Qt::FindDirectChildrenOnly);
  return atlas ? *atlas : *new PictureAtlas(&window);
}

void PictureAtlas::RunFrame() {
  if (std::exchange(isLost_, false)) {
    plan_ = AtlasPlan(kWidth);
    changes_ = EmptyTexture();
  }
  plan_.StartFrame();
  // Those below a screen that covers them as well: they must be complete when it goes.
  std::vector<SpriteItem*> shown;
  std::ranges::copy_if(items_, std::back_inserter(shown), &SpriteItem::isVisible);
  for (SpriteItem* item : shown) item->Collect();
  for (SpriteItem* item : shown) item->Write(*this);
  if (plan_.IsFull()) {
    MakeRoom();
    for (SpriteItem* item : shown) item->Write(*this);
  }
  BringOrders();
}

void PictureAtlas::MakeRoom() {
  std::vector<AtlasPlan::Move> moves = plan_.MakeRoom();
  changes_.push_back({.size = {plan_.Width(), plan_.Height()}, .moves = std::move(moves)});
}

std::optional<QRectF> PictureAtlas::PlaceOf(const Picture& picture, double size) {
  const std::optional<AtlasPlan::Seat> seat = plan_.SeatOf(picture, size);
  if (!seat) return std::nullopt;
  const double width = plan_.Width(), height = plan_.Height();
  return QRectF(seat->x / width, seat->y / height, seat->width / width, seat->height / height);
}

void PictureAtlas::BringOrders() {
  for (const AtlasPlan::Guest& guest : plan_.TakeOrders()) {
    const AtlasPlan::Seat size = AtlasPlan::SizeOf(guest);
    const QSize pixels(size.width, size.height);
    if (guest.picture->page < 0) {
      Accept(guest, MadePictures::Get()
                        .ImageOf(*guest.picture)
                        .scaled(pixels, Qt::IgnoreAspectRatio, Qt::SmoothTransformation));
      continue;
    }
    PictureReader::Get().Read(*guest.picture, pixels, [atlas = QPointer(this), guest](const QImage& image) {
      if (atlas && !image.isNull()) atlas->Accept(guest, image);
    });
  }
}

void PictureAtlas::Accept(AtlasPlan::Guest guest, QImage image) {
  const std::optional<AtlasPlan::Seat> seat = plan_.Fill(guest);
  if (!seat) return;
  // With an empty edge: the texture's own pixels are anything at first.
  image = image.copy(-1, -1, seat->width + 2, seat->height + 2);
  changes_.back().arrivals.push_back(
      {{seat->x - 1, seat->y - 1}, image.convertToFormat(QImage::Format_RGBA8888_Premultiplied)});
}

std::shared_ptr<AtlasTexture> PictureAtlas::Texture() {
  std::shared_ptr<AtlasTexture> texture = texture_.lock();
  if (!texture) {
    texture_ = texture = std::make_shared<AtlasTexture>();
    // Some systems take the texture away while the window is hidden. Then all pictures are brought again.
    isLost_ = std::exchange(wasMade_, true);
    if (isLost_) changes_ = EmptyTexture();
  }
  texture->Add(std::exchange(changes_, std::vector<AtlasTexture::Change>(1)));
  return texture;
}

}  // namespace Tessera
