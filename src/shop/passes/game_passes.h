// Passes: tracks of rewards, whose sections open as the player's level or stage rises. Each section has a
// free reward for everybody and a paid one for buyers of the pass, even if the section opened before the
// purchase. The rewards of section n are n times those of section 1. Passes never expire.
#pragma once

#include <string>
#include <string_view>

#include "items/item_records.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace ItemShopGamePassSystem {
int GetSectionCount(const ShopPassInfo& pass);  // section keys start at 1
// Returns the level or stage at which a section opens.
int GetSectionLevel(const ShopPassInfo& pass, int sectionKey);
bool IsConditionVerify(const ShopPassInfo& pass, int sectionKey);

// Returns false if another pass has to be bought first.
bool IsAlreadyPrePurchaseGet(const ShopPassInfo& pass);
bool IsAlreadyPurchase(std::string_view passKey);
void OnPurchasePass(std::string_view passKey);
// Records the purchase, gives the mileage and opens the screen of the passes.
void OnPurchasePassComplete(std::string_view passKey);
}  // namespace ItemShopGamePassSystem

namespace ItemShopGamePassRecordSystem {
bool IsRewardClaim(GamePassKindEnum kind, std::string_view passKey, int sectionKey);
// Returns the first pass of this kind with fewer claimed rewards than sections. If there is none, returns the
// first pass of this kind.
std::string GetRemainRewardPassKey(GamePassEnum type);
}  // namespace ItemShopGamePassRecordSystem

namespace ItemShopGamePassClaimSystem {
// True if the section is reached, its reward isn't claimed yet and, for a paid reward, the pass was bought.
bool IsClaimPossible(GamePassKindEnum kind, std::string_view passKey, int sectionKey);
// Gives a reward and returns it. Does nothing and returns an empty list if it can't be claimed.
ItemList OnClaim(GamePassKindEnum kind, std::string_view passKey, int sectionKey);
// Claims all rewards of a pass that can be claimed, the free ones first.
ItemList OnAllClaim(std::string_view passKey);
}  // namespace ItemShopGamePassClaimSystem

// These functions show red dots on the buttons that lead to the passes if the player's level or stage is a
// multiple of 10, up to 1000.
namespace NewPassCheckSystem {
void OnCheckNewPass();
}  // namespace NewPassCheckSystem
namespace NewStagePassCheckUISystem {
void OnCheckNewPass();
}  // namespace NewStagePassCheckUISystem

}  // namespace Tessera
