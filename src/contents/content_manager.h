// What there is to play beside the main stage.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

// Spins of the gold wheel come back with time.
class SpinKingPointChargeCheckSetSystem {
 public:
  void OnCheckAndSetPointAndSetLastChargeDateTime() {}
};

class SpinKingManager {
 public:
  SpinKingPointChargeCheckSetSystem PointChargeCheckSetSys;
};

class ContentManager : public Singleton<ContentManager> {
 public:
  bool IsDone = false;

  void OnInit();

  SpinKingManager SpinKingMgr;
};

}  // namespace Tessera
