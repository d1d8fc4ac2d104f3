// Sign-in. A provider first proves who sits at the device (AuthenticateLocalPlayer), then its credential
// signs in the user that belongs to it, or is linked to the user already signed in.
#pragma once

#include <optional>
#include <string>

#include "services/answer.h"

namespace Tessera {

class ServiceLink;

enum class AuthProvider { PlayGames, Facebook, GameCenter, Apple };

struct AuthCredential {
  AuthProvider Provider = AuthProvider::PlayGames;
  std::string Token;  // good for one use, and for an hour
};

class FirebaseAuthClient {
 public:
  explicit FirebaseAuthClient(ServiceLink& link) : link_(link) {}

  // The provider's own window. On this device a local identity for each provider stands for it and agrees at
  // once; no record means that the player cancelled.
  void AuthenticateLocalPlayer(AuthProvider provider, OnAnswer<AuthCredential> done);

  // These answer with the user's id.
  // The user already on the device, or a new one without a name.
  void SignInAnonymously(OnAnswer<std::string> done);
  void SignInWithCredential(AuthCredential credential, OnAnswer<std::string> done);
  // The signed-in user keeps its id. Fails when the credential belongs to another user.
  void LinkWithCredential(AuthCredential credential, OnAnswer<std::string> done);

 private:
  ServiceLink& link_;
};

// Of the running game.
FirebaseAuthClient& FirebaseAuth();

}  // namespace Tessera
