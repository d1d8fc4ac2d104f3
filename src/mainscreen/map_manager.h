// The map under the fight. Each stage brings its own, by a key of the map table.
#pragma once

#include <string>
#include <string_view>

#include "core/managers/singleton.h"
#include "engine/component.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

NAMED_ENUM(MapKeyEnum, Map_01, Map_02, Map_03, Map_04, Map_05, Map_06, Map_07, Map_08, Map_09, Map_10,
           Map_Town, Map_Dungeon, Map_Dragon, Map_Tower, Map_Hell, Map_World_Boss, Map_Fishing_01,
           Map_Fishing_02, Map_Fishing_03, Map_Fishing_04, Map_Fishing_05)

struct MapInfo {
  std::string Map_Prefab_Address;  // the landscape
  RECORD_FIELDS(Map_Prefab_Address)
};

struct MapSTO : Table<MapSTO> {
  static constexpr std::string_view kName = "MapSTO";
  OrderedMap<std::string, MapInfo> Dic;
  RECORD_FIELDS(Dic)
};

// There is one map at a time. A key without a row leaves the world without one.
class MapSettingSystem {
 public:
  void OnSetMap(std::string_view mapKey);
  void OnClearMapEntity();
  const MapInfo* GetMapInfo(std::string_view mapKey) const;

 private:
  Handle<SceneObject> map_;  // holds the walls that keep the fighters in the picture
};

class MapManager : public Singleton<MapManager> {
 public:
  MapSettingSystem MapSettingSys;
};

}  // namespace Tessera
