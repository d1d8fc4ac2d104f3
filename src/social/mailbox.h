// The mails that the game itself sends to the player, kept with the player's document.
#pragma once

#include <string>

namespace Tessera {

class PostboxLocalSystem {
 public:
  // Binds the loaded player's mails.
  void OnInitScene();
  // Adds a mail that brings a reward pack and lasts so many days.
  void OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey, int durationDay);
};

// Mails with a date from which everybody gets them.
class PostboxPushSystem {
 public:
  void OnOverSizeClearPushClaimList();
  void OnLoadPushToLocalPostbox();
};

// Mails that the back end sends to everybody, and those for one player alone.
class FirestorePostboxSystem {
 public:
  void OnSetListen() {}
};
class ServerPrivatePostboxSystem {
 public:
  void OnStartRead() {}
};

}  // namespace Tessera
