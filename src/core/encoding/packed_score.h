// Damage as a whole number that a board can hold and sort: its first six digits, with the number of all
// others before them. 123,456,789 is 3 and 123456.
#pragma once

namespace Tessera::RankingIntOrDoubleConvertSystem {

int GetDoubleToInt(double point);
double GetIntToDouble(int point);

}  // namespace Tessera::RankingIntOrDoubleConvertSystem
