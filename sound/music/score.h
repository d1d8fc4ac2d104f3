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
  bool isMelody = false;  // written as notes, not made from a pattern
};

struct Part {
  std::string name;
  std::string instrument;    // as the SoundFont names it
  double level = 0.0;        // loudness in dB; parts with the same level are equally loud
  double pan = 0.0;          // -1 left to 1 right
  double hall = 0.3;         // share of the sound that is sent to the hall's echo
  double lowCut = 30.0;      // hertz
  double bright = 0.0;       // dB added above 4 kHz
  double ring = 0.0;         // quarter notes by which each note is held longer
  double strum = 0.0;        // seconds from one note of a chord to the next
  double gate = 0.95;        // share of its length for which a note is held
  int octave = 0;            // octaves by which the part is transposed
  int around = 64;           // pitch around which chords and bass notes are placed
  int voices = 3;            // number of notes in a chord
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
  double swing = 0.5;       // position of the second eighth in a beat; 0.5 is straight
  double loudness = -20.0;  // LUFS: of the whole piece if it loops, otherwise of its loudest moment
  double hallSeconds = 1.4;
  bool isLoop = false;
  double length = 0.0;  // quarter notes
  std::vector<Part> parts;
  std::vector<PlacedChord> chords;
};

// Returns the chord at `beat`, in quarter notes from the start of the piece.
const Chord& ChordAt(const Score& score, double beat);

// Throws std::runtime_error with file and line if the score has a mistake.
Score ReadScore(const std::string& path);

}  // namespace Tessera::Sounds
