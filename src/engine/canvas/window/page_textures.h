// The atlas pages that a window's screens show, on the graphics card. A page is read when the first item asks
// for it, in another thread, and stays as long as an item shows it.
#pragma once

#include <QImage>
#include <QPointer>
#include <QQuickItem>
#include <QSGTexture>
#include <memory>
#include <unordered_map>
#include <vector>

namespace Tessera {

class PageTextures {
 public:
  static PageTextures& Get();

  // For an item's updatePaintNode, which is called again once the page is there; nullptr until then.
  std::shared_ptr<QSGTexture> TextureFor(QQuickItem& item, int page);
  // Whether the page can be shown at once; has it read otherwise.
  bool IsReady(int page);

 private:
  struct Page {
    std::weak_ptr<QSGTexture> texture;
    QImage image;  // until it is on the graphics card
    bool isOrdered = false, isBroken = false;
    std::vector<QPointer<QQuickItem>> waiting;
  };
  void Order(int number);
  std::unordered_map<int, Page> pages_;
};

}  // namespace Tessera
