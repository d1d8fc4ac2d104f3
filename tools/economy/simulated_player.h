// A sensible player in the real game, without a window: he goes on when a stage is won, returns to earlier
// ones when it isn't, spends what he earns, and is away for most of the day. What he reaches when judges the
// tables.
//
//   EconomyPlayer player({.content = content});
//   player.Play(20 * 60);
//   player.StayAway(460);
#pragma once

#include <filesystem>
#include <initializer_list>
#include <map>
#include <set>
#include <string>
#include <string_view>
#include <vector>

#include "battle/stage/stage_records.h"
#include "engine/date_time.h"
#include "game/start/game_session.h"
#include "items/item_records.h"

namespace Tessera {

class EconomyPlayer {
 public:
  enum class Training { BestValue, AttackOnly, CheapestFirst };
  struct Manner {
    std::filesystem::path content;
    uint64_t seed = 1;
    Training training = Training::BestValue;
    double income = 1;  // times the free one
    bool watchesAds = true;
    bool subscribes = false;  // holds every monthly package and pass
    bool buysAll = false;     // whatever the shop's limits allow
    bool isGuided = false;    // does only what the guide bar and the red dots say, at the speed of a hand
    // When set, his account stays there for the game itself: `device/` and `services.db`.
    std::filesystem::path folder;
    DateTime from = DateTime::Utc({2026, 3, 4, 12});
  };
  explicit EconomyPlayer(Manner manner);

  void Play(double seconds);
  // The game rests and pays for it on return.
  void StayAway(double minutes);
  // Saves and closes the game. False when the account isn't on disk.
  bool Leave();

  double Seconds() const { return game_.engine.clock.RealTime() - begun_; }
  double Days() const { return Seconds() / 86400; }
  int Stage() const;
  int Level() const;

  // Since the last call.
  struct Figures {
    int victories = 0, timeOuts = 0;
    double longestVictory = 0;  // seconds of play from one to the next
    double bossFights = 0;      // seconds in which he went for the boss, of all victories together
    double longestWait = 0;     // seconds of play without anything new to buy or to claim
  };
  Figures TakeFigures();

  struct Account {
    double earned = 0, spent = 0, held = 0;
  };
  Account AccountOf(const std::string& itemKey) const;
  std::vector<std::pair<std::string, double>> GoodsInHand() const;
  // By the titles of their mails.
  std::vector<std::string> GiftsLeft() const;

  // Each boss before which he stood longer than a minute, the one before which he still stands included.
  struct Stand {
    int stage = 0;
    double since = 0, seconds = 0;
  };
  std::vector<Stand> Stands() const;
  // When something first helped him, and what it brought within the next minutes.
  struct Opening {
    std::string source;
    int stage = 0;
    double at = 0, worth = 1;
  };
  const std::vector<Opening>& Openings() const { return openings_; }

  // What each source has paid so far, and the minutes of play that its fights took.
  const std::map<std::string, double, std::less<>>& DiamondsFrom() const { return diamondsFrom_; }
  double MinutesIn(std::string_view source) const;

  struct Day {
    int stage = 0;                    // when it ended
    std::vector<std::string> firsts;  // what he held or made for the first time
  };
  const std::vector<Day>& Diary() const { return diary_; }

  // Seconds of play that each of the guide's goals took, in the order in which they were paid.
  const std::vector<std::pair<std::string, double>>& GuideGoals() const { return guideGoals_; }

 private:
  double Played() const { return Seconds() - away_; }
  void CloseWindow();
  void Watch();
  void PlayGuided(double seconds);
  // Time that his hand takes, while the fight goes on.
  void Hand(double seconds);
  bool FollowBar();
  void DoAsked();
  bool DrawByHand(std::string_view pool);
  // Until the goal is reached or the diamonds are gone, from the pool that has had the fewest of them.
  void DrawAsked(std::initializer_list<std::string_view> pools);
  void RaiseGearByHand(bool untilReached);
  void TurnWheelByHand();
  void LookAround();
  void TrainDownTheList();
  void LookForHelp();
  void BuyQuickLoot();
  void TrainByHand(std::string_view ability, bool untilReached);
  void WearBest(ItemTypeEnum kind);
  void LookForOpenings();

  // Takes what the guide bar pays, and does what it asks for.
  void FollowGuide();
  void GoTo(int stage);
  // Free entries and tickets: the next chapter where he can win it, else the last one again.
  void VisitDungeons();
  void TurnWheel();
  void FightNextChapter(const std::string& dungeonKey);
  // Once a day; then he claims what his record has reached.
  void FightBossOfMonth();
  // A floor that is no harder than his stage, one at each stage.
  void ClimbTower();
  void ReadStory();  // the next episode, without its talk
  void TakeDownPoster();
  // All of the day's duels, each with the weakest who can be had.
  void FightDuels();
  // One fight a day, and with it the mail of the last season.
  void RaceForDamage();
  void FightToTheEnd(StageEnum content);
  void Spend();
  void TakeBlessings();
  void CatchGift();
  void RaiseClass();
  void RollCards();
  void Train();
  bool TrainOnce();
  void TakeLevels();
  void ClaimQuests();
  void ClaimPasses();
  void ClaimAttendance();
  void ClaimNoviceMissions();
  void PlayEvents();
  void VisitShop();
  void Subscribe();
  void ClaimMails();
  void OpenBoxes();
  void RaiseSkills();
  void EquipSkills();
  void FillAlbum();
  void VisitTailor();
  void WriteDiary();
  void MergeRelics();
  void SummonPartners();
  void TakeStrongestPartners();
  void KeepFairies();
  void KeepPets();
  void SpendDiamonds();
  bool DrawOnce();
  void UseGear();
  void CountDiamonds(std::string_view source);
  bool Pay(std::string_view itemKey, int64_t amount);

  Manner manner_;
  GameSession game_;
  double begun_ = 0, away_ = 0;                 // in seconds
  std::map<ItemTypeEnum, std::string> raised_;  // the piece of each kind that gets the stones
  std::map<std::string, double, std::less<>> spent_;
  std::map<std::string, double, std::less<>> drawnFor_;  // diamonds, by pool
  std::map<std::string, double, std::less<>> diamondsFrom_, minutesIn_;
  double diamonds_ = 0;    // earned until the last look
  double turnover_ = 0;    // all that was spent, and the diamonds earned
  double paidUntil_ = 0;   // in days
  int64_t lastLoot_ = -1;  // the day on which he last bought two hours
  Figures figures_;
  std::vector<std::pair<std::string, double>> guideGoals_;
  std::vector<Day> diary_;
  std::set<std::string> known_;
  double guideSince_ = 0;  // in seconds of play
  int partnersForDiamonds_ = 0, fairiesForDiamonds_ = 0;
  double lastVictory_ = 0, lastNews_ = 0, lastSpending_ = 0;  // in seconds of play
  int stage_ = 1;                                             // highest one seen
  int bossDay_ = -1;                                          // on which he last fought the boss of the month
  int climbedAt_ = 0, readAt_ = 0;        // the stage at which he was in the tower, and read the journal
  double bossFight_ = 0;                  // of this stage
  double nextExam_ = 0, nextPoster_ = 0;  // in seconds of play; who has lost one trains before the next
  double returnsAt_ = 0;                  // to that stage, from one that he wins; 0 while he is there
  float remaining_ = 0;

  double nextTry_ = 0, nextRound_ = 0, nextCheck_ = 0;
  bool isStuck_ = false;  // since the last time-out
  std::vector<Stand> stands_;
  std::vector<Opening> openings_;
};

}  // namespace Tessera
