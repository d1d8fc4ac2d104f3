// Simulates a sensible player in the real game, without a window. He advances when he wins a stage, goes back
// to the previous one for a while when he runs out of time, and spends what he earns. How far he gets in how
// much time shows whether the tables are right.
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
    double income = 1;  // diamonds, relative to a player who buys none
    bool watchesAds = true;
    bool subscribes = false;  // buys every monthly package, and each pass when it is available
    bool buysAll = false;     // buys all packages that the shop's limits allow
    bool isGuided = false;    // follows the guide bar and the red dots, at human speed
    // If set, the account is saved in this folder, and the game can continue it: `device/` and `services.db`.
    std::filesystem::path folder;
    DateTime from = DateTime::Utc({2026, 3, 4, 12});
  };
  explicit EconomyPlayer(Manner manner);

  void Play(double seconds);
  // Pauses the game. Then the player returns, is rewarded for his absence and spends what he has.
  void StayAway(double minutes);
  // Saves and closes the game. Returns false if the account isn't on disk.
  bool Leave();

  double Seconds() const { return game_.engine.clock.RealTime() - begun_; }
  double Days() const { return Seconds() / 86400; }
  int Stage() const;
  int Level() const;

  // Counted since the last call of TakeFigures.
  struct Figures {
    int victories = 0, timeOuts = 0;
    double longestVictory = 0;  // seconds of play between two victories
    double bossFights = 0;      // seconds in which he targeted bosses, in all attempts that he won
    double longestWait = 0;     // seconds of play without spending anything or earning diamonds
  };
  Figures TakeFigures();

  struct Account {
    double earned = 0, spent = 0, held = 0;
  };
  Account AccountOf(const std::string& itemKey) const;
  std::vector<std::pair<std::string, double>> GoodsInHand() const;
  // Returns the titles of the mails whose gifts he hasn't claimed.
  std::vector<std::string> GiftsLeft() const;

  // The stages that took him longer than a minute, including the current one.
  struct Stand {
    int stage = 0;
    double since = 0, seconds = 0;
  };
  std::vector<Stand> Stands() const;
  // The time at which a source of strength first helped him. `worth` is the factor that it had reached a few
  // minutes later.
  struct Opening {
    std::string source;
    int stage = 0;
    double at = 0, worth = 1;
  };
  const std::vector<Opening>& Openings() const { return openings_; }

  // The diamonds earned from each source so far, and the minutes of play that its fights took.
  const std::map<std::string, double, std::less<>>& DiamondsFrom() const { return diamondsFrom_; }
  double MinutesIn(std::string_view source) const;

  struct Day {
    int stage = 0;                    // at the end of the day
    std::vector<std::string> firsts;  // items that he got or made for the first time
  };
  const std::vector<Day>& Diary() const { return diary_; }

  // The seconds of play that each of the guide's goals took, in the order in which he claimed them.
  const std::vector<std::pair<std::string, double>>& GuideGoals() const { return guideGoals_; }

 private:
  double Played() const { return Seconds() - away_; }
  void CloseWindow();
  void Watch();
  void PlayGuided(double seconds);
  // Lets the fight continue for the time that the player's taps take.
  void Hand(double seconds);
  bool FollowBar();
  void DoAsked();
  bool DrawByHand(std::string_view pool);
  // Summons until the guide's goal is reached or the diamonds run out. Always chooses the pool on which he
  // has spent the fewest diamonds.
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

  // Works on the guide's current goal if it asks for training or a tap, and claims its reward.
  void FollowGuide();
  void GoTo(int stage);
  // Spends free entries and tickets on the next chapter or, if he can't win it yet, on the last one that he
  // has won.
  void VisitDungeons();
  void TurnWheel();
  void FightNextChapter(const std::string& dungeonKey);
  // Fights once a day, then claims the rewards that his record has reached.
  void FightBossOfMonth();
  // Tries the next floor at most once on each stage, and only if it should be no harder than the stage.
  void ClimbTower();
  void ReadStory();  // plays the next episode, without its dialogue
  void TakeDownPoster();
  // Fights all duels of the day, each against the weakest opponent on offer.
  void FightDuels();
  // Fights the world boss once a day.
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
  std::map<ItemTypeEnum, std::string> raised_;  // the piece of each kind that he upgrades
  std::map<std::string, double, std::less<>> spent_;
  std::map<std::string, double, std::less<>> drawnFor_;  // diamonds spent on each summon pool
  std::map<std::string, double, std::less<>> diamondsFrom_, minutesIn_;
  double diamonds_ = 0;    // earned until the last call of CountDiamonds
  double turnover_ = 0;    // everything spent plus the diamonds earned
  double paidUntil_ = 0;   // bought diamonds have been credited up to this day
  int64_t lastLoot_ = -1;  // day of the last purchase of two hours' loot
  Figures figures_;
  std::vector<std::pair<std::string, double>> guideGoals_;
  std::vector<Day> diary_;
  std::set<std::string> known_;
  double guideSince_ = 0;  // in seconds of play
  int partnersForDiamonds_ = 0, fairiesForDiamonds_ = 0;
  double lastVictory_ = 0, lastNews_ = 0, lastSpending_ = 0;  // in seconds of play
  int stage_ = 1;                                             // highest stage reached
  int bossDay_ = -1;                                          // day of his last fight with the monthly boss
  int climbedAt_ = 0, readAt_ = 0;        // stages at which he last tried the tower and the story
  double bossFight_ = 0;                  // seconds spent on the stage's boss in the current attempt
  double nextExam_ = 0, nextPoster_ = 0;  // earliest times of these fights, in seconds of play
  double returnsAt_ = 0;                  // when he returns from an earlier stage; 0 if he isn't on one
  float remaining_ = 0;

  double nextTry_ = 0, nextRound_ = 0, nextCheck_ = 0;
  bool isStuck_ = false;  // a guided player has run out of time and hasn't looked for help yet
  std::vector<Stand> stands_;
  std::vector<Opening> openings_;
};

}  // namespace Tessera
