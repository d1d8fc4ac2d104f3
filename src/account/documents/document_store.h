// The documents on this device, one file each with one generation before it. What is handed over here is on
// disk a moment later, written by another thread; a crash at any moment leaves the last complete save.
//
// Nothing is ever deleted: a file that can't be read is set aside under another name, and reading goes on
// with the generation before it.
#pragma once

#include <condition_variable>
#include <filesystem>
#include <functional>
#include <map>
#include <mutex>
#include <string>
#include <string_view>
#include <thread>
#include <vector>

#include "engine/json.h"

namespace Tessera {

class DocumentStore {
 public:
  // Without a folder nothing is kept.
  explicit DocumentStore(std::filesystem::path folder);
  // Writes what is left.
  ~DocumentStore();

  // --- Reading: only before the document is written for the first time

  struct Reading {
    bool isFound = false;             // a document was read
    size_t bytes = 0;                 // its file's size
    std::vector<std::string> faults;  // of the files that were set aside
  };
  // Reads the newest readable generation into `document`.
  template <class T>
  Reading Read(std::string_view name, T& document) {
    return ReadWith(name, [&document](std::string json, std::string& error) {
      T read;
      if (!FromJson(std::move(json), read, &error)) return false;
      document = std::move(read);
      return true;
    });
  }
  // The text in a document's file, also of an older copy. Returns what is wrong with it; it stays as it is.
  static std::string Look(const std::filesystem::path& file, std::string& json);
  // Where the document of an account waits while another one plays on this device.
  static std::string KeptName(std::string_view name, std::string account);
  bool IsThere(std::string_view name) const;
  // Gives a document another name, with the generation before it. False when there is none.
  bool Rename(std::string_view from, std::string_view to);

  // --- Writing

  // Takes the document's JSON text over. Only the newest text of a name is written.
  void Write(std::string_view name, std::string json);
  // Waits until all is on disk. False when that failed or takes longer: the texts are kept and tried again
  // with the next Write or Finish.
  bool Finish(double seconds = 5);
  // Drops the texts that couldn't be written.
  void Forget();
  // Whether the last try has failed.
  bool HasFailed();

  static constexpr size_t kLargestFile = 64 << 20;

 private:
  using Take = std::function<bool(std::string json, std::string& error)>;
  Reading ReadWith(std::string_view name, const Take& take);
  void RunWriter();
  bool WriteNow(const std::string& name, const std::string& json);
  // Makes the text that was written last the document, and the document the generation before.
  bool PutInPlace(const std::string& name);

  const std::filesystem::path folder_;
  std::mutex mutex_;
  std::condition_variable hasWork_, isFinished_;
  std::map<std::string, std::string> waiting_;  // by name
  bool mustTry_ = false;                        // what failed is tried again only when somebody asks
  bool isWriting_ = false, isEnding_ = false;
  std::thread writer_;
};

}  // namespace Tessera
