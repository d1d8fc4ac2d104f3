// Finds and reads the text files that ship with the game, such as tables and animations. A leading
// "Resources/" or "AddressableData/" in a path is ignored. Reading a missing file isn't fatal: the result is
// empty.
#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

#include "engine/json.h"
#include "engine/log.h"

namespace Tessera {

class Resources {
 public:
  // `content` is the folder that the build makes.
  explicit Resources(std::filesystem::path content) : content_(std::move(content)) {}
  bool HasContent() const { return !content_.empty(); }

  // Removes the prefix that paths in the game's data may have. Empty if the path is blank.
  static std::string_view Plain(std::string_view path);
  std::filesystem::path FileOf(std::string_view path) const { return content_ / Plain(path); }
  std::optional<std::string> ReadText(std::string_view path) const;
  // Reads a JSON file. If it is missing or can't be read, logs an error, resets `value` and returns false.
  template <class T>
  bool Read(std::string_view path, T& value) const {
    const std::optional<std::string> text = ReadText(path);
    std::string error = "the file is missing";
    if (text && FromJson(*text, value, &error)) return true;
    LogError(std::string(path) + ": " + error);
    value = T();
    return false;
  }

 private:
  std::filesystem::path content_;
};

Resources& GameResources();

// The only instance of a data table. It is read at first use from "STO/NAME.json", where NAME is the table
// class's kName. If the file is missing or can't be read, an error is logged, the table is empty and
// IsLoaded() returns false.
template <class T>
class Table {
 public:
  static const T& GetInstance() { return Get().table; }
  static bool IsLoaded() { return Get().isLoaded; }

 private:
  struct Loaded {
    T table;
    bool isLoaded = false;
  };
  static const Loaded& Get() {
    // Don't read the table without content. It is read only once, and would stay empty for a later engine
    // that has content, as in tests.
    static const Loaded none;
    if (!GameResources().HasContent()) return none;
    static const Loaded loaded = [] {
      Loaded result;
      result.isLoaded = GameResources().Read("STO/" + std::string(T::kName) + ".json", result.table);
      return result;
    }();
    return loaded;
  }
};

}  // namespace Tessera
