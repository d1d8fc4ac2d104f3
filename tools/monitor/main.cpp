// larkspire_monitor: lets developers read and change saved data. Its help lists the commands.
#include <charconv>
#include <cstdio>
#include <iostream>
#include <iterator>
#include <stdexcept>

#include "engine/log.h"
#include "engine/resources.h"
#include "monitor/monitoring_manager.h"

using namespace Tessera;

namespace {

std::string Input() {
  return {std::istreambuf_iterator<char>(std::cin), {}};
}

std::string NeedGold(const std::string& word) {
  int level = 0;
  const auto [end, error] = std::from_chars(word.data(), word.data() + word.size(), level);
  if (error != std::errc() || end != word.data() + word.size())
    throw std::runtime_error("\"" + word + "\" isn't a level.");
  AbilitySTO abilities;
  if (!Resources(LARKSPIRE_CONTENT).Read("STO/AbilitySTO.json", abilities))
    throw std::runtime_error("The game's tables haven't been built yet. ./play builds them.");
  return "Gold needed up to this level: " + std::to_string(MonitoringManager::GetNeedGold(abilities, level)) +
         "\n";
}

std::string Widgets(const std::string& layout) {
  const LayoutReport report = LayoutReader(LARKSPIRE_CONTENT).Read(layout);
  if (!report.fault.empty()) throw std::runtime_error(layout + ": " + report.fault);
  if (!report.duplicates.empty())
    throw std::runtime_error(layout + " contains " + report.duplicates[0] + " twice.");
  return MonitoringManager::OnEditorDicCopyToEnum(report);
}

struct Command {
  const char *name, *argument, *help;
  std::string (*run)(const std::string& argument);
};
constexpr Command kCommands[] = {
    {"read", "FILE", "print a saved document, such as ~/.local/share/Larkspire/documents/PlayerData@1",
     [](const std::string& file) { return MonitoringManager::Read(file); }},
    {"write", "FILE",
     "replace a saved document with the text from standard input; a running game ends without saving",
     [](const std::string& file) {
       MonitoringManager::Write(file, Input());
       return std::string();
     }},
    {"decompress", "", "convert a document of the services from standard input to readable text",
     [](const std::string&) { return MonitoringManager::Decompress(Input()); }},
    {"compress", "",
     "convert text from standard input to the form of the services; games accept changed progress only as a "
     "backup that larkspire_operator restores",
     [](const std::string&) { return MonitoringManager::Compress(Input()) + "\n"; }},
    {"need-gold", "LEVEL", "print the gold needed to train attack from the beginning to this level",
     NeedGold},
    {"widgets", "LAYOUT", "print the lines with which a class declares the layout's widgets", Widgets},
};

int ShowHelp(std::FILE* out) {
  std::fputs("Usage: larkspire_monitor COMMAND ...\n\n", out);
  for (const Command& command : kCommands)
    std::fprintf(out, "  %-11s %-7s %s\n", command.name, command.argument, command.help);
  return out == stderr;
}

}  // namespace

int main(int count, char** words) {
  SetLogLevel(LogLevel::Error);
  const std::string_view name = count > 1 ? words[1] : "help";
  if (name == "help" || name == "--help") return ShowHelp(stdout);
  for (const Command& command : kCommands) {
    if (name != command.name || count != (*command.argument ? 3 : 2)) continue;
    try {
      std::fputs(command.run(count > 2 ? words[2] : "").c_str(), stdout);
      return 0;
    } catch (const std::exception& fault) {
      std::fprintf(stderr, "%s\n", fault.what());
      return 1;
    }
  }
  return ShowHelp(stderr);
}
