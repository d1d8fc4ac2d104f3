// Finished monsters for use in other pictures.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

struct Standing {
  QImage picture;
  Point ground;  // the point of the picture that is on the ground below the monster
};

// Returns a picture by its name without "Monster/", such as "Mossling", "Jackgrin/Grown" or
// "Emberking/Front".
Standing StandingMonster(const QString& name);

}  // namespace Tessera::Art
