#include "social/snapshots/avatar_profile.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "companions/skins/skin_data.h"
#include "core/managers/data_manager.h"
#include "core/text/language_system.h"
#include "engine/json.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "items/gear/equipment.h"
#include "services/server_records.h"

namespace Tessera {

namespace {

struct AvatarSave {
  RoutineHandle waiting;
};

Routine SaveLook() {
  constexpr double kPause = 60;
  co_await Seconds(kPause);
  const auto& profile = RunData<PlayfabContainer>().LoginResultUse.PlayerProfile;
  const std::string text = ServerAvatarDataSaveSystem::GetTextWithPresentLook(GetAvatarText(profile));
  if (!text.empty()) PlayFab().UpdateAvatarUrl(text);
}

}  // namespace

std::string GetAvatarText(const std::optional<PlayerProfileModel>& profile) {
  return profile ? profile->AvatarUrl.value_or("") : "";
}

void ServerAvatarDataSaveSystem::OnSaveWait() {
  RoutineHandle& waiting = RunData<AvatarSave>().waiting;
  if (!waiting.IsRunning()) RestartRoutine(waiting, SaveLook());
}

AvatarUrlContainer ServerAvatarDataSaveSystem::GetJsonToStruct(std::string_view json) {
  AvatarUrlContainer looks;
  if (!FromJson(std::string(json), looks)) return {};
  std::erase_if(looks.L, [](const auto& row) { return row.size() < AvatarUrlContainer::Count; });
  return looks;
}

std::string ServerAvatarDataSaveSystem::GetTextWithPresentLook(std::string_view text) {
  const int server = DataManager::GetInstance().UseServerNo;
  const std::vector<int> look{server, SkinInfoDataSystem::GetEquipSkinIndexNo(),
                              ItemEquipmentSystem::GetEquipWeaponIndexNo(),
                              GetData::PlayerTitleData()->RankTier};
  AvatarUrlContainer looks;
  // A text with item keys is in an old format, and is replaced by a new text.
  const bool isNew = IsBlank(text) || text.find("Item") != text.npos;
  if (!isNew && !FromJson(std::string(text), looks)) return "";
  const auto own =
      std::ranges::find_if(looks.L, [=](const auto& row) { return !row.empty() && row.front() == server; });
  own == looks.L.end() ? looks.L.push_back(look) : void(*own = look);
  return ToJson(looks);
}

}  // namespace Tessera
