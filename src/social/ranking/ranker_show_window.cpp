#include "social/ranking/ranker_show_window.h"

#include "companions/skins/avatar_looks.h"
#include "core/managers/data_manager.h"
#include "core/screens/key_texts.h"
#include "engine/scene_object.h"
#include "social/ranking/boards.h"
#include "social/snapshots/avatar_profile.h"

namespace Tessera {

namespace {

struct Step {
  RankerShowWindowUIManager::GetObjectEnum player;
  RankerShowWindowUIManager::TextEnum nickname;
};
constexpr Step kSteps[] = {{RankerShowWindowUIManager::GetObjectEnum::Get_Player_1,
                            RankerShowWindowUIManager::TextEnum::Set_Player_Nickname_1},
                           {RankerShowWindowUIManager::GetObjectEnum::Get_Player_2,
                            RankerShowWindowUIManager::TextEnum::Set_Player_Nickname_2},
                           {RankerShowWindowUIManager::GetObjectEnum::Get_Player_3,
                            RankerShowWindowUIManager::TextEnum::Set_Player_Nickname_3}};

}  // namespace

void RankerShowWindowUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Next].OnClick.Add({this, &RankerShowWindowUIManager::OnNextButtonClick});
}

void RankerShowWindowUIManager::OnOpenUI() {
  const auto& rankers = RankingListRecordSystem::GetList(LeaderboardEnum::Stage);
  if (rankers.empty()) return OnNextButtonClick();
  size_t place = 0;
  for (const auto& [player, nickname] : kSteps) {
    const PlayerLeaderboardEntry* ranker = place < rankers.size() ? &rankers[place] : nullptr;
    ++place;
    GetObjectUIDic[player].SetActive(ranker);
    TextLegacyUIDic[nickname].Set(ranker ? ranker->DisplayName.value_or("") : "");
    if (ranker)
      SkinAvatarProfileConvertSkinAndWeaponSystem::OnSetSkinToAvatarUI(GetObjectUIDic[player],
                                                                       GetAvatarText(ranker->Profile));
  }
  SetActive(true);
  StartRoutine(ContinueAfterTimeout(), *this);
}

void RankerShowWindowUIManager::OnCloseUI() {
  SetActive(false);
}

void RankerShowWindowUIManager::OnNextButtonClick() {
  DataManager::GetInstance().IsDoneRankerShowWindow = true;
}

Routine RankerShowWindowUIManager::ContinueAfterTimeout() {
  constexpr double kLongest = 10;
  co_await Seconds(kLongest);
  OnNextButtonClick();
}

}  // namespace Tessera
