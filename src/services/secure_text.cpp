#include "services/secure_text.h"

#include <openssl/rand.h>
#include <openssl/sha.h>

#include <stdexcept>

namespace Tessera {

namespace {

std::string ToHex(std::string_view bytes) {
  std::string text;
  for (const char byte : bytes) {
    text += "0123456789ABCDEF"[uint8_t(byte) >> 4];
    text += "0123456789ABCDEF"[byte & 15];
  }
  return text;
}

}  // namespace

std::string SecureHex(size_t bytes) {
  std::string raw(bytes, '\0');
  if (RAND_bytes(reinterpret_cast<unsigned char*>(raw.data()), int(bytes)) != 1)
    throw std::runtime_error("no secure random numbers");
  return ToHex(raw);
}

std::string DerivedHex(std::string_view origin, size_t bytes) {
  unsigned char digest[SHA256_DIGEST_LENGTH];
  SHA256(reinterpret_cast<const unsigned char*>(origin.data()), origin.size(), digest);
  return ToHex({reinterpret_cast<const char*>(digest), bytes});
}

}  // namespace Tessera
