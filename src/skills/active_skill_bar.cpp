#include "skills/active_skill_bar.h"

#include <algorithm>
#include <cmath>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_targeting.h"
#include "battle/world_manager.h"
#include "core/data/resource_load_system.h"
#include "core/data/setting_sto.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "quests/quest_tracker.h"
#include "skills/skill_casting.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_presets.h"

namespace Tessera {

namespace {

// Returns nullptr while there is no hero.
PlayerEntity* Hero() {
  return WorldManager::GetInstance().PlayerEnt;
}

int PlayerLevel() {
  const PlayerTitleData* player = GetData::PlayerTitleData();
  return player ? player->Level : 0;
}

std::string OneDecimal(double number) {
  const long tenths = std::lround(number * 10);
  return std::to_string(tenths / 10) + "." + std::to_string(tenths % 10);
}

}  // namespace

// --- A slot

void ActiveSkillSlotUIEntity::Show(const PlayerSkillComponent* skills) {
  const bool isLocked = SkillActiveSlotSystem::IsLock(SlotNum);
  GetObjectUIDic[GetObjectEnum::Get_Lock_Panel].SetActive(isLocked);
  if (isLocked)
    TextUIDic[TextEnum::Set_Lock_Open_Level].Set(GetWord::Key(
        "Lang_Default_Stage_Limit_Short_N", {SkillActiveSlotSystem::GetLockByStageConditionName(SlotNum)}));
  GetObjectUIDic[GetObjectEnum::Get_Stop_Panel].SetActive(skills && skills->IsSkillStop);

  const bool hasSlot = skills && !isLocked && size_t(SlotNum) < skills->ActiveSkillPlayList.size();
  ShowSkill(hasSlot ? &skills->ActiveSkillPlayList[size_t(SlotNum)] : nullptr, skills);
}

void ActiveSkillSlotUIEntity::ShowSkill(const ActiveSkillRowData* slot, const PlayerSkillComponent* skills) {
  const bool isUsed = slot && slot->IsUse;
  const bool isCooling = isUsed && slot->CurrentStatusType == ActiveSkillStatusEnum::CoolDown;
  const bool isReady = isUsed && slot->CurrentStatusType == ActiveSkillStatusEnum::Ready;
  const bool isChosen = isReady && std::ranges::find(skills->WaitingSkillQueue, slot->SkillItemKey) !=
                                       skills->WaitingSkillQueue.end();

  ButtonUIDic[ButtonEnum::Add_Button].SetActive(!isUsed);
  ButtonUIDic[ButtonEnum::Active_Button].SetActive(isReady);
  GetObjectUIDic[GetObjectEnum::Get_Wait_Panel].SetActive(isChosen || (skills && skills->IsSkillPlayWait));
  Image& icon = ImageUIic[ImageEnum::Set_Skill_Icon];
  icon.SetActive(isUsed);
  if (isUsed) icon.Set(GetSprite::ItemIcon(slot->SkillItemKey));

  Image& gauge = ImageUIic[ImageEnum::Set_Skill_Cool_Time_Gauge];
  Text& count = TextUIDic[TextEnum::Set_Skill_Cool_Time_Count];
  gauge.SetActive(isCooling);
  count.SetActive(isCooling);
  if (!isCooling) return;
  gauge.SetFill(slot->MaxCoolTime > 0 ? slot->CoolTime / slot->MaxCoolTime : 0);
  count.Set(OneDecimal(slot->CoolTime));
}

// --- The bar

void ActiveSkillUIManager::OnInit() {
  SceneObject& list = SlotContentUIDic[SlotContentEnum::Slot_Content_Active_Skill];
  for (size_t i = 0; i < size_t(SkillPlayData::kSlots); ++i) {
    auto& slot = SlotUISystem::GetSlotToContent<ActiveSkillSlotUIEntity>(list);
    slot.SlotNum = int(i);
    slot.ButtonUIDic["Active_Button"].OnClick.Add([this, i] { OnPlayActiveSkillButtonClick(i); });
    slot.ButtonUIDic["Add_Button"].OnClick.Add([this, i] { OnEquip(i); });
    SlotEntityList.push_back(&slot);
  }
  ButtonUIDic[ButtonEnum::Button_Preset].OnClick.Add(
      {this, &ActiveSkillUIManager::OnPresetChangeButtonClick});
  Button& autoSkill = ButtonUIDic[ButtonEnum::Auto_Skill_Button];
  autoSkill.OnClick.Add({this, &ActiveSkillUIManager::OnAutoSkillButtonClick});
  ButtonExtension::OnIgnoreSecondTap(autoSkill);
  ButtonUIDic[ButtonEnum::Auto_Skill_Lock_Button].OnClick.Add(
      {this, &ActiveSkillUIManager::OnAutoSkillLockButtonClick});
  SetKeyTexts(*this);
}

void ActiveSkillUIManager::OnOpenUI() {
  OnRefreshUI();
  SetActive(true);
  OnStartSkillCoolTimeMonitor();
}

void ActiveSkillUIManager::OnRefreshUI() {
  const PlayerEntity* hero = Hero();
  const PlayerSkillComponent* skills = hero ? hero->PlayerSkillCom : nullptr;
  for (ActiveSkillSlotUIEntity* slot : SlotEntityList) slot->Show(skills);

  const bool isAuto = skills && skills->IsUseAutoSkill;
  ImageUIic[ImageEnum::Set_Auto_Skill_On].SetActive(isAuto);
  ImageUIic[ImageEnum::Set_Auto_Skill_Off].SetActive(!isAuto);
  const int openLevel = SettingSTO::GetInstance().AutoSkillConditionLevel;
  Button& lock = ButtonUIDic[ButtonEnum::Auto_Skill_Lock_Button];
  lock.SetActive(PlayerLevel() < openLevel);
  TextUIDic[TextEnum::Set_Auto_Skill_Lock_Condition].Set(
      GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(openLevel)}));
  TextUIDic[TextEnum::Set_Preset_Number].Set(std::to_string(SkillPresetSystem::GetCurrentPresetNumber()));
}

Routine ActiveSkillUIManager::Monitor() {
  for (;;) {
    co_await Seconds(.1);
    if (Object().IsActive() && !RunData<GetDataRealTime>().IsPowerSaveMode) OnRefreshUI();
  }
}

// --- The buttons

void ActiveSkillUIManager::OnPlayActiveSkillButtonClick(size_t slotNum) {
  PlayerEntity* hero = Hero();
  if (!hero || slotNum >= hero->PlayerSkillCom->ActiveSkillPlayList.size()) return;
  const ActiveSkillRowData& slot = hero->PlayerSkillCom->ActiveSkillPlayList[slotNum];
  if (!slot.IsUse || slot.CurrentStatusType != ActiveSkillStatusEnum::Ready) return;
  if (hero->AvatarStatusType == AvatarStatusEnum::Die)
    return Alert::FlowNotice::Key("Lang_Active_Skill_UI_Button_System_Player_Stop");
  if (hero->PlayerSkillCom->IsUseAutoSkill)
    return Alert::FlowNotice::Key("Lang_Active_Skill_UI_Button_System_Now_Auto");
  SkillWaitQueueSystem::AddQueue(*hero, slot.SkillItemKey);
  OnRefreshUI();
}

void ActiveSkillUIManager::OnEquip(size_t slotNum) {
  const PlayerEntity* hero = Hero();
  if (!hero || slotNum >= hero->PlayerSkillCom->ActiveSkillPlayList.size() ||
      hero->PlayerSkillCom->ActiveSkillPlayList[slotNum].IsUse)
    return;
  Screen<SkillEquipUIManager>().OnOpenUI(SkillPresetSystem::GetCurrentPresetNumber());
}

void ActiveSkillUIManager::OnPresetChangeButtonClick() {
  PlayerEntity* hero = Hero();
  if (!hero || SkillActiveSlotStopSystem::IsSkillSlotUseStop()) return;
  ButtonExtension::OnDelay(ButtonUIDic[ButtonEnum::Button_Preset], 1);
  SkillPresetSystem::OnSetNextPreset();
  SkillActiveSlotSystem::OnSetPresetToActivePlayList();
  SkillActiveSlotSystem::OnResetActiveSkillPlayList();
  SkillCoolTimeSystem::OnCoolTimeStartAll(*hero);
  PlayerTargetMonsterSystem::OnClearTargeting(*hero);
  PlayerBehaviorAnimationSystem::OnFind(*hero);
  OnRefreshUI();
}

void ActiveSkillUIManager::OnAutoSkillButtonClick() {
  PlayerEntity* hero = Hero();
  if (!hero || SkillActiveSlotStopSystem::IsSkillSlotUseStop()) return;
  const auto& slots = hero->PlayerSkillCom->ActiveSkillPlayList;
  if (std::ranges::none_of(slots, &ActiveSkillRowData::IsUse))
    return Alert::FlowNotice::Key("Lang_Skill_Auto_Use_System_Auto_Skill_Cant");
  if (hero->PlayerSkillCom->IsUseAutoSkill) {
    SkillAutoUseSystem::OnStopSkillAutoUse();
  } else {
    SkillAutoUseSystem::OnStartSkillAutoUse();
    QuestTracker::SetInTutorial(QuestConditionTargetEnum::Ui_Auto_Skill);
  }
  OnRefreshUI();
}

void ActiveSkillUIManager::OnAutoSkillLockButtonClick() {
  Alert::FlowNotice::Text(GetWord::Key("Lang_Active_Skill_UI_Button_System_No_Condition",
                                       {std::to_string(SettingSTO::GetInstance().AutoSkillConditionLevel)}));
}

}  // namespace Tessera
