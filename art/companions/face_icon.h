// Item icons of the companions: a drawn face cropped, centred and outlined like every other icon.
#pragma once

#include <QImage>

namespace Tessera::Art {

// 192 pixels wide and high, as all icons, the icon space's (0,0) in the middle.
inline constexpr int kIconSize = 192;
QImage FaceIcon(const QImage& face);

}  // namespace Tessera::Art
