// Pieces of equipment that add a stat together: a set rises by one level once all its pieces have reached the
// next mark.
#pragma once

#include <string_view>

namespace Tessera {

namespace EquipmentCollectionCheckSystem {
bool IsMaxLevel(std::string_view collectionKey);
// Doesn't look at the highest level.
bool IsPossibleUpgrade(std::string_view collectionKey);
}  // namespace EquipmentCollectionCheckSystem

}  // namespace Tessera
