#include "engine/log.h"

#include <cstdio>

namespace Tessera {

namespace {
LogLevel lowestLevel = LogLevel::Info;
}

void SetLowestLogLevel(LogLevel level) {
  lowestLevel = level;
}

void Log(LogLevel level, std::string_view text) {
  if (level < lowestLevel) return;
  static constexpr const char* names[] = {"info", "warning", "error"};
  std::fprintf(stderr, "%s: %.*s\n", names[int(level)], int(text.size()), text.data());
}

}  // namespace Tessera
