// Shows pictures side by side at their real size, on a light and on a dark background.
#pragma once

#include "art/catalogue.h"

namespace Tessera::Art {

// Draws every picture whose name begins with `prefix` and saves them as a sheet in `file`. If one sheet would
// get too high, further sheets get a number after the name. Returns false if there is no such picture or a
// sheet can't be written.
bool SaveGallery(const Catalogue& catalogue, const QString& prefix, const QString& file);

}  // namespace Tessera::Art
