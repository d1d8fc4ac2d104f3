// One run of the game on a device, in a process of its own: it can be killed at any moment, and two devices
// can play at once. It moves only when it is told to, so the same orders always lead to the same end.
#pragma once

#include <sys/types.h>

#include <array>
#include <filesystem>
#include <optional>
#include <string>

#include "engine/date_time.h"

namespace Tessera {

// Something to buy, as the shop and the store call it.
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
  bool isOver = false;  // the game has ended or offers nothing else
  std::array<int, kWares.size()> had{};
  int paidDays = 0;  // of the monthly package, claimed or to come
  // Of this start: was the player asked which of two copies to take, how many seconds of play did each hold
  // at least that the other lacked, and is anything missing that he hasn't given up himself?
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
  // Carries an order out and tells how things stand. False when the process has died of it.
  bool Give(const Order& order);
  const Report& Last() const { return last_; }
  void Kill();
  // As a program ends that has nothing left to do. In trouble it may not reach the server any more.
  void End(bool hasTrouble);

  // A device without space can't save the progress.
  void SetFull(bool isFull);

  std::optional<DateTime> asleepSince;
  bool isEndLost = false;  // the last game here was killed, or could save its end nowhere

 private:
  void Bury();

  std::filesystem::path folder_;
  std::string name_;
  bool isFull_ = false;
  pid_t process_ = 0;
  int orders_ = -1, reports_ = -1;
  Report last_;
};

}  // namespace Tessera
