// What holds for the running game and is never saved.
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
    bool IsBoss = false;  // left by a boss: scatters wider
  };

  static inline bool IsBattleStart = false;
  static inline bool IsPowerSaveMode = false;
  static inline bool IsShowDamage = true;
  static inline bool IsShowGetItemLog = true;
  static inline std::string LanguageUse;  // "Korean"; empty until chosen
  static inline std::deque<DropItem> DropItemQueue;
  static inline bool IsNeedSaveUserInfo = false;  // the account's document has changed
  static inline bool IsAddPass = false;           // advertisements pay without being shown
  static inline bool IsGuestUser = false;

  // As at the start of the program.
  static void Reset() {
    IsBattleStart = IsPowerSaveMode = IsNeedSaveUserInfo = IsAddPass = IsGuestUser = false;
    IsShowDamage = IsShowGetItemLog = true;
    LanguageUse.clear();
    DropItemQueue.clear();
  }
};

}  // namespace Tessera
