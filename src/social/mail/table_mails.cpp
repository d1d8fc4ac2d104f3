#include "social/mail/table_mails.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/post_records.h"

namespace Tessera {

namespace {

enum class Window { Unreadable, NotYet, Open, Over };

Window WindowOf(const PostboxPushInfo& mail) {
  const std::optional<DateTime> first = DateTime::Parse(mail.Publish_Date_Time);
  const std::optional<DateTime> last = DateTime::Parse(mail.End_Date_Time);
  if (!first || !last) return Window::Unreadable;
  if (GetDateTime::IsAfterTimeTure(*first)) return Window::NotYet;
  return GetDateTime::IsBeforeTimeTure(*last) ? Window::Over : Window::Open;
}

std::vector<std::string>& SentMails() {
  return *GetData::PlayerTitleData()->PostboxPushRecordList;
}

}  // namespace

void PostboxPushSystem::OnOverSizeClearPushClaimList() {
  std::erase_if(SentMails(), [](const std::string& key) {
    if (PostboxSTO::GetInstance().PostboxPushDic.Has(key)) return false;
    CustomLog::DevelopWarning("the record of a mail is gone with its row : " + key);
    return true;
  });
}

void PostboxPushSystem::OnLoadPushToLocalPostbox() {
  for (const auto& [key, mail] : PostboxSTO::GetInstance().PostboxPushDic) {
    if (std::ranges::find(SentMails(), key) != SentMails().end()) continue;
    const Window window = WindowOf(mail);
    if (window == Window::Unreadable)
      CustomLog::ErrorStop("Fault Date : " + (DateTime::Parse(mail.Publish_Date_Time)
                                                  ? mail.End_Date_Time
                                                  : mail.Publish_Date_Time));
    if (window != Window::Open) continue;  // checked again later: the clock may be wrong now
    PostboxLocalSystem::OnAddPackageItemToPost(mail.Title_Language_Key, mail.Reward_Item_Package_Key,
                                               mail.End_Date_Time);
    SentMails().push_back(key);
  }
}

const PostboxPushInfo* PostInfoSystem::GetAdInfo(std::string_view postKey) {
  return FindOrReport(PostboxSTO::GetInstance().PostboxAdDic, postKey, "GetAdInfo > Fault Key : ");
}

MailList PostAdSystem::GetAdPostListByCheckEndDate() {
  MailList mails;
  for (const auto& [key, row] : PostboxSTO::GetInstance().PostboxAdDic) {
    if (WindowOf(row) != Window::Open || IsClaimed(key)) continue;
    PostboxPostRowData mail;
    mail.No = int(mails.size());
    mail.Titles = {GetWord::Key(row.Title_Language_Key)};
    mail.Languages = {RunData<GetDataRealTime>().LanguageUse};
    mail.StartDateTime = row.Publish_Date_Time;
    mail.EndDateTime = row.End_Date_Time;
    mail.Origin = EnumName(PostboxOriginEnum::Ad);
    mail.ItemPackKey = row.Reward_Item_Package_Key;
    mail.PostKey = key;
    mails.push_back(std::move(mail));
  }
  return mails;
}

bool PostAdSystem::IsClaimed(std::string_view postKey) {
  const std::vector<std::string>& claimed = GetData::PlayerPostData()->PostAdClaimList;
  return std::ranges::find(claimed, postKey) != claimed.end();
}

std::optional<ItemList> PostAdSystem::OnClaim(std::string_view postKey) {
  const PostboxPushInfo* mail = IsClaimed(postKey) ? nullptr : PostInfoSystem::GetAdInfo(postKey);
  if (!mail) return std::nullopt;
  GetData::PlayerPostData()->PostAdClaimList.emplace_back(postKey);
  ItemList items = ItemPackSystem::GetItemPackList(mail->Reward_Item_Package_Key);
  ItemToInventorySystem::OnAddItemListToInventory(items);
  ServerManager::GetInstance().EventLogSys.OnAdPostClaim(postKey);
  return items;
}

}  // namespace Tessera
