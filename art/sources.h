// Computes a stamp, a hash of the source files behind a folder's pictures. If it has changed, the pictures
// must be drawn again.
#pragma once

#include <QByteArray>
#include <QString>

namespace Tessera::Art {

// Returns the stamp of all files in art/`subject` and of the other art sources on which its pictures depend.
QByteArray SourceStamp(const QString& subject);

}  // namespace Tessera::Art
