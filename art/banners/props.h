// Things for banners and similar pictures, drawn like icons.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

void DrawGreatsword(const Pen& pen);
void DrawBreastplate(const Pen& pen);
void DrawAnvil(const Pen& pen);
void DrawMineCart(const Pen& pen);

// Pieces of gear. `worth` is 0 to 3: a higher one makes the piece more precious and changes its shape.
void DrawWeaponPiece(const Pen& pen, int worth);
void DrawArmorPiece(const Pen& pen, int worth);
void DrawGlovePiece(const Pen& pen, int worth);
void DrawHelmetPiece(const Pen& pen, int worth);

}  // namespace Tessera::Art
