// Signs players in, as a guest or with a provider. A provider first confirms who the player is
// (AuthenticateLocalPlayer). Its credential then signs in the user that it belongs to, or is linked to the
// user already signed in.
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

  // Opens the provider's own sign-in window. The local services have no window and confirm a local identity
  // at once. NoRecord means that the player cancelled.
  void AuthenticateLocalPlayer(AuthProvider provider, OnAnswer<AuthCredential> done);

  // The next three requests answer with the user's id. This one signs in the last user of this device or, if
  // there is none, a user without a provider.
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
