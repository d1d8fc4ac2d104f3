// The screen of the exchange event, Marco's stall: its offers, and the amount of goods that the player has.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class ExchangeItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ExchangeItemSlotUI";
  WIDGETS(ButtonEnum, Button_Exchange)
  WIDGETS(TextEnum, Set_Reward_Item_Name, Set_Reward_Item_Amount, Set_Need_Item_Amount, Set_Limit)
  WIDGETS(ImageEnum, Set_Reward_Ground, Set_Reward_Item_Icon, Set_Need_Item_Icon)

  void Show(std::string_view exchangeKey);
  // Updates how often the player can still use the offer.
  void OnRefreshUI();

  std::string ExchangeKey;
};

class ExchangeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ExchangeUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide)
  WIDGETS(TextEnum, Set_Event_Title, Set_Lang_Exchange_UI_Motto, Set_Remain_Time, Set_Need_Item_Amount)
  WIDGETS(ImageEnum, Set_Banner, Set_Need_Item_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_List)

  void OnInit();
  // Opens only if an event is running.
  void OnOpenUI();
  void OnCloseUI();
  void OnNewDay();
  void OnExchangeButtonClick(const std::string& exchangeKey);

  SlotList<ExchangeItemSlotUIEntity> ExchangeSlotList;

 private:
  void SetHeader();
  Routine FollowGoods();

  RoutineHandle goods_;
};

}  // namespace Tessera
