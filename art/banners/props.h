// Things that only stand on banners, drawn like icons.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

void DrawGreatsword(const Pen& pen);
void DrawBreastplate(const Pen& pen);
void DrawAnvil(const Pen& pen);
void DrawMineCart(const Pen& pen);

// Equipment of four kinds, from plain (0) to precious (3).
void DrawWeaponPiece(const Pen& pen, int worth);
void DrawArmorPiece(const Pen& pen, int worth);
void DrawGlovePiece(const Pen& pen, int worth);
void DrawHelmetPiece(const Pen& pen, int worth);

}  // namespace Tessera::Art
