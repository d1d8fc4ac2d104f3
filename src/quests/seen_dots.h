// What could be done, and was seen (quests/new_icons.h).
#pragma once

#include <string>

#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

struct SeenDotsData {
  std::string Day;                          // of the server
  OrderedMap<std::string, int> ChancesDic;  // by the dot's name, how many were there
  RECORD_FIELDS(Day, ChancesDic)
};

}  // namespace Tessera
