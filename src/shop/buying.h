// Buys goods from the shop table. Their row says how the player pays: with money, with mileage, by watching
// an advertisement or not at all. The goods are saved before `onBought` runs.
#pragma once

#include <string_view>

#include "core/screens/button_needs.h"
#include "engine/action.h"

namespace Tessera {

namespace PurchaseSystem {
Missing MissingForPurchase(std::string_view shopKey);
// Buys the goods of a shop row for the player. If the row's limit is reached or the player can't pay, only
// shows a notice.
void OnPurchaseButton(std::string_view shopKey, Action onBought);
}  // namespace PurchaseSystem

// OnSetPurchaseCount counts a purchase. OnCheckPurchaseThenForceSave saves the player's document on the
// server if any purchase was counted since its last call.
namespace ShopPurchaseCountCheckToForceSaveSystem {
void OnSetPurchaseCount();
void OnCheckPurchaseThenForceSave();
}  // namespace ShopPurchaseCountCheckToForceSaveSystem

}  // namespace Tessera
