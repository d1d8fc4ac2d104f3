#include "engine/view/window/picture_reader.h"

#include <algorithm>
#include <iterator>
#include <utility>

#include "engine/log.h"

namespace Tessera {

PictureReader& PictureReader::Get() {
  static PictureReader reader;
  return reader;
}

void PictureReader::Stop() {
  {
    std::lock_guard lock(mutex_);
    isEnding_ = true;
  }
  wake_.notify_one();
  if (thread_.joinable()) thread_.join();
  isEnding_ = false;
}

void PictureReader::Read(std::vector<Wish> wishes) {
  {
    std::lock_guard lock(mutex_);
    if (!thread_.joinable()) thread_ = std::thread(&PictureReader::Work, this);
    for (auto& [picture, size, done] : wishes) {
      missing_.insert(wanted_);
      requests_.push_back({GamePictures().Pages().at(size_t(picture->page)).file.string(),
                           QRect(picture->x, picture->y, picture->width, picture->height), size,
                           std::move(done), wanted_++});
    }
  }
  wake_.notify_one();
}

void PictureReader::Deliver() {
  std::vector<Order> finished;
  {
    std::lock_guard lock(mutex_);
    finished.swap(finished_);
  }
  for (const Order& order : finished) missing_.erase(order.number);
  for (const Order& order : finished) order.done(order.image);
}

void PictureReader::Work() {
  std::unique_lock lock(mutex_);
  while (true) {
    wake_.wait(lock, [this] { return isEnding_ || !requests_.empty(); });
    if (isEnding_) return;
    const std::string file = requests_.front().file;
    const auto others = std::stable_partition(requests_.begin(), requests_.end(),
                                              [&](const Order& order) { return order.file == file; });
    std::vector<Order> orders(std::move_iterator(requests_.begin()), std::move_iterator(others));
    requests_.erase(requests_.begin(), others);
    lock.unlock();
    ReadPage(orders);
    lock.lock();
    std::ranges::move(orders, std::back_inserter(finished_));
  }
}

void PictureReader::ReadPage(std::vector<Order>& orders) {
  const std::string& file = orders.front().file;
  const QImage page =
      QImage(QString::fromStdString(file)).convertToFormat(QImage::Format_ARGB32_Premultiplied);
  if (page.isNull()) return LogError("can't read the pictures in " + file);
  for (Order& order : orders) {
    order.image = order.part == page.rect() ? page : page.copy(order.part);
    if (order.size != order.part.size())
      order.image = order.image.scaled(order.size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
  }
}

}  // namespace Tessera
