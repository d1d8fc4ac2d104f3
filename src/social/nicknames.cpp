#include "social/nicknames.h"

#include <algorithm>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "core/data/setting_sto.h"
#include "core/text/language_system.h"
#include "engine/run_data.h"
#include "engine/utf8.h"
#include "items/item_holdings.h"
#include "services/playfab.h"
#include "services/server_records.h"
#include "social/nickname_table.h"

namespace Tessera {

// --- The account's name

bool NicknameSystem::IsEnoughChangeTicket() {
  return ItemGetInventorySystem::IsEnoughItem(SettingSTO::NickanmeChangeNeedItemKey,
                                              SettingSTO::NickanmeChangeNeedAmount);
}
void NicknameSystem::OnUseNicknameChangeTicket() {
  ItemUseInventorySystem::OnUseItemFromInventory(SettingSTO::NickanmeChangeNeedItemKey,
                                                 SettingSTO::NickanmeChangeNeedAmount);
}

void NicknameSystem::SetNewNicknameToData(const std::string& nickname) {
  GetData::UserInfo()->DisplayNickname = nickname;
}
void NicknameSystem::SetNicknameChangeCountPlus() {
  ++GetData::UserInfo()->NicknameChangeCount;
}
bool NicknameSystem::IsSameNickname(std::string_view nickname) {
  const std::string& current = GetData::UserInfo()->DisplayNickname;
  return !IsBlank(current) && current == nickname;
}

void NicknameSystem::OnGetServerDisplayNickname() {
  const auto& profile = RunData<PlayfabContainer>().LoginResultUse.PlayerProfile;
  const std::string name = profile ? profile->DisplayName.value_or("") : "";
  if (!IsBlank(name)) GetData::UserInfo()->DisplayNickname = name;
}

void ServerNicknameChangeSystem::OnSet(const std::string& name, std::function<void()> completeAction,
                                       std::function<void(int)> failAction) {
  PlayFab().UpdateUserTitleDisplayName(name, [=](const Answer<Accepted>& answer) {
    answer.IsDone() ? completeAction() : failAction(answer.error.Code);
  });
}

// --- Allowed names and texts

bool IsNicknameWritable(std::string_view name) {
  constexpr std::pair<char32_t, char32_t> kAllowed[] = {
      {U'a', U'z'},   {U'A', U'Z'},   {U'0', U'9'},   {U'-', U'-'},   {U'_', U'_'},
      {U'가', U'힣'}, {U'ㄱ', U'ㅎ'}, {U'ㅏ', U'ㅣ'},                                  // Korean
      {U'ぁ', U'ゔ'}, {U'ァ', U'ヴ'}, {U'ー', U'ー'}, {U'々', U'〆'}, {U'〤', U'〤'},  // Japanese
      {U'一', U'龥'},                                                                  // Chinese
  };
  return std::ranges::all_of(ToLetters(name), [&](char32_t character) {
    return std::ranges::any_of(
        kAllowed, [&](const auto& range) { return character >= range.first && character <= range.second; });
  });
}

void StringFilterSystem::SetFilterList() {
  filterList_.clear();
  for (const FilterRowData& row : StringFilterSTO::GetInstance().FilterList)
    filterList_.push_back(row.Filter);
}

bool StringFilterSystem::IsStringFilterPassTrue(const std::string& compareString) const {
  std::string text = compareString;
  std::ranges::transform(text, text.begin(), [](unsigned char letter) {
    return letter < 0x80 ? char(std::tolower(letter)) : char(letter);
  });
  return std::ranges::none_of(filterList_, [&](const std::string& word) {
    return !word.empty() && text.find(word) != std::string::npos;
  });
}

}  // namespace Tessera
