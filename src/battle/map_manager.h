// The map under the fight. Each stage brings its own, by a key of the map table.
#pragma once

#include <string>
#include <string_view>

#include "core/managers/singleton.h"
#include "engine/component.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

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
