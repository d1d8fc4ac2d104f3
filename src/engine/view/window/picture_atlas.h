// All pictures from which a window draws its sprites, in one texture, so that a whole battle takes one draw
// call. What lies where is settled after each step of the game; pixels are read meanwhile, and a sprite shows
// once its own are there.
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
  // Lets all items that can be seen write their sprites anew. After each step of the game.
  void RunFrame();

  // The part of the texture that holds the picture, from 0 to 1; nothing until its pixels are there. `size`
  // is in pixels of the window for each of the picture's own.
  std::optional<QRectF> PlaceOf(const Picture& picture, double size);
  // Rises with each picture that was to be drawn and isn't there as large as that.
  unsigned Awaited() const { return plan_.Awaited(); }
  // Brings the pixels of what will soon be shown.
  void Expect(const Picture& picture, double size) { plan_.Expect(picture, size); }

  // The texture with all that has changed. Only from within updatePaintNode.
  std::shared_ptr<AtlasTexture> Texture();

 private:
  void MakeRoom();
  // True when some of them are there at once.
  bool BringOrders();
  void ExpectFamily(AtlasPlan::Guest guest);
  void Accept(AtlasPlan::Guest guest, QImage image);

  static constexpr int kWidth = 2048;
  AtlasTexture::Change EmptyTexture() const { return {.size = {kWidth, firstHeight_}}; }
  int firstHeight_ = kWidth;
  AtlasPlan plan_{kWidth, kWidth};
  std::vector<SpriteItem*> items_;
  AtlasTexture::Change change_ = EmptyTexture();  // since the last picture
  std::weak_ptr<AtlasTexture> texture_;           // held by those who draw with it
  bool wasMade_ = false, isLost_ = false;
};

}  // namespace Tessera
