// What the content check is made of. A rule names values of the built tables and what each of them has to be:
//
//   {"SkillSTO.ActiveDic.*.Item_Key", RowOf("ItemSTO.Dic")}
//
// `*` stands for every row. A rule that finds no value at all is a fault too: it would check nothing.
// Columns that say by their ending what they hold need no rule of their own: see kColumns in the test.
#pragma once

#include <filesystem>
#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/json.h"
#include "engine/resources.h"

namespace Tessera::ContentCheck {

struct Found {
  std::string where;  // "EffectSTO.EffectInfoDic.Hit.Scale"
  std::string key;    // "Scale"
  JsonValue value;
};

// The values that a path names in the built tables. Where a row lacks the column, one that doesn't exist.
std::vector<Found> FindValues(std::string_view path);
// Every text of all built tables but the language table, with its column as key, also when it stands in a
// list.
const std::vector<Found>& AllTexts();

// What is wrong with a value; empty when it is well.
using Check = std::function<std::string(const Found&)>;
struct Rule {
  std::string_view where;  // or, for a column, its ending
  Check check;
};

// What the check says of a text that stands in no table.
std::string FaultOf(const Check& check, const std::string& text);

// --- Checks

std::string Picture(const Found& found);   // a picture that was drawn
std::string Sound(const Found& found);     // a sound that was made
std::string TextKey(const Found& found);   // a key of the language table
std::string Positive(const Found& found);  // a number above 0
std::string Chance(const Found& found);    // a share: at most 1
std::string Date(const Found& found);      // a day that there is, with or without a time
std::string StatKey(const Found& found);   // a key of the stat table
Check Is(std::string_view text);           // this and nothing else
Check RowOf(std::string_view dictionary);  // a key of "Table.Dictionary"
Check OrBlank(Check check);                // an empty text will do too
Check OrAbsent(Check check);               // a row may do without the column
Check Key(Check check);                    // the row's own key instead of its value
Check Entries(size_t count);               // a list so long
// A row whose lists belong together: entry i of each is the same thing.
Check SameLength(std::vector<std::string> lists);
// A dictionary or list whose ranges follow each other without a gap, from its first row on.
Check NoGaps(std::string first, std::string last);

// --- Tables

struct Fault {
  std::string where, what;
};

// What the table's record doesn't know: members that are mistyped or that nobody reads, and values that don't
// fit, such as a name that its enumeration lacks.
template <class T>
void AddUnknown(JsonValue json, const std::string& where, std::vector<Fault>& unknown) {
  using namespace JsonDetail;
  if constexpr (isOptional<T>) {
    AddUnknown<typename T::value_type>(json, where, unknown);
  } else if constexpr (isMap<T>) {
    for (size_t i = 0; i < json.Size(); ++i)
      AddUnknown<typename T::mapped_type>(json.At(i), where + "." + std::string(json.NameAt(i)), unknown);
  } else if constexpr (isList<T>) {
    for (size_t i = 0; i < json.Size(); ++i)
      AddUnknown<typename T::value_type>(json.At(i), where + "." + std::to_string(i), unknown);
  } else if constexpr (RecordType<T>) {
    std::map<std::string_view, bool> known;
    const T record;
    T::VisitFields(record, [&](std::string_view name, const auto& field) {
      known[name] = true;
      using Field = std::remove_cvref_t<decltype(field)>;
      if (json[name].Exists()) AddUnknown<Field>(json[name], where + "." + std::string(name), unknown);
    });
    for (size_t i = 0; i < json.Size(); ++i)
      if (!known.contains(json.NameAt(i)))
        unknown.push_back({where, "nobody knows \"" + std::string(json.NameAt(i)) + "\""});
  } else if (T value{}; !ReadPart(json, value)) {
    std::string text;
    json.Get(text);
    unknown.push_back({where, "\"" + text + "\" doesn't fit"});
  }
}

struct TableCheck {
  std::string_view name;
  std::function<std::vector<Fault>()> faults;
};

const JsonDocument* BuiltTable(const std::string& name);  // nullptr when there is none

template <class T>
TableCheck Loads() {
  return {T::kName, [] {
            std::vector<Fault> faults;
            const JsonDocument* built = BuiltTable(std::string(T::kName));
            if (built) AddUnknown<T>(built->Root(), std::string(T::kName), faults);
            if (!Table<T>::IsLoaded()) faults.push_back({std::string(T::kName), "it can't be read"});
            return faults;
          }};
}

}  // namespace Tessera::ContentCheck
