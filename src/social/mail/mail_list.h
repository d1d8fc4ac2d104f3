// Functions for all kinds of mails. A mail is removed in the same frame in which its items are added to the
// inventory, so no save can lose or double them.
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
// Whether the mail can be claimed now. A mail that seems expired because of a wrong clock returns once the
// clock is right.
bool IsOpen(const PostboxPostRowData& mail);
std::vector<const PostboxPostRowData*> OpenMails(const MailList& mails);
void RemoveOldMails(MailList& mails);  // those that expired more than seven days of play ago
void AddMail(MailList& mails, PostboxPostRowData mail);
// Returns the title in the player's language, or else the first title. If this title is blank, returns
// "No Title".
std::string TitleOf(const PostboxPostRowData& mail);
// The items that the mail itself lists. Packs and goods of the shop are looked up by their keys instead.
ItemList ItemsIn(const PostboxPostRowData& mail);
// Parses a whole number sent by the services. Returns 0 if it is invalid.
int64_t ParseWholeNumber(std::string_view text);
// Whether this version of the game knows all items. A mail with a newer item waits for the update.
bool AreKnown(const ItemList& items);

// Adds items to the inventory, for example from a mail, a coupon or the shop. Then updates the player's
// stats, and applies the advertisement pass if he has one.
void GiveSentItems(const ItemList& items);

}  // namespace Tessera
