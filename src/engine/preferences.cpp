#include "engine/preferences.h"

#include <cstdlib>

#include "engine/files.h"
#include "engine/json.h"
#include "engine/log.h"

namespace Tessera {

Preferences::Preferences(std::filesystem::path file) : file_(std::move(file)) {
  if (file_.empty()) return;
  const std::filesystem::path previous = file_.string() + ".previous";
  for (const std::filesystem::path& each : {file_, previous}) {
    const std::optional<std::string> text = ReadFile(each);
    if (!text) continue;
    std::string error;
    if (FromJson(*text, values_, &error)) {
      if (each == file_) WriteFileSafely(previous, *text);
      return;
    }
    LogWarning("the preferences can't be read: " + error);
    RenameUnreadableFile(each);
    values_.clear();
  }
}

int Preferences::GetInt(std::string_view key, int absent) const {
  const std::string* value = values_.Find(key);
  return value ? std::atoi(value->c_str()) : absent;
}

double Preferences::GetFloat(std::string_view key, double absent) const {
  const std::string* value = values_.Find(key);
  return value ? std::atof(value->c_str()) : absent;
}

std::string Preferences::GetText(std::string_view key, std::string_view absent) const {
  const std::string* value = values_.Find(key);
  return value ? *value : std::string(absent);
}

void Preferences::SetInt(std::string_view key, int value) {
  SetText(key, std::to_string(value));
}

void Preferences::SetFloat(std::string_view key, double value) {
  SetText(key, ToJson(value));
}

void Preferences::SetText(std::string_view key, std::string_view value) {
  std::string& stored = values_[key];
  if (stored == value && !value.empty()) return;
  stored = value;
  Save();
}

void Preferences::Remove(std::string_view key) {
  if (values_.Remove(key)) Save();
}

void Preferences::Save() const {
  if (!file_.empty()) WriteFileSafely(file_, ToJson(values_));
}

}  // namespace Tessera
