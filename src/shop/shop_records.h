// Records of the player's purchases, monthly packages, claimed pass rewards and limited-time offers.
#pragma once

#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

struct PurchaseRecordRowData {
  std::string PurchaseDate;  // server time, "yyyy-MM-dd"
  int WeekOfYear = 0;
  std::string ShopKey;
  RECORD_FIELDS(PurchaseDate, WeekOfYear, ShopKey)
};

struct PurchaseMonthlyRecordData {
  std::string MonthlyKey;
  DateTime StartDateTime;  // server time, like LastClaimDateTime
  DateTime LastClaimDateTime;
  int RemainClaimCount = 0;
  int ClaimCount = 0;
  RECORD_FIELDS(MonthlyKey, StartDateTime, LastClaimDateTime, RemainClaimCount, ClaimCount)
};

// Saved as a number: add new values at the end.
NAMED_ENUM(GamePassKindEnum, Paid, Free)

struct GamePassClaimRecordRowData {
  GamePassKindEnum GamePassKindType = GamePassKindEnum::Paid;
  std::string ShopPassKey;
  int SectionKey = 0;
  std::string ClaimDateTime;  // device clock, "yyyy-MM-dd HH:mm:ss"
  RECORD_FIELDS(GamePassKindType, ShopPassKey, SectionKey, ClaimDateTime)
};

// Saved as a number: add new values at the end.
NAMED_ENUM(ShopTargetEnum, None, Stage, Level, Class)

// An offer that has started.
struct PurchaseShopTargetRecordData {
  std::string TargetKey;
  ShopTargetEnum TargetType = ShopTargetEnum::None;
  DateTime StartDateTime;
  RECORD_FIELDS(TargetKey, TargetType, StartDateTime)
};

// A running offer and the time it has left. Not saved.
struct ShopTargetCountRowData {
  std::string TargetKey;
  ShopTargetEnum TargetType = ShopTargetEnum::None;
  float RemainSeconds = 0;
};
struct ShopContainer {
  std::vector<ShopTargetCountRowData> ShopTargetCountList;
};

}  // namespace Tessera
