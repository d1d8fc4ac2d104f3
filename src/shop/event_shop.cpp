#include "shop/event_shop.h"

#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "shop/shop_table.h"

namespace Tessera {

void EventShopUIManager::OnInit() {
  SetKeyTexts(*this);
  for (const ButtonEnum button : {ButtonEnum::Button_Close, ButtonEnum::BlackWall})
    ButtonUIDic[button].OnClick.Add({this, &EventShopUIManager::OnCloseUI});
  for (const auto& [key, row] : ShopSTO::GetInstance().ShopEventDic) {
    auto& slot = SlotUISystem::GetSlotToContent<ShopInventoryPackageSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_List]);
    slot.OnInit(key, {this, &EventShopUIManager::OnRefreshUI});
    PackageSlotDic[key] = &slot;
  }
}

void EventShopUIManager::OnOpenUI() {
  OnRefreshUI();
  ShowScreen(*this);
}

void EventShopUIManager::OnCloseUI() {
  HideScreen(*this);
}

void EventShopUIManager::OnRefreshUI() {
  for (const auto& [key, slot] : PackageSlotDic) slot->OnRefreshUI();
}

}  // namespace Tessera
