// The player's progress against the general boss this month.
#pragma once

#include "engine/record.h"

namespace Tessera {

struct GeneralBossRecordData {
  double MyBestRecord = 0;  // highest damage in one fight
  int LastClearStepLevel = 0;
  int GeneralBossDealInsertDateInt = 202312;  // the record's month: year * 100 + month
  RECORD_FIELDS(MyBestRecord, LastClearStepLevel, GeneralBossDealInsertDateInt)
};

}  // namespace Tessera
