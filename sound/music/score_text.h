// A score file as it is written: its headings, parts, patterns and sections, before anybody has played a bar.
// content/sound/README.md describes the format.
#pragma once

#include <map>
#include <string>
#include <utility>
#include <vector>

#include "sound/music/score.h"

namespace Tessera::Sounds {

struct TextLine {
  int number = 0;
  std::string text;
};

// One bar of rhythm. Drums have a row for every drum, other parts a single row.
struct Pattern {
  struct Row {
    int drum = 0;
    std::string steps;
  };
  std::vector<Row> rows;
};

struct Section {
  int line = 0;
  std::vector<TextLine> chords;
  std::string dynamics = "mf";
  std::vector<std::pair<std::string, std::vector<TextLine>>> parts;  // in the order written

  // Null when the part doesn't play in this section.
  std::vector<TextLine>* FindLines(const std::string& name);
  std::vector<TextLine>& PartLines(const std::string& name);
};

struct ScoreText {
  std::string path;
  Score score;        // headings and parts, still without notes
  double unit = 0.5;  // quarter notes of a note without a number
  std::vector<std::string> form;
  std::map<std::string, Pattern> patterns;
  std::map<std::string, Section> sections;

  // Ends the reading with the place and the reason.
  [[noreturn]] void Fail(int line, const std::string& problem) const;
};

// Throws std::runtime_error with file and line at the first mistake.
ScoreText ReadScoreText(const std::string& path);

std::string Trimmed(const std::string& text);

}  // namespace Tessera::Sounds
