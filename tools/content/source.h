// Content as people write it: JSON with comments. Each value knows its line, for error messages.
#pragma once

#include <cstdlib>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

namespace Tessera::Content {

struct Source {
  enum class Kind { Null, Bool, Number, Text, List, Object };
  struct Member;

  Kind kind = Kind::Null;
  int line = 0;
  std::string text;             // of a text, a number or a bool
  std::vector<Member> members;  // of an object; those of a list have no names

  const Source* Find(std::string_view name) const;
  bool IsText() const { return kind == Kind::Text; }
  bool IsNumber() const { return kind == Kind::Number; }
  double Number() const { return std::strtod(text.c_str(), nullptr); }
  bool IsObject() const { return kind == Kind::Object; }
  bool IsList() const { return kind == Kind::List; }
};

struct Source::Member {
  std::string name;
  Source value;
};

// A fault in a file, with its line.
struct SourceError : std::runtime_error {
  SourceError(int line, const std::string& message) : std::runtime_error(message), line(line) {}
  int line;
};

Source ParseSource(const std::string& text);
std::string ToJsonText(const Source& source);

}  // namespace Tessera::Content
