// Brings units into the world, places them and takes them out again.
//
//   PlayerEntity& rival = SpawnFighter({.team = 2, .numbers = his.BattleDataUse, .name = his.Nickname});
#pragma once

#include <optional>
#include <string_view>
#include <vector>

#include "battle/units/battle_data.h"
#include "engine/vec2.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

// A unit that fights beside the hero or against him: a partner, a helper or the rival in a duel.
struct Fighter {
  int team = 0;  // 0 is the hero's team
  bool isPartner = false;
  std::optional<Vec2> place;  // random if it has no value
  double size = 1;
  BattleData numbers;
  double hpFactor = 1;                     // factor on the HP; makes duels last longer
  std::vector<ActiveSkillRowData> skills;  // cast automatically
  std::string_view skin, weapon, name;     // an empty skin or weapon changes nothing
};

// Puts a fighter into the world. The fighter stands idle until the battle begins or, if it is running
// already, until OnBehaviorStartAndObjectFind() is called.
PlayerEntity& SpawnFighter(const Fighter& who);

namespace PlayerCreateSystem {
// Returns the hero. He is created at the first call and kept until the game ends.
PlayerEntity* GetPlayerEntity();
// Returns a new unit other than the hero. The caller sets its team, stats, looks and place.
PlayerEntity* OnGetCreateOtherPlayerEntity();
}  // namespace PlayerCreateSystem

namespace PlayerSpawnSystem {
// Puts the hero into the middle of the field, with full HP.
void OnSpawn();
void OnBehaviorStartAndObjectFind();
void OnBehaviorStartAndObjectFind(PlayerEntity& entity);  // for any unit
}  // namespace PlayerSpawnSystem

namespace PlayerPrivateDataSystem {
void OnSetOwner(PlayerEntity& entity);
void OnSetOtherPlayer(PlayerEntity& entity, std::string_view nickname, std::string_view equipSkinItemKey,
                      int level);
}  // namespace PlayerPrivateDataSystem

namespace PlayerPositionSystem {
void OnSetPosition(PlayerEntity& entity, double x, double y);
void OnSetRandPosition(PlayerEntity& entity);
void OnSetArenaPositionByOwner(PlayerEntity& entity);
void OnSetArenaPositionOther(PlayerEntity& entity);
void OnSetDungeonBattlePosition(PlayerEntity& entity);  // one of the four corners
}  // namespace PlayerPositionSystem

namespace PlayerSizeSystem {
void OnSetSize(PlayerEntity& entity, double size);
}  // namespace PlayerSizeSystem

namespace PlayerOtherPlayerClearSystem {
// Releases all characters in the world's object list except the hero.
void OnAllClear();
}  // namespace PlayerOtherPlayerClearSystem

// In a town nobody looks for enemies.
namespace PlayerTownSystem {
void OnStartTownControlMode();
void OnStopTownControlMode();
}  // namespace PlayerTownSystem

}  // namespace Tessera
