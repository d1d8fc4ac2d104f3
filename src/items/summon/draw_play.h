// A draw from start to end: it is paid, given and on disk in one step, and only then shown.
#pragma once

#include <string_view>

#include "items/summon/draw_counts.h"
#include "items/summon/draw_end.h"

namespace Tessera {

namespace GachaPlayUISystem {
DrawOffer OfferOf(std::string_view gachaKey, GachaCountEnum size);
Missing MissingForDraw(std::string_view gachaKey, GachaCountEnum size);
// Who can't pay, or has nothing left to draw, hears it, and the reveal closes.
void OnGacha(std::string_view gachaKey, GachaCountEnum size);
}  // namespace GachaPlayUISystem

namespace AdGachaPlayUISystem {
// Refuses when the day's draws are used up or the next one isn't ready yet.
void OnAdGacha(std::string_view gachaKey);
void OnAdShowComplete(std::string_view gachaKey);
}  // namespace AdGachaPlayUISystem

}  // namespace Tessera
