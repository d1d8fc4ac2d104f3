// Brings units into the world, places them and takes them out again.
#pragma once

#include <string_view>

#include "engine/scene_object.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

class PlayerCreateSystem {
 public:
  // The player's own character, made at the first call and kept for the whole run.
  PlayerEntity* GetPlayerEntity();
  // Any other unit. The caller gives it its team, numbers, look and place.
  PlayerEntity* OnGetCreateOtherPlayerEntity();
};

class PlayerSpawnSystem {
 public:
  // Puts the player's own character into the middle of the field, whole again.
  void OnSpawn();
  void OnBehaviorStartAndObjectFind();
  void OnStartInTown();
};

class PlayerPrivateDataSystem {
 public:
  void OnSetOwner(PlayerEntity& entity);
  void OnSetOtherPlayer(PlayerEntity& entity, std::string_view nickname, std::string_view equipSkinItemKey,
                        int level);
};

class PlayerObjectEntityTeamNumberSystem {
 public:
  void OnSetTeamNumber(ObjectEntity& objectEnt, int teamNo);
};

class PlayerPositionSystem {
 public:
  void OnSetPosition(PlayerEntity& entity, double x, double y);
  void OnSetRandPosition(PlayerEntity& entity);
  void OnSetArenaPositionByOwner(PlayerEntity& entity);
  void OnSetArenaPositionOther(PlayerEntity& entity);
  void OnSetDungeonBattlePosition(PlayerEntity& entity);  // one of the four corners
};

class PlayerSizeSystem {
 public:
  void OnSetSize(PlayerEntity& entity, double size);
};

class PlayerOtherPlayerClearSystem {
 public:
  // Releases every unit in the world's object list but the player's own.
  void OnAllClear();
};

// In a town nobody looks for enemies.
class PlayerTownSystem {
 public:
  void OnStartTownControlMode();
  void OnStopTownControlMode();
};

}  // namespace Tessera
