#include "social/snapshots/battle_snapshots.h"

#include <algorithm>
#include <cmath>
#include <optional>
#include <set>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/server_names.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/skins/skin_data.h"
#include "core/data/custom_log.h"
#include "core/encoding/compression.h"
#include "core/managers/data_manager.h"
#include "core/text/language_system.h"
#include "engine/json.h"
#include "engine/random.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "services/playfab.h"
#include "skills/skill_presets.h"
#include "skills/skill_tables.h"
#include "social/chat/chat_message.h"
#include "social/nicknames.h"
#include "stats/player_battle_data.h"

namespace Tessera {

namespace {

constexpr int kSharedPreset = 1;  // snapshots contain this skill preset, even if the player uses another

struct KnownSnapshots {
  OrderedMap<std::string, OnlineBattleData> PlayerOnlineBattleDataDic;  // by the player's back-end id
};
struct SnapshotRequests {
  RoutineHandle saving;
  std::set<std::string, std::less<>> loading;  // ids of players
};

std::string SnapshotKey() {
  return ServerCallNameSystem::GetOnlineBattleDataKeyName(DataManager::GetInstance().UseServerNo);
}

Routine SaveLater(double seconds) {
  co_await Seconds(seconds);
  UpdateUserDataRequest request;
  request.Data[SnapshotKey()] =
      Compression::Compress(ToJson(ServerOnlineBattleDataSaveSystem::GetCurrentOnlineBattleData()));
  request.Permission = UserDataPermission::Public;
  PlayFab().UpdateUserData(std::move(request), [](const Answer<Accepted>& answer) {
    if (!answer.IsDone()) CustomLog::ErrorStop("OnlineBattleData Save Fail");
  });
}

// --- Checks of other players' snapshots: anybody can send anything

// Damage and HP are multiplied in fights and must stay finite.
constexpr double kLargestNumber = 1e290;

// Allowed speeds. Without these limits, a unit could attack in every frame, or move too fast to be seen.
constexpr struct {
  float BattleData::*speed;
  float lowest, highest;
} kSpeeds[] = {{&BattleData::AttackSpeed, .2f, 10},
               {&BattleData::MoveSpeed, .5f, 15},
               {&BattleData::AttackDelay, .1f, 5}};

bool Sanitize(BattleData& numbers) {
  bool isValid = numbers.FullHp >= 1;
  BattleData::VisitFields(numbers, [&](std::string_view, const auto& number) {
    if (!(number >= 0 && number <= kLargestNumber)) isValid = false;
  });
  for (const auto& [speed, lowest, highest] : kSpeeds)
    numbers.*speed = std::clamp(numbers.*speed, lowest, highest);
  return isValid;
}

// Removes unknown skills, which may come from a newer version of the game. Also removes repeated
// skills: casting a skill restarts the cool-down only in the first slot that holds it.
void Sanitize(std::vector<ActiveSkillRowData>& slots) {
  std::set<std::string> skills;
  for (ActiveSkillRowData& slot : slots) {
    const bool isSkill = slot.IsUse && SkillSTO::GetInstance().ActiveDic.Has(slot.SkillItemKey) &&
                         skills.insert(slot.SkillItemKey).second;
    slot = {.IsUse = isSkill, .SkillItemKey = isSkill ? slot.SkillItemKey : ""};
  }
}

std::string SafeName(std::string_view written) {
  constexpr int kLongestName = 25;
  const std::string name = SanitizeLine(written, kLongestName);
  const bool isName = !IsBlank(name) && RunData<StringFilterSystem>().IsStringFilterPassTrue(name);
  return isName ? name : "USER" + std::to_string(Chance().Whole(10'000, 99'999));
}

std::optional<OnlineBattleData> ReadSnapshot(const std::string& playfabId, std::string_view text) {
  constexpr int kLongestSnapshot = 1 << 16;
  const std::optional<std::string> json = Compression::Decompress(text, kLongestSnapshot);
  OnlineBattleData snapshot;
  if (!json || !FromJson(*json, snapshot)) return {};
  if (snapshot.ActiveSkillPlayList.size() > size_t(SkillPlayData::kSlots) ||
      !Sanitize(snapshot.BattleDataUse) ||
      !(snapshot.BattlePower > 0 && snapshot.BattlePower <= kLargestNumber))
    return {};
  Sanitize(snapshot.ActiveSkillPlayList);
  snapshot.PlayfabId = playfabId;
  snapshot.Nickname = SafeName(snapshot.Nickname);
  snapshot.Level = std::max(1, snapshot.Level);
  snapshot.ClassLevel = std::max(0, snapshot.ClassLevel);
  if (!SkinSTO::GetInstance().SkinDic.Has(snapshot.EquipSkinItemKey))
    snapshot.EquipSkinItemKey = SkinInfoDataSystem::GetSkinItemKeyByIndexNo(0);
  if (!SkinCheckSystem::IsInHand(snapshot.EquipWeaponItemKey)) snapshot.EquipWeaponItemKey = "Item_Weapon_01";
  return snapshot;
}

}  // namespace

// --- The player's own snapshot

void ServerOnlineBattleDataSaveSystem::OnWaitSave(double waitTime) {
  RoutineHandle& saving = RunData<SnapshotRequests>().saving;
  if (!saving.IsRunning()) RestartRoutine(saving, SaveLater(waitTime));
}

OnlineBattleData ServerOnlineBattleDataSaveSystem::GetCurrentOnlineBattleData() {
  OnlineBattleData own;
  own.PlayfabId = GetData::UserInfo()->PlayfabId;
  own.Nickname = GetData::UserInfo()->DisplayNickname;
  own.Level = GetData::PlayerTitleData()->Level;
  own.ClassLevel = GetData::PlayerTitleData()->ClassGradeLevel;
  own.BattlePower = StatPlayerBattleDataSetSystem::GetNormalBattlePower();
  own.EquipWeaponItemKey = SkinInfoDataSystem::GetEquipWeaponItemKey();
  own.EquipSkinItemKey = SkinInfoDataSystem::GetEquipSkinItemKey();
  own.BattleDataUse = StatPlayerBattleDataSetSystem::GetNormalBattleData();
  own.ActiveSkillPlayList = SkillPresetSystem::GetPresetList(kSharedPreset);
  own.RegisterDate = DataManager::GetInstance().ServerDateTime;
  return own;
}

// --- Other players' snapshots

void ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(const std::string& playfabId) {
  if (!RunData<SnapshotRequests>().loading.insert(playfabId).second) return;
  const std::string key = SnapshotKey();
  PlayFab().GetUserData(
      {{key}, playfabId}, [=](const Answer<OrderedMap<std::string, UserDataRecord>>& answer) {
        RunData<SnapshotRequests>().loading.erase(playfabId);
        if (answer.IsFailed()) return CustomLog::ErrorStop(answer.error.Report);
        const UserDataRecord* stored = answer.IsDone() ? answer.value.Find(key) : nullptr;
        if (!stored) return CustomLog::DevelopWarning("Player OnlineBattleData Load Null Fail -" + playfabId);
        if (const auto snapshot = ReadSnapshot(playfabId, stored->Value))
          KeepOnlineBattleData(playfabId, *snapshot);
        else
          CustomLog::DevelopWarning("Player OnlineBattleData Load Exception Fail -" + playfabId);
      });
}

bool ServerPlayerOnlineBattleDataLoadSystem::IsComplete(std::string_view playfabId) {
  return !RunData<SnapshotRequests>().loading.contains(playfabId);
}

const OnlineBattleData* GetOnlineBattleData(std::string_view playfabId) {
  return RunData<KnownSnapshots>().PlayerOnlineBattleDataDic.Find(playfabId);
}
void KeepOnlineBattleData(const std::string& playfabId, const OnlineBattleData& snapshot) {
  RunData<KnownSnapshots>().PlayerOnlineBattleDataDic[playfabId] = snapshot;
}

OnlineBattleData MakeBotSnapshot(std::string_view nickname, double lowest, double highest) {
  OnlineBattleData standIn = ServerOnlineBattleDataSaveSystem::GetCurrentOnlineBattleData();
  standIn.PlayfabId.clear();
  standIn.Nickname = nickname;
  BattleData& numbers = standIn.BattleDataUse;
  if (const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt) {
    numbers = hero->BattleDataUse;
    numbers.FullHp /= hero->HpFactor;  // without the factor of the current fight
  }
  const double share = Chance().Between(lowest, highest);
  numbers.SetFullHp(numbers.FullHp * share);
  for (double* damage : {&numbers.NormalDamage, &numbers.CriticalDamage, &numbers.SuperCriticalDamage,
                         &numbers.HyperCriticalDamage})
    *damage *= share;
  return standIn;
}

PlayerEntity& SpawnFromSnapshot(const OnlineBattleData& snapshot, Fighter how) {
  how.numbers = snapshot.BattleDataUse;
  how.skills = snapshot.ActiveSkillPlayList;
  how.skin = snapshot.EquipSkinItemKey;
  how.weapon = snapshot.EquipWeaponItemKey;
  how.name = snapshot.Nickname;
  PlayerEntity& fighter = SpawnFighter(how);
  PlayerPrivateDataSystem::OnSetOtherPlayer(fighter, snapshot.Nickname, snapshot.EquipSkinItemKey,
                                            snapshot.Level);
  return fighter;
}

}  // namespace Tessera
