#include "sound/music/score_text.h"

#include <algorithm>
#include <fstream>
#include <map>
#include <sstream>
#include <stdexcept>

namespace Tessera::Sounds {

namespace {

const std::map<std::string, int>& DrumPitches() {
  static const std::map<std::string, int> pitches{
      {"kick", 36},           {"snare", 38},      {"stick", 37},     {"clap", 39},     {"hat", 42},
      {"pedal", 44},          {"open", 46},       {"crash", 49},     {"splash", 55},   {"ride", 51},
      {"bell", 53},           {"low-tom", 45},    {"mid-tom", 47},   {"high-tom", 50}, {"tambourine", 54},
      {"cowbell", 56},        {"bongo-high", 60}, {"bongo-low", 61}, {"conga", 63},    {"maracas", 70},
      {"cabasa", 69},         {"claves", 75},     {"wood-high", 76}, {"wood-low", 77}, {"triangle", 81},
      {"triangle-short", 80}, {"shaker", 82},     {"sleigh", 83},    {"castanets", 85}};
  return pitches;
}

std::string WithoutComment(const std::string& text) {
  for (size_t i = 0; i < text.size(); ++i)
    if (text[i] == '#' && (i == 0 || text[i - 1] == ' ' || text[i - 1] == '\t')) return text.substr(0, i);
  return text;
}

class ScoreReader {
 public:
  explicit ScoreReader(const std::string& path) { text_.path = path; }

  ScoreText Read() {
    std::ifstream file(text_.path);
    if (!file) throw std::runtime_error("cannot read " + text_.path);
    std::string written;
    for (line_ = 1; std::getline(file, written); ++line_) {
      const std::string content = WithoutComment(written);
      if (Trimmed(content).empty()) continue;
      try {
        if (content[0] == ' ' || content[0] == '\t')
          ReadIndented(content);
        else
          ReadHeading(content);
      } catch (const std::exception& problem) {
        text_.Fail(line_, problem.what());
      }
    }
    if (text_.form.empty()) text_.Fail(line_, "the score ends without a form");
    return std::move(text_);
  }

 private:
  [[noreturn]] static void Fail(const std::string& problem) { throw std::runtime_error(problem); }

  void ReadHeading(const std::string& text) {
    std::istringstream words(text);
    std::string word, value;
    words >> word;
    std::getline(words, value);
    value = Trimmed(value);
    section_ = nullptr;
    pattern_ = nullptr;
    if (word == "title")
      text_.score.title = value;
    else if (word == "key")
      text_.score.key = Key(value);
    else if (word == "tempo")
      text_.score.tempo = std::stod(value);
    else if (word == "swing")
      text_.score.swing = std::stod(value) / 100.0;
    else if (word == "loudness")
      text_.score.loudness = std::stod(value);
    else if (word == "hall")
      text_.score.hallSeconds = std::stod(value);
    else if (word == "loop")
      text_.score.isLoop = true;
    else if (word == "meter")
      ReadMeter(value);
    else if (word == "unit")
      text_.unit = ReadFraction(value);
    else if (word == "form")
      ReadForm(value);
    else if (word == "part")
      ReadPart(value);
    else if (word == "pattern")
      StartPattern(value);
    else if (word == "section")
      StartSection(value);
    else
      Fail("unknown heading '" + word + "'");
  }

  static double ReadFraction(const std::string& text) {
    const size_t slash = text.find('/');
    return 4.0 * std::stod(text) / std::stod(text.substr(slash + 1));
  }

  void ReadMeter(const std::string& value) { text_.score.barLength = ReadFraction(value); }

  void ReadForm(const std::string& value) {
    std::istringstream names(value);
    for (std::string name; names >> name;) text_.form.push_back(name);
  }

  // Reads a part such as "lead  Violins Fast  level -2  pan 20".
  void ReadPart(const std::string& value) {
    std::istringstream words(value);
    Part part;
    words >> part.name;
    for (std::string word; words >> word;) {
      const bool isOption = word[0] >= 'a' && word[0] <= 'z';
      if (!isOption) {
        part.instrument += (part.instrument.empty() ? "" : " ") + word;
      } else if (word == "breath") {
        part.isBreathing = true;
      } else {
        double number = 0.0;
        if (!(words >> number)) Fail("'" + word + "' needs a number");
        SetOption(part, word, number);
      }
    }
    text_.score.parts.push_back(part);
  }

  static void SetOption(Part& part, const std::string& name, double number) {
    struct Option {
      double Part::*field;
      double divisor;
    };
    static const std::map<std::string, Option> options{
        {"level", {&Part::level, 1}},   {"pan", {&Part::pan, 100}},     {"hall", {&Part::hall, 100}},
        {"lowcut", {&Part::lowCut, 1}}, {"bright", {&Part::bright, 1}}, {"ring", {&Part::ring, 1}},
        {"gate", {&Part::gate, 100}},   {"strum", {&Part::strum, 1000}}};
    static const std::map<std::string, int Part::*> wholeOptions{
        {"octave", &Part::octave}, {"around", &Part::around}, {"voices", &Part::voices}};
    if (const auto option = options.find(name); option != options.end())
      part.*option->second.field = number / option->second.divisor;
    else if (const auto whole = wholeOptions.find(name); whole != wholeOptions.end())
      part.*whole->second = int(number);
    else
      Fail("unknown option '" + name + "'");
  }

  void StartPattern(const std::string& value) {
    std::istringstream words(value);
    std::string name, steps;
    words >> name;
    std::getline(words, steps);
    pattern_ = &text_.patterns[name];
    if (!Trimmed(steps).empty()) AddRow(0, steps);
  }

  void AddRow(int drum, const std::string& steps) {
    Pattern::Row row{drum, {}};
    for (char step : steps)
      if (step != ' ' && step != '\t') row.steps += step;
    pattern_->rows.push_back(row);
  }

  void StartSection(const std::string& value) {
    std::istringstream words(value);
    std::string name, like, model;
    words >> name >> like >> model;
    Section section;
    if (like == "like") {
      if (!text_.sections.contains(model)) Fail("there is no section '" + model + "' yet");
      section = text_.sections[model];
    }
    section.line = line_;
    section_ = &(text_.sections[name] = section);
    renewed_.clear();
  }

  void ReadIndented(const std::string& content) {
    std::istringstream words(content);
    std::string word, value;
    words >> word;
    std::getline(words, value);
    value = Trimmed(value);
    if (pattern_) {
      const auto drum = DrumPitches().find(word);
      if (drum == DrumPitches().end()) Fail("unknown drum '" + word + "'");
      AddRow(drum->second, value);
    } else if (!section_) {
      Fail("an indented line outside a pattern or section");
    } else if (word == "dynamics") {
      section_->dynamics = value;
    } else {
      const bool isChords = word == "chords";
      if (!isChords && !FindPart(word)) Fail("there is no part '" + word + "'");
      std::vector<TextLine>& lines = isChords ? section_->chords : section_->PartLines(word);
      // A section may start as a copy of another one. Then its first line for a part, or for the chords,
      // replaces the copied lines. Further lines are added.
      if (std::find(renewed_.begin(), renewed_.end(), word) == renewed_.end()) {
        renewed_.push_back(word);
        lines.clear();
      }
      lines.push_back({line_, value});
    }
  }

  Part* FindPart(const std::string& name) {
    for (Part& part : text_.score.parts)
      if (part.name == name) return &part;
    return nullptr;
  }

  ScoreText text_;
  int line_ = 0;
  Pattern* pattern_ = nullptr;
  Section* section_ = nullptr;
  std::vector<std::string> renewed_;
};

}  // namespace

std::string Trimmed(const std::string& text) {
  const size_t first = text.find_first_not_of(" \t");
  if (first == std::string::npos) return {};
  return text.substr(first, text.find_last_not_of(" \t") - first + 1);
}

std::vector<TextLine>* Section::FindLines(const std::string& name) {
  for (auto& [part, lines] : parts)
    if (part == name) return &lines;
  return nullptr;
}

std::vector<TextLine>& Section::PartLines(const std::string& name) {
  std::vector<TextLine>* lines = FindLines(name);
  return lines ? *lines : parts.emplace_back(name, std::vector<TextLine>{}).second;
}

void ScoreText::Fail(int line, const std::string& problem) const {
  throw std::runtime_error(path + ":" + std::to_string(line) + ": " + problem);
}

ScoreText ReadScoreText(const std::string& path) {
  return ScoreReader(path).Read();
}

}  // namespace Tessera::Sounds
