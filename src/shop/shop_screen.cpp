#include "shop/shop_screen.h"

#include <algorithm>
#include <utility>
#include <vector>

#include "account/title/server_time.h"
#include "core/numbers/number_system.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "items/item_holdings.h"
#include "mainscreen/global_menu.h"
#include "shop/buying.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace {

using Shop = ShopInventoryUIManager;
const TabGroup<Shop::TabContentEnum>::Row kTabs[] = {
    {Shop::ButtonEnum::Tab_Button_Package, Shop::TabContentEnum::Tab_Content_Package,
     Shop::GetObjectEnum::Get_Active_Tab_Content_Package},
    {Shop::ButtonEnum::Tab_Button_Diamond, Shop::TabContentEnum::Tab_Content_Diamond,
     Shop::GetObjectEnum::Get_Active_Tab_Content_Diamond},
    {Shop::ButtonEnum::Tab_Button_Monthly, Shop::TabContentEnum::Tab_Content_Monthly,
     Shop::GetObjectEnum::Get_Active_Tab_Content_Monthly},
    {Shop::ButtonEnum::Tab_Button_Mileage, Shop::TabContentEnum::Tab_Content_Mileage,
     Shop::GetObjectEnum::Get_Active_Tab_Content_Mileage},
    {Shop::ButtonEnum::Tab_Button_Ad, Shop::TabContentEnum::Tab_Content_Ad,
     Shop::GetObjectEnum::Get_Active_Tab_Content_Ad}};

// Makes a slot for each visible row, in the order of Sort_Index.
template <class Slot>
void Stock(const ShopSTO::Packages& rows, SceneObject& shelf, Shop::SlotDic<Slot>& slots,
           const Action& onBought) {
  std::vector<std::pair<int, std::string_view>> shown;
  for (const auto& [key, row] : rows)
    if (row.Is_Show) shown.emplace_back(row.Sort_Index, key);
  std::ranges::stable_sort(shown, {}, &std::pair<int, std::string_view>::first);
  for (const auto& [place, key] : shown) {
    Slot& slot = SlotUISystem::GetSlotToContent<Slot>(shelf);
    slot.OnInit(key, onBought);
    slots[std::string(key)] = &slot;
  }
}

template <class Slot>
void Refresh(const Shop::SlotDic<Slot>& slots) {
  for (const auto& [key, slot] : slots) slot->OnRefreshUI();
}

}  // namespace

void ShopInventoryUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &ShopInventoryUIManager::OnCloseUI});
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { OnTabChange(tab); });

  const ShopSTO& shop = ShopSTO::GetInstance();
  const Action onBought(this, &ShopInventoryUIManager::OnTabRefreshUI);
  const auto shelf = [this](SlotContentEnum list) -> SceneObject& { return SlotContentUIDic[list]; };
  Stock(shop.ShopPackageDic, shelf(SlotContentEnum::Slot_Content_Package), PackageSlotEntityDic, onBought);
  Stock(shop.ShopDiamondDic, shelf(SlotContentEnum::Slot_Content_Item), DiamondSlotEntityDic, onBought);
  MonthlyContentSettingSys.SetDefaultSlotListUI(shelf(SlotContentEnum::Slot_Content_Monthly));
  Stock(shop.ShopMileageDic, shelf(SlotContentEnum::Slot_Content_Mileage), MileageSlotEntityDic, onBought);
  Stock(shop.ShopAdDic, shelf(SlotContentEnum::Slot_Content_Ad), AdSlotEntityDic, onBought);
}

void ShopInventoryUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  OnTabChange(TabContentEnum::Tab_Content_Package);
  ShowMenu(*this, GlobalMenuUIManager::ButtonEnum::Shop_Button);
}

void ShopInventoryUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::Shop_Button);
  ShopPurchaseCountCheckToForceSaveSystem::OnCheckPurchaseThenForceSave();
}

void ShopInventoryUIManager::OnTabChange(TabContentEnum tab) {
  OnRefreshUI(tab);  // while the tab is still hidden, so that bought packages leave no gaps
  tabs_.Choose(tab);
}

void ShopInventoryUIManager::OnTabRefreshUI() {
  OnRefreshUI(tabs_.Chosen().value_or(TabContentEnum::Tab_Content_Package));
}

void ShopInventoryUIManager::OnRefreshUI(TabContentEnum tab) {
  TextUIDic[TextEnum::Set_Mileage_Amount].Set(
      NumberSystem::Decimal(double(ItemGetInventorySystem::GetItemAmount("Item_Mileage")), 0));
  switch (tab) {
    case TabContentEnum::Tab_Content_Package:
      return Refresh(PackageSlotEntityDic);
    case TabContentEnum::Tab_Content_Diamond:
      return Refresh(DiamondSlotEntityDic);
    case TabContentEnum::Tab_Content_Monthly:
      return MonthlyContentSettingSys.OnRefresh();
    case TabContentEnum::Tab_Content_Mileage:
      return Refresh(MileageSlotEntityDic);
    case TabContentEnum::Tab_Content_Ad:
      return Refresh(AdSlotEntityDic);
  }
}

}  // namespace Tessera
