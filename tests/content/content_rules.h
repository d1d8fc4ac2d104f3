// Building blocks of the content check. A rule selects values of the built tables and says what they must be:
//
//   {"PetSTO.PetUpgradeList.*.Level_Up_Need_Item", RowOf("ItemSTO.Dic")}
//
// `*` stands for every row of a dictionary and every entry of a list. A path that finds no values at all is a
// fault, because its rule would check nothing. Many columns need no rule of their own, because kColumns in
// the test recognises them by the end of their names.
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
  std::string where;  // "EffectSTO.EffectInfoDic.Level_Up.Scale"
  std::string key;    // "Scale"
  JsonValue value;
};

// Returns the values of the built tables at a path. If a row lacks the column, its value doesn't exist
// (JsonValue::Exists).
std::vector<Found> FindValues(std::string_view path);
// Returns all texts of the built tables except the language table. `key` is the name of the column, even for
// texts in a list.
const std::vector<Found>& AllTexts();

// Returns what is wrong with a value. Empty if nothing is.
using Check = std::function<std::string(const Found&)>;
struct Rule {
  std::string_view where;  // a path (kRules), or the end (kColumns) or beginning (kNames) of a name
  Check check;
};

// Applies a check to any text, such as the key of a row.
std::string FaultOf(const Check& check, const std::string& text);

// --- Checks

std::string Picture(const Found& found);   // an existing picture
std::string Sound(const Found& found);     // an existing sound
std::string TextKey(const Found& found);   // a key of the language table
std::string Positive(const Found& found);  // a number above 0
std::string Chance(const Found& found);    // a probability: at most 1
std::string Date(const Found& found);      // a valid date, with or without a time
std::string StatKey(const Found& found);   // a key of the stat table
Check Is(std::string_view text);           // exactly this text
Check RowOf(std::string_view dictionary);  // a key of "Table.Dictionary"
Check OrBlank(Check check);                // also allows an empty text
Check OrAbsent(Check check);               // also allows rows without the column
Check Key(Check check);                    // checks the row's key instead of its value
Check Entries(size_t count);               // a list of this length
// A row with parallel lists, which must have the same length: entry i of each describes the same thing.
Check SameLength(std::vector<std::string> lists);
// A dictionary or list whose rows hold ranges that follow each other without gaps. `first` and `last` are the
// columns with the limits.
Check NoGaps(std::string first, std::string last);

// --- Tables

struct Fault {
  std::string where, what;
};

// Adds the faults of a table: members that its record lacks, and values of the wrong kind, such as a name
// that its enumeration lacks.
template <class T>
void AddFaults(JsonValue json, const std::string& where, std::vector<Fault>& faults) {
  using namespace JsonDetail;
  if constexpr (isOptional<T>) {
    AddFaults<typename T::value_type>(json, where, faults);
  } else if constexpr (isMap<T>) {
    for (size_t i = 0; i < json.Size(); ++i)
      AddFaults<typename T::mapped_type>(json.At(i), where + "." + std::string(json.NameAt(i)), faults);
  } else if constexpr (isList<T>) {
    for (size_t i = 0; i < json.Size(); ++i)
      AddFaults<typename T::value_type>(json.At(i), where + "." + std::to_string(i), faults);
  } else if constexpr (RecordType<T>) {
    std::map<std::string_view, bool> known;
    const T record;
    T::VisitFields(record, [&](std::string_view name, const auto& field) {
      known[name] = true;
      using Field = std::remove_cvref_t<decltype(field)>;
      if (json[name].Exists()) AddFaults<Field>(json[name], where + "." + std::string(name), faults);
    });
    for (size_t i = 0; i < json.Size(); ++i)
      if (!known.contains(json.NameAt(i)))
        faults.push_back({where, "unknown member \"" + std::string(json.NameAt(i)) + "\""});
  } else if (T value{}; !ReadPart(json, value)) {
    std::string text;
    json.Get(text);
    faults.push_back({where, "invalid value \"" + text + "\""});
  }
}

struct TableCheck {
  std::string_view name;
  std::function<std::vector<Fault>()> faults;
};

const JsonDocument* BuiltTable(const std::string& name);  // nullptr if there is no such table

template <class T>
TableCheck Loads() {
  return {T::kName, [] {
            std::vector<Fault> faults;
            const JsonDocument* built = BuiltTable(std::string(T::kName));
            if (built) AddFaults<T>(built->Root(), std::string(T::kName), faults);
            if (!Table<T>::IsLoaded()) faults.push_back({std::string(T::kName), "the table can't be loaded"});
            return faults;
          }};
}

}  // namespace Tessera::ContentCheck
