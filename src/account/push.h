// The player's consent to push notifications.
#pragma once

namespace Tessera {

class PushSystem {
 public:
  void OnPushAgree();
  void OnPushDisagree();
  bool IsPushAgree() const;
};

}  // namespace Tessera
