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

std::string TextOf(PlayerData copy) {
  copy.ServerVersionLastDateTime = GameClock().DeviceTime();
  return ToJson(copy);
}

Routine Send(std::string name, std::string date, std::string json, OnAnswer<Accepted> done) {
  auto packing =
      std::async(std::launch::async, [json = std::move(json)] { return Compression::Compress(json); });
  for (int frame = 0; frame < 3; ++frame) co_await NextFrame();
  TotalUserInfoBackupData backup{std::move(date), packing.get()};
  Firestore().Write("Backup@" + std::to_string(DataManager::GetInstance().UseServerNo),
                    GetData::UserInfo()->PlayfabId + "@" + name, ToFields(backup),
                    [done = std::move(done)](const Answer<Accepted>& answer) {
                      if (answer.IsFailed()) {
                        LogError("the backup failed: " + answer.error.Report);
                      } else {
                        LogInfo("the backup is done");
                        ServerManager::GetInstance().EventLogSys.OnServerSaveLog("FirebaseBackup");
                      }
                      if (done) done(answer);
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
  StartRoutine(Send(std::to_string(player->LastBackupSlot), today, TextOf(*player), {}));
}

void RefusedProgressSave::OnSave(const PlayerData& refused) {
  IsComplete = IsFailed = false;
  const DateTime now = GameClock().DeviceTime();
  StartRoutine(Send("refused-" + std::to_string(now.Ticks()), now.ToDateTimeText(), TextOf(refused),
                    [this](const Answer<Accepted>& answer) {
                      IsFailed = answer.IsFailed();
                      IsComplete = !IsFailed;
                    }));
}

}  // namespace Tessera
