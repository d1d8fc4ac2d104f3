// Keys, chords and how accompanying parts lay them out.
#pragma once

#include <string>
#include <vector>

namespace Tessera::Sounds {

// A major or minor key: "D", "Bm", "F#m", "Eb".
class Key {
 public:
  explicit Key(const std::string& name = "C");

  // Semitones the key signature adds to the note letter 'A' to 'G': -1, 0 or 1.
  int Accidental(char letter) const;

  // Whether the pitch belongs to the scale (natural minor for minor keys).
  bool Contains(int pitch) const;

 private:
  int sharps_ = 0;  // flats count below zero
};

// A chord symbol: "D", "F#m7", "A7sus4", "G/B".
struct Chord {
  std::string name;
  int root = 0;            // pitch class, 0 is C
  int bass = 0;            // differs from the root in "G/B"
  std::vector<int> tones;  // semitones above the root, in the order root, third, fifth, seventh

  bool Contains(int pitch) const;
};

// Throws std::runtime_error for a symbol it does not know.
Chord ReadChord(const std::string& name);

// `count` neighbouring chord tones near the pitch `around`, moving as little as possible from `previous`.
std::vector<int> Voicing(const Chord& chord, int count, int around, const std::vector<int>& previous);

// The bass note of the chord in the octave around the given pitch.
int BassNote(const Chord& chord, int around);

// First pitch above `floor` that is the given degree (1, 3, 5, 7) of the chord; triads answer 7 with their
// root.
int DegreeAbove(const Chord& chord, int degree, int floor);

// Semitones above C of a note letter from 'A' to 'G'.
int LetterPitch(char letter);

// Semitones above C of a note name such as "F#" at `position`, which moves past it.
int ReadNoteName(const std::string& text, size_t& position);

}  // namespace Tessera::Sounds
