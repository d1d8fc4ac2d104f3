#include "engine/view/window/picture_reader.h"

#include <QImageReader>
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
  wake_.notify_all();
  threads_.clear();
  isEnding_ = false;
}

void PictureReader::Read(std::vector<Request> requests) {
  for (auto& [picture, size, done] : requests) {
    missing_.insert(wanted_);
    requested_.push_back({GamePictures().Pages().at(size_t(picture->page)).file.string(),
                          QRect(picture->x, picture->y, picture->width, picture->height), size,
                          std::move(done), wanted_++});
  }
}

void PictureReader::Start() {
  if (requested_.empty()) return;
  {
    std::lock_guard lock(mutex_);
    std::ranges::move(std::exchange(requested_, {}), std::back_inserter(jobs_));
  }
  while (threads_.size() < kThreads) threads_.emplace_back(&PictureReader::Work, this);
  wake_.notify_all();
}

void PictureReader::Deliver() {
  Start();
  std::vector<Job> finished;
  {
    std::lock_guard lock(mutex_);
    finished.swap(finished_);
  }
  for (const Job& job : finished) missing_.erase(job.number);
  for (const Job& job : finished) job.done(job.image);
}

void PictureReader::Work() {
  std::unique_lock lock(mutex_);
  while (true) {
    wake_.wait(lock, [this] { return isEnding_ || !jobs_.empty(); });
    if (isEnding_) return;
    const std::string file = jobs_.front().file;
    const auto others =
        std::stable_partition(jobs_.begin(), jobs_.end(), [&](const Job& job) { return job.file == file; });
    std::vector<Job> jobs(std::move_iterator(jobs_.begin()), std::move_iterator(others));
    jobs_.erase(jobs_.begin(), others);
    ++busy_;
    lock.unlock();
    ReadPage(jobs);
    lock.lock();
    std::ranges::move(jobs, std::back_inserter(finished_));
    if (--busy_ == 0 && jobs_.empty() && OnAllRead) OnAllRead();
  }
}

void PictureReader::ReadPage(std::vector<Job>& jobs) {
  const std::string& file = jobs.front().file;
  // Skips the parts that no job needs. Screens show only the middle of a landscape, which is read a third
  // faster this way. WebP files are decoded whole all the same.
  QRect area;
  for (const Job& job : jobs) area |= job.part;
  QImageReader reader(QString::fromStdString(file));
  reader.setClipRect(area);
  const QImage page = reader.read().convertToFormat(QImage::Format_ARGB32_Premultiplied);
  if (page.isNull()) return LogError("can't read the pictures in " + file);
  for (Job& job : jobs) {
    job.image = job.part == area ? page : page.copy(job.part.translated(-area.topLeft()));
    if (job.size != job.part.size())
      job.image = job.image.scaled(job.size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
  }
}

}  // namespace Tessera
