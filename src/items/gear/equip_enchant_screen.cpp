#include "items/gear/equip_enchant_screen.h"

#include <algorithm>
#include <cstdio>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/server_manager.h"
#include "companions/skins/skin_equip.h"
#include "core/events/update_manager.h"
#include "core/numbers/get_chance.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "engine/canvas/irreversible.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_changes.h"
#include "items/gear/equipment_growth.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_auto_tracking.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/price.h"
#include "items/summon/draw_chances.h"
#include "quests/growth_alarms.h"
#include "quests/quest_tracker.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/stat_manager.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

using Page = EquipEnchantUIManager;
using ItemEquipmentEnchantSystem::GetMissingEnchantment;
using ItemEquipmentEnchantSystem::GetPriceOfLevel;

constexpr std::string_view kStone = "Item_Enchant_Stone";

const TabGroup<Page::TabContentEnum>::Row kTabs[] = {
    {Page::ButtonEnum::Tab_Enchant, Page::TabContentEnum::Tab_Content_Enchant,
     Page::GetObjectEnum::Get_Active_Tab_Enchant},
    {Page::ButtonEnum::Tab_Merge, Page::TabContentEnum::Tab_Content_Merge,
     Page::GetObjectEnum::Get_Active_Tab_Merge}};

std::string_view IconOf(StatEnum stat) {
  switch (stat) {
    case StatEnum::AttackLastPerStat:
      return "Ability/Ability_Stat_Point_AttackStat";
    case StatEnum::CriticalAttackPerStat:
      return "Ability/Ability_Gold_CriticalAttackPerStat";
    case StatEnum::GetGoldPerStat:
      return "Ability/Ability_Gold_GetGoldPerStat";
    default:
      return "Ability/Ability_Gold_AttackStat";
  }
}

int LevelOf(std::string_view itemKey) {
  return EquipmentInventoryRecordSystem::GetEquipItemLevel(itemKey);
}

Price PriceOf(const EquipmentEnchantInfo& enchantment) {
  return {enchantment.Need_Enchant_Item_Key, enchantment.Need_Enchant_Item_Amount};
}

Missing MissingToOwn(std::string_view itemKey) {
  if (ItemEquipmentSystem::IsGet(itemKey)) return "";
  return ItemGachaEquipSystem::IsDrawable(itemKey) ? "Lang_Equip_Enchant_UI_Not_Owned"
                                                   : "Lang_Equip_Enchant_UI_Only_Merged";
}

Missing MissingForLevel(std::string_view itemKey) {
  if (const Missing piece = MissingToOwn(itemKey)) return piece;
  if (ItemEquipmentSystem::IsMax(itemKey)) return "Lang_Equip_Enchant_UI_Max_Level";
  if (GetMissingEnchantment(itemKey)) return "Lang_Equip_Enchant_UI_Need_Enchant";
  return MissingFor(GetPriceOfLevel(itemKey), "Lang_Equip_Enchant_UI_Not_Enough_Enchant_Stone");
}

Missing MissingForEnchantment(std::string_view itemKey) {
  const EquipmentEnchantInfo* enchantment = GetMissingEnchantment(itemKey);
  return enchantment ? MissingFor(PriceOf(*enchantment), "Lang_Equip_Enchant_UI_Not_Enough_Enchant_Item")
                     : "";
}

// Chances up to 10 % show two decimals.
std::string PerCent(float chance) {
  char text[32];
  std::snprintf(text, sizeof text, "%.*f", chance > .1f ? 0 : 2, double(chance) * 100);
  return text;
}

void StopHeldButton() {
  UpdateManager::GetInstance().ButtonRepeatSys.OnStopRepeat();
}

void PlaySound(std::string_view soundKey) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(soundKey);
}

}  // namespace

// --- Opening and closing

void EquipEnchantUIManager::OnInit() {
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Tab_Merge_Notice].Set(GetWord::Key("Lang_Equip_Enchant_UI_Tab_Merge_Notice"));
  ShowGoods(kStone);
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { OnTabChange(tab); });

  const struct {
    ButtonEnum button;
    Action action;
    bool isRepeated = false;
  } kActions[] = {{ButtonEnum::BlackWall, {this, &Page::OnCloseUI}},
                  {ButtonEnum::Close_Button, {this, &Page::OnCloseUI}},
                  {ButtonEnum::Left_Tab_Enchant_Button, [this] { Step(-1); }},
                  {ButtonEnum::Right_Tab_Enchant_Button, [this] { Step(1); }},
                  {ButtonEnum::Left_Tab_Merge_Button, [this] { Step(-1); }},
                  {ButtonEnum::Right_Tab_Merge_Button, [this] { Step(1); }},
                  {ButtonEnum::Equip_Button, {this, &Page::OnItemEquipButton}},
                  {ButtonEnum::Upgrade_Button, {this, &Page::OnItemUpgradeButton}, true},
                  {ButtonEnum::Enchant_Button, {this, &Page::OnEnchantButtonClick}},
                  {ButtonEnum::Merge_Button, {this, &Page::OnItemMergeButton}},
                  {ButtonEnum::Button_Merge_Count_Up, {this, &Page::OnCountUpButtonClick}, true},
                  {ButtonEnum::Button_Merge_Count_Down, {this, &Page::OnCountDownButtonClick}, true},
                  {ButtonEnum::Button_Slot_Lock, {this, &Page::OnSlotLockButtonClick}}};
  for (const auto& [button, action, isRepeated] : kActions) {
    ButtonUIDic[button].OnClick.Add(action);
    if (isRepeated) ButtonExtension::OnAddButtonRepeat(ButtonUIDic[button]);
  }
  for (const ButtonEnum button : {ButtonEnum::Upgrade_Button, ButtonEnum::Merge_Button})
    ButtonExtension::OnAddClickSound(ButtonUIDic[button], "Sound_Effect_Stat_Up_Button");
  // Takes the place of the button for levels, which players tap quickly.
  ButtonUIDic[ButtonEnum::Enchant_Button].Object().Add<Irreversible>();
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Equip_Button],
                             [this] { return MissingToOwn(CurrentItemKey); });
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Upgrade_Button],
                             [this] { return MissingForLevel(CurrentItemKey); });
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Merge_Button], [this] { return MissingForMerge(); });
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Enchant_Button],
                             [this] { return MissingForEnchantment(CurrentItemKey); });
}

void EquipEnchantUIManager::OnOpenUI(std::string_view itemKey) {
  CurrentItemKey = itemKey;
  EquipList.clear();
  // The save may contain pieces from a newer version of the game, which this version doesn't know.
  for (const auto& [key, piece] : *GetData::PlayerInventoryData()->EquipmentInventoryDic)
    if (piece.ItemType == EquipmentTypeOf(itemKey) && ItemEquipmentSystem::GetEquipInfo(key))
      EquipList.push_back(key);
  std::ranges::sort(EquipList);
  OnTabChange(TabContentEnum::Tab_Content_Enchant);
  ShowScreen(*this);
}

void EquipEnchantUIManager::OnCloseUI() {
  AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon();
  HideScreen(*this);
}

void EquipEnchantUIManager::OnTabChange(TabContentEnum tab) {
  tabs_.Choose(tab);
  RefreshTab();
}

void EquipEnchantUIManager::RefreshTab() {
  tabs_.Chosen() == TabContentEnum::Tab_Content_Merge ? RefreshMergeTab() : RefreshEnchantTab();
}

void EquipEnchantUIManager::Step(int way) {
  const auto at = std::ranges::find(EquipList, CurrentItemKey) - EquipList.begin() + way;
  if (at >= 0 && at < std::ssize(EquipList)) CurrentItemKey = EquipList[size_t(at)];
  RefreshTab();
  ShowAsWhole(Object());
}

// --- The piece and its stats

void EquipEnchantUIManager::RefreshEnchantTab() {
  const std::string& key = CurrentItemKey;
  const EquipmentInfo& info = *ItemEquipmentSystem::GetEquipInfo(key);
  const std::string grade = std::to_string(ItemDataInfoSystem::GetItemClassGrade(key));
  const int64_t held = ItemEquipmentSystem::GetEquipHaveItemAmount(key);

  TextUIDic[TextEnum::Set_Tab_Enchant_Item_Grade].Set(ItemDataInfoSystem::GetClassGradeNameByLanguage(key));
  TextUIDic[TextEnum::Set_Tab_Enchant_Item_Name].Set(ItemDataInfoSystem::GetItemName(key));
  TextUIDic[TextEnum::Set_Tab_Enchant_Item_Level].Set(
      GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(LevelOf(key))}));
  TextUIDic[TextEnum::Set_Tab_Enchant_Item_Count].Set(
      NumberSystem::HeldOfNeeded(held, info.Merge_Need_Amount, HeldForm::Digits));
  ImageUIic[ImageEnum::Set_Tab_Enchant_Item_Class_Grade].Set("Kit/Stage_" + grade);
  ImageUIic[ImageEnum::Set_Tab_Enchant_Item_Grade_Ground].Set("Kit/Plaque_" + grade);
  ImageUIic[ImageEnum::Set_Tab_Enchant_Item_Star].Set(ItemDataInfoSystem::GetItemStarGradeSprite(key));
  ImageUIic[ImageEnum::Set_Tab_Enchant_Item_Icon].Set("Grand/" + key);
  ImageUIic[ImageEnum::Set_Tab_Enchant_Item_Count_Gauge].SetFill(double(held) /
                                                                 double(info.Merge_Need_Amount));
  ImageUIic[ImageEnum::Set_Is_Equip].SetActive(ItemEquipmentSystem::IsEquip(key));

  ShowEffects(equipEffects_, SlotContentUIDic[SlotContentEnum::Slot_Content_Equip_Effect],
              info.Equip_Stat_Key);
  ShowEffects(endowmentEffects_, SlotContentUIDic[SlotContentEnum::Slot_Content_Endowment_Effect],
              info.Endowment_Stat_Key);
  RefreshEnchantButtons();
}

void EquipEnchantUIManager::ShowEffects(EffectList& lines, SceneObject& list, std::string_view statKey) {
  const int level = LevelOf(CurrentItemKey);
  const int enchantLevel = ItemEquipmentSystem::GetEquipItemEnchantLevel(CurrentItemKey);
  const bool isMax = ItemEquipmentSystem::IsMax(CurrentItemKey);
  lines.Show(list, StatManager::GetInstance().StatGetSTOSys.GetStatInfoList(statKey),
             [&](EquipEffectSlotUIEntity& line, const StatInfoData* row) {
               const auto value = [row](int atLevel, int atEnchantLevel) {
                 return StatUnitSystem::GetStatValueAddUnitNumber(
                     row->Stat_Type, Calculation::EquipEnchantSystem::GetEquipStatValue(
                                         atLevel, atEnchantLevel, row->Start_Value, row->Upgrade_Per));
               };
               using Line = EquipEffectSlotUIEntity;
               const std::string next =
                   isMax ? GetWord::Key("Lang_Default_UI_Max") : value(level + 1, enchantLevel + 1);
               line.ImageUIic[Line::ImageEnum::Set_Effect_Icon].Set(IconOf(row->Stat_Type));
               line.TextUIDic[Line::TextEnum::Set_Effect_Name].Set(GetWord::Key(row->Stat_Name_Lang_Key));
               line.TextUIDic[Line::TextEnum::Set_Effect_Discription].Set(
                   GetWord::Key(row->Stat_Name_Value_Lang_Key, {value(level, enchantLevel), next}));
             });
}

void EquipEnchantUIManager::ShowGoods(std::string_view itemKey) {
  ShowPurse(TextUIDic[TextEnum::Set_Goods_Amount], ImageUIic[ImageEnum::Set_Goods_Icon], itemKey);
}

void EquipEnchantUIManager::RefreshEnchantButtons() {
  const std::string& key = CurrentItemKey;
  const bool isGet = ItemEquipmentSystem::IsGet(key), isMax = ItemEquipmentSystem::IsMax(key);
  const EquipmentEnchantInfo* enchantment = isGet && !isMax ? GetMissingEnchantment(key) : nullptr;
  Button& upgrade = ButtonUIDic[ButtonEnum::Upgrade_Button];
  ButtonUIDic[ButtonEnum::Equip_Button].SetInteractable(!ItemEquipmentSystem::IsEquip(key));
  upgrade.SetInteractable(!isMax);
  upgrade.SetActive(!enchantment);
  ButtonUIDic[ButtonEnum::Enchant_Button].SetActive(enchantment);

  Text& rate = TextUIDic[TextEnum::Set_Enchant_Rate];
  rate.Set("");
  if (enchantment) {
    const Price price = PriceOf(*enchantment);
    ShowGoods(price.ItemKey);
    ShowPrice(price, TextUIDic[TextEnum::Set_Enchant_Need_Item_Amount],
              ImageUIic[ImageEnum::Set_Enchant_Item_Icon]);
    rate.Set(GetWord::Key("Lang_Enchant_Chance_N", {PerCent(enchantment->Enchant_Chance)}));
    return;
  }
  Text& need = TextUIDic[TextEnum::Set_Upgrade_Need_Item_Amount];
  ShowPrice(GetPriceOfLevel(key), need, ImageUIic[ImageEnum::Set_Upgrade_Item_Icon]);
  if (isMax) return need.Set(GetWord::Key("Lang_Default_UI_Max"));
  ShowGoods(kStone);
}

// --- Equipping

void EquipEnchantUIManager::OnItemEquipButton() {
  const std::string key = CurrentItemKey;
  PlaySound("Sound_Effect_Ui_Touch");
  ItemWeaponEquipSystem::OnEquipClear(key);
  ItemWeaponEquipSystem::OnEquip(key);
  EquipmentChangeSystem::OnEquipped(key);
  QuestTracker::Set(QuestConditionTargetEnum::Enchant_Equip_Count, 1, QuestAddType::Current);
  Alert::FlowNotice::Key("Lang_Equip_Enchant_UI_Button_Equip_Complete");
  if (EquipmentTypeOf(key) == ItemTypeEnum::Weapon) {
    SkinWeaponUnEquipSystem::OnUnEquip();
    SkinWeaponEquipSystem::OnEquipSkin(key);
  }
  OnCloseUI();
}

// --- Levels and enchantments

void EquipEnchantUIManager::OnItemUpgradeButton() {
  const std::string& key = CurrentItemKey;
  if (ButtonExtension::IsRefused(MissingForLevel(key))) return;
  const Price price = GetPriceOfLevel(key);
  if (price.Amount <= 0 || !Pay(price)) return;

  ItemEquipmentEnchantSystem::OnSetItemLevelUp(key);
  RefreshEnchantTab();
  EquipmentChangeSystem::OnRaised(key);
  Replay(GetObjectUIDic[GetObjectEnum::Get_Upgrade_Particle]);
  QuestTracker::Set(QuestConditionTargetEnum::Equip_Upgrade_Count, 1, QuestAddType::Add);
}

void EquipEnchantUIManager::OnEnchantButtonClick() {
  const std::string& key = CurrentItemKey;
  const EquipmentEnchantInfo* enchantment = GetMissingEnchantment(key);
  if (!enchantment || enchantment->Need_Enchant_Item_Amount <= 0 ||
      ButtonExtension::IsRefused(MissingForEnchantment(key)) || !Pay(PriceOf(*enchantment)))
    return;
  if (GetChance::IsTrue(double(enchantment->Enchant_Chance))) {
    ItemEquipmentEnchantSystem::OnSetItemClassLevelUp(key);
    Alert::FlowNotice::Key("Lang_Equipment_Enchant_Success");
    PlaySound("Sound_Item_Success");
    Replay(GetObjectUIDic[GetObjectEnum::Get_Enchant_Particle]);
    ServerManager::GetInstance().EventLogSys.OnEquipmentEnchantLog(key);
  } else {
    Alert::FlowNotice::Key("Lang_Equipment_Enchant_Fail");
  }
  RefreshEnchantTab();
  EquipmentChangeSystem::OnRaised(key);
}

// --- Merging copies

void EquipEnchantUIManager::RefreshMergeTab() {
  const std::string& key = CurrentItemKey;
  const int64_t need = ItemEquipmentSystem::GetEquipInfo(key)->Merge_Need_Amount;
  MergeCount = ItemEquipmentMergeSystem::GetMaxMergeCount(key);
  ShowMergeCount();
  const auto show = [this](std::string_view itemKey, TextEnum name, ImageEnum icon, ImageEnum ground,
                           ImageEnum stars, std::string_view series) {
    TextUIDic[name].Set(ItemDataInfoSystem::GetItemName(itemKey));
    ImageUIic[icon].Set("Grand/" + std::string(itemKey));
    ImageUIic[ground].Set(GradeBackground(series, itemKey));
    ImageUIic[stars].Set(ItemDataInfoSystem::GetItemStarGradeSprite(itemKey));
  };
  show(key, TextEnum::Set_Tab_Merge_Prev_Item_Name, ImageEnum::Set_Tab_Merge_Prev_Item_Icon,
       ImageEnum::Set_Tab_Merge_Prev_Item_Class_Grade, ImageEnum::Set_Tab_Merge_Prev_Item_Star, "Kit/Tile_");
  TextUIDic[TextEnum::Set_Tab_Merge_Prev_Item_Count].Set(
      std::to_string(ItemEquipmentSystem::GetEquipHaveItemAmount(key)) + " (-" +
      std::to_string(need * MergeCount) + ")");

  const std::string next = ItemEquipmentSystem::GetNextItemKey(key);
  GetObjectUIDic[GetObjectEnum::Get_Last_Equipment_Lock].SetActive(next.empty());
  if (!next.empty()) {
    show(next, TextEnum::Set_Tab_Merge_Next_Item_Name, ImageEnum::Set_Tab_Merge_Next_Item_Icon,
         ImageEnum::Set_Tab_Merge_Next_Item_Class_Grade, ImageEnum::Set_Tab_Merge_Next_Item_Star,
         "Kit/Stage_");
    TextUIDic[TextEnum::Set_Tab_Merge_Next_Item_Count].Set(
        std::to_string(ItemEquipmentSystem::GetEquipHaveItemAmount(next)));
  }
  ShowLock();
  ButtonUIDic[ButtonEnum::Merge_Button].SetInteractable(ItemEquipmentSystem::IsGet(key));
}

void EquipEnchantUIManager::ShowLock() {
  const bool isLocked = ItemEquipmentMergeSystem::IsEquipSlotLock(CurrentItemKey);
  GetObjectUIDic[GetObjectEnum::Get_Slot_Lock_On].SetActive(isLocked);
}

void EquipEnchantUIManager::ShowMergeCount() {
  TextUIDic[TextEnum::Set_Merge_Action_Count].Set(std::to_string(MergeCount));
}

void EquipEnchantUIManager::OnCountUpButtonClick() {
  const int64_t most = ItemEquipmentMergeSystem::GetMaxMergeCount(CurrentItemKey);
  if (MergeCount >= most) StopHeldButton();
  MergeCount = std::min(MergeCount + 1, most);
  ShowMergeCount();
}

void EquipEnchantUIManager::OnCountDownButtonClick() {
  if (MergeCount == 0) return StopHeldButton();
  --MergeCount;
  ShowMergeCount();
}

void EquipEnchantUIManager::OnSlotLockButtonClick() {
  ItemEquipmentSystem::OnSetSlotLock(CurrentItemKey);
  ButtonUIDic[ButtonEnum::Button_Slot_Lock].MarkActionChanged();
  ShowLock();
  Screen<EquipmentInventoryUIManager>().OnRefreshUICurrentTab(CurrentItemKey);
}

Missing EquipEnchantUIManager::MissingForMerge() const {
  if (ItemEquipmentMergeSystem::IsEquipSlotLock(CurrentItemKey)) return "Lang_Equip_Enchant_UI_Alert_Locked";
  return MergeCount == 0 ? "Lang_Default_UI_Not_Enough_Equipment" : "";
}

void EquipEnchantUIManager::OnItemMergeButton() {
  if (ButtonExtension::IsRefused(MissingForMerge())) return;
  if (ItemEquipmentSystem::GetNextItemKey(CurrentItemKey).empty()) return;
  ItemEquipmentMergeSystem::OnItemMerge(CurrentItemKey, MergeCount);
  RefreshMergeTab();
  // Ignore late taps: MergeCount is now the maximum, so the next press would merge all remaining copies.
  ButtonUIDic[ButtonEnum::Merge_Button].MarkActionChanged();
  EquipmentChangeSystem::OnMerged(CurrentItemKey);
  Replay(GetObjectUIDic[GetObjectEnum::Get_Merge_Particle]);
}

}  // namespace Tessera
