// Converts tables and texts into the form that the game reads.
//
//   larkspire_content SOURCE TARGET     SOURCE holds tables/ and texts/; the result replaces TARGET/STO
//
// Reports faults in the source with their file and line. If there are any, nothing is written.
#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <set>

#include "engine/files.h"
#include "series.h"
#include "texts.h"

namespace {

using namespace Tessera;
using namespace Tessera::Content;
namespace fs = std::filesystem;

int faults = 0;

void Report(const fs::path& file, int line, const std::string& message) {
  std::fprintf(stderr, "%s:%d: %s\n", file.c_str(), line, message.c_str());
  ++faults;
}

std::vector<fs::path> SourceFiles(const fs::path& folder) {
  std::vector<fs::path> files;
  for (const auto& entry : fs::directory_iterator(folder))
    if (entry.path().extension() == ".json") files.push_back(entry.path());
  std::sort(files.begin(), files.end());
  return files;
}

// Merges `part` into `whole`. Dictionaries and lists that both contain are joined, so they can be split
// between files.
void Join(Source& whole, Source part) {
  whole.kind = Source::Kind::Object;
  for (auto& [name, member] : part.members) {
    auto* known = const_cast<Source*>(whole.Find(name));
    if (!known) {
      whole.members.emplace_back(name, std::move(member));
      continue;
    }
    if (known->IsList() && member.IsList()) {
      std::ranges::move(member.members, std::back_inserter(known->members));
      continue;
    }
    if (!known->IsObject() || !member.IsObject())
      throw SourceError(member.line, "\"" + name + "\" is already in another file of this table");
    std::set<std::string_view> taken;
    for (const auto& row : known->members) taken.insert(row.name);
    for (const auto& row : member.members)
      if (taken.contains(row.name))
        throw SourceError(row.value.line, "\"" + row.name + "\" is already in another file of this table");
    known->members.insert(known->members.end(), std::make_move_iterator(member.members.begin()),
                          std::make_move_iterator(member.members.end()));
  }
}

template <class Work>
void ForEachFile(const std::vector<fs::path>& files, const Tables& tables, Work&& work) {
  for (const fs::path& file : files) {
    try {
      const Source source = Expand(ParseSource(ReadFile(file).value_or("")), tables);
      if (!source.IsObject()) throw SourceError(1, "the file must contain an object");
      work(file, source);
    } catch (const SourceError& error) {
      Report(file, error.line, error.what());
    }
  }
}

// ItemSTO.json and ItemSTO.packs.json are parts of one table.
std::string TableOf(const fs::path& file) {
  const std::string name = file.filename().string();
  return name.substr(0, name.find('.'));
}

Tables Build(const fs::path& source) {
  std::vector<fs::path> files = SourceFiles(source / "tables");
  const auto ofGame = std::ranges::stable_partition(
      files, [](const fs::path& file) { return !TableOf(file).ends_with("STO"); });

  // Tables whose names end in STO come last, because series in them can go through the rows of the other
  // tables.
  Tables subjects, tables;
  ForEachFile({files.begin(), ofGame.begin()}, {},
              [&](const fs::path& file, const Source& part) { Join(subjects[TableOf(file)], part); });
  if (faults) return {};
  ForEachFile({ofGame.begin(), files.end()}, subjects,
              [&](const fs::path& file, const Source& part) { Join(tables[TableOf(file)], part); });
  ForEachFile(SourceFiles(source / "texts"), subjects, [&](const fs::path&, const Source& part) {
    Source rows{Source::Kind::Object, 1};
    for (const auto& [key, texts] : part.members) rows.members.emplace_back(key, LanguageRow(key, texts));
    Join(tables["LanguageSTO"], {Source::Kind::Object, 1, "", {{"Dic", std::move(rows)}}});
  });
  return tables;
}

}  // namespace

int main(int count, char** arguments) {
  if (count != 3) {
    std::fprintf(stderr, "usage: larkspire_content SOURCE TARGET\n");
    return 2;
  }
  const fs::path source = arguments[1], target = fs::path(arguments[2]) / "STO";
  std::error_code fault;
  for (const char* part : {"tables", "texts"})
    if (!fs::is_directory(source / part, fault)) Report(source / part, 0, "isn't a folder");
  if (faults) return 2;

  const Tables tables = Build(source);
  if (faults) return 1;

  fs::create_directories(target, fault);  // if this fails, writing the tables reports it
  for (const auto& [name, table] : tables) {
    const fs::path file = target / (name + ".json");
    const std::string text = ToJsonText(table);
    if (ReadFile(file) != text && !WriteFileSafely(file, text, FileReaders::Everybody))
      Report(file, 0, "can't be written");
  }
  if (faults) return 1;
  // Removes tables that another version of the content has left. Otherwise the content check would include
  // them.
  for (const fs::path& file : SourceFiles(target))
    if (!tables.contains(file.stem().string())) fs::remove(file, fault);
  return 0;
}
