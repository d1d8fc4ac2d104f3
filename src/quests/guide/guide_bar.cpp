#include "quests/guide/guide_bar.h"

#include "account/documents/get_data.h"
#include "core/managers/data_manager.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "items/item_adding.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/item_toasts.h"
#include "quests/guide/dialogue.h"
#include "quests/guide/guide_moves.h"
#include "quests/guide/guide_quests.h"
#include "quests/guide/guide_repeats.h"
#include "quests/quest_info.h"

namespace Tessera {

namespace {

bool IsRepeating() {
  return DataManager::GetInstance().IsGuideQuestEndAndRepeatStart;
}
std::vector<std::string>& RemainingDialogue() {
  return GetData::PlayerQuestData()->GuideQuestPlayUseData->DialogueKeyList;
}

}  // namespace

GuideGoal GuideGoal::Current() {
  GuideGoal goal;
  const auto take = [&goal](const auto* info) {
    if (!info) return false;
    goal.nameKey = info->Name_Language_Key;
    goal.rewardPackKey = info->Reward_Item_Pack_Key;
    goal.target = info->Condition_Target_Type;
    return true;
  };
  if (IsRepeating()) {
    const std::string& key = GetData::PlayerQuestData()->GuideQuestRepeatPlayUseData->PlayQuestKey;
    if (!take(GuideQuestRepeatInfoSystem::GetRepeatQuestInfo(key))) return goal;
    goal.count = GuideQuestRepeatRecordSystem::GetCurrentPlayCount();
    goal.goal = GuideQuestRepeatInfoSystem::GetQuestGoalCount(key);
    goal.isReached = GuideQuestRepeatCheckSystem::IsPlayQuestGoal();
    return goal;
  }
  const GuideQuestInfo* info =
      GuideQuestInfoSystem::GetGuideQuestInfo(GuideQuestDataSystem::GetCurrentGuideQuestKey());
  if (!take(info)) return goal;
  goal.count = GuideQuestDataSystem::GetCurrentCount();
  goal.goal = info->Conditon_Count;
  goal.isReached = GuideQuestCheckSystem::IsGuideQuestGoal();
  return goal;
}

void GuideQuestUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::Button_Check].OnClick.Add({this, &GuideQuestUIManager::OnQuestCheckButton});
  SetKeyTexts(*this);
  ActiveSys.OnStop();
}

void GuideQuestUIManager::OnOpenUI() {
  DataManager& data = DataManager::GetInstance();
  if (data.IsTutorialPass) return;
  if (!data.IsGuideQuestEndAndRepeatStart)
    data.IsGuideQuestEndAndRepeatStart = GuideQuestCheckSystem::IsGuideQuestEnd();
  if (data.IsGuideQuestEndAndRepeatStart) {
    GuideQuestRepeatStartSystem::OnStartGuideQuestDataSetting();
  } else {
    GuideQuestStartSystem::OnStartGuideQuest();
  }
  SetActive(true);
  OnRefreshUI();
  // The saved dialogue is deleted only after its last line, so an interrupted dialogue restarts when the bar
  // opens again.
  if (!IsRepeating() && !RemainingDialogue().empty())
    Screen<DialogueUIManager>().OnOpenGuideUI(RemainingDialogue(), [] { RemainingDialogue().clear(); });
}

void GuideQuestUIManager::OnRefreshUI() {
  const GuideGoal goal = GuideGoal::Current();
  if (goal.nameKey.empty()) return OnCloseUI();
  TextUIDic[TextEnum::Set_Quest_Intro].Set(GetWord::Key(
      goal.nameKey, {QuestNumberText(goal.target, goal.count), QuestNumberText(goal.target, goal.goal)}));
  ItemList reward{ItemPackSystem::GetFirstPackItem(goal.rewardPackKey)};
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(reward);
  ImageUIic[ImageEnum::Set_Reward_Icon].Set(GetSprite::ItemIcon(reward[0].ItemKey));
  TextUIDic[TextEnum::Set_Reward_Name].Set(GetWord::ShortNumberNoDot(double(reward[0].Amount)));
  TextUIDic[TextEnum::Set_Reward_Name].SetActive(!IsRepeating());
  GetObjectUIDic[GetObjectEnum::Get_Way].SetActive(goal.isReached ||
                                                   GuideMoveUISystem::HasDestination(goal.target));
  goal.isReached ? ActiveSys.OnActive() : ActiveSys.OnStop();
}

// --- A tap

void GuideQuestUIManager::OnQuestCheckButton() {
  const GuideGoal goal = GuideGoal::Current();
  goal.isReached ? Claim(goal) : GuideMoveUISystem::OnTargetGuideOpen(goal.target);
}

void GuideQuestUIManager::Claim(const GuideGoal& goal) {
  ItemList reward = ItemPackSystem::GetItemPackList(goal.rewardPackKey);
  ItemToInventorySystem::OnAddItemListToInventory(reward);
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(reward);
  Screen<ToastGetItemUIManager>().OnOpenUI(reward);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Upgrade");
  if (IsRepeating()) {
    GetData::PlayerQuestData()->GuideQuestRepeatPlayUseData->IsClaim = true;
  } else {
    if (!RemainingDialogue().empty()) Screen<DialogueUIManager>().OnCloseUI();
    GuideQuestClearSystem::OnSetGuideQuestClear();
  }
  OnOpenUI();
  if (!GuideGoal::Current().isReached) ButtonUIDic[ButtonEnum::Button_Check].MarkActionChanged();
}

// --- The glow

void GuideQuestUIManager::ActiveSystem::OnActive() {
  constexpr double kBeat = .5;
  SceneObject& glow = Glow();
  if (glow.IsActive() && GameTweens().IsRunning(glow)) return;
  glow.SetActive(true);
  GameTweens().Start(glow, 0, 1, kBeat, [&glow](double opacity) { glow.SetOpacity(opacity); },
                     {.loops = 0, .backAndForth = true});
}

void GuideQuestUIManager::ActiveSystem::OnStop() {
  GameTweens().Stop(Glow());
  Glow().SetActive(false);
}

}  // namespace Tessera
