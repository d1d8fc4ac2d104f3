// Small facts of the account: the game servers it has played on, whether it is a guest's, whether its name
// may be changed, and the id that the player gives to customer support.
#pragma once

#include <string>

namespace Tessera {

// Letters and digits that differ in every run, also where the game's own chance is seeded.
std::string RandomLetters(size_t count);

namespace UserInfoCheckSystem {
// Whether the account has played on the game server.
bool IsUseServer(int serverKey);
}  // namespace UserInfoCheckSystem

namespace UserInfoRecordSystem {
void OnSetPlayServer(int setServerNo);

void OnSetStartGuestUser();  // this run plays as a guest
void OnCheckSetGuestUser();  // so does the account, when its document is there
void OnSetClearGuest();      // the guest has linked the account
}  // namespace UserInfoRecordSystem

namespace UserNicknameBanSystem {
bool IsNicknameBan();
void OnCheckSetNicknameBan();
void OnCheckSetNicknameBanCancel();
}  // namespace UserNicknameBanSystem

namespace UserCsIdMakeSystem {
// The same on every day of this installation.
std::string GetPlayfabCsId();
}  // namespace UserCsIdMakeSystem

}  // namespace Tessera
