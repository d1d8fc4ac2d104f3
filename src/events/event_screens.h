// The screens of events.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class RotationAttendanceUIManager : public PlainScreen {};
class EventNoviceUIManager : public PlainScreen {};
class ExchangeUIManager : public PlainScreen {};
class GameRecommendUIManager : public PlainScreen {};
class AttendancePassUIManager : public PlainScreen {};
class AttendanceSevenDayUIManager : public PlainScreen {};
class RouletteUIManager : public PlainScreen {};
class BoardRouletteUIManager : public PlainScreen {};
class DiceMarbleUIManager : public PlainScreen {};
class HotTimeUIManager : public PlainScreen {};

}  // namespace Tessera
