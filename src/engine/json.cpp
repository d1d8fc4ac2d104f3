#include "engine/json.h"

#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include <algorithm>
#include <charconv>
#include <cmath>

namespace Tessera {

void JsonWriter::Open(char bracket) {
  if (needsComma_) text_ += ',';
  text_ += bracket;
  needsComma_ = false;
}

void JsonWriter::Close(char bracket) {
  text_ += bracket;
  needsComma_ = true;
}

void JsonWriter::Raw(std::string_view json) {
  if (needsComma_) text_ += ',';
  text_ += json;
  needsComma_ = true;
}

void JsonWriter::Quote(std::string_view value) {
  text_ += '"';
  size_t plainFrom = 0;
  for (size_t i = 0; i < value.size(); ++i) {
    const auto letter = static_cast<unsigned char>(value[i]);
    if (letter >= 0x20 && letter != '"' && letter != '\\') continue;
    text_ += value.substr(plainFrom, i - plainFrom);
    plainFrom = i + 1;
    if (letter == '"' || letter == '\\') {
      (text_ += '\\') += char(letter);
    } else {
      static constexpr char digits[] = "0123456789abcdef";
      ((text_ += "\\u00") += digits[letter >> 4]) += digits[letter & 15];
    }
  }
  text_ += value.substr(plainFrom);
  text_ += '"';
}

void JsonWriter::Text(std::string_view value) {
  if (needsComma_) text_ += ',';
  Quote(value);
  needsComma_ = true;
}

void JsonWriter::Member(std::string_view name) {
  Text(name);
  text_ += ':';
  needsComma_ = false;
}

template <class Value>
void JsonWriter::Digits(Value value) {
  char digits[32];
  const auto end = std::to_chars(digits, digits + sizeof digits, value).ptr;
  Raw({digits, size_t(end - digits)});
}

void JsonWriter::Integer(int64_t value) {
  Digits(value);
}
void JsonWriter::Unsigned(uint64_t value) {
  Digits(value);
}
void JsonWriter::Number(double value) {
  std::isfinite(value) ? Digits(value) : Null();
}
void JsonWriter::Number(float value) {
  std::isfinite(value) ? Digits(value) : Null();
}

struct JsonDocument::Tree {
  std::string text;  // parsed in place: the tree's strings point into it
  rapidjson::Document document;
};

JsonDocument::JsonDocument(std::string text) : tree_(std::make_unique<Tree>()) {
  tree_->text = std::move(text);
  constexpr unsigned flags = rapidjson::kParseInsituFlag | rapidjson::kParseCommentsFlag |
                             rapidjson::kParseTrailingCommasFlag | rapidjson::kParseFullPrecisionFlag |
                             rapidjson::kParseIterativeFlag;
  tree_->document.ParseInsitu<flags>(tree_->text.data());
  if (!tree_->document.HasParseError()) return;
  const size_t place = std::min(tree_->document.GetErrorOffset(), tree_->text.size());
  // The line number is too high if a string before the error contains "\n", because parsing in place has
  // turned that into a line break.
  const auto line = 1 + std::count(tree_->text.begin(), tree_->text.begin() + long(place), '\n');
  error_ =
      "line " + std::to_string(line) + ": " + rapidjson::GetParseError_En(tree_->document.GetParseError());
}

JsonDocument::~JsonDocument() = default;

JsonValue JsonDocument::Root() const {
  return JsonValue(&tree_->document);
}

namespace {
const rapidjson::Value& Node(const void* node) {
  static const rapidjson::Value absent;
  return node ? *static_cast<const rapidjson::Value*>(node) : absent;
}
}  // namespace

bool JsonValue::IsNull() const {
  return Node(node_).IsNull();
}
bool JsonValue::IsObject() const {
  return Node(node_).IsObject();
}
bool JsonValue::IsArray() const {
  return Node(node_).IsArray();
}
bool JsonValue::IsText() const {
  return Node(node_).IsString();
}

bool JsonValue::Get(bool& value) const {
  if (!Node(node_).IsBool()) return false;
  value = Node(node_).GetBool();
  return true;
}

bool JsonValue::Get(int64_t& value) const {
  const rapidjson::Value& node = Node(node_);
  if (node.IsInt64()) {
    value = node.GetInt64();
    return true;
  }
  if (!node.IsDouble() || std::abs(node.GetDouble()) >= 9.2e18 ||
      node.GetDouble() != std::floor(node.GetDouble()))
    return false;
  value = int64_t(node.GetDouble());
  return true;
}

bool JsonValue::Get(uint64_t& value) const {
  if (!Node(node_).IsUint64()) return false;
  value = Node(node_).GetUint64();
  return true;
}

bool JsonValue::Get(double& value) const {
  if (!Node(node_).IsNumber()) return false;
  value = Node(node_).GetDouble();
  return true;
}

bool JsonValue::Get(std::string& value) const {
  if (!Node(node_).IsString()) return false;
  value.assign(Node(node_).GetString(), Node(node_).GetStringLength());
  return true;
}

size_t JsonValue::Size() const {
  const rapidjson::Value& node = Node(node_);
  return node.IsArray() ? node.Size() : node.IsObject() ? node.MemberCount() : 0;
}

JsonValue JsonValue::At(size_t index) const {
  const rapidjson::Value& node = Node(node_);
  if (node.IsArray()) return JsonValue(&node[rapidjson::SizeType(index)]);
  return JsonValue(&(node.MemberBegin() + long(index))->value);
}

std::string_view JsonValue::NameAt(size_t index) const {
  const rapidjson::Value& name = (Node(node_).MemberBegin() + long(index))->name;
  return {name.GetString(), name.GetStringLength()};
}

JsonValue JsonValue::operator[](std::string_view name) const {
  const rapidjson::Value& node = Node(node_);
  if (!node.IsObject()) return JsonValue(nullptr);
  const auto found =
      node.FindMember(rapidjson::Value(rapidjson::StringRef(name.data(), rapidjson::SizeType(name.size()))));
  return JsonValue(found == node.MemberEnd() ? nullptr : &found->value);
}

bool JsonDetail::ReadWholeKey(std::string_view text, int64_t& key) {
  const auto [end, fault] = std::from_chars(text.data(), text.data() + text.size(), key);
  return fault == std::errc() && end == text.data() + text.size();
}

}  // namespace Tessera
