// The pictures that a window's screens show, on the graphics card. Each is read in another thread when the
// first item asks for it, no larger than the item shows it, and stays as long as one does. The page of panels
// and buttons, which every screen needs, is read as a whole; of all others each picture by itself, since a
// screen shows few of many icons.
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

  // For an item's updatePaintNode, which is called again once the picture is there; nullptr until then.
  // `size` is in pixels of the canvas for each of the picture's own.
  std::shared_ptr<QSGTexture> TextureFor(QQuickItem& item, const Picture& picture, double size);
  // Before each picture of the window. The last icons of a screen that is full of them come a picture later.
  void StartFrame() { texturesLeft_ = kMostAtOnce; }
  // After it, those go that nobody shows any more. Whoever came into sight with it found them still there.
  void EndFrame();
  // For an item that has been hidden.
  void GiveBackLater(QQuickItem& item) { hidden_.emplace_back(&item); }
  // Whether the picture can be shown at once; has it read otherwise.
  bool IsReady(const Picture& picture, double size);
  // The part of the atlas page that the picture's texture holds.
  QRect PartOf(const Picture& picture);
  // Real pixels for each canvas pixel. Those who show pictures must then ask for their textures again.
  void SetPixelScale(double scale) { pixelScale_ = scale; }

 private:
  struct Piece {
    std::weak_ptr<QSGTexture> texture;
    QImage image;  // until it is shown, and a little longer
    bool isOrdered = false, isBroken = false, isKept = false;
    bool isAwaited = false;  // by a screen that opens once all of its own are there
    std::vector<QPointer<QQuickItem>> waiting;
    bool IsThere() const { return !texture.expired() || !image.isNull(); }
  };
  using Key =
      std::tuple<int, int, int, int>;  // the page, where the part begins on it, and the texture's width
  // A finer one that is at hand will do.
  Key KeyOf(const Picture& picture, double size);
  QSize PixelsOf(const Picture& picture, double size);
  void Order(const Picture& picture, double size);
  void Accept(Key key, const QImage& image);
  void Keep(Key key);
  void ForgetLater(Key key);

  static constexpr int kMostAtOnce = 64;
  int texturesLeft_ = kMostAtOnce;
  double pixelScale_ = 1;
  std::map<int, bool> isWhole_;  // by page
  std::map<Key, Piece> pieces_;
  std::vector<QPointer<QQuickItem>> hidden_;
  std::deque<Key> kept_;  // shown lately, so that icons that come and go aren't read each time
  std::vector<Key> old_;  // that have left it since the last picture
};

}  // namespace Tessera
