// Encodes the large documents that leave the device as text: server copies, backups and battle snapshots. The
// format is Base64 of the text's length (32 bits, little-endian) and one gzip member. It mustn't change,
// because other devices and players read it.
#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace Tessera {

class Compression {
 public:
  static constexpr int kLongestText = 64 << 20;

  static std::string Compress(std::string_view text);
  // Returns std::nullopt if the input is malformed or states a length above `longestText`. Without this
  // limit, damaged input could use up the memory.
  static std::optional<std::string> Decompress(std::string_view text, int longestText = kLongestText);
};

}  // namespace Tessera
