// The mailbox: first the mails that the player claims by watching an advertisement, then the game's own mails
// and the operators' mails to this player alone, then the operators' mails to all players. One button claims
// all mails that need no advertisement.
#pragma once

#include <string>

#include "core/screens/message_popups.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "items/item_records.h"

namespace Tessera {

struct PostboxPostRowData;

class PostBoxListSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PostBoxListSlotUI";
  WIDGETS(ButtonEnum, Button_Claim, Button_Ad)
  WIDGETS(TextEnum, Set_Subject, Set_Expiration_Date, Set_Item_Amount, Set_Lang_Default_UI_Claim,
          Set_Ad_Reward_Amount)
  WIDGETS(ImageEnum, Set_Item_Ground, Set_Item_Icon, Set_Ad_Reward_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_Goods)

  enum class Sender { Advertisement, Game, Operator };
  void Show(const PostboxPostRowData& mail, Sender sender);

  Sender PostSender = Sender::Game;
  int PostNo = 0;
  std::string PostKey;  // only for mails that need an advertisement

 private:
  void ShowContents(const PostboxPostRowData& mail);

  SlotList<MessageThingSlotUIEntity> goods_;
};

class PostBoxUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PostBoxUI";
  WIDGETS(ButtonEnum, BackWall, Button_Close, Button_All_Claim)
  WIDGETS(TextEnum, Set_Lang_Post_Box_UI_Title, Set_Lang_Post_Box_UI_Alert, Set_Lang_Post_Box_UI_Notice_Empty,
          Set_Lang_Post_Box_UI_Button_All_Claim)
  WIDGETS(SlotContentEnum, Slot_Content_Post_List)
  WIDGETS(GetObjectEnum, Get_Empty)

  void OnInit();
  // Shows only a notice while the device's clock is wrong.
  void OnOpenUI();
  void OnCloseUI();
  void OnAllClaim();

  const SlotList<PostBoxListSlotUIEntity>& Slots() const { return slots_; }

 private:
  void OnClaimButtonClick(PostBoxListSlotUIEntity& slot);
  void OnAdClaimButtonClick(PostBoxListSlotUIEntity& slot);
  void ShowWhetherEmpty();
  void ShowClaimed(ItemList items);
  // Whether any mail can be claimed without an advertisement.
  bool HasMail() const;

  SlotList<PostBoxListSlotUIEntity> slots_;
};

}  // namespace Tessera
