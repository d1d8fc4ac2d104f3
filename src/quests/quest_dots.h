// Lights the way to a quest whose reward waits.
#pragma once

#include "quests/new_icons.h"

namespace Tessera {

// Nothing while the player is looking at the list.
void ShowQuestDots(NewIconObjectEnum tab);
// Rewards and chests that were left when the game or the list was last closed.
void ShowDotsOfWaitingQuests();
// While the list is open: on the tab that isn't.
void ShowDotsOfQuestTabs(NewIconObjectEnum openTab);

}  // namespace Tessera
