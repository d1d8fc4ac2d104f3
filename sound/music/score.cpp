#include "sound/music/score.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <sstream>
#include <stdexcept>

#include "sound/music/accompaniment.h"
#include "sound/music/notation.h"
#include "sound/music/score_text.h"

namespace Tessera::Sounds {

namespace {

// A section at one of its positions in the piece, and its loudness there.
struct Passage {
  double start, length;  // quarter notes
  int fromVelocity, toVelocity;

  int VelocityAt(double beat) const {
    const double share = (beat - start) / length;
    return int(std::lround(fromVelocity + share * (toVelocity - fromVelocity)));
  }
};

bool IsPattern(const TextLine& bar) {
  return bar.text == "-" || (bar.text[0] == '{' && bar.text.back() == '}');
}

// Turns the text of a score into notes, section by section, in the order given by the heading "form".
class Arranger {
 public:
  explicit Arranger(ScoreText text) : text_(std::move(text)), score_(text_.score) {}

  Score Arrange() {
    try {
      // Place all chords before the notes: a bass line may lead to the first chord of the next section.
      for (const std::string& name : text_.form) {
        if (!text_.sections.contains(name))
          throw std::runtime_error("the form names a section '" + name + "' that is not there");
        PlaceChords(text_.sections[name]);
      }
      double start = 0.0;
      for (const std::string& name : text_.form) start = PlaceParts(text_.sections[name], start);
    } catch (const std::exception& problem) {
      text_.Fail(line_, problem.what());
    }
    return std::move(score_);
  }

 private:
  [[noreturn]] static void Fail(const std::string& problem) { throw std::runtime_error(problem); }

  // Splits lines at the bar lines and writes out repeats such as "{walk}*4" and "%".
  std::vector<TextLine> SplitBars(const std::vector<TextLine>& lines) {
    std::vector<TextLine> bars;
    for (const TextLine& line : lines) {
      line_ = line.number;
      std::istringstream pieces(line.text);
      for (std::string piece; std::getline(pieces, piece, '|');) {
        std::string text = Trimmed(piece);
        if (text.empty()) continue;
        int count = 1;
        const size_t star = text.rfind('*');
        if (star != std::string::npos) {
          count = std::stoi(text.substr(star + 1));
          text = Trimmed(text.substr(0, star));
        }
        if (text == "%") {
          if (bars.empty()) Fail("nothing to repeat before '%'");
          text = bars.back().text;
        }
        for (int i = 0; i < count; ++i) bars.push_back({line.number, text});
      }
    }
    return bars;
  }

  void PlaceChords(const Section& section) {
    line_ = section.line;
    const std::vector<TextLine> bars = SplitBars(section.chords);
    if (bars.empty()) Fail("a section needs a line of chords");
    for (const TextLine& bar : bars) {
      line_ = bar.number;
      std::istringstream words(bar.text);
      std::vector<std::string> names;
      for (std::string name; words >> name;) names.push_back(name);
      const double length = score_.barLength / double(names.size());
      for (const std::string& name : names) {
        // "." extends the previous chord.
        if (name == "." && !score_.chords.empty())
          score_.chords.back().length += length;
        else
          score_.chords.push_back({score_.length, length, ReadChord(name)});
        score_.length += length;
      }
    }
  }

  // Adds the notes of a section that begins at `start`. Returns where the section ends.
  double PlaceParts(Section& section, double start) {
    const size_t barCount = SplitBars(section.chords).size();
    line_ = section.line;
    const Passage passage = ReadPassage(section.dynamics, start, score_.barLength * double(barCount));
    for (auto& [name, lines] : section.parts) {
      const std::vector<TextLine> bars = SplitBars(DoubledOr(section, lines));
      const bool mayRepeat = std::all_of(bars.begin(), bars.end(), IsPattern);
      if (bars.empty() || (bars.size() != barCount && (!mayRepeat || barCount % bars.size() != 0))) {
        line_ = lines.front().number;
        Fail("'" + name + "' has " + std::to_string(bars.size()) + " bars, the chords " +
             std::to_string(barCount));
      }
      const auto part = std::find_if(score_.parts.begin(), score_.parts.end(),
                                     [&](const Part& part) { return part.name == name; });
      PlacePart(*part, bars, barCount, passage);
    }
    return start + passage.length;
  }

  // If the part only doubles another one, as in "= flute", returns the other part's lines, otherwise `lines`.
  const std::vector<TextLine>& DoubledOr(Section& section, const std::vector<TextLine>& lines) {
    if (!lines.front().text.starts_with("= ")) return lines;
    line_ = lines.front().number;
    const std::string model = Trimmed(lines.front().text.substr(1));
    const std::vector<TextLine>* doubled = section.FindLines(model);
    if (!doubled) Fail("'" + model + "' does not play in this section");
    return *doubled;
  }

  // Reads "mf" (constant loudness) or "p<f" (a gradual change from the first mark to the second).
  static Passage ReadPassage(const std::string& dynamics, double start, double length) {
    const size_t sign = dynamics.find_first_of("<>");
    const int from = DynamicVelocity(dynamics.substr(0, sign));
    const int to = sign == std::string::npos ? from : DynamicVelocity(dynamics.substr(sign + 1));
    if (from == 0 || to == 0) Fail("unknown dynamics '" + dynamics + "'");
    return {start, length, from, to};
  }

  void PlacePart(Part& part, const std::vector<TextLine>& bars, size_t barCount, const Passage& passage) {
    int dynamic = 0;
    std::vector<int> lastVoicing;
    for (size_t i = 0; i < barCount; ++i) {
      const TextLine& bar = bars[i % bars.size()];
      line_ = bar.number;
      const double barStart = passage.start + double(i) * score_.barLength;
      if (bar.text == "-") continue;
      if (!IsPattern(bar)) {
        dynamic = PlaceMelody(part, bar.text, barStart, passage, dynamic);
        continue;
      }
      const auto pattern = text_.patterns.find(bar.text.substr(1, bar.text.size() - 2));
      if (pattern == text_.patterns.end()) Fail("there is no pattern " + bar.text);
      for (const Pattern::Row& row : pattern->second.rows)
        PlaceRow(part, row, barStart, passage, lastVoicing);
    }
  }

  int PlaceMelody(Part& part, const std::string& bar, double barStart, const Passage& passage, int dynamic) {
    const WrittenBar written = ReadBar(bar, score_.key, text_.unit, dynamic);
    if (std::abs(written.length - score_.barLength) > 0.001)
      Fail("'" + part.name + "': the bar '" + bar + "' is " + std::to_string(written.length / text_.unit) +
           " units long, not " + std::to_string(score_.barLength / text_.unit));
    for (const WrittenNote& from : written.notes) {
      const double start = barStart + from.start;
      const int pitch = from.pitch + 12 * part.octave;
      if (const auto tie = ties_.find({part.name, pitch}); tie != ties_.end()) {
        part.notes[tie->second].length += from.length;
        if (!from.isTied) ties_.erase(tie);
        continue;
      }
      Note note{start, from.length, pitch, from.dynamic ? from.dynamic : passage.VelocityAt(start), true};
      if (from.isShort) note.length *= 0.5;
      if (from.isAccented) note.velocity += 14;
      part.notes.push_back(note);
      if (from.isTied) ties_[{part.name, pitch}] = part.notes.size() - 1;
    }
    return written.lastDynamic;
  }

  void PlaceRow(Part& part, const Pattern::Row& row, double barStart, const Passage& passage,
                std::vector<int>& lastVoicing) {
    part.isDrums = row.drum != 0;
    const double step = score_.barLength / double(row.steps.size());
    size_t group = part.notes.size();  // the latest step's notes start at this index; '-' extends them
    char lastSign = '.';
    std::string lastChord;  // name of the chord at the latest step
    for (size_t i = 0; i < row.steps.size(); ++i) {
      const double start = barStart + double(i) * step;
      const std::string& chord = ChordAt(score_, start).name;
      if (row.steps[i] == '-' && (part.isDrums || chord == lastChord)) {
        for (size_t k = group; k < part.notes.size(); ++k) part.notes[k].length += step;
        continue;
      }
      const char sign = row.steps[i] == '-' ? lastSign : row.steps[i];
      group = part.notes.size();
      lastSign = sign;
      lastChord = chord;
      if (sign == '.') continue;
      int velocity = passage.VelocityAt(start);
      if (sign == 'X' || sign == 'I') velocity += 14;
      if (sign == 'o' || sign == 'i') velocity -= 24;
      const std::vector<int> pitches =
          part.isDrums ? std::vector{row.drum} : StepPitches(score_, part, sign, start, lastVoicing);
      for (int pitch : pitches)
        part.notes.push_back({start, step, pitch + 12 * part.octave, velocity, false});
    }
  }

  ScoreText text_;
  Score score_;
  int line_ = 0;  // line of the score's text being processed, for error messages
  std::map<std::pair<std::string, int>, size_t> ties_;  // index of each tied note, by part and pitch
};

}  // namespace

const Chord& ChordAt(const Score& score, double beat) {
  for (auto placed = score.chords.rbegin(); placed != score.chords.rend(); ++placed)
    if (placed->start <= beat + 0.001) return placed->chord;
  return score.chords.front().chord;
}

Score ReadScore(const std::string& path) {
  return Arranger(ReadScoreText(path)).Arrange();
}

}  // namespace Tessera::Sounds
