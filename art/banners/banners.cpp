// Wide pictures behind text: dark on the left, with a scene on the right.
#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/catalogue.h"

namespace Tessera::Art {

namespace {

constexpr double kPixels = 1.5;

QImage DrawBanner(const Scene& scene) {
  const QRectF area(0, 0, kBannerWidth, kBannerHeight);
  Sheet stage(area), sheet(area);
  scene.paint(stage);

  const Path frame = RoundedBox(4.5, 4.5, 951, 216, 33);
  sheet.Painter().save();
  sheet.Painter().setClipPath(frame);
  sheet.Painter().drawImage(0, 0, stage.Take());
  sheet.Painter().restore();
  sheet.Line(RoundedBox(12, 12, 936, 201, 27), WithAlpha(scene.edge, .8), 4.5);
  sheet.Line(frame, kInk, 7.5);
  return sheet.Take();
}

}  // namespace

void AddBanners(Catalogue& catalogue) {
  for (const auto& scenes : {ContentScenes(), DungeonScenes(), GiftScenes(), NoviceScenes(), HallScenes()}) {
    for (const Scene& scene : scenes) {
      Picture picture;
      picture.name = scene.name;
      picture.family = scene.name;
      picture.scale = kPixels;
      picture.origin = Point(kBannerWidth, kBannerHeight) / 2;
      picture.draw = [scene] { return DrawBanner(scene); };
      catalogue.push_back(std::move(picture));
    }
  }
  AddOpponents(catalogue);
  AddJournal(catalogue);
}

}  // namespace Tessera::Art
