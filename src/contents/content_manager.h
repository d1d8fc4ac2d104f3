// What there is to play beside the main stage.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

// There is no gold wheel to charge with spins.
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

  void OnInit() { IsDone = true; }

  SpinKingManager SpinKingMgr;
};

}  // namespace Tessera
