#include "companions/partner_weapons.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"

namespace Tessera {

void PartnerWeaponRecordSystem::OnAddPartnerWeapon(std::string_view itemKey, int64_t itemAmount) {
  PlayerInventoryData* player = GetData::PlayerInventoryData();
  if (!player || !player->PartnerWeaponInventoryList) return;
  for (int64_t i = 0; i < itemAmount; ++i)
    player->PartnerWeaponInventoryList->push_back(
        {.ItemId = ++player->PartnerWeaponUniqId, .ItemKey = std::string(itemKey)});
}

void ResetDailySummons() {
  for (PetSummonCountRowData& summons : *GetData::PlayerTitleData()->PetSummonCountList) {
    summons.AdSummonCount = 0;
    summons.AdSummonEndDateTime = {};
  }
}

}  // namespace Tessera
