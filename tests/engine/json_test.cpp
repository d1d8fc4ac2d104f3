#include "engine/json.h"

#include <gtest/gtest.h>

#include "engine/numbers.h"

namespace Tessera {
namespace {

NAMED_ENUM(Kind, Sword, Shield)

struct Entry {
  int64_t Amount = 0;
  Kind Type = Kind::Sword;
  RECORD_FIELDS(Amount, Type)
};

struct Document {
  int Level = 1;
  float Chance = .1f;
  DateTime LastPlay;
  std::optional<std::string> Name;
  std::optional<std::vector<int>> Days;
  OrderedMap<std::string, Entry> Items;
  OrderedMap<int, std::string> Slots;
  RECORD_FIELDS(Level, Chance, LastPlay, Name, Days, Items, Slots)
};

TEST(Json, ADocumentIsReadAsItWasWritten) {
  Document document;
  document.Name = "한 \"name\"\n";
  document.Days.emplace();
  document.LastPlay = DateTime::Utc({2026, 12, 25, 1, 2, 3}).AddSeconds(.25);
  document.Items["Item_Z"].Amount = kLargestAmount;
  document.Items["Item_A"].Type = Kind::Shield;
  document.Slots[2] = "fairy";
  const std::string text = ToJson(document);
  EXPECT_EQ(
      text,
      R"({"Level":1,"Chance":0.1,"LastPlay":"2026-12-25T01:02:03.25Z","Name":"한 \"name\"\u000a","Days":[],)"
      R"("Items":{"Item_Z":{"Amount":9223372036854775807,"Type":0},"Item_A":{"Amount":0,"Type":1}},)"
      R"("Slots":{"2":"fairy"}})");
  Document read;
  ASSERT_TRUE(FromJson(text, read));
  EXPECT_TRUE(read == document);
}

TEST(Json, ReadingKeepsDefaultsIgnoresUnknownFieldsAndRejectsWrongTypes) {
  Document document;
  ASSERT_TRUE(FromJson(
      R"({"Stranger":[1,{}],"Level":null,"Days":null,"Items":{"a":{"Type":"Shield"}},"Slots":{"-1":""}})",
      document));
  EXPECT_EQ(document.Level, 1);
  EXPECT_FALSE(document.Days);
  EXPECT_EQ(document.Items["a"].Type, Kind::Shield);

  std::string error;
  for (const char* damaged : {R"({"Level":"1"})", R"({"Level":99999999999})", R"({"Items":[]})",
                              R"({"Items":{"a":{"Type":"Bow"}}})", R"({"Items":{"a":{"Type":2}}})",
                              R"({"Items":{"a":{"Type":-1}}})", R"({"Slots":{"x":""}})",
                              R"({"LastPlay":"2026-13-01"})", R"({"Level":1)", "", "[]"})
    EXPECT_FALSE(FromJson(damaged, document, &error)) << damaged;
  EXPECT_FALSE(FromJson("{\n\"Level\": 1,\n!\n}", document, &error));
  EXPECT_TRUE(error.starts_with("line 3:")) << error;
}

}  // namespace
}  // namespace Tessera
