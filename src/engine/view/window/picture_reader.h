// Reads pictures from the atlas pages in separate threads, so that no frame waits for a file. Pictures of one
// page that are requested together need only one read.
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

  // Reads a picture, scales it to `size` and passes it to `done` in a later Deliver(). The image has
  // premultiplied colours. It is null if the picture can't be read.
  using Done = std::function<void(const QImage& image)>;
  void Read(const Picture& picture, QSize size, Done done) { Read({{&picture, size, std::move(done)}}); }
  // A request for one picture. Pictures of one page that are requested in one call are delivered together.
  struct Request {
    const Picture* picture;
    QSize size;
    Done done;
  };
  void Read(std::vector<Request> requests);
  // Starts reading the requested pictures. Until then Read() only collects them, so that each page is read
  // once. Deliver() does it, too.
  void Start();
  // Passes the pictures that have been read to their `done`. Call it in the main thread, at least once
  // per step.
  void Deliver();
  // Called in another thread when all requested pictures have been read. It mustn't call this object, which
  // is locked.
  std::function<void()> OnAllRead;
  // Whether any requested picture hasn't been delivered yet.
  bool IsReading() const { return !missing_.empty(); }
  // Wanted() counts the pictures requested so far. Delivered() counts only those before the first one that
  // hasn't been delivered yet.
  size_t Wanted() const { return wanted_; }
  size_t Delivered() const { return IsReading() ? *missing_.begin() : wanted_; }
  // Stops reading until the next request. Call it before the program ends, because the decoders for image
  // files are destroyed before this object.
  void Stop();

 private:
  struct Job {
    std::string file;
    QRect part;  // the picture's area on the page
    QSize size;
    Done done;
    size_t number;
    QImage image;
  };
  static constexpr size_t kThreads = 4;
  void Work();
  void ReadPage(std::vector<Job>& jobs);

  size_t wanted_ = 0;
  std::set<size_t> missing_;    // numbers of the jobs that haven't been delivered
  std::vector<Job> requested_;  // until Start()
  std::mutex mutex_;
  std::condition_variable wake_;
  std::deque<Job> jobs_;
  std::vector<Job> finished_;
  size_t busy_ = 0;  // threads that are reading a page
  bool isEnding_ = false;
  std::vector<std::jthread> threads_;
};

}  // namespace Tessera
