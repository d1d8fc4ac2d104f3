#include <gtest/gtest.h>

#include "series.h"
#include "texts.h"

namespace Tessera::Content {
namespace {

std::string Built(const std::string& source, const Tables& tables = {}) {
  return ToJsonText(Expand(ParseSource(source), tables));
}

TEST(ContentBuilder, SeriesAndFormulasBecomeRows) {
  const std::string source = R"json({
    "*": { "Class": 2 },
    "Item_{kind}_{tier:02}": {
      "for": ["kind = Axe, Staff", "tier = 1..2"],
      "_power": "=12 * 1.5 ^ tier", // only for formulas
      "Attack": "=nice(_power)",
      "Text": "{0} of {tier}{{Sum}}",
      "Name": "=if(kind == 'Axe', 'a', pick(tier, 'b', 'c'))",
    },
    "Ids": { "Class": 0, "Icon": "{key}.png", "List": [7, { "for": "n = 1, 2..3", "value": "id{n}" }], "Large": 9007199254740993 },
  })json";
  const std::string rows =
      R"({"Item_Axe_01":{"Class":2,"Attack":18,"Text":"{0} of 1{Sum}","Name":"a"},)"
      R"("Item_Axe_02":{"Class":2,"Attack":27,"Text":"{0} of 2{Sum}","Name":"a"},)"
      R"("Item_Staff_01":{"Class":2,"Attack":18,"Text":"{0} of 1{Sum}","Name":"b"},)"
      R"("Item_Staff_02":{"Class":2,"Attack":27,"Text":"{0} of 2{Sum}","Name":"c"},)"
      R"("Ids":{"Class":0,"Icon":"Ids.png","List":[7,"id1","id2","id3"],"Large":9007199254740993}})";
  EXPECT_EQ(Built(source), rows);
}

TEST(ContentBuilder, SeriesCanUseTheRowsOfAnotherTable) {
  const Tables tables{
      {"Beasts", ParseSource(R"({"Owl": {"speed": 2, "food": "Mouse"}, "Oak": {"speed": 0}})")}};
  EXPECT_EQ(
      Built(
          R"({"Has_{b}": {"for": ["b in Beasts", "if b.speed > 0"], "Speed": "=b.speed * 2", "Eats": "{b.food}"}})",
          tables),
      R"({"Has_Owl":{"Speed":4,"Eats":"Mouse"}})");
  EXPECT_EQ(
      Built(R"({"_who": "Oak, Owl", "List": [{"for": "b in Beasts: {_who}", "value": "{b}"}]})", tables),
      R"({"List":["Oak","Owl"]})");
  EXPECT_THROW(Built(R"([{"for": "b in Beasts: Elm", "value": "{b}"}])", tables), SourceError);
  // The oak's row has no `food`.
  EXPECT_THROW(Built(R"([{"for": "b in Beasts", "value": "{b.food}"}])", tables), SourceError);
}

TEST(ContentBuilder, ErrorsReportTheirLine) {
  struct Case {
    const char *source, *fault;
    int line;
  };
  const Case cases[] = {
      {"{\n\"A\": 1\n\"B\": 2}", "Missing a comma", 3},
      {"{\n\"A\": 1,\n\"A\": 2}", "is defined twice", 3},
      {"{\n\"A\": \"=2 * power\"}", "unknown name \"power\"", 2},
      {"{\n\"A\": \"=(2\"}", "\")\" is missing", 2},
      {"{\n\"A\": \"=1 / 0\"}", "no finite result", 2},
      {"{\n\n\"Row\": { \"for\": \"n = 1..2\" }}", "is generated twice, the second time for n = 2", 3},
  };
  for (const Case& each : cases) {
    try {
      Built(each.source);
      ADD_FAILURE() << each.source << " was accepted";
    } catch (const SourceError& error) {
      EXPECT_NE(std::string(error.what()).find(each.fault), std::string::npos) << error.what();
      EXPECT_EQ(error.line, each.line) << error.what();
    }
  }
}

TEST(ContentBuilder, TextsNeedAllLanguagesAndTheSamePlaceholders) {
  const auto row = [](const std::string& texts) {
    return ToJsonText(LanguageRow("Key", ParseSource(texts)));
  };
  EXPECT_NE(row(R"(["{0}일", "{0}d", "{0}日", "{0}天", "{0}天", "{0} d"])").find(R"("Spanish":"{0} d")"),
            std::string::npos);
  EXPECT_THROW(row(R"(["a", "b", "c", "d", "e"])"), SourceError);
  EXPECT_THROW(row(R"(["a", "b", " ", "d", "e", "f"])"), SourceError);
  EXPECT_THROW(row(R"(["{0}", "{0}", "{0}", "{1}", "{0}", "{0}"])"), SourceError);
}

}  // namespace
}  // namespace Tessera::Content
