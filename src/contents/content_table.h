// The entries of the Dungeon menu (content_inventory.h), and the tables of the features that they open.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "contents/arena/arena_table.h"
#include "contents/dungeon/dungeon_table.h"
#include "contents/general_boss/general_boss_table.h"
#include "contents/story/story_table.h"
#include "contents/tower/tower_table.h"
#include "contents/wanted/wanted_table.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

// An entry of the Dungeon menu.
struct ContentInfo {
  int UI_Sort_No = 0;      // order on the tab
  int Category_Index = 0;  // the tab, 1 or 2; any other value hides the entry
  std::string Name_Language_Key;
  std::string Description_Language_Key;
  std::string Banner_Address;
  RECORD_FIELDS(UI_Sort_No, Category_Index, Name_Language_Key, Description_Language_Key, Banner_Address)
};

struct ContentSTO : Table<ContentSTO> {
  static constexpr std::string_view kName = "ContentSTO";
  OrderedMap<std::string, ContentInfo> InfoDic;
  OrderedMap<std::string, ArenaInfo> ArenaInfoDic;
  OrderedMap<std::string, ArenaRewardInfo> ArenaRewardInfoDic;
  OrderedMap<std::string, DungeonInfo> DungeonInfoDic;
  std::vector<DungeonChapterInfo> DungeonChapterList;
  OrderedMap<int, InfiniteTowerInfo> InfiniteTowerInfoDic;      // key: the room, 1 to 10
  std::vector<InfiniteTowerHostInfo> InfiniteTowerHostList;     // one per ten floors
  OrderedMap<std::string, GeneralBossInfo> GeneralBossInfoDic;  // only the first is used
  OrderedMap<std::string, WantedInfo> WantedInfoDic;
  OrderedMap<std::string, WantedAreaRowData> WantedAreaDic;
  OrderedMap<std::string, StoryEpisodeInfo> StoryEpisodeInfoDic;
  std::vector<StoryTalkRowData> StoryTalkList;
  RECORD_FIELDS(InfoDic, ArenaInfoDic, ArenaRewardInfoDic, DungeonInfoDic, DungeonChapterList,
                InfiniteTowerInfoDic, InfiniteTowerHostList, GeneralBossInfoDic, WantedInfoDic, WantedAreaDic,
                StoryEpisodeInfoDic, StoryTalkList)
};

}  // namespace Tessera
