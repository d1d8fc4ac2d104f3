// How much the player has summoned from each pool, and his free draws for watching advertisements.
#pragma once

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

// Saved as a number, so add new pools at the end.
NAMED_ENUM(GachaEnum, None, Weapon, Armor, Glove, Helmet, Artifact, Partner, PartnerWeapon)

struct GachaCountData {
  GachaEnum GachaType = GachaEnum::None;
  int GachaCount = 0;  // items summoned so far
  int GachaDailyAdCount = 0;
  DateTime LastAdDateTime;
  RECORD_FIELDS(GachaType, GachaCount, GachaDailyAdCount, LastAdDateTime)
};

}  // namespace Tessera
