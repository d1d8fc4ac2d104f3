// Mails to the player. They are kept in his document with what they carry; the game has no screen yet that
// shows them.
#pragma once

#include <string>

namespace Tessera {

class PostboxLocalSystem {
 public:
  void OnInitScene();
  // A mail titled with the text of `languageKey` that holds a reward pack for so many days.
  void OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey, int durationDay);
  // The number of the next mail.
  int GetLocalPostboxMax() const;
};

class PostboxPushSystem {
 public:
  void OnOverSizeClearPushClaimList();
  void OnLoadPushToLocalPostbox();
};

class FirestorePostboxSystem {
 public:
  void OnSetListen() {}
};
class ServerPrivatePostboxSystem {
 public:
  void OnStartRead() {}
};

}  // namespace Tessera
