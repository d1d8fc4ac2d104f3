// Fairies grow in three ways: by levels, for essences; by tiers, for three of the same kind and tier; by
// enchantment, for any three of tier SR. Who isn't wanted leaves essences behind. Each step is checked, paid
// and taken at once.
#pragma once

#include <span>
#include <string_view>
#include <vector>

#include "companions/fairies/fairies.h"
#include "companions/fairies/fairy_stats.h"

namespace Tessera {

class ServerEventLogSystem;

namespace PetFairyLevelUpSystem {
ItemList GetLevelUpNeedItemList(int fairyId);
// Everything that the levels up to this one have cost.
ItemList GetLevelUpUseItemList(std::string_view fairyKey, int fairyLevel);
// False at the highest level, and without the essences, which the player hears. A held button rests then.
bool OnUpgradeLevel(int fairyId);
}  // namespace PetFairyLevelUpSystem

// A way to grow that takes three others.
struct FairyMerge {
  static constexpr size_t kNeed = 3;

  // Whom she can take: never one who is worn or locked, never herself.
  FairyList GetMaterialList(int fairyId) const;
  bool IsMaterial(const ItemInventoryData& target, const ItemInventoryData& other) const;
  // False when she can't grow this way any more, or when the three aren't all from the list above.
  bool OnUpgrade(int fairyId, std::span<const int> materialIds) const;

  bool (*isMax)(int fairyId);
  bool (*isAlike)(const ItemInventoryData& target, const ItemInventoryData& other);
  void (*grow)(ItemInventoryData& target);
  // What the step brings to who is still as she was.
  StatValueList (*gainsOf)(const ItemInventoryData& before);
  void (ServerEventLogSystem::*log)(std::string_view fairyKey, int tier, int enchantLevel, int level);
  FairyTierEnum loggedFrom;
};
extern const FairyMerge PetFairyPromoteSystem, PetFairyEnchantSystem;

namespace PetFairyDismantleResultSystem {
ItemList GetDismantleItemList(int fairyId);
// What all of them give, one line for each item.
ItemList GetDismantleItemList(std::span<const int> fairyIds);
// All who may go, the commonest first.
FairyList GetDismantleList();
// Lets them go, except who may not, and gives what they leave.
ItemList OnDismantle(std::span<const int> fairyIds);
}  // namespace PetFairyDismantleResultSystem

}  // namespace Tessera
