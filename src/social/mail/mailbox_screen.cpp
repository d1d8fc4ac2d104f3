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
#include "quests/new_icons.h"
#include "shop/ad_rewards.h"
#include "shop/purchases/purchase_records.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/server_mail.h"
#include "social/mail/table_mails.h"

namespace Tessera {

using Sender = PostBoxListSlotUIEntity::Sender;

// --- News of mails

void TellOfNewMail() {
  AlarmManager::GetInstance().NewIconAreaSys.OnShow(NewIconObjectEnum::MainIconPostBox);
  PostBoxUIManager* mailbox = FindScreen<PostBoxUIManager>();
  if (mailbox && mailbox->IsOpenUI()) mailbox->OnRefreshUI();
}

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
  ShowContents(mail, isAd);
}

// One thing shows itself. Several lie below their parcel, which looks as on its shelf if it was bought.
void PostBoxListSlotUIEntity::ShowContents(const PostboxPostRowData& mail, bool isAd) {
  const ShopPackageInfo* bundle =
      IsBlank(mail.ShopKey) ? nullptr : PurchaseDataInfoSystem::GetShopInfo(mail.ShopKey);
  ItemList items = bundle ? PurchaseDataInfoSystem::GetGoods(*bundle) : ItemsIn(mail);
  if (items.empty())
    items = ItemPackSystem::GetItemPackOriginList(IsBlank(mail.ItemPackKey) ? mail.ItemPackageKey
                                                                            : mail.ItemPackKey);
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(items);
  if (!AreKnown(items)) items.clear();

  Image &icon = ImageUIic[ImageEnum::Set_Item_Icon], &ground = ImageUIic[ImageEnum::Set_Item_Ground];
  std::string amount;
  std::vector<ShownThing> things;
  if (items.size() == 1) {
    amount = GetWord::ShortNumber(double(items.front().Amount));
    ShowItemLook(items.front().ItemKey, icon, ground);
  } else {
    const bool isOnShelf = bundle && !bundle->Title_Icon_Address.empty();
    icon.Set(isOnShelf ? bundle->Title_Icon_Address : SettingSTO::GetInstance().PostboxShopProductIconPath);
    ground.Set(isOnShelf ? "Slot/Grade_4" : "Slot/Grade_0");
    things = ThingsOf(items);
    for (ShownThing& thing : things) thing.name.clear();
  }
  TextUIDic[TextEnum::Set_Item_Amount].Set(amount);
  goods_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Goods], things,
              [](MessageThingSlotUIEntity& slot, const ShownThing& thing) { slot.Show(thing); });
  if (!isAd) return;
  ImageUIic[ImageEnum::Set_Ad_Reward_Icon].Set(icon.Get());
  TextUIDic[TextEnum::Set_Ad_Reward_Amount].Set(amount);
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
    slot.ButtonUIDic[Buttons::Button_Ad].OnClick.Add([this, &slot] { OnAdClaimButtonClick(slot.PostKey); });
  };
}

void PostBoxUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  OnRefreshUI();
  ShowScreen(*this);
}

void PostBoxUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  HideScreen(*this);
}

void PostBoxUIManager::OnRefreshUI() {
  const MailList ads = PostAdSystem::GetAdPostListByCheckEndDate();
  std::vector<std::pair<const PostboxPostRowData*, Sender>> rows;
  for (const auto& mail : ads) rows.emplace_back(&mail, Sender::Advertisement);
  for (const auto* mail : PostboxLocalSystem::GetPostListByCheckEndDate())
    rows.emplace_back(mail, Sender::Game);
  for (const auto* mail : PostboxSystem::GetPostListByCheckEndDate())
    rows.emplace_back(mail, Sender::Operator);
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Post_List], rows,
              [](PostBoxListSlotUIEntity& slot, const auto& row) { slot.Show(*row.first, row.second); });

  ButtonUIDic[ButtonEnum::Button_All_Claim].SetInteractable(rows.size() > ads.size());
  GetObjectUIDic[GetObjectEnum::Get_Empty].SetActive(rows.empty());
  TextUIDic[TextEnum::Set_Lang_Post_Box_UI_Alert].Set(
      GetWord::Key(!FirestorePostboxSystem::IsFetching() ? "Lang_Post_Box_UI_Alert"
                   : FirestorePostboxSystem::HasFailed() ? "Lang_Post_Box_UI_Alert_Offline"
                                                         : "Lang_Post_Box_UI_Alert_Loading"));
}

// --- Claiming

void PostBoxUIManager::OnClaimButtonClick(const PostBoxListSlotUIEntity& slot) {
  OnClaimed(slot.PostSender == Sender::Operator ? PostboxSystem::ClaimToClear(slot.PostNo)
                                                : PostboxLocalSystem::OnClaim(slot.PostNo));
}

void PostBoxUIManager::OnClaimed(std::optional<ItemList> items) {
  if (!items) return Alert::FlowNotice::Key("Lang_Post_Box_UI_Alert_Needs_Update");
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  SoundManager::GetInstance().PlaySys.OnUISoundPlay("Sound_Item_Upgrade");
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(*items);
  Alert::ItemGet::ToastList(*items);
  OnRefreshUI();
}

void PostBoxUIManager::OnAdClaimButtonClick(const std::string& postKey) {
  if (PostAdSystem::IsClaimed(postKey)) return;
  AdManager::OnShowAd([this, postKey] { OnAdShowThenClaimComplete(postKey); });
}

void PostBoxUIManager::OnAdShowThenClaimComplete(const std::string& postKey) {
  if (std::optional<ItemList> items = PostAdSystem::OnClaim(postKey)) OnClaimed(std::move(items));
}

void PostBoxUIManager::OnAllClaim() {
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
  kept > 0 ? OnRefreshUI() : OnCloseUI();
}

}  // namespace Tessera
