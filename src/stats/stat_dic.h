// The sources of strength: each keeps a record of its own.
#pragma once

#include "engine/enum_names.h"

namespace Tessera {

NAMED_ENUM(StatDicEnum, PlayerDefault, AbilityGold, AbilityStatPoint, WeaponHave, ArmorHave, GloveHave,
           HelmetHave, WeaponEquip, ArmorEquip, GloveEquip, HelmetEquip, PetHave, PetEquip, PetFairyEquip,
           Artifact, ClassGrade, ClassCardPreset, PassiveSkill, CollectionMonsterMaterial, CollectionProduct,
           CollectionEquipment, CollectionSkill, SkinHave, SkinWeaponHave, MainBuff, HotTime)

}  // namespace Tessera
