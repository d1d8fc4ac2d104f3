#include "battle/map_manager.h"

#include "battle/stage/stage_kinds.h"
#include "engine/log.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

// The area that the hero can't leave, because walls surround it. It is slightly larger than the area where
// monsters stand: otherwise the hero, stopped below a monster at the upper edge, would never attack it.
constexpr Bounds kField{{0, -.1}, {7.1, 4.5}};
constexpr double kThickness = 10;  // too thick to be crossed in one physics step

void AddWall(SceneObject& map, Vec2 side) {
  SceneObject& wall = SceneObject::Create("Wall", &map);
  wall.AddTag("Wall");
  const Vec2 half = kField.half + Vec2{kThickness, kThickness};
  wall.SetPosition(kField.centre +
                   Vec2{side.x * (kField.half.x + half.x), side.y * (kField.half.y + half.y)});
  wall.Add<Collider>(Collider::Shape::Box, half).SetWall(true);
}

}  // namespace

void MapSettingSystem::OnSetMap(std::string_view mapKey) {
  OnClearMapEntity();
  const MapInfo* info = GetMapInfo(mapKey);
  if (!info) return;
  const std::string_view address = info->Map_Prefab_Address;
  const bool isWholeInSight = StageKind::Played().type != StageEnum::MainWorld;
  GameWorldView().SetMap(address.substr(address.find('/') + 1), isWholeInSight);
  map_ = SceneObject::Create("Map");
  for (const Vec2 side : {Vec2{-1, 0}, Vec2{1, 0}, Vec2{0, -1}, Vec2{0, 1}}) AddWall(*map_, side);
}

void MapSettingSystem::OnClearMapEntity() {
  GameWorldView().SetMap("");
  if (map_) map_->Destroy();
}

const MapInfo* MapSettingSystem::GetMapInfo(std::string_view mapKey) const {
  const MapInfo* info = MapSTO::GetInstance().Dic.Find(mapKey);
  if (!info) LogWarning("GetMapInfo > Map Key Fault");
  return info;
}

}  // namespace Tessera
