// Buying with money, on every market. What is paid reaches the player exactly once, whatever ends, fails,
// repeats or comes late: the store keeps a purchase open until its goods are in the progress that the server
// holds, and the progress remembers which open purchases it already contains. So goods are given by the
// product that was paid, never by what a screen was waiting for; the action runs after them, for the screen
// that began.
//
//   PurchaseProcessSystem::OnPurchaseByShop("Shop_Diamond_1", {this, &EventShopUIManager::OnRefreshUI});
#pragma once

#include <string_view>

#include "engine/action.h"

namespace Tessera {

namespace PurchaseProcessSystem {
// Each covers the game while the player is at the store. One purchase at a time.
void OnPurchaseByShop(std::string_view shopKey, Action completeAction);
void OnPurchaseByPass(std::string_view passKey, Action completeAction);
void OnPurchaseByMonthly(std::string_view monthlyKey, Action completeAction);
void OnPurchaseByTarget(std::string_view targetKey, Action completeAction);
void OnPurchaseByAttendancePass(std::string_view eventKey, Action completeAction);

// When play begins: prepares the store, then delivers what an earlier run left open, and what is approved
// later.
void OnStart();
}  // namespace PurchaseProcessSystem

}  // namespace Tessera
