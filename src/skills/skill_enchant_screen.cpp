#include "skills/skill_enchant_screen.h"

#include <algorithm>
#include <vector>

#include "core/screens/alert.h"
#include "core/screens/held_amount.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "items/item_holdings.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"
#include "quests/growth_alarms.h"
#include "quests/quest_tracker.h"
#include "skills/skill_data_info.h"
#include "skills/skill_effect_texts.h"
#include "skills/skill_inventory_screen.h"
#include "skills/skill_look.h"
#include "stats/sources/companion_stats.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {

template <class Rows>
std::vector<std::string> KeysOf(const Rows& rows) {
  std::vector<std::string> keys;
  for (const auto& [key, info] : rows) keys.push_back(key);
  return keys;
}

}  // namespace

// --- The cost

void SkillEnchantItemSlotUIEntity::OnRefreshUI(const ItemInventoryData& need) {
  ItemKey = need.ItemKey;
  needed_ = need.Amount;
  ShowFramedItem(ItemKey, ImageUIic[ImageEnum::Set_Item_Background], ImageUIic[ImageEnum::Set_Item_Icon],
                 ImageUIic[ImageEnum::Set_Item_Frame]);
  OnUpdate(0);
}

void SkillEnchantItemSlotUIEntity::OnUpdate(double) {
  const int64_t held = ItemGetInventorySystem::GetItemAmount(ItemKey);
  ShowHeldOfNeeded(TextUIDic[TextEnum::Set_Item_Count], held, needed_, HeldForm::ShortNoDot);
}

// --- The screen

void SkillEnchantUIManager::OnInit() {
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Max_Lock_Notice].Set(GetWord::Key("Lang_Skill_Enchant_UI_Max_Level_Notice"));
  for (const ButtonEnum button : {ButtonEnum::BlackWall, ButtonEnum::Close_Button})
    ButtonUIDic[button].OnClick.Add({this, &SkillEnchantUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Left_Tab_Enchant_Button].OnClick.Add(
      {this, &SkillEnchantUIManager::SetPrevSkillKey});
  ButtonUIDic[ButtonEnum::Right_Tab_Enchant_Button].OnClick.Add(
      {this, &SkillEnchantUIManager::SetNextSkillKey});
  Button& upgrade = ButtonUIDic[ButtonEnum::Upgrade_Button];
  upgrade.OnClick.Add({this, &SkillEnchantUIManager::OnUpgrade});
  ButtonExtension::OnAddButtonRepeat(upgrade);
  ButtonExtension::OnSetNeed(upgrade, [this] { return MissingForUpgrade(); });
  NeedItemSlotList.OnMade = [](SkillEnchantItemSlotUIEntity& slot) {
    slot.ButtonUIDic[SkillEnchantItemSlotUIEntity::ButtonEnum::Button_Info].OnClick.Add(
        [&slot] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(slot.ItemKey, true); });
  };
}

void SkillEnchantUIManager::OnOpenUI(std::string_view skillItemKey) {
  SelectedSkillItemKey = skillItemKey;
  OnRefreshUI();
  ShowScreen(*this);
}

void SkillEnchantUIManager::OnCloseUI() {
  HideScreen(*this);
}

void SkillEnchantUIManager::OnRefreshUI() {
  const std::string& key = SelectedSkillItemKey;
  const int level = SkillDataInfoSystem::GetSkillLevel(key);
  const bool isMax = SkillCheckSystem::IsMax(key);

  ShowSkillLook(key, TextUIDic[TextEnum::Set_Skill_Name], ImageUIic[ImageEnum::Set_Item_Icon],
                ImageUIic[ImageEnum::Set_Ground], "Kit/Stage_");
  ImageUIic[ImageEnum::Set_Item_Icon].Set("Grand/" + key);
  TextUIDic[TextEnum::Set_Skill_Level].Set(SkillLevelText(key));
  TextUIDic[TextEnum::Set_Max_Level].Set(GetWord::Key(
      "Lang_Skill_Enchant_UI_Max_Level_N", {std::to_string(SkillDataInfoSystem::GetMaxLevel(key))}));
  // A skill has no effect until the player owns it.
  TextUIDic[TextEnum::Set_Now_Effect].Set(
      SkillCheckSystem::IsGet(key) ? SkillEffectTextSystem::GetSkillLevelEffectText(key, level) : "-");
  TextUIDic[TextEnum::Set_Next_Effect].Set(SkillEffectTextSystem::GetSkillLevelEffectText(key, level + 1));

  NeedItemSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Need_Item],
      SkillDataInfoSystem::GetSkillUpgradeNeedItemList(key),
      [](SkillEnchantItemSlotUIEntity& slot, const ItemInventoryData& need) { slot.OnRefreshUI(need); });

  TextUIDic[TextEnum::Set_Lang_Skill_Enchant_UI_Upgrade_Button].Set(
      GetWord::Key(SkillCheckSystem::IsGet(key) ? "Lang_Skill_Enchant_UI_Upgrade_Button"
                                                : "Lang_Skill_Enchant_UI_Get_Button"));
  Button& upgrade = ButtonUIDic[ButtonEnum::Upgrade_Button];
  upgrade.SetInteractable(!isMax);
  upgrade.SetActive(!isMax);
  GetObjectUIDic[GetObjectEnum::Get_Max_Lock].SetActive(isMax);
}

void SkillEnchantUIManager::Step(int way) {
  const SkillSTO& table = SkillSTO::GetInstance();
  const std::vector<std::string> keys =
      IsPassiveSkill(SelectedSkillItemKey) ? KeysOf(table.PassiveDic) : KeysOf(table.ActiveDic);
  const auto at = std::ranges::find(keys, SelectedSkillItemKey) - keys.begin() + way;
  if (at < 0 || at >= std::ssize(keys)) return;
  SelectedSkillItemKey = keys[size_t(at)];
  OnRefreshUI();
  ShowAsWhole(Object());
}

// --- The next level

Missing SkillEnchantUIManager::MissingForUpgrade() const {
  return SkillCheckSystem::IsUpgradePossible(SelectedSkillItemKey)
             ? ""
             : "Lang_Skill_Enchant_UI_Not_Enough_Amount";
}

void SkillEnchantUIManager::OnUpgrade() {
  const std::string& key = SelectedSkillItemKey;
  if (SkillCheckSystem::IsMax(key) || ButtonExtension::IsRefused(MissingForUpgrade())) return;
  ItemUseInventorySystem::OnUseItemListFromInventory(SkillDataInfoSystem::GetSkillUpgradeNeedItemList(key));
  SkillDataInfoSystem::SetSkillLevelUp(key);
  OnRefreshUI();
  OnUpgraded();
}

void SkillEnchantUIManager::OnUpgraded() {
  if (IsPassiveSkill(SelectedSkillItemKey)) {
    Screen<SkillInventoryUIManager>().OnRefreshUIPassiveSkillTab();
    StatPassiveSkillSystem::SetPassiveSkillCalculateToStatDic();
  } else {
    Screen<SkillInventoryUIManager>().OnRefreshUIActiveSkillTab();
    AlarmSkillSystem::OnCheckPassiveSkillTab();
  }
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);

  Replay(GetObjectUIDic[GetObjectEnum::Get_Upgrade_Particle]);
  Alert::FlowNotice::Key("Lang_Skill_Enchant_UI_Upgrade_Success");
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Success");
  QuestTracker::Set(QuestConditionTargetEnum::Skill_Up_Count, 1, QuestAddType::Add);
}

}  // namespace Tessera
