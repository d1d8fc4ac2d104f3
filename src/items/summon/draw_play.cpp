#include "items/summon/draw_play.h"

#include "account/save_load_manager.h"
#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "items/gear/equipment_changes.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "items/price.h"
#include "items/summon/draw_chances.h"
#include "items/summon/draw_records.h"
#include "items/summon/reveal_screen.h"
#include "items/summon/summon_screen.h"
#include "quests/growth_alarms.h"
#include "quests/quest_tracker.h"
#include "shop/ad_rewards.h"

namespace Tessera {

namespace {

void ReportToQuests(std::string_view gachaKey, int count) {
  using enum QuestConditionTargetEnum;
  constexpr std::pair<GachaEnum, QuestConditionTargetEnum> kTargets[] = {
      {GachaEnum::Weapon, Gacha_Weapon_Count},
      {GachaEnum::Armor, Gacha_Armor_Count},
      {GachaEnum::Glove, Gacha_Glove_Count},
      {GachaEnum::Helmet, Gacha_Helmet_Count},
      {GachaEnum::Artifact, Gacha_Artifact_Count}};
  const GachaEnum type = ItemGachaSystem::GetGachaType(gachaKey);
  for (const auto& [pool, target] : kTargets)
    if (pool == type) QuestTracker::Set(target, count, QuestAddType::Add);
  if (type != GachaEnum::Artifact) QuestTracker::Set(Gacha_Equip_Count, count, QuestAddType::Add);
}

void Give(std::string_view gachaKey, const std::vector<std::string>& items) {
  const int levelBefore = ItemGachaSystem::GetGachaLevel(gachaKey);
  ItemGachaSystem::OnSetGachaCount(gachaKey, int(items.size()));
  if (ItemGachaSystem::GetGachaLevel(gachaKey) != levelBefore)
    AlarmGachaLevelRewardNewSystem::OnNew(gachaKey);
  ItemToInventorySystem::OnAddItemListToInventory(items);
  ReportToQuests(gachaKey, int(items.size()));
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();

  EquipmentChangeSystem::OnReceived(gachaKey);
  AlarmGachaSystem::OnCheckGachaThenNewIconsOn(gachaKey);
  Screen<GachaInventoryUIManager>().OnRefreshSlots();
}

}  // namespace

DrawOffer GachaPlayUISystem::OfferOf(std::string_view gachaKey, GachaCountEnum size) {
  return {ItemGachaSystem::GetSTOTypeCount(gachaKey, size),
          {ItemGachaSystem::GetGachaInfo(gachaKey).Gacha_Need_Item_Key,
           ItemGachaSystem::GetGachaNeedAmount(gachaKey, size)}};
}

Missing GachaPlayUISystem::MissingForDraw(std::string_view gachaKey, GachaCountEnum size) {
  if (const Missing missing = MissingFor(OfferOf(gachaKey, size).price)) return missing;
  return ItemGachaSystem::IsArtifact(gachaKey) && ItemGachaArtifactSystem::IsAllMaxLevel()
             ? "Lang_Gacha_UI_Alert_Artifact_All_Max"
             : "";
}

void GachaPlayUISystem::OnGacha(std::string_view gachaKey, GachaCountEnum size) {
  GachaUIManager& reveal = Screen<GachaUIManager>();
  if (ButtonExtension::IsRefused(MissingForDraw(gachaKey, size))) return reveal.OnCloseUI();
  const DrawOffer offer = OfferOf(gachaKey, size);
  const std::vector<std::string> items = DrawFromPool(gachaKey, offer.count);
  if (items.empty()) return reveal.OnCloseUI();
  Pay(offer.price);
  Give(gachaKey, items);
  reveal.OnOpenUI(gachaKey, items);
}

void AdGachaPlayUISystem::OnAdGacha(std::string_view gachaKey) {
  if (ItemGachaAdCountSystem::IsAdGachaDailyLimitOverTrue(gachaKey))
    return Alert::FlowNotice::Key("Lang_Gacha_UI_Day_Over");
  if (ItemGachaAdCountSystem::GetAdGachaDelayTime(gachaKey) > 0)
    return Alert::FlowNotice::Key("Lang_Gacha_UI_Wait_Time");
  AdManager::OnShowAd([key = std::string(gachaKey)] { OnAdShowComplete(key); });
}

void AdGachaPlayUISystem::OnAdShowComplete(std::string_view gachaKey) {
  const SettingSTO& settings = SettingSTO::GetInstance();
  ItemGachaAdCountSystem::OnAddWaitTime(gachaKey);
  if (ItemGachaSystem::IsArtifact(gachaKey) && ItemGachaArtifactSystem::IsAllMaxLevel()) {
    ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", settings.AdGachaArtifactMaxToDiamondAmount);
    ReportToQuests(gachaKey, settings.AdGachaToGetAmount);
    SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
    Alert::FlowNotice::Key("Lang_Gacha_UI_Alert_Artifact_All_Max_To_Diamond");
    Alert::ItemGet::ToastList("Item_Diamond", settings.AdGachaArtifactMaxToDiamondAmount);
    return Screen<GachaInventoryUIManager>().OnRefreshSlots();
  }
  const std::vector<std::string> items = DrawFromPool(gachaKey, settings.AdGachaToGetAmount);
  Give(gachaKey, items);
  Screen<GachaUIManager>().OnOpenUI(gachaKey, items);
}

}  // namespace Tessera
