#include "texts.h"

#include <iterator>
#include <set>

namespace Tessera::Content {

namespace {

constexpr const char* kLanguages[] = {"Korean", "English", "Japanese", "ChineseTW", "ChineseCN", "Spanish"};

std::set<std::string> Placeholders(const std::string& text) {
  std::set<std::string> result;
  for (size_t at = 0; (at = text.find('{', at)) != std::string::npos; ++at)
    result.insert(text.substr(at, text.find('}', at) - at + 1));
  return result;
}

}  // namespace

Source LanguageRow(const std::string& key, const Source& texts) {
  if (texts.IsText()) {
    Source list{Source::Kind::List, texts.line};
    list.members.assign(std::size(kLanguages), {"", texts});
    return LanguageRow(key, list);
  }
  if (!texts.IsList() || texts.members.size() != std::size(kLanguages))
    throw SourceError(texts.line, key + " needs a list of six texts");
  Source row{Source::Kind::Object, texts.line};
  const std::set<std::string> places = Placeholders(texts.members[0].value.text);
  for (size_t i = 0; i < std::size(kLanguages); ++i) {
    const Source& text = texts.members[i].value;
    const std::string name = key + " in " + kLanguages[i];
    if (!text.IsText() || text.text.find_first_not_of(" \t\n") == std::string::npos)
      throw SourceError(text.line, name + " is empty");
    if (Placeholders(text.text) != places)
      throw SourceError(text.line, name + " doesn't have the same placeholders as in Korean");
    row.members.emplace_back(kLanguages[i], text);
  }
  return row;
}

}  // namespace Tessera::Content
