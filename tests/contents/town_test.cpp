#include "account/documents/get_data.h"
#include "battle/monsters/monster_entity.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/town/npc_entity.h"
#include "contents/town/npc_interaction.h"
#include "contents/town/npc_table.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "growth/collection/collection_screen.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/main_icons.h"
#include "quests/look_at_dots.h"
#include "quests/padlocks.h"
#include "quests/quest_list_screen.h"
#include "shop/shop_screen.h"
#include "skills/active_skill_bar.h"
#include "skills/player_skill_component.h"
#include "skills/skill_casting.h"
#include "social/mail/mailbox_screen.h"
#include "social/ranking/ranking_screen.h"

namespace Tessera {
namespace {

class Town : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(3);
  }
  static StageContainer& Stage() { return RunData<StageContainer>(); }
  static PlayerEntity& Hero() { return *WorldManager::GetInstance().PlayerEnt; }
  static const std::vector<NpcEntity*>& People() { return WorldManager::GetInstance().NpcEntList; }
  static Button& Icon(MainIconUIManager::ButtonEnum button) {
    return Screen<MainIconUIManager>().ButtonUIDic[button];
  }
  static NpcEntity& Find(std::string_view key) {
    return **std::ranges::find_if(People(), [&](const NpcEntity* npc) { return npc->NpcKey == key; });
  }
  // Returns everything that must be the same again after a visit to the town.
  static std::map<std::string, int> Snapshot() {
    using enum MainIconUIManager::ButtonEnum;
    return {{"automatic skills", Hero().PlayerSkillCom->IsUseAutoSkill},
            {"stage information", Screen<StageInfoUIManager>().IsOpenUI()},
            {"skill bar", Screen<ActiveSkillUIManager>().IsOpenUI()},
            {"button to the town", Icon(Town_Button).Object().IsActiveSelf()},
            {"button to the battlefield", Icon(Battle_Field_Button).Object().IsActiveSelf()},
            {"no enemies", Stage().isTown},
            {"people", int(People().size())}};
  }
};

TEST_F(Town, CanBeLeftAtAnyMomentWithoutSideEffects) {
  for (const bool isAuto : {true, false}) {
    isAuto ? SkillAutoUseSystem::OnStartSkillAutoUse() : SkillAutoUseSystem::OnStopSkillAutoUse();
    const auto before = Snapshot();
    for (double moment = 0; moment < 5; moment += .9) {
      SCOPED_TRACE(moment);
      Icon(MainIconUIManager::ButtonEnum::Town_Button).Click();
      game->Run(moment);
      StageStartSystem::OnStart(StageEnum::MainWorld);
      game->Run(.5);
      EXPECT_EQ(Snapshot(), before);
    }
  }
}

TEST_F(Town, TownspeopleOfferTheirServicesToAHeroNearby) {
  StageStartSystem::OnStart(StageEnum::HomeTown);
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 6));
  auto& help = Screen<NpcInteractionUIManager>();
  struct Case {
    const char* person;
    size_t commands;
  };
  for (const Case& one : {Case{"Guide", 3}, Case{"Bardo", 0}, Case{"Serafin", 1}}) {
    SCOPED_TRACE(one.person);
    const Vec2 at = Find(one.person).Object().WorldPosition();
    PlayerPositionSystem::OnSetPosition(Hero(), at.x, at.y);
    game->Run(1);
    EXPECT_EQ(help.IsOpenUI(), one.commands > 0);
    EXPECT_TRUE(Find(one.person).IsTalking()) << "the hero is greeted";
    if (one.commands) {
      EXPECT_EQ(help.CommandSlotList.Count(), one.commands);
    }
    PlayerPositionSystem::OnSetPosition(Hero(), 0, -1);
    game->Run(1);
    EXPECT_FALSE(help.IsOpenUI()) << "the services close when the hero leaves";
  }
  const Vec2 guide = Find("Guide").Object().WorldPosition();
  PlayerPositionSystem::OnSetPosition(Hero(), guide.x, guide.y);
  game->Run(1);
  const auto isLocked = [&](size_t command) { return help.CommandSlotList[command].Lock->IsOpenUI(); };
  EXPECT_FALSE(isLocked(0));
  EXPECT_TRUE(isLocked(1)) << "the tower isn't unlocked yet";
  AlarmManager::GetInstance().NewIconAreaSys.OnShow(NewIconObjectEnum::MainIconQuest);
  help.CommandSlotList[0].ButtonUIDic["Button_Command"].Click();
  EXPECT_TRUE(Screen<QuestListUIManager>().IsOpenUI());
  EXPECT_FALSE(IsDotOn(NewIconObjectEnum::MainIconQuest)) << "as after a tap on the main button";
}

TEST_F(Town, EachServiceOpensItsScreen) {
  GetData::PlayerMainStageData()->StageLevel = 100;
  StageStartSystem::OnStart(StageEnum::HomeTown);
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 6));
  using enum NpcCommandEnum;
  struct Case {
    const char* person;
    NpcCommandEnum service;
    const UIBase& screen;
  };
  for (const auto& [person, service, screen] :
       {Case{"Guide", Menu_Quest, Screen<QuestListUIManager>()},
        Case{"Guide", Content_Infinite_Tower, Screen<ContentTowerUIManager>()},
        Case{"Serafin", Menu_Post, Screen<PostBoxUIManager>()},
        Case{"Marco", Menu_Shop, Screen<ShopInventoryUIManager>()},
        Case{"Nadir", Menu_Ranking, Screen<RankingUIManager>()},
        Case{"Brunhild", Content_General_Boss, Screen<GeneralBossUIManager>()},
        Case{"Bix", Content_Dungeon, Screen<ContentDungeonUIManager>()},
        Case{"Bix", Menu_Collection, Screen<CollectionUIManager>()}}) {
    SCOPED_TRACE(EnumName(service));
    const Vec2 at = Find(person).Object().WorldPosition();
    PlayerPositionSystem::OnSetPosition(Hero(), at.x, at.y);
    game->Run(.5);
    EXPECT_FALSE(screen.IsOpenUI());
    auto& services = Screen<NpcInteractionUIManager>().CommandSlotList;
    for (size_t i = 0; i < services.Count(); ++i)
      if (services[i].CommandInfo->Command_Type == service) services[i].ButtonUIDic["Button_Command"].Click();
    EXPECT_TRUE(game->RunUntil([&] { return screen.IsOpenUI(); }, 5));
    UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
    PlayerPositionSystem::OnSetPosition(Hero(), 0, -1);
    game->Run(.5);
  }
}

TEST_F(Town, TheHeroStaysIdleAndSomeTownspeopleWalk) {
  StageStartSystem::OnStart(StageEnum::HomeTown);
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 6));
  const Vec2 orben = Find("Orben").Object().WorldPosition();
  bool hasWalked = false;
  for (int i = 0; i < 30; ++i) {
    game->Run(1);
    hasWalked |= (Find("Orben").Object().WorldPosition() - orben).Length() > .5;
    EXPECT_EQ(Hero().AvatarStatusType, AvatarStatusEnum::Idle);
  }
  EXPECT_TRUE(hasWalked);
}

TEST_F(Town, ThePrisonAndTheSiegeCanBeLeft) {
  StageStartSystem::OnStart(StageEnum::Prison);
  game->Run(5);
  EXPECT_TRUE(Stage().isTown);
  Icon(MainIconUIManager::ButtonEnum::Battle_Field_Button).Click();
  EXPECT_FALSE(Stage().isTown);
  game->Run(3);

  StageStartSystem::OnStart(StageEnum::Siege);
  game->Run(4);
  ASSERT_EQ(Stage().PlayStageType, StageEnum::Siege);
  ASSERT_EQ(Stage().GoalKillCount, 1) << "only the castle has to be destroyed";
  UpdateManager::GetInstance().StageExitEvent.OnStartAndClear();
  EXPECT_TRUE(game->RunUntil([] { return Stage().PlayStageType == StageEnum::MainWorld; }, 5));
}

}  // namespace
}  // namespace Tessera
