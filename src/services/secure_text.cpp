#include "services/secure_text.h"

#include <openssl/rand.h>

#include <stdexcept>

namespace Tessera {

std::string SecureHex(size_t bytes) {
  std::string raw(bytes, '\0');
  if (RAND_bytes(reinterpret_cast<unsigned char*>(raw.data()), int(bytes)) != 1)
    throw std::runtime_error("no secure random numbers");
  std::string text;
  for (const char byte : raw) {
    text += "0123456789ABCDEF"[uint8_t(byte) >> 4];
    text += "0123456789ABCDEF"[byte & 15];
  }
  return text;
}

}  // namespace Tessera
