// Things that common monsters wear, carry, sit in or stand on when they are the bosses of stages.
#pragma once

#include "art/monsters/species.h"

namespace Tessera::Art {

struct Thing {
  const char* name;
  Point Places::*at;  // place on the figure; nullptr for the ground
  bool isBehind;      // lies behind the body
};

// How a figure wears a thing, as given in its row of grown.cpp.
struct Worn {
  const char* name;  // name of a thing, or of a monster that accompanies the figure
  Point shift = {};
  double scale = 1, degrees = 0;  // a negative scale mirrors
  const char* colour = nullptr;   // replaces the colour that the figure's things share
  bool isInFront = false;         // only for a monster: whether it is in front of the figure
};

// Returns nullptr if no thing has this name; it is then the name of a monster.
const Thing* FindThing(const char* name);
void DrawThing(Sheet& sheet, const Worn& worn, const Places& places, QColor cloth);

}  // namespace Tessera::Art
