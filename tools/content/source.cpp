#include "source.h"

#include <rapidjson/error/en.h>
#include <rapidjson/reader.h>

#include <algorithm>

#include "engine/json.h"

namespace Tessera::Content {

namespace {

// Receives what the JSON reader finds in the text, and builds the values from it.
class Builder {
 public:
  Builder(const std::string& text, const rapidjson::StringStream& stream) : text_(text), stream_(stream) {}

  bool Null() { return Put({Source::Kind::Null, Line()}); }
  bool Bool(bool value) { return Put({Source::Kind::Bool, Line(), value ? "true" : "false"}); }
  bool RawNumber(const char* digits, unsigned length, bool) {
    return Put({Source::Kind::Number, Line(), std::string(digits, length)});
  }
  bool String(const char* letters, unsigned length, bool) {
    return Put({Source::Kind::Text, Line(), std::string(letters, length)});
  }
  bool StartObject() { return Open(Source::Kind::Object); }
  bool StartArray() { return Open(Source::Kind::List); }
  bool EndObject(unsigned) { return Close(); }
  bool EndArray(unsigned) { return Close(); }
  bool Key(const char* letters, unsigned length, bool) {
    std::string name(letters, length);
    if (open_.back()->Find(name)) throw SourceError(Line(), "\"" + name + "\" is defined twice");
    open_.back()->members.emplace_back(std::move(name), Source());
    return true;
  }
  // Never called, because numbers keep their original text: see RawNumber.
  bool Int(int) { return false; }
  bool Uint(unsigned) { return false; }
  bool Int64(int64_t) { return false; }
  bool Uint64(uint64_t) { return false; }
  bool Double(double) { return false; }

  Source root;

 private:
  int Line() {
    const size_t reached = stream_.Tell();
    line_ += int(std::count(text_.begin() + long(counted_), text_.begin() + long(reached), '\n'));
    counted_ = reached;
    return line_;
  }
  Source& Place() {
    if (open_.empty()) return root;
    auto& members = open_.back()->members;
    if (open_.back()->IsList()) members.emplace_back();
    return members.back().value;
  }
  bool Put(Source value) {
    Place() = std::move(value);
    return true;
  }
  bool Open(Source::Kind kind) {
    Source& place = Place();
    place = {kind, Line()};
    open_.push_back(&place);  // stays valid: the enclosing value gets no members until this one is closed
    return true;
  }
  bool Close() {
    open_.pop_back();
    return true;
  }

  const std::string& text_;
  const rapidjson::StringStream& stream_;
  std::vector<Source*> open_;
  size_t counted_ = 0;
  int line_ = 1;
};

void Write(JsonWriter& out, const Source& source) {
  switch (source.kind) {
    case Source::Kind::Text:
      out.Text(source.text);
      break;
    case Source::Kind::Object:
      out.BeginObject();
      for (const auto& [name, member] : source.members) {
        out.Member(name);
        Write(out, member);
      }
      out.EndObject();
      break;
    case Source::Kind::List:
      out.BeginArray();
      for (const auto& [name, member] : source.members) Write(out, member);
      out.EndArray();
      break;
    case Source::Kind::Null:
      out.Null();
      break;
    default:
      out.Raw(source.text);
  }
}

}  // namespace

const Source* Source::Find(std::string_view name) const {
  for (const auto& [memberName, member] : members)
    if (memberName == name) return &member;
  return nullptr;
}

Source ParseSource(const std::string& text) {
  rapidjson::StringStream stream(text.c_str());
  Builder builder(text, stream);
  rapidjson::Reader reader;
  constexpr unsigned kFlags = rapidjson::kParseCommentsFlag | rapidjson::kParseTrailingCommasFlag |
                              rapidjson::kParseNumbersAsStringsFlag;
  if (const auto result = reader.Parse<kFlags>(stream, builder); !result) {
    const long line = 1 + std::count(text.begin(), text.begin() + long(result.Offset()), '\n');
    throw SourceError(int(line), rapidjson::GetParseError_En(result.Code()));
  }
  return std::move(builder.root);
}

std::string ToJsonText(const Source& source) {
  JsonWriter out;
  Write(out, source);
  return out.Take();
}

}  // namespace Tessera::Content
