#include "items/ad_pass.h"

#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "items/item_holdings.h"
#include "quests/guide/guide_quests.h"
#include "stats/buff_screens.h"
#include "stats/buffs.h"

namespace Tessera {

bool ItemAdPassSystem::IsHaveAdPass() {
  return ItemGetInventorySystem::IsHaveItem("Item_Ad_Pass");
}

void ItemAdPassSystem::OnStartAdPassCheckAndSetRealtimeData() {
  RunData<GetDataRealTime>().IsAddPass = IsHaveAdPass();
}

void ItemAdPassSystem::OnCheckSetGuideQuest() {
  if (IsHaveAdPass())
    GuideQuestClearSystem::OnCheckGuideQuestClearByType(QuestConditionTargetEnum::Click_Ad_Count);
}

void ItemAdPassSystem::OnCheckSetAutoBuff() {
  if (!IsHaveAdPass() || DataManager::GetInstance().IsAutoBuff) return;
  BuffStartSystem::OnStopBuff();
  BuffStartSystem::OnStartAllBuff();
  Screen<BuffMiniInventoryUIManager>().OnRefreshUI();
  Alert::FlowNotice::Key("Lang_Buff_Inventory_UI_Start_Buff");
}

}  // namespace Tessera
