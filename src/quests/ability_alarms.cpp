#include "quests/ability_alarms.h"

#include <algorithm>

#include "core/managers/data_manager.h"
#include "items/item_holdings.h"
#include "quests/alarm_manager.h"

namespace Tessera {

namespace {

OrderedMap<std::string, int64_t>& Prices() {
  return DataManager::GetInstance().AbilityUpgradeNeedGoldDic;
}

}  // namespace

void AlarmAbilityMinGoldSystem::OnSetMinGoldDic(std::string_view abilityKey, int64_t goldAmount) {
  Prices()[abilityKey] = goldAmount;
}

void AlarmAbilityMinGoldSystem::OnRemove(std::string_view abilityKey) {
  Prices().Remove(abilityKey);
}

void AlarmAbilityMinGoldSystem::OnStartAbilityUpgradeNewIconCheckGlobalAndTab() {
  RestartRoutine(abilityUpgradeGoldHandle_, WatchFromOutside());
}

Routine AlarmAbilityMinGoldSystem::WatchFromOutside() {
  for (;;) {
    co_await Seconds(2);
    const int64_t gold = ItemGetInventorySystem::GetItemAmount("Item_Gold");
    if (std::ranges::none_of(Prices(), [gold](const auto& row) { return row.second <= gold; })) continue;
    AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
    dots.OnShow(NewIconObjectEnum::GlobalMenu_Ability);
    dots.OnShow(NewIconObjectEnum::GlobalMenu_Ability_Tab_Gold);
  }
}

void AlarmAbilityAddNewIconAreaSystem::OnSetAbilityButton(Button& button, std::string_view abilityKey) {
  if (const auto value = EnumFromName<NewIconObjectEnum>(abilityKey))
    ButtonExtension::OnAddNewIconAreaThenOnClickEvent(button, *value);
}

void AlarmAbilityAddNewIconAreaSystem::OnShow(std::string_view abilityKey) {
  if (const auto value = EnumFromName<NewIconObjectEnum>(abilityKey))
    AlarmManager::GetInstance().NewIconAreaSys.OnShow(*value);
}

void AlarmAbilityAddNewIconAreaSystem::OnHide(std::string_view abilityKey) {
  if (const auto value = EnumFromName<NewIconObjectEnum>(abilityKey))
    AlarmManager::GetInstance().NewIconAreaSys.OnHide(*value);
}

}  // namespace Tessera
