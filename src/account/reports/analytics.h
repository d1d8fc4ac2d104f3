// Tells the analytics service how far players get. Each milestone is told once, when it is reached.
#pragma once

namespace Tessera {

namespace ServerFirebaseEventLogSystem {
void OnLevelUp();       // after the player's level has grown
void OnStageLevelUp();  // after a first clear
// `indexNo` is the quest's place in the chain of guide quests.
void OnGuideQuestClear(int indexNo);
}  // namespace ServerFirebaseEventLogSystem

}  // namespace Tessera
