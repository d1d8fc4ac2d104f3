#include "account/documents/daily_backup.h"

#include <future>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/encoding/compression.h"
#include "core/managers/data_manager.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "services/firestore.h"

namespace Tessera {

namespace {

constexpr int kSlots = 7;

Routine Send(std::string name, std::string date, std::string json) {
  auto packing =
      std::async(std::launch::async, [json = std::move(json)] { return Compression::Compress(json); });
  for (int frame = 0; frame < 3; ++frame) co_await NextFrame();
  TotalUserInfoBackupData backup{std::move(date), packing.get()};
  Firestore().Write("Backup@" + std::to_string(DataManager::GetInstance().UseServerNo),
                    GetData::UserInfo()->PlayfabId + "@" + name, ToFields(backup),
                    [](const Answer<Accepted>& answer) {
                      if (answer.IsFailed())
                        return LogError("the daily backup failed: " + answer.error.Report);
                      ServerManager::GetInstance().EventLogSys.OnServerSaveLog("FirebaseBackup");
                    });
}

}  // namespace

int ServerPlayerDataFirebaseBackupSystem::GetNextSlot() {
  const PlayerData* player = GetData::Player();
  return player ? player->LastBackupSlot % kSlots + 1 : 1;
}

void ServerPlayerDataFirebaseBackupSystem::Save() {
  PlayerData* player = GetData::Player();
  if (!player || !GetData::UserInfo() || SaveLoadManager::GetInstance().IsSuperseded) return;
  const std::string today = DataManager::GetInstance().ServerDateTime.ToDateText();
  if (player->LastBackupDate == today) return;
  player->LastBackupSlot = GetNextSlot();
  player->LastBackupDate = today;
  player->ServerVersionLastDateTime = GameClock().DeviceTime();
  StartRoutine(Send(std::to_string(player->LastBackupSlot), today, ToJson(*player)));
}

void ServerPlayerDataFirebaseBackupSystem::KeepRefused(PlayerData refused) {
  // Its own stamp: no device takes it for a copy that it knows.
  refused.ServerVersionLastDateTime = GameClock().DeviceTime();
  const std::string date = refused.ServerVersionLastDateTime.ToDateTimeText();
  StartRoutine(
      Send("refused-" + std::to_string(refused.ServerVersionLastDateTime.Ticks()), date, ToJson(refused)));
}

}  // namespace Tessera
