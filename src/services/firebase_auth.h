// Signs a player in, as a guest or with a provider such as Facebook. The provider first confirms who the
// player is and answers with a credential (AuthenticateLocalPlayer). The credential then signs in the user
// that it belongs to (SignInWithCredential), or is linked to the signed-in user (LinkWithCredential).
#pragma once

#include <optional>
#include <string>

#include "services/answer.h"

namespace Tessera {

class ServiceLink;

enum class AuthProvider { PlayGames, Facebook, GameCenter, Apple };

struct AuthCredential {
  AuthProvider Provider = AuthProvider::PlayGames;
  std::string Token;  // valid for one use within an hour
};

class FirebaseAuthClient {
 public:
  explicit FirebaseAuthClient(ServiceLink& link) : link_(link) {}

  // Opens the provider's own sign-in window. The local services have no window and confirm
  // OnlineServicesOptions::identity at once. NoRecord means that the player cancelled.
  void AuthenticateLocalPlayer(AuthProvider provider, OnAnswer<AuthCredential> done);

  // The next three requests answer with the user's id. SignInAnonymously signs in the last user of this
  // device or, if there is none, a new user without a provider.
  void SignInAnonymously(OnAnswer<std::string> done);
  void SignInWithCredential(AuthCredential credential, OnAnswer<std::string> done);
  // Links the credential to the signed-in user, whose id stays the same. Fails if the credential belongs to
  // another user.
  void LinkWithCredential(AuthCredential credential, OnAnswer<std::string> done);

 private:
  ServiceLink& link_;
};

// The running game's client.
FirebaseAuthClient& FirebaseAuth();

}  // namespace Tessera
