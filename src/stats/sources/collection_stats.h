// Stats of the four parts of the collection: monster materials, products, equipment and skills.
#pragma once

#include <string_view>

namespace Tessera {

namespace StatDicEnum {
inline constexpr std::string_view CollectionMonsterMaterial = "CollectionMonsterMaterial";
inline constexpr std::string_view CollectionProduct = "CollectionProduct";
inline constexpr std::string_view CollectionEquipment = "CollectionEquipment";
inline constexpr std::string_view CollectionSkill = "CollectionSkill";
}  // namespace StatDicEnum

namespace StatCollectionSystem {
void SetCollectionMonsterMaterialCalculateToDic();
}  // namespace StatCollectionSystem

namespace StatCollectionProductToDicSystem {
void SetCollectionProductCalculateToDic();
}  // namespace StatCollectionProductToDicSystem

namespace StatEquipmentCollectionStatToDicSystem {
void SetCalculateToDic();
}  // namespace StatEquipmentCollectionStatToDicSystem

namespace StatSkillCollectionStatToDicSystem {
void SetCalculateToDic();
}  // namespace StatSkillCollectionStatToDicSystem

}  // namespace Tessera
