#include "engine/view/window/picture_pages.h"

#include <algorithm>
#include <mutex>

#include "engine/log.h"

namespace Tessera {

namespace {
std::mutex pagesMutex;
}

PicturePages& PicturePages::Get() {
  static PicturePages pages;
  return pages;
}

QImage PicturePages::ImageOf(const Picture& picture) {
  const QImage page = PageImage(picture.page);
  return page.isNull() ? QImage() : page.copy(picture.x, picture.y, picture.width, picture.height);
}

QImage PicturePages::PageImage(int number) {
  std::lock_guard lock(pagesMutex);
  Page& page = pages_[number];
  page.lastUse = ++uses_;
  if (page.image.isNull()) {
    const std::string file = GamePictures().Pages().at(size_t(number)).file.string();
    page.image = QImage(QString::fromStdString(file)).convertToFormat(QImage::Format_ARGB32_Premultiplied);
    if (page.image.isNull()) LogError("can't read the pictures in " + file);
  }
  const QImage result = page.image;  // shares its pixels, so dropping the page is safe

  int64_t bytes = 0;
  for (const auto& [index, other] : pages_) bytes += other.image.sizeInBytes();
  while (bytes > kMostBytes && pages_.size() > 1) {
    const auto oldest =
        std::ranges::min_element(pages_, {}, [](const auto& entry) { return entry.second.lastUse; });
    if (oldest->first == number) break;
    bytes -= oldest->second.image.sizeInBytes();
    pages_.erase(oldest);
  }
  return result;
}

}  // namespace Tessera
