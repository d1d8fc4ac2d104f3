// Tells the back end which language the player reads.
#pragma once

namespace Tessera {

class ServerUserLanguageSetSystem {
 public:
  void OnSetProfileLanguage();
};

}  // namespace Tessera
