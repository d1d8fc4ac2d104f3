// Melodies in the note syntax of ABC notation:
//   C is middle C, and c is an octave higher; each ' raises a note by an octave, each , lowers it (c' C,);
//   ^ _ = are sharp, flat and natural; a number is the length in units (c2, c/2, c3/2); z rests;
//   c-c ties; [ceg] sounds together; (3abc is a triplet; {g} a grace note;
//   .c is short, Lc accented, Tc trilled;
//   !pp! to !ff! set the loudness from there on. Slurs, and spaces between notes, have no effect.
#pragma once

#include <string>
#include <vector>

#include "sound/studio/harmony.h"

namespace Tessera::Sounds {

struct WrittenNote {
  double start = 0.0;   // in quarter notes from the start of the bar
  double length = 0.0;  // quarter notes
  int pitch = 60;
  int dynamic = 0;  // velocity set by a mark in the melody, or 0
  bool isShort = false;
  bool isAccented = false;
  bool isTied = false;  // held into the next note of the same pitch
};

struct WrittenBar {
  std::vector<WrittenNote> notes;
  double length = 0.0;  // quarter notes, to be checked against the meter
  int lastDynamic = 0;  // velocity that applies at the end of the bar; 0 if no mark has set one yet
};

// `unit` is the length of a note without a number, in quarter notes. `dynamic` is the `lastDynamic` of the
// previous bar, or 0. Throws std::runtime_error if the text can't be read.
WrittenBar ReadBar(const std::string& text, const Key& key, double unit, int dynamic);

// Returns the velocity for a mark from "pp" to "ff", or 0 for any other text.
int DynamicVelocity(const std::string& mark);

}  // namespace Tessera::Sounds
