// Mails that the game itself sends to the player, for example with bought goods, and the operators' mails to
// him alone. They stay in his document until he claims them or they expire. Those with a ShopKey
// contain goods of the shop and never expire.
#pragma once

#include <optional>
#include <string>

#include "social/mail/mail_list.h"

namespace Tessera {

namespace PostboxLocalSystem {
void OnInitScene();

// Titles are text keys. They are translated when the mail is sent.
void OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey, int durationDay);
void OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey,
                            const std::string& endDateTime);
void OnAddPackItemToPost(const std::string& titleLanguageKey, const std::string& packKey, int durationDay);
// Sends goods of the shop, and saves at once.
void OnAddPurchaseShopItemToPost(const std::string& shopKey);
// `title` is the text itself, not a key.
void OnAddPrivateItemToPost(const std::string& title, const ItemList& itemList);
// The number of the next mail.
int GetLocalPostboxMax();

MailList& GetPostList();
// Returns the mails that haven't expired. Before that, prolongs expired mails that contain goods of the shop.
std::vector<const PostboxPostRowData*> GetPostListByCheckEndDate();
// Removes the mail, gives its items and returns them. If the mail contains shop goods or single items
// that this version of the game doesn't know, keeps the mail and returns nullopt.
std::optional<ItemList> OnClaim(int postNo);
}  // namespace PostboxLocalSystem

}  // namespace Tessera
