// How often the player drew.
#pragma once

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

// Saved by number: new ones go to the end.
NAMED_ENUM(GachaEnum, None, Weapon, Armor, Glove, Helmet, Artifact, Partner, PartnerWeapon)

struct GachaCountData {
  GachaEnum GachaType = GachaEnum::None;
  int GachaCount = 0;  // ever drawn
  int GachaDailyAdCount = 0;
  DateTime LastAdDateTime;
  RECORD_FIELDS(GachaType, GachaCount, GachaDailyAdCount, LastAdDateTime)
};

}  // namespace Tessera
