#include "sound/music/accompaniment.h"

#include <algorithm>
#include <stdexcept>
#include <string>

namespace Tessera::Sounds {

namespace {

bool IsTone(const Chord& chord, int pitch) {
  return std::any_of(chord.tones.begin(), chord.tones.end(),
                     [&](int tone) { return (pitch - chord.root - tone) % 12 == 0; });
}

// Returns one note of the chord. `index` counts from the lowest note of `ladder`; after its highest note, the
// chord's next higher notes follow.
int NoteOfChord(const Chord& chord, std::vector<int> ladder, size_t index) {
  while (ladder.size() <= index) {
    int next = ladder.back() + 1;
    while (!IsTone(chord, next)) ++next;
    ladder.push_back(next);
  }
  return ladder[index];
}

// The scale note next to the coming bass note, on the side from which the line approaches it.
int LeadIn(const Score& score, const Part& part, double start, int bass) {
  const auto next = std::find_if(score.chords.begin(), score.chords.end(),
                                 [&](const PlacedChord& chord) { return chord.start > start + 0.001; });
  const Chord& coming = next != score.chords.end() ? next->chord : score.chords.front().chord;
  const int target = BassNote(coming, part.around);
  const int direction = bass <= target ? -1 : 1;
  int pitch = target + direction;
  while (!score.key.Contains(pitch)) pitch += direction;
  return pitch;
}

}  // namespace

std::vector<int> StepPitches(const Score& score, const Part& part, char sign, double start,
                             std::vector<int>& lastVoicing) {
  const Chord& chord = ChordAt(score, start);
  const bool isWholeChord = sign == 'x' || sign == 'X' || sign == 'o';
  if (isWholeChord || (sign >= 'a' && sign <= 'h')) {
    lastVoicing = Voicing(chord, part.voices, part.around, lastVoicing);
    if (isWholeChord) return lastVoicing;
    return {NoteOfChord(chord, lastVoicing, size_t(sign - 'a'))};
  }

  const int bass = BassNote(chord, part.around);
  switch (sign) {
    case '1':
    case 'I':
    case 'i':
      return {bass};
    case '8':
      return {bass + 12};
    case '3':
    case '5':
    case '7': {
      const int pitch = DegreeAbove(chord, sign - '0', bass);
      return {pitch > part.around + 8 ? pitch - 12 : pitch};
    }
    case 'n':
      return {LeadIn(score, part, start, bass)};
  }
  throw std::runtime_error(std::string("unknown step '") + sign + "'");
}

}  // namespace Tessera::Sounds
