// The engine's log: one line an entry on standard error. Players never see it.
#pragma once

#include <exception>
#include <string>
#include <string_view>

namespace Tessera {

enum class LogLevel { Info, Warning, Error };

// Writes nothing that is less than that.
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

// Hears every entry as well, from whatever thread; for those who look for faults.
using LogWatcher = void (*)(LogLevel level, std::string_view text);
void SetLogWatcher(LogWatcher watcher);

// Runs one callback, handler or step so that its failure ends only itself: the fault is logged and the caller
// goes on. Every place where the engine calls into the game passes through here.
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
