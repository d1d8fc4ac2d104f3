// Converts records, lists and dictionaries to JSON text and back. 64-bit integers stay exact, dictionaries
// keep their order, empty optionals are null, enumerations are numbers, dates are ISO 8601.
//
// Reading ignores unknown members. A missing member, or null for a field that isn't optional, leaves the
// field as it is. A value of the wrong type makes the whole call fail: damaged documents are rejected.
#pragma once

#include <deque>
#include <list>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

class JsonWriter {
 public:
  void BeginObject() { Open('{'); }
  void EndObject() { Close('}'); }
  void BeginArray() { Open('['); }
  void EndArray() { Close(']'); }
  void Member(std::string_view name);
  void Null() { Raw("null"); }
  void Bool(bool value) { Raw(value ? "true" : "false"); }
  void Integer(int64_t value);
  void Unsigned(uint64_t value);
  // Writes the fewest digits that read back as the same number, or null if the number isn't finite.
  void Number(double value);
  void Number(float value);
  void Text(std::string_view value);
  // Inserts text that is already JSON.
  void Raw(std::string_view json);
  void Reserve(size_t length) { text_.reserve(length); }
  std::string Take() { return std::move(text_); }

 private:
  void Open(char bracket);
  void Close(char bracket);
  void Quote(std::string_view value);
  template <class Value>
  void Digits(Value value);

  std::string text_;
  bool needsComma_ = false;
};

// One value of a parsed document. Cheap to copy; valid as long as its JsonDocument exists.
class JsonValue {
 public:
  bool IsNull() const;
  bool IsObject() const;
  bool IsArray() const;
  bool IsText() const;

  bool Get(bool& value) const;
  bool Get(int64_t& value) const;  // also accepts whole numbers written like 3.0
  bool Get(uint64_t& value) const;
  bool Get(double& value) const;
  bool Get(std::string& value) const;

  size_t Size() const;               // number of elements or members
  JsonValue At(size_t index) const;  // an element, or the value of a member
  std::string_view NameAt(size_t index) const;
  // The member with this name. If there is none, the result is null, and Exists() is false.
  JsonValue operator[](std::string_view name) const;
  bool Exists() const { return node_ != nullptr; }

 private:
  friend class JsonDocument;
  explicit JsonValue(const void* node) : node_(node) {}
  const void* node_;
};

class JsonDocument {
 public:
  // Allows comments and trailing commas, because people write tables by hand.
  explicit JsonDocument(std::string text);
  ~JsonDocument();
  bool IsValid() const { return error_.empty(); }
  // The line of the error and its description.
  const std::string& Error() const { return error_; }
  JsonValue Root() const;

 private:
  struct Tree;
  std::unique_ptr<Tree> tree_;
  std::string error_;
};

// --- Writing

template <class T>
void WriteJson(JsonWriter& out, const T& value);

namespace JsonDetail {

template <class T>
inline constexpr bool isOptional = false;
template <class T>
inline constexpr bool isOptional<std::optional<T>> = true;
template <class T>
inline constexpr bool isMap = false;
template <class K, class V>
inline constexpr bool isMap<OrderedMap<K, V>> = true;
template <class T>
inline constexpr bool isList = false;
template <class T>
inline constexpr bool isList<std::vector<T>> = true;
template <class T>
inline constexpr bool isList<std::list<T>> = true;
template <class T>
inline constexpr bool isList<std::deque<T>> = true;

inline std::string KeyText(const std::string& key) {
  return key;
}
template <class K>
requires(std::is_integral_v<K> || std::is_enum_v<K>) std::string KeyText(K key) {
  return std::to_string(static_cast<int64_t>(key));
}

inline bool ReadKey(std::string_view text, std::string& key) {
  key = text;
  return true;
}
// Returns false if the type can't hold the number. A named enumeration accepts only the numbers of its
// values, because code uses them as indices.
template <class T>
bool Accept(int64_t whole, T& value) {
  if (int64_t(T(whole)) != whole) return false;
  if constexpr (NamedEnum<T>)
    if (EnumName(T(whole)).empty()) return false;
  value = T(whole);
  return true;
}

bool ReadWholeKey(std::string_view text, int64_t& key);
template <class K>
requires(std::is_integral_v<K> || std::is_enum_v<K>) bool ReadKey(std::string_view text, K& key) {
  int64_t whole;
  return ReadWholeKey(text, whole) && Accept(whole, key);
}

}  // namespace JsonDetail

template <class T>
void WriteJson(JsonWriter& out, const T& value) {
  using namespace JsonDetail;
  if constexpr (isOptional<T>) {
    value ? WriteJson(out, *value) : out.Null();
  } else if constexpr (std::is_same_v<T, bool>) {
    out.Bool(value);
  } else if constexpr (std::is_enum_v<T>) {
    out.Integer(static_cast<int64_t>(value));
  } else if constexpr (std::is_same_v<T, uint64_t>) {
    out.Unsigned(value);
  } else if constexpr (std::is_integral_v<T>) {
    out.Integer(value);
  } else if constexpr (std::is_floating_point_v<T>) {
    out.Number(value);
  } else if constexpr (std::is_convertible_v<T, std::string_view>) {
    out.Text(value);
  } else if constexpr (std::is_same_v<T, DateTime>) {
    out.Text(value.ToIso());
  } else if constexpr (isMap<T>) {
    out.BeginObject();
    for (const auto& [key, entry] : value) {
      out.Member(KeyText(key));
      WriteJson(out, entry);
    }
    out.EndObject();
  } else if constexpr (isList<T>) {
    out.BeginArray();
    for (const auto& element : value) WriteJson(out, element);
    out.EndArray();
  } else {
    static_assert(RecordType<T>, "only records with RECORD_FIELDS can be saved");
    out.BeginObject();
    T::VisitFields(value, [&](std::string_view name, const auto& field) {
      out.Member(name);
      WriteJson(out, field);
    });
    out.EndObject();
  }
}

template <class T>
std::string ToJson(const T& value) {
  // Reserves the length of the last text of this type and a little more. Otherwise a long text would be
  // copied several times while it grows.
  thread_local size_t lastLength = 0;
  JsonWriter out;
  out.Reserve(lastLength + lastLength / 16);
  WriteJson(out, value);
  std::string text = out.Take();
  lastLength = text.size();
  return text;
}

// --- Reading

template <class T>
bool ReadJson(JsonValue json, T& value);

namespace JsonDetail {

// Reads a member or an element. Null empties an optional `value` and leaves any other as it is. Null mustn't
// make the whole call fail, because numbers that aren't finite are written as null.
template <class T>
bool ReadPart(JsonValue json, T& value) {
  if (!isOptional<T> && json.IsNull()) return true;
  return ReadJson(json, value);
}

}  // namespace JsonDetail

template <class T>
bool ReadJson(JsonValue json, T& value) {
  using namespace JsonDetail;
  if constexpr (isOptional<T>) {
    if (json.IsNull()) {
      value.reset();
      return true;
    }
    return ReadJson(json, value.emplace());
  } else if constexpr (std::is_same_v<T, bool> || std::is_same_v<T, std::string> ||
                       std::is_same_v<T, double> || std::is_same_v<T, int64_t> ||
                       std::is_same_v<T, uint64_t>) {
    return json.Get(value);
  } else if constexpr (std::is_same_v<T, float>) {
    double wide = 0;
    if (!json.Get(wide)) return false;
    value = float(wide);
    return true;
  } else if constexpr (std::is_enum_v<T> || std::is_integral_v<T>) {
    if constexpr (NamedEnum<T>) {
      if (std::string name; json.Get(name)) {
        const std::optional<T> named = EnumFromName<T>(name);
        value = named.value_or(value);
        return named.has_value();
      }
    }
    int64_t whole = 0;
    return json.Get(whole) && Accept(whole, value);
  } else if constexpr (std::is_same_v<T, DateTime>) {
    std::string text;
    if (!json.Get(text)) return false;
    const std::optional<DateTime> date = DateTime::Parse(text);
    value = date.value_or(DateTime());
    return date.has_value();
  } else if constexpr (isMap<T>) {
    if (!json.IsObject()) return false;
    value.clear();
    for (size_t i = 0; i < json.Size(); ++i) {
      typename T::key_type key{};
      if (!ReadKey(json.NameAt(i), key) || !ReadPart(json.At(i), value[key])) return false;
    }
    return true;
  } else if constexpr (isList<T>) {
    if (!json.IsArray()) return false;
    value.clear();
    for (size_t i = 0; i < json.Size(); ++i)
      if (!ReadPart(json.At(i), value.emplace_back())) return false;
    return true;
  } else {
    static_assert(RecordType<T>, "only records with RECORD_FIELDS can be read");
    if (!json.IsObject()) return false;
    bool isWell = true;
    T::VisitFields(value, [&](std::string_view name, auto& field) {
      const JsonValue member = json[name];
      if (member.Exists() && !ReadPart(member, field)) isWell = false;
    });
    return isWell;
  }
}

// Reads the text into `value`. If this fails, returns false and puts the reason into `error`; `value` may
// then be partly changed.
template <class T>
bool FromJson(std::string text, T& value, std::string* error = nullptr) {
  const JsonDocument document(std::move(text));
  if (document.IsValid() && ReadJson(document.Root(), value)) return true;
  if (error) *error = document.IsValid() ? "a value has the wrong kind" : document.Error();
  return false;
}

}  // namespace Tessera
