#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

inline constexpr int kFairyCount = 25;
// The head alone, without a contour; numbers start at 0.
QImage FairyHead(int which);
// That of her wings.
QColor FairyColour(int which);

void AddFairies(Catalogue& catalogue);

}  // namespace Tessera::Art
