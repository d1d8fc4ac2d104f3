// Stores the documents on this device, each in one file, with the previous generation in a second one.
// Another thread writes the files, so Write doesn't wait for the disk. A crash at any moment leaves the last
// complete save.
//
// An unreadable file is renamed, not deleted, and the previous generation is read instead.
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
  // If `folder` is empty, nothing is saved.
  explicit DocumentStore(std::filesystem::path folder);
  // Makes a last attempt to write the texts that are still waiting.
  ~DocumentStore();

  // --- Reading. Call Read and Rename only while the document isn't being written.

  struct Reading {
    bool isFound = false;             // a document was read
    size_t bytes = 0;                 // its file's size
    std::vector<std::string> faults;  // a message for each unreadable file, which is then renamed
  };
  // Reads the document, or its previous generation if the document is missing or unreadable.
  template <class T>
  Reading Read(std::string_view name, T& document) {
    return ReadWith(name, [&document](std::string json, std::string& error) {
      T read;
      if (!FromJson(std::move(json), read, &error)) return false;
      document = std::move(read);
      return true;
    });
  }
  // Reads a document's text from `file`, without changing the file. This works for previous generations, too.
  // Returns what is wrong with the file, or "" if it is valid.
  static std::string Look(const std::filesystem::path& file, std::string& json);
  // Returns the name under which an account's document is kept while another account plays on this device.
  static std::string KeptName(std::string_view name, std::string account);
  bool IsThere(std::string_view name) const;
  // Renames a document and its previous generation. Returns false if neither could be renamed.
  bool Rename(std::string_view from, std::string_view to);

  // --- Writing

  // Queues a document's text for writing, in place of an older text that is still waiting under this name.
  void Write(std::string_view name, std::string json);
  // Waits until everything is on disk. Returns false if writing failed or takes longer than `seconds`. Failed
  // texts are kept, and the next Write or Finish tries again.
  bool Finish(double seconds = 5);
  // Drops all texts that are still waiting to be written.
  void Forget();
  // Whether texts are waiting because the last attempt to write them has failed.
  bool HasFailed();

  static constexpr size_t kLargestFile = 64 << 20;

 private:
  using Take = std::function<bool(std::string json, std::string& error)>;
  Reading ReadWith(std::string_view name, const Take& take);
  void RunWriter();
  bool WriteNow(const std::string& name, const std::string& json);
  // Replaces the document with the newly written text, and the previous generation with the old document.
  bool PutInPlace(const std::string& name);

  const std::filesystem::path folder_;
  std::mutex mutex_;
  std::condition_variable hasWork_, isFinished_;
  std::map<std::string, std::string> waiting_;  // texts to write, by document name
  bool mustTry_ = false;                        // if false, failed texts wait for the next Write or Finish
  bool isWriting_ = false, isEnding_ = false;
  std::thread writer_;
};

}  // namespace Tessera
