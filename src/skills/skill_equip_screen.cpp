#include "skills/skill_equip_screen.h"

#include <algorithm>

#include "battle/world_manager.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "quests/quest_tracker.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_casting.h"
#include "skills/skill_data_info.h"
#include "skills/skill_inventory_screen.h"
#include "skills/skill_look.h"
#include "skills/skill_presets.h"

namespace Tessera {

namespace {

// Searches all presets, because the one that is shown may be empty.
bool IsAnySkillEquipped() {
  for (int preset = 1; preset <= SkillPlayData::kPresets; ++preset)
    if (std::ranges::any_of(SkillPresetSystem::GetPresetList(preset), &ActiveSkillRowData::IsUse))
      return true;
  return false;
}

}  // namespace

// --- Entries

void SkillEquipPresetSlotUIEntity::OnRefreshUI(int preset) {
  const bool isLocked = SkillActiveSlotSystem::IsLock(SlotNum);
  GetObjectUIDic[GetObjectEnum::Get_Lock].SetActive(isLocked);
  if (isLocked)
    TextUIDic[TextEnum::Set_Lock_Condition].Set(GetWord::Key(
        "Lang_Default_Stage_Limit_Short_N", {SkillActiveSlotSystem::GetLockByStageConditionName(SlotNum)}));

  const ActiveSkillRowData& slot = SkillPresetSystem::GetPresetSlotData(preset, SlotNum);
  const bool isUsed = slot.IsUse && !isLocked;
  Image& icon = ImageUIic[ImageEnum::Set_Skill_Icon];
  Text& level = TextUIDic[TextEnum::Set_Skill_Level];
  icon.SetActive(isUsed);
  level.SetActive(isUsed);
  ButtonUIDic[ButtonEnum::Button_UnEquip].SetActive(isUsed);
  if (!isUsed) return;
  icon.Set(ItemDataInfoSystem::GetItemIcon(slot.SkillItemKey));
  level.Set(SkillLevelText(slot.SkillItemKey));
}

void SkillEquipSlotUIEntity::OnInit(std::string_view key) {
  SkillItemKey = key;
  ShowSkillLook(key, TextUIDic[TextEnum::Set_Skill_Name], ImageUIic[ImageEnum::Set_Item_Icon],
                ImageUIic[ImageEnum::Set_Ground], "Kit/Tile_");
}

void SkillEquipSlotUIEntity::OnRefreshUI() {
  const bool isOwned = SkillCheckSystem::IsGet(SkillItemKey);
  SetActive(isOwned);
  if (isOwned) TextUIDic[TextEnum::Set_Skill_Level].Set(SkillLevelText(SkillItemKey));
}

// --- The screen

void SkillEquipUIManager::OnInit() {
  SetKeyTexts(*this);
  for (const ButtonEnum button : {ButtonEnum::BackWall, ButtonEnum::Button_Close})
    ButtonUIDic[button].OnClick.Add({this, &SkillEquipUIManager::OnCloseUI});
  for (int preset = 1; preset <= SkillPlayData::kPresets; ++preset)
    ButtonUIDic["Tab_Button_Preset_" + std::to_string(preset)].OnClick.Add(
        [this, preset] { OnTabChange(preset); });

  for (int i = 0; i < SkillPlayData::kSlots; ++i) {
    auto& slot = SlotUISystem::GetSlotToContent<SkillEquipPresetSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Equip_Skill]);
    slot.SlotNum = i;
    slot.ButtonUIDic[SkillEquipPresetSlotUIEntity::ButtonEnum::Button_UnEquip].OnClick.Add(
        [this, i] { OnUnEquipButtonClick(i); });
    PresetSlotDic.push_back(&slot);
  }
  for (const auto& [key, info] : SkillSTO::GetInstance().ActiveDic) {
    auto& slot = SlotUISystem::GetSlotToContent<SkillEquipSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Skill]);
    slot.OnInit(key);
    slot.ButtonUIDic[SkillEquipSlotUIEntity::ButtonEnum::Button_Equip].OnClick.Add(
        [this, key = key] { OnEquipButtonClick(key); });
    SkillEquipSlotDic[key] = &slot;
  }
}

void SkillEquipUIManager::OnOpenUI(int preset) {
  OnTabChange(std::max(preset, 1));
  RefreshSkills();
  ShowScreen(*this);
}

void SkillEquipUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  SkillActiveSlotSystem::OnSetPresetToActivePlayList();
  SkillActiveSlotSystem::OnResetActiveSkillPlayList();
  SkillCoolTimeSystem::OnCoolTimeStartAll(*WorldManager::GetInstance().PlayerEnt);
  Screen<ActiveSkillUIManager>().OnRefreshUI();
  SkillInventoryUIManager& skills = Screen<SkillInventoryUIManager>();
  if (skills.IsOpenUI()) skills.OnRefreshUIActiveSkillTab();
  HideScreen(*this);
  if (IsAnySkillEquipped())
    QuestTracker::Set(QuestConditionTargetEnum::Equip_Skill_Count, 1, QuestAddType::Current);
}

void SkillEquipUIManager::OnTabChange(int presetNumber) {
  SelectedPresetTabNumber = presetNumber;
  for (int preset = 1; preset <= SkillPlayData::kPresets; ++preset)
    GetObjectUIDic["Get_Active_Tab_Button_Preset_" + std::to_string(preset)].SetActive(preset ==
                                                                                       presetNumber);
  RefreshPreset();
}

void SkillEquipUIManager::RefreshPreset() {
  for (SkillEquipPresetSlotUIEntity* slot : PresetSlotDic) slot->OnRefreshUI(SelectedPresetTabNumber);
  for (const auto& [key, slot] : SkillEquipSlotDic)
    slot->GetObjectUIDic[SkillEquipSlotUIEntity::GetObjectEnum::Get_Equip_Panel].SetActive(
        SkillActiveSlotSystem::IsAlreadyEquip(key, SelectedPresetTabNumber));
}

void SkillEquipUIManager::RefreshSkills() {
  for (const auto& [key, slot] : SkillEquipSlotDic) slot->OnRefreshUI();
  const bool hasAny = std::ranges::any_of(SkillEquipSlotDic,
                                          [](const auto& row) { return SkillCheckSystem::IsGet(row.first); });
  TextUIDic[TextEnum::Set_Equip_Notice].Set(
      GetWord::Key(hasAny ? "Lang_Skill_Equip_UI_Choice" : "Lang_Skill_Equip_UI_Notice_Empty"));
}

// --- Equipping and removing skills

void SkillEquipUIManager::OnEquipButtonClick(std::string_view skillItemKey) {
  if (!SkillActiveSlotSystem::IsHaveEmptySlot(SelectedPresetTabNumber) ||
      !SkillDataInfoSystem::IsHaveSkillFromInventory(skillItemKey) ||
      SkillActiveSlotSystem::IsAlreadyEquip(skillItemKey, SelectedPresetTabNumber))
    return;
  SkillActiveSlotSystem::OnEquipToSlot(skillItemKey, SelectedPresetTabNumber);
  RefreshPreset();
}

void SkillEquipUIManager::OnUnEquipButtonClick(int slotNum) {
  SkillActiveSlotSystem::OnPresetSlotClear(SelectedPresetTabNumber, slotNum);
  RefreshPreset();
}

}  // namespace Tessera
