#include "core/encoding/compression.h"

#include <gtest/gtest.h>

namespace Tessera {
namespace {

TEST(Compression, WritesTheFormatThatOtherDevicesRead) {
  EXPECT_EQ(Compression::Compress("abc"), "AwAAAB+LCAAAAAAAAANLTEoGAMJBJDUDAAAA");
  EXPECT_EQ(Compression::Compress(""), "AAAAAB+LCAAAAAAAAAMDAAAAAAAAAAAA");
}

TEST(Compression, ReadsBackWhatItWrote) {
  std::string large;
  for (int i = 0; i < 50000; ++i) large += "가나다" + std::to_string(i * 7919);
  for (const std::string& text : {std::string(), std::string("가"), std::string("a\0b", 3), large})
    EXPECT_EQ(Compression::Decompress(Compression::Compress(text)), text);
}

TEST(Compression, CutsOrPadsTheTextToTheStoredLength) {
  EXPECT_EQ(Compression::Decompress("AgAAAB+LCAAAAAAAAANLTEoGAMJBJDUDAAAA"), "ab");
  EXPECT_EQ(Compression::Decompress("BQAA\nAB+LCAAAAAAAAANLTEoGAMJBJDUDAAAA"), std::string("abc\0\0", 5));
}

TEST(Compression, RefusesDamagedAndOversizedValues) {
  for (const char* text : {"", "AwA", "?wAAAB+LCAAAAAAAAANLTEoGAMJBJDUDAAAA", "AwAA",
                           "AwAAAB+LCAAAAAAAAANLTEoGAMJBJDU=",       // ends too early
                           "AwAAAB+LCAAAAAAAAANLTEoGAMJBJDUEAAAA",   // wrong length after the data
                           "////fx+LCAAAAAAAAANLTEoGAMJBJDUDAAAA",   // length of 2 GB
                           "/////x+LCAAAAAAAAANLTEoGAMJBJDUDAAAA",   // negative length
                           "AwAAAB+LCAAAAAAAAAP/TEoGAMJBJDUDAAAA"})  // invalid deflate data
    EXPECT_EQ(Compression::Decompress(text), std::nullopt) << text;
}

}  // namespace
}  // namespace Tessera
