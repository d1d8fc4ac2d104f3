// State of the running game that several features share: RunData<GetDataRealTime>().
#pragma once

#include <cstdint>
#include <deque>
#include <string>

#include "engine/vec2.h"

namespace Tessera {

struct GetDataRealTime {
  // A drop that waits to be spawned.
  struct DropItem {
    std::string ItemKey;
    int64_t Amount = 0;
    Vec2 Position;        // in the world
    bool IsBoss = false;  // dropped by a boss, so it scatters wider
  };

  bool IsBattleStart = false;
  bool IsPowerSaveMode = false;
  bool IsShowDamage = true;
  bool IsShowGetItemLog = true;
  std::string LanguageUse;  // such as "Korean"; empty until chosen
  std::deque<DropItem> DropItemQueue;
  bool IsNeedSaveUserInfo = false;  // the account's document has to be sent to the server
  bool IsAddPass = false;           // ads give their rewards without being shown
  bool IsGuestUser = false;
};

}  // namespace Tessera
