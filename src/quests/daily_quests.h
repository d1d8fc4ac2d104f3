// The quests of a day.
#pragma once

namespace Tessera {

void ResetDailyQuests();

}  // namespace Tessera
