// Item icons of the companions: a drawn face cropped, centred and outlined like every other icon.
#pragma once

#include <QImage>

namespace Tessera::Art {

// 150 pixels wide and high, the icon space's (0,0) in the middle.
inline constexpr int kIconSize = 150;
QImage FaceIcon(const QImage& face);

}  // namespace Tessera::Art
