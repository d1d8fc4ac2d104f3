// The pass whose holder gets what advertisements pay without watching them.
#pragma once

namespace Tessera {

class ItemAdPassSystem {
 public:
  bool IsHaveAdPass() const;
  // When play begins, and whenever a pass may have been bought.
  void OnStartAdPassCheckAndSetRealtimeData();
};

}  // namespace Tessera
