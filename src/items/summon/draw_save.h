// Saves the result of a draw, such as a spin of a wheel: on the device at once, on the server from time to
// time.
#pragma once

#include <string_view>

namespace Tessera {

// Saves on the device and adds `count` to the number of draws with this `reason`. Once this number reaches
// `between`, also saves on the server and counts from 0 again.
void SaveDraw(std::string_view reason, int count, int between);

}  // namespace Tessera
