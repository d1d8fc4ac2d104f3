// Draws the pictures, packs those of the same Picture::family into shared atlas pages and writes the index
// that the game reads. Skips families whose sources haven't changed, unless a page is missing.
#pragma once

#include <QByteArray>
#include <QString>
#include <map>

#include "art/catalogue.h"

namespace Tessera::Art {

// `stamps` holds the stamp of each family's sources (art/sources.h). Returns false if the folder can't be
// written or its index.txt was made by another program.
bool BuildAtlas(const Catalogue& catalogue, const std::map<QString, QByteArray>& stamps,
                const QString& folder);

}  // namespace Tessera::Art
