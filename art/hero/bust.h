// A large picture of a figure's head and shoulders.
#pragma once

#include "art/catalogue.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

// Width and height of the picture in pixels. The clothes end in a straight line at its lower edge. The
// pictures of a figure's expressions differ only in the face, so the game can exchange them in place.
inline constexpr int kBustSize = 760;
QImage Bust(const Outfit& outfit, Expression expression);
// `outfit` must outlive `catalogue`, which keeps a reference to it.
void AddBust(Catalogue& catalogue, const QString& picture, const QString& family, const Outfit& outfit,
             Expression expression);

}  // namespace Tessera::Art
