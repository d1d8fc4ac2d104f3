// The ticket dungeons: each is a ladder of chapters, of which the next one is fought and the last cleared one
// may be swept without a fight. A play costs free points of the day first, then tickets.
#pragma once

#include <cstdint>
#include <string_view>

#include "core/screens/button_needs.h"

namespace Tessera {

struct DungeonChapterInfo;
struct DungeonInfo;
struct DungeonPlayData;

namespace DungeonDataInfoSystem {
// nullptr for an unknown key, which is reported.
const DungeonInfo* GetDungeonInfo(std::string_view dungeonKey);
const DungeonChapterInfo* GetChapterInfo(std::string_view dungeonKey, int chapterIndex);
int GetMaxChapter(std::string_view dungeonKey);
// The chapter to offer next; the last one when all are cleared.
int GetPlayChapterIndex(std::string_view dungeonKey);
// The chapter that can be swept; 0 before the first clear.
int GetQuickChapterIndex(std::string_view dungeonKey);
// The chapter that the player has chosen to fight.
const DungeonChapterInfo* GetCurrentPlayChapterInfo();
}  // namespace DungeonDataInfoSystem

namespace DungeonCheckSystem {
bool IsChapterClear(std::string_view dungeonKey, int chapterIndex);
bool IsHaveTicketItemPerCount(std::string_view dungeonKey, int playCount);
Missing MissingForPlay(std::string_view dungeonKey, int playCount = 1);
}  // namespace DungeonCheckSystem

namespace DungeonRecordSystem {
// Made when it isn't there yet.
DungeonPlayData& GetDungeonPlayData(std::string_view dungeonKey);
void OnClearChapter(std::string_view dungeonKey);
}  // namespace DungeonRecordSystem

namespace DungeonTicketSystem {
// Points and tickets together.
int64_t GetEntranceAmount(std::string_view dungeonKey);
// Pays for so many plays, or takes nothing and gives false.
bool OnUseTicketPerCount(std::string_view dungeonKey, int playCount);
}  // namespace DungeonTicketSystem

namespace DungeonQuickPlaySystem {
Missing MissingForQuickPlay(std::string_view dungeonKey, int playCount);
// Sweeps the last cleared chapter; who can't hears why.
void OnQuickPlay(std::string_view dungeonKey, int playCount);
}  // namespace DungeonQuickPlaySystem

}  // namespace Tessera
