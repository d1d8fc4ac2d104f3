#include "game/start/manager_start.h"

#include "account/server_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/monsters/monster_manager.h"
#include "battle/units/player_manager.h"
#include "companions/fairies/fairy_world.h"
#include "companions/pets/pet_world.h"
#include "core/sound/sound_manager.h"
#include "quests/quest_manager.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {

template <class Manager>
void Init() {
  Manager::GetInstance().OnInit();
}

constexpr ManagerStart kManagers[] = {
    {Init<PlayerManager>, .2}, {Init<MonsterManager>},        {Init<PetFairyManager>},
    {Init<PetManager>},        {Init<SoundManager>, .3},      {Init<StatManager>},
    {Init<ServerManager>},     {Init<ObjectPoolManager>, .4}, {Init<QuestManager>, .5},
};

}  // namespace

std::span<const ManagerStart> FeatureManagers() {
  return kManagers;
}

}  // namespace Tessera
