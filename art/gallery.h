// Shows drawn pictures side by side on light and dark ground, at their real size, for the eye to judge.
#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

// Draws every picture whose name begins with `prefix` and saves sheets of them:
// `file`, and when one would grow too high, more with a number after the name. False when there is nothing to
// save, or no way to.
bool SaveGallery(const Catalogue& catalogue, const QString& prefix, const QString& file);

}  // namespace Tessera::Art
