// Which screens stand over the battle of each kind of stage. What a stage hides or shows is put back by the
// stage change that leaves it, whatever comes next.
#pragma once

#include <string>

namespace Tessera {

namespace StageUiOnOffSystem {
void OnMainStage();
void OnDungeon(const std::string& dungeonKey);
void OnClassChallenge();
void OnArenaStage();
void OnSiegeStage();
void OnInfiniteTower();
void OnWorldBoss();
void OnWanted();
void OnGeneralBoss();
void OnStory();
void OnDungeonBattle();
}  // namespace StageUiOnOffSystem

}  // namespace Tessera
