// The saved mails, and the saved lists of mails that were already received or claimed.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

NAMED_ENUM(PostboxOriginEnum, Server, Shop, ItemPackage, ItemPack, PrivatePostBox, MonthlyReward, Ad)

// Times are UTC, "yyyy-MM-dd HH:mm:ss".
struct PostboxPostRowData {
  int No = 0;                          // unique in its list
  std::vector<std::string> Titles;     // the same title in several languages, or only in one
  std::vector<std::string> Languages;  // the language of each title, such as "Korean"
  std::string StartDateTime;
  std::string EndDateTime;
  std::string Origin;  // a name of PostboxOriginEnum
  std::vector<std::string> ItemKeys;
  std::vector<int64_t> ItemAmounts;
  std::string ShopKey;
  std::string ItemPackageKey;
  std::string ItemPackKey;
  std::string PostKey;
  RECORD_FIELDS(No, Titles, Languages, StartDateTime, EndDateTime, Origin, ItemKeys, ItemAmounts, ShopKey,
                ItemPackageKey, ItemPackKey, PostKey)
};

struct PostPlayData {
  std::vector<std::string> PostAdClaimList;  // keys of the claimed advertisement mails
  // Ids of received mails that were sent to this player alone, as long as the back end lists those mails.
  std::vector<std::string> PrivatePostReceivedList;
  RECORD_FIELDS(PostAdClaimList, PrivatePostReceivedList)
};

}  // namespace Tessera
