// Records that can be saved. A record names its fields once, after declaring them:
//
//   struct ExampleData {
//     int Level = 1;
//     std::optional<std::vector<std::string>> Notes;   // absent and empty are different
//     RECORD_FIELDS(Level, Notes)
//   };
//
// Reading, writing and comparing use this list. Fields are saved by name: renaming one loses its data.
#pragma once

// Applies `macro(name)` to each of up to 176 names. Each pass of the preprocessor handles eight names,
// because passes cost compile time.
#define TESSERA_EXPAND(...) TESSERA_EXPAND2(TESSERA_EXPAND2(TESSERA_EXPAND2(TESSERA_EXPAND2(__VA_ARGS__))))
#define TESSERA_EXPAND2(...) TESSERA_EXPAND1(TESSERA_EXPAND1(TESSERA_EXPAND1(TESSERA_EXPAND1(__VA_ARGS__))))
#define TESSERA_EXPAND1(...) __VA_ARGS__
#define TESSERA_PARENS ()
#define TESSERA_EACH(macro, name, ...) macro(name) __VA_OPT__(TESSERA_EACH2(macro, __VA_ARGS__))
#define TESSERA_EACH2(macro, name, ...) macro(name) __VA_OPT__(TESSERA_EACH3(macro, __VA_ARGS__))
#define TESSERA_EACH3(macro, name, ...) macro(name) __VA_OPT__(TESSERA_EACH4(macro, __VA_ARGS__))
#define TESSERA_EACH4(macro, name, ...) macro(name) __VA_OPT__(TESSERA_EACH5(macro, __VA_ARGS__))
#define TESSERA_EACH5(macro, name, ...) macro(name) __VA_OPT__(TESSERA_EACH6(macro, __VA_ARGS__))
#define TESSERA_EACH6(macro, name, ...) macro(name) __VA_OPT__(TESSERA_EACH7(macro, __VA_ARGS__))
#define TESSERA_EACH7(macro, name, ...) macro(name) __VA_OPT__(TESSERA_EACH8(macro, __VA_ARGS__))
#define TESSERA_EACH8(macro, name, ...) \
  macro(name) __VA_OPT__(TESSERA_EACH_AGAIN TESSERA_PARENS(macro, __VA_ARGS__))
#define TESSERA_EACH_AGAIN() TESSERA_EACH
#define TESSERA_FOR_EACH(macro, ...) __VA_OPT__(TESSERA_EXPAND(TESSERA_EACH(macro, __VA_ARGS__)))

#define TESSERA_VISIT_FIELD(name) visit(#name, self.name);
#define TESSERA_SAME_FIELD(name) &&(a.name == b.name)

#define RECORD_FIELDS(...)                                         \
  template <class Self, class Visitor>                             \
  static void VisitFields(Self& self, Visitor&& visit) {           \
    TESSERA_FOR_EACH(TESSERA_VISIT_FIELD, __VA_ARGS__)             \
  }                                                                \
  template <class Self>                                            \
  static bool SameFields(const Self& a, const Self& b) {           \
    return true TESSERA_FOR_EACH(TESSERA_SAME_FIELD, __VA_ARGS__); \
  }                                                                \
  template <class Self>                                            \
  bool operator==(const Self& other) const {                       \
    return SameFields(*this, other);                               \
  }

namespace Tessera {

template <class T>
concept RecordType = requires(const T& record) {
  T::SameFields(record, record);
};

}  // namespace Tessera
