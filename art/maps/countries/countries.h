// Maps of whole countries, seen from above.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

QImage DrawWorldMap();   // the ten lands through which the hero travels
QImage DrawWantedMap();  // the borderland of the bandits, on a sheet with burnt edges

}  // namespace Tessera::Art
