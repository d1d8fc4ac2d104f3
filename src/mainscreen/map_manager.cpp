#include "mainscreen/map_manager.h"

#include "battle/stage/stage_manager.h"
#include "engine/log.h"
#include "engine/view/world_view.h"

namespace Tessera {

void MapSettingSystem::OnSetMap(std::string_view mapKey) {
  OnClearMapEntity();
  const MapInfo* info = GetMapInfo(mapKey);
  if (!info) return;
  const std::string_view address = info->Map_Prefab_Address;
  GameWorldView().SetMap(address.substr(address.find('/') + 1));
}

void MapSettingSystem::OnSetCurrentStageMap() {
  OnClearMapEntity();
  if (const StageInfo* stage = StageManager::GetInstance().DataInfoSys.GetPlayStageInfo())
    OnSetMap(stage->Map_Key);
}

void MapSettingSystem::OnClearMapEntity() {
  GameWorldView().SetMap("");
}

const MapInfo* MapSettingSystem::GetMapInfo(std::string_view mapKey) const {
  const MapInfo* info = MapSTO::GetInstance().Dic.Find(mapKey);
  if (!info) LogWarning("GetMapInfo > Map Key Fault");
  return info;
}

}  // namespace Tessera
