// Reads pictures from the atlas pages in a thread of its own, so that no picture of the window waits for a
// file. What is wanted from one page at the same time costs one reading.
#pragma once

#include <QImage>
#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <set>
#include <thread>
#include <utility>
#include <vector>

#include "engine/view/picture.h"

namespace Tessera {

class PictureReader {
 public:
  static PictureReader& Get();
  ~PictureReader() { Stop(); }

  // Calls `done` in one of the next steps with the picture's pixels (premultiplied), scaled to `size`; with a
  // null image when they can't be read.
  using Done = std::function<void(const QImage& image)>;
  void Read(const Picture& picture, QSize size, Done done) { Read({{&picture, size, std::move(done)}}); }
  // Several at once: those of one page come together.
  struct Wish {
    const Picture* picture;
    QSize size;
    Done done;
  };
  void Read(std::vector<Wish> wishes);
  // Hands over what has been read. For the main thread, once a step.
  void Deliver();
  // Whether something is wanted that hasn't been delivered.
  bool IsReading() const { return !missing_.empty(); }
  // How many were ever wanted, and how many of them, from the first on, have been delivered.
  size_t Wanted() const { return wanted_; }
  size_t Delivered() const { return IsReading() ? *missing_.begin() : wanted_; }
  // Ends the reading, until somebody wants a picture again. Call it before the program ends: the readers of
  // picture files go before this object does.
  void Stop();

 private:
  struct Order {
    std::string file;
    QRect part;  // of the page
    QSize size;
    Done done;
    size_t number;
    QImage image;
  };
  void Work();
  void ReadPage(std::vector<Order>& orders);

  size_t wanted_ = 0;
  std::set<size_t> missing_;  // their numbers
  std::mutex mutex_;
  std::condition_variable wake_;
  std::deque<Order> orders_;
  std::vector<Order> finished_;
  bool isEnding_ = false;
  std::thread thread_;  // last: it uses all others
};

}  // namespace Tessera
