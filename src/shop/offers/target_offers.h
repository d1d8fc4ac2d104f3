// Offers made for the player's progress. Who reaches the stage, level or class of a row is offered its goods
// for a while, once: an offer that was bought or has run out never returns. The table has no rows yet, so
// nobody is offered anything.
#pragma once

#include <string>
#include <string_view>

#include "shop/shop_table.h"

namespace Tessera {

namespace ShopTargetInfoSystem {
// Nothing and a report for an unknown key.
const ShopTargetInfo* GetShopTargetInfo(std::string_view key);
}  // namespace ShopTargetInfoSystem

namespace ShopTargetCheckSystem {
bool IsPurchaseOrFinish(std::string_view key);
}  // namespace ShopTargetCheckSystem

namespace ShopTargetRecordSystem {
// The offer of a kind that runs; blank for none.
std::string GetCorrectPlayTargetKey(ShopTargetEnum type);
// Begins the newest offer of a kind that the player has reached; those before it are over.
void OnSetNewTargetRecordAndPop(ShopTargetEnum type);
}  // namespace ShopTargetRecordSystem

namespace ShopTargetStartSystem {
// Looks for a new offer of each kind of which none runs.
void OnStartCheckNewOrOld();
}  // namespace ShopTargetStartSystem

namespace ShopTargetGoalSystem {
// Shows the offer of a kind, once the player is on the main stage.
void OnStartPopOpen(ShopTargetEnum type);
}  // namespace ShopTargetGoalSystem

// Counts the running offers down, into ShopContainer::ShopTargetCountList.
namespace ShopTargetCountDownSystem {
void OnStartCountDown();
void SetCountDownFinish(std::string_view key);
}  // namespace ShopTargetCountDownSystem

namespace ShopTargetPurchaseSystem {
// Gives the goods and ends the offer.
void OnShopTargetPurchaseComplete(std::string_view key);
}  // namespace ShopTargetPurchaseSystem

}  // namespace Tessera
