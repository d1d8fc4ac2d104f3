// Rows by their keys. One that is missing is a fault in the game's data: it is reported, and the caller goes
// on without it.
#pragma once

#include <string>
#include <string_view>

#include "core/data/custom_log.h"

namespace Tessera {

// nullptr when there is none; `report` is followed by the key.
template <class Rows>
auto FindOrReport(Rows& rows, std::string_view key, std::string_view report) {
  auto* row = rows.Find(key);
  if (!row) CustomLog::ErrorStop(std::string(report) + std::string(key));
  return row;
}

}  // namespace Tessera
