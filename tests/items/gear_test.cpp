// Tests gear: how the player equips, upgrades, enchants and merges it.
#include <cmath>

#include "battle/drawn_pictures.h"
#include "battle/stage/stage_start.h"
#include "battle/world_manager.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "growth/collection/set_screen.h"
#include "items/gear/batch_merge.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_changes.h"
#include "items/gear/equipment_growth.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/player_battle_data.h"
#include "stats/sources/equipment_stats.h"
#include "stats/stat_store.h"
#include "stats/stat_texts.h"

namespace Tessera {
namespace {

constexpr std::string_view kSword = "Item_Weapon_01", kSpear = "Item_Weapon_03",
                           kStone = "Item_Enchant_Stone";

class Gear : public GameTest {
 protected:
  Gear() {
    EXPECT_TRUE(isPlaying);
    game->Run(1);
  }
  static ItemInventoryData& Piece(std::string_view key) {
    return *ItemEquipmentSystem::GetEquipInventoryData(key);
  }
  static void Own(std::string_view key, int64_t amount, int level = 1) {
    Piece(key).IsGet = true;
    Piece(key).Amount = amount;
    Piece(key).Level = level;
  }
  static void Hold(std::string_view key, int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory(key, 0);
    ItemGetInventorySystem::GetItemInventoryData(key)->Amount = amount;
  }
  static double Strength() { return StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage; }
  void HoldDown(std::string_view button, double seconds) {
    page.ButtonUIDic[button].OnPointerDown.Raise();
    for (double time = 0; time < seconds; time += 1. / 60) game->RunFrame(1. / 60);
    page.ButtonUIDic[button].OnPointerUp.Raise();
  }
  std::string Shown(std::string_view text) { return page.TextUIDic[text].Get(); }

  const bool isPlaying = game->StartToPlay();  // comes first: the members below need a player
  EquipEnchantUIManager& page = Screen<EquipEnchantUIManager>();
  EquipmentInventoryUIManager& inventory = Screen<EquipmentInventoryUIManager>();
};

TEST_F(Gear, AnEquippedPieceAddsItsStatsAtOnce) {
  Own(kSpear, 1);
  ItemToInventorySystem::OnAddItemToInventory("Item_Skin_Weapon_03", 1);
  InventoryOf(ItemTypeEnum::WeaponSkin)->Find("Item_Skin_Weapon_03")->IsEquip = true;
  inventory.OnOpenUI();
  const double before = Strength();
  inventory.WeaponSlotEntityDic[kSpear]->ButtonUIDic["Set_Item_Info_Button"].Click();
  page.ButtonUIDic["Equip_Button"].Click();
  EXPECT_EQ(ItemEquipmentSystem::GetEquipWeaponKey(), kSpear);
  EXPECT_EQ(ItemEquipmentSystem::GetEquipSkinWeaponOrWeaponKey(), kSpear) << "no skin hides the new weapon";
  EXPECT_EQ(ItemEquipmentSystem::GetEquipHelmetKey(), "Item_Helmet_01")
      << "the other kinds of gear stay equipped";
  EXPECT_GT(Strength(), before);
  EXPECT_TRUE(DrawnPictures(*WorldManager::GetInstance().PlayerEnt)
                  .contains(ItemEquipmentSystem::GetWeaponIcon(kSpear)))
      << "the hero holds the new weapon";
  EXPECT_FALSE(page.IsOpenUI());
  const auto isMarked = [&](std::string_view key) {
    return inventory.WeaponSlotEntityDic[key]->GetObjectUIDic["Get_Equip_Panel"].IsActiveSelf();
  };
  EXPECT_TRUE(isMarked(kSpear));
  EXPECT_FALSE(isMarked(kSword));
  page.OnOpenUI(kSpear);
  EXPECT_FALSE(page.ButtonUIDic["Equip_Button"].IsInteractable()) << "the piece is already equipped";
}

// Merging can use up all copies, but the player keeps the piece.
TEST_F(Gear, AnOwnedPieceIsEquippedAndRaisedEvenWithoutCopies) {
  Hold(kStone, 1000);
  for (const bool isOwned : {false, true}) {
    Piece(kSpear).IsGet = isOwned;
    const int level = Piece(kSpear).Level;
    page.OnOpenUI(kSpear);
    page.ButtonUIDic["Upgrade_Button"].Tap();
    page.ButtonUIDic["Equip_Button"].Tap();
    EXPECT_EQ(Piece(kSpear).Level, level + isOwned);
    EXPECT_EQ(Piece(kSpear).IsEquip, isOwned);
  }
}

TEST_F(Gear, APageShowsWhatThePieceAddsToTheHero) {
  const auto effect = [&](std::string_view list) {
    const SceneObject& line = *page.SlotContentUIDic[list].Children().front();
    return line.Get<EquipEffectSlotUIEntity>()->TextUIDic["Set_Effect_Discription"].Get();
  };
  const auto added = [](std::string_view source) {
    return GetWord::UnitValue(StatEnum::AttackPerStat,
                              StatDataAddMergeToDicSystem::GetStatData(source).AttackPerStat) +
           " ";
  };
  Hold(kStone, 1000);
  page.OnOpenUI(kSword);
  for (int level = 1; level < 4; ++level) {
    EXPECT_EQ(Shown("Set_Tab_Enchant_Item_Level"), "Lv." + std::to_string(level));
    const std::string equipped = effect("Slot_Content_Equip_Effect");
    EXPECT_TRUE(equipped.starts_with(added(StatDicEnum::WeaponEquip))) << equipped;
    const std::string owned = effect("Slot_Content_Endowment_Effect");
    EXPECT_TRUE(owned.starts_with(added(StatDicEnum::WeaponHave))) << owned;
    page.ButtonUIDic["Upgrade_Button"].Tap();
  }
}

TEST_F(Gear, EachTabShowsMergesAndEquipsItsOwnKind) {
  const struct {
    std::string kind;
    EquipmentInventoryUIManager::SlotDic& slots;
    std::string_view statSource;
  } tabs[] = {{"Weapon", inventory.WeaponSlotEntityDic, StatDicEnum::WeaponEquip},
              {"Armor", inventory.ArmorSlotEntityDic, StatDicEnum::ArmorEquip},
              {"Glove", inventory.GloveSlotEntityDic, StatDicEnum::GloveEquip},
              {"Helmet", inventory.HelmetSlotEntityDic, StatDicEnum::HelmetEquip}};
  CollectionEquipmentUIManager& sets = Screen<CollectionEquipmentUIManager>();
  inventory.OnOpenUI();
  for (const auto& [kind, slots, statSource] : tabs) {
    const std::string first = "Item_" + kind + "_01";
    const int64_t need = ItemEquipmentSystem::GetEquipInfo(first)->Merge_Need_Amount;
    Own(first, need + 1);
    inventory.ButtonUIDic["Tab_Button_" + kind].Tap();
    for (const auto& other : tabs)
      EXPECT_EQ(inventory.TabContentUIDic["Tab_Content_" + other.kind].IsActive(), other.kind == kind);
    const Text& copies = slots[first]->TextUIDic["Set_Lang_Item_Count"];
    EXPECT_EQ(copies.Get(), std::to_string(need + 1) + "/" + std::to_string(need));
    inventory.ButtonUIDic["Button_Batch_Merge_" + kind].Tap();
    EXPECT_EQ(Piece(first).Amount, need + 1) << "the player hasn't agreed yet";
    Screen<ChoicePopupUIManager>().ButtonUIDic["Accept_Button"].Tap();
    EXPECT_EQ(copies.Get(), "1/" + std::to_string(need));

    const StatData before = StatDataAddMergeToDicSystem::GetStatData(statSource);
    slots["Item_" + kind + "_02"]->ButtonUIDic["Set_Item_Info_Button"].Tap();
    page.ButtonUIDic["Equip_Button"].Tap();
    EXPECT_FALSE(StatDataAddMergeToDicSystem::GetStatData(statSource) == before) << kind;
    inventory.ButtonUIDic["Button_Collection_" + kind].Tap();
    for (const auto& [key, set] : sets.SetItemSlotDic)
      EXPECT_EQ(set->Object().IsActiveSelf(), key.find(kind) != std::string::npos) << key;
    sets.OnCloseUI();
  }
}

TEST_F(Gear, TheArrowsSkipAPieceFromANewerVersion) {
  constexpr const char *kLast = "Item_Weapon_28", *kNewer = "Item_Weapon_29";
  (*InventoryOf(ItemTypeEnum::Weapon))[kNewer] = {
      .ItemKey = kNewer, .ItemType = ItemTypeEnum::Weapon, .IsGet = true};
  page.OnOpenUI(kLast);
  page.ButtonUIDic["Right_Tab_Enchant_Button"].Tap();
  EXPECT_EQ(page.CurrentItemKey, kLast);
  page.ButtonUIDic["Left_Tab_Enchant_Button"].Tap();
  EXPECT_EQ(page.CurrentItemKey, "Item_Weapon_27");
  EXPECT_EQ(Shown("Set_Tab_Enchant_Item_Name"), ItemDataInfoSystem::GetItemName("Item_Weapon_27"));
}

TEST_F(Gear, AHeldButtonUpgradesUntilTheStonesAreSpentOrAnEnchantmentIsDue) {
  StageStartSystem::OnStart(StageEnum::None);  // no fight, so no monster drops stones
  page.OnOpenUI(kSword);
  const auto price = [](int level) {
    return Calculation::EquipEnchantSystem::GetNeedEnchantItemAmount(level, kSword);
  };
  EXPECT_EQ(price(1), 3);
  EXPECT_EQ(Shown("Set_Upgrade_Need_Item_Amount"), "3");
  Hold(kStone, price(1) + price(2) + 1);
  HoldDown("Upgrade_Button", 1);
  EXPECT_EQ(Piece(kSword).Level, 3);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kStone), 1);
  game->Run(.5);
  EXPECT_EQ(Shown("Set_Goods_Amount"), "1");

  Piece(kSword).Level = 48;
  Hold(kStone, 1'000'000'000);
  HoldDown("Upgrade_Button", 1);
  EXPECT_EQ(Piece(kSword).Level, 50);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kStone), 1'000'000'000 - price(48) - price(49));
  EXPECT_TRUE(page.ButtonUIDic["Enchant_Button"].IsActive());
  EXPECT_FALSE(page.ButtonUIDic["Upgrade_Button"].IsActive());

  const int max = ItemEquipmentSystem::GetEquipInfo(kSword)->Upgrade_Max_Level;
  Piece(kSword).Level = max - 1;
  page.OnOpenUI(kSword);
  HoldDown("Upgrade_Button", 1);
  EXPECT_EQ(Piece(kSword).Level, max);
  EXPECT_EQ(Shown("Set_Upgrade_Need_Item_Amount"), "Max");
}

TEST_F(Gear, AnEnchantmentCostsItsMaterialEvenIfItFails) {
  Own(kSword, 1, 50);
  page.OnOpenUI(kSword);
  const EquipmentEnchantInfo& gate = *ItemEquipmentEnchantSystem::GetEnchantInfo(50);
  const std::string chance = std::to_string(std::lround(100 * gate.Enchant_Chance)) + "%";
  EXPECT_NE(Shown("Set_Enchant_Rate").find(chance), std::string::npos) << chance;
  EXPECT_EQ(Shown("Set_Enchant_Need_Item_Amount"), std::to_string(gate.Need_Enchant_Item_Amount));
  Hold(gate.Need_Enchant_Item_Key, gate.Need_Enchant_Item_Amount - 1);
  page.OnEnchantButtonClick();
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(gate.Need_Enchant_Item_Key),
            gate.Need_Enchant_Item_Amount - 1);

  constexpr int kTries = 400;
  int successes = 0;
  for (int i = 0; i < kTries; ++i) {
    Piece(kSword).EnchantLevel = 0;
    Hold(gate.Need_Enchant_Item_Key, gate.Need_Enchant_Item_Amount);
    page.OnEnchantButtonClick();
    EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(gate.Need_Enchant_Item_Key), 0);
    successes += Piece(kSword).EnchantLevel == 50;
  }
  EXPECT_NEAR(successes, double(gate.Enchant_Chance) * kTries, 30);

  Piece(kSword).EnchantLevel = 50;
  Hold(gate.Need_Enchant_Item_Key, gate.Need_Enchant_Item_Amount);
  page.OnEnchantButtonClick();
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(gate.Need_Enchant_Item_Key), gate.Need_Enchant_Item_Amount)
      << "the piece is already enchanted";
  page.OnOpenUI(kSword);
  Hold(kStone, 1'000'000'000);
  page.ButtonUIDic["Upgrade_Button"].Tap();
  EXPECT_EQ(Piece(kSword).Level, 51);
}

TEST_F(Gear, CopiesMergeIntoTheNextPiece) {
  const int64_t need = ItemEquipmentSystem::GetEquipInfo(kSword)->Merge_Need_Amount;
  Own(kSword, 2 * need + 1);
  page.OnOpenUI(kSword);
  page.ButtonUIDic["Tab_Merge"].Click();
  EXPECT_EQ(Shown("Set_Merge_Action_Count"), "2");
  page.ButtonUIDic["Button_Merge_Count_Up"].Click();
  EXPECT_EQ(Shown("Set_Merge_Action_Count"), "2") << "the copies are enough for only two merges";

  page.ButtonUIDic["Button_Slot_Lock"].Click();
  page.ButtonUIDic["Merge_Button"].Click();
  EXPECT_EQ(Piece(kSword).Amount, 2 * need + 1) << "a locked piece isn't merged";
  page.ButtonUIDic["Button_Slot_Lock"].Click();
  page.ButtonUIDic["Button_Merge_Count_Down"].Click();
  page.ButtonUIDic["Merge_Button"].Click();
  EXPECT_EQ(Piece(kSword).Amount, need + 1);
  EXPECT_EQ(Piece("Item_Weapon_02").Amount, 1);
  EXPECT_EQ(Shown("Set_Tab_Merge_Next_Item_Count"), "1");
  EXPECT_TRUE(Piece("Item_Weapon_02").IsGet);
  EXPECT_TRUE(Piece(kSword).IsEquip);

  Own("Item_Weapon_28", 100);
  page.OnOpenUI("Item_Weapon_28");
  page.ButtonUIDic["Tab_Merge"].Click();
  page.GetObjectUIDic["Get_Merge_Particle"].SetActive(false);
  page.ButtonUIDic["Merge_Button"].Click();
  EXPECT_EQ(Piece("Item_Weapon_28").Amount, 100) << "the last piece can't be merged";
  EXPECT_FALSE(page.GetObjectUIDic["Get_Merge_Particle"].IsActive());
}

TEST_F(Gear, ABatchMergeUsesAllUnlockedCopiesOfAKind) {
  const int64_t need = ItemEquipmentSystem::GetEquipInfo(kSword)->Merge_Need_Amount;
  Own(kSword, need * need + 1);
  Own("Item_Weapon_05", 100);
  Piece("Item_Weapon_05").IsLock = true;
  Own("Item_Armor_01", 100);
  const double before = Strength();
  BatchMergeUISystem::OnBatchMerge(ItemTypeEnum::Weapon);
  EXPECT_EQ(Piece(kSword).Amount, 1);
  EXPECT_EQ(Piece("Item_Weapon_02").Amount, 0);
  EXPECT_EQ(Piece(kSpear).Amount, 1);
  EXPECT_EQ(Piece("Item_Weapon_05").Amount, 100);
  EXPECT_EQ(Piece("Item_Armor_01").Amount, 100);
  EXPECT_TRUE(BatchMergeUISystem::MissingForBatchMerge(ItemTypeEnum::Weapon))
      << "only locked copies are left";
  EXPECT_GT(Strength(), before) << "pieces add stats even if they aren't equipped";
}

TEST_F(Gear, NewPiecesAreShownAndAddStatsAtOnce) {
  inventory.OnOpenUI();
  const double before = Strength();
  ItemToInventorySystem::OnAddItemToInventory("Item_Weapon_07", 4);
  EquipmentChangeSystem::OnReceived("Item_Gacha_Weapon");
  EXPECT_FALSE(
      inventory.WeaponSlotEntityDic["Item_Weapon_07"]->ImageUIic["Set_Lock"].Object().IsActiveSelf());
  EXPECT_TRUE(inventory.WeaponSlotEntityDic["Item_Weapon_07"]->GetObjectUIDic["Get_New_Icon"].IsActiveSelf());
  EXPECT_GT(Strength(), before);
}

}  // namespace
}  // namespace Tessera
