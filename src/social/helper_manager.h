// Other players' characters don't come to help: there are no calls for help to count.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class HelperRecordSystem {
 public:
  void OnCheckPointChargeAndSetDateTime() {}
};

class HelperManager : public Singleton<HelperManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  HelperRecordSystem RecordSys;
};

}  // namespace Tessera
