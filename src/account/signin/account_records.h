// Small facts about the account: the game servers that it has chosen, whether it is a guest account, whether
// its name may be changed, and the id that the player gives to customer support.
#pragma once

#include <string>

namespace Tessera {

// Returns random letters and digits. They differ in every run, even if the game's random generator is seeded.
std::string RandomLetters(size_t count);

namespace UserInfoCheckSystem {
// Whether the account has ever chosen this game server.
bool IsUseServer(int serverKey);
}  // namespace UserInfoCheckSystem

namespace UserInfoRecordSystem {
void OnSetPlayServer(int setServerNo);

void OnSetStartGuestUser();  // marks this run as a guest's
void OnCheckSetGuestUser();  // copies the mark to the account's document; call after loading it
void OnSetClearGuest();      // removes both marks: the guest has linked the account
}  // namespace UserInfoRecordSystem

namespace UserNicknameBanSystem {
bool IsNicknameBan();
void OnCheckSetNicknameBan();
void OnCheckSetNicknameBanCancel();
}  // namespace UserNicknameBanSystem

namespace UserCsIdMakeSystem {
// Returns the account's id for customer support: PlayfabId after four random characters, which stay the same
// on this device.
std::string GetPlayfabCsId();
}  // namespace UserCsIdMakeSystem

}  // namespace Tessera
