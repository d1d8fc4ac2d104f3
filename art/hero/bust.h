// A figure's head and shoulders, large enough to stand beside what it says.
#pragma once

#include "art/catalogue.h"
#include "art/hero/pieces.h"

namespace Tessera::Art {

// A square that the bust fills; its clothes are cut off level at the lower edge. Only the face differs
// between expressions, so that one can take another's place.
inline constexpr int kBustSize = 760;
QImage Bust(const Outfit& outfit, Expression expression);
// The outfit has to stay.
void AddBust(Catalogue& catalogue, const QString& picture, const QString& family, const Outfit& outfit,
             Expression expression);

}  // namespace Tessera::Art
