// The stat table: the stats of equipment, companions, monsters, classes and so on. Rows with the same key
// belong to the same thing, with one row for each stat.
#pragma once

#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "engine/record.h"
#include "engine/resources.h"
#include "stats/stat_data.h"

namespace Tessera {

struct StatInfoData {
  std::string Stat_Info_Key;
  StatEnum Stat_Type = StatEnum::None;
  double Start_Value = 0;
  double Upgrade_Per = 0;    // added per level
  double Upgrade_Per_2 = 0;  // added per class level of a pet
  std::string Stat_Name_Lang_Key;
  std::string Stat_Name_Value_Lang_Key;  // {0} is the value now, {1} the next one
  RECORD_FIELDS(Stat_Info_Key, Stat_Type, Start_Value, Upgrade_Per, Upgrade_Per_2, Stat_Name_Lang_Key,
                Stat_Name_Value_Lang_Key)

  double ValueAt(int level) const { return Start_Value + Upgrade_Per * level; }
};

struct StatSTO : Table<StatSTO> {
  static constexpr std::string_view kName = "StatSTO";
  std::vector<StatInfoData> InfoList;
  RECORD_FIELDS(InfoList)
};

class StatGetSTOSystem {
 public:
  // Returns the rows with this key, in the order of the table. Empty if the key is unknown.
  const std::vector<const StatInfoData*>& GetStatInfoList(std::string_view statKey) const;
  // These return nullptr if there is no such row.
  const StatInfoData* GetStatInfoFirst(std::string_view statKey) const;
  const StatInfoData* GetStatInfoSingle(std::string_view statKey, StatEnum stat) const;

 private:
  mutable std::unordered_map<std::string_view, std::vector<const StatInfoData*>> rows_;
};

}  // namespace Tessera
