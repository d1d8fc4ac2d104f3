// The mails that the game itself writes to the player: bought goods, gifts and season rewards reach him by
// them. They wait in his document until he claims them or their time is over.
#pragma once

#include <optional>
#include <string>

#include "social/mail/mail_list.h"

namespace Tessera {

namespace PostboxLocalSystem {
void OnInitScene();

// Titles are language keys, written in the language in use.
void OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey, int durationDay);
void OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey,
                            const std::string& endDateTime);
void OnAddPackItemToPost(const std::string& titleLanguageKey, const std::string& packKey, int durationDay);
// Goods of the shop. The mail is saved at once.
void OnAddPurchaseShopItemToPost(const std::string& shopKey);
// The title as it stands.
void OnAddPrivateItemToPost(const std::string& title, const ItemList& itemList);
// The number of the next mail.
int GetLocalPostboxMax();

MailList& GetPostList();
std::vector<const PostboxPostRowData*> GetPostListByCheckEndDate();  // without those whose time is over
// Takes the mail out and gives what it holds, which is returned. Nothing when the mail stays, because this
// version of the game doesn't know its goods.
std::optional<ItemList> OnClaim(int postNo);
}  // namespace PostboxLocalSystem

}  // namespace Tessera
