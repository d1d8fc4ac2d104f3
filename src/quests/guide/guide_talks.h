// Which talk of the guide the player still needs.
#pragma once

namespace Tessera {

// Of the current goal. Nobody has to hear how to do what he has done.
bool IsGuideTalkNeeded();
// Whether whoever claims the goal at once hears it all the same.
bool IsGuideTalkFarewell();

}  // namespace Tessera
