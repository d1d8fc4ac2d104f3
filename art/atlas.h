// Packs drawn pictures into pages, one set for each family, with the index that the game reads. Only the
// families whose sources changed since the last time are drawn again.
#pragma once

#include <QByteArray>
#include <QString>
#include <map>

#include "art/catalogue.h"

namespace Tessera::Art {

// `stamps` has one for each family. False when the folder can't be written.
bool BuildAtlas(const Catalogue& catalogue, const std::map<QString, QByteArray>& stamps,
                const QString& folder);

}  // namespace Tessera::Art
