// Reports milestones of the player's progress to the analytics service.
#pragma once

namespace Tessera {

namespace ServerFirebaseEventLogSystem {
void OnLevelUp();       // call after a level-up
void OnStageLevelUp();  // call after the first clear of a stage
// `indexNo` is the quest's position in the chain of guide quests.
void OnGuideQuestClear(int indexNo);
}  // namespace ServerFirebaseEventLogSystem

}  // namespace Tessera
