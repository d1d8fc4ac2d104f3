// The five ways to sign in: four providers, or as a guest. A guest account can be opened only from its own
// device until the player links it to a provider. Linking keeps the account and everything in it; only the
// sign-in changes.
#pragma once

#include "account/signin/sign_in.h"
#include "engine/routine.h"

namespace Tessera {

// Signs in with a provider at which the player has an account.
class UserFirebaseLoginSystem {
 public:
  explicit UserFirebaseLoginSystem(LoginEnum type) : type_(type) {}
  void OnStartLogin();
  // Links the signed-in guest to the provider instead of signing in.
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
// Called from the settings. Does nothing unless a guest is playing and the provider is offered for the game's
// app store.
void OnAccountConnectProcess(LoginEnum loginType);
void OnSuccessConnectCompleteProcess(LoginEnum loginType);
void OnConnectLoginCancelAndNotice(LoginConnectFailEnum reason);
}  // namespace UserGuestAccountConnectSystem

}  // namespace Tessera
