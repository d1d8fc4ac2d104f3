#include "social/mail/mailbox_screen.h"

#include <algorithm>
#include <iterator>
#include <ranges>

#include "account/save_load_manager.h"
#include "account/title/server_time.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "core/text/language_system.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "items/reward_lists.h"
#include "quests/quest_tracker.h"
#include "shop/ad_rewards.h"
#include "shop/purchases/purchase_records.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/server_mail.h"
#include "social/mail/table_mails.h"

namespace Tessera {

using Sender = PostBoxListSlotUIEntity::Sender;

// --- A mail

void PostBoxListSlotUIEntity::Show(const PostboxPostRowData& mail, Sender sender) {
  PostSender = sender;
  PostNo = mail.No;
  PostKey = mail.PostKey;
  TextUIDic[TextEnum::Set_Subject].Set(TitleOf(mail));
  TextUIDic[TextEnum::Set_Expiration_Date].Set(
      GetWord::Key("Lang_Postbox_UI_Slot_S_End_Date", {GetDateTime::UTCStrToLocalStr(mail.EndDateTime)}));
  const bool isAd = sender == Sender::Advertisement;
  ButtonUIDic[ButtonEnum::Button_Ad].Object().SetActive(isAd);
  ButtonUIDic[ButtonEnum::Button_Claim].Object().SetActive(!isAd);
  ShowContents(mail);
}

// Mails of Sender::Game show a wrapped gift, with their items below. Other mails show their first item
// instead of the gift, with the remaining items below, unless the game doesn't know their items.
void PostBoxListSlotUIEntity::ShowContents(const PostboxPostRowData& mail) {
  const ShopPackageInfo* bundle =
      IsBlank(mail.ShopKey) ? nullptr : PurchaseDataInfoSystem::GetShopInfo(mail.ShopKey);
  ItemList items = bundle ? PurchaseDataInfoSystem::GetGoods(*bundle) : ItemsIn(mail);
  if (items.empty())
    items = ItemPackSystem::GetItemPackOriginList(IsBlank(mail.ItemPackKey) ? mail.ItemPackageKey
                                                                            : mail.ItemPackKey);
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(items);
  if (!AreKnown(items)) items.clear();
  items = ItemInventoryDataListMergeSystem::GetMergeToUniqueList(items);

  Image &icon = ImageUIic[ImageEnum::Set_Item_Icon], &ground = ImageUIic[ImageEnum::Set_Item_Ground];
  std::vector<PopupItem> things = ThingsOf(items);
  std::string amount;
  if (PostSender == Sender::Game || items.empty()) {
    icon.Set(SettingSTO::GetInstance().PostboxShopProductIconPath);
    ground.Set("Slot/Grade_0");
  } else {
    ShowItemLook(items.front().ItemKey, icon, ground);
    amount = GetWord::ShortNumber(double(items.front().Amount));
    things.erase(things.begin());  // the icon already shows it
  }
  for (PopupItem& thing : things) thing.name.clear();
  goods_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Goods], things,
              [](MessageThingSlotUIEntity& slot, const PopupItem& thing) { slot.Show(thing); });
  TextUIDic[TextEnum::Set_Item_Amount].Set(amount);
  TextUIDic[TextEnum::Set_Ad_Reward_Amount].Set(amount);
  ImageUIic[ImageEnum::Set_Ad_Reward_Icon].Set(icon.Get());
}

// --- Opening and closing

void PostBoxUIManager::OnInit() {
  for (const ButtonEnum button : {ButtonEnum::BackWall, ButtonEnum::Button_Close})
    ButtonUIDic[button].OnClick.Add({this, &PostBoxUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_All_Claim].OnClick.Add({this, &PostBoxUIManager::OnAllClaim});
  SetKeyTexts(*this);
  slots_.OnMade = [this](PostBoxListSlotUIEntity& slot) {
    using Buttons = PostBoxListSlotUIEntity::ButtonEnum;
    SetKeyTexts(slot);
    slot.ButtonUIDic[Buttons::Button_Claim].OnClick.Add([this, &slot] { OnClaimButtonClick(slot); });
    slot.ButtonUIDic[Buttons::Button_Ad].OnClick.Add([this, &slot] { OnAdClaimButtonClick(slot); });
  };
}

void PostBoxUIManager::OnOpenUI() {
  QuestTracker::SetInTutorial(QuestConditionTargetEnum::Ui_Post);
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  const MailList ads = PostAdSystem::GetAdPostListByCheckEndDate();
  std::vector<std::pair<const PostboxPostRowData*, Sender>> rows;
  for (const auto& mail : ads) rows.emplace_back(&mail, Sender::Advertisement);
  for (const auto* mail : PostboxLocalSystem::GetPostListByCheckEndDate())
    rows.emplace_back(mail, Sender::Game);
  for (const auto* mail : PostboxSystem::GetPostListByCheckEndDate())
    rows.emplace_back(mail, Sender::Operator);
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Post_List], rows,
              [](PostBoxListSlotUIEntity& slot, const auto& row) { slot.Show(*row.first, row.second); });
  ShowWhetherEmpty();
  ShowScreen(*this);
}

void PostBoxUIManager::OnCloseUI() {
  HideScreen(*this);
}

void PostBoxUIManager::ShowWhetherEmpty() {
  bool isEmpty = true;
  for (size_t i = 0; i < slots_.Count(); ++i) isEmpty &= !slots_[i].Object().IsActiveSelf();
  ButtonUIDic[ButtonEnum::Button_All_Claim].SetInteractable(!isEmpty);
  GetObjectUIDic[GetObjectEnum::Get_Empty].SetActive(isEmpty);
}

// --- Claiming

void PostBoxUIManager::OnClaimButtonClick(PostBoxListSlotUIEntity& slot) {
  std::optional<ItemList> items = slot.PostSender == Sender::Operator
                                      ? PostboxSystem::ClaimToClear(slot.PostNo)
                                      : PostboxLocalSystem::OnClaim(slot.PostNo);
  if (!items) return Alert::FlowNotice::Key("Lang_Post_Box_UI_Alert_Needs_Update");
  slot.SetActive(false);
  ShowClaimed(std::move(*items));
}

void PostBoxUIManager::ShowClaimed(ItemList items) {
  ShowWhetherEmpty();
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  SoundManager::GetInstance().PlaySys.OnUISoundPlay("Sound_Item_Upgrade");
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(items);
  Alert::ItemGet::ToastList(items);
}

void PostBoxUIManager::OnAdClaimButtonClick(PostBoxListSlotUIEntity& slot) {
  if (PostAdSystem::IsClaimed(slot.PostKey)) return;
  AdManager::OnShowAd([this, &slot, postKey = slot.PostKey] {
    std::optional<ItemList> items = PostAdSystem::OnClaim(postKey);
    if (!items) return;
    if (slot.PostKey == postKey) slot.SetActive(false);  // the slot may show another mail by now
    ShowClaimed(std::move(*items));
  });
}

bool PostBoxUIManager::HasMail() const {
  for (size_t i = 0; i < slots_.Count(); ++i)
    if (slots_[i].IsActive() && slots_[i].PostSender != Sender::Advertisement) return true;
  return false;
}

void PostBoxUIManager::OnAllClaim() {
  if (!HasMail()) return;
  ItemList allItems;
  int claimed = 0, kept = 0;
  const auto claimAll = [&](const std::vector<const PostboxPostRowData*>& mails,
                            std::optional<ItemList> (*claim)(int postNo)) {
    for (const PostboxPostRowData* mail : std::views::reverse(mails)) {
      const std::optional<ItemList> items = claim(mail->No);
      ++(items ? claimed : kept);
      if (items) std::ranges::copy(*items, std::back_inserter(allItems));
    }
  };
  claimAll(PostboxLocalSystem::GetPostListByCheckEndDate(), PostboxLocalSystem::OnClaim);
  claimAll(PostboxSystem::GetPostListByCheckEndDate(), PostboxSystem::ClaimToClear);
  if (claimed > 0) SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  if (kept > 0)
    Alert::FlowNotice::Key("Lang_Post_Box_UI_Alert_Needs_Update");
  else if (claimed == 0)
    Alert::FlowNotice::Key("Lang_Post_Box_UI_Alert_Empty_Post");
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(allItems);
  if (!allItems.empty()) Alert::ItemGet::ToastPop(allItems);
  OnCloseUI();
}

}  // namespace Tessera
