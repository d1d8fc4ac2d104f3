#include "growth/abilities/ability_training.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/setting_sto.h"
#include "core/events/moments.h"
#include "core/screens/alert.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "growth/abilities/ability_data.h"
#include "growth/abilities/ability_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/popups/item_look.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/player_level.h"
#include "stats/sources/growth_stats.h"

namespace Tessera {

namespace {

constexpr std::string_view kStatPoint = "Item_Stat_Point";

Price PriceOfReset() {
  const SettingSTO& settings = SettingSTO::GetInstance();
  return {settings.StatPointResetNeedItemKey, settings.StatPointResetNeedItemAmount};
}

AskPlayer AskForReset() {
  const Price price = PriceOfReset();
  return {GetWord::Key("Lang_Default_Notice"),
          {GetWord::Key("Lang_Ability_Inventory_UI_Stat_Point_Reset_Notice", {std::to_string(price.Amount)}),
           {Speaker::Bardo, ThingsOf(price)}},
          GetWord::Key("Lang_Ability_Inventory_UI_Stat_Point_Reset_Accept_Button"),
          GetWord::Key("Lang_Default_UI_Close")};
}

}  // namespace

AbilityPurchase NextPurchase(std::string_view abilityKey, int upgradePerCount) {
  const AbilityInfo* info = AbilitySTOSystem::GetAbilityInfo(abilityKey);
  const int levels = AbilityLevels::GetRemainToMaxLevel(abilityKey, upgradePerCount);
  if (!info || levels <= 0) return {0, {}, "Lang_Default_UI_Max_Level_Over"};
  const bool isGold = AbilitySTOSystem::IsGold(abilityKey);
  const Price cost{
      info->Need_Item_Key,
      isGold ? Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(abilityKey, levels)
             : AbilitySTOSystem::GetUpgradeNeedStatPointAmount(abilityKey, levels)};
  return {levels, cost,
          MissingFor(cost, isGold ? "Lang_Ability_Inventory_UI_Not_Enough_Gold"
                                  : "Lang_Ability_Inventory_UI_Not_Enough_StatPoint")};
}

void AbilityInventoryOnButtonSystem::OnGoldAbilityUpgradeButton(std::string_view abilityKey) {
  const AbilityPurchase next = NextPurchase(abilityKey, screen_.UpgradePerCount);
  if (ButtonExtension::IsRefused(next.Missing) || next.Cost.Amount <= 0 || !Pay(next.Cost)) return;

  AbilityGoldSystem::OnAbilityUpgrade(abilityKey, next.Levels);
  StatAbilityInventorySystem::SetGoldAbilityCalculateToDic();
  // A higher critical chance can unlock other abilities, so refresh all rows.
  const bool isOpeningOthers = abilityKey.ends_with("CriticalChancePerStat");
  screen_.OnRefreshGoldAbilityInventory(isOpeningOthers ? "" : abilityKey);
  OnUpgraded(*screen_.GoldSlotEntityDic[abilityKey]);
}

void AbilityInventoryOnButtonSystem::OnStatPointAbilityUpgradeButton(std::string_view abilityKey) {
  const AbilityPurchase next = NextPurchase(abilityKey, screen_.UpgradePerCount);
  if (ButtonExtension::IsRefused(next.Missing) || !Pay(next.Cost)) return;

  AbilityStatPointSystem::OnAbilityUpgrade(abilityKey, next.Levels);
  StatAbilityInventorySystem::SetStatPointAbilityCalculateToDic();
  screen_.OnRefreshStatPointAbilityInventory(abilityKey);
  screen_.OnHasStatpointAmountUIChange();
  OnUpgraded(*screen_.StatPointSlotEntityDic[abilityKey]);
}

void AbilityInventoryOnButtonSystem::OnUpgraded(AbilityInventorySlotUIEntity& slot) {
  slot.OnPlayParticle();
  AbilityQuestTrackingSystem::OnSetQuestAddUpgradeStatCount(slot.AbilityKey);
}

Missing AbilityInventoryOnButtonSystem::MissingForLevelUp() {
  if (PlayerLevelSystem::IsMaxLevel()) return "Lang_Player_Max_Level_Notice";
  return PlayerLevelSystem::IsLevelUp() ? "" : "Lang_Ability_Inventory_UI_Not_Yet_Level_Up";
}

void AbilityInventoryOnButtonSystem::OnLevelUpButton() {
  if (ButtonExtension::IsRefused(MissingForLevelUp())) return;

  PlayerLevelSystem::SetLevelUp();
  ItemStatPointSystem::SetAddLevelUpStatPoint();
  PlayerLevelSystem::OnLevelUIChange();
  screen_.OnHasStatpointAmountUIChange();
  screen_.OnRefreshStatPointAbilityInventory();
  Replay(screen_.GetObjectUIDic[AbilityInventoryUIManager::GetObjectEnum::Get_Upgrade_Particle]);
  SoundManager::GetInstance().PlaySys.OnEffectOnlyOnePlay("Sound_Effect_Level_Up", 1);

  Happened(Moment::LevelUp);
}

// --- Resetting stat points

Missing StatPointResetButtonUISystem::MissingForReset() {
  const bool isOpen = GetData::PlayerTitleData()->Level >= SettingSTO::GetInstance().StatPointResetOpenLevel;
  if (!isOpen) return "Lang_Ability_Inventory_UI_Stat_Point_Reset_Yet_Open_Level";
  return AbilityStatPointResetSystem::IsAnyPointSpent()
             ? ""
             : "Lang_Ability_Inventory_UI_Stat_Point_Reset_None_Spent";
}

void StatPointResetButtonUISystem::OnResetButtonClick() {
  if (!resetButtonHandle_.IsRunning()) RestartRoutine(resetButtonHandle_, AskAndReset(), &screen_);
}

Routine StatPointResetButtonUISystem::AskAndReset() {
  if (ButtonExtension::IsRefused(MissingForReset())) co_return;
  // Keep this variable: with the co_await inside the condition, g++ 12 generates wrong code here.
  const bool isAccepted = co_await AskForReset();
  if (!isAccepted || !Pay(PriceOfReset(), "Lang_Default_UI_Not_Enough_Diamond")) co_return;
  Reset();
  Alert::NoticePopup::Open(
      GetWord::Key("Lang_Default_Notice"),
      {GetWord::Key("Lang_Ability_Inventory_UI_Stat_Point_Reset_Complete"), {Speaker::Bardo}});
}

void StatPointResetButtonUISystem::Reset() {
  ItemUseInventorySystem::OnAllUseItemFromInventory(kStatPoint);
  AbilityStatPointResetSystem::OnInventoryReset();
  ItemToInventorySystem::OnAddItemToInventory(kStatPoint, Calculation::StatPointResetSystem::GetResetPoint());
  StatAbilityInventorySystem::SetStatPointAbilityCalculateToDic();
  screen_.OnRefreshStatPointAbilityInventory();
  screen_.OnHasStatpointAmountUIChange();
}

}  // namespace Tessera
