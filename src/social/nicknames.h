// The player's public name, and the forbidden words.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

namespace NicknameSystem {
// Changing the nickname costs diamonds. A new player's first nickname is free.
bool IsEnoughChangeTicket();
void OnUseNicknameChangeTicket();

void SetNewNicknameToData(const std::string& nickname);
void SetNicknameChangeCountPlus();
bool IsSameNickname(std::string_view nickname);
// Copies the name from the back end into the account's document.
void OnGetServerDisplayNickname();
}  // namespace NicknameSystem

// Requests a name from the back end, where every name is unique.
namespace ServerNicknameChangeSystem {
// `failAction` gets an error code: ServiceErrors::kNameNotAvailable when another player has the name.
void OnSet(const std::string& name, std::function<void()> completeAction,
           std::function<void(int error)> failAction);
}  // namespace ServerNicknameChangeSystem

class StringFilterSystem {
 public:
  void SetFilterList();
  // Returns false if the text contains a forbidden word, in upper or lower case and even inside another word.
  bool IsStringFilterPassTrue(const std::string& compareString) const;

 private:
  std::vector<std::string> filterList_;
};

// Whether a name has only allowed characters: Latin letters without accents, Korean, Japanese and Chinese
// letters, digits, "-" and "_".
bool IsNicknameWritable(std::string_view name);

}  // namespace Tessera
