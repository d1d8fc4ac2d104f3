// Stats of the four books of the collection.
#pragma once

namespace Tessera {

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
