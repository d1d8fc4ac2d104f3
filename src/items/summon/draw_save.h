// Draws are on the device before they are shown, and now and then on the server.
#pragma once

#include <string_view>

namespace Tessera {

// `reason` names the server save, which follows once `between` draws have been made since the last one.
void SaveDraw(std::string_view reason, int count, int between);

}  // namespace Tessera
