// Tells the player what was just gained; adding it to the inventory is the caller's business.
#pragma once

#include <cstdint>
#include <string_view>
#include <vector>

namespace Tessera {

struct ItemInventoryData;

namespace Alert::ItemGet {
// The reward popup.
void ToastPop(const std::vector<ItemInventoryData>& itemList, std::string_view message = "");
// Lines at the side of the screen.
void ToastList(const std::vector<ItemInventoryData>& itemList);
void ToastList(std::string_view itemKey, int64_t itemAmount);
}  // namespace Alert::ItemGet

}  // namespace Tessera
