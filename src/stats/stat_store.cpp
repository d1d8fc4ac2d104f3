#include "stats/stat_store.h"

#include "account/documents/player_documents.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data.h"
#include "stats/stat_manager.h"

namespace Tessera {

void StatDataAddMergeToDicSystem::OnStatDataPlusToDic(StatData& record, StatEnum stat, double value) const {
  if (!record.AddTo(stat, value)) CustomLog::ErrorStop("Stat Fault > " + std::string(EnumName(stat)));
}

void StatDataAddMergeToDicSystem::OnStatDataReplaceToDic(StatData& record, StatEnum stat,
                                                         double value) const {
  if (!record.Set(stat, value)) CustomLog::ErrorStop("Stat Fault > " + std::string(EnumName(stat)));
}

void StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum source, StatEnum stat,
                                                             double value) const {
  OnStatDataReplaceToDic(GetStatData(source), stat, value);
}

void StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum source, const StatData& record) const {
  GetStatData(source) = record;
}

StatData& StatDataAddMergeToDicSystem::GetStatData(StatDicEnum source) const {
  return DataManager::GetInstance().PlayerUseStatDic[source];
}

void StatDataAddMergeToDicSystem::OnSetClear(StatDicEnum source) const {
  GetStatData(source).Clear();
}
void StatDataAddMergeToDicSystem::OnSetUse(StatDicEnum source) const {
  GetStatData(source).IsUse = true;
}
void StatDataAddMergeToDicSystem::OnSetNotUse(StatDicEnum source) const {
  GetStatData(source).IsUse = false;
}
void StatDataAddMergeToDicSystem::OnSetTemporary(StatDicEnum source) const {
  GetStatData(source).IsTemporary = true;
}
void StatDataAddMergeToDicSystem::OnSetNotTemporary(StatDicEnum source) const {
  GetStatData(source).IsTemporary = false;
}

void StatDataSystem::OnSetPlayerStatDic() {
  auto& records = DataManager::GetInstance().PlayerUseStatDic;
  records.clear();
  for (int source = 0; source < EnumCount<StatDicEnum>(); ++source) records[StatDicEnum(source)];
}

void StatDataSystem::SetAddPlayerDefaultStat() {
  StatManager& stats = StatManager::GetInstance();
  const int level = GetData::PlayerTitleData()->Level;
  for (const StatInfoData* row : stats.StatGetSTOSys.GetStatInfoList("Stat_Player_Default"))
    stats.DataAddMergeToDicSys.SetStatDicReplaceStatValue(StatDicEnum::PlayerDefault, row->Stat_Type,
                                                          row->ValueAt(level));
}

}  // namespace Tessera
