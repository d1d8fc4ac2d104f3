// Mails from the operators, to everybody on a game server or to one player. Even if requests fail, none is
// lost or added twice to the player's document.
#pragma once

#include <optional>

#include "social/mail/mail_list.h"

namespace Tessera {

// Fetches the mails that the operators send to all players: first all that this player hasn't received yet,
// then each new one.
namespace FirestorePostboxSystem {
void OnSetListen();
}  // namespace FirestorePostboxSystem

// The mails to all players, without those that this player has already claimed.
namespace PostboxSystem {
MailList& GetPostList();
std::vector<const PostboxPostRowData*> GetPostListByCheckEndDate();  // without expired mails
// Removes the mail, gives its items and returns them. If this version of the game doesn't know the items,
// keeps the mail and returns nullopt.
std::optional<ItemList> ClaimToClear(int postNo);
}  // namespace PostboxSystem

// Receives mails to this player alone. Once received, they are stored with the game's own mails.
namespace ServerPrivatePostboxSystem {
void OnStartRead();
}  // namespace ServerPrivatePostboxSystem

}  // namespace Tessera
