#include "growth/classes/class_tab.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_start.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "growth/classes/class_cards.h"
#include "growth/classes/class_grades.h"
#include "growth/growth_records.h"
#include "items/item_auto_tracking.h"
#include "items/price.h"
#include "quests/quest_tracker.h"
#include "stats/sources/growth_stats.h"

namespace Tessera {

namespace {

constexpr int kPresets = 5;
constexpr int kHighestTone = 7;

// Returns why the player can't fight the next guardian now. Empty if he can.
Missing MissingForChallenge() {
  int stage = 0;
  if (!AbilityClassGradeCheckSystem::IsCorrectConditionStageLevel(stage))
    return InNote({"Lang_Ability_Inventory_UI_Alert_Class_Not_Condition_Stage_N",
                   {StageMainStageLevelSystem::GetStageName(stage)}});
  // Another fight would end a contest, such as the world boss fight, without counting its damage.
  return StageKind::Played().isHarmless ? "Lang_Do_Not_Use_Menu" : "";
}

Missing MissingForReroll() {
  return AbilityClassGradeCheckSystem::IsAllCardLock()
             ? "Lang_Ability_Inventory_UI_Alert_Cant_Have_Slot"
             : MissingFor(AbilityClassGradeDataInfoSystem::GetClassCardSetNeedItem());
}

void RenewStrength() {
  StatClassCardToStatDicSystem::OnSetSelectClassCardPresetStatToStatDic();
}

AskPlayer AskToGiveUpGreatCard() {
  return {GetWord::Key("Lang_Default_Notice"),
          {GetWord::Key("Lang_Ability_Inventory_UI_Alert_Class_Card_Set_SS"), {Speaker::Nadir_Gloating}},
          GetWord::Key("Lang_Default_UI_Enter_Button"),
          GetWord::Key("Lang_Content_Wanted_UI_Button_Cancel")};
}

bool IsGreat(const ClassCardRowData& card) {
  const ClassCardStatInfo* info = AbilityClassGradeDataInfoSystem::GetClassCardStatInfo(card.CardStatKey);
  return info && info->Stat_Grade_Type >= StatGradeEnum::S;
}

}  // namespace

void AbilityClassTabUIEntity::OnInit() {
  SetKeyTexts(*this);
  ShowPurse(TextUIDic[TextEnum::Set_Class_Card_Set_Need_Item_Amount],
            ImageUIic[ImageEnum::Set_Class_Card_Set_Need_Item_Icon],
            SettingSTO::GetInstance().ClassCardSetNeedItemKey);
  ClassChallengeSettingUISys.SetDefaultSlotUI();
  for (int presetNo = 1; presetNo <= kPresets; ++presetNo)
    ButtonUIDic["Button_Class_Preset_" + std::to_string(presetNo)].OnClick.Add(
        [this, presetNo] { PresetButtonUISys.OnClassPresetChange(presetNo); });
  ButtonUIDic[ButtonEnum::Button_Class_Preset_Guide].OnClick.Add([] {
    Alert::Help::Text({GetWord::Key("Lang_Ability_Inventory_UI_Class_Preset_Guide"),
                       {Speaker::Nadir, AbilityClassGradeDataInfoSystem::GetChances()}});
  });
  Button& reroll = ButtonUIDic[ButtonEnum::Button_Class_Ability_Set];
  reroll.OnClick.Add([this] { ClassCardResetButtonUISys.OnClassCardReset(); });
  ButtonExtension::OnAddButtonRepeat(reroll);
  ButtonExtension::OnSetNeed(reroll, MissingForReroll);
  Button& challenge = ButtonUIDic[ButtonEnum::Button_Class_Go_Challenge];
  challenge.OnClick.Add([this] { ClassChallengeSettingUISys.OnGoChallenge(); });
  ButtonExtension::OnSetNeed(challenge, MissingForChallenge);
}

void AbilityClassTabUIEntity::OnEnable() {
  UIBase::OnEnable();
  ClassChallengeSettingUISys.OnRefreshUI();
}

// --- The cards and the next guardian

void AbilityClassTabUIEntity::ClassChallengeSettingUISystem::SetDefaultSlotUI() {
  SceneObject& ladder = page_.SlotContentUIDic[SlotContentEnum::Slot_Content_Class_Challenge];
  for (const auto& [grade, info] : AbilitySTO::GetInstance().ClassGradeDic) {
    auto& slot = SlotUISystem::GetSlotToContent<AbilityInventoryClassChallengeSlotUIEntity>(ladder);
    slot.OnInit(grade, info);
    slot.ButtonUIDic[AbilityInventoryClassChallengeSlotUIEntity::ButtonEnum::Button_Upgrade_Lock].OnClick.Add(
        [this, grade] { OnUpgradeLockButtonClick(grade); });
    page_.ClassChallengeSlotUIEntityDic[grade] = &slot;
  }
}

void AbilityClassTabUIEntity::ClassChallengeSettingUISystem::OnRefreshUI() {
  page_.PresetButtonUISys.OnSelectedToButtonDisable(GetData::PlayerClassCard()->UsePresetNo);
  for (const auto& [grade, slot] : page_.ClassChallengeSlotUIEntityDic) slot->OnRefreshUI();
  page_.ClassCardResetButtonUISys.OnRefreshCardResetNeedItemButtonUI();
  ShowNextGuardian();
}

void AbilityClassTabUIEntity::ClassChallengeSettingUISystem::ShowNextGuardian() {
  const bool isAtTop = AbilityClassGradeCheckSystem::IsFullClear();
  const int grade = GetData::PlayerTitleData()->ClassGradeLevel;
  const int shown = isAtTop ? grade : grade + 1;
  const ClassGradeInfo* info = AbilityClassGradeSystem::GetClassInfo(shown);
  if (!info) return;
  page_.ImageUIic[ImageEnum::Set_Next_Ground].Set("Kit/Stage_" +
                                                  std::to_string(std::min(shown + 1, kHighestTone)));
  page_.ImageUIic[ImageEnum::Set_Next_Figure].Set((isAtTop ? "Class/Hero_" : "Class/Guardian_") +
                                                  std::to_string(shown));
  page_.TextUIDic[TextEnum::Set_Next_Guardian].Set(
      isAtTop ? GetWord::Key("Lang_Ability_Inventory_UI_Class_Top")
              : GetWord::Key("Lang_Ability_Inventory_UI_Class_Guardian",
                             {MonsterSTOSystem::GetBossName(info->Boss_Key)}));
  page_.TextUIDic[TextEnum::Set_Next_Class].Set(GetWord::Key(info->Name_Language_Key));
  // The new bonus replaces that of the current class, so show both.
  std::string gain = GetWord::Key(info->Description_Language_Key);
  if (grade > 0 && !isAtTop)
    if (const ClassGradeInfo* now = AbilityClassGradeSystem::GetClassInfo(grade))
      gain = GetWord::Key(now->Description_Language_Key) + " → " + gain;
  page_.TextUIDic[TextEnum::Set_Next_Gain].Set(GetWord::Key("Lang_Ability_Inventory_UI_Class_Gain", {gain}));
  page_.ButtonUIDic[ButtonEnum::Button_Class_Go_Challenge].SetActive(!isAtTop);
  page_.TextUIDic[TextEnum::Set_Next_Condition].Set(
      GetWord::Key("Lang_Default_Stage_Limit_Short_N",
                   {StageMainStageLevelSystem::GetStageName(info->Condition_Stage_Level)}));
}

void AbilityClassTabUIEntity::ClassChallengeSettingUISystem::OnUpgradeLockButtonClick(int classLevel) {
  AbilityClassGradeCheckSystem::IsCardLock(classLevel)
      ? AbilityClassGradeCardSettingSystem::OnCardUnLock(classLevel)
      : AbilityClassGradeCardSettingSystem::OnCardLock(classLevel);
  auto& slot = *page_.ClassChallengeSlotUIEntityDic[classLevel];
  slot.ButtonUIDic["Button_Upgrade_Lock"].MarkActionChanged();
  slot.OnRefreshUI();
  page_.ClassCardResetButtonUISys.OnRefreshCardResetNeedItemButtonUI();
}

void AbilityClassTabUIEntity::ClassChallengeSettingUISystem::OnGoChallenge() {
  if (AbilityClassGradeCheckSystem::IsFullClear()) return;
  Alert::ChoicePopup::Open(
      GetWord::Key("Lang_Ability_Inventory_UI_Class_Challenge_Popup_Title"),
      {GetWord::Key("Lang_Ability_Inventory_UI_Class_Challenge_Popup_Description"), {Speaker::Nadir}},
      [] { StageStartSystem::OnStart(StageEnum::ClassChallenge); },
      GetWord::Key("Lang_Ability_Inventory_UI_Class_Challenge_Popup_Accept"));
}

// --- The presets

void AbilityClassTabUIEntity::PresetButtonUISystem::OnClassPresetChange(int presetNo) {
  AbilityClassGradeCardSettingSystem::OnChangePresetProcess(presetNo);
  page_.ClassChallengeSettingUISys.OnRefreshUI();
  ShowAsWhole(page_.Object());
  RenewStrength();
}

void AbilityClassTabUIEntity::PresetButtonUISystem::OnSelectedToButtonDisable(int presetNo) {
  for (int i = 1; i <= kPresets; ++i)
    page_.ButtonUIDic["Button_Class_Preset_" + std::to_string(i)].SetInteractable(i != presetNo);
}

// --- The reroll

void AbilityClassTabUIEntity::ClassCardResetButtonUISystem::OnClassCardReset() {
  RestartRoutine(resetHandle_, Reset(), &page_);
}

Routine AbilityClassTabUIEntity::ClassCardResetButtonUISystem::Reset() {
  if (ButtonExtension::IsRefused(MissingForReroll())) co_return;
  if (AbilityClassGradeCheckSystem::IsHaveSetWaitCardForSS()) {
    UpdateManager::GetInstance().ButtonRepeatSys.OnStopRepeat();
    if (!co_await AskToGiveUpGreatCard()) co_return;
  }
  const Price price = AbilityClassGradeDataInfoSystem::GetClassCardSetNeedItem();
  if (!Pay(price)) co_return;
  AbilityClassGradeCardStatRandomSystem::OnCardAbilityRandomSettingProcess();
  page_.ClassChallengeSettingUISys.OnRefreshUI();
  ShowRolled();
  RenewStrength();
  QuestTracker::Set(QuestConditionTargetEnum::Class_Card_Reset_Count, 1, QuestAddType::Add);
  AbilityClassGradeCardResetForceSaveSystem::OnCheckAndSave(price.Amount);
}

void AbilityClassTabUIEntity::ClassCardResetButtonUISystem::ShowRolled() {
  bool isGreat = false;
  for (const auto& [grade, slot] : page_.ClassChallengeSlotUIEntityDic) {
    if (!AbilityClassGradeSystem::IsClear(grade) || AbilityClassGradeCheckSystem::IsCardLock(grade)) continue;
    slot->OnPlayReroll();
    const ClassCardRowData* card = AbilityClassGradeDataInfoSystem::GetClassCardPresetData(grade);
    isGreat |= card && IsGreat(*card);
  }
  SoundPlaySystem& sounds = SoundManager::GetInstance().PlaySys;
  if (isGreat) return sounds.OnEffectSoundPlay("Sound_Card_Great");
  sounds.OnEffectSoundPlay("Sound_Card_Reroll");
}

void AbilityClassTabUIEntity::ClassCardResetButtonUISystem::OnRefreshCardResetNeedItemButtonUI() {
  ShowPrice(AbilityClassGradeDataInfoSystem::GetClassCardSetNeedItem(),
            page_.TextUIDic[TextEnum::Set_Class_Card_Reset_Button_Item_Amount],
            page_.ImageUIic[ImageEnum::Set_Class_Card_Reset_Button_Item_Icon]);
}

}  // namespace Tessera
