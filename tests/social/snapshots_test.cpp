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

TEST_F(SnapshotsTest, ANewPlayerIsSoonMetAsHeThenIs) {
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

TEST_F(SnapshotsTest, WhatOthersWriteIsCheckedBeforeItFights) {
  game->Run(12);  // until the player's own snapshot is published
  OnlineBattleData sound = ServerOnlineBattleDataSaveSystem::GetCurrentOnlineBattleData();
  using Change = void (*)(OnlineBattleData&);
  constexpr Change kSenseless[] = {
      [](auto& his) { his.BattleDataUse.FullHp = 0; },
      [](auto& his) { his.BattleDataUse.NormalDamage = -5; },
      [](auto& his) { his.BattleDataUse.CriticalDamage = 1e300; },
      [](auto& his) { his.BattlePower = 0; },
      [](auto& his) { his.ActiveSkillPlayList.resize(6); },
      [](auto& his) { his.Nickname.assign(100'000, 'x'); },
  };
  for (const Change& change : kSenseless) {
    OnlineBattleData his = sound;
    change(his);
    Publish(Compression::Compress(ToJson(his)));
    EXPECT_EQ(Load(OwnId()), nullptr) << "change " << &change - kSenseless;
  }
  for (const char* text : {"", "nonsense", "AAAA"}) {
    Publish(text);
    EXPECT_EQ(Load(OwnId()), nullptr) << text;
  }

  sound.PlayfabId = "SomebodyElse";
  sound.Nickname = "Sly\n\u202E" + std::string(60, 'y');
  sound.Level = -3;
  sound.EquipSkinItemKey = "Item_Skin_Of_Tomorrow";
  sound.EquipWeaponItemKey = "../../secret";
  sound.BattleDataUse.AttackDelay = 0;
  sound.BattleDataUse.MoveSpeed = 1e6;
  sound.ActiveSkillPlayList.assign(3, {.IsUse = true, .SkillItemKey = "Item_Skill_Active_02"});
  sound.ActiveSkillPlayList[2].SkillItemKey = "Item_Skill_Of_Tomorrow";
  Publish(Compression::Compress(ToJson(sound)));
  const OnlineBattleData* his = Load(OwnId());
  ASSERT_NE(his, nullptr);
  EXPECT_EQ(his->PlayfabId, OwnId());
  EXPECT_EQ(his->Nickname, "Sly " + std::string(21, 'y'));
  EXPECT_EQ(his->Level, 1);
  EXPECT_EQ(his->EquipSkinItemKey, "Item_Skin_Player_Default");
  EXPECT_EQ(his->EquipWeaponItemKey, "Item_Weapon_01");
  EXPECT_GT(his->BattleDataUse.AttackDelay, 0);
  EXPECT_LT(his->BattleDataUse.MoveSpeed, 100);
  EXPECT_TRUE(his->ActiveSkillPlayList[0].IsUse);
  EXPECT_FALSE(his->ActiveSkillPlayList[1].IsUse) << "the same skill twice";
  EXPECT_FALSE(his->ActiveSkillPlayList[2].IsUse);
}

TEST_F(SnapshotsTest, OthersOfTheServerCanBeFought) {
  const RankingListLoad board = RankingStageTierRankingListLoadSystem(1);
  board.OnLoadWait();
  ASSERT_TRUE(game->RunUntil([&] { return board.IsLoadComplete(); }, 20));
  const std::string id = RankingListRecordSystem::GetList(board.Board()).back().PlayFabId;
  const OnlineBattleData* his = Load(id);
  ASSERT_NE(his, nullptr) << "invented players have sound snapshots";
  PlayerEntity& rival = SpawnFromSnapshot(*his, {.team = 2, .place = Vec2{3, 0}, .hpFactor = 10});
  EXPECT_EQ(rival.ObjectEnt->TeamNumber, 2);
  EXPECT_EQ(rival.PlayerPrivateData.Nickname, his->Nickname);
  EXPECT_EQ(rival.BattleDataUse.CurrentHp, his->BattleDataUse.FullHp * 10);
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind(rival);
  WorldManager::GetInstance().PlayerEnt->BattleDataUse.SetFullHp(1);
  EXPECT_TRUE(
      game->RunUntil([] { return !WorldManager::GetInstance().PlayerEnt->BattleDataUse.IsRemainHp(); }, 60));
}

}  // namespace
}  // namespace Tessera
