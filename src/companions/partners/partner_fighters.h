// Partners in the fight: up to three stand beside the hero at the start of every stage that has partners
// (StageKind::hasPartners).
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

class PlayerEntity;

namespace PartnerSpawnSystem {
// Puts all equipped partners on the field. Those already there return to the hero and get new stats.
void OnAllPartnerSpawnAndStart();
void OnSpawnAndStart(std::string_view partnerKey, const ItemInventoryData& partnerData);
PlayerEntity* GetPartnerEntityByPartnerEntList(std::string_view partnerKey);
}  // namespace PartnerSpawnSystem

namespace PartnerClearSystem {
void OnPartnerClearAndRemove(std::string_view partnerKey);
void OnPartnerAllClearAndRemove();
}  // namespace PartnerClearSystem

// The battle power of each partner, which is added to the hero's. It still counts after the partner has left
// the field, until he is unequipped.
namespace PartnerContainerRecordBattlePowerSystem {
void OnRemoveBattlePowerDic(std::string_view partnerKey);
// Recalculates the stats of the partners on the field. Call after a partner has levelled up.
void OnCheckEquipPartnerAndBattlerPowerDicUpdate();
}  // namespace PartnerContainerRecordBattlePowerSystem

}  // namespace Tessera
