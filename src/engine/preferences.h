// Small choices that stay on the device: language, volume, last server. Written to disk at every change. A
// file that can't be read gives way to that of the last start: by its device id a guest finds his account.
#pragma once

#include <filesystem>
#include <string>
#include <string_view>

#include "engine/ordered_map.h"

namespace Tessera {

class Preferences {
 public:
  // Without a file (an empty path) everything is kept in memory only.
  explicit Preferences(std::filesystem::path file = {});

  bool Has(std::string_view key) const { return values_.Has(key); }
  int GetInt(std::string_view key, int absent = 0) const;
  double GetFloat(std::string_view key, double absent = 0) const;
  std::string GetText(std::string_view key, std::string_view absent = {}) const;
  void SetInt(std::string_view key, int value);
  void SetFloat(std::string_view key, double value);
  void SetText(std::string_view key, std::string_view value);
  void Remove(std::string_view key);

 private:
  void Save() const;
  std::filesystem::path file_;
  OrderedMap<std::string, std::string> values_;
};

Preferences& GamePreferences();

}  // namespace Tessera
