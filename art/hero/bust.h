// A large picture of a figure's head and shoulders.
#pragma once

#include "art/catalogue.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

// Side of the square picture, in pixels. The clothes are cut off level at its lower edge. Only the face
// differs between expressions, so that one picture can replace another in place.
inline constexpr int kBustSize = 760;
QImage Bust(const Outfit& outfit, Expression expression);
// Keeps a reference to `outfit`.
void AddBust(Catalogue& catalogue, const QString& picture, const QString& family, const Outfit& outfit,
             Expression expression);

}  // namespace Tessera::Art
