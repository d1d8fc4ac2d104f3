// Musical keys and chords, and the notes with which accompanying parts play a chord.
#pragma once

#include <string>
#include <vector>

namespace Tessera::Sounds {

// A major or minor key: "D", "Bm", "F#m", "Eb".
class Key {
 public:
  explicit Key(const std::string& name = "C");

  // Returns the semitones that the key signature adds to a note letter from 'A' to 'G': -1, 0 or 1.
  int Accidental(char letter) const;

  // Whether the pitch belongs to the scale (natural minor for minor keys).
  bool Contains(int pitch) const;

 private:
  int sharps_ = 0;  // in the key signature; flats count as negative
};

// A chord, read from a symbol such as "D", "F#m7", "A7sus4" or "G/B".
struct Chord {
  std::string name;
  int root = 0;            // pitch class, 0 is C
  int bass = 0;            // differs from the root in "G/B"
  std::vector<int> tones;  // semitones above the root, ascending: 0, 4, 7 in a major chord

  bool Contains(int pitch) const;
};

// Throws std::runtime_error for an unknown note name or kind of chord.
Chord ReadChord(const std::string& name);

// Returns `count` neighbouring tones of the chord. If the chord has at least four tones, and more than
// `count`, its fifth is left out. The tones are close to the pitch `around` and to the `previous` ones, so
// that a part moves little from chord to chord.
std::vector<int> Voicing(const Chord& chord, int count, int around, const std::vector<int>& previous);

// Returns the bass note of the chord in the octave around the given pitch.
int BassNote(const Chord& chord, int around);

// Returns the lowest pitch above `floor` that is a certain tone of the chord: for a `degree` of 1, 3, 5 or 7,
// the chord's first, second, third or fourth tone. If the chord has no such tone, the root takes its place.
int DegreeAbove(const Chord& chord, int degree, int floor);

// Semitones above C of a note letter from 'A' to 'G'.
int LetterPitch(char letter);

// Reads a note name such as "F#" at `position` and moves `position` past it. Returns the semitones above C.
int ReadNoteName(const std::string& text, size_t& position);

}  // namespace Tessera::Sounds
