// The name under which others see the player, and the words that nobody may use.
#pragma once

#include <string>

namespace Tessera {

class NicknameSystem {
 public:
  // Takes the name that the back end knows into the account's document.
  void OnGetServerDisplayNickname();
};

class StringFilterSystem {
 public:
  void SetFilterList();
  bool IsStringFilterPassTrue(const std::string& compareString) const;
};

}  // namespace Tessera
