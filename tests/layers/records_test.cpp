// Checks that RECORD_FIELDS lists each field that a record declares. A field that is missing there is neither
// saved nor loaded.
#include <gtest/gtest.h>

#include <regex>

#include "engine/files.h"
#include "places.h"

namespace Tessera {
namespace {

std::string Replaced(const std::string& text, const char* pattern, const char* by = "") {
  return std::regex_replace(text, std::regex(pattern), by);
}

// Returns the record's declarations before its list of saved fields, without comments, initial values,
// template arguments and braces. Each pair of parentheses becomes "@", by which FieldsIn() knows functions.
std::string DeclarationsBefore(std::string_view text, size_t list) {
  size_t start = list;
  for (int depth = 1; depth > 0; depth += (text[start] == '}') - (text[start] == '{')) --start;
  std::string body = Replaced(std::string(text.substr(start + 1, list - start - 1)), "//[^\n]*");
  for (std::string before; before != body;) {
    before = body;
    body = Replaced(Replaced(Replaced(body, "<[^<>]*>"), "\\{[^{}]*\\}"), "\\([^()]*\\)", "@");
  }
  return Replaced(body, "=[^,;]*");
}

std::vector<std::string> FieldsIn(const std::string& declarations) {
  std::vector<std::string> fields;
  const std::regex declaration("([^;]*);"), name("(\\w+)\\s*(,|$)");
  for (std::sregex_iterator each(declarations.begin(), declarations.end(), declaration), end; each != end;
       ++each) {
    const std::string words = (*each)[1];
    if (std::regex_search(words, std::regex("@|\\b(static|using|struct|enum|friend)\\b"))) continue;
    for (std::sregex_iterator field(words.begin(), words.end(), name); field != end; ++field)
      fields.push_back((*field)[1]);
  }
  return fields;
}

TEST(Records, ListEveryFieldForSaving) {
  const std::regex list("RECORD_FIELDS\\(([^)]*)\\)");
  size_t found = 0;
  for (const auto& file : std::filesystem::recursive_directory_iterator(kSourceFolder + "/src")) {
    if (!file.is_regular_file() || file.path().filename() == "record.h") continue;
    const std::string text = ReadFile(file.path()).value_or("");
    for (std::sregex_iterator each(text.begin(), text.end(), list), end; each != end; ++each)
      for (const std::string& field : FieldsIn(DeclarationsBefore(text, size_t(each->position())))) {
        if (field == "MyLanguageTalk") continue;  // not saved, but looked up for each spoken line
        ++found;
        const std::string names = (*each)[1];
        EXPECT_TRUE(std::regex_search(names, std::regex("\\b" + field + "\\b")))
            << file.path().filename() << ": " << field << " isn't saved";
      }
  }
  EXPECT_GT(found, 1000u) << "too few fields were found in the source code";
}

}  // namespace
}  // namespace Tessera
