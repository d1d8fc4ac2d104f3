// A draw from start to end: it is paid, given and on disk in one step, and only then shown.
#pragma once

#include <string_view>

#include "core/screens/button_needs.h"
#include "items/summon/draw_counts.h"

namespace Tessera {

namespace GachaPlayUISystem {
Missing MissingForDraw(std::string_view gachaKey, GachaCountEnum size);
// Who can't pay, or has nothing left to draw, hears it, and the reveal closes.
void OnGacha(std::string_view gachaKey, GachaCountEnum size);
}  // namespace GachaPlayUISystem

namespace AdGachaPlayUISystem {
// Refuses when the day's draws are used up or the next one isn't ready yet.
void OnAdGacha(std::string_view gachaKey);
void OnAdShowComplete(std::string_view gachaKey);
}  // namespace AdGachaPlayUISystem

// On a button that draws: how many things, and at what price.
void ShowDrawOffer(std::string_view gachaKey, GachaCountEnum size, Text& count, Text& price, Image& icon);

}  // namespace Tessera
