// The five ways to prove who sits at the device. A guest is known to the device only, until the player links
// the account to one of the others: the account and everything in it stay, only the way in changes.
#pragma once

#include "account/signin/sign_in.h"
#include "engine/routine.h"

namespace Tessera {

// One of the providers with an account of the player's own.
class UserFirebaseLoginSystem {
 public:
  explicit UserFirebaseLoginSystem(LoginEnum type) : type_(type) {}
  void OnStartLogin();
  // Links the signed-in guest instead.
  void OnConnectLogin();

 private:
  LoginEnum type_;
};

class UserFirebaseLoginByGuestSystem {
 public:
  // Asks first whether the player really wants to play as a guest, unless the sign-in is automatic.
  void OnStartLogin(bool isAutoLogin);

 private:
  RoutineHandle asking_;
};

NAMED_ENUM(LoginConnectFailEnum, None, ConnectCancel, ConnectFailed)

namespace UserGuestAccountConnectSystem {
// From the settings. Does nothing unless a guest is playing and the market has the provider.
void OnAccountConnectProcess(LoginEnum loginType);
void OnSuccessConnectCompleteProcess(LoginEnum loginType);
void OnConnectLoginCancelAndNotice(LoginConnectFailEnum reason);
}  // namespace UserGuestAccountConnectSystem

}  // namespace Tessera
