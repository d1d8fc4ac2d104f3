// Tells the back end which language the player reads.
#pragma once

#include <string_view>

namespace Tessera {

class ServerUserLanguageSetSystem {
 public:
  void OnSetProfileLanguage();
  // Call when the player has chosen another language. `language` is its name, such as "Korean".
  void OnSetOtherLanguage(std::string_view language);
  // Both are false while the request runs. Exactly one is true once it has ended.
  bool IsComplete = false;
  bool IsFailed = false;
};

}  // namespace Tessera
