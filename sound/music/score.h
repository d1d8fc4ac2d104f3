// A score file: parts, patterns and sections, read into notes on a timeline of quarter notes.
// content/sound/README.md describes the file format.
#pragma once

#include <string>
#include <vector>

#include "sound/studio/harmony.h"

namespace Tessera::Sounds {

struct Note {
  double start = 0.0;   // quarter notes from the start of the piece; grace notes may begin before it
  double length = 0.0;  // quarter notes
  int pitch = 60;
  int velocity = 80;
  bool isMelody = false;  // written out, not laid out from a pattern
};

struct Part {
  std::string name;
  std::string instrument;    // as the SoundFont names it
  double level = 0.0;        // loudness in dB against a part at 0, whatever the instrument's own volume
  double pan = 0.0;          // -1 left to 1 right
  double hall = 0.3;         // share sent to the hall
  double lowCut = 30.0;      // hertz
  double bright = 0.0;       // dB above 4 kHz
  double ring = 0.0;         // quarter notes a note sounds on after its written end
  double strum = 0.0;        // seconds from the lowest to the highest note of a chord
  double gate = 0.95;        // share of its length a note is held
  int octave = 0;            // transposition
  int around = 64;           // pitch around which chords are laid out
  int voices = 3;            // notes of a chord
  bool isBreathing = false;  // long notes swell and get a vibrato
  bool isDrums = false;
  std::vector<Note> notes;
};

struct PlacedChord {
  double start, length;
  Chord chord;
};

struct Score {
  std::string title;
  Key key;
  double tempo = 120.0;  // quarter notes per minute
  double barLength = 4.0;
  double swing = 0.5;       // where the second eighth of a beat falls
  double loudness = -20.0;  // LUFS of the finished piece
  double hallSeconds = 1.4;
  bool isLoop = false;
  double length = 0.0;  // quarter notes
  std::vector<Part> parts;
  std::vector<PlacedChord> chords;
};

// The chord that sounds at a moment, in quarter notes from the start.
const Chord& ChordAt(const Score& score, double beat);

// Throws std::runtime_error with file and line when the score does not add up.
Score ReadScore(const std::string& path);

}  // namespace Tessera::Sounds
