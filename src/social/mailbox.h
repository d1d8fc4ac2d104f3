// Mails to the player. They are kept in his document with what they carry; the game has no screen yet that
// shows them.
#pragma once

#include <string>

namespace Tessera {

namespace PostboxLocalSystem {
void OnInitScene();
// A mail titled with the text of `languageKey` that holds a reward pack for so many days.
void OnAddPackageItemToPost(const std::string& languageKey, const std::string& packageKey, int durationDay);
// The number of the next mail.
int GetLocalPostboxMax();
}  // namespace PostboxLocalSystem

namespace PostboxPushSystem {
void OnOverSizeClearPushClaimList();
void OnLoadPushToLocalPostbox();
}  // namespace PostboxPushSystem

namespace FirestorePostboxSystem {
inline void OnSetListen() {}
}  // namespace FirestorePostboxSystem
namespace ServerPrivatePostboxSystem {
inline void OnStartRead() {}
}  // namespace ServerPrivatePostboxSystem

}  // namespace Tessera
