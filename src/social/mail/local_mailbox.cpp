#include "social/mail/local_mailbox.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "items/item_packs.h"
#include "items/item_table.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

namespace {

constexpr int kDaysOfGoods = 90, kDaysOfPrivateMail = 30;

// Mails use the server's time. If they used a wrong device clock, they could expire unread.
std::string ServerDateAfter(int days) {
  return GetDateTime::GetServerTime().AddDays(days).ToDateTimeText();
}

PostboxPostRowData NewMail(PostboxOriginEnum origin, std::string title, std::string endDateTime) {
  PostboxPostRowData mail;
  mail.No = PostboxLocalSystem::GetLocalPostboxMax();
  mail.Titles = {std::move(title)};
  mail.Languages = {RunData<GetDataRealTime>().LanguageUse};
  mail.StartDateTime = ServerDateAfter(0);
  mail.EndDateTime = std::move(endDateTime);
  mail.Origin = EnumName(origin);
  return mail;
}

void Send(PostboxPostRowData mail) {
  AddMail(PostboxLocalSystem::GetPostList(), std::move(mail));
}

// Extends expired mails that contain goods of the shop, because a costume that was paid for can't be bought
// again.
void KeepGoods() {
  for (PostboxPostRowData& mail : PostboxLocalSystem::GetPostList())
    if (!mail.ShopKey.empty() && !IsOpen(mail)) mail.EndDateTime = ServerDateAfter(kDaysOfGoods);
}

bool IsPack(const std::string& packKey) {
  return ItemSTO::GetInstance().ItemPackDic.Has(packKey);
}

// --- The items in each kind of mail; nullopt if the game doesn't know them

std::optional<ItemList> OnClaimPurchaseShopItemFromPost(const PostboxPostRowData& mail) {
  const ShopPackageInfo* goods = PurchaseDataInfoSystem::GetShopInfo(mail.ShopKey);
  if (!goods) return std::nullopt;
  if (!IsPack(goods->Product_Pack_Key)) {
    CustomLog::ErrorStop("OnClaimPurchaseShopItemFromPost ItemList Fault : " + goods->Product_Pack_Key);
    return std::nullopt;
  }
  return PurchaseDataInfoSystem::GetGoods(*goods);
}

// If the pack no longer exists, this function and the next one return an empty list, not nullopt, so that the
// mail is removed. Such mails contain gifts and rewards, not goods of the shop.
std::optional<ItemList> OnClaimItemPackageFromPost(const PostboxPostRowData& mail) {
  if (!IsPack(mail.ItemPackageKey))
    CustomLog::ErrorStop("PostBox Local Item Insert Failed : " + std::to_string(mail.No));
  return ItemPackSystem::GetItemPackList(mail.ItemPackageKey);
}
std::optional<ItemList> OnClaimItemPackFromPost(const PostboxPostRowData& mail) {
  return ItemPackSystem::GetItemPackList(mail.ItemPackKey);
}

std::optional<ItemList> OnClaimPrivateFromPost(const PostboxPostRowData& mail) {
  ItemList items = ItemsIn(mail);
  return AreKnown(items) ? std::optional(std::move(items)) : std::nullopt;
}

struct Kind {
  PostboxOriginEnum origin;
  std::optional<ItemList> (*open)(const PostboxPostRowData&);
  void (ServerEventLogSystem::*log)(const PostboxPostRowData&);
};
constexpr Kind kKinds[] = {{PostboxOriginEnum::Shop, OnClaimPurchaseShopItemFromPost,
                            &ServerEventLogSystem::OnLocalPostBoxGetShopItemLog},
                           {PostboxOriginEnum::ItemPackage, OnClaimItemPackageFromPost,
                            &ServerEventLogSystem::OnLocalPostBoxGetPackItemLog},
                           {PostboxOriginEnum::ItemPack, OnClaimItemPackFromPost,
                            &ServerEventLogSystem::OnLocalPostBoxGetPackItemLog},
                           {PostboxOriginEnum::PrivatePostBox, OnClaimPrivateFromPost,
                            &ServerEventLogSystem::OnLocalPostBoxGetPrivatePostLog}};

}  // namespace

MailList& PostboxLocalSystem::GetPostList() {
  auto& mails = GetData::PlayerTitleData()->LocalPostboxUseList;
  if (!mails) mails.emplace();
  return *mails;
}

void PostboxLocalSystem::OnInitScene() {
  KeepGoods();
  RemoveOldMails(GetPostList());
}

int PostboxLocalSystem::GetLocalPostboxMax() {
  int last = 0;
  for (const PostboxPostRowData& mail : GetPostList()) last = std::max(last, mail.No);
  return last + 1;
}

std::vector<const PostboxPostRowData*> PostboxLocalSystem::GetPostListByCheckEndDate() {
  KeepGoods();
  return OpenMails(GetPostList());
}

// --- Sending

void PostboxLocalSystem::OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey,
                                                int durationDay) {
  OnAddPackageItemToPost(languageKey, packageKey, ServerDateAfter(durationDay));
}

void PostboxLocalSystem::OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey,
                                                const std::string& endDateTime) {
  PostboxPostRowData mail = NewMail(PostboxOriginEnum::ItemPackage, GetWord::Key(languageKey), endDateTime);
  mail.ItemPackageKey = packageKey;
  Send(std::move(mail));
}

void PostboxLocalSystem::OnAddPackItemToPost(const std::string& titleLanguageKey, const std::string& packKey,
                                             int durationDay) {
  PostboxPostRowData mail =
      NewMail(PostboxOriginEnum::ItemPack, GetWord::Key(titleLanguageKey), ServerDateAfter(durationDay));
  mail.ItemPackKey = packKey;
  Send(std::move(mail));
}

void PostboxLocalSystem::OnAddPurchaseShopItemToPost(const std::string& shopKey) {
  const ShopPackageInfo* goods = PurchaseDataInfoSystem::GetShopInfo(shopKey);
  if (!goods) return;
  PostboxPostRowData mail = NewMail(
      PostboxOriginEnum::Shop,
      GetWord::Key("Lang_Postbox_Local_System_Purchase_Title", {GetWord::Key(goods->Title_Language_Key)}),
      ServerDateAfter(kDaysOfGoods));
  mail.ShopKey = shopKey;
  Send(std::move(mail));
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
}

void PostboxLocalSystem::OnAddPrivateItemToPost(const std::string& title, const ItemList& itemList) {
  PostboxPostRowData mail =
      NewMail(PostboxOriginEnum::PrivatePostBox, title, ServerDateAfter(kDaysOfPrivateMail));
  for (const ItemInventoryData& item : itemList) {
    mail.ItemKeys.push_back(item.ItemKey);
    mail.ItemAmounts.push_back(item.Amount);
  }
  Send(std::move(mail));
}

// --- Claiming

std::optional<ItemList> PostboxLocalSystem::OnClaim(int postNo) {
  const PostboxPostRowData* found = FindMail(GetPostList(), postNo);
  if (!found) {
    CustomLog::ErrorStop("Empty Shop Post");
    return ItemList();
  }
  const PostboxPostRowData mail = *found;
  const auto* kind =
      std::ranges::find(kKinds, mail.Origin, [](const Kind& each) { return EnumName(each.origin); });
  if (kind == std::end(kKinds)) return std::nullopt;
  std::optional<ItemList> items = kind->open(mail);
  if (!items) return std::nullopt;
  RemoveMail(GetPostList(), postNo);
  GiveSentItems(*items);
  (ServerManager::GetInstance().EventLogSys.*kind->log)(mail);
  return items;
}

}  // namespace Tessera
