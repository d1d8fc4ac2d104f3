// Buys goods from the shop table. Their row says how the player pays: with money, with mileage, by watching
// an advertisement or not at all. The goods are saved before `onBought` runs.
#pragma once

#include <string_view>

#include "core/screens/button_needs.h"
#include "engine/action.h"

namespace Tessera {

namespace PurchaseSystem {
Missing MissingForPurchase(std::string_view shopKey);
// Shows only a notice if the row's limit is reached or the player can't pay.
void OnPurchaseButton(std::string_view shopKey, Action onBought);
}  // namespace PurchaseSystem

// Counts purchases. If there were any since the last call, OnCheckPurchaseThenForceSave saves the player's
// document on the server.
namespace ShopPurchaseCountCheckToForceSaveSystem {
void OnSetPurchaseCount();
void OnCheckPurchaseThenForceSave();
}  // namespace ShopPurchaseCountCheckToForceSaveSystem

}  // namespace Tessera
