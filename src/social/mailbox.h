// Where mails to the player are handed in. The game has no mail box: none of them is kept or shown.
#pragma once

#include <string>

namespace Tessera {

class PostboxLocalSystem {
 public:
  void OnInitScene();
  void OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey, int durationDay);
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
