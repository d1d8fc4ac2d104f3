// The language that the player's device is set to.
#pragma once

#include <string>

namespace Tessera {

// Its English name, as in "Korean" or "French"; Chinese is ChineseSimplified or ChineseTraditional.
std::string DeviceLanguage();

}  // namespace Tessera
