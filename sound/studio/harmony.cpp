#include "sound/studio/harmony.h"

#include <algorithm>
#include <array>
#include <cstdlib>
#include <map>
#include <stdexcept>

namespace Tessera::Sounds {

namespace {

// In chords of four or more tones, index 2 is the fifth. Voicing() omits it if there are fewer notes to play
// than tones.
const std::map<std::string, std::vector<int>>& ChordKinds() {
  static const std::map<std::string, std::vector<int>> kinds{{"", {0, 4, 7}},
                                                             {"m", {0, 3, 7}},
                                                             {"7", {0, 4, 7, 10}},
                                                             {"maj7", {0, 4, 7, 11}},
                                                             {"m7", {0, 3, 7, 10}},
                                                             {"6", {0, 4, 7, 9}},
                                                             {"m6", {0, 3, 7, 9}},
                                                             {"sus4", {0, 5, 7}},
                                                             {"sus2", {0, 2, 7}},
                                                             {"7sus4", {0, 5, 7, 10}},
                                                             {"dim", {0, 3, 6}},
                                                             {"dim7", {0, 3, 6, 9}},
                                                             {"m7b5", {0, 3, 6, 10}},
                                                             {"aug", {0, 4, 8}},
                                                             {"add9", {0, 4, 7, 14}},
                                                             {"madd9", {0, 3, 7, 14}},
                                                             {"5", {0, 7}},
                                                             {"7b9", {0, 4, 7, 10, 13}},
                                                             {"9", {0, 4, 7, 10, 14}},
                                                             {"maj9", {0, 4, 7, 11, 14}}};
  return kinds;
}

int PitchClass(int pitch) {
  return ((pitch % 12) + 12) % 12;
}

}  // namespace

int LetterPitch(char letter) {
  constexpr std::array<int, 7> pitches{9, 11, 0, 2, 4, 5, 7};  // A to G
  return pitches[size_t(letter - 'A')];
}

int ReadNoteName(const std::string& text, size_t& position) {
  if (position >= text.size() || text[position] < 'A' || text[position] > 'G')
    throw std::runtime_error("'" + text + "' does not start with a note name");
  int pitch = LetterPitch(text[position++]);
  if (position < text.size() && text[position] == '#') {
    ++pitch;
    ++position;
  } else if (position < text.size() && text[position] == 'b') {
    --pitch;
    ++position;
  }
  return PitchClass(pitch);
}

Key::Key(const std::string& name) {
  size_t position = 0;
  int tonic = ReadNoteName(name, position);
  const std::string mode = name.substr(position);
  if (mode == "m")
    tonic = PitchClass(tonic + 3);
  else if (!mode.empty())
    throw std::runtime_error("unknown key '" + name + "'");
  sharps_ = tonic * 7 % 12;
  if (sharps_ > 6 || (sharps_ == 6 && name.find('b') != std::string::npos)) sharps_ -= 12;
}

int Key::Accidental(char letter) const {
  const std::string order = "FCGDAEB";
  const int place = int(order.find(letter));
  if (sharps_ > 0) return place < sharps_ ? 1 : 0;
  return 6 - place < -sharps_ ? -1 : 0;
}

bool Key::Contains(int pitch) const {
  for (char letter = 'A'; letter <= 'G'; ++letter)
    if (PitchClass(LetterPitch(letter) + Accidental(letter)) == PitchClass(pitch)) return true;
  return false;
}

bool Chord::Contains(int pitch) const {
  return PitchClass(pitch) == bass || std::any_of(tones.begin(), tones.end(), [&](int tone) {
           return PitchClass(root + tone - pitch) == 0;
         });
}

Chord ReadChord(const std::string& name) {
  Chord chord;
  chord.name = name;
  size_t position = 0;
  chord.root = chord.bass = ReadNoteName(name, position);
  const size_t slash = name.find('/');
  const auto kind =
      ChordKinds().find(name.substr(position, slash == std::string::npos ? slash : slash - position));
  if (kind == ChordKinds().end()) throw std::runtime_error("unknown chord '" + name + "'");
  chord.tones = kind->second;
  if (slash != std::string::npos) {
    position = slash + 1;
    chord.bass = ReadNoteName(name, position);
  }
  return chord;
}

std::vector<int> Voicing(const Chord& chord, int count, int around, const std::vector<int>& previous) {
  std::vector<int> tones = chord.tones;
  if (count < int(tones.size()) && tones.size() > 3) tones.erase(tones.begin() + 2);  // the fifth
  std::vector<int> ladder;
  for (int octave = -1; octave < 10; ++octave)
    for (int tone : tones) ladder.push_back(12 * octave + chord.root + tone);
  std::sort(ladder.begin(), ladder.end());
  ladder.erase(std::unique(ladder.begin(), ladder.end()), ladder.end());

  std::vector<int> best;
  double bestCost = 1e9;
  for (size_t i = 0; i + size_t(count) <= ladder.size(); ++i) {
    const std::vector<int> tried(ladder.begin() + long(i), ladder.begin() + long(i) + count);
    double middle = 0.0, movement = 0.0;
    for (int pitch : tried) middle += double(pitch) / count;
    if (previous.size() == tried.size())
      for (size_t k = 0; k < tried.size(); ++k) movement += std::abs(tried[k] - previous[k]);
    const double cost = movement + 1.2 * count * std::abs(middle - around) / 2.0;
    if (cost < bestCost) {
      bestCost = cost;
      best = tried;
    }
  }
  return best;
}

int BassNote(const Chord& chord, int around) {
  int pitch = around - 6;
  while (PitchClass(pitch) != chord.bass) ++pitch;
  return pitch;
}

int DegreeAbove(const Chord& chord, int degree, int floor) {
  const size_t index = degree == 3 ? 1 : degree == 5 ? 2 : degree == 7 ? 3 : 0;
  const int tone = index < chord.tones.size() ? chord.tones[index] : 0;
  int pitch = floor + 1;
  while (PitchClass(pitch) != PitchClass(chord.root + tone)) ++pitch;
  return pitch;
}

}  // namespace Tessera::Sounds
