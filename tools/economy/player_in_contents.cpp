#include <algorithm>

#include "battle/stage/stage_start.h"
#include "contents/arena/arena_day.h"
#include "contents/arena/arena_lobby.h"
#include "contents/arena/arena_opponents.h"
#include "contents/arena/arena_records.h"
#include "contents/arena/arena_season.h"
#include "contents/content_inventory.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_rules.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_rules.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_rules.h"
#include "contents/world_boss/world_boss_day.h"
#include "contents/world_boss/world_boss_screen.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "economy/player_tools.h"
#include "economy/simulated_player.h"
#include "engine/run_data.h"
#include "quests/guide/dialogue.h"
#include "quests/unlocks.h"
#include "social/snapshots/battle_snapshots.h"
#include "stats/formulas/monster_formulas.h"

namespace Tessera {

void EconomyPlayer::VisitDungeons() {
  for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic)
    while (DungeonCheckSystem::IsHaveTicketItemPerCount(key, 1)) {
      const int cleared = DungeonDataInfoSystem::GetQuickChapterIndex(key);
      const DungeonChapterInfo* next = DungeonDataInfoSystem::GetChapterInfo(key, cleared + 1);
      if (next && next->Stage_Level <= Stage()) FightNextChapter(key);
      if (DungeonDataInfoSystem::GetQuickChapterIndex(key) > cleared) continue;
      if (cleared == 0) break;
      DungeonQuickPlaySystem::OnQuickPlay(key, 1);
    }
}

void EconomyPlayer::FightNextChapter(const std::string& dungeonKey) {
  ContentDungeonUIManager& dungeons = Screen<ContentDungeonUIManager>();
  dungeons.OnOpenUI();
  dungeons.OnOpenWindowDungeonUI(dungeonKey);
  dungeons.ChapterSlotList[0].ButtonUIDic["Button_Dungeon_Play"].Click();
  FightToTheEnd(StageEnum::Dungeon);
  dungeons.OnCloseUI();
  Screen<ContentInventoryUIManager>().OnCloseUI();
}

void EconomyPlayer::TurnWheel() {
  if (!IsOpen("Content_Spin_King")) return;
  CountDiamonds("play");
  while (const SpinRewardInfo* sector = StartTurn()) {
    PayTurn(*sector);
    CountDiamonds("wheel");
    if (sector->Reward_Type != SpinRewardEnum::Dungeon_Battle) continue;
    StageStartSystem::OnStart(StageEnum::DungeonBattle);
    FightToTheEnd(StageEnum::DungeonBattle);
  }
}

void EconomyPlayer::ClimbTower() {
  constexpr int kStagesAFloor = 13;
  if (!IsOpen("Content_Infinite_Tower")) return;
  const int hardness = InfiniteTowerDataInfoSystem::GetPlayFloorLevel() * kStagesAFloor;
  if (hardness > Stage() || climbedAt_ == Stage()) return;
  climbedAt_ = Stage();
  Screen<ContentTowerUIManager>().OnOpenUI();
  Screen<ContentTowerUIManager>().FloorSlotEntityList[1].ButtonUIDic["Button_Challenge"].Click();
  FightToTheEnd(StageEnum::InfiniteTower);
  Screen<ContentTowerUIManager>().OnCloseUI();
  Screen<ContentInventoryUIManager>().OnCloseUI();
}

void EconomyPlayer::TakeDownPoster() {
  ContentWantedUIManager& map = Screen<ContentWantedUIManager>();
  map.OnOpenUI();
  map.OnOpenWindowAreaUI();
  map.ButtonUIDic["Button_Attack"].Click();
  FightToTheEnd(StageEnum::Wanted);
  map.OnCloseUI();
  Screen<ContentInventoryUIManager>().OnCloseUI();
  nextPoster_ = Played() + kBetweenExams;
}

void EconomyPlayer::ReadStory() {
  constexpr double kUntilTalk = 2;
  readAt_ = Stage();
  Screen<ContentStoryUIManager>().OnOpenUI();
  Screen<ContentStoryUIManager>().ButtonUIDic["Button_Continue"].Click();
  game_.Run(kUntilTalk);
  Screen<DialogueUIManager>().ButtonUIDic["Button_Skip"].Click();
  FightToTheEnd(StageEnum::Story);
  Screen<ContentStoryUIManager>().OnCloseUI();
  Screen<ContentInventoryUIManager>().OnCloseUI();
}

void EconomyPlayer::FightDuels() {
  ContentArenaUIManager& arena = Screen<ContentArenaUIManager>();
  const auto waitForServer = [this] {
    return game_.RunUntil([] { return !Screen<ServerLoadingUIManager>().IsOpenUI(); }, 60);
  };
  if (!IsOpen("Content_Duel") || ArenaCheckSystem::IsSeasonOut()) return;
  while (ArenaCheckSystem::IsDayChangeByLocalRecord() || ArenaDataRecordSystem::GetRemainTicket() > 0) {
    if (!arena.IsOpenUI()) arena.OnOpenUI();
    if (!waitForServer() || !arena.IsOpenUI()) return;
    arena.OnOpenWindowChallengeUI();
    if (!waitForServer()) return;
    const auto weakest = std::ranges::min_element(
        ArenaOpponentLoadSystem::GetList(), {},
        [](const auto& opponent) { return GetOnlineBattleData(opponent.PlayfabId)->BattlePower; });
    arena.OnChallengePlay(weakest->PlayfabId);
    FightToTheEnd(StageEnum::Arena);
  }
  arena.OnCloseUI();
  Screen<ContentInventoryUIManager>().OnCloseUI();
}

void EconomyPlayer::RaceForDamage() {
  constexpr double kUntilAnswered = 5;
  if (!IsOpen("Content_World_Boss") || WorldBossCheckSystem::IsSeasonOut()) return;
  if (!WorldBossCheckSystem::IsDifferentTodayByLocalRecord()) return;
  WorldBossUIManager& hall = Screen<WorldBossUIManager>();
  hall.OnOpenUI();
  game_.Run(kUntilAnswered);
  hall.ButtonUIDic["Button_Challenge"].Click();
  game_.Run(kUntilAnswered);
  FightToTheEnd(StageEnum::WorldBoss);
  game_.Run(kUntilAnswered);
  hall.OnCloseUI();
}

void EconomyPlayer::FightBossOfMonth() {
  if (bossDay_ == int(Days()) || !IsOpen("Content_General_Boss")) return;
  bossDay_ = int(Days());
  GeneralBossUIManager& boss = Screen<GeneralBossUIManager>();
  boss.OnOpenUI();
  boss.ButtonUIDic["Button_Challenge"].Click();
  FightToTheEnd(StageEnum::GeneralBoss);
  CountDiamonds("play");
  while (ContentGeneralBossSystem::IsRewardClaimTrue()) boss.ButtonUIDic["Button_Reward_Claim"].Click();
  CountDiamonds("monthly boss");
  boss.OnCloseUI();
  Screen<ContentInventoryUIManager>().OnCloseUI();
}

void EconomyPlayer::FightToTheEnd(StageEnum content) {
  const double before = Played();
  CountDiamonds("play");
  while (RunData<StageContainer>().PlayStageType == content) game_.Run(kLook);
  // The time of this fight counts neither for the stage nor for the guide's goal.
  remaining_ = 0;
  lastVictory_ += Played() - before;
  guideSince_ += Played() - before;
  CountDiamonds(EnumName(content));
  minutesIn_[std::string(EnumName(content))] += (Played() - before) / 60;
  if (!manner_.isGuided) Spend();
}

}  // namespace Tessera
