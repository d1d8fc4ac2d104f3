#include "stats/player_level.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/setting_sto.h"
#include "core/screens/ui_manager.h"
#include "engine/numbers.h"
#include "growth/abilities/ability_screen.h"
#include "mainscreen/top_info.h"
#include "quests/new_icons.h"
#include "stats/formulas/growth_formulas.h"

namespace Tessera {

void PlayerLevelSystem::OnAddExp(int64_t amount) {
  PlayerTitleData& title = *GetData::PlayerTitleData();
  title.NowExp = Plus(title.NowExp, amount);
  title.TotalExp = Plus(title.TotalExp, amount);
  if (IsLevelUp()) AlarmManager::GetInstance().NewIconAreaSys.OnShow(NewIconObjectEnum::GlobalMenu_Ability);
}

bool PlayerLevelSystem::IsLevelUp() {
  return GetData::PlayerTitleData()->NowExp >= GetNeedExpToNextLevel();
}

int64_t PlayerLevelSystem::GetNeedExpToNextLevel() {
  return Calculation::CalculationPlayerLevelSystem::GetNeedExp(GetData::PlayerTitleData()->Level);
}

void PlayerLevelSystem::SetLevelUp() {
  PlayerTitleData& title = *GetData::PlayerTitleData();
  title.NowExp -= GetNeedExpToNextLevel();
  ++title.Level;
}

bool PlayerLevelSystem::IsMaxLevel() {
  return GetData::PlayerTitleData()->Level >= SettingSTO::PlayerMaxLevel;
}

float PlayerLevelSystem::GetExpGaugeFillAmount() {
  const int64_t gathered = GetData::PlayerTitleData()->NowExp;
  if (gathered <= 0) return .01f;
  return std::min(1.f, float(gathered) / float(GetNeedExpToNextLevel()));
}

void PlayerLevelSystem::OnLevelUIChange() {
  Screen<TopInfoUIManager>().OnUIChangeSys.OnLevelTextChange();
  Screen<AbilityInventoryUIManager>().LevelAreaSettingUISys.OnRefreshUI();
}

void PlayerLevelSystem::OnSetClassGradeLevelUp() {
  ++GetData::PlayerTitleData()->ClassGradeLevel;
}

}  // namespace Tessera
