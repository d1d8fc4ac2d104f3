// The player's progress: the account's document, shared by all game servers, and the document of one game
// server. Every feature reads and edits the live ones in place (GetData); they are never replaced while the
// game is played, so references into them may be kept.
//
// Parts that are absent (std::optional) in old or new documents are put in by the repair after each load,
// before any feature sees them.
#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "battle/stage/progress_records.h"
#include "contents/content_records.h"
#include "engine/date_time.h"
#include "engine/record.h"
#include "events/event_records.h"
#include "growth/growth_records.h"
#include "quests/quest_records.h"
#include "skills/skill_records.h"
#include "social/mail/post_records.h"
#include "stats/buff_records.h"

namespace Tessera {

// A run of the game that went into a player's progress.
struct PlayedRunData {
  std::string RunKey;  // names it in the login document, too
  std::string DeviceId;
  int Version = 0;  // of its last save in this progress
  RECORD_FIELDS(RunKey, DeviceId, Version)
};

struct PlayerData {
  std::optional<PlayerTitleData> PlayerTitleUseData;
  std::optional<MainStagePlayData> MainStagePlayUseData;
  std::optional<PlayerInventoryData> PlayerInventoryUseData;
  std::optional<SkillPlayData> SkillPlayUseData;
  std::optional<EventData> EventUseData;
  std::optional<ContentPlayData> ContentPlayUseData;
  std::optional<CollectionPlayData> CollectionPlayUseData;
  std::optional<QuestData> QuestUseData;
  std::optional<ClassCardPlayData> ClassCardPlayUseData;
  std::optional<BuffPlayData> BuffPlayUseData;
  std::optional<PostPlayData> PostPlayPlayUseData;
  int Version = 0;                     // grows with every save on the device
  DateTime ServerVersionLastDateTime;  // device clock, when it was last sent anywhere
  std::string PlayfabId;               // whose document it is
  std::string TodayDate = "2000-01-01";
  int PlayDays = 0;
  int LastBackupSlot = 1;
  std::string LastBackupDate;
  std::vector<PlayedRunData> PlayedRunList;  // last the one that wrote it
  RECORD_FIELDS(PlayerTitleUseData, MainStagePlayUseData, PlayerInventoryUseData, SkillPlayUseData,
                EventUseData, ContentPlayUseData, CollectionPlayUseData, QuestUseData, ClassCardPlayUseData,
                BuffPlayUseData, PostPlayPlayUseData, Version, ServerVersionLastDateTime, PlayfabId,
                TodayDate, PlayDays, LastBackupSlot, LastBackupDate, PlayedRunList)
};

// The documents in play: absent until they are loaded, then edited in place by every feature.
struct LoadedDocuments {
  std::unique_ptr<UserInfoData> UserInfoUseData;
  std::unique_ptr<PlayerData> PlayerUseData;
};

// A day's backup in the database.
struct TotalUserInfoBackupData {
  std::string BackupDate;
  std::string BackupPlayerDataJson;  // a whole PlayerData, packed
  RECORD_FIELDS(BackupDate, BackupPlayerDataJson)
};

}  // namespace Tessera
