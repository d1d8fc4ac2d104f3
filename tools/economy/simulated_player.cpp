#include "battle/stage/progress_records.h"
#include "economy/simulated_player.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "companions/fairies/fairy_draws.h"
#include "companions/fairies/fairy_growth.h"
#include "companions/partners/partner_draws.h"
#include "companions/partners/partner_tab.h"
#include "companions/partners/partners.h"
#include "companions/pets/pet_screen.h"
#include "companions/pets/pets.h"
#include "companions/skins/skin_data.h"
#include "companions/skins/skin_maker.h"
#include "contents/arena/arena_day.h"
#include "contents/arena/arena_lobby.h"
#include "contents/arena/arena_opponents.h"
#include "contents/arena/arena_season.h"
#include "contents/content_inventory.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_rules.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_rules.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_rules.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_rules.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_rules.h"
#include "contents/world_boss/world_boss_day.h"
#include "contents/world_boss/world_boss_screen.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/data/setting_sto.h"
#include "core/managers/data_manager.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "events/attendance/attendance_pass.h"
#include "events/attendance/rotation_attendance.h"
#include "events/attendance/seven_day_attendance.h"
#include "events/board_roulette/board_roulette_rules.h"
#include "events/dice/dice_rules.h"
#include "events/event_table.h"
#include "events/exchange/exchange_rules.h"
#include "events/novice/novice_rules.h"
#include "events/roulette/roulette_rules.h"
#include "game/pause.h"
#include "growth/abilities/ability_data.h"
#include "growth/abilities/ability_manager.h"
#include "growth/abilities/ability_screen.h"
#include "growth/abilities/ability_tables.h"
#include "growth/classes/class_cards.h"
#include "growth/classes/class_grades.h"
#include "growth/classes/class_tab.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_products.h"
#include "growth/collection/collection_sets.h"
#include "growth/growth_records.h"
#include "growth/relics/artifacts.h"
#include "items/gear/batch_merge.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment.h"
#include "items/idle_reward.h"
#include "items/item_adding.h"
#include "items/item_box_table.h"
#include "items/item_boxes.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "items/summon/draw_chances.h"
#include "items/summon/draw_play.h"
#include "items/summon/level_rewards.h"
#include "items/summon/reveal_screen.h"
#include "mainscreen/world_manager.h"
#include "quests/achievements.h"
#include "quests/daily_quests.h"
#include "quests/guide/dialogue.h"
#include "quests/guide/guide_bar.h"
#include "mainscreen/global_menu.h"
#include "quests/guide/guide_moves.h"
#include "quests/guide/guide_quests.h"
#include "quests/quest_records.h"
#include "quests/quest_tracker.h"
#include "quests/seven_day_quests.h"
#include "quests/unlocks.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/passes/game_passes.h"
#include "shop/purchases/purchase_records.h"
#include "skills/active_skill_bar.h"
#include "skills/player_skill_component.h"
#include "skills/skill_damage.h"
#include "skills/skill_data_info.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_presets.h"
#include "social/helpers/helper_summon.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/mail_list.h"
#include "social/mail/mailbox_screen.h"
#include "social/mail/table_mails.h"
#include "social/snapshots/battle_snapshots.h"
#include "stats/buffs.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/formulas/monster_formulas.h"
#include "stats/hidden_gift.h"
#include "stats/player_battle_data.h"
#include "stats/player_level.h"
#include "stats/sources/companion_stats.h"
#include "stats/sources/equipment_stats.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

// What a source of strength adds.
struct StrengthSource {
  std::string_view name;
  StatData stats;
  double allies = 0;  // blows that others strike for each of the hero's
};

constexpr std::string_view kGold = "Item_Gold", kPoint = "Item_Stat_Point";
constexpr std::string_view kDice = "Item_Stat_Dice", kDiamond = "Item_Diamond";
constexpr std::string_view kSkillStone = "Item_Skill_Stone", kTreat = "Item_Pet_Enchant";
constexpr std::string_view kEnchantStone = "Item_Enchant_Stone", kMithril = "Item_Mithril_S";
constexpr ItemTypeEnum kGear[] = {ItemTypeEnum::Weapon, ItemTypeEnum::Armor, ItemTypeEnum::Glove,
                                  ItemTypeEnum::Helmet};
constexpr std::string_view kSkills[] = {
    "Item_Skill_Active_02",  "Item_Skill_Active_04",  "Item_Skill_Active_06",
    "Item_Skill_Active_08",  "Item_Skill_Active_10",  "Item_Skill_Passive_01",
    "Item_Skill_Passive_02", "Item_Skill_Passive_03", "Item_Skill_Passive_04"};
constexpr std::string_view kAttack = "Ability_Gold_AttackStat";
constexpr double kLook = .5;  // seconds of play between two looks at the stage
constexpr double kBetweenBuying = 30;
constexpr double kBetweenExams = 600;
constexpr int kFirstWall = 13;          // the stage at which the guide leads him to the summons
constexpr double kEarlierStages = 100;  // seconds that he plays them after a time-out

int64_t Held(std::string_view itemKey) {
  return ItemGetInventorySystem::GetItemAmount(itemKey);
}

// What he wears in the place of that piece.
std::string WornLike(std::string_view itemKey) {
  const ItemTypeEnum kind = EquipmentTypeOf(itemKey);
  const auto& pieces = *InventoryOf(kind);
  return std::ranges::find_if(
             pieces,
             [kind](const auto& piece) { return piece.second.ItemType == kind && piece.second.IsEquip; })
      ->first;
}

// The average blow; a better kind hides the lesser ones.
double BlowOf(const StatData& stats) {
  const BattleData hero = StatCalculateStatDicToBattleDataSystem::GetCalculateStatDicToBattleData(stats);
  double blow = std::lerp(hero.NormalDamage, hero.CriticalDamage, std::min(1., double(hero.CriticalChance)));
  blow = std::lerp(blow, hero.SuperCriticalDamage, std::min(1., double(hero.SuperCriticalChance)));
  blow = std::lerp(blow, hero.HyperCriticalDamage, std::min(1., double(hero.HyperCriticalChance)));
  return blow * hero.AttackSpeed / (1 - std::min(.6, double(hero.DecreaseMonsterHpPer)));
}

// What his partners strike for each of his own blows.
double BlowsOfPartners(double ownBlow) {
  double blows = 0;
  for (const PlayerEntity* partner : WorldManager::GetInstance().PartnerPlayerEntList) {
    const BattleData& numbers = partner->BattleDataUse;
    blows +=
        std::lerp(numbers.NormalDamage, numbers.CriticalDamage, std::min(1., double(numbers.CriticalChance)));
  }
  return blows / ownBlow;
}

StatData Sum() {
  return StatStatDicSumSystem::GetCalculateStatDicSum(true);
}

// What the equipped skills strike for each of his blows.
double BlowsOfSkills() {
  double blows = 0;
  for (const ActiveSkillRowData& slot : SkillPresetSystem::GetPresetList(1)) {
    if (!slot.IsUse) continue;
    const std::string& key = slot.SkillItemKey;
    blows += Calculation::CalculationSkillStatSystem::GetActiveSkillDamageStatValue(
                 key, SkillDataInfoSystem::GetSkillLevel(key)) *
             SkillAttackReplayCountSystem::GetReplayCount(key) /
             SkillDataInfoSystem::GetActiveSkillInfo(key).Cool_Time_Seconds;
  }
  return blows;
}

StatData Scaled(StatData stats, double factor) {
  StatData::VisitFields(stats, [&](std::string_view, auto& field) {
    if constexpr (!std::is_same_v<std::remove_cvref_t<decltype(field)>, bool>)
      field = std::remove_cvref_t<decltype(field)>(field * factor);
  });
  return stats;
}

bool IsOpen(const AbilityInfo& ability) {
  switch (ability.Open_Condition_Type) {
    case OpenConditionEnum::Critical_Chance_Level:
      return AbilityInventoryDataSystem::GetCriticalChanceLevel() >= ability.Open_Condition_Value;
    case OpenConditionEnum::Super_Critical_Chance_Level:
      return AbilityInventoryDataSystem::GetSuperCriticalChanceLevel() >= ability.Open_Condition_Value;
    default:
      return true;
  }
}

int64_t PriceOf(std::string_view ability, int levels) {
  return Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(ability, levels);
}

// Whose blows reach the boss while they go for his crowd aren't at him yet.
bool IsFightingBoss() {
  const PlayerTargetingComponent& targeting = WorldManager::GetInstance().PlayerEnt->PlayerTargetingCom;
  const ObjectEntity* target = targeting.TargetObjectEnt.Get();
  const MonsterEntity* monster = target ? target->MonsterEnt.Get() : nullptr;
  return monster && monster->IsBoss;
}

}  // namespace

EconomyPlayer::EconomyPlayer(Manner manner)
    : manner_(std::move(manner)),
      game_({.content = manner_.content,
             .seed = manner_.seed,
             .isSimulatedPlayer = true,
             .simulatedFrom = DateTime::Utc({2026, 3, 4, 12})}) {
  AskPlayer::SetAsker([](const auto&, const auto& answer) { answer(true); });
  if (!game_.StartToPlay()) throw std::runtime_error("the game doesn't start");
  game_.Run(1);
  StageBreakThroughSystem::OnUseBreakThrough();
}

// --- Playing

void EconomyPlayer::Play(double seconds) {
  if (manner_.isGuided) return PlayGuided(seconds);
  for (const double end = seconds_ + seconds; seconds_ < end;) {
    game_.Run(kLook);
    seconds_ += kLook;
    played_ += kLook;
    Watch();
    FollowGuide();
    CatchGift();
    if (played_ - lastSpending_ < kBetweenBuying) continue;
    Spend();
    RaiseClass();
    if (FreeDungeonPlays() > 0) VisitDungeons();
    ClimbTower();
    FightDuels();
    if (IsStoryWaiting() && readAt_ != Stage()) ReadStory();
    TurnWheel();
    if (IsPosterWaiting() && played_ >= nextPoster_) TakeDownPoster();
    RaceForDamage();
    FightBossOfMonth();
  }
}

void EconomyPlayer::StayAway(int minutes) {
  AppPauseSystem::OnApplicationPause(true);
  game_.RunFrame(minutes * 60.);
  AppPauseSystem::OnApplicationPause(false);
  seconds_ += minutes * 60.;
  IdleRewardSystem::OnPay(minutes);
  Spend();
}

void EconomyPlayer::Watch() {
  if (returnsAt_ == 0 && IsFightingBoss()) bossFight_ += kLook;
  const float before = std::exchange(remaining_, RunData<StageContainer>().TimerRemainSeconds);
  if (Stage() > stage_) {
    figures_.victories += Stage() - stage_;
    figures_.longestVictory = std::max(figures_.longestVictory, played_ - lastVictory_);
    if (played_ - lastVictory_ > 60) stands_.push_back({stage_, lastVictory_, played_ - lastVictory_});
    stage_ = Stage();
    lastVictory_ = played_;
    figures_.bossFights += std::exchange(bossFight_, 0);
  }
  if (returnsAt_ > 0) {
    if (played_ < returnsAt_) return;
    Spend();
    returnsAt_ = 0;
    StageBreakThroughSystem::OnUseBreakThrough();
    GoTo(stage_);
  } else if (before > 0 && remaining_ <= 0) {
    ++figures_.timeOuts;
    if (manner_.isGuided) {  // he tries again
      isStuck_ = true;
      bossFight_ = 0;
      return;
    }
    TakeBlessings();
    bossFight_ = 0;
    returnsAt_ = played_ + kEarlierStages;
    StageBreakThroughSystem::OnNotUseBreakThrough();
    GoTo(std::max(1, stage_ - 1));
  }
}

void EconomyPlayer::FollowGuide() {
  if (manner_.training != Training::BestValue) return;  // he doesn't listen
  const GuideGoal goal = GuideGoal::Current();
  const std::string_view ability = AbilityQuestTrackingSystem::GetAbilityKey(goal.target);
  if (ability.starts_with("Ability_Gold") && IsOpen(*AbilitySTOSystem::GetAbilityInfo(ability)))
    while (!GuideGoal::Current().isReached && PriceOf(ability, 1) <= Held(kGold)) {
      Screen<AbilityInventoryUIManager>().UpgradePerCount = 1;
      spent_[std::string(kGold)] += double(PriceOf(ability, 1));
      Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys.OnGoldAbilityUpgradeButton(ability);
    }
  // He presses what the pointer shows him.
  using enum QuestConditionTargetEnum;
  if (goal.target >= Ui_Stage_Break_Through && goal.target <= Ui_Auto_Skill)
    QuestTracker::SetInTutorial(goal.target);
  if (goal.target == Touch_Ranking_Count) QuestTracker::Set(goal.target, 1, QuestAddType::Current);
  if (!GuideGoal::Current().isReached) return;
  const bool isRepeating = DataManager::GetInstance().IsGuideQuestEndAndRepeatStart;
  if (!isRepeating)
    guideGoals_.emplace_back(GuideQuestDataSystem::GetCurrentGuideQuestKey(), played_ - guideSince_);
  guideSince_ = played_;
  CountDiamonds("play");
  Screen<GuideQuestUIManager>().ButtonUIDic["Button_Check"].Click();
  CountDiamonds("guide");
}

void EconomyPlayer::GoTo(int stage) {
  StageChangeSystem::OnStageLevelChange(stage);
}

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

void EconomyPlayer::TurnWheel() {
  std::string stage;
  if (OpenCheckSystem::IsNotYetOpen("Content_Spin_King", stage)) return;
  CountDiamonds("play");
  while (const SpinRewardInfo* sector = StartTurn()) {
    PayTurn(*sector);
    CountDiamonds("wheel");
    if (sector->Reward_Type != SpinRewardEnum::Dungeon_Battle) continue;
    StageStartSystem::OnStart(StageEnum::DungeonBattle);
    FightToTheEnd(StageEnum::DungeonBattle);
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

void EconomyPlayer::ClimbTower() {
  constexpr int kStagesAFloor = 13;
  std::string stage;
  if (OpenCheckSystem::IsNotYetOpen("Content_Infinite_Tower", stage)) return;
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
  nextPoster_ = played_ + kBetweenExams;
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
  std::string stage;
  if (OpenCheckSystem::IsNotYetOpen("Content_Duel", stage) || ArenaCheckSystem::IsSeasonOut()) return;
  while (ArenaDataRecordSystem::GetTodayRemainTicket() > 0) {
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
  std::string stage;
  if (OpenCheckSystem::IsNotYetOpen("Content_World_Boss", stage) || WorldBossCheckSystem::IsSeasonOut())
    return;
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
  std::string stage;
  if (bossDay_ == int(Days()) || OpenCheckSystem::IsNotYetOpen("Content_General_Boss", stage)) return;
  bossDay_ = int(Days());
  GeneralBossUIManager& boss = Screen<GeneralBossUIManager>();
  boss.OnOpenUI();
  boss.ButtonUIDic["Button_Challenge"].Click();
  FightToTheEnd(StageEnum::GeneralBoss);
  CountDiamonds("play");
  for (int steps = ContentGeneralBossSystem::CountStepsToClaim(); steps > 0; --steps)
    boss.ButtonUIDic["Button_Reward_Claim"].Click();
  CountDiamonds("boss of the month");
  boss.OnCloseUI();
  Screen<ContentInventoryUIManager>().OnCloseUI();
}

void EconomyPlayer::FightToTheEnd(StageEnum content) {
  const double before = played_;
  CountDiamonds("play");
  while (RunData<StageContainer>().PlayStageType == content) {
    game_.Run(kLook);
    seconds_ += kLook;
    played_ += kLook;
  }
  // That time was neither a stage's nor spent on the guide's goal.
  remaining_ = 0;
  lastVictory_ += played_ - before;
  guideSince_ += played_ - before;
  CountDiamonds(EnumName(content));
  minutesIn_[std::string(EnumName(content))] += (played_ - before) / 60;
  if (!manner_.isGuided) Spend();
}

// --- By hand

void EconomyPlayer::Hand(double seconds) {
  for (const double end = seconds_ + seconds; seconds_ < end;) {
    game_.Run(kLook);
    seconds_ += kLook;
    played_ += kLook;
    Watch();
  }
}

void EconomyPlayer::PlayGuided(double seconds) {
  constexpr double kBetweenRounds = 50, kBetweenChecks = 60;
  for (const double end = seconds_ + seconds; seconds_ < end;) {
    Hand(kLook);
    if (played_ >= nextCheck_) {
      nextCheck_ = played_ + kBetweenChecks;
      LookForOpenings();
    }
    if (FollowBar()) continue;
    if (played_ < nextRound_) continue;
    LookAround();
    nextRound_ = played_ + kBetweenRounds;
  }
}

void EconomyPlayer::LookForOpenings() {
  constexpr double kToTry = 180;
  for (const auto& [source, worth] : Worths()) {
    const auto known = std::ranges::find(openings_, source, &Opening::source);
    if (known == openings_.end()) {
      if (worth > 1.001) openings_.push_back({source, Stage(), played_, worth});
    } else if (played_ <= known->at + kToTry) {
      known->worth = worth;
    }
  }
}

// True when he had something to do there.
bool EconomyPlayer::FollowBar() {
  constexpr double kToRead = 4;
  if (GuideGoal::Current().isReached) {
    if (!DataManager::GetInstance().IsGuideQuestEndAndRepeatStart)
      guideGoals_.emplace_back(GuideQuestDataSystem::GetCurrentGuideQuestKey(), played_ - guideSince_);
    guideSince_ = played_;
    CountDiamonds("play");
    Screen<GuideQuestUIManager>().ButtonUIDic["Button_Check"].Click();
    CountDiamonds("guide");
    Hand(1.5 + kToRead * double(GetData::PlayerQuestData()->GuideQuestPlayUseData->DialogueKeyList.size()));
    nextTry_ = 0;
    return true;
  }
  if (played_ < nextTry_) return false;
  const auto countBefore = GuideGoal::Current().count;
  const double before = played_;
  DoAsked();
  if (GuideGoal::Current().count == countBefore) nextTry_ = played_ + 15;
  return played_ > before;
}

void EconomyPlayer::TrainByHand(std::string_view ability, bool untilReached) {
  constexpr double kPressesASecond = 8;
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  if (!IsOpen(*AbilitySTOSystem::GetAbilityInfo(ability))) return;
  const auto buy = [&](int levels) {
    if (AbilityManager::GetInstance().GoldSys.GetRemainToMaxLevel(ability, levels) < levels ||
        PriceOf(ability, levels) > Held(kGold))
      return false;
    hero.UpgradePerCount = levels;
    spent_[std::string(kGold)] += double(PriceOf(ability, levels));
    hero.AbilityInventoryOnButtonSys.OnGoldAbilityUpgradeButton(ability);
    return true;
  };
  constexpr int kMostPresses = 80;
  // The bar leads him to the list and sets its switch; by himself he leaves it as it is.
  const auto goal = GuideGoal::Current();
  if (untilReached || goal.target == QuestConditionTargetEnum::Stage_Clear_Index_No) {
    GuideMoveUISystem::OnTargetGuideOpen(goal.target);
    switch_ = hero.UpgradePerCount;
    Screen<GlobalMenuUIManager>().OnMenuAllClose();
  }
  int presses = 0;
  while (presses < kMostPresses && !(untilReached && GuideGoal::Current().isReached) && buy(switch_)) ++presses;
  // After a minute he thinks of the switch.
  if (untilReached && !GuideGoal::Current().isReached && played_ - guideSince_ > 60)
    while (!GuideGoal::Current().isReached && buy(1)) ++presses;
  if (presses > 40) switch_ = 100;
  hero.UpgradePerCount = switch_;
  Hand(presses / kPressesASecond);
}

void EconomyPlayer::WearBest(ItemTypeEnum kind) {
  const std::string better = StatEquipmentCompareSystem::GetBetterThanWorn(kind);
  if (better.empty()) return;
  Hand(4);
  Screen<EquipEnchantUIManager>().CurrentItemKey = better;
  Screen<EquipEnchantUIManager>().OnItemEquipButton();
}
void EconomyPlayer::DoAsked() {
  using enum QuestConditionTargetEnum;
  const GuideGoal goal = GuideGoal::Current();
  const std::string_view ability = AbilityQuestTrackingSystem::GetAbilityKey(goal.target);
  if (ability.starts_with("Ability_Gold")) {
    Hand(2);
    return TrainByHand(ability, true);
  }
  if (goal.target >= Ui_Stage_Break_Through && goal.target <= Ui_Auto_Skill) {
    Hand(2);
    QuestTracker::SetInTutorial(goal.target);
    if (goal.target == Ui_Post) {
      Hand(4);
      ClaimMails();
    }
    return;
  }
  const auto draw = [&](std::string_view pool) {
    const int64_t price = ItemGachaSystem::GetGachaNeedAmount(pool, GachaCountEnum::Type1);
    if (price > Held(kDiamond)) return false;
    GachaPlayUISystem::OnGacha(pool, GachaCountEnum::Type1);
    drawnFor_[std::string(pool)] += double(price);
    spent_[std::string(kDiamond)] += double(price);
    Hand(ItemGachaSystem::IsArtifact(pool) ? 3 : 6);
    return true;
  };
  switch (goal.target) {
    case Touch_Ranking_Count:
      Hand(3);
      QuestTracker::Set(goal.target, 1, QuestAddType::Current);
      break;
    case Current_Level:
    case Lv_Point_Up_Atk_Count:
      Hand(2);
      TakeLevels();
      break;
    case Skill_Up_Count:
      Hand(2);
      RaiseSkills();
      break;
    case Equip_Skill_Count:
      Hand(5);
      RaiseSkills();
      EquipSkills();
      break;
    case Gacha_Weapon_Count:
      while (!GuideGoal::Current().isReached && draw("Item_Gacha_Weapon")) {
      }
      Screen<GachaUIManager>().OnCloseUI();
      break;
    case Gacha_Equip_Count: {
      constexpr std::string_view kPools[] = {"Item_Gacha_Weapon", "Item_Gacha_Armor", "Item_Gacha_Glove",
                                             "Item_Gacha_Helmet"};
      while (!GuideGoal::Current().isReached &&
             draw(*std::ranges::min_element(
                 kPools, {}, [&](std::string_view pool) { return drawnFor_[std::string(pool)]; }))) {
      }
      Screen<GachaUIManager>().OnCloseUI();
      break;
    }
    case Gacha_Artifact_Count:
      while (!GuideGoal::Current().isReached && draw("Item_Gacha_Artifact")) {
      }
      Screen<GachaUIManager>().OnCloseUI();
      break;
    case Artifact_Up_Count:
      Hand(4);
      MergeRelics();
      break;
    case Enchant_Equip_Count:
      Hand(4);
      WearBest(ItemTypeEnum::Weapon);
      break;
    case Merge_Equip_Count:
      Hand(4);
      for (const ItemTypeEnum kind : kGear) BatchMergeUISystem::OnBatchMerge(kind);
      break;
    case Equip_Upgrade_Count:
      Hand(3);
      RaiseGearByHand(true);
      break;
    case Content_Dungeon_Count:
      for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic)
        if (!GuideGoal::Current().isReached && DungeonCheckSystem::IsHaveTicketItemPerCount(key, 1))
          FightNextChapter(key);
      break;
    case Gold_King_Play_Count:
      while (!GuideGoal::Current().isReached)
        if (const SpinRewardInfo* sector = StartTurn()) {
          PayTurn(*sector);
          Hand(5);
        } else {
          break;
        }
      break;
    case Class_Up_Count:
      RaiseClass();
      break;
    case Class_Card_Reset_Count:
      Hand(10);
      RollCards();
      break;
    case Collection_Up_Count:
      Hand(5);
      FillAlbum();
      break;
    case Content_Tower_Count:
      climbedAt_ = 0;
      ClimbTower();
      break;
    case Content_General_Count:
      FightBossOfMonth();
      break;
    case Clear_Quest_Count:
      Hand(4);
      ClaimQuests();
      break;
    default:
      break;
  }
}

// The weapon first, then what else he wears.
void EconomyPlayer::RaiseGearByHand(bool untilReached) {
  EquipEnchantUIManager& page = Screen<EquipEnchantUIManager>();
  int presses = 0;
  for (const ItemTypeEnum kind : kGear) {
    for (const auto& [key, piece] : *InventoryOf(kind))
      if (piece.ItemType == kind && piece.IsEquip) page.CurrentItemKey = key;
    for (int64_t before = -1;
         before != Held(kEnchantStone) && presses < 100 && !(untilReached && GuideGoal::Current().isReached);
         ++presses) {
      before = Held(kEnchantStone);
      page.OnItemUpgradeButton();
      page.OnEnchantButtonClick();
      spent_[std::string(kEnchantStone)] += double(before - Held(kEnchantStone));
    }
  }
  Hand(presses / 6.);
}

void EconomyPlayer::DoWhatHelps() {
  RaiseGearByHand(false);
  // Up to twenty relics, as somebody who was stuck did by hand.
  constexpr std::string_view kRelics = "Item_Gacha_Artifact";
  constexpr int kMostDraws = 4;
  const int64_t price = ItemGachaSystem::GetGachaNeedAmount(kRelics, GachaCountEnum::Type2);
  int draws = 0;
  for (; draws < kMostDraws && price <= Held(kDiamond) && !ItemGachaArtifactSystem::IsAllMaxLevel(); ++draws) {
    GachaPlayUISystem::OnGacha(kRelics, GachaCountEnum::Type2);
    spent_[std::string(kDiamond)] += double(price);
    Hand(5);
  }
  if (draws == 0) return;
  Screen<GachaUIManager>().OnCloseUI();
  MergeRelics();
  Hand(6);
}

// The red dots, and what his gold buys.
void EconomyPlayer::LookAround() {
  const auto isOpen = [](std::string_view key) {
    std::string stage;
    return !OpenCheckSystem::IsNotYetOpen(std::string(key), stage);
  };
  lastSpending_ = played_;
  Hand(2);
  TakeLevels();
  using enum ItemTypeEnum;
  // The guide lists them in this order, and he takes the first that isn't grey.
  constexpr std::string_view kRows[] = {"Ability_Gold_AttackStat", "Ability_Gold_CriticalChancePerStat",
                                        "Ability_Gold_CriticalAttackPerStat",
                                        "Ability_Gold_SuperCriticalChancePerStat",
                                        "Ability_Gold_SuperCriticalAttackPerStat"};
  const int64_t gold = Held(kGold);
  for (const std::string_view ability : kRows) TrainByHand(ability, false);
  // Who finds everything grey twice thinks of the switch.
  if (Held(kGold) < gold || gold < 20 * PriceOf(kAttack, 1)) {
    greyLists_ = 0;
  } else if (++greyLists_ >= 2 && switch_ > 1) {
    switch_ /= 10;
  }
  if (Stage() > 5) {
    Hand(1);
    RaiseSkills();
    EquipSkills();
  }
  if (isStuck_) {
    isStuck_ = false;
    TakeBlessings();
    if (manner_.callsHelpers && isOpen("Menu_Helper") && HelperCheckSystem::IsHavePoint()) {
      Hand(2);
      HelperSpawnSystem::OnCheckAndSpawn();
    }
    // He taps the bar, and the hand shows him what helps.
    using enum QuestConditionTargetEnum;
    const QuestConditionTargetEnum target = GuideGoal::Current().target;
    if (manner_.isShownWhatHelps &&
        (target == Stage_Clear_Index_No || target == Enemy_Kill_Count || target == Skill_Use_Count))
      DoWhatHelps();
  }
  if (Stage() > 17 && played_ > nextPoster_) {  // mails, quests, chests
    nextPoster_ = played_ + 240;
    Hand(12);
    ClaimMails();
    ClaimQuests();
    OpenBoxes();
  }
  if (manner_.seesBetterGear)
    for (const ItemTypeEnum kind : kGear) WearBest(kind);
  RaiseClass();  // its tab has a dot as soon as the next exam is open
  bool hasRelics = false;
  for (const auto& [key, info] : ArtifactSTO::GetInstance().Dic) hasRelics |= Held(key) > 0;
  if (hasRelics) {
    Hand(4);
    MergeRelics();
  }
  if (isOpen("Quick_Idle_Reward"))
    while (StageQuickIdleRewardSystem::GetNextQuickRewardInfo() &&
           StageQuickIdleRewardSystem::GetNextQuickRewardInfo()->Need_Item_Amount <= Held(kDiamond)) {
      const int64_t before = Held(kDiamond);
      Screen<QuickIdleRewardUIManager>().ButtonUIDic["Button_Use"].Click();
      spent_[std::string(kDiamond)] += double(before - Held(kDiamond));
      Hand(4);
    }
  if (isOpen("Partner") && Held("Item_Soul_Stone") >= 10) {
    const int64_t kept = std::exchange(partnersForDiamonds_, 1000000);  // none for diamonds
    Hand(8);
    SummonPartners();
    partnersForDiamonds_ = int(kept);
  }
  if (isOpen("Menu_Pet_Fairy") && Held("Item_Ruby") >= 100) {
    const int kept = std::exchange(fairiesForDiamonds_, 1000000);
    Hand(8);
    KeepFairies();
    fairiesForDiamonds_ = kept;
  }
  if (isOpen("Content_Collection")) {
    Hand(3);
    FillAlbum();
  }
}

// --- Spending

void EconomyPlayer::Spend() {
  lastSpending_ = played_;
  ClaimQuests();
  if (manner_.subscribes) Subscribe();
  ClaimPasses();
  ClaimAttendance();
  ClaimNoviceMissions();
  PlayEvents();
  VisitShop();
  ClaimMails();
  OpenBoxes();
  TakeLevels();
  RaiseSkills();
  EquipSkills();
  KeepPets();  // before the album, which leaves no trophies
  FillAlbum();
  VisitTailor();
  SummonPartners();  // before the draws, which leave nothing
  KeepFairies();
  SpendDiamonds();
  UseGear();
  RollCards();
  MergeRelics();
  Train();
  WriteDiary();

  double turnover = AccountOf(std::string(kDiamond)).earned;
  for (const auto& [item, amount] : spent_) turnover += amount;
  if (std::exchange(turnover_, turnover) == turnover) return;
  figures_.longestWait = std::max(figures_.longestWait, played_ - lastNews_);
  lastNews_ = played_;
}

// For an advertisement each; one that runs, or has run often enough today, stays as it is.
void EconomyPlayer::TakeBlessings() {
  if (!manner_.watchesAds) return;
  for (const auto& [key, blessing] : BuffSTO::GetInstance().BuffInfoDic)
    if (!BuffPlayDataSystem::IsOverDailyLimit(key)) BuffStartSystem::OnSetAddPlayItemBuff(key);
}

void EconomyPlayer::CatchGift() {
  BuffHiddenUIManager& gift = Screen<BuffHiddenUIManager>();
  if (!manner_.watchesAds || !gift.IsOpenUI()) return;
  gift.ButtonUIDic["Button_Get"].Click();
  gift.ButtonUIDic["Button_Accept"].Click();
}

bool EconomyPlayer::Pay(std::string_view itemKey, int64_t amount) {
  if (amount <= 0 || Held(itemKey) < amount) return false;
  ItemUseInventorySystem::OnUseItemFromInventory(itemKey, amount);
  spent_[std::string(itemKey)] += double(amount);
  return true;
}

void EconomyPlayer::ClaimQuests() {
  CountDiamonds("play");
  QuestDailyAllClaimSystem::OnAllClaim();
  if (manner_.watchesAds)
    for (const auto& [key, quest] : QuestDailySTO::GetInstance().InfoDic)
      if (QuestDailySystem::GetDailyQuestData(key)->IsClaim) QuestAdCheckSystem::OnClaimAdReward(key);
  for (const auto& [key, chest] : QuestDailySTO::GetInstance().BonusDic)
    QuestDailyBonusSystem::OnClaimed(key);
  CountDiamonds("daily quests");
  QuestAchieveAllClaimSystem::OnAllClaim();
  CountDiamonds("achievements");
  QuestSevenDayStartSystem::OnCheckSetDay();
  for (const auto& [key, quest] : SevenDayQuestSTO::GetInstance().InfoDic)
    QuestSevenDayClaimSystem::OnClaim(key);
  for (const auto& [key, chest] : SevenDayQuestSTO::GetInstance().BonusDic)
    QuestSevenDayClaimSystem::OnClaimBonus(key);
  CountDiamonds("seven-day quests");
}

void EconomyPlayer::ClaimPasses() {
  for (const auto& [key, pass] : ShopSTO::GetInstance().PassDic) ItemShopGamePassClaimSystem::OnAllClaim(key);
  CountDiamonds("passes");
}

void EconomyPlayer::ClaimAttendance() {
  RotationAttendanceNewDaySystem::OnCheckNewDay();
  if (RotationAttendanceCheckSystem::IsPossibleClaimTodayReward())
    RotationAttendanceClaimSystem::OnGetTodayRewardClaimProgress();
  EventAttendanceSevenDaySystem::OnTodayClaimAndClear();
  AttendancePassRecordSystem::OnSetNewDayAttendance();
  const std::string pass = AttendancePassDataInfoSystem::GetCurrentAttendancePassKey();
  for (const AttendancePassRewardData& row : AttendancePassDataInfoSystem::GetRewardList(pass))
    AttendancePassRecordSystem::OnClaim(pass, row.Day);
  CountDiamonds("attendance");
}

void EconomyPlayer::ClaimNoviceMissions() {
  if (EventNoviceCheckSystem::IsEventAllClear()) return;
  for (const auto& [key, mission] : EventSTO::GetInstance().EventNoviceConditionInfoDic)
    EventNoviceRecordSystem::OnClaim(key);
  CountDiamonds("novice missions");
}

// All dice and all goods of a festival. What the stall leaves goes into the roulettes.
void EconomyPlayer::PlayEvents() {
  while (const DiceMarbleInfo* board = DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo()) {
    if (!ItemGetInventorySystem::IsEnoughItem(board->Need_Item_Key, board->Need_Item_Amount) || !ThrowDice())
      break;
  }
  for (const std::string& key : ExchangeDataInfoSystem::GetPlayingExchangeKeys()) {
    const ExchangeInfo& line = *ExchangeDataInfoSystem::GetExchangeInfo(key);
    while (!ExchangeCheckSystem::IsLimitOverTrue(key) &&
           ItemGetInventorySystem::IsEnoughItem(line.Need_Item_Key, line.Need_Item_Amount) &&
           OnExchange(key)) {
    }
  }
  while (RouletteCheckSystem::IsPlayingRouletteEvent() && !PlayRoulette(1).slots.empty()) {
  }
  BoardRouletteRecordSystem::OnCheckNewRecord();
  do {
    if (BoardRouletteCheckSystem::IsPlayEnd()) BoardRouletteRecordSystem::OnResetRecord();
  } while (!PlayBoardRoulette().empty());
  CountDiamonds("events");
}

// What comes for nothing or for mileage; the rest only if he buys all.
void EconomyPlayer::VisitShop() {
  const auto pays = [this](const ShopPackageInfo& row) {
    if (row.Purchase_Type == PurchaseEnum::Ad) return manner_.watchesAds;
    if (row.Purchase_Type == PurchaseEnum::Cash) return manner_.buysAll;
    if (row.Purchase_Type == PurchaseEnum::Free) return true;
    const ItemInventoryData price = ItemPackSystem::GetItemPackList(row.Price_Item_Pack_Key).front();
    return Pay(price.ItemKey, price.Amount);
  };
  for (const auto packages : kShopPackages)
    for (const auto& [key, row] : ShopSTO::GetInstance().*packages)
      while (!PurchaseCheckSystem::IsLimitOver(key) && pays(row)) {
        PurchaseDataInfoSystem::SetAddPurchaseRecord(key);
        GiveSentItems(ItemPackSystem::GetItemPackList(row.Product_Pack_Key));
      }
  CountDiamonds("shop");
}

void EconomyPlayer::Subscribe() {
  for (const auto& [key, pass] : ShopSTO::GetInstance().PassDic)
    if (!ItemShopGamePassSystem::IsAlreadyPurchase(key) &&
        ItemShopGamePassSystem::IsAlreadyPrePurchaseGet(pass) &&
        ItemShopGamePassSystem::IsConditionVerify(pass, 1))
      ItemShopGamePassSystem::OnPurchasePassComplete(key);
  for (const auto& [key, package] : ShopSTO::GetInstance().ShopMonthlyInfoDic) {
    PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(key);
    PurchaseMonthlyCheckSystem::IsRemainMonthReward(key) ? MonthlyClaimButtonUISystem::OnClaim(key)
                                                         : MonthlyPurchaseButtonUISystem::OnComplete(key);
  }
  CountDiamonds("monthly");
}

void EconomyPlayer::ClaimMails() {
  PostBoxUIManager& mailbox = Screen<PostBoxUIManager>();
  if (!PostboxLocalSystem::GetPostListByCheckEndDate().empty()) mailbox.OnAllClaim();
  if (manner_.watchesAds)
    for (const PostboxPostRowData& mail : PostAdSystem::GetAdPostListByCheckEndDate())
      PostAdSystem::OnClaim(mail.PostKey);
  CountDiamonds("mails");
}

// Books what has come since the last look.
void EconomyPlayer::CountDiamonds(std::string_view source) {
  const double earned = AccountOf(std::string(kDiamond)).earned;
  diamondsFrom_[std::string(source)] += earned - diamonds_;
  diamonds_ = earned;
}

void EconomyPlayer::OpenBoxes() {
  for (const auto& [key, content] : ItemBoxSTO::GetInstance().ItemBoxDropDic) {
    const int64_t boxes = Held(key);
    if (boxes <= 0 || !Pay(key, boxes)) continue;
    ItemToInventorySystem::OnAddItemListToInventory(ItemBoxConsumeSystem::GetDropItemList(key, boxes));
  }
  CountDiamonds("treasure boxes");
}

// Those that he uses and those that always help, evenly.
void EconomyPlayer::RaiseSkills() {
  SkillEnchantUIManager& page = Screen<SkillEnchantUIManager>();
  const int64_t before = Held(kSkillStone);
  for (;;) {
    const std::string_view key = *std::ranges::min_element(kSkills, {}, SkillDataInfoSystem::GetSkillLevel);
    if (SkillCheckSystem::IsMax(key) || !SkillCheckSystem::IsUpgradePossible(key)) break;
    page.SelectedSkillItemKey = key;
    page.OnUpgrade();
  }
  spent_[std::string(kSkillStone)] += double(before - Held(kSkillStone));
}

void EconomyPlayer::EquipSkills() {
  SkillEquipUIManager& presets = Screen<SkillEquipUIManager>();
  const GuideGoal goal = GuideGoal::Current();
  const bool isAsked = goal.target == QuestConditionTargetEnum::Equip_Skill_Count && !goal.isReached;
  if (isAsked || SkillActiveSlotSystem::IsHaveEmptySlot(1)) {
    presets.OnOpenUI(1);
    for (const std::string_view key : kSkills)
      if (IsActiveSkill(key)) presets.OnEquipButtonClick(key);
    presets.OnCloseUI();
  }
  const PlayerSkillComponent& skills = *WorldManager::GetInstance().PlayerEnt->PlayerSkillCom;
  if (!skills.IsUseAutoSkill && Level() >= SettingSTO::GetInstance().AutoSkillConditionLevel)
    Screen<ActiveSkillUIManager>().ButtonUIDic["Auto_Skill_Button"].Click();
}

// Two hours of loot, and draws: from each pool its share, and first what the guide asks for.
void EconomyPlayer::SpendDiamonds() {
  const auto day = int64_t(Days());
  std::string stage;
  if (day > lastLoot_ && !OpenCheckSystem::IsNotYetOpen("Quick_Idle_Reward", stage)) {
    const int64_t before = Held(kDiamond);
    Screen<QuickIdleRewardUIManager>().ButtonUIDic["Button_Use"].Click();
    spent_[std::string(kDiamond)] += double(before - Held(kDiamond));
    lastLoot_ = day;
  }
  // What money buys, beside what play gives.
  constexpr double kFreeADay = 4000;
  const double passed = Days() - std::exchange(paidUntil_, Days());
  if (const auto bought = int64_t((manner_.income - 1) * kFreeADay * passed); bought > 0)
    ItemToInventorySystem::OnAddItemToInventory(kDiamond, bought);
  CountDiamonds("purchases");

  if (Stage() >= kFirstWall) {
    for (const auto& [pool, info] : ItemGachaSTO::GetInstance().InfoDic)
      if (manner_.watchesAds && !ItemGachaAdCountSystem::IsAdGachaDailyLimitOverTrue(pool) &&
          ItemGachaAdCountSystem::GetAdGachaDelayTime(pool) <= 0)
        AdGachaPlayUISystem::OnAdShowComplete(pool);
    while (DrawOnce()) {
    }
    Screen<GachaUIManager>().OnCloseUI();
    for (const auto& [reward, info] : ItemGachaSTO::GetInstance().LevelRewardInfoDic)
      if (ItemGachaLevelRewardSystem::IsLevelPass(reward)) ItemGachaLevelRewardSystem::OnClaim(reward);
    CountDiamonds("levels of the summons");
  }
}

// False when he can't afford it.
bool EconomyPlayer::DrawOnce() {
  constexpr double kRelics = 1.5;  // for each diamond that a slot of gear gets
  using enum QuestConditionTargetEnum;
  const GuideGoal goal = GuideGoal::Current();
  const bool asksForGear = goal.target == Gacha_Weapon_Count || goal.target == Gacha_Equip_Count;
  std::string_view choice;
  double least = 0;
  for (const auto& [pool, info] : ItemGachaSTO::GetInstance().InfoDic) {
    const bool isRelics = ItemGachaSystem::IsArtifact(pool);
    if (isRelics && ((asksForGear && !goal.isReached) || ItemGachaArtifactSystem::IsAllMaxLevel())) continue;
    const double share = drawnFor_[pool] / (isRelics ? kRelics : 1);
    if (!choice.empty() && share >= least) continue;
    choice = pool;
    least = share;
  }
  const int64_t price = ItemGachaSystem::GetGachaNeedAmount(choice, GachaCountEnum::Type1);
  if (price > Held(kDiamond)) return false;
  GachaPlayUISystem::OnGacha(choice, GachaCountEnum::Type1);
  drawnFor_[std::string(choice)] += double(price);
  spent_[std::string(kDiamond)] += double(price);
  return true;
}

// Merges what he can and raises one piece of each kind evenly. A new one takes its place when it is so much
// better that it soon overtakes it.
void EconomyPlayer::UseGear() {
  constexpr int kMuchBetter = 3;
  EquipEnchantUIManager& page = Screen<EquipEnchantUIManager>();
  const int64_t stones = Held(kEnchantStone), mithril = Held(kMithril);
  std::vector<std::string> raised;
  for (const ItemTypeEnum kind : kGear) {
    BatchMergeUISystem::OnBatchMerge(kind);
    std::string& key = raised_[kind];
    for (const auto& [itemKey, piece] : *InventoryOf(kind)) {
      if (piece.ItemType != kind || !piece.IsGet) continue;
      if (key.empty() || ItemEquipmentSystem::GetEquipInfo(itemKey)->Index_No >=
                             ItemEquipmentSystem::GetEquipInfo(key)->Index_No + kMuchBetter)
        key = itemKey;
    }
    raised.push_back(key);
  }
  const auto wealth = [] { return Held(kEnchantStone) + Held(kMithril); };
  for (int64_t before = -1; before != wealth();) {
    before = wealth();
    for (const std::string& key : raised) {
      page.CurrentItemKey = key;
      page.OnItemUpgradeButton();
      page.OnEnchantButtonClick();
    }
  }
  spent_[std::string(kEnchantStone)] += double(stones - Held(kEnchantStone));
  spent_[std::string(kMithril)] += double(mithril - Held(kMithril));

  for (const std::string& key : raised) {
    if (ItemEquipmentSystem::IsEquip(key)) continue;
    const double before = BlowOf(Sum());
    const std::string worn = WornLike(key);
    page.CurrentItemKey = key;
    page.OnItemEquipButton();
    if (BlowOf(Sum()) >= before) continue;
    page.CurrentItemKey = worn;
    page.OnItemEquipButton();
  }
}

// Trophies go into treasures first, by way of the goods that these need, and then into their pages.
void EconomyPlayer::FillAlbum() {
  for (CollectionSetsScreen* sets : std::initializer_list<CollectionSetsScreen*>{
           &Screen<CollectionEquipmentUIManager>(), &Screen<CollectionSkillUIManager>()})
    for (const auto& [key, set] : sets->SetItemSlotDic) sets->OnUpgradeButtonClick(key);
  std::string stage;
  const CollectionSTO& table = CollectionSTO::GetInstance();
  if (!OpenCheckSystem::IsNotYetOpen("Collection_Product", stage))
    for (const auto& [key, product] : table.CollectionProductInfoDic) {
      for (const ItemInventoryData& item : CollectionProductDataInfoSystem::GetProductRecipeItemList(key))
        while (!CollectionProductCheckSystem::IsMaxLevel(key) && Held(item.ItemKey) < item.Amount &&
               table.CollectionInventoryProductInfoDic.Has(item.ItemKey) &&
               CollectionInventoryProductDataInfoSystem::IsMakePossible(item.ItemKey))
          CollectionInventoryProductDataInfoSystem::OnMakeInventoryProduct(item.ItemKey);
      if (CollectionProductCheckSystem::IsMakePossible(key))
        CollectionProductUpgradeSystem::OnMakeProduct(key);
    }
  if (OpenCheckSystem::IsNotYetOpen("Content_Collection", stage)) return;
  for (const auto& [key, page] : table.CollectionMaterialInfoDic)
    while (CollectionMaterialUpgradeSystem::IsUpgradePossible(key)) {
      spent_[key] += double(CollectionMaterialUpgradeSystem::GetMaterialUpgradeNeedAmount(
          key, CollectionDataInfoSystem::GetMaterialLevel(key)));
      CollectionMaterialUpgradeSystem::OnUpgradeMaterial(key);
    }
}

// Every look that he doesn't have yet and can pay.
void EconomyPlayer::VisitTailor() {
  SkinMakerUIManager& tailor = Screen<SkinMakerUIManager>();
  for (const auto& [key, look] : SkinSTO::GetInstance().SkinMakerInfoDic) {
    if (Level() < look.Level_Condition || SkinCheckSystem::IsHaveInventory(key)) continue;
    if (!ItemGetInventorySystem::IsEnoughItemList(SkinInfoDataSystem::GetSkinMakerRecipeList(key))) continue;
    tailor.OnOpenUI(key);
    tailor.OnMakeButtonClick();
  }
}

void EconomyPlayer::WriteDiary() {
  diary_.resize(size_t(Days()) + 1);
  Day& today = diary_.back();
  today.stage = Stage();
  const auto note = [&](const std::string& key) {
    if (known_.insert(key).second) today.firsts.push_back(key);
  };
  using enum ItemTypeEnum;
  for (const ItemTypeEnum kind : {Inventory, Weapon, Artifact, Skin, WeaponSkin, Partner, Pet})
    for (const auto& [key, item] : *InventoryOf(kind))
      if (item.IsGet || item.Amount > 0) note(key);
  for (const auto& [key, product] : CollectionSTO::GetInstance().CollectionProductInfoDic)
    for (int level = CollectionProductDataInfoSystem::GetProductLevel(key); level > 0; --level)
      note(key + "+" + std::to_string(level));
}

// Meets the next guardian as soon as he may.
void EconomyPlayer::RaiseClass() {
  if (played_ < nextExam_ || !AbilityClassGradeCheckSystem::IsChallengeOpen()) return;
  const int grade = GetData::PlayerTitleData()->ClassGradeLevel;
  StageStartSystem::OnStart(StageEnum::ClassChallenge);
  FightToTheEnd(StageEnum::ClassChallenge);
  if (GetData::PlayerTitleData()->ClassGradeLevel == grade) nextExam_ = played_ + kBetweenExams;
}

// Keeps the cards of the quality that he can have by now, and goes on to the next one when all have it.
void EconomyPlayer::RollCards() {
  constexpr double kQualities[] = {.4, .7, 1.2, 2, 3.2};
  auto& page = *Screen<AbilityInventoryUIManager>().Object().GetInChildren<AbilityClassTabUIEntity>();
  const auto& presets = *GetData::PlayerClassCard()->ClassCardPresetDic;
  const int64_t before = Held(kDice);
  page.ClassChallengeSettingUISys.OnRefreshUI();
  for (const double quality : kQualities) {
    const auto keepGoodOnes = [&] {
      for (const auto& [grade, card] : presets.Find(1)->ClassCardDataDic)
        card.StatValue >= quality ? AbilityClassGradeCardSettingSystem::OnCardLock(grade)
                                  : AbilityClassGradeCardSettingSystem::OnCardUnLock(grade);
    };
    for (keepGoodOnes(); !AbilityClassGradeCheckSystem::IsAllCardLock(); keepGoodOnes()) {
      if (!AbilityClassGradeCheckSystem::IsHaveCardRandomSetNeedItem()) {
        spent_[std::string(kDice)] += double(before - Held(kDice));
        return;
      }
      page.ClassCardResetButtonUISys.OnClassCardReset();
      game_.RunFrame(GameSession::kFrame);  // he is asked before a great card goes
    }
  }
}

void EconomyPlayer::MergeRelics() {
  for (const auto& [key, info] : ArtifactSTO::GetInstance().Dic)
    while (Held(key) > 0 && !ItemArtifactSystem::IsMaxLevel(key)) ItemArtifactMergeSystem::OnMerge(key);
}

void EconomyPlayer::TakeLevels() {
  AbilityInventoryOnButtonSystem& buttons = Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys;
  while (!PlayerLevelSystem::IsMaxLevel() && PlayerLevelSystem::IsLevelUp()) buttons.OnLevelUpButton();
  Screen<AbilityInventoryUIManager>().UpgradePerCount = int(Held(kPoint));
  if (Screen<AbilityInventoryUIManager>().UpgradePerCount > 0)
    buttons.OnStatPointAbilityUpgradeButton("Ability_Stat_Point_AttackStat");
}

// What comes for nothing, what the soul stones pay, and two a day for diamonds.
void EconomyPlayer::SummonPartners() {
  constexpr std::string_view kSouls = "Pet_Summon_Partner_Soul_Stone", kDiamonds = "Pet_Summon_Partner_Dia";
  std::string stage;
  if (OpenCheckSystem::IsNotYetOpen("Partner", stage)) return;
  for (const std::string_view way : {kSouls, kDiamonds})
    if (manner_.watchesAds && !PetSummonCheckSystem::IsAdGachaDailyLimitOverTrue(way) &&
        !PetSummonCheckSystem::IsAdGachaDelayRemain(way))
      PetSummonDrawSystem::OnAdDraw(way);
  const auto summon = [this](std::string_view way) {
    const PetSummonInfo& info = *PetSummonInfoSystem::GetPetSummonInfo(way);
    if (Held(info.Gacha_Need_Item_Key) < info.Gacha_Need_Item_Amount) return false;
    spent_[info.Gacha_Need_Item_Key] += double(info.Gacha_Need_Item_Amount);
    return !PetSummonDrawSystem::OnPaidDraw(way, 1).empty();
  };
  while (summon(kSouls)) {
  }
  while (partnersForDiamonds_ < 2 * manner_.income * Days() && summon(kDiamonds)) ++partnersForDiamonds_;
  PartnerMergeOrLevelUpSystem::OnAllPartner();
  TakeStrongestPartners();
}

void EconomyPlayer::TakeStrongestPartners() {
  std::vector<std::pair<double, std::string>> held;
  for (const auto& [key, partner] : *InventoryOf(ItemTypeEnum::Partner)) {
    const PartnerInfo& info = *PartnerInfoSystem::GetPartnerInfo(key);
    held.emplace_back(info.Player_Damage_Start_Per + info.Player_Damage_Upgrade_Per * partner.Level, key);
  }
  std::ranges::sort(held, std::greater());
  PartnerUIManager& page = *Screen<AbilityInventoryUIManager>().PartnerUIMgr;
  const auto press = [&](size_t from, size_t to, std::string_view button) {
    for (size_t i = from; i < std::min(to, held.size()); ++i) {
      page.OnSetPartnerSelect(held[i].second);
      page.ButtonUIDic[button].Click();
    }
  };
  constexpr size_t kMostBesideHim = 3;
  press(kMostBesideHim, held.size(), "Button_Un_Equip");
  press(0, kMostBesideHim, "Button_Equip");
}

// One a day for diamonds, and as many as the rubies call. The best three kinds stay, with all of their kind
// who may help them; the others go and leave their essences.
void EconomyPlayer::KeepFairies() {
  using enum PetFairyGachaInfoKeyEnum;
  constexpr size_t kMostBesideHim = 3;
  std::string stage;
  if (OpenCheckSystem::IsNotYetOpen("Menu_Pet_Fairy", stage)) return;
  const auto call = [this](PetFairyGachaInfoKeyEnum gacha) {
    const Price price = PetFairyDrawSystem::GetPrice(gacha, 1);
    if (Held(price.ItemKey) < price.Amount || PetFairyDrawSystem::OnPlayGacha(gacha, 1).empty()) return false;
    spent_[std::string(price.ItemKey)] += double(price.Amount);
    return true;
  };
  while (call(Pet_Ruby_Gacha)) {
  }
  while (fairiesForDiamonds_ < manner_.income * Days() && call(Pet_Dia_Gacha)) ++fairiesForDiamonds_;

  std::vector<const ItemInventoryData*> best;
  std::vector<int> leaving;
  for (const ItemInventoryData* fairy :
       PetFairySortSystem::GetSortDefaultByTierEnchantLevel(PetFairyDataInfoSystem::GetFairyList())) {
    if (std::ranges::find(best, fairy->ItemKey, &ItemInventoryData::ItemKey) != best.end()) continue;
    if (best.size() < kMostBesideHim)
      best.push_back(fairy);
    else
      leaving.push_back(fairy->ItemId);
  }
  for (const ItemInventoryData* fairy : PetFairyDataInfoSystem::GetFairyList())
    if (fairy->IsEquip && std::ranges::find(best, fairy) == best.end())
      PetFairyEquipSystem::OnFairyUnEquip(fairy->ItemId);
  for (const ItemInventoryData* fairy : best) {
    if (!fairy->IsEquip) PetFairyEquipSystem::OnFairyEquip(fairy->ItemId);
    if (!PetFairyPromoteSystem.IsPossible(fairy->ItemId)) continue;
    const FairyList helpers = PetFairyPromoteSystem.GetMaterialList(fairy->ItemId);
    PetFairyPromoteSystem.OnUpgrade(fairy->ItemId,
                                    std::vector{helpers[0]->ItemId, helpers[1]->ItemId, helpers[2]->ItemId});
  }
  PetFairyDismantleResultSystem::OnDismantle(leaving);
  const auto canGrow = [](const ItemInventoryData* fairy) {
    return !PetFairyCheckSystem::IsMaxLevel(fairy->ItemId) &&
           ItemGetInventorySystem::IsEnoughItemList(
               PetFairyLevelUpSystem::GetLevelUpNeedItemList(fairy->ItemId));
  };
  for (bool isGrown = true; isGrown;) {
    isGrown = false;
    for (const ItemInventoryData* fairy : best)
      if (canGrow(fairy)) isGrown |= PetFairyLevelUpSystem::OnUpgradeLevel(fairy->ItemId);
  }
}

// Whoever comes for trophies may stay. A tenth of the stones becomes treats, with what the gear leaves of the
// mithril, and a third of the dice leaves for the roulette.
void EconomyPlayer::KeepPets() {
  constexpr int kPlays = 30;  // at once
  constexpr int64_t kMithrilForGear = 800, kEnoughTreats = 100;
  if (Stage() < SettingSTO::PetExchangeStageLevelCondition) return;
  PetUIManager& place = Screen<PetUIManager>();
  for (const auto& [key, recipe] : PetSTO::GetInstance().PetMakerInfoDic) {
    if (PetCheckSystem::IsOnceThenHave(key)) continue;
    if (recipe.Make_Item_Key == kTreat && Held(kTreat) >= kEnoughTreats) continue;
    const ItemList price = ItemPackSystem::GetItemPackList(recipe.Recipe_Pack_Key);
    const int64_t share = recipe.Make_Item_Key == "Item_Leaves" ? 3 : 10;
    const int64_t kept = price[0].ItemKey == kMithril ? kMithrilForGear : 0;
    int64_t times = recipe.Is_Once ? 1 : (Held(price[0].ItemKey) - kept) / share / price[0].Amount;
    for (; times > 0 && ItemGetInventorySystem::IsEnoughItemList(price); --times) {
      for (const ItemInventoryData& item : price) spent_[item.ItemKey] += double(item.Amount);
      place.exchangeContentUISys.OnPetExchangeMakeButtonClick(key);
    }
  }
  while (Held("Item_Leaves") >= kPlays) place.ButtonUIDic["Button_Food_Play_30"].Click();
  CountDiamonds("pets");

  const auto food = [] { return Held(kTreat) + Held("Item_Fame"); };
  for (const auto& [key, pet] : *InventoryOf(ItemTypeEnum::Pet)) {
    place.PetSlotDic[key]->ButtonUIDic["Button_Select"].Click();
    for (int64_t before = -1; before != food();) {
      before = food();
      place.ButtonUIDic["Button_Equip_Level_Upgrade"].Click();
      place.ButtonUIDic["Button_Equip_Grade_Upgrade"].Click();
    }
    place.ButtonUIDic["Button_Equip"].Click();
  }
}

void EconomyPlayer::Train() {
  const int64_t before = Held(kGold);
  // What pays later gets a tenth of the purse.
  for (int levels = 100; manner_.training == Training::BestValue && levels > 0; levels /= 2) {
    Screen<AbilityInventoryUIManager>().UpgradePerCount = levels;
    while (AbilityManager::GetInstance().GoldSys.GetRemainToMaxLevel("Ability_Gold_GetGoldPerStat", levels) ==
               levels &&
           PriceOf("Ability_Gold_GetGoldPerStat", levels) < (Held(kGold) - before * 9 / 10))
      Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys.OnGoldAbilityUpgradeButton(
          "Ability_Gold_GetGoldPerStat");
  }
  while (TrainOnce()) {
  }
  const int64_t paid = before - Held(kGold);
  spent_[std::string(kGold)] += double(paid);
}

// Buys some levels of what his manner prefers; false when he can't afford it.
bool EconomyPlayer::TrainOnce() {
  const double now = std::log(BlowOf(Sum()));
  double best = 0;
  int64_t bestPrice = 0;
  std::string_view choice;
  for (const auto& [key, ability] : AbilitySTO::GetInstance().GoldUpDic) {
    AbilityInventoryData& trained = *GetData::PlayerTitleData()->AbilityInventoryDic->Find(key);
    const int levels = std::min(ability.Upgrade_Max_Level - trained.Level, 1 + trained.Level / 50);
    if (levels <= 0 || !IsOpen(ability)) continue;
    if (manner_.training == Training::AttackOnly && key != kAttack) continue;
    const int64_t price = PriceOf(key, levels);
    double worth = 1. / double(price);
    if (manner_.training == Training::BestValue) {
      trained.Level += levels;
      StatAbilityInventorySystem::SetGoldAbilityCalculateToDic();
      worth *= std::log(BlowOf(Sum())) - now;
      trained.Level -= levels;
    }
    if (worth <= best) continue;
    best = worth;
    bestPrice = price;
    choice = key;
    Screen<AbilityInventoryUIManager>().UpgradePerCount = levels;
  }
  StatAbilityInventorySystem::SetGoldAbilityCalculateToDic();
  if (choice.empty() || bestPrice > Held(kGold)) return false;
  Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys.OnGoldAbilityUpgradeButton(choice);
  return true;
}

// --- Figures

int EconomyPlayer::Stage() const {
  return GetData::PlayerMainStageData()->StageLevel;
}

int EconomyPlayer::Level() const {
  return GetData::PlayerTitleData()->Level;
}

double EconomyPlayer::Strength() const {
  const double blow = BlowOf(Sum());
  return blow * (1 + BlowsOfPartners(blow)) /
         Calculation::CalculationMonsterHpSystem::GetStageMonsterHp(Stage(), 1);
}

EconomyPlayer::Figures EconomyPlayer::TakeFigures() {
  return std::exchange(figures_, {});
}

namespace {

// All that makes the hero stronger, and what he is without it.
std::vector<StrengthSource> SourcesOfStrength(StatData* bare) {
  std::vector<StrengthSource> sources;
  StrengthSource album{"album"}, equipment{"equipment"}, looks{"looks"};
  for (const auto& [source, record] : RunData<PlayerStatRecords>().PlayerUseStatDic) {
    if (source == StatDicEnum::PlayerDefault) *bare = record;
    if (source == StatDicEnum::AbilityGold) sources.push_back({"training", record});
    if (source == StatDicEnum::AbilityStatPoint) sources.push_back({"stat points", record});
    if (source == StatDicEnum::ClassGrade) sources.push_back({"classes", record});
    if (source == StatDicEnum::ClassCardPreset) sources.push_back({"cards", record});
    if (source == StatDicEnum::Artifact) sources.push_back({"relics", record});
    if (source == StatDicEnum::PetHave || source == StatDicEnum::PetEquip)
      sources.push_back({"pets", record});
    if (source == StatDicEnum::PetFairyEquip) sources.push_back({"fairies", record});
    if (source == StatDicEnum::PassiveSkill) sources.push_back({"skills", record, BlowsOfSkills()});
    if (source == StatDicEnum::MainBuff) sources.push_back({"blessings", record});
    if (source.starts_with("Skin")) looks.stats.Add(record);
    if (source.starts_with("Collection")) album.stats.Add(record);
    if (EquipmentTypeOf(source) != ItemTypeEnum::None && !source.starts_with("Skin"))
      equipment.stats.Add(record);
  }
  sources.push_back(looks);
  sources.push_back(album);
  sources.push_back(equipment);
  sources.push_back({"partners", {}, BlowsOfPartners(BlowOf(Sum()))});
  return sources;
}

double BlowsOf(const StatData& bare, const std::vector<StrengthSource>& sources, const StrengthSource* without) {
  StatData stats = bare;
  double allies = 1;
  for (const StrengthSource& source : sources) {
    if (&source == without) continue;
    stats.Add(source.stats);
    allies += source.allies;
  }
  return BlowOf(stats) * allies;
}

}  // namespace

double EconomyPlayer::Power() const {
  StatData bare;
  const std::vector<StrengthSource> sources = SourcesOfStrength(&bare);
  return BlowsOf(bare, sources, nullptr);
}

std::vector<std::pair<std::string, double>> EconomyPlayer::Worths() const {
  StatData bare;
  const std::vector<StrengthSource> sources = SourcesOfStrength(&bare);
  std::vector<std::pair<std::string, double>> worths;
  for (const StrengthSource& source : sources)
    worths.emplace_back(source.name, BlowsOf(bare, sources, nullptr) / BlowsOf(bare, sources, &source));
  return worths;
}

std::vector<std::pair<std::string, double>> EconomyPlayer::Parts() const {
  StatData bare;
  const std::vector<StrengthSource> sources = SourcesOfStrength(&bare);

  // Walks from the new hero to this one. What adds to the logarithm of the blow on the way is a source's
  // part.
  constexpr int kSteps = 200;
  constexpr double kNudge = 1e-4;
  const auto strength = [&](double way, const StrengthSource* more) {
    StatData stats = bare;
    double allies = 1;
    for (const StrengthSource& source : sources) {
      const double share = way + (&source == more ? kNudge : 0);
      stats.Add(Scaled(source.stats, share));
      allies += share * source.allies;
    }
    return std::log(BlowOf(stats) * allies);
  };
  std::vector<std::pair<std::string, double>> parts;
  for (const StrengthSource& source : sources) parts.emplace_back(source.name, 0);
  double whole = 0;
  for (int step = 0; step < kSteps; ++step) {
    const double way = std::pow((step + .5) / kSteps, 3);
    const double width = std::pow((step + 1.) / kSteps, 3) - std::pow(double(step) / kSteps, 3);
    const double here = strength(way, nullptr);
    for (size_t i = 0; i < sources.size(); ++i) {
      const double gain = (strength(way, &sources[i]) - here) / kNudge * width;
      parts[i].second += gain;
      whole += gain;
    }
  }
  for (auto& [name, part] : parts) part /= whole;
  return parts;
}

double EconomyPlayer::MinutesIn(std::string_view source) const {
  const auto minutes = minutesIn_.find(source);
  return minutes == minutesIn_.end() ? 0 : minutes->second;
}

EconomyPlayer::Account EconomyPlayer::AccountOf(const std::string& itemKey) const {
  const auto spent = spent_.find(itemKey);
  Account account{.spent = spent == spent_.end() ? 0 : spent->second, .held = double(Held(itemKey))};
  account.earned = account.spent + account.held;
  return account;
}

std::vector<std::pair<std::string, double>> EconomyPlayer::GoodsInHand() const {
  std::vector<std::pair<std::string, double>> goods;
  for (const auto& [key, item] : *InventoryOf(ItemTypeEnum::Inventory))
    if (item.Amount > 0) goods.emplace_back(key, double(item.Amount));
  return goods;
}

}  // namespace Tessera
