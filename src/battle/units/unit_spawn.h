// Brings units into the world, places them and takes them out again.
//
//   PlayerEntity& rival = FieldFighter({.team = 2, .numbers = his.BattleDataUse, .name = his.Nickname});
#pragma once

#include <optional>
#include <string_view>
#include <vector>

#include "battle/units/battle_data.h"
#include "engine/vec2.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

// Who fights beside the hero or against him: partners, helpers, and the characters of other players.
struct Fighter {
  int team = 0;  // the hero's
  bool isPartner = false;
  std::optional<Vec2> place;  // anywhere without one
  double size = 1;
  BattleData numbers;
  double hpFactor = 1;                     // kept with the unit, whatever renews its numbers
  std::vector<ActiveSkillRowData> skills;  // casts them by itself
  std::string_view skin, weapon, name;     // an empty one leaves the figure as it is
};

// Puts a fighter into the world. It stands idle until the battle begins.
PlayerEntity& FieldFighter(const Fighter& who);

namespace PlayerCreateSystem {
// The player's own character, made at the first call and kept for the whole run.
PlayerEntity* GetPlayerEntity();
// Any other unit. The caller gives it its team, numbers, look and place.
PlayerEntity* OnGetCreateOtherPlayerEntity();
}  // namespace PlayerCreateSystem

namespace PlayerSpawnSystem {
// Puts the player's own character into the middle of the field, whole again.
void OnSpawn();
void OnBehaviorStartAndObjectFind();
void OnBehaviorStartAndObjectFind(PlayerEntity& entity);  // of any unit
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
// Releases every unit in the world's object list but the player's own.
void OnAllClear();
}  // namespace PlayerOtherPlayerClearSystem

// In a town nobody looks for enemies.
namespace PlayerTownSystem {
void OnStartTownControlMode();
void OnStopTownControlMode();
}  // namespace PlayerTownSystem

}  // namespace Tessera
