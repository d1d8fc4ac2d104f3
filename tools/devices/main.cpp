// larkspire_devices: simulates a player with a phone and a tablet while many things go wrong.
//
//   larkspire_devices [CHAINS] [SEED]
//
// In each chain the player plays eight times and buys things with money. The game on the other device may
// still be running. Meanwhile the game is closed, killed or put to sleep, requests fail or lose their
// answers, and disks are full. At the end, each device must have every purchase that was paid for, and none
// twice. No play that was saved on the device or the server may be missing, unless the player has given it up
// himself. He should be asked to choose between two copies only if each of them holds something that the
// other lacks.

#include <signal.h>
#include <unistd.h>

#include <cstdio>
#include <cstdlib>
#include <string>
#include <utility>

#include "device.h"
#include "engine/random.h"
#include "services/database.h"
#include "services/operator.h"

namespace Tessera {
namespace {

namespace fs = std::filesystem;

constexpr int kVisits = 8;  // per chain
constexpr double kStep = .5, kLongestStart = 150, kShort = 10;
constexpr int kDaysOfAMonth = 30;

struct Sums {
  int visits = 0, kills = 0, paid = 0, had = 0, choices = 0, shortChoices = 0, needlessChoices = 0,
      faults = 0;
};

class Chain {
 public:
  Chain(const fs::path& folder, uint64_t seed, Sums& sums)
      : folder_(folder), chance_(seed), sums_(sums), phone_(folder, "phone"), tablet_(folder, "tablet") {}

  void Live() {
    for (int visit = 0; visit < kVisits; ++visit) {
      Device& device = chance_.Percent(50) ? phone_ : tablet_;
      if (StartOrWake(device)) Visit(device);
    }
    Settle();
  }

 private:
  void Tell(const std::string& deed) { story_ += deed + "; "; }
  void Fault(const std::string& what) {
    ++sums_.faults;
    std::printf("FAULT: %s\n  after: %s\n", what.c_str(), story_.c_str());
  }

  bool Give(Device& device, const Order& order) {
    if (device.Give(order)) return true;
    Fault("the game on the " + device.Name() + " has ended unexpectedly");
    device.Kill();
    return false;
  }

  // Lets time pass on both devices.
  void Pass(double seconds) {
    for (double passed = 0; passed < seconds; passed += kStep) {
      now_ = now_.AddSeconds(kStep);
      for (Device* device : {&phone_, &tablet_}) {
        if (!device->IsOn() || device->asleepSince || !Give(*device, {Order::Play, kStep})) continue;
        if (device->Last().isOver) device->End(hasTrouble_);
      }
    }
  }
  // Lets up to eight hours pass, or only 20 seconds if a game is running.
  void Wait() {
    const auto isAwake = [](const Device& device) { return device.IsOn() && !device.asleepSince; };
    if (isAwake(phone_) || isAwake(tablet_)) return Pass(20);
    now_ = now_.AddSeconds(chance_.Between(.2, 8) * 3600);
  }

  // Wakes the game on the device or starts it. Returns true if the player can play there.
  bool StartOrWake(Device& device) {
    ++sums_.visits;
    if (device.IsOn() && device.asleepSince && chance_.Percent(70)) {
      Tell("wakes the " + device.Name());
      const double seconds = SecondsBetween(*std::exchange(device.asleepSince, {}), now_);
      if (!Give(device, {Order::Wake, seconds})) return false;
      Pass(10);
      return device.IsOn();
    }
    if (device.IsOn()) {
      Tell("the system ends the game on the " + device.Name());
      device.Kill();
    }
    Tell("starts the " + device.Name());
    device.Start(now_, ++run_, chance_.Next());
    for (double passed = 0; device.IsOn() && !device.Last().isPlaying; passed += kStep) {
      if (passed == kLongestStart / 2) EndTrouble();
      if (passed >= kLongestStart) {
        Fault("the game doesn't start");
        device.Kill();
        return false;
      }
      Pass(kStep);
    }
    const Report& start = device.Last();
    if (start.isAskedWhich) {
      Tell("chooses a copy of the progress");
      ++sums_.choices;
      sums_.shortChoices += start.secondsApart < kShort;
      // Not a fault if the end of the last run is lost: that run may have saved twice in its last frame and
      // sent only the first copy. The second copy then has something new, but no further frame of play.
      if (start.secondsApart == 0 && !device.isEndLost) {
        ++sums_.needlessChoices;
        Fault("the player had to choose a copy, although one contains the other");
      }
    }
    if (start.isPlayLost) Fault("saved play is missing, although the player hasn't given it up");
    return device.IsOn();
  }

  void Visit(Device& device) {
    for (int deed = chance_.Whole(1, 6); deed > 0 && device.IsOn(); --deed) DoSomething(device);
    if (device.IsOn()) Leave(device);
    Wait();
  }

  void DoSomething(Device& device) {
    static constexpr double kWeights[] = {40, 35, 15, 10};
    switch (chance_.Weighted(kWeights)) {
      case 0: {
        const double seconds = chance_.Percent(10) ? 40 * 60 : chance_.Between(1, 90);
        Tell("plays " + std::to_string(int(seconds)) + " s");
        return Pass(seconds);
      }
      case 1: {
        const int ware = chance_.Whole(0, int(kWares.size()));
        Tell("buys " + std::string(kWares[size_t(ware)].name));
        if (Give(device, {Order::Buy, 0, ware})) Pass(chance_.Between(0, 4));
        return;
      }
      case 2:
        return hasTrouble_ ? EndTrouble() : BeginTrouble();
      case 3: {
        const bool isFull = chance_.Percent(50);
        Tell("the disk of the " + device.Name() + (isFull ? " is full" : " has space"));
        return device.SetFull(isFull);
      }
    }
  }

  void Leave(Device& device) {
    static constexpr double kWeights[] = {40, 30, 15, 15};
    switch (chance_.Weighted(kWeights)) {
      case 0:
        Tell("quits the game on the " + device.Name());
        if (Give(device, {Order::Leave})) Pass(12);
        return;
      case 1:
        Tell("the game on the " + device.Name() + " is killed");
        ++sums_.kills;
        return device.Kill();
      case 2:
        Tell("puts the " + device.Name() + " to sleep");
        if (Give(device, {Order::Sleep})) device.asleepSince = now_;
        return;
      case 3:
        Tell("leaves the game running on the " + device.Name());
    }
  }

  void BeginTrouble() {
    struct Case {
      const char* request;
      SimulatedFault trouble;
    };
    static constexpr Case kCases[] = {{"UpdateUserData", SimulatedFault::Fail},
                                      {"UpdateUserData", SimulatedFault::Lose},
                                      {"FirestoreWrite", SimulatedFault::Fail},
                                      {"FirestoreTransaction", SimulatedFault::Fail},
                                      {"FirestoreRead", SimulatedFault::Fail},
                                      {"StoreFinish", SimulatedFault::Lose},
                                      {"ValidateGooglePlayPurchase", SimulatedFault::Lose},
                                      {"StorePurchase", SimulatedFault::Lose},
                                      {"StorePurchase", SimulatedFault::Defer},
                                      {"StoreUnfinished", SimulatedFault::Fail},
                                      {"*", SimulatedFault::Fail},
                                      {"*", SimulatedFault::None}};
    const Case& chosen = kCases[chance_.Whole(0, int(std::size(kCases)))];
    const double delay = chance_.Percent(50) ? 0 : chance_.Between(.5, 6);
    Tell("simulated fault " + std::to_string(int(chosen.trouble)) + " for " + chosen.request + ", delay " +
         std::to_string(int(delay)) + " s");
    hasTrouble_ = true;
    ServiceOperator(Services()).SetTrouble(chosen.request, chosen.trouble, delay);
  }
  void EndTrouble() {
    if (!std::exchange(hasTrouble_, false)) return;
    Tell("the services work again");
    ServiceOperator services(Services());
    services.ClearTroubles();
    services.DecidePurchases(true);
  }

  // Ends all trouble, then plays on each device again and checks the purchases each time.
  void Settle() {
    EndTrouble();
    for (Device* device : {&phone_, &tablet_}) {
      device->Kill();
      device->SetFull(false);
    }
    for (Device* device : {&phone_, &tablet_, &phone_}) {
      now_ = now_.AddSeconds(6 * 3600);
      if (!StartOrWake(*device)) return Fault("the " + device->Name() + " can't be played at the end");
      Pass(130);
      if (!device->IsOn()) return Fault("the game on the " + device->Name() + " has ended");
      Judge(device->Last(), device == &tablet_);
      if (Give(*device, {Order::Leave})) Pass(12);
    }
  }

  void Judge(const Report& last, bool mustCount) {
    Database store(Services());
    for (size_t ware = 0; ware < kWares.size(); ++ware) {
      auto row = store.Query("SELECT COUNT(*) FROM purchases WHERE product = ? AND NOT is_waiting",
                             kWares[ware].product);
      const int paid = row.Next() ? int(row.Whole(0)) : 0, had = last.had[ware];
      if (mustCount) {
        sums_.paid += paid;
        sums_.had += had;
      }
      if (paid != had)
        Fault(std::string(kWares[ware].name) + ": " + std::to_string(paid) + " paid, " + std::to_string(had) +
              " received");
    }
    if (last.paidDays != last.had.back() * kDaysOfAMonth)
      Fault("wrong number of days for the monthly package: " + std::to_string(last.paidDays));
  }

  fs::path Services() const { return folder_ / "services.db"; }

  fs::path folder_;
  Random chance_;
  Sums& sums_;
  Device phone_, tablet_;
  DateTime now_ = DateTime::Utc({2026, 3, 4, 8});
  int run_ = 0;
  bool hasTrouble_ = false;
  std::string story_;
};

}  // namespace
}  // namespace Tessera

int main(int count, char** words) {
  using namespace Tessera;
  signal(SIGPIPE, SIG_IGN);
  const int chains = count > 1 ? std::atoi(words[1]) : 10;
  if (chains < 1) {
    std::fprintf(stderr, "usage: larkspire_devices [CHAINS] [SEED]\n");
    return 2;
  }
  const uint64_t seed = count > 2 ? std::strtoull(words[2], nullptr, 10) : uint64_t(getpid());
  const auto folder =
      std::filesystem::temp_directory_path() / ("larkspire-devices-" + std::to_string(getpid()));
  Sums sums;
  for (int chain = 0; chain < chains; ++chain) {
    std::printf("chain %d, seed %llu\n", chain + 1, static_cast<unsigned long long>(seed + uint64_t(chain)));
    std::fflush(stdout);
    std::filesystem::create_directories(folder);
    Chain(folder, seed + uint64_t(chain), sums).Live();
    std::filesystem::remove_all(folder);
  }
  std::printf(
      "%d visits, %d games killed; %d purchases paid, %d received\n"
      "%d choices between two copies: %d about less than ten seconds of play, %d unnecessary\n"
      "%d faults\n",
      sums.visits, sums.kills, sums.paid, sums.had, sums.choices, sums.shortChoices, sums.needlessChoices,
      sums.faults);
  return sums.faults > 0;
}
