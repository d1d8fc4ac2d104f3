// Shows the player what he has just gained. Callers add the items to the inventory themselves.
#pragma once

#include <cstdint>
#include <string_view>
#include <vector>

namespace Tessera {

struct ItemInventoryData;

namespace Alert::ItemGet {
// Opens the reward popup.
void ToastPop(const std::vector<ItemInventoryData>& itemList, std::string_view message = "");
// Show small notices over the fight that fade by themselves.
void ToastList(const std::vector<ItemInventoryData>& itemList);
void ToastList(std::string_view itemKey, int64_t itemAmount);
}  // namespace Alert::ItemGet

}  // namespace Tessera
