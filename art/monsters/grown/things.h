// What grown monsters wear, carry, sit in or stand on.
#pragma once

#include "art/monsters/species.h"

namespace Tessera::Art {

struct Thing {
  const char* name;
  Point Places::*at;  // nullptr for what stands on the ground
  bool isBehind;      // lies behind the body
};

// How a figure wears a thing. Numbers are those of its row.
struct Worn {
  const char* what;  // a thing, or the name of a monster that comes along
  Point shift = {};
  double scale = 1, degrees = 0;  // a negative scale mirrors
  const char* colour = nullptr;   // instead of the row's own
  bool isInFront = false;         // a monster that stands before the body
};

// nullptr when it is none, but a monster.
const Thing* FindThing(const char* name);
void DrawThing(Sheet& sheet, const Worn& worn, const Places& places, QColor cloth);

}  // namespace Tessera::Art
