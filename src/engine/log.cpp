#include "engine/log.h"

#include <atomic>
#include <cstdio>

namespace Tessera {

namespace {
std::atomic<LogWatcher> logWatcher = nullptr;
std::atomic<LogLevel> lowestLevel = LogLevel::Info;
}  // namespace

void SetLogWatcher(LogWatcher watcher) {
  logWatcher = watcher;
}

void SetLogLevel(LogLevel lowest) {
  lowestLevel = lowest;
}

void Log(LogLevel level, std::string_view text) {
  static constexpr const char* names[] = {"info", "warning", "error"};
  if (level >= lowestLevel)
    std::fprintf(stderr, "%s: %.*s\n", names[int(level)], int(text.size()), text.data());
  if (const LogWatcher watcher = logWatcher) watcher(level, text);
}

}  // namespace Tessera
