#include "core/encoding/compression.h"

#include <openssl/evp.h>
#include <zlib.h>

#include <algorithm>
#include <cstdint>

#include "engine/utf8.h"

namespace Tessera {

namespace {

constexpr int kGzipWindow = 15 + 16;  // 15: the largest window; 16: gzip format

std::string ToBase64(std::string_view bytes) {
  std::string text(4 * ((bytes.size() + 2) / 3) + 1, '\0');
  text.resize(
      size_t(EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()),
                             reinterpret_cast<const unsigned char*>(bytes.data()), int(bytes.size()))));
  return text;
}

std::optional<std::string> FromBase64(std::string_view text) {
  std::string signs;
  signs.reserve(text.size());
  std::copy_if(text.begin(), text.end(), std::back_inserter(signs),
               [](char sign) { return std::string_view(" \t\r\n").find(sign) == std::string_view::npos; });
  const size_t padding = signs.ends_with("==") ? 2 : signs.ends_with('=') ? 1 : 0;
  if (signs.empty() || signs.size() % 4 || signs.find('=') < signs.size() - padding) return std::nullopt;
  std::string bytes(signs.size() / 4 * 3, '\0');
  if (EVP_DecodeBlock(reinterpret_cast<unsigned char*>(bytes.data()),
                      reinterpret_cast<const unsigned char*>(signs.data()), int(signs.size())) < 0)
    return std::nullopt;
  bytes.resize(bytes.size() - padding);
  return bytes;
}

// Puts a replacement character in place of each byte that isn't valid UTF-8.
std::string ToValidUtf8(std::string_view text) {
  std::string valid;
  valid.reserve(text.size());
  while (!text.empty()) {
    const std::string_view before = text;
    if (TakeLetter(text) == kBrokenLetter)
      valid += "\uFFFD";
    else
      valid += before.substr(0, before.size() - text.size());
  }
  return valid;
}

}  // namespace

std::string Compression::Compress(std::string_view text) {
  std::string bytes;
  for (int i = 0; i < 4; ++i) bytes += char(uint32_t(text.size()) >> (8 * i));

  z_stream stream{};
  deflateInit2(&stream, Z_DEFAULT_COMPRESSION, Z_DEFLATED, kGzipWindow, 8, Z_DEFAULT_STRATEGY);
  bytes.resize(4 + deflateBound(&stream, text.size()));
  stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(text.data()));
  stream.avail_in = uInt(text.size());
  stream.next_out = reinterpret_cast<Bytef*>(bytes.data() + 4);
  stream.avail_out = uInt(bytes.size() - 4);
  deflate(&stream, Z_FINISH);
  bytes.resize(4 + stream.total_out);
  deflateEnd(&stream);
  return ToBase64(bytes);
}

std::optional<std::string> Compression::Decompress(std::string_view text, int longestText) {
  const std::optional<std::string> bytes = FromBase64(text);
  if (!bytes || bytes->size() < 4) return std::nullopt;
  uint32_t length = 0;
  for (int i = 0; i < 4; ++i) length |= uint32_t(uint8_t((*bytes)[size_t(i)])) << (8 * i);
  if (length > uint32_t(longestText)) return std::nullopt;

  // One byte more than needed. Otherwise the gzip data of an empty text wouldn't be checked.
  std::string result(length + 1, '\0');
  z_stream stream{};
  if (inflateInit2(&stream, kGzipWindow) != Z_OK) return std::nullopt;
  stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(bytes->data() + 4));
  stream.avail_in = uInt(bytes->size() - 4);
  stream.next_out = reinterpret_cast<Bytef*>(result.data());
  stream.avail_out = uInt(result.size());
  const int end = inflate(&stream, Z_FINISH);
  const bool isFull = stream.avail_out == 0;
  inflateEnd(&stream);
  // A text that is longer than `length` is cut off. Otherwise the gzip data must be complete.
  if (end != Z_STREAM_END && !isFull) return std::nullopt;
  result.resize(length);
  return ToValidUtf8(result);
}

}  // namespace Tessera
