// What the contents give anew when a day or a month begins.
#pragma once

namespace Tessera {

void ChargeDungeons();
// The general boss is fought for a month's record.
void ResetGeneralBoss();

}  // namespace Tessera
