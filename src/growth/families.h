// The families that monsters, fairies and skills belong to.
#pragma once

#include <string>

#include "engine/enum_names.h"

namespace Tessera {

NAMED_ENUM(ElementalEnum, None, Myla, Immotal, Raschel, BellaBestia, Fincen, Nai, EpaLeuke, MenaTralna,
           Rirela, Panne, BainNeabarne)

class AbilityFamilySystem {
 public:
  // The path of its picture, and its name in the player's language; empty for None.
  std::string GetFamilyIcon(ElementalEnum) const { return {}; }
  std::string GetFamilyName(ElementalEnum) const { return {}; }
};

}  // namespace Tessera
