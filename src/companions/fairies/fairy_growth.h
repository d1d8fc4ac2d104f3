// Fairies grow in three ways. Levels cost essences. A promotion to the next tier uses up three other fairies
// of the same kind and tier. An enchantment uses up three other fairies of tier SR, of any kind. Unwanted
// fairies can be dismantled for essences.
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
// Returns everything that the levels up to `fairyLevel` have cost.
ItemList GetLevelUpUseItemList(std::string_view fairyKey, int fairyLevel);
// Returns false at the maximum level. Also returns false if essences are missing, and shows a notice. In both
// cases a held button stops repeating.
bool OnUpgradeLevel(int fairyId);
}  // namespace PetFairyLevelUpSystem

// An upgrade that uses up three other fairies: promotion or enchantment.
struct FairyMerge {
  static constexpr size_t kNeed = 3;

  // Returns the other fairies that an upgrade of this one can use up. Leaves out equipped and locked ones.
  FairyList GetMaterialList(int fairyId) const;
  bool IsMaterial(const ItemInventoryData& target, const ItemInventoryData& other) const;
  // Returns false if the fairy can't be upgraded any further in this way, or if `materialIds` aren't three
  // different fairies from GetMaterialList.
  bool OnUpgrade(int fairyId, std::span<const int> materialIds) const;

  bool (*isMax)(int fairyId);
  bool (*isAlike)(const ItemInventoryData& target, const ItemInventoryData& other);
  void (*grow)(ItemInventoryData& target);
  // Returns the stats that the upgrade raises, with their values before and after it. `before` is the fairy
  // before the upgrade.
  StatValueList (*gainsOf)(const ItemInventoryData& before);
  void (ServerEventLogSystem::*log)(std::string_view fairyKey, int tier, int enchantLevel, int level);
  FairyTierEnum loggedFrom;
};
extern const FairyMerge PetFairyPromoteSystem, PetFairyEnchantSystem;

namespace PetFairyDismantleResultSystem {
ItemList GetDismantleItemList(int fairyId);
// Returns what all these fairies yield together, with one entry for each item.
ItemList GetDismantleItemList(std::span<const int> fairyIds);
// Returns all fairies that may be dismantled, most common tier first.
FairyList GetDismantleList();
// Dismantles the fairies, except equipped and locked ones, and gives the player the items they yield.
ItemList OnDismantle(std::span<const int> fairyIds);
}  // namespace PetFairyDismantleResultSystem

}  // namespace Tessera
