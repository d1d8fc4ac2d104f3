#include "sound/music/proof_reading.h"

#include <algorithm>
#include <cmath>

namespace Tessera::Sounds {

std::vector<std::string> ReviewScore(const Score& score) {
  std::vector<std::string> remarks;
  for (const Part& part : score.parts) {
    int lowest = 127, highest = 0, strong = 0, fitting = 0;
    std::string rubs;
    for (const Note& note : part.notes) {
      if (!note.isMelody) continue;
      lowest = std::min(lowest, note.pitch);
      highest = std::max(highest, note.pitch);
      const bool isOnBeat = std::abs(note.start - std::round(note.start)) < 0.01;
      if (!isOnBeat || note.length < 0.49) continue;
      const Chord& chord = ChordAt(score, note.start);
      ++strong;
      if (chord.Contains(note.pitch)) {
        ++fitting;
      } else if (note.length >= 1.0 && chord.Contains(note.pitch - 1)) {
        // A long note clashes only if it is a semitone above a chord tone.
        const int bar = int(note.start / score.barLength) + 1;
        rubs +=
            " bar " + std::to_string(bar) + " (" + std::to_string(note.pitch) + " over " + chord.name + ")";
      }
    }
    if (strong == 0) continue;
    remarks.push_back(part.name + ": pitches " + std::to_string(lowest) + " to " + std::to_string(highest) +
                      ", " + std::to_string(100 * fitting / strong) +
                      "% of the notes on the beat are in the chord" + (rubs.empty() ? "" : "; rubs:" + rubs));
  }
  return remarks;
}

}  // namespace Tessera::Sounds
