// The families that monsters, fairies and skills belong to.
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
  OrderedMap<std::string, FamilyInfo> FamilyInfoDic;  // by the names above
  RECORD_FIELDS(FamilyInfoDic)
};

namespace AbilityFamilySystem {
// The path of its picture, and its name in the player's language. None has no picture; asking for its name,
// or for a family that the table lacks, is reported.
std::string GetFamilyIcon(ElementalEnum elementalType);
std::string GetFamilyName(ElementalEnum elementalType);
// Of every player's character.
inline std::string GetPlayerFamilyIcon() {
  return SettingSTO::GetInstance().PlayerFamilyIconAddress;
}
}  // namespace AbilityFamilySystem

}  // namespace Tessera
