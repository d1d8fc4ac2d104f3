// What the buttons of the shops do. A row says how it is paid: with money, with mileage, by watching an
// advertisement or not at all. What it gives is saved before `onBought` tells the screen.
#pragma once

#include <string_view>

#include "core/screens/button_needs.h"
#include "engine/action.h"

namespace Tessera {

namespace PurchaseSystem {
Missing MissingForPurchase(std::string_view shopKey);
// Refuses with a notice what the row's limit or the player's purse doesn't allow.
void OnPurchaseButton(std::string_view shopKey, Action onBought);
}  // namespace PurchaseSystem

// Closing the shop after purchases sends the player's document to the server, once for all of them.
namespace ShopPurchaseCountCheckToForceSaveSystem {
void OnSetPurchaseCount();
void OnCheckPurchaseThenForceSave();
}  // namespace ShopPurchaseCountCheckToForceSaveSystem

}  // namespace Tessera
