// What the contents give anew when a day or a month begins.
#pragma once

namespace Tessera {

void ChargeDungeons();
// The general boss is fought for a month's record. A new player's first one is of the month in which he
// begins.
void ResetGeneralBoss();

}  // namespace Tessera
