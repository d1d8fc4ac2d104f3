// Finished monsters for use in other pictures.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

struct Standing {
  QImage picture;
  Point ground;  // position in the picture of the ground under the monster
};

// Returns a picture by its name without "Monster/", such as "Mossling", "Jackgrin/Grown" or
// "Emberking/Front".
Standing StandingMonster(const QString& name);

}  // namespace Tessera::Art
