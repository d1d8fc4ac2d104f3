// Finds a row that must exist, in a table or a saved dictionary, and reports it if it is missing.
#pragma once

#include <string>
#include <string_view>

#include "core/data/custom_log.h"

namespace Tessera {

// If there is no such row, reports an error (`report` followed by the key) and returns nullptr.
template <class Rows>
auto FindOrReport(Rows& rows, std::string_view key, std::string_view report) {
  auto* row = rows.Find(key);
  if (!row) CustomLog::ErrorStop(std::string(report) + std::string(key));
  return row;
}

}  // namespace Tessera
