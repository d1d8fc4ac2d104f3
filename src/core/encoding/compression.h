// The one encoding of documents that leave the device as text: server copies, backups and battle snapshots.
// Base64 of the text's length (32 bits, little-endian) and one gzip member. Other devices and players read
// what this writes, so the form is fixed.
#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace Tessera {

class Compression {
 public:
  static constexpr int kLongestText = 64 << 20;

  static std::string Compress(std::string_view text);
  // Nothing for malformed input. The length is named by whoever wrote the value, so more than the longest
  // text to be expected counts as malformed too.
  static std::optional<std::string> Decompress(std::string_view text, int longestText = kLongestText);
};

}  // namespace Tessera
