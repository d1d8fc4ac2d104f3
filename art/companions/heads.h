// Heads of the hero and of everybody who travels with him, to be put into icons, emblems and banners.
// Numbers start at 0.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

void DrawHeroHead(const Pen& pen);
void DrawPartnerHead(const Pen& pen, int which);
void DrawFairyHead(const Pen& pen, int which);
// A splinter of glass that still shows the fairy; enough of them call her.
void DrawFairySplinter(const Pen& pen, int which);

}  // namespace Tessera::Art
