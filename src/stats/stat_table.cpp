#include "stats/stat_table.h"

#include <algorithm>

namespace Tessera {

const std::vector<const StatInfoData*>& StatGetSTOSystem::GetStatInfoList(std::string_view statKey) const {
  if (rows_.empty())
    for (const StatInfoData& row : StatSTO::GetInstance().InfoList) rows_[row.Stat_Info_Key].push_back(&row);
  static const std::vector<const StatInfoData*> none;
  const auto found = rows_.find(statKey);
  return found == rows_.end() ? none : found->second;
}

const StatInfoData* StatGetSTOSystem::GetStatInfoFirst(std::string_view statKey) const {
  const auto& rows = GetStatInfoList(statKey);
  return rows.empty() ? nullptr : rows.front();
}

const StatInfoData* StatGetSTOSystem::GetStatInfoSingle(std::string_view statKey, StatEnum stat) const {
  const auto& rows = GetStatInfoList(statKey);
  const auto found = std::ranges::find(rows, stat, &StatInfoData::Stat_Type);
  return found == rows.end() ? nullptr : *found;
}

}  // namespace Tessera
