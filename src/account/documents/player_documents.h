// The saved documents: the account's document, which all game servers share (UserInfoData), and the player's
// progress on one game server (PlayerData). Features read and edit the loaded documents in place (GetData).
// Pointers to the loaded documents stay valid, because the documents aren't replaced during play.
//
// A PlayerData that is new or from an earlier version may lack parts (std::optional). RepairPlayerData adds
// them before features use the document.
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

// A run of the game that has continued a player's progress.
struct PlayedRunData {
  std::string RunKey;  // the running game also writes it into the login document
  std::string DeviceId;
  int Version = 0;  // version of the progress at the run's last save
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
  DateTime ServerVersionLastDateTime;  // when the document was last sent to the server; device clock
  std::string PlayfabId;               // the account that owns the document
  std::string TodayDate = "2000-01-01";
  int PlayDays = 0;
  int LastBackupSlot = 1;
  std::string LastBackupDate;
  std::vector<PlayedRunData> PlayedRunList;  // the last entry is the run that wrote this document
  RECORD_FIELDS(PlayerTitleUseData, MainStagePlayUseData, PlayerInventoryUseData, SkillPlayUseData,
                EventUseData, ContentPlayUseData, CollectionPlayUseData, QuestUseData, ClassCardPlayUseData,
                BuffPlayUseData, PostPlayPlayUseData, Version, ServerVersionLastDateTime, PlayfabId,
                TodayDate, PlayDays, LastBackupSlot, LastBackupDate, PlayedRunList)
};

// The live documents. Each is null until it has been loaded.
struct LoadedDocuments {
  std::unique_ptr<UserInfoData> UserInfoUseData;
  std::unique_ptr<PlayerData> PlayerUseData;
};

// A backup of the player's progress, as it is stored in Firestore.
struct TotalUserInfoBackupData {
  std::string BackupDate;
  std::string BackupPlayerDataJson;  // a whole PlayerData, compressed
  RECORD_FIELDS(BackupDate, BackupPlayerDataJson)
};

}  // namespace Tessera
