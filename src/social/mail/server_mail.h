// Mails from the operators: to everybody on a game server, and to one player. Each is put into the player's
// document once, whatever fails on the way, and what couldn't be fetched is asked for again.
#pragma once

#include <optional>

#include "social/mail/mail_list.h"

namespace Tessera {

// Fetches the mails to everybody that this player doesn't have yet.
namespace FirestorePostboxSystem {
void OnSetListen();
}  // namespace FirestorePostboxSystem

// The mails to everybody that the player hasn't claimed.
namespace PostboxSystem {
MailList& GetPostList();
std::vector<const PostboxPostRowData*> GetPostListByCheckEndDate();  // without those whose time is over
// Takes the mail out and gives what it holds, which is returned. Nothing when the mail stays, because this
// version of the game doesn't know its items.
std::optional<ItemList> ClaimToClear(int postNo);
}  // namespace PostboxSystem

// Mails to this player alone. They go on as mails of the game itself.
namespace ServerPrivatePostboxSystem {
void OnStartRead();
}  // namespace ServerPrivatePostboxSystem

}  // namespace Tessera
