// Words that are forbidden in names and chat messages.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct FilterRowData {
  std::string Filter;  // in lower case
  RECORD_FIELDS(Filter)
};

struct StringFilterSTO : Table<StringFilterSTO> {
  static constexpr std::string_view kName = "StringFilterSTO";
  std::vector<FilterRowData> FilterList;
  RECORD_FIELDS(FilterList)
};

}  // namespace Tessera
