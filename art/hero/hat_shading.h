// How hats, hair ornaments and horns take the light, from the largest mass to the gems.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

inline constexpr Shading kBig{.08, .04, 3.5};
inline constexpr Shading kMiddle{.14, .08, 3.5};
inline constexpr Shading kSmall{.2, .1, 3};
inline constexpr Shading kGem{.2, .1, 3, .8};

}  // namespace Tessera::Art
