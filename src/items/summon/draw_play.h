// Runs a whole draw: takes the price, adds the items and saves in one step, and only then shows the result.
#pragma once

#include <string_view>

#include "items/summon/draw_controls.h"
#include "items/summon/draw_counts.h"

namespace Tessera {

namespace GachaPlayUISystem {
DrawOffer OfferOf(std::string_view gachaKey, GachaCountEnum size);
Missing MissingForDraw(std::string_view gachaKey, GachaCountEnum size);
// Draws and shows the result. If the player can't pay or nothing is left to draw, shows why and closes the
// result screen.
void OnGacha(std::string_view gachaKey, GachaCountEnum size);
}  // namespace GachaPlayUISystem

namespace AdGachaPlayUISystem {
// Shows an advertisement, unless the player has an ad pass, then draws. Only shows a notice if no free draw
// or no advertisement is available.
void OnAdGacha(std::string_view gachaKey);
// Draws without a price and shows the result. If all artifacts are at their highest level, an artifact draw
// gives diamonds instead.
void OnAdShowComplete(std::string_view gachaKey);
}  // namespace AdGachaPlayUISystem

}  // namespace Tessera
