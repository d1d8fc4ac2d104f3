// What ships with the game as text, found by path: tables, movements, the page of licences. A leading
// "Resources/" or "AddressableData/" doesn't matter, and whatever is missing is simply not there.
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

  // The path without the prefixes under which data may name it; empty for a blank one.
  static std::string_view Plain(std::string_view path);
  std::filesystem::path FileOf(std::string_view path) const { return content_ / Plain(path); }
  std::optional<std::string> ReadText(std::string_view path) const;
  // Reads a JSON file. One that is missing or can't be read leaves an empty value and says so in the log.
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

// The one instance of a data table, read at first use from "STO/" and the table's name, which the table class
// gives as kName. A table that is missing or can't be read is empty and says so in the log; IsLoaded() tells.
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
    // Tests may run an engine without content before one with it.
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
