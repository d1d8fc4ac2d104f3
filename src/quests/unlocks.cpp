#include "quests/unlocks.h"

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_levels.h"
#include "core/data/custom_log.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "mainscreen/main_icons.h"
#include "quests/open_notice.h"
#include "skills/active_skill_bar.h"

namespace Tessera {

namespace {

constexpr std::string_view kSkillSlot = "Skill_Slot_Open_";

int StageLevel() {
  return GetData::PlayerMainStageData()->StageLevel;
}

// Shows the features that appear on the play screen as soon as they are unlocked.
void ShowAtOnce(std::string_view openKey) {
  if (openKey == "Quick_Idle_Reward") Screen<QuickIdleRewardUIManager>().OnOpenUI();
  if (openKey.starts_with(kSkillSlot)) Screen<ActiveSkillUIManager>().OnRefreshUI();
  if (openKey == "Menu_Helper") Screen<MainIconUIManager>().OnOpenUI();
}

}  // namespace

bool OpenCheckSystem::IsNotYetOpen(std::string_view openKey, std::string& stageConditionName) {
  stageConditionName.clear();
  const OpenInfo* info = OpenSTO::GetInstance().InfoDic.Find(openKey);
  if (!info) {
    CustomLog::ErrorStop("IsNotYetOpen > " + std::string(openKey));
    return true;
  }
  if (StageLevel() >= info->Open_Stage_Level_Condition) return false;
  stageConditionName = StageMainStageLevelSystem::GetStageName(info->Open_Stage_Level_Condition);
  return true;
}

bool OpenCheckSystem::IsOpen(std::string_view openKey) {
  std::string stage;
  return !IsNotYetOpen(openKey, stage);
}

bool OpenCheckSystem::IsNotYetOpenAndNotice(std::string_view openKey) {
  std::string stage;
  if (!IsNotYetOpen(openKey, stage)) return false;
  Alert::FlowNotice::Text(GetWord::Key("Lang_Default_Stage_Limit_N", {stage}));
  return true;
}

int OpenCheckSystem::GetStageOpenConditionLevel(std::string_view openKey) {
  constexpr int kNever = 10000;
  if (const OpenInfo* info = OpenSTO::GetInstance().InfoDic.Find(openKey))
    return info->Open_Stage_Level_Condition;
  CustomLog::ErrorStop("GetStageOpenConditionLevel > " + std::string(openKey));
  return kNever;
}

bool OpenCheckSystem::IsSkillSlotOpen(int slotNum) {
  const std::string number = std::to_string(slotNum);
  return StageLevel() >=
         GetStageOpenConditionLevel(std::string(kSkillSlot) + (slotNum < 10 ? "0" : "") + number);
}

void OpenMainStageLevelCheckSystem::OnCheckStart() {
  for (const auto& [key, info] : OpenSTO::GetInstance().InfoDic) {
    if (info.Open_Stage_Level_Condition != StageLevel()) continue;
    Screen<OpenNoticeUIManager>().OnOpenUI(GetWord::Key(info.Name_Language_Key));
    ShowAtOnce(key);
  }
}

}  // namespace Tessera
