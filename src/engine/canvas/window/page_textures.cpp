#include "engine/canvas/window/page_textures.h"

#include <QQuickWindow>
#include <QTimer>
#include <chrono>
#include <utility>

#include "engine/view/window/picture_reader.h"

namespace Tessera {

namespace {
constexpr std::chrono::seconds kLongestWait{5};  // that a page takes memory without being shown
}

PageTextures& PageTextures::Get() {
  static PageTextures pages;
  return pages;
}

std::shared_ptr<QSGTexture> PageTextures::TextureFor(QQuickItem& item, int number) {
  Page& page = pages_[number];
  if (auto texture = page.texture.lock()) return texture;
  if (page.image.isNull()) {
    if (!IsReady(number)) page.waiting.emplace_back(&item);
    return nullptr;
  }
  std::shared_ptr<QSGTexture> texture(item.window()->createTextureFromImage(std::exchange(page.image, {})));
  texture->setFiltering(QSGTexture::Linear);
  page.texture = texture;
  return texture;
}

bool PageTextures::IsReady(int number) {
  Page& page = pages_[number];
  if (!page.texture.expired() || !page.image.isNull() || page.isBroken) return true;
  if (!std::exchange(page.isOrdered, true)) Order(number);
  return false;
}

void PageTextures::Order(int number) {
  const PicturePage& source = GamePictures().Pages().at(size_t(number));
  Picture whole;
  whole.page = number;
  whole.width = source.width;
  whole.height = source.height;
  PictureReader::Get().Read(whole, {source.width, source.height}, [this, number](const QImage& image) {
    Page& page = pages_[number];
    page.image = image;
    page.isOrdered = false;
    page.isBroken = image.isNull();
    for (const QPointer<QQuickItem>& item : std::exchange(page.waiting, {}))
      if (item) item->update();
    // The screen may have been closed meanwhile.
    QTimer::singleShot(kLongestWait, [this, number] { pages_[number].image = {}; });
  });
}

}  // namespace Tessera
