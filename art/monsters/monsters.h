// The finished monsters, for pictures in which they take part.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

struct Standing {
  QImage picture;
  Point ground;  // where the ground under its feet lies in the picture
};

// A common monster or a boss by its name, a pixel for each unit.
Standing StandingMonster(const QString& name);

}  // namespace Tessera::Art
