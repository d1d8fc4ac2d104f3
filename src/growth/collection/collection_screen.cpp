#include "growth/collection/collection_screen.h"

#include <algorithm>

#include "battle/monsters/monster_table.h"
#include "battle/stage/stage_levels.h"
#include "core/screens/alert.h"
#include "core/screens/held_amount.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/text/language_system.h"
#include "engine/scene_object.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_products.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "mainscreen/global_menu.h"
#include "quests/new_icons.h"
#include "quests/padlocks.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"

namespace Tessera {

using ButtonEnum = CollectionUIManager::ButtonEnum;
using TabContentEnum = CollectionUIManager::TabContentEnum;
using ImageEnum = CollectionUIManager::ImageEnum;

namespace {

const TabGroup<TabContentEnum>::Row kTabs[] = {
    {ButtonEnum::Tab_Button_Make, TabContentEnum::Tab_Content_Make, ImageEnum::Set_Tab_Content_Make},
    {ButtonEnum::Tab_Button_Product, TabContentEnum::Tab_Content_Product, ImageEnum::Set_Tab_Content_Product},
    {ButtonEnum::Tab_Button_Inventory_Product, TabContentEnum::Tab_Content_Inventory_Product,
     ImageEnum::Set_Tab_Content_Inventory_Product}};

// Returns the map on which a monster first appears.
std::string GetFirstMap(std::string_view monsterKey) {
  for (const auto& [key, stage] : StageSTO::GetInstance().Dic)
    if (std::ranges::find(stage.Spawn_Monster_Keys, monsterKey) != stage.Spawn_Monster_Keys.end())
      return stage.Map_Key;
  return {};
}

}  // namespace

// --- Building

void CollectionUIManager::OnInit() {
  SetKeyTexts(*this);
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { OnShowTab(tab); });
  Padlocks::Add(ButtonUIDic[ButtonEnum::Tab_Button_Product], "Collection_Product");
  Padlocks::Add(ButtonUIDic[ButtonEnum::Tab_Button_Inventory_Product], "Collection_Inventory");
  ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[ButtonEnum::Tab_Button_Inventory_Product],
                                                    NewIconObjectEnum::GlobalMenu_Collection_Tab_Product);

  using Album = CollectionUIManager;
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &Album::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Collection_UI_Guide_Desc", Speaker::Bix); });
  for (const ButtonEnum button : {ButtonEnum::Button_Make_Win_Close, ButtonEnum::Button_Make_Win_BackWall})
    ButtonUIDic[button].OnClick.Add({this, &Album::OnCloseWinMakeUI});
  Button& make = ButtonUIDic[ButtonEnum::Button_Make_Win_Make];
  make.OnClick.Add({this, &Album::OnWinMakeButtonClick});
  ButtonExtension::OnAddClickSound(make, "Sound_Item_Upgrade");
  ButtonExtension::OnAddDelayOnClickEvent(make, 1);
  ButtonExtension::OnSetNeed(
      make, [this] { return CollectionMaterialUpgradeSystem::MissingForUpgrade(SelectedMaterialKey); });
  ButtonUIDic[ButtonEnum::Button_Prev].OnClick.Add([this] {
    if (!CollectionCheckSystem::IsFirstKey(SelectedMaterialKey))
      ShowPage(CollectionDataInfoSystem::GetPrevMaterialCollectionKey(SelectedMaterialKey));
  });
  ButtonUIDic[ButtonEnum::Button_Next].OnClick.Add([this] {
    if (!CollectionCheckSystem::IsLastKey(SelectedMaterialKey))
      ShowPage(CollectionDataInfoSystem::GetNextMaterialCollectionKey(SelectedMaterialKey));
  });
  BuildAlbum();
  BuildWorkshop();
}

void CollectionUIManager::BuildAlbum() {
  SceneObject& list = SlotContentUIDic[SlotContentEnum::Slot_Content_Item];
  for (const auto& [key, info] : CollectionSTO::GetInstance().CollectionMaterialInfoDic) {
    const std::string map = GetFirstMap(info.Drop_Monster_Key);
    if (lands_.empty() || lands_.back().map != map)
      lands_.push_back({map, &SlotUISystem::GetSlotToContent<CollectionLandSlotUIEntity>(list), {}});
    lands_.back().pages.push_back(key);

    auto& slot = SlotUISystem::GetSlotToContent<CollectionMaterialSlotUIEntity>(list);
    slot.OnInit(key);
    slot.ButtonUIDic[CollectionMaterialSlotUIEntity::ButtonEnum::Button_Info_Win].OnClick.Add(
        [this, key = key] { OnOpenWinMakeUI(key); });
    MaterialSlotDic[key] = &slot;
  }
}

void CollectionUIManager::BuildWorkshop() {
  const auto build = [this](const auto& rows, SlotContentEnum list, auto recipeOf, auto missing, auto make,
                            auto& slots) {
    for (const auto& [key, info] : rows) {
      auto& slot = SlotUISystem::GetSlotToContent<CollectionMakeProductSlotUIEntity>(SlotContentUIDic[list]);
      slot.OnInit(key, recipeOf(key));
      Button& button = slot.ButtonUIDic[CollectionMakeProductSlotUIEntity::ButtonEnum::Button_Product_Make];
      button.OnClick.Add([make, key = key] { make(key); });
      ButtonExtension::OnSetNeed(button, [missing, key = key] { return missing(key); });
      slots[key] = &slot;
    }
  };
  const CollectionSTO& table = CollectionSTO::GetInstance();
  build(
      table.CollectionProductInfoDic, SlotContentEnum::Slot_Content_Product,
      CollectionProductDataInfoSystem::GetProductRecipeItemList, CollectionProductCheckSystem::MissingForMake,
      [this](std::string_view key) {
        CollectionProductUpgradeSystem::OnMakeProduct(key);
        RefreshProducts();
      },
      ProductSlotDic);
  build(
      table.CollectionInventoryProductInfoDic, SlotContentEnum::Slot_Content_Inventory_Product,
      CollectionInventoryProductDataInfoSystem::GetInventoryProductRecipeItemList,
      CollectionInventoryProductDataInfoSystem::MissingForMake,
      [this](std::string_view key) {
        CollectionInventoryProductDataInfoSystem::OnMakeInventoryProduct(key);
        RefreshInventoryProducts();
      },
      InventoryProductSlotDic);
}

// --- Opening and closing

void CollectionUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_Collection")) return;
  OnCloseWinMakeUI();
  OnShowTab(TabContentEnum::Tab_Content_Make);
  ScrollToUpgrade();
  ShowMenu(*this, GlobalMenuUIManager::ButtonEnum::CollectionUI_Button);
  QuestTracker::SetInTutorial(QuestConditionTargetEnum::Ui_Collection);
}

void CollectionUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  OnCloseWinMakeUI();
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::CollectionUI_Button);
}

void CollectionUIManager::OnShowTab(TabContentEnum tab) {
  switch (tab) {
    case TabContentEnum::Tab_Content_Make:
      RefreshAlbum();
      break;
    case TabContentEnum::Tab_Content_Product:
      if (OpenCheckSystem::IsNotYetOpenAndNotice("Collection_Product")) return;
      RefreshProducts();
      break;
    case TabContentEnum::Tab_Content_Inventory_Product:
      if (OpenCheckSystem::IsNotYetOpenAndNotice("Collection_Inventory")) return;
      RefreshInventoryProducts();
      break;
  }
  tabs_.Choose(tab);
  for (const auto& row : kTabs) ButtonUIDic[row.button.name].SetInteractable(row.page != tab);
}

// --- Refreshing

void CollectionUIManager::OnProgress() {
  OnShowTab(*tabs_.Chosen());
  RefreshWindow();
}

void CollectionUIManager::RefreshAlbum() {
  for (const auto& [key, slot] : MaterialSlotDic) slot->OnRefreshUI();
  for (const Land& land : lands_)
    land.heading->Show(GetWord::Key("Lang_" + land.map),
                       int(std::ranges::count_if(land.pages,
                                                 [](const std::string& key) {
                                                   return CollectionDataInfoSystem::GetMaterialLevel(key) > 0;
                                                 })),
                       int(land.pages.size()));
}

// Scrolls to the first page that can be raised. It is often far down the list, in the newest land.
void CollectionUIManager::ScrollToUpgrade() {
  auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Album_Scroll].Get<ScrollView>();
  if (!scroll) return;
  for (const auto& [key, slot] : MaterialSlotDic) {
    if (!CollectionMaterialUpgradeSystem::IsUpgradePossible(key)) continue;
    ScrollRectExtension::ScrollToCore(*scroll, slot->Object(), .5);
    return;
  }
}

void CollectionUIManager::RefreshProducts() {
  for (const auto& [key, slot] : ProductSlotDic) {
    const int level = CollectionProductDataInfoSystem::GetProductLevel(key);
    slot->OnRefreshUI(GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}),
                      CollectionProductDataInfoSystem::GetProductDesc(key, level),
                      CollectionProductCheckSystem::IsMakePossible(key));
  }
}

void CollectionUIManager::RefreshInventoryProducts() {
  for (const auto& [key, slot] : InventoryProductSlotDic) {
    const auto* info = CollectionInventoryProductDataInfoSystem::GetInventoryProductInfo(key);
    slot->OnRefreshUI(GetWord::Key("Lang_Collection_UI_Amount_N", {std::to_string(info->Make_Amount)}),
                      GetWord::Key(info->Desc_Language_Key),
                      CollectionInventoryProductDataInfoSystem::IsMakePossible(key));
  }
}

// --- One page

void CollectionUIManager::OnOpenWinMakeUI(std::string_view materialKey) {
  if (IsBlank(materialKey)) return;
  ShowPage(materialKey);
  window_.Open(WindowUIDic[WindowEnum::Window_Make], {this, &CollectionUIManager::OnCloseWinMakeUI});
}

void CollectionUIManager::OnCloseWinMakeUI() {
  SelectedMaterialKey.clear();
  window_.Close();
}

void CollectionUIManager::ShowPage(std::string_view materialKey) {
  SelectedMaterialKey = materialKey;
  const std::string& key = SelectedMaterialKey;
  TextUIDic[TextEnum::Set_Item_Name].Set(GetWord::ItemName(key));
  ImageUIic[ImageEnum::Set_Item_Icon].Set(GetSprite::ItemIcon(key));
  ImageUIic[ImageEnum::Set_Ground].Set(GradeBackground("Kit/Stage_", key));
  const std::string& monsterKey = CollectionDataInfoSystem::GetMaterialInfo(key)->Drop_Monster_Key;
  if (const MonsterInfo* monster = MonsterDataInfoSystem::GetMonsterInfo(monsterKey)) {
    ImageUIic[ImageEnum::Set_Monster_Icon].Set(monster->Monster_Image_Address);
    TextUIDic[TextEnum::Set_Monster_Name].Set(GetWord::Key(monster->Name_Language_Key));
  }
  TextUIDic[TextEnum::Set_Monster_Spawn_Stage].Set(GetWord::Key(
      "Lang_Default_Stage_Limit_Short_N", {StageMainStageLevelSystem::GetSpawnStageName(monsterKey)}));
  RefreshWindow();
  ShowAsWhole(Object());
}

void CollectionUIManager::RefreshWindow() {
  const std::string& key = SelectedMaterialKey;
  if (key.empty()) return;
  const int level = CollectionDataInfoSystem::GetMaterialLevel(key);
  const bool isMax = CollectionCheckSystem::IsMaxLevel(key);
  const int64_t held = ItemGetInventorySystem::GetItemAmount(key);
  const int64_t need = CollectionMaterialUpgradeSystem::GetMaterialUpgradeNeedAmount(key, level);

  TextUIDic[TextEnum::Set_Item_Level].Set(GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}));
  TextUIDic[TextEnum::Set_Effect].Set(CollectionDataInfoSystem::GetStatDescription(key, level));
  TextUIDic[TextEnum::Set_Next_Effect].Set(
      isMax ? "" : "+" + CollectionDataInfoSystem::GetStatValueText(key, level + 1));
  Text& amount = TextUIDic[TextEnum::Set_Need_Amount];
  isMax ? amount.Set(GetWord::ShortNumber(double(held)) + "/Max")
        : ShowHeldOfNeeded(amount, held, need, HeldForm::ShortHeld);
  ImageUIic[ImageEnum::Set_Need_Fill].SetFill(isMax ? 1 : std::min(1., double(held) / double(need)));
  ButtonUIDic[ButtonEnum::Button_Make_Win_Make].SetInteractable(!isMax);
}

void CollectionUIManager::OnWinMakeButtonClick() {
  if (!CollectionMaterialUpgradeSystem::OnUpgradeMaterial(SelectedMaterialKey)) return;
  Replay(GetObjectUIDic[GetObjectEnum::Get_Upgrade_Particle]);
  RefreshAlbum();
  RefreshWindow();
}

}  // namespace Tessera
