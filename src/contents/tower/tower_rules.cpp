#include "contents/tower/tower_rules.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/stage_records.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "core/data/setting_sto.h"
#include "engine/run_data.h"
#include "items/item_packs.h"

namespace Tessera {

namespace {

struct TowerClimb {
  bool IsTowerAutoPlay = false;
};

constexpr int kRooms = 10;

int& LastClearFloor() {
  return GetData::PlayerContentData()->InfiniteTowerLastClearFloor;
}

}  // namespace

// --- The floors

int InfiniteTowerDataInfoSystem::GetPlayFloorLevel() {
  return LastClearFloor() + 1;
}

const InfiniteTowerHostInfo& InfiniteTowerDataInfoSystem::GetHostInfo(int floor) {
  const auto& hosts = ContentSTO::GetInstance().InfiniteTowerHostList;
  return hosts[size_t(std::max(0, floor - 1) / kRooms) % hosts.size()];
}

InfiniteTowerInfo InfiniteTowerDataInfoSystem::GetPlayInfinityTowerInfoByFloor(int floor) {
  const int step = floor % kRooms == 0 ? kRooms : floor % kRooms;
  InfiniteTowerInfo room = *ContentSTO::GetInstance().InfiniteTowerInfoDic.Find(step);
  const InfiniteTowerHostInfo& host = GetHostInfo(floor);
  room.Spawn_Monster_Keys.push_back(room.Is_Host_Grown ? host.Boss_Key : host.Monster_Key);
  room.Spawn_Monster_Stat_Keys.push_back(room.Is_Host_Grown ? host.Boss_Stat_Key : host.Monster_Stat_Key);
  room.Spawn_Monster_Size.push_back(room.Is_Host_Grown ? host.Boss_Size : host.Monster_Size);
  room.Spawn_Monster_Rate.push_back(room.Host_Rate);
  return room;
}

InfiniteTowerInfo InfiniteTowerDataInfoSystem::GetPlayInfinityTowerInfo() {
  return GetPlayInfinityTowerInfoByFloor(GetPlayFloorLevel());
}

std::vector<std::string> InfiniteTowerDataInfoSystem::GetTowerMonsterSpriteList(int floor) {
  std::vector<std::string> pictures;
  for (const std::string& key : GetPlayInfinityTowerInfoByFloor(floor).Spawn_Monster_Keys)
    if (const MonsterInfo* monster = MonsterDataInfoSystem::GetMonsterInfo(key))
      pictures.push_back(monster->Monster_Image_Address);
  return pictures;
}

// --- The climb

bool InfiniteTowerCheckSystem::IsDoPlay(int floor) {
  return floor == InfiniteTowerDataInfoSystem::GetPlayFloorLevel();
}

bool InfiniteTowerCheckSystem::IsMaxFloor() {
  return LastClearFloor() >= SettingSTO::InfiniteTowerMaxFloor;
}

bool InfiniteTowerCheckSystem::IsTowerAutoPlay() {
  return RunData<TowerClimb>().IsTowerAutoPlay;
}

void InfiniteTowerClearSystem::OnSetLastClearFloor() {
  ++LastClearFloor();
}

ItemList InfiniteTowerRewardSystem::GetRewardItemList() {
  return ItemPackSystem::GetItemPackList(
      InfiniteTowerDataInfoSystem::GetPlayInfinityTowerInfo().Reward_Item_Pack_Key);
}

void InfiniteTowerAutoPlaySystem::OnSetStartAutoPlay() {
  RunData<TowerClimb>().IsTowerAutoPlay = true;
}

void InfiniteTowerAutoPlaySystem::OnSetStopAutoPlay() {
  RunData<TowerClimb>().IsTowerAutoPlay = false;
}

void InfiniteTowerAutoPlaySystem::OnStopOutside() {
  if (RunData<StageContainer>().PlayStageType != StageEnum::InfiniteTower) OnSetStopAutoPlay();
}

}  // namespace Tessera
