// The mails that stand in the table with their days: festival gifts, which come by themselves, and those that
// open for an advertisement.
#pragma once

#include <optional>
#include <string_view>

#include "social/mail/mail_list.h"
#include "social/mail/post_table.h"

namespace Tessera {

namespace PostboxPushSystem {
// Forgets the mails that the table no longer has.
void OnOverSizeClearPushClaimList();
// Sends what is due; each mail once.
void OnLoadPushToLocalPostbox();
}  // namespace PostboxPushSystem

namespace PostInfoSystem {
// Nothing and a report for an unknown key.
const PostboxPushInfo* GetAdInfo(std::string_view postKey);
}  // namespace PostInfoSystem

namespace PostAdSystem {
// Those open now that the player hasn't claimed. They live only in this list.
MailList GetAdPostListByCheckEndDate();
bool IsClaimed(std::string_view postKey);
// After the advertisement: gives what the mail holds. Nothing when it was claimed before.
std::optional<ItemList> OnClaim(std::string_view postKey);
}  // namespace PostAdSystem

}  // namespace Tessera
