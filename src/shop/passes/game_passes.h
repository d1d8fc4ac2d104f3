// Passes: tracks of rewards that open with the player's level, or with the stages he has reached. Section n
// pays n times the pack of its pass, once to everybody and once more to who has bought it, who also gets what
// opened before he did. Passes never end.
#pragma once

#include <string>
#include <string_view>

#include "items/item_records.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace ItemShopGamePassSystem {
int GetSectionCount(const ShopPassInfo& pass);  // their keys run from 1 on
// The level or stage at which a section opens.
int GetSectionLevel(const ShopPassInfo& pass, int sectionKey);
bool IsConditionVerify(const ShopPassInfo& pass, int sectionKey);

// Some passes follow on another one.
bool IsAlreadyPrePurchaseGet(const ShopPassInfo& pass);
bool IsAlreadyPurchase(std::string_view passKey);
void OnPurchasePass(std::string_view passKey);
// What the purchase brings at once.
void OnPurchasePassComplete(std::string_view passKey);
}  // namespace ItemShopGamePassSystem

namespace ItemShopGamePassRecordSystem {
bool IsRewardClaim(GamePassKindEnum kind, std::string_view passKey, int sectionKey);
// The first of its kind of which fewer rewards have been claimed than it has sections.
std::string GetRemainRewardPassKey(GamePassEnum type);
}  // namespace ItemShopGamePassRecordSystem

namespace ItemShopGamePassClaimSystem {
// Reached, not claimed yet and, if it is the buyer's, bought.
bool IsClaimPossible(GamePassKindEnum kind, std::string_view passKey, int sectionKey);
// Gives a reward and returns it; nothing unless it can be claimed.
ItemList OnClaim(GamePassKindEnum kind, std::string_view passKey, int sectionKey);
// Everything open in one pass, the free rewards first.
ItemList OnAllClaim(std::string_view passKey);
}  // namespace ItemShopGamePassClaimSystem

// Each tenth level or stage opens something: a red dot leads there.
namespace NewPassCheckSystem {
void OnCheckNewPass();
}  // namespace NewPassCheckSystem
namespace NewStagePassCheckUISystem {
void OnCheckNewPass();
}  // namespace NewStagePassCheckUISystem

}  // namespace Tessera
