// Random texts nobody can guess: ids, tokens, signatures.
#pragma once

#include <cstddef>
#include <string>

namespace Tessera {

std::string SecureHex(size_t bytes);

}  // namespace Tessera
