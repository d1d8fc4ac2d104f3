// The poses in which still pictures show a figure, and how each part moves with its bones.
#pragma once

#include <QString>
#include <QTransform>

namespace Tessera::Art {

// The transformation of a part ("Parts_Hair" ...) in a pose.
QTransform PartTransform(const QString& pose, const QString& part);

}  // namespace Tessera::Art
