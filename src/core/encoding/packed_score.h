// Packs damage into an int that a leaderboard can store and sort: the number of digits left out, followed by
// the first six digits. 123,456,789 gives 3 and 123456: 3123456.
#pragma once

namespace Tessera::RankingIntOrDoubleConvertSystem {

int GetDoubleToInt(double point);
double GetIntToDouble(int point);

}  // namespace Tessera::RankingIntOrDoubleConvertSystem
