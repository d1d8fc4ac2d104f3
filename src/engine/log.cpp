#include "engine/log.h"

#include <atomic>
#include <cstdio>

namespace Tessera {

namespace {
std::atomic<LogWatcher> logWatcher = nullptr;
}

void SetLogWatcher(LogWatcher watcher) {
  logWatcher = watcher;
}

void Log(LogLevel level, std::string_view text) {
  static constexpr const char* names[] = {"info", "warning", "error"};
  std::fprintf(stderr, "%s: %.*s\n", names[int(level)], int(text.size()), text.data());
  if (const LogWatcher watcher = logWatcher) watcher(level, text);
}

}  // namespace Tessera
