// Tests battle snapshots: what a player publishes, and which data of other players may enter a fight.
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "battle/effects/object_entity.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/encoding/compression.h"
#include "core/managers/data_manager.h"
#include "engine/json.h"
#include "game/game_fixture.h"
#include "services/playfab.h"
#include "social/ranking/boards.h"
#include "social/snapshots/battle_snapshots.h"

namespace Tessera {
namespace {

class SnapshotsTest : public GameTest {
 protected:
  SnapshotsTest() { EXPECT_TRUE(game->StartToPlay()); }

  static std::string OwnId() { return GetData::UserInfo()->PlayfabId; }
  const OnlineBattleData* Load(const std::string& id) {
    ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(id);
    EXPECT_TRUE(game->RunUntil([&] { return ServerPlayerOnlineBattleDataLoadSystem::IsComplete(id); }, 20));
    return GetOnlineBattleData(id);
  }
  void Publish(const std::string& text) {
    UpdateUserDataRequest request;
    request.Data[ServerCallNameSystem::GetOnlineBattleDataKeyName(DataManager::GetInstance().UseServerNo)] =
        text;
    request.Permission = UserDataPermission::Public;
    PlayFab().UpdateUserData(std::move(request));
    game->Run(1);
  }
};

TEST_F(SnapshotsTest, ANewPlayerSoonPublishesAnUpToDateSnapshot) {
  game->Run(5);
  EXPECT_EQ(Load(OwnId()), nullptr);
  ServerOnlineBattleDataSaveSystem::OnWaitSave(100);
  GetData::PlayerTitleData()->Level = 7;
  game->Run(8);
  const OnlineBattleData* own = Load(OwnId());
  ASSERT_NE(own, nullptr);
  EXPECT_EQ(own->Level, 7);
  EXPECT_EQ(own->Nickname, GetData::UserInfo()->DisplayNickname);
  EXPECT_GT(own->BattleDataUse.FullHp, 0);
}

TEST_F(SnapshotsTest, SnapshotsOfOtherPlayersAreValidated) {
  game->Run(12);  // until the player's own snapshot is published
  OnlineBattleData snapshot = ServerOnlineBattleDataSaveSystem::GetCurrentOnlineBattleData();
  using Change = void (*)(OnlineBattleData&);
  constexpr Change kInvalidChanges[] = {
      [](auto& data) { data.BattleDataUse.FullHp = 0; },
      [](auto& data) { data.BattleDataUse.NormalDamage = -5; },
      [](auto& data) { data.BattleDataUse.CriticalDamage = 1e300; },
      [](auto& data) { data.BattlePower = 0; },
      [](auto& data) { data.ActiveSkillPlayList.resize(6); },
      [](auto& data) { data.Nickname.assign(100'000, 'x'); },
  };
  for (const Change& change : kInvalidChanges) {
    OnlineBattleData invalid = snapshot;
    change(invalid);
    Publish(Compression::Compress(ToJson(invalid)));
    EXPECT_EQ(Load(OwnId()), nullptr) << "change " << &change - kInvalidChanges;
  }
  for (const char* text : {"", "nonsense", "AAAA"}) {
    Publish(text);
    EXPECT_EQ(Load(OwnId()), nullptr) << text;
  }

  snapshot.PlayfabId = "SomebodyElse";
  snapshot.Nickname = "Sly\n\u202E" + std::string(60, 'y');
  snapshot.Level = -3;
  snapshot.EquipSkinItemKey = "Item_Skin_Of_Tomorrow";
  snapshot.EquipWeaponItemKey = "../../secret";
  snapshot.BattleDataUse.AttackDelay = 0;
  snapshot.BattleDataUse.MoveSpeed = 1e6;
  snapshot.ActiveSkillPlayList.assign(3, {.IsUse = true, .SkillItemKey = "Item_Skill_Active_02"});
  snapshot.ActiveSkillPlayList[2].SkillItemKey = "Item_Skill_Of_Tomorrow";
  Publish(Compression::Compress(ToJson(snapshot)));
  const OnlineBattleData* loaded = Load(OwnId());
  ASSERT_NE(loaded, nullptr);
  EXPECT_EQ(loaded->PlayfabId, OwnId());
  EXPECT_EQ(loaded->Nickname, "Sly " + std::string(21, 'y'));
  EXPECT_EQ(loaded->Level, 1);
  EXPECT_EQ(loaded->EquipSkinItemKey, "Item_Skin_Player_Default");
  EXPECT_EQ(loaded->EquipWeaponItemKey, "Item_Weapon_01");
  EXPECT_GT(loaded->BattleDataUse.AttackDelay, 0);
  EXPECT_LT(loaded->BattleDataUse.MoveSpeed, 100);
  EXPECT_TRUE(loaded->ActiveSkillPlayList[0].IsUse);
  EXPECT_FALSE(loaded->ActiveSkillPlayList[1].IsUse) << "a skill can't be used twice";
  EXPECT_FALSE(loaded->ActiveSkillPlayList[2].IsUse);
}

TEST_F(SnapshotsTest, OtherPlayersOfTheServerCanBeFought) {
  const RankingListLoad board = RankingStageTierRankingListLoadSystem(1);
  board.OnLoadWait();
  ASSERT_TRUE(game->RunUntil([&] { return board.IsLoadComplete(); }, 20));
  const std::string id = RankingListRecordSystem::GetList(board.Board()).back().PlayFabId;
  const OnlineBattleData* snapshot = Load(id);
  ASSERT_NE(snapshot, nullptr) << "invented players must have valid snapshots";
  PlayerEntity& opponent = SpawnFromSnapshot(*snapshot, {.team = 2, .place = Vec2{3, 0}, .hpFactor = 10});
  EXPECT_EQ(opponent.ObjectEnt->TeamNumber, 2);
  EXPECT_EQ(opponent.PlayerPrivateData.Nickname, snapshot->Nickname);
  EXPECT_EQ(opponent.BattleDataUse.CurrentHp, snapshot->BattleDataUse.FullHp * 10);
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind(opponent);
  WorldManager::GetInstance().PlayerEnt->BattleDataUse.SetFullHp(1);
  EXPECT_TRUE(
      game->RunUntil([] { return !WorldManager::GetInstance().PlayerEnt->BattleDataUse.IsRemainHp(); }, 60));
}

}  // namespace
}  // namespace Tessera
