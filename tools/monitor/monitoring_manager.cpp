#include "monitor/monitoring_manager.h"

#include <cctype>
#include <stdexcept>

#include "account/documents/document_store.h"
#include "account/documents/player_documents.h"
#include "account/server_names.h"
#include "account/signin/duplicate_login.h"
#include "core/encoding/compression.h"
#include "stats/formulas/growth_formulas.h"

namespace Tessera {

namespace {

[[noreturn]] void Refuse(const std::string& sentence) {
  throw std::runtime_error(sentence);
}

std::string InLines(std::string_view json) {
  std::string lines;
  int depth = 0;
  bool isText = false, isEscaped = false;
  for (const char sign : json) {
    const bool wasText = isText, closes = sign == '}' || sign == ']';
    if (sign == '"' && !isEscaped) isText = !isText;
    isEscaped = isText && sign == '\\' && !isEscaped;
    if (!wasText) {
      if (std::isspace(static_cast<unsigned char>(sign))) continue;
      depth -= closes;
      const char last = lines.empty() ? ' ' : lines.back();
      const bool isFirst = last == '{' || last == '[';
      if (last == ',' || isFirst != closes) lines += '\n' + std::string(size_t(2 * depth), ' ');
      depth += sign == '{' || sign == '[';
    }
    lines += sign;
    if (!wasText && sign == ':') lines += ' ';
  }
  return lines + '\n';
}

// Returns the path of the first member of `one` that `other` lacks, such as "PlayerTitleUseData.Level". Empty
// if none is missing.
std::string MemberMissing(JsonValue other, JsonValue one) {
  for (size_t i = 0; i < one.Size(); ++i) {
    const std::string name(one.IsObject() ? one.NameAt(i) : std::to_string(i));
    if (!one.IsObject() && i >= other.Size()) return name;
    const JsonValue member = one.IsObject() ? other[name] : other.At(i);
    if (!member.Exists()) return name;
    if (const std::string below = MemberMissing(member, one.At(i)); !below.empty()) return name + '.' + below;
  }
  return "";
}

// Refuses unknown and missing members: with a typo in a name, or another kind of document, the player would
// lose data.
template <class Document>
Document Parse(const std::string& json) {
  const JsonDocument given(json);
  if (!given.IsValid()) Refuse("The text can't be read: " + given.Error());
  Document document;
  Document::VisitFields(document, [&given](std::string_view name, auto& field) {
    const JsonValue member = given.Root()[name];
    if (member.Exists() && !ReadJson(member, field))
      Refuse("A value in " + std::string(name) + " has the wrong type.");
  });
  const JsonDocument whole(ToJson(document));
  if (const std::string name = MemberMissing(whole.Root(), given.Root()); !name.empty())
    Refuse("The game has no field " + name + ".");
  if (const std::string name = MemberMissing(given.Root(), whole.Root()); !name.empty())
    Refuse("The text lacks the field " + name + ".");
  return document;
}

template <class Document>
Document ReadSaved(const std::filesystem::path& file) {
  Document document;
  std::string json, fault = DocumentStore::Look(file, json);
  if (fault.empty()) FromJson(json, document, &fault);
  if (!fault.empty()) Refuse(file.string() + " can't be read: " + fault + ".");
  return document;
}

template <class Document>
void Replace(const std::filesystem::path& file, const std::string& json) {
  const Document saved = ReadSaved<Document>(file);
  Document document = Parse<Document>(json);
  document.PlayfabId = saved.PlayfabId;
  document.Version = saved.Version;
  if constexpr (std::is_same_v<Document, PlayerData>) document.PlayedRunList = saved.PlayedRunList;

  const std::filesystem::path folder = file.parent_path();
  DocumentStore documents(folder);
  const bool isWritten = UserDuplicateSystem::TakeFolder(folder.parent_path(), saved.PlayfabId, [&] {
    documents.Write(file.filename().string(), ToJson(document));
    return documents.Finish();
  });
  if (isWritten) return;
  documents.Forget();
  Refuse(file.string() + " can't be written.");
}

bool IsAccount(const std::filesystem::path& file) {
  return file.filename().string().starts_with(ServerCallNameSystem::GetUserInfoClientFileName());
}

}  // namespace

std::string MonitoringManager::Read(const std::filesystem::path& file) {
  return InLines(IsAccount(file) ? ToJson(ReadSaved<UserInfoData>(file))
                                 : ToJson(ReadSaved<PlayerData>(file)));
}

void MonitoringManager::Write(const std::filesystem::path& path, const std::string& json) {
  // Replace() needs the two folders above the file, which a relative path may lack.
  const std::filesystem::path file = std::filesystem::absolute(path);
  if (file.filename().string().find('.') != std::string::npos)
    Refuse(file.string() + " isn't a document that the game reads.");
  IsAccount(file) ? Replace<UserInfoData>(file, json) : Replace<PlayerData>(file, json);
}

std::string MonitoringManager::Compress(const std::string& json) {
  const JsonDocument document(json);
  if (!document.IsValid()) Refuse("The text can't be read: " + document.Error());
  return Compression::Compress(json);
}

std::string MonitoringManager::Decompress(std::string_view value) {
  const std::optional<std::string> json = Compression::Decompress(value);
  if (!json || !JsonDocument(*json).IsValid()) Refuse("The input isn't a document of the services.");
  return InLines(*json);
}

int64_t MonitoringManager::GetNeedGold(const AbilitySTO& abilities, int lastLevel) {
  const AbilityInfo& attack = *abilities.GoldUpDic.Find("Ability_Gold_AttackStat");
  if (lastLevel > attack.Upgrade_Max_Level)
    Refuse("The highest level is " + std::to_string(attack.Upgrade_Max_Level) + ".");
  return Calculation::CalculationAbilityUpgradeSystem::GetNeedGold(attack, 0, lastLevel);
}

std::string MonitoringManager::OnEditorDicCopyToEnum(const LayoutReport& layout) {
  std::string lines;
  const auto add = [&lines](const char* name, const LayoutReport::Names& widgets) {
    if (widgets.empty()) return;
    lines += std::string("  WIDGETS(") + name;
    for (const std::string& widget : widgets) lines += ", " + widget;
    lines += ")\n";
  };
  LayoutReport::Names texts = layout.texts;
  texts.insert(texts.end(), layout.plainTexts.begin(), layout.plainTexts.end());
  add("ButtonEnum", layout.buttons);
  add("TextEnum", texts);
  add("ImageEnum", layout.images);
  add("TabContentEnum", layout.tabContents);
  add("SlotContentEnum", layout.slotContents);
  add("WindowEnum", layout.windows);
  add("GetObjectEnum", layout.objects);
  return lines;
}

}  // namespace Tessera
