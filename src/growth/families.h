// The families that monsters, fairies and skills belong to.
#pragma once

#include <string>

#include "core/data/setting_sto.h"
#include "engine/enum_names.h"

namespace Tessera {

NAMED_ENUM(ElementalEnum, None, Myla, Immotal, Raschel, BellaBestia, Fincen, Nai, EpaLeuke, MenaTralna,
           Rirela, Panne, BainNeabarne)

namespace AbilityFamilySystem {
// The path of its picture, and its name in the player's language; empty for None.
inline std::string GetFamilyIcon(ElementalEnum) {
  return {};
}
inline std::string GetFamilyName(ElementalEnum) {
  return {};
}
// Of every player's character.
inline std::string GetPlayerFamilyIcon() {
  return SettingSTO::GetInstance().PlayerFamilyIconAddress;
}
}  // namespace AbilityFamilySystem

}  // namespace Tessera
