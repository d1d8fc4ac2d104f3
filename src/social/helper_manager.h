// Other players' characters who come to help.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

// Calls for help come back with time.
class HelperRecordSystem {
 public:
  void OnCheckPointChargeAndSetDateTime() {}
};

class HelperManager : public Singleton<HelperManager> {
 public:
  bool IsDone = false;

  void OnInit();

  HelperRecordSystem RecordSys;
};

}  // namespace Tessera
