// Decodes UTF-8 one character at a time. Each invalid byte gives one replacement character.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

namespace Tessera {

inline constexpr char32_t kBrokenLetter = U'\uFFFD';

// Removes the first character from the text and returns it. If the text begins with invalid UTF-8, removes
// one byte and returns kBrokenLetter. The text mustn't be empty.
inline char32_t TakeLetter(std::string_view& text) {
  const auto byte = [text](size_t i) -> uint8_t { return i < text.size() ? uint8_t(text[i]) : 0; };
  const uint8_t first = byte(0);
  const size_t length = first < 0x80 ? 1 : first < 0xC0 ? 0 : first < 0xE0 ? 2 : first < 0xF0 ? 3 : 4;
  char32_t letter = length <= 1 ? first : first & (0x7F >> length);
  bool isWhole = length > 0 && first < 0xF8;
  for (size_t i = 1; i < length; ++i) {
    isWhole &= (byte(i) & 0xC0) == 0x80;
    letter = letter << 6 | (byte(i) & 0x3F);
  }
  // Overlong encodings, surrogates and values above the last code point are invalid.
  constexpr char32_t kLeast[] = {0, 0, 0x80, 0x800, 0x10000};
  isWhole &= letter >= kLeast[length] && letter <= 0x10FFFF && (letter < 0xD800 || letter > 0xDFFF);
  text.remove_prefix(isWhole ? length : 1);
  return isWhole ? letter : kBrokenLetter;
}

inline std::u32string ToLetters(std::string_view text) {
  std::u32string letters;
  while (!text.empty()) letters += TakeLetter(text);
  return letters;
}

}  // namespace Tessera
