#include "stats/stat_store.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/custom_log.h"
#include "engine/run_data.h"
#include "stats/stat_manager.h"

namespace Tessera {

void StatDataAddMergeToDicSystem::OnStatDataPlusToDic(StatData& record, StatEnum stat, double value) {
  if (!record.AddTo(stat, value)) CustomLog::ErrorStop("Stat Fault");
}

void StatDataAddMergeToDicSystem::OnStatDataReplaceToDic(StatData& record, StatEnum stat, double value) {
  if (!record.Set(stat, value)) CustomLog::ErrorStop("Stat Fault > " + std::string(EnumName(stat)));
}

void StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(std::string_view source, StatEnum stat,
                                                             double value) {
  OnStatDataReplaceToDic(GetStatData(source), stat, value);
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
}

void StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(std::string_view source, const StatData& record) {
  GetStatData(source) = record;
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
}

StatData& StatDataAddMergeToDicSystem::GetStatData(std::string_view source) {
  return RunData<PlayerStatRecords>().PlayerUseStatDic[source];
}

void StatDataAddMergeToDicSystem::OnSetTemporary(std::string_view source) {
  GetStatData(source).IsTemporary = true;
}
void StatDataAddMergeToDicSystem::OnSetNotTemporary(std::string_view source) {
  GetStatData(source).IsTemporary = false;
}

void StatDataSystem::OnSetPlayerStatDic() {
  RunData<PlayerStatRecords>().PlayerUseStatDic.clear();
}

void StatDataSystem::SetAddPlayerDefaultStat() {
  StatManager& stats = StatManager::GetInstance();
  const int level = GetData::PlayerTitleData()->Level;
  for (const StatInfoData* row : stats.StatGetSTOSys.GetStatInfoList("Stat_Player_Default"))
    StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::PlayerDefault, row->Stat_Type,
                                                            row->ValueAt(level));
}

}  // namespace Tessera
