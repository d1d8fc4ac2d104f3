// A score file as it is written: its headings, parts, patterns and sections, before they are turned into
// notes. content/sound/README.md describes the format.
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

// One bar of rhythm. Drum patterns have a row for each drum, other patterns a single row.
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

  // Returns nullptr if the part doesn't play in this section.
  std::vector<TextLine>* FindLines(const std::string& name);
  std::vector<TextLine>& PartLines(const std::string& name);
};

struct ScoreText {
  std::string path;
  Score score;        // headings and parts, still without notes
  double unit = 0.5;  // length of a note without a number, in quarter notes
  std::vector<std::string> form;
  std::map<std::string, Pattern> patterns;
  std::map<std::string, Section> sections;

  // Throws std::runtime_error with the file, the line and the problem.
  [[noreturn]] void Fail(int line, const std::string& problem) const;
};

// Throws std::runtime_error with file and line at the first mistake.
ScoreText ReadScoreText(const std::string& path);

std::string Trimmed(const std::string& text);

}  // namespace Tessera::Sounds
