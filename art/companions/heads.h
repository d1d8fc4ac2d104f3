// Heads of the hero, the partners and the fairies, for icons, emblems and banners. Partners and fairies are
// numbered from 0.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

void DrawHeroHead(const Pen& pen);
void DrawPartnerHead(const Pen& pen, int which);
void DrawFairyHead(const Pen& pen, int which);
// The fairy's shard: a piece of glass in which she is visible.
void DrawFairyShard(const Pen& pen, int which);

}  // namespace Tessera::Art
