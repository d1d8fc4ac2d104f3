#include "content/content_rules.h"

#include <memory>
#include <set>

#include "engine/engine.h"

namespace Tessera::ContentCheck {

namespace {

std::string TextOf(const Found& found) {
  std::string text;
  found.value.Get(text);
  return text;
}

void AddValues(const Found& at, std::string_view path, std::vector<Found>& result) {
  if (path.empty()) {
    result.push_back(at);
    return;
  }
  const size_t dot = std::min(path.find('.'), path.size());
  const std::string_view step = path.substr(0, dot);
  const std::string_view rest = path.substr(std::min(dot + 1, path.size()));
  const auto add = [&](const std::string& name, JsonValue value) {
    AddValues({at.where + "." + name, name, value}, rest, result);
  };
  if (step != "*") return add(std::string(step), at.value[step]);
  for (size_t i = 0; i < at.value.Size(); ++i)
    add(at.value.IsObject() ? std::string(at.value.NameAt(i)) : std::to_string(i), at.value.At(i));
}

void AddTexts(const Found& at, std::vector<Found>& result) {
  if (at.value.IsText()) result.push_back(at);
  for (size_t i = 0; i < at.value.Size(); ++i) {
    const bool isRow = at.value.IsObject();
    const std::string name = isRow ? std::string(at.value.NameAt(i)) : std::to_string(i);
    AddTexts({at.where + "." + name, isRow ? name : at.key, at.value.At(i)}, result);
  }
}

}  // namespace

const JsonDocument* BuiltTable(const std::string& name) {
  static std::map<std::string, std::unique_ptr<JsonDocument>> tables;
  auto [place, isNew] = tables.try_emplace(name);
  if (isNew)
    if (auto text = GameResources().ReadText("STO/" + name + ".json"))
      place->second = std::make_unique<JsonDocument>(*text);
  return place->second.get();
}

std::vector<Found> FindValues(std::string_view path) {
  std::vector<Found> result;
  const std::string table(path.substr(0, path.find('.')));
  if (const JsonDocument* built = BuiltTable(table))
    AddValues({table, table, built->Root()}, path.substr(std::min(table.size() + 1, path.size())), result);
  return result;
}

const std::vector<Found>& AllTexts() {
  static const std::vector<Found> texts = [] {
    std::vector<Found> all;
    for (const auto& file : std::filesystem::directory_iterator(GameResources().FileOf("STO"))) {
      const std::string table = file.path().stem();
      if (table != "LanguageSTO") AddTexts({table, table, BuiltTable(table)->Root()}, all);
    }
    return all;
  }();
  return texts;
}

std::string FaultOf(const Check& check, const std::string& text) {
  const JsonDocument document(ToJson(text));
  return check({"", "", document.Root()});
}

std::string Picture(const Found& found) {
  const std::string path = TextOf(found);
  return GamePictures().Find(path) ? "" : "there is no picture \"" + path + "\"";
}

std::string Sound(const Found& found) {
  const std::string name = TextOf(found);
  const bool isThere =
      !name.empty() && std::filesystem::exists(GameResources().FileOf("sound/" + name + ".ogg"));
  return isThere ? "" : "there is no sound \"" + name + "\"";
}

std::string TextKey(const Found& found) {
  return RowOf("LanguageSTO.Dic")(found);
}

std::string StatKey(const Found& found) {
  static const std::set<std::string> keys = [] {
    std::set<std::string> all;
    for (const Found& key : FindValues("StatSTO.InfoList.*.Stat_Info_Key")) all.insert(TextOf(key));
    return all;
  }();
  return keys.contains(TextOf(found)) ? "" : "StatSTO has no \"" + TextOf(found) + "\"";
}

std::string Positive(const Found& found) {
  double number = 0;
  return found.value.Get(number) && number > 0 ? "" : "must be above 0";
}

std::string Chance(const Found& found) {
  double share = 0;
  found.value.Get(share);
  return share <= 1 ? "" : "can't be above 1";
}

Check Is(std::string_view text) {
  return [text](const Found& found) {
    return TextOf(found) == text ? "" : "\"" + TextOf(found) + "\" should be \"" + std::string(text) + "\"";
  };
}

std::string Date(const Found& found) {
  return DateTime::Parse(TextOf(found)) ? "" : "\"" + TextOf(found) + "\" isn't a date";
}

Check RowOf(std::string_view dictionary) {
  return [dictionary](const Found& found) {
    const std::vector<Found> rows = FindValues(dictionary);
    const std::string key = TextOf(found);
    if (!rows.empty() && rows[0].value[key].Exists()) return std::string();
    return std::string(dictionary) + " has no \"" + key + "\"";
  };
}

Check OrBlank(Check check) {
  return [check](const Found& found) { return TextOf(found).empty() ? "" : check(found); };
}

Check OrAbsent(Check check) {
  return [check](const Found& found) { return found.value.Exists() ? check(found) : ""; };
}

Check Key(Check check) {
  return [check](const Found& found) { return FaultOf(check, found.key); };
}

Check Entries(size_t count) {
  return [count](const Found& found) {
    return found.value.Size() == count ? "" : "must have " + std::to_string(count) + " entries";
  };
}

Check SameLength(std::vector<std::string> lists) {
  return [=](const Found& found) -> std::string {
    const size_t length = found.value[lists[0]].Size();
    for (const std::string& list : lists)
      if (found.value[list].Size() != length) return list + " must be as long as " + lists[0];
    return "";
  };
}

Check NoGaps(std::string first, std::string last) {
  return [=](const Found& found) -> std::string {
    int64_t end = 0;
    for (size_t i = 0; i < found.value.Size(); ++i) {
      int64_t from = 0, to = 0;
      found.value.At(i)[first].Get(from);
      found.value.At(i)[last].Get(to);
      if (to < from || (i > 0 && from != end + 1))
        return "the range from " + std::to_string(from) + " to " + std::to_string(to) +
               " doesn't follow the previous one";
      end = to;
    }
    return "";
  };
}

}  // namespace Tessera::ContentCheck
