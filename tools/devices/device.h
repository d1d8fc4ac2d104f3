// Runs the game on a simulated device, in a process of its own: it can be killed at any moment, and two
// devices can play at once. The game advances only on orders.
#pragma once

#include <sys/types.h>

#include <array>
#include <filesystem>
#include <optional>
#include <string>

#include "engine/date_time.h"

namespace Tessera {

// Something to buy, with its keys in the game's shop and in the app store.
struct Ware {
  const char* name;
  const char* key;
  const char* product;
};
constexpr std::array<Ware, 4> kWares{{{"diamonds", "Shop_Diamond_1", "quillmoor.lk.dia5250"},
                                      {"package", "Shop_Package_Start", "quillmoor.lk.package.start1"},
                                      {"pass", "Shop_Pass_Level_1", "quillmoor.lk.level.pass1"},
                                      {"month", "Shop_Monthly_Breakfast", "quillmoor.lk.monthly1"}}};

struct Order {
  enum Kind { Play, Buy, Sleep, Wake, Leave, End } kind = Play;
  double seconds = 0;  // of play, or of sleep before waking
  int ware = 0;
};

struct Report {
  bool isPlaying = false;
  bool isOver = false;  // the game has ended, or the player can only end it
  std::array<int, kWares.size()> had{};
  int paidDays = 0;  // of the monthly package, claimed or to come
  // `isAskedWhich`: at the start, the player had to choose between two copies. `secondsApart`: each copy held
  // at least this much play that the other lacked. `isPlayLost`: play that was saved on the device or the
  // server is missing, although the player hasn't given it up.
  bool isAskedWhich = false, isPlayLost = false;
  double secondsApart = 0;
};

class Device {
 public:
  Device(std::filesystem::path folder, std::string name)
      : folder_(std::move(folder)), name_(std::move(name)) {}
  ~Device() { Kill(); }
  Device(const Device&) = delete;

  const std::string& Name() const { return name_; }
  bool IsOn() const { return process_ > 0; }
  void Start(DateTime now, int run, uint64_t seed);
  // Carries out an order and updates Last(). Returns false if the process has died.
  bool Give(const Order& order);
  const Report& Last() const { return last_; }
  void Kill();
  // Ends the process normally. `hasTrouble`: the game may have been unable to reach the server.
  void End(bool hasTrouble);

  // Simulates a full disk, on which the game can't save the progress.
  void SetFull(bool isFull);

  std::optional<DateTime> asleepSince;
  // True if the last run was killed, or if the disk was full and the server perhaps unreachable. The end of
  // that run may then be missing in all copies of the progress.
  bool isEndLost = false;

 private:
  void ReapProcess();

  std::filesystem::path folder_;
  std::string name_;
  bool isFull_ = false;
  pid_t process_ = 0;
  int orders_ = -1, reports_ = -1;
  Report last_;
};

}  // namespace Tessera
