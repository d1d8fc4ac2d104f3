// The log for developers, written to standard error.
#pragma once

#include <exception>
#include <string>
#include <string_view>

namespace Tessera {

enum class LogLevel { Info, Warning, Error };

// Entries below this level aren't written.
void SetLogLevel(LogLevel lowest);
void Log(LogLevel level, std::string_view text);
inline void LogInfo(std::string_view text) {
  Log(LogLevel::Info, text);
}
inline void LogWarning(std::string_view text) {
  Log(LogLevel::Warning, text);
}
inline void LogError(std::string_view text) {
  Log(LogLevel::Error, text);
}

// The watcher is called for every entry of any level, on the thread that logs it.
using LogWatcher = void (*)(LogLevel level, std::string_view text);
void SetLogWatcher(LogWatcher watcher);

// Runs the callback. If it throws, logs the fault and returns false. The engine calls components, event
// handlers, routines and tweens this way, so that an exception in one of them doesn't stop the game.
template <class Callback>
bool Guarded(std::string_view where, Callback&& callback) {
  try {
    callback();
    return true;
  } catch (const std::exception& fault) {
    LogError(std::string(where) + ": " + fault.what());
  } catch (...) {
    LogError(std::string(where) + ": unknown fault");
  }
  return false;
}

}  // namespace Tessera
