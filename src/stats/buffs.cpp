#include "stats/buffs.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "items/ad_pass.h"
#include "stats/buff_records.h"
#include "stats/buff_screens.h"
#include "stats/hidden_gift.h"
#include "stats/player_battle_data.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

using BuffCheckSystem::IsAlwaysOn;

void SetBuffToStatDic(std::string_view buffKey, double value) {
  using namespace StatDataAddMergeToDicSystem;
  IsAlwaysOn() ? OnSetNotTemporary(StatDicEnum::MainBuff) : OnSetTemporary(StatDicEnum::MainBuff);
  SetStatDicReplaceStatValue(StatDicEnum::MainBuff, BuffDataInfoSystem::GetBuffInfo(buffKey).Stat_Type,
                             value);
}

Routine RunBuff(BuffData& buff) {
  SetBuffToStatDic(buff.BuffKey, BuffDataInfoSystem::GetBuffInfo(buff.BuffKey).Buff_Get_Per);
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  if (IsAlwaysOn()) co_return;
  while (buff.RemainDurationTime > 0) {
    co_await NextFrame();
    buff.SetMinusDurationTime(float(GameClock().FrameSeconds()));
  }
  buff.IsUse = false;
  SetBuffToStatDic(buff.BuffKey, 0);
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  Screen<BuffMiniInventoryUIManager>().OnRefreshUI();
}

}  // namespace

BuffData* BuffDataInfoSystem::GetBuffData(std::string_view buffKey) {
  auto& buffs = *GetData::PlayerTitleData()->ItemBuffList;
  const auto found = std::ranges::find(buffs, buffKey, &BuffData::BuffKey);
  return found != buffs.end() ? &*found : nullptr;
}

const BuffInfo& BuffDataInfoSystem::GetBuffInfo(std::string_view buffKey) {
  static const BuffInfo none;
  if (const BuffInfo* info = BuffSTO::GetInstance().BuffInfoDic.Find(buffKey)) return *info;
  CustomLog::ErrorStop("GetBuffInfo Fault Key > " + std::string(buffKey));
  return none;
}

bool BuffCheckSystem::IsAlwaysOn() {
  return DataManager::GetInstance().IsAutoBuff;
}

bool BuffCheckSystem::IsUseBuff(std::string_view buffKey) {
  const BuffData* buff = BuffDataInfoSystem::GetBuffData(buffKey);
  return buff && buff->IsUse;
}

bool BuffPlayDataSystem::IsOverDailyLimit(std::string_view buffKey) {
  const BuffData* buff = BuffDataInfoSystem::GetBuffData(buffKey);
  return !buff || buff->DailyUseCount >= BuffDataInfoSystem::GetBuffInfo(buffKey).Daily_Limit;
}

void BuffStartSystem::OnStartAllBuff() {
  OnCheckAdPassThenAutoBuff();
  for (const BuffData& buff : *GetData::PlayerTitleData()->ItemBuffList) OnStartBuff(buff.BuffKey);
}

void BuffStartSystem::OnStartBuff(std::string_view buffKey) {
  BuffData* buff = BuffDataInfoSystem::GetBuffData(buffKey);
  if (buff && (IsAlwaysOn() || buff->IsUse)) RestartRoutine(buff->TimerHandle, RunBuff(*buff));
}

void BuffStartSystem::OnSetAddPlayItemBuff(std::string_view buffKey) {
  BuffData* buff = BuffDataInfoSystem::GetBuffData(buffKey);
  if (!buff) return;
  if (buff->IsUse) return CustomLog::DevelopWarning("the blessing runs already: " + buff->BuffKey);
  buff->SetNewBuffData(BuffDataInfoSystem::GetBuffInfo(buffKey).Duration_Time);
  OnStartBuff(buffKey);
  Screen<BuffMiniInventoryUIManager>().OnRefreshUI();
}

void BuffStartSystem::OnCheckAdPassThenAutoBuff() {
  bool& isAutoBuff = DataManager::GetInstance().IsAutoBuff;
  isAutoBuff = isAutoBuff || ItemAdPassSystem::IsHaveAdPass();
}

void BuffStartSystem::OnStopBuff() {
  for (BuffData& buff : *GetData::PlayerTitleData()->ItemBuffList) {
    buff.TimerHandle.Stop();
    SetBuffToStatDic(buff.BuffKey, 0);
  }
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
}

void ResetDailyBuffs() {
  for (BuffData& buff : *GetData::PlayerTitleData()->ItemBuffList) buff.DailyUseCount = 0;
  GetData::PlayerBuffData()->BuffHiddenDailyCount = 0;
  RunData<BuffContainer>().BuffHiddenLastClaimDateTime = {};
  BuffHiddenStartSystem::OnStartSpawnCountDown();
}

}  // namespace Tessera
