// Whole countries, as they lie under the viewer.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

QImage DrawWorldMap();   // all lands along one road
QImage DrawWantedMap();  // the borderland of the bandits on a burnt sheet

}  // namespace Tessera::Art
