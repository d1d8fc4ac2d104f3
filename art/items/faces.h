// Heads of everybody who travels with the hero: partners, pets and fairies. Each is put together from a few
// kinds of hair, ears, wings and ornaments, so that no two are alike. Numbers start at 0.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

inline constexpr int kPartners = 40;
void DrawPartnerFace(const Pen& pen, int which);

inline constexpr int kPets = 20;
void DrawPetFace(const Pen& pen, int which);

inline constexpr int kFairies = 25;
void DrawFairyFace(const Pen& pen, int which);
// A splinter of glass that still shows the fairy; enough of them call her.
void DrawFairyPiece(const Pen& pen, int which);

}  // namespace Tessera::Art
