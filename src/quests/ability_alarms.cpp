#include "quests/ability_alarms.h"

#include <algorithm>

#include "items/item_holdings.h"
#include "quests/new_icons.h"

namespace Tessera {

static int64_t Gold() {
  return ItemGetInventorySystem::GetItemAmount("Item_Gold");
}

void AlarmAbilityMinGoldSystem::OnRemove(std::string_view abilityKey) {
  abilityUpgradeNeedGoldDic_.Remove(abilityKey);
  AlarmAbilityAddNewIconAreaSystem::OnHide(abilityKey);
}

void AlarmAbilityMinGoldSystem::OnStartAbilityUpgradeNewIconCheckGlobalAndTab() {
  RestartRoutine(abilityUpgradeGoldHandle_, WatchMenuDots());
}

void AlarmAbilityMinGoldSystem::OnStartAbilityGoldSlotListNewIcon() {
  RestartRoutine(abilitySlotListHandle_, WatchAbilityDots());
}

Routine AlarmAbilityMinGoldSystem::WatchMenuDots() {
  for (;;) {
    co_await Seconds(2);
    const int64_t gold = Gold();
    if (std::ranges::none_of(abilityUpgradeNeedGoldDic_,
                             [gold](const auto& row) { return row.second <= gold; }))
      continue;
    AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
    dots.OnShow(NewIconObjectEnum::GlobalMenu_Ability);
    dots.OnShow(NewIconObjectEnum::GlobalMenu_Ability_Tab_Gold);
  }
}

Routine AlarmAbilityMinGoldSystem::WatchAbilityDots() {
  for (;;) {
    co_await Seconds(.25);
    const int64_t gold = Gold();
    for (const auto& [abilityKey, price] : abilityUpgradeNeedGoldDic_)
      price <= gold ? AlarmAbilityAddNewIconAreaSystem::OnShow(abilityKey)
                    : AlarmAbilityAddNewIconAreaSystem::OnHide(abilityKey);
  }
}

void AlarmAbilityAddNewIconAreaSystem::OnSetAbilityButton(Button& button, std::string_view abilityKey) {
  if (const auto dot = EnumFromName<NewIconObjectEnum>(abilityKey))
    ButtonExtension::OnAddNewIconAreaThenOnClickEvent(button, *dot);
}

void AlarmAbilityAddNewIconAreaSystem::OnShow(std::string_view abilityKey) {
  if (const auto dot = EnumFromName<NewIconObjectEnum>(abilityKey))
    AlarmManager::GetInstance().NewIconAreaSys.OnShow(*dot);
}

void AlarmAbilityAddNewIconAreaSystem::OnHide(std::string_view abilityKey) {
  if (const auto dot = EnumFromName<NewIconObjectEnum>(abilityKey))
    AlarmManager::GetInstance().NewIconAreaSys.OnHide(*dot);
}

}  // namespace Tessera
