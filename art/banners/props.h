// Things for banners and similar pictures, drawn like icons.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

void DrawGreatsword(const Pen& pen);
void DrawBreastplate(const Pen& pen);
void DrawAnvil(const Pen& pen);
void DrawMineCart(const Pen& pen);

}  // namespace Tessera::Art
