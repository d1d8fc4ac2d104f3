#include "account/documents/document_store.h"

#include <zlib.h>

#include <chrono>

#include "engine/files.h"

namespace Tessera {

namespace {

constexpr char kKept[] = ".of.";

std::string Previous(std::string_view name) {
  return std::string(name) + ".previous";
}
// Returns the name of the file to which a text is written before it replaces the document.
std::string Next(std::string_view name) {
  return std::string(name) + ".next";
}

// Returns the first line of a file: the document's name, size and checksum. It reveals damaged files and
// those of another document. A file kept for another account (KeptName) has the document's usual name here.
std::string Heading(std::string_view name, std::string_view json) {
  const auto check = crc32_z(0, reinterpret_cast<const Bytef*>(json.data()), json.size());
  return std::string(name.substr(0, name.find(kKept))) + " " + std::to_string(json.size()) + " " +
         std::to_string(check) + "\n";
}

// Removes the heading. Returns what is wrong with the file, or "" if it is valid.
std::string Unwrap(std::string_view name, std::string& content) {
  const size_t line = content.find('\n');
  if (line == std::string::npos || !content.starts_with(std::string(name) + " ")) return "no such document";
  const std::string heading = content.substr(0, line + 1);
  content.erase(0, line + 1);
  return heading == Heading(name, content) ? "" : "the file is damaged";
}

}  // namespace

DocumentStore::DocumentStore(std::filesystem::path folder)
    : folder_(std::move(folder)), writer_([this] { RunWriter(); }) {}

DocumentStore::~DocumentStore() {
  {
    const std::lock_guard lock(mutex_);
    isEnding_ = true;
    mustTry_ = true;
  }
  hasWork_.notify_one();
  writer_.join();
}

DocumentStore::Reading DocumentStore::ReadWith(std::string_view name, const Take& take) {
  Reading reading;
  if (folder_.empty()) return reading;
  // If the game ended after writing a text but before putting it in place, the newest text is still in the
  // file named by Next().
  std::optional<std::string> newest = ReadFile(folder_ / Next(name));
  if (newest && Unwrap(name, *newest).empty()) PutInPlace(std::string(name));
  for (const std::string& file : {std::string(name), Previous(name)}) {
    const std::filesystem::path path = folder_ / file;
    std::error_code fault;
    if (!std::filesystem::exists(path, fault)) continue;
    std::string error = "the file is too large", json;
    reading.bytes = std::filesystem::file_size(path, fault);
    if (reading.bytes <= kLargestFile) {
      error = Look(path, json);
      if (error.empty() && take(std::move(json), error)) {
        reading.isFound = true;
        return reading;
      }
    }
    reading.faults.push_back(file + ": " + error);
    RenameUnreadableFile(path);
  }
  return reading;
}

std::string DocumentStore::Look(const std::filesystem::path& file, std::string& json) {
  std::optional<std::string> content = ReadFile(file);
  if (!content) return "the file can't be opened";
  json = std::move(*content);
  const std::string name = file.filename().string();
  return Unwrap(name.substr(0, name.find('.')), json);
}

std::string DocumentStore::KeptName(std::string_view name, std::string account) {
  std::erase_if(account, [](unsigned char letter) { return !std::isalnum(letter); });
  return std::string(name) + kKept + account;
}

bool DocumentStore::IsThere(std::string_view name) const {
  std::error_code fault;
  return !folder_.empty() && std::filesystem::exists(folder_ / name, fault);
}

bool DocumentStore::Rename(std::string_view from, std::string_view to) {
  if (folder_.empty()) return false;
  std::error_code fault;
  bool isMoved = false;
  for (const auto& [source, target] :
       {std::pair(std::string(from), std::string(to)), std::pair(Previous(from), Previous(to))}) {
    std::filesystem::rename(folder_ / source, folder_ / target, fault);
    isMoved |= !fault;
  }
  return isMoved;
}

void DocumentStore::Write(std::string_view name, std::string json) {
  {
    const std::lock_guard lock(mutex_);
    waiting_[std::string(name)] = std::move(json);
    mustTry_ = true;
  }
  hasWork_.notify_one();
}

bool DocumentStore::Finish(double seconds) {
  std::unique_lock lock(mutex_);
  if (!waiting_.empty()) mustTry_ = true;
  hasWork_.notify_one();
  isFinished_.wait_for(lock, std::chrono::duration<double>(seconds),
                       [this] { return !isWriting_ && (waiting_.empty() || !mustTry_); });
  return !isWriting_ && waiting_.empty();
}

void DocumentStore::Forget() {
  const std::lock_guard lock(mutex_);
  waiting_.clear();
}

bool DocumentStore::HasFailed() {
  const std::lock_guard lock(mutex_);
  return !isWriting_ && !mustTry_ && !waiting_.empty();
}

void DocumentStore::RunWriter() {
  std::unique_lock lock(mutex_);
  while (true) {
    hasWork_.wait(lock, [this] { return isEnding_ || (mustTry_ && !waiting_.empty()); });
    if (waiting_.empty() || !mustTry_) return;
    mustTry_ = false;
    std::map<std::string, std::string> work = std::move(waiting_);
    waiting_.clear();
    isWriting_ = true;
    lock.unlock();
    std::erase_if(work, [this](const auto& entry) { return WriteNow(entry.first, entry.second); });
    lock.lock();
    waiting_.merge(work);  // keeps failed texts, unless there is a newer one
    isWriting_ = false;
    isFinished_.notify_all();
  }
}

bool DocumentStore::WriteNow(const std::string& name, const std::string& json) {
  if (folder_.empty()) return true;
  return WriteFileSafely(folder_ / Next(name), Heading(name, json) + json) && PutInPlace(name);
}

bool DocumentStore::PutInPlace(const std::string& name) {
  std::error_code fault;
  std::filesystem::rename(folder_ / name, folder_ / Previous(name), fault);
  std::filesystem::rename(folder_ / Next(name), folder_ / name, fault);
  SyncFolder(folder_);
  return !fault;
}

}  // namespace Tessera
