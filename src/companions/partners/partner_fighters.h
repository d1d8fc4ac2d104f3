// Partners in the fight: up to three stand beside the hero at every stage start, except in duels. They stay
// in the world from stage to stage.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

class PlayerEntity;

namespace PartnerSpawnSystem {
// Brings all who are equipped: who is there already goes back to his place and grows as the hero has.
void OnAllPartnerSpawnAndStart();
void OnSpawnAndStart(std::string_view partnerKey, const ItemInventoryData& partnerData);
PlayerEntity* GetPartnerEntityByPartnerEntList(std::string_view partnerKey);
}  // namespace PartnerSpawnSystem

namespace PartnerClearSystem {
void OnPartnerClearAndRemove(std::string_view partnerKey);
void OnPartnerAllClearAndRemove();
}  // namespace PartnerClearSystem

// What the equipped partners add to the player's battle power. It counts on while they are out of the world.
namespace PartnerContainerRecordBattlePowerSystem {
void OnRemoveBattlePowerDic(std::string_view partnerKey);
// After a level: renews the numbers of those in the world.
void OnCheckEquipPartnerAndBattlerPowerDicUpdate();
}  // namespace PartnerContainerRecordBattlePowerSystem

}  // namespace Tessera
