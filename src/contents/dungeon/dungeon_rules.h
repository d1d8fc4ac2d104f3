// The ticket dungeons. The chapters of each are unlocked in order, and the last cleared one can be swept: it
// pays its reward without a fight. A play uses up the day's free points first, then tickets.
#pragma once

#include <cstdint>
#include <string_view>

#include "core/screens/button_needs.h"

namespace Tessera {

struct DungeonChapterInfo;
struct DungeonInfo;
struct DungeonPlayData;

namespace DungeonDataInfoSystem {
// Both return nullptr if there is no such row. Only GetDungeonInfo also reports an error.
const DungeonInfo* GetDungeonInfo(std::string_view dungeonKey);
const DungeonChapterInfo* GetChapterInfo(std::string_view dungeonKey, int chapterIndex);
int GetMaxChapter(std::string_view dungeonKey);
// The next chapter to play, or the last one if all are cleared.
int GetPlayChapterIndex(std::string_view dungeonKey);
// The last cleared chapter, or 0 if there is none. Only this chapter can be swept.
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
// Creates the record if there is none yet.
DungeonPlayData& GetDungeonPlayData(std::string_view dungeonKey);
void OnClearChapter(std::string_view dungeonKey);
}  // namespace DungeonRecordSystem

namespace DungeonTicketSystem {
// The free points that are left today, plus the player's tickets.
int64_t GetEntranceAmount(std::string_view dungeonKey);
// Pays for `playCount` plays. Takes nothing and returns false if the player can't afford them.
bool OnUseTicketPerCount(std::string_view dungeonKey, int playCount);
}  // namespace DungeonTicketSystem

namespace DungeonQuickPlaySystem {
Missing MissingForQuickPlay(std::string_view dungeonKey, int playCount);
// Sweeps the last cleared chapter: gives its reward `playCount` times without a fight. If that isn't
// possible, shows a notice with the reason.
void OnQuickPlay(std::string_view dungeonKey, int playCount);
}  // namespace DungeonQuickPlaySystem

}  // namespace Tessera
