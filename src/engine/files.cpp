#include "engine/files.h"

#include <fcntl.h>
#include <unistd.h>

#include <chrono>
#include <cstdio>
#include <fstream>

#include "engine/log.h"

namespace Tessera {

std::optional<std::string> ReadFile(const std::filesystem::path& file) {
  std::error_code error;
  const auto size = std::filesystem::file_size(file, error);
  if (error) return std::nullopt;
  std::string content(size, '\0');
  std::ifstream stream(file, std::ios::binary);
  if (!stream.read(content.data(), std::streamsize(size))) return std::nullopt;
  return content;
}

namespace {

bool WriteAll(int descriptor, std::string_view content) {
  while (!content.empty()) {
    const ssize_t written = ::write(descriptor, content.data(), content.size());
    if (written <= 0) return false;
    content.remove_prefix(size_t(written));
  }
  return ::fsync(descriptor) == 0;
}

}  // namespace

bool WriteFileSafely(const std::filesystem::path& file, std::string_view content, FileReaders readers) {
  std::error_code ignored;
  std::filesystem::create_directories(file.parent_path(), ignored);
  const std::string draft = file.string() + ".new";
  const mode_t rights = readers == FileReaders::Owner ? 0600 : 0666;
  const int descriptor = ::open(draft.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, rights);
  bool isWritten = descriptor >= 0 && WriteAll(descriptor, content);
  if (descriptor >= 0) isWritten = ::close(descriptor) == 0 && isWritten;
  if (!isWritten || std::rename(draft.c_str(), file.c_str()) != 0) {
    LogError("can't write " + file.string());
    ::unlink(draft.c_str());
    return false;
  }
  SyncFolder(file.parent_path());
  return true;
}

std::filesystem::path RenameUnreadableFile(const std::filesystem::path& file) {
  const auto now = std::chrono::system_clock::now().time_since_epoch().count();
  const std::filesystem::path aside = file.string() + ".unreadable." + std::to_string(now);
  std::error_code fault;
  std::filesystem::rename(file, aside, fault);
  return fault ? std::filesystem::path() : aside;
}

void SyncFolder(const std::filesystem::path& folder) {
  const int descriptor = ::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
  if (descriptor < 0) return;
  ::fsync(descriptor);
  ::close(descriptor);
}

}  // namespace Tessera
