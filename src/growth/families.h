// The families that monsters and fairies belong to.
#pragma once

#include <string>

#include "core/data/setting_sto.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

NAMED_ENUM(ElementalEnum, None, Myla, Immotal, Raschel, BellaBestia, Fincen, Nai, EpaLeuke, MenaTralna,
           Rirela, Panne, BainNeabarne)

struct FamilyInfo {
  int Index_No = 0;
  std::string Name_Language_Key;
  std::string Icon_Address;
  RECORD_FIELDS(Index_No, Name_Language_Key, Icon_Address)
};

struct FamilySTO : Table<FamilySTO> {
  static constexpr std::string_view kName = "FamilySTO";
  OrderedMap<std::string, FamilyInfo> FamilyInfoDic;  // by the names of ElementalEnum
  RECORD_FIELDS(FamilyInfoDic)
};

namespace AbilityFamilySystem {
// Return the path of a family's picture and its name in the player's language. ElementalEnum::None has no
// picture (""). Asking for its name, or for a family that isn't in the table, is reported.
std::string GetFamilyIcon(ElementalEnum elementalType);
std::string GetFamilyName(ElementalEnum elementalType);
// Returns the path of the players' family picture, which is the same for all players.
inline std::string GetPlayerFamilyIcon() {
  return SettingSTO::GetInstance().PlayerFamilyIconAddress;
}
}  // namespace AbilityFamilySystem

}  // namespace Tessera
