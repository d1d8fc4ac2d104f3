#include "stats/stat_sources.h"

#include <functional>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/stage/progress_records.h"
#include "companions/fairies/fairies.h"
#include "companions/fairies/fairy_growth.h"
#include "companions/pets/pet_screen.h"
#include "core/screens/ui_manager.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

using StatSources = GameTest;

// Add a step to this test for each new kind of upgrade.
TEST_F(StatSources, EveryPaidUpgradeTakesEffectAtOnce) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  constexpr std::string_view kPet = "Item_Pet_01", kRelic = "Item_Artifact_01";
  GetData::PlayerMainStageData()->StageLevel = 100;
  for (const std::string_view key : {"Item_Exp", "Item_Enchant_Stone", "Item_Mithril_S", "Item_Pet_Enchant",
                                     "Item_Fame", "Item_Summon_Decomposition1"})
    ItemToInventorySystem::OnAddItemToInventory(key, 1'000'000);
  ItemToInventorySystem::OnAddItemToInventory(kRelic, 10);
  ItemToInventorySystem::OnAddItemListToInventory(ItemPackSystem::GetItemPackList("Pack_Maker_Item_Pet_01"));
  PetFairyToInventorySystem::OnAddItemListToInventory({"Item_Pet_Fairy_001"});
  const int fairy = GetData::PlayerInventoryData()->PetFairyLastId;
  ASSERT_TRUE(PetFairyEquipSystem::OnFairyEquip(fairy));
  const std::string weapon = ItemEquipmentSystem::GetEquipWeaponKey();
  ItemEquipmentSystem::GetEquipInventoryData(weapon)->Level = 49;
  RenewAllStats();

  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  EquipEnchantUIManager& gear = Screen<EquipEnchantUIManager>();
  PetUIManager& pets = Screen<PetUIManager>();
  gear.OnOpenUI(weapon);
  pets.OnOpenUI();
  constexpr int kTries = 5;  // some steps can fail
  const auto press = [](Button& button, int times = 1) {
    for (; times > 0; --times) button.Click();
  };
  const struct {
    const char* name;
    std::function<void()> grow;
  } steps[] = {
      {"a level", [&] { press(hero.ButtonUIDic["Set_Level_Up_Button"]); }},
      {"a weapon's level", [&] { press(gear.ButtonUIDic["Upgrade_Button"]); }},
      {"an enchantment", [&] { press(gear.ButtonUIDic["Enchant_Button"], kTries); }},
      {"a relic's level",
       [&] {
         auto& relic = *hero.ArtifactInventorySetSys->ArtifactSlotEntityDic[kRelic];
         press(relic.ButtonUIDic["Artifact_Upgrade_Button"], kTries);
       }},
      {"a fairy's level", [&] { PetFairyLevelUpSystem::OnUpgradeLevel(fairy); }},
      {"a pet", [&] { pets.exchangeContentUISys.OnPetExchangeMakeButtonClick(kPet); }},
      {"a pet's levels", [&] { press(pets.ButtonUIDic["Button_Equip_Level_Upgrade"], 24); }},
      {"a pet's class", [&] { press(pets.ButtonUIDic["Button_Equip_Grade_Upgrade"]); }},
  };
  for (const auto& [name, grow] : steps) {
    const StatData before = StatStatDicSumSystem::GetCalculateStatDicSum(true);
    grow();
    EXPECT_FALSE(StatStatDicSumSystem::GetCalculateStatDicSum(true) == before) << name;
  }
}

}  // namespace
}  // namespace Tessera
