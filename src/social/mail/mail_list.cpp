#include "social/mail/mail_list.h"

#include <algorithm>
#include <charconv>

#include "account/played_days.h"
#include "core/numbers/get_date_time.h"
#include "core/text/language_system.h"
#include "items/ad_pass.h"
#include "items/gear/equipment_changes.h"
#include "items/item_adding.h"
#include "items/item_table.h"
#include "quests/new_icons.h"
#include "stats/sources/equipment_stats.h"

namespace Tessera {

PostboxPostRowData* FindMail(MailList& mails, int postNo) {
  const auto mail = std::ranges::find(mails, postNo, &PostboxPostRowData::No);
  return mail == mails.end() ? nullptr : &*mail;
}

void RemoveMail(MailList& mails, int postNo) {
  std::erase_if(mails, [postNo](const PostboxPostRowData& mail) { return mail.No == postNo; });
}

bool IsOpen(const PostboxPostRowData& mail) {
  const std::optional<DateTime> end = DateTime::Parse(mail.EndDateTime);
  return end && *end >= GetDateTime::GetServerTime();
}

std::vector<const PostboxPostRowData*> OpenMails(const MailList& mails) {
  std::vector<const PostboxPostRowData*> open;
  for (const PostboxPostRowData& mail : mails)
    if (IsOpen(mail)) open.push_back(&mail);
  return open;
}

void RemoveOldMails(MailList& mails) {
  std::erase_if(mails, [](const PostboxPostRowData& mail) { return IsLongPast(mail.EndDateTime); });
}

void AddMail(MailList& mails, PostboxPostRowData mail) {
  mails.push_back(std::move(mail));
  AlarmManager::GetInstance().NewIconAreaSys.OnShow(NewIconObjectEnum::MainIconPostBox);
}

std::string TitleOf(const PostboxPostRowData& mail) {
  const std::string title = LanguageSystem::GetPostBoxTitle(mail.Titles, mail.Languages);
  return IsBlank(title) ? "No Title" : title;
}

ItemList ItemsIn(const PostboxPostRowData& mail) {
  ItemList items;
  for (size_t i = 0; i < std::min(mail.ItemKeys.size(), mail.ItemAmounts.size()); ++i)
    items.push_back({.ItemKey = mail.ItemKeys[i], .Amount = mail.ItemAmounts[i]});
  return items;
}

int64_t ParseWholeNumber(std::string_view text) {
  int64_t number = 0;
  const char* end = text.data() + text.size();
  const auto [rest, error] = std::from_chars(text.data(), end, number);
  return error == std::errc() && rest == end ? number : 0;
}

bool AreKnown(const ItemList& items) {
  return std::ranges::all_of(
      items, [](const ItemInventoryData& item) { return ItemSTO::GetInstance().Dic.Has(item.ItemKey); });
}

void GiveSentItems(const ItemList& items) {
  ItemToInventorySystem::OnAddItemListToInventory(items);
  StatGetItemToDicCalculationSystem::OnCalculationByGetItemList(items);
  EquipmentChangeSystem::OnReceived(items);
  ItemAdPassSystem::OnStartAdPassCheckAndSetRealtimeData();
  ItemAdPassSystem::OnCheckSetGuideQuest();
  ItemAdPassSystem::OnCheckSetAutoBuff();
}

}  // namespace Tessera
