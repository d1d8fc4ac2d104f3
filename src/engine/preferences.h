// Small settings that stay on the device, such as language, volume and the last sign-in provider. They are
// written to disk at every change. If the file can't be read, the copy from the last start is used. Otherwise
// the device id would be lost, and with it a guest's only access to his account.
#pragma once

#include <filesystem>
#include <string>
#include <string_view>

#include "engine/ordered_map.h"

namespace Tessera {

class Preferences {
 public:
  // If the path is empty, everything is kept in memory only.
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
