// Tells whether a subject's pictures must be drawn again: its stamp changes with any source that they are
// drawn by.
#pragma once

#include <QByteArray>
#include <QString>

namespace Tessera::Art {

// The stamp of all sources in art/`subject` and of everything of the art program that they include.
QByteArray SourceStamp(const QString& subject);

}  // namespace Tessera::Art
