// Purchases with money, on every market. Paid goods must be delivered exactly once, even if the game ends, a
// request fails, or an answer is late or repeated. So the store keeps a purchase open until the server has
// saved its goods, and the player's documents list the purchases that were delivered. What is delivered
// depends on the paid product, not on the screen that started the purchase.
//
//   PurchaseProcessSystem::OnPurchaseByShop("Shop_Diamond_1", {this, &EventShopUIManager::OnRefreshUI});
#pragma once

#include <string_view>

#include "engine/action.h"

namespace Tessera {

namespace PurchaseProcessSystem {
// These functions show a loading screen over the game until the purchase has ended. `completeAction` runs if
// the goods are delivered by then, but not if they arrive later. Nothing happens if another purchase is
// running.
void OnPurchaseByShop(std::string_view shopKey, Action completeAction);
void OnPurchaseByPass(std::string_view passKey, Action completeAction);
void OnPurchaseByMonthly(std::string_view monthlyKey, Action completeAction);
void OnPurchaseByTarget(std::string_view targetKey, Action completeAction);
void OnPurchaseByAttendancePass(std::string_view eventKey, Action completeAction);

// Call when play begins. Loads the store's products and delivers purchases that earlier runs left open. Later
// it also delivers purchases once they are approved.
void OnStart();
}  // namespace PurchaseProcessSystem

}  // namespace Tessera
