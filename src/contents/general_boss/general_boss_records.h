// The player's month with the general boss.
#pragma once

#include "engine/record.h"

namespace Tessera {

struct GeneralBossRecordData {
  double MyBestRecord = 0;  // of the month
  int LastClearStepLevel = 0;
  int GeneralBossDealInsertDateInt = 202312;  // the record's month: year * 100 + month
  RECORD_FIELDS(MyBestRecord, LastClearStepLevel, GeneralBossDealInsertDateInt)
};

}  // namespace Tessera
