// Tests the bag: which items it shows, and how the player opens a box there.
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/consumables_tab.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/popups/consume_item_popup.h"

namespace Tessera {
namespace {

class Bag : public GameTest {};

TEST_F(Bag, ShowsItemsUntilTheyAreUsedUp) {
  constexpr std::string_view kBox = "Item_Treasure_box_Tier3";
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  auto& gear = Screen<EquipmentInventoryUIManager>();
  gear.OnOpenUI();
  gear.ButtonUIDic["Tab_Button_Inventory"].Tap();
  EquipmentInventoryConsumeItemSlotUIEntity& slot = *gear.InvenUISys->ConsumeItemSlotEntityDic[kBox];
  EXPECT_FALSE(slot.Object().IsActive());
  const SceneObject& emptyNote = gear.InvenUISys->GetObjectUIDic["Get_Empty"];
  EXPECT_TRUE(emptyNote.IsActive());

  ItemToInventorySystem::OnAddItemToInventory(kBox, 2);
  game->Run(4);
  EXPECT_TRUE(slot.Object().IsActive()) << "new items appear in the open bag";
  EXPECT_FALSE(emptyNote.IsActive());
  EXPECT_EQ(slot.TextUIDic["Set_Item_Amount"].Get(), "2");
  slot.ButtonUIDic["Button_Info"].Tap();
  Screen<ConsumeItemPopupUIManager>().ButtonUIDic["Button_Consume"].Tap();
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kBox), 0);
  EXPECT_FALSE(slot.Object().IsActive());
}

}  // namespace
}  // namespace Tessera
