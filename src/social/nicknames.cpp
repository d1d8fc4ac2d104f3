#include "social/nicknames.h"

#include "account/documents/player_documents.h"
#include "account/server_records.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data.h"

namespace Tessera {

void NicknameSystem::OnGetServerDisplayNickname() {
  const auto& profile = DataManager::GetInstance().PlayfabContainerUse->LoginResultUse.PlayerProfile;
  const std::string name = profile ? profile->DisplayName.value_or("") : "";
  if (name.find_first_not_of(' ') != std::string::npos) GetData::UserInfo()->DisplayNickname = name;
}

void StringFilterSystem::SetFilterList() {}
bool StringFilterSystem::IsStringFilterPassTrue(const std::string&) const {
  return true;
}

}  // namespace Tessera
