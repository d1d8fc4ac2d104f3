// One texture with the pictures of all sprites in a window, so that a whole battle takes few draw calls.
// Places are assigned after each step of the game. Pixels are read in the background, and a sprite appears
// once its pixels have arrived.
#pragma once

#include <QObject>
#include <QRectF>
#include <memory>
#include <optional>
#include <vector>

#include "engine/view/atlas_plan.h"
#include "engine/view/window/atlas_texture.h"

class QQuickWindow;

namespace Tessera {

class SpriteItem;

class PictureAtlas final : public QObject {
  Q_OBJECT

 public:
  using QObject::QObject;
  static PictureAtlas& Of(QQuickWindow& window);

  void Add(SpriteItem& item) { items_.push_back(&item); }
  void Remove(SpriteItem& item) { std::erase(items_, &item); }
  // Makes all visible items write their sprites again. Call it after each step of the game.
  void RunFrame();

  // Returns the part of the texture that holds the picture, in coordinates from 0 to 1, or nothing until its
  // pixels have arrived. `size` is in device pixels per pixel of the picture.
  std::optional<QRectF> PlaceOf(const Picture& picture, double size);
  // Counts the calls of PlaceOf for which the pixels were missing or too coarse.
  unsigned Awaited() const { return plan_.Awaited(); }
  // Requests the pixels of a picture that will soon be shown.
  void Expect(const Picture& picture, double size) { plan_.Expect(picture, size); }

  // Returns the texture and passes it all changes. Call it only from updatePaintNode.
  std::shared_ptr<AtlasTexture> Texture();

 private:
  void Repack();
  // Gets the pixels that `plan_` has requested: starts reading them in the background, or paints them at once
  // if the window makes the picture itself. Returns true if any were painted: their sprites can be written in
  // this same frame.
  bool ProcessRequests();
  void ExpectFamily(AtlasPlan::SizedPicture sizedPicture);
  void Accept(AtlasPlan::SizedPicture sizedPicture, QImage image);

  static constexpr int kWidth = 2048;
  AtlasTexture::Change EmptyTexture() const { return {.size = {kWidth, firstHeight_}}; }
  int firstHeight_ = kWidth;
  AtlasPlan plan_{kWidth, kWidth};
  std::vector<SpriteItem*> items_;
  AtlasTexture::Change change_ = EmptyTexture();  // since the last drawn frame
  std::weak_ptr<AtlasTexture> texture_;           // owned by the nodes that draw with it
  bool wasMade_ = false, isLost_ = false;
};

}  // namespace Tessera
