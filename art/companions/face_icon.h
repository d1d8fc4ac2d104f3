// Icons of fairies and pets: a drawn face, cropped, centred and with a contour.
#pragma once

#include <QImage>

namespace Tessera::Art {

// Width and height of these icons in pixels.
inline constexpr int kIconSize = 192;
QImage FaceIcon(const QImage& face);

}  // namespace Tessera::Art
