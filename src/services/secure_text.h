// Creates ids, tokens and signatures as hexadecimal digits, two for each byte.
#pragma once

#include <cstddef>
#include <string>
#include <string_view>

namespace Tessera {

// Returns random digits that can't be guessed.
std::string SecureHex(size_t bytes);
// Returns the same digits for the same origin. `bytes` is at most 32.
std::string DerivedHex(std::string_view origin, size_t bytes);

}  // namespace Tessera
