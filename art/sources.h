// Finds out whether a folder's pictures must be drawn again: the folder's stamp changes with its sources.
#pragma once

#include <QByteArray>
#include <QString>

namespace Tessera::Art {

// The stamp of all sources in art/`subject`, and of the other art sources on which its pictures depend.
QByteArray SourceStamp(const QString& subject);

}  // namespace Tessera::Art
