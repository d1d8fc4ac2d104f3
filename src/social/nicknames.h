// The name under which others see the player, and the words that nobody may use.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

namespace NicknameSystem {
// A name of the player's choice costs diamonds, except the first one.
bool IsEnoughChangeTicket();
void OnUseNicknameChangeTicket();

void SetNewNicknameToData(const std::string& nickname);
void SetNicknameChangeCountPlus();
bool IsSameNickname(std::string_view nickname);
// Takes the name that the back end knows into the account's document.
void OnGetServerDisplayNickname();
}  // namespace NicknameSystem

// Asks the back end for a name, which no two players share.
namespace ServerNicknameChangeSystem {
// `failAction` gets an error code: ServiceErrors::kNameNotAvailable when another player has the name.
void OnSet(const std::string& name, std::function<void()> completeAction,
           std::function<void(int error)> failAction);
}  // namespace ServerNicknameChangeSystem

class StringFilterSystem {
 public:
  void SetFilterList();
  // False for texts with a forbidden word, whatever its case and whatever stands around it.
  bool IsStringFilterPassTrue(const std::string& compareString) const;

 private:
  std::vector<std::string> filterList_;
};

// Whether a name has only letters that every player's device can show: Latin, Korean, Japanese and Chinese
// ones, digits, "-" and "_".
bool IsNicknameWritable(std::string_view name);

}  // namespace Tessera
