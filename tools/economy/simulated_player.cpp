#include "economy/simulated_player.h"

#include <algorithm>
#include <stdexcept>
#include <utility>
#include <vector>

#include "account/app.h"
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/story/story_rules.h"
#include "contents/story/story_table.h"
#include "contents/wanted/wanted_rules.h"
#include "contents/wanted/wanted_table.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "economy/player_tools.h"
#include "engine/run_data.h"
#include "game/pause.h"
#include "growth/abilities/ability_screen.h"
#include "growth/collection/collection_products.h"
#include "growth/collection/set_screen.h"
#include "growth/growth_records.h"
#include "items/gear/batch_merge.h"
#include "items/gear/equipment.h"
#include "items/item_holdings.h"
#include "quests/guide/guide_bar.h"
#include "quests/guide/guide_quests.h"
#include "quests/quest_records.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"
#include "social/mail/local_mailbox.h"

namespace Tessera {

namespace {

constexpr double kBetweenBuying = 30;
constexpr double kEarlierStages = 100;  // seconds on an earlier stage after a time-out

// True if the hero targets the boss. Hits that reach the boss while he targets other monsters don't count.
bool IsFightingBoss() {
  const PlayerTargetingComponent& targeting = WorldManager::GetInstance().PlayerEnt->PlayerTargetingCom;
  const ObjectEntity* target = targeting.TargetObjectEnt.Get();
  const MonsterEntity* monster = target ? target->MonsterEnt.Get() : nullptr;
  return monster && monster->IsBoss;
}

// True if the fight is no harder than the highest stage that he has reached. Real players can judge this,
// too: the fight's screen names a stage that is as hard.
bool IsWithinReach(int level) {
  return StageMainStageLevelSystem::GetComparableStage(level) <= GetData::PlayerMainStageData()->StageLevel;
}

bool AreDungeonsWaiting() {
  return OpenCheckSystem::IsOpen("Content_Dungeon") &&
         std::ranges::any_of(ContentSTO::GetInstance().DungeonInfoDic, [](const auto& dungeon) {
           return DungeonRecordSystem::GetDungeonPlayData(dungeon.first).DailyChargePoint >=
                  dungeon.second.Need_Entrance_Item_Amount;
         });
}

bool IsStoryWaiting() {
  const StoryEpisodeInfo* next =
      StoryDataInfoSystem::GetEpisodeInfo(StoryDataInfoSystem::GetNextEpisodeKey());
  return OpenCheckSystem::IsOpen("Content_Story") && next && IsWithinReach(next->Stage_Level);
}

bool IsPosterWaiting() {
  const WantedAreaRowData* mission = WantedDataInfoSystem::GetCurrentMission();
  return OpenCheckSystem::IsOpen("Content_Wanted") && mission && IsWithinReach(mission->StageLevel()) &&
         WantedDataInfoSystem::IsOpenConditionPass(mission->Info_Key);
}

}  // namespace

EconomyPlayer::EconomyPlayer(Manner manner)
    : manner_(std::move(manner)),
      game_({.content = manner_.content,
             .storage = manner_.folder.empty() ? "" : manner_.folder / "device",
             .services = manner_.folder.empty() ? "" : manner_.folder / "services.db",
             .seed = manner_.seed,
             .isSimulatedPlayer = true,
             .simulatedFrom = manner_.from}) {
  AskPlayer::SetAsker([](const auto&, const auto& answer) { answer(true); });
  if (!game_.StartToPlay()) throw std::runtime_error("the game doesn't start");
  game_.Run(1);
  // Power-save mode skips what is only for show, which saves much time. A guided player plays without it.
  RunData<GetDataRealTime>().IsPowerSaveMode = !manner_.isGuided;
  StageBreakThroughSystem::OnUseBreakThrough();
  begun_ = game_.engine.clock.RealTime();
}

void EconomyPlayer::Play(double seconds) {
  if (manner_.isGuided) return PlayGuided(seconds);
  for (const double end = Seconds() + seconds; Seconds() < end;) {
    game_.Run(kLook);
    Watch();
    FollowGuide();
    CatchGift();
    if (Played() - lastSpending_ < kBetweenBuying) continue;
    Spend();
    RaiseClass();
    if (AreDungeonsWaiting()) VisitDungeons();
    ClimbTower();
    FightDuels();
    if (IsStoryWaiting() && readAt_ != Stage()) ReadStory();
    TurnWheel();
    if (IsPosterWaiting() && Played() >= nextPoster_) TakeDownPoster();
    RaceForDamage();
    FightBossOfMonth();
  }
}

// Closes the window that was opened last, like the back key. The simulated player uses it on windows that
// open by themselves, because he doesn't read them.
void EconomyPlayer::CloseWindow() {
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
}

void EconomyPlayer::StayAway(double minutes) {
  AppPauseSystem::OnApplicationPause(true);
  game_.RunFrame(minutes * 60);
  AppPauseSystem::OnApplicationPause(false);
  away_ += minutes * 60;
  game_.Run(2);  // the reward for the absence waits for the server's time
  Spend();
}

bool EconomyPlayer::Leave() {
  RunData<AppSystem>().OnGameSaveAndQuit();
  return game_.RunUntil([] { return RunData<AppSystem>().IsQuitting(); }, 60) &&
         SaveLoadManager::GetInstance().Documents().Finish();
}

void EconomyPlayer::Watch() {
  CloseWindow();
  if (returnsAt_ == 0 && IsFightingBoss()) bossFight_ += kLook;
  const float before = std::exchange(remaining_, RunData<StageContainer>().TimerRemainSeconds);
  if (Stage() > stage_) {
    figures_.victories += Stage() - stage_;
    figures_.longestVictory = std::max(figures_.longestVictory, Played() - lastVictory_);
    stands_ = Stands();
    stage_ = Stage();
    lastVictory_ = Played();
    figures_.bossFights += std::exchange(bossFight_, 0);
  }
  if (returnsAt_ > 0) {
    if (Played() < returnsAt_) return;
    Spend();
    returnsAt_ = 0;
    StageBreakThroughSystem::OnUseBreakThrough();
    GoTo(stage_);
  } else if (before > 0 && remaining_ <= 0) {
    ++figures_.timeOuts;
    if (manner_.isGuided) {  // he looks for help, and tries again
      isStuck_ = true;
      nextRound_ = Played();
      bossFight_ = 0;
      return;
    }
    TakeBlessings();
    bossFight_ = 0;
    returnsAt_ = Played() + kEarlierStages;
    StageBreakThroughSystem::OnNotUseBreakThrough();
    GoTo(std::max(1, stage_ - 1));
  }
}

std::vector<EconomyPlayer::Stand> EconomyPlayer::Stands() const {
  constexpr double kWorthTelling = 60;
  std::vector<Stand> stands = stands_;
  if (const double seconds = Played() - lastVictory_; seconds > kWorthTelling)
    stands.push_back({stage_, lastVictory_, seconds});
  return stands;
}

void EconomyPlayer::FollowGuide() {
  if (manner_.training != Training::BestValue) return;  // such a player ignores the guide
  const GuideGoal goal = GuideGoal::Current();
  const std::string_view ability = TrainingAskedBy(goal.target);
  if (!ability.empty() && CanTrain(ability))
    while (!GuideGoal::Current().isReached && PriceOf(ability, 1) <= Held(kGold)) {
      Screen<AbilityInventoryUIManager>().UpgradePerCount = 1;
      spent_[std::string(kGold)] += double(PriceOf(ability, 1));
      Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys.OnGoldAbilityUpgradeButton(ability);
    }
  // If the guide asks for a tap on a button, counts the button as pressed.
  using enum QuestConditionTargetEnum;
  if (goal.target >= Ui_Stage_Break_Through && goal.target <= Ui_Auto_Skill)
    QuestTracker::SetInTutorial(goal.target);
  if (goal.target == Touch_Ranking_Count) QuestTracker::Set(goal.target, 1, QuestAddType::Current);
  if (!GuideGoal::Current().isReached) return;
  const bool isRepeating = DataManager::GetInstance().IsGuideQuestEndAndRepeatStart;
  if (!isRepeating)
    guideGoals_.emplace_back(GuideQuestDataSystem::GetCurrentGuideQuestKey(), Played() - guideSince_);
  guideSince_ = Played();
  CountDiamonds("play");
  Screen<GuideQuestUIManager>().ButtonUIDic["Button_Check"].Click();
  CountDiamonds("guide");
}

void EconomyPlayer::GoTo(int stage) {
  StageChangeSystem::OnStageLevelChange(stage);
}

void EconomyPlayer::Spend() {
  lastSpending_ = Played();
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
  KeepPets();  // before the album, which uses up the trophies
  FillAlbum();
  VisitTailor();
  SummonPartners();  // before the other summons, which use up the diamonds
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
  figures_.longestWait = std::max(figures_.longestWait, Played() - lastNews_);
  lastNews_ = Played();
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

bool EconomyPlayer::Pay(std::string_view itemKey, int64_t amount) {
  if (amount <= 0 || Held(itemKey) < amount) return false;
  ItemUseInventorySystem::OnUseItemFromInventory(itemKey, amount);
  spent_[std::string(itemKey)] += double(amount);
  return true;
}

// Credits `source` with the diamonds earned since the last call.
void EconomyPlayer::CountDiamonds(std::string_view source) {
  const double earned = AccountOf(std::string(kDiamond)).earned;
  diamondsFrom_[std::string(source)] += earned - diamonds_;
  diamonds_ = earned;
}

int EconomyPlayer::Stage() const {
  return GetData::PlayerMainStageData()->StageLevel;
}

int EconomyPlayer::Level() const {
  return GetData::PlayerTitleData()->Level;
}

EconomyPlayer::Figures EconomyPlayer::TakeFigures() {
  return std::exchange(figures_, {});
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

std::vector<std::string> EconomyPlayer::GiftsLeft() const {
  std::vector<std::string> gifts;
  for (const PostboxPostRowData* mail : PostboxLocalSystem::GetPostListByCheckEndDate())
    gifts.push_back(TitleOf(*mail));
  return gifts;
}

}  // namespace Tessera
