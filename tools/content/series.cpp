#include "series.h"

#include <algorithm>
#include <functional>
#include <unordered_set>

#include "formula.h"

namespace Tessera::Content {

namespace {

// Runs `work` and adds the line number to its errors.
template <class Work>
auto InLine(int line, Work&& work) {
  try {
    return work();
  } catch (const SourceError&) {
    throw;
  } catch (const std::runtime_error& error) {
    throw SourceError(line, error.what());
  }
}

std::string_view Trimmed(std::string_view text) {
  while (!text.empty() && text.front() == ' ') text.remove_prefix(1);
  while (!text.empty() && text.back() == ' ') text.remove_suffix(1);
  return text;
}

// Replaces placeholders such as {tier} and {tier:02}. Leaves {0} for the game, and turns {{Hit_Count}} into
// {Hit_Count} for it.
std::string FillIn(std::string_view text, const Names& names) {
  std::string result;
  for (size_t at = 0; at < text.size();) {
    const size_t end = text.find('}', at);
    if (text.substr(at).starts_with("{{") && end != std::string_view::npos) {
      result += text.substr(at + 1, end - at);
      at = end + 2;
      continue;
    }
    if (text[at] != '{' || end == std::string_view::npos || at + 1 == end || std::isdigit(text[at + 1])) {
      result += text[at++];
      continue;
    }
    std::string_view formula = text.substr(at + 1, end - at - 1);
    size_t width = 0;
    if (const size_t colon = formula.find(":0"); colon != std::string_view::npos) {
      width = size_t(EvaluateNumber(formula.substr(colon + 2), {}));
      formula = formula.substr(0, colon);
    }
    const Value value = Evaluate(formula, names);
    std::string filled = value.index() ? std::get<std::string>(value) : NumberText(std::get<double>(value));
    if (filled.size() < width) filled.insert(0, width - filled.size(), '0');
    result += filled;
    at = end + 1;
  }
  return result;
}

Source FromValue(const Value& value, int line) {
  if (const double* number = std::get_if<double>(&value))
    return {Source::Kind::Number, line, NumberText(*number)};
  return {Source::Kind::Text, line, std::get<std::string>(value)};
}

// Calls `each` for every item of a list separated by commas.
void ForEachItem(std::string_view list, const std::function<void(std::string_view)>& each) {
  while (!list.empty()) {
    const size_t comma = std::min(list.find(','), list.size());
    each(Trimmed(list.substr(0, comma)));
    list.remove_prefix(std::min(comma + 1, list.size()));
  }
}

// For "m in Monsters" or "m in Monsters: Mossling, Dewdrop": calls `each` for every row, with its key as m
// and its members as m.family, m.weight and so on.
void ForEachTableRow(std::string_view name, std::string_view series, const Tables& tables, Names& names,
                     const std::function<void()>& each) {
  const size_t colon = std::min(series.find(':'), series.size());
  const std::string tableName(Trimmed(series.substr(0, colon)));
  const auto table = tables.find(tableName);
  if (table == tables.end()) throw std::runtime_error("there is no table \"" + tableName + "\" to loop over");

  const auto call = [&](const std::string& key, const Source& row) {
    const std::string start(name);
    // The previous row may have members that this one lacks.
    std::erase_if(names, [&](const auto& known) { return known.first.starts_with(start + "."); });
    names[start] = key;
    for (const auto& [member, value] : row.members) {
      if (value.IsText()) names[start + "." + member] = value.text;
      if (value.IsNumber()) names[start + "." + member] = value.Number();
    }
    each();
  };
  if (colon == series.size()) {
    for (const auto& [key, row] : table->second.members) call(key, row);
    return;
  }
  ForEachItem(series.substr(colon + 1), [&](std::string_view key) {
    const Source* row = table->second.Find(key);
    if (!row) throw std::runtime_error(tableName + " has no \"" + std::string(key) + "\"");
    call(std::string(key), *row);
  });
}

// For "tier = 1..28" or "kind = Weapon, Armor": calls `each` for every value, which `names` then contains
// as `tier` or `kind`.
// For "if tier > 2": calls `each` only if the condition is true.
void ForEachValue(std::string_view series, const Tables& tables, Names& names,
                  const std::function<void()>& each) {
  if (series.starts_with("if ")) {
    if (EvaluateNumber(series.substr(3), names) != 0) each();
    return;
  }
  if (const size_t in = series.find(" in "); in != std::string_view::npos)
    return ForEachTableRow(Trimmed(series.substr(0, in)), series.substr(in + 4), tables, names, each);
  const size_t equals = series.find('=');
  if (equals == std::string_view::npos)
    throw std::runtime_error("a series needs the form \"name = first..last\"");
  const std::string name(Trimmed(series.substr(0, equals)));
  ForEachItem(series.substr(equals + 1), [&](std::string_view item) {
    if (const size_t dots = item.find(".."); dots != std::string_view::npos) {
      const double last = EvaluateNumber(item.substr(dots + 2), names);
      for (double value = EvaluateNumber(item.substr(0, dots), names); value <= last; ++value) {
        names[name] = value;
        each();
      }
    } else {
      const bool isNumber = !item.empty() && (std::isdigit(item[0]) || item[0] == '-');
      names[name] = isNumber ? Value(EvaluateNumber(item, names)) : Value(std::string(item));
      each();
    }
  });
}

// Calls `each` for every combination of the series' values; once when there is no series.
void ForEachRow(const Source& row, const Tables& tables, Names names,
                const std::function<void(const Names&)>& each) {
  const Source* series = row.IsObject() ? row.Find("for") : nullptr;
  if (!series) return each(names);
  std::vector<std::string> lines;
  if (series->IsText()) lines.push_back(series->text);
  for (const auto& [name, line] : series->members) lines.push_back(line.text);
  std::function<void(size_t)> step = [&](size_t index) {
    if (index == lines.size()) return each(names);
    InLine(series->line,
           [&] { ForEachValue(FillIn(lines[index], names), tables, names, [&] { step(index + 1); }); });
  };
  step(0);
}

// Adds the members of `shared` that the row lacks, before the row's own ones. Only members such as `_power`
// at the start of the row stay in front, so that the formulas of the shared members can use them.
Source WithShared(const Source& row, const Source* shared) {
  if (!shared || !row.IsObject()) return row;
  const auto ownStart = std::ranges::find_if(
      row.members, [](const auto& member) { return member.name != "for" && !member.name.starts_with("_"); });
  Source result = row;
  result.members.assign(row.members.begin(), ownStart);
  for (const auto& member : shared->members)
    if (!row.Find(member.name)) result.members.push_back(member);
  result.members.insert(result.members.end(), ownStart, row.members.end());
  return result;
}

// Says which row of a series occurs again: ", the second time for m = Mossling".
std::string Again(const Source& row, const Names& names) {
  std::string text;
  for (const auto& [name, value] : names)
    if (row.IsObject() && row.Find("for") && !name.starts_with("_") && name.find('.') == std::string::npos)
      text +=
          (text.empty() ? ", the second time for " : ", ") + name + " = " + FillIn("{" + name + "}", names);
  return text;
}

Source ExpandValue(const Source& source, const Tables& tables, const Names& names);

Source ExpandObject(const Source& source, const Tables& tables, Names names) {
  Source result{source.kind, source.line};
  const Source* shared = nullptr;
  std::unordered_set<std::string> taken;
  for (const auto& [name, member] : source.members) {
    if (name == "for") continue;
    if (name.starts_with("*")) {
      shared = &member;
      continue;
    }
    const Source row = WithShared(member, shared);
    ForEachRow(row, tables, names, [&](const Names& rowNames) {
      const std::string rowName = InLine(row.line, [&] { return FillIn(name, rowNames); });
      Names known = rowNames;
      if (row.IsObject()) known["key"] = rowName;
      Source value = ExpandValue(row, tables, known);
      // Later members can use this value by its name.
      if (value.IsText()) names[rowName] = value.text;
      if (value.IsNumber()) names[rowName] = value.Number();
      if (rowName.starts_with("_")) return;
      if (!taken.insert(rowName).second)
        throw SourceError(row.line, "\"" + rowName + "\" is generated twice" + Again(row, rowNames));
      result.members.emplace_back(rowName, std::move(value));
    });
  }
  return result;
}

Source ExpandValue(const Source& source, const Tables& tables, const Names& names) {
  if (source.IsObject() && source.Find("for"))
    if (const Source* plain = source.Find("value")) return ExpandValue(*plain, tables, names);
  if (source.IsObject()) return ExpandObject(source, tables, names);
  if (source.IsList()) {
    Source result{source.kind, source.line};
    for (const auto& [name, member] : source.members)
      ForEachRow(member, tables, names, [&](const Names& rowNames) {
        result.members.emplace_back("", ExpandValue(member, tables, rowNames));
      });
    return result;
  }
  if (!source.IsText()) return source;
  return InLine(source.line, [&] {
    if (source.text.starts_with("=")) return FromValue(Evaluate(source.text.substr(1), names), source.line);
    return Source{Source::Kind::Text, source.line, FillIn(source.text, names)};
  });
}

}  // namespace

Source Expand(const Source& source, const Tables& tables) {
  return ExpandValue(source, tables, {});
}

}  // namespace Tessera::Content
