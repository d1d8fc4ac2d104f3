#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

inline constexpr int kFairyCount = 25;
// The head alone, without a contour. Fairies are numbered from 0.
QImage FairyHead(int which);
// The colour of the fairy's wings.
QColor FairyColour(int which);

void AddFairies(Catalogue& catalogue);

}  // namespace Tessera::Art
