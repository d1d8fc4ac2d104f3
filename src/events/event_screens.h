// The screens of events.
#pragma once

#include "core/screens/plain_screen.h"
#include "events/hot_time.h"

namespace Tessera {

class RotationAttendanceUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "RotationAttendanceUI";
};
class EventNoviceUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "EventNoviceUI";
};
class ExchangeUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ExchangeUI";
};
class GameRecommendUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GameRecommendUI";
};
class AttendancePassUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "AttendancePassUI";
};
class AttendanceSevenDayUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "AttendanceSevenDayUI";
};
class RouletteUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "RouletteUI";
};
class BoardRouletteUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "BoardRouletteUI";
};
class DiceMarbleUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "DiceMarbleUI";
};

}  // namespace Tessera
