// The map of the current stage: its landscape and the walls around the field. Stages name it by its key in
// MapSTO.
#pragma once

#include <string>
#include <string_view>

#include "core/managers/singleton.h"
#include "engine/component.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

struct MapInfo {
  std::string Map_Prefab_Address;  // path; the part after "/" names the landscape
  RECORD_FIELDS(Map_Prefab_Address)
};

struct MapSTO : Table<MapSTO> {
  static constexpr std::string_view kName = "MapSTO";
  OrderedMap<std::string, MapInfo> Dic;
  RECORD_FIELDS(Dic)
};

// A new map replaces the previous one. An unknown key only removes the previous map.
class MapSettingSystem {
 public:
  void OnSetMap(std::string_view mapKey);
  void OnClearMapEntity();
  const MapInfo* GetMapInfo(std::string_view mapKey) const;

 private:
  Handle<SceneObject> map_;  // parent of the walls around the field
};

class MapManager : public Singleton<MapManager> {
 public:
  MapSettingSystem MapSettingSys;
};

}  // namespace Tessera
