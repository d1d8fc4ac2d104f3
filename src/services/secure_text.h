// Ids, tokens and signatures as texts of hexadecimal digits.
#pragma once

#include <cstddef>
#include <string>
#include <string_view>

namespace Tessera {

// Random: nobody can guess it.
std::string SecureHex(size_t bytes);
// Always the same for the same origin, up to 32 bytes.
std::string DerivedHex(std::string_view origin, size_t bytes);

}  // namespace Tessera
