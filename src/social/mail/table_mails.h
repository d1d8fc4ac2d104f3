// Mails from the table PostboxSTO that are available between two dates: festival gifts, which are sent
// automatically, and mails that the player claims by watching an advertisement.
#pragma once

#include <optional>
#include <string_view>

#include "social/mail/mail_list.h"
#include "social/mail/post_table.h"

namespace Tessera {

namespace PostboxPushSystem {
// Deletes the records of sent mails that are no longer in the table.
void OnOverSizeClearPushClaimList();
// Sends the mails that are due, each only once.
void OnLoadPushToLocalPostbox();
}  // namespace PostboxPushSystem

namespace PostInfoSystem {
// Returns nullptr and reports an error if the key is unknown.
const PostboxPushInfo* GetAdInfo(std::string_view postKey);
}  // namespace PostInfoSystem

namespace PostAdSystem {
// Makes a mail for each unclaimed row of PostboxAdDic that is available now. These mails aren't saved.
MailList GetAdPostListByCheckEndDate();
bool IsClaimed(std::string_view postKey);
// Call after the advertisement. Gives the mail's items and returns them; nullopt if already claimed.
std::optional<ItemList> OnClaim(std::string_view postKey);
}  // namespace PostAdSystem

}  // namespace Tessera
