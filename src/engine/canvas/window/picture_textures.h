// The textures of the pictures on screens. A picture is loaded in another thread when the first item asks for
// it, usually in about the size that the item needs. Its texture stays as long as any item shows it. The
// atlas page of panels and buttons is loaded as a whole, because screens use many of them. From all other
// pages, pictures are loaded one by one.
#pragma once

#include <QImage>
#include <QPointer>
#include <QQuickItem>
#include <QSGTexture>
#include <deque>
#include <map>
#include <memory>
#include <tuple>
#include <vector>

#include "engine/view/picture.h"

namespace Tessera {

class PictureTextures {
 public:
  static PictureTextures& Get();

  // Call from an item's updatePaintNode. Returns nullptr if the texture isn't available yet, and has the item
  // painted again once it is. `size` is the number of canvas pixels per picture pixel.
  std::shared_ptr<QSGTexture> TextureFor(QQuickItem& item, const Picture& picture, double size);
  // Call before each frame. A frame creates at most kMaxAtOnce textures, so the last icons of a very full
  // screen appear in a later frame.
  void StartFrame() { texturesLeft_ = kMaxAtOnce; }
  // Call after each frame. Makes hidden items release their textures, and frees the images of older icons.
  // This happens only now, so that items that have appeared in this frame could still use them.
  void EndFrame();
  // Makes a hidden item release its texture once the next frame has been rendered.
  void ReleaseLater(QQuickItem& item) { hidden_.emplace_back(&item); }
  // Returns false while the picture is loading, and starts loading it if necessary.
  bool IsReady(const Picture& picture, double size);
  // The part of the atlas page that the picture's texture holds.
  QRect PartOf(const Picture& picture);
  // Sets the device pixels per canvas pixel. Afterwards all items have to ask for their textures again.
  void SetPixelScale(double scale) { pixelScale_ = scale; }

 private:
  struct Piece {
    std::weak_ptr<QSGTexture> texture;
    QImage image;  // freed once the picture is shown or no longer awaited; see kept_ for icons
    bool isOrdered = false, isBroken = false, isKept = false;
    bool isAwaited = false;  // requested since ForgetLater() last checked
    std::vector<QPointer<QQuickItem>> waiting;
    bool IsThere() const { return !texture.expired() || !image.isNull(); }
  };
  // The atlas page, x and y of the part on that page, and the width of the texture.
  using Key = std::tuple<int, int, int, int>;
  // Returns the key of a texture that is already loaded and large enough, otherwise that of the wanted size.
  Key KeyOf(const Picture& picture, double size);
  QSize PixelsOf(const Picture& picture, double size);
  void Order(const Picture& picture, double size);
  void Accept(Key key, const QImage& image);
  void Keep(Key key);
  void ForgetLater(Key key);

  static constexpr int kMaxAtOnce = 64;
  int texturesLeft_ = kMaxAtOnce;
  double pixelScale_ = 1;
  std::map<int, bool> isWhole_;  // whether each atlas page is loaded as a whole
  std::map<Key, Piece> pieces_;
  std::vector<QPointer<QQuickItem>> hidden_;
  std::deque<Key> kept_;  // recent icons; their images are kept, in case they are shown again soon
  std::vector<Key> old_;  // removed from kept_ since the last frame
};

}  // namespace Tessera
