// Limited-time offers for players who reach a certain stage, level or class. An offer that was bought or has
// run out never returns. The table has no rows yet, so no offers appear.
#pragma once

#include <string>
#include <string_view>

#include "shop/shop_table.h"

namespace Tessera {

namespace ShopTargetInfoSystem {
// Returns nullptr and reports an error if the key is unknown.
const ShopTargetInfo* GetShopTargetInfo(std::string_view key);
}  // namespace ShopTargetInfoSystem

namespace ShopTargetCheckSystem {
bool IsPurchaseOrFinish(std::string_view key);
}  // namespace ShopTargetCheckSystem

namespace ShopTargetRecordSystem {
// Returns the key of the running offer of this kind. Empty if there is none.
std::string GetCorrectPlayTargetKey(ShopTargetEnum type);
// Looks at the offers of this kind whose condition the player meets. Starts the last one in the table, unless
// it was bought or has run out. The earlier ones can't start any more.
void OnSetNewTargetRecordAndPop(ShopTargetEnum type);
}  // namespace ShopTargetRecordSystem

namespace ShopTargetStartSystem {
// For each kind without a running offer, starts a new one if the player meets its condition.
void OnStartCheckNewOrOld();
}  // namespace ShopTargetStartSystem

namespace ShopTargetGoalSystem {
// Shows the running offer of this kind, once the player is on the main stage. Does nothing if another offer
// is already waiting to be shown.
void OnStartPopOpen(ShopTargetEnum type);
}  // namespace ShopTargetGoalSystem

// Counts down the running offers in ShopContainer::ShopTargetCountList.
namespace ShopTargetCountDownSystem {
void OnStartCountDown();
void SetCountDownFinish(std::string_view key);
}  // namespace ShopTargetCountDownSystem

namespace ShopTargetPurchaseSystem {
// Gives the goods and ends the offer.
void OnShopTargetPurchaseComplete(std::string_view key);
}  // namespace ShopTargetPurchaseSystem

}  // namespace Tessera
