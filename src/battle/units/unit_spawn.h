// Brings units into the world, places them and takes them out again.
#pragma once

#include <string_view>

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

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
void OnStartInTown();
}  // namespace PlayerSpawnSystem

namespace PlayerPrivateDataSystem {
void OnSetOwner(PlayerEntity& entity);
void OnSetOtherPlayer(PlayerEntity& entity, std::string_view nickname, std::string_view equipSkinItemKey,
                      int level);
}  // namespace PlayerPrivateDataSystem

namespace PlayerObjectEntityTeamNumberSystem {
void OnSetTeamNumber(ObjectEntity& objectEnt, int teamNo);
}  // namespace PlayerObjectEntityTeamNumberSystem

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
