// The poses in which the gallery and the title show a figure, and how each part moves with its bones.
#pragma once

#include <QString>
#include <QTransform>

namespace Tessera::Art {

// Where a part of that name ("Parts_Hair" ...) goes in a pose.
QTransform PartTransform(const QString& pose, const QString& part);

}  // namespace Tessera::Art
