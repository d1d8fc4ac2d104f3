#include "social/mailbox.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/text/get_word.h"

namespace Tessera {

namespace {

// The player's list of mails, made when he gets his first.
auto& Mails() {
  auto& mails = GetData::PlayerTitleData()->LocalPostboxUseList;
  if (!mails) mails.emplace();
  return *mails;
}

}  // namespace

void PostboxLocalSystem::OnInitScene() {
  Mails();
}

int PostboxLocalSystem::GetLocalPostboxMax() {
  int last = 0;
  for (const PostboxPostRowData& mail : Mails()) last = std::max(last, mail.No);
  return last + 1;
}

void PostboxLocalSystem::OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey,
                                                int durationDay) {
  PostboxPostRowData mail;
  mail.No = GetLocalPostboxMax();
  mail.Titles = {GetWord::Key(languageKey)};
  mail.Languages = {GetDataRealTime::LanguageUse};
  mail.StartDateTime = GetDateTime::Utc();
  mail.EndDateTime = GetDateTime::UtcToDays(durationDay);
  mail.Origin = EnumName(PostboxOriginEnum::ItemPackage);
  mail.ItemPackageKey = packageKey;
  Mails().push_back(std::move(mail));
}

void PostboxPushSystem::OnOverSizeClearPushClaimList() {}
void PostboxPushSystem::OnLoadPushToLocalPostbox() {}

}  // namespace Tessera
