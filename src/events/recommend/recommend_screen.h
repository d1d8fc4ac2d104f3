// The list of recommended games. The install button opens a game's store page, and its reward is paid when
// the player returns to this game. The settings show a button for this list once the table contains a game.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct GameRecommendInfo;

namespace GameRecommendCheckSystem {
bool IsClaimed(std::string_view recommendKey);
}  // namespace GameRecommendCheckSystem

class GameRecommendSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GameRecommendSlotUI";
  WIDGETS(ButtonEnum, Button_Play, Button_Install)
  WIDGETS(TextEnum, Set_Ranking, Set_Name, Set_Explain, Set_Reward_Name, Set_Reward_Amount_Or_Coupon,
          Set_Lang_Game_Recommend_UI_Button_Install, Set_Lang_Game_Recommend_UI_Button_Play)
  WIDGETS(ImageEnum, Set_Icon, Set_Reward_Item_Icon)
  WIDGETS(GetObjectEnum, Get_Reward_Panel)

  void Show(const std::string& recommendKey, const GameRecommendInfo& info);

  std::string RecommendKey;

 private:
  void ShowReward(const GameRecommendInfo& info);
};

class GameRecommendUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GameRecommendUI";
  WIDGETS(ButtonEnum, Button_Close, BlackWall)
  WIDGETS(TextEnum, Set_Lang_Game_Recommend_UI_Title)
  WIDGETS(SlotContentEnum, Slot_Content_List)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  // Opens the game's store page. The reward is paid when the player returns. If he has opened several pages
  // by then, only the last one pays.
  void OnInstall(const std::string& recommendKey);
  void OnPlay(const std::string& recommendKey);
  void OnSetRewardAndClaimed(const std::string& recommendKey);

  SlotList<GameRecommendSlotUIEntity> RecommendSlotList;

 private:
  void OnRefreshUI();
};

}  // namespace Tessera
