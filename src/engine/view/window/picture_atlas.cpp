#include "engine/view/window/picture_atlas.h"

#include <QtGui/private/qrhi_p.h>

#include <map>
#include <utility>

#include "engine/clock.h"
#include "engine/log.h"
#include "engine/view/window/made_pictures.h"

namespace Tessera {

PictureAtlas::PictureAtlas() {
  setFiltering(Linear);
}

PictureAtlas::~PictureAtlas() = default;

PictureAtlas& PictureAtlas::Of(QQuickWindow& window) {
  static std::map<QQuickWindow*, std::unique_ptr<PictureAtlas>> atlases;
  std::unique_ptr<PictureAtlas>& atlas = atlases[&window];
  if (!atlas) {
    atlas.reset(new PictureAtlas);
    // Directly: the signal comes in the thread that draws.
    QObject::connect(
        &window, &QQuickWindow::sceneGraphInvalidated, &window, [&window] { atlases.erase(&window); },
        Qt::ConnectionType(Qt::DirectConnection | Qt::SingleShotConnection));
  }
  atlas->StartFrame(GameClock().FrameNumber());
  return *atlas;
}

void PictureAtlas::StartFrame(int64_t frame) {
  if (std::exchange(frame_, frame) != frame) MakeRoom();
}

bool PictureAtlas::MakeRoom() {
  if (!plan_.StartFrame()) return false;
  uploads_.clear();
  return true;
}

std::optional<QRect> PictureAtlas::PlaceOf(const Picture& picture) {
  const std::optional<AtlasPlan::Seat> seat = plan_.SeatOf(picture);
  if (!seat) return std::nullopt;
  const QRect place(seat->x, seat->y, seat->width, seat->height);
  if (seat->isNew) {
    QImage image = MadePictures::Get().ImageOf(picture);
    if (image.size() != place.size() && !image.isNull())
      image = image.scaled(place.size(), Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    // With an empty edge: the texture's own pixels are anything at first.
    image = image.copy(-1, -1, place.width() + 2, place.height() + 2);
    uploads_.push_back(
        {place.topLeft() - QPoint(1, 1), image.convertToFormat(QImage::Format_RGBA8888_Premultiplied)});
  }
  return place;
}

void PictureAtlas::commitTextureOperations(QRhi* rhi, QRhiResourceUpdateBatch* updates) {
  if (!texture_ || texture_->pixelSize() != textureSize()) {
    texture_.reset(rhi->newTexture(QRhiTexture::RGBA8, textureSize()));
    if (!texture_->create()) LogError("the graphics card has no room for the pictures");
  }
  if (uploads_.empty()) return;
  std::vector<QRhiTextureUploadEntry> entries;
  for (const Upload& upload : uploads_) {
    QRhiTextureSubresourceUploadDescription part(upload.image);
    part.setDestinationTopLeft(upload.place);
    entries.emplace_back(0, 0, part);
  }
  QRhiTextureUploadDescription description;
  description.setEntries(entries.begin(), entries.end());
  updates->uploadTexture(texture_.get(), description);
  uploads_.clear();
}

}  // namespace Tessera
