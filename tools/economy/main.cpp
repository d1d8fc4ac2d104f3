// Plays the game for many days and prints how the player progresses, next to the planned values.
//
//   larkspire_economy [DAYS] [options]     30 days by default, with three visits of 20 minutes a day
//
//   --attack, --cheapest    trains only attack, or always the cheapest ability
//   --no-ads                never watches an advertisement
//   --subscribes            buys every monthly package, and each pass as soon as it is available
//   --buys-all              buys all packages that the shop's limits allow
//   --income N              also buys diamonds, to get about N times as many as a free player
//   --always                lets the game run day and night
//   --guided                plays the first hour at human speed, following the guide bar and red dots
//   --keep FOLDER           saves the account there, as if it had begun DAYS ago. To continue by hand:
//                           ./play --storage FOLDER/device --services FOLDER/services.db
//   --seed N                seed for random numbers, 1 by default
//   --content FOLDER        uses the built content there instead of the project's
#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <span>
#include <string_view>

#include "economy/simulated_player.h"
#include "economy/strength.h"

namespace {

using namespace Tessera;

struct Goal {
  double days;
  const char *when, *stages;
};
constexpr Goal kGoals[] = {
    {5. / 1440, "5 min", "11-14"},   {10. / 1440, "10 min", "18-24"}, {15. / 1440, "15 min", "19-27"},
    {20. / 1440, "20 min", "20-30"}, {1. / 3, "8 h", "20-35"},        {1, "day 1", "50-90"},
    {2, "day 2", "80-125"},          {3, "day 3", "105-150"},         {7, "day 7", "170-230"},
    {14, "day 14", "280-340"},       {30, "day 30", "440-580"},       {60, "day 60", "750-950"},
    {75, "day 75", "900-1100"},      {90, "day 90", "1050-1300"},
};

// The planned share of each source in the hero's growth, in percent.
struct Plan {
  std::string_view source;
  double day1, day7, day30, day90;
};
constexpr Plan kPlan[] = {
    {"training", 65, 59, 55, 54}, {"stat points", 5, 4, 4, 3}, {"equipment", 5, 8, 11, 15},
    {"relics", 4, 8, 9, 10},      {"skills", 6, 6, 6, 5},      {"partners", 5, 5, 4, 4},
    {"fairies", 5, 4, 3, 3},      {"classes", 2, 2, 2, 2},     {"album", 3, 3, 3, 2},
    {"cards", 2, 2, 3, 2},
};

// Returns the planned share of a source if the actual one is clearly off: by more than a third of the plan
// plus one percentage point. Otherwise, or without a plan for the source on this day, returns 0.
double PlannedInstead(std::string_view source, double days, double percent) {
  constexpr double kRounding = 1;
  for (const Plan& plan : kPlan) {
    if (plan.source != source) continue;
    const double planned = days == 1    ? plan.day1
                           : days == 7  ? plan.day7
                           : days == 30 ? plan.day30
                           : days == 90 ? plan.day90
                                        : percent;
    return std::abs(percent - planned) > planned / 3 + kRounding ? planned : 0;
  }
  return 0;
}

constexpr const char* kCurrencies[] = {"Item_Gold",        "Item_Diamond",    "Item_Enchant_Stone",
                                       "Item_Skill_Stone", "Item_Mithril_S",  "Item_Stat_Dice",
                                       "Item_Ruby",        "Item_Soul_Stone", "Item_MonsterA_Drop_001"};

// Prints what each source adds to a hero who has all the others.
void PrintWorths() {
  std::printf("%14s", "each adds:");
  for (const auto& [name, worth] : HeroStrength::Worths())
    if (worth > 1.001) std::printf("  %s %+.0f%%", name.c_str(), 100 * (worth - 1));
  std::printf("\n");
}

void PrintLine(EconomyPlayer& player, const Goal& goal) {
  const EconomyPlayer::Figures figures = player.TakeFigures();
  std::printf("%7s  %5d  %9s  %5d  %8.2f  %9d  %9d  %6.1f  %8.0f  %8.0f  ", goal.when, player.Stage(),
              goal.stages, player.Level(), HeroStrength::BlowInMonsterHp(player.Stage()), figures.victories,
              figures.timeOuts, figures.bossFights / std::max(1, figures.victories), figures.longestVictory,
              figures.longestWait);
  for (const auto& [name, part] : HeroStrength::Parts()) {
    if (part >= .005) std::printf(" %s %.0f%%", name.c_str(), 100 * part);
    if (const double planned = PlannedInstead(name, goal.days, 100 * part))
      std::printf(" (planned: %.0f%%)", planned);
  }
  std::printf("\n");
  PrintWorths();
  std::fflush(stdout);
}

void PrintPurse(const EconomyPlayer& player) {
  std::printf("\n%-24s %10s %10s %10s %8s\n", "per day", "earned", "spent", "held", "in days");
  for (const char* key : kCurrencies) {
    const EconomyPlayer::Account account = player.AccountOf(key);
    const double income = account.earned / player.Days();
    std::printf("%-24s %10.3g %10.3g %10.3g %8.1f\n", key, income, account.spent / player.Days(),
                account.held, income > 0 ? account.held / income : 0);
  }
}

void PrintOtherGoods(const EconomyPlayer& player) {
  std::printf("\n%-32s %10s\n", "other items", "held");
  for (const auto& [key, amount] : player.GoodsInHand())
    if (std::ranges::find(kCurrencies, key) == std::end(kCurrencies))
      std::printf("%-32s %10.3g\n", key.c_str(), amount);
}

void PrintGiftsLeft(const EconomyPlayer& player) {
  std::printf("\nunclaimed gifts\n");
  for (const std::string& gift : player.GiftsLeft()) std::printf("%s\n", gift.c_str());
}

void PrintDiary(const EconomyPlayer& player) {
  std::printf("\nday  stage  new items\n");
  int day = 0;
  for (const EconomyPlayer::Day& entry : player.Diary()) {
    std::printf("%3d  %5d ", ++day, entry.stage);
    for (const std::string& key : entry.firsts)
      std::printf(" %s", key.c_str() + std::string_view("Item_").size());
    std::printf("\n");
  }
}

void PrintDiamonds(const EconomyPlayer& player) {
  std::printf("\n%-24s %8s %8s\n", "diamonds from", "per day", "min/day");
  for (const auto& [source, diamonds] : player.DiamondsFrom())
    std::printf("%-24s %8.0f %8.1f\n", source.c_str(), diamonds / player.Days(),
                player.MinutesIn(source) / player.Days());
}

void PrintGuide(const EconomyPlayer& player) {
  std::printf("\n%-24s %8s\n", "goal of the guide", "minutes");
  for (const auto& [key, seconds] : player.GuideGoals())
    std::printf("%-24s %8.1f\n", key.c_str(), seconds / 60);
}

// Plays the first hour and prints the progress for every minute.
void PlayFirstHour(EconomyPlayer& player) {
  std::printf("%6s %6s %6s %10s %9s\n", "minute", "stage", "level", "power", "diamonds");
  for (int minute = 1; minute <= 60; ++minute) {
    player.Play(minute * 60 - player.Seconds());
    std::printf("%6d %6d %6d %10.3g %9.0f\n", minute, player.Stage(), player.Level(), HeroStrength::Power(),
                player.AccountOf("Item_Diamond").held);
    if (minute % 15 == 0) {
      PrintWorths();
      for (const char* key : kCurrencies)
        std::printf(" %s %.3g", key + std::string_view("Item_").size(), player.AccountOf(key).held);
      std::printf("\n");
    }
  }
  std::printf("\nstages that took longer than a minute\n");
  for (const EconomyPlayer::Stand& stand : player.Stands())
    std::printf("stage %3d from minute %5.1f: %4.0f s\n", stand.stage, stand.since / 60, stand.seconds);
  std::printf("\nfirst effect of each source of strength, and its gain three minutes later\n");
  for (const EconomyPlayer::Opening& opening : player.Openings())
    std::printf("%-12s stage %3d minute %5.1f: +%.0f %%\n", opening.source.c_str(), opening.stage,
                opening.at / 60, 100 * (opening.worth - 1));
}

struct Run {
  EconomyPlayer::Manner manner{.content = LARKSPIRE_CONTENT};
  double days = 30;
  bool isAlways = false;
};

struct Option {
  std::string_view word;
  void (*set)(Run& run, const char* value);
  bool hasValue = false;
};
constexpr Option kOptions[] = {
    {"--attack", [](Run& run, const char*) { run.manner.training = EconomyPlayer::Training::AttackOnly; }},
    {"--cheapest",
     [](Run& run, const char*) { run.manner.training = EconomyPlayer::Training::CheapestFirst; }},
    {"--no-ads", [](Run& run, const char*) { run.manner.watchesAds = false; }},
    {"--subscribes", [](Run& run, const char*) { run.manner.subscribes = true; }},
    {"--buys-all", [](Run& run, const char*) { run.manner.buysAll = true; }},
    {"--always", [](Run& run, const char*) { run.isAlways = true; }},
    {"--guided", [](Run& run, const char*) { run.manner.isGuided = true; }},
    {"--income", [](Run& run, const char* value) { run.manner.income = std::atof(value); }, true},
    {"--keep", [](Run& run, const char* value) { run.manner.folder = value; }, true},
    {"--seed", [](Run& run, const char* value) { run.manner.seed = std::strtoull(value, nullptr, 10); },
     true},
    {"--content", [](Run& run, const char* value) { run.manner.content = value; }, true},
};

// Reads the options. An unknown one is an error: results for another kind of player than the one asked for
// would mislead.
bool Read(std::span<char*> words, Run* run) {
  for (size_t i = 0; i < words.size(); ++i) {
    const std::string_view word = words[i];
    const Option* option = std::ranges::find(kOptions, word, &Option::word);
    if (option != std::end(kOptions) && (!option->hasValue || (i + 1 < words.size() && *words[i + 1]))) {
      option->set(*run, option->hasValue ? words[++i] : nullptr);
    } else if (char* end = nullptr;
               (run->days = std::strtod(words[i], &end)) <= 0 || *end != 0 || !std::isfinite(run->days)) {
      std::fprintf(stderr,
                   "larkspire_economy: \"%s\" isn't an option, or lacks its value.\n"
                   "The options are explained at the top of tools/economy/main.cpp.\n",
                   words[i]);
      return false;
    }
  }
  return true;
}

// Creates the folder. Returns false if it can't be written or isn't empty: an account in it would be
// continued.
bool CreateEmptyFolder(const std::filesystem::path& folder) {
  std::error_code fault;
  const bool isFree =
      !std::filesystem::exists(folder, fault) ||
      (std::filesystem::is_directory(folder, fault) && std::filesystem::is_empty(folder, fault));
  return isFree && std::filesystem::create_directories(folder / "device", fault);
}

// Plays three visits a day or, with --always, without a break.
void PlayMonths(EconomyPlayer& player, const Run& run) {
  std::printf(
      "strength: the average blow, in HP of a monster on that stage\n"
      "boss s: seconds against bosses for each victory\n"
      "no win s, no buy s: longest time without a victory, or without spending or earning anything\n\n"
      "   when  stage    planned  level  strength  victories  time-outs  boss s  no win s  no buy s   "
      "growth by source\n");
  constexpr double kDay = 86400, kVisit = 20 * 60, kBetween = kDay / 3;
  double visitEnds = kVisit;
  const auto playUntil = [&](double end) {
    while (player.Seconds() < end - 1) {
      if (run.isAlways) {
        player.Play(end - player.Seconds());
      } else if (player.Seconds() < visitEnds - 1) {
        player.Play(std::min(end, visitEnds) - player.Seconds());
      } else {
        visitEnds += kBetween;
        player.StayAway((visitEnds - kVisit - player.Seconds()) / 60);
      }
    }
  };
  for (const Goal& goal : kGoals) {
    if (goal.days > run.days) break;
    playUntil(goal.days * kDay);
    PrintLine(player, goal);
  }
  playUntil(run.days * kDay);
  PrintPurse(player);
  PrintOtherGoods(player);
  PrintGiftsLeft(player);
  PrintDiary(player);
  PrintDiamonds(player);
}

}  // namespace

int main(int count, char** arguments) {
  Run run;
  if (!Read({arguments + 1, arguments + count}, &run)) return 2;
  if (!std::filesystem::is_directory(run.manner.content / "STO")) {
    std::fprintf(stderr, "larkspire_economy: there is no built content in \"%s\".\n",
                 run.manner.content.c_str());
    return 2;
  }
  const bool isKept = !run.manner.folder.empty();
  if (isKept && !CreateEmptyFolder(run.manner.folder)) {
    std::fprintf(stderr, "larkspire_economy: \"%s\" must be a new or empty folder in which you can write.\n",
                 run.manner.folder.c_str());
    return 2;
  }
  if (run.manner.isGuided) run.days = 1. / 24;
  if (isKept) run.manner.from = DateTime::DeviceNow().AddDays(-run.days);

  EconomyPlayer player(run.manner);
  if (run.manner.isGuided)
    PlayFirstHour(player);
  else
    PlayMonths(player, run);
  PrintGuide(player);
  if (isKept && !player.Leave()) {
    std::fprintf(stderr, "larkspire_economy: the account couldn't be saved in \"%s\".\n",
                 run.manner.folder.c_str());
    return 1;
  }
}
