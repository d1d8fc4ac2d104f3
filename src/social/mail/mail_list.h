// What all mails have in common, whoever sent them. They lie in the player's document: what a mail carries
// leaves it and reaches his bag within one frame, so every save holds the one or the other.
#pragma once

#include <list>
#include <string>
#include <string_view>
#include <vector>

#include "items/item_records.h"
#include "social/mail/post_records.h"

namespace Tessera {

using MailList = std::list<PostboxPostRowData>;

PostboxPostRowData* FindMail(MailList& mails, int postNo);
void RemoveMail(MailList& mails, int postNo);
// Whether it can be claimed now. What a wrong clock takes for over is there again with the right one.
bool IsOpen(const PostboxPostRowData& mail);
std::vector<const PostboxPostRowData*> OpenMails(const MailList& mails);
void ForgetOldMails(MailList& mails);  // that were over long ago
void AddMail(MailList& mails, PostboxPostRowData mail);
// In the player's language if it was written in it.
std::string TitleOf(const PostboxPostRowData& mail);
// What the mail itself names; packs and goods of the shop are looked up by their own keys.
ItemList ItemsIn(const PostboxPostRowData& mail);
// An amount as the services write it; 0 when it can't be read.
int64_t WholeNumberIn(std::string_view text);
// Whether this version of the game has all of them. A mail with a newer thing waits for the update.
bool AreKnown(const ItemList& items);

// Puts what a mail or a coupon brought into the bag, with all that follows from it.
void GiveSentItems(const ItemList& items);

}  // namespace Tessera
