// Tests costumes and weapon skins: how they are equipped, bought, made and shown to other players.
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "battle/drawn_pictures.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_looks.h"
#include "battle/world_manager.h"
#include "companions/skins/avatar_looks.h"
#include "companions/skins/skin_data.h"
#include "companions/skins/skin_maker.h"
#include "companions/skins/skin_popup.h"
#include "companions/skins/skin_tab.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "mainscreen/top_info.h"
#include "services/server_records.h"
#include "social/mail/mailbox_screen.h"
#include "social/snapshots/avatar_profile.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

class SkinsTest : public GameTest {
 protected:
  SkinsTest() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
  }
  void Give(std::string_view key, int64_t amount = 1) {
    ItemToInventorySystem::OnAddItemToInventory(key, amount);
  }
  void Press(std::string_view itemKey, std::string_view button) {
    auto& popup = Screen<SkinPopupUIManager>();
    popup.OnOpenUI(itemKey);
    popup.ButtonUIDic[button].Tap();
  }
  std::string EquippedKeys() {
    return SkinInfoDataSystem::GetEquipSkinItemKey() + " " + SkinInfoDataSystem::GetEquipWeaponItemKey();
  }
};

TEST_F(SkinsTest, OnlyOwnedSkinsCanBeEquippedAndOneOfEachKind) {
  constexpr std::string_view kDefaultLook = "Item_Skin_Player_Default Item_Weapon_01";
  Press("Item_Skin_Player_12", "Button_Equip");
  EXPECT_EQ(EquippedKeys(), kDefaultLook);
  for (const char* key :
       {"Item_Skin_Player_12", "Item_Skin_Player_16", "Item_Skin_Weapon_03", "Item_Skin_Weapon_08"}) {
    Give(key);
    Press(key, "Button_Equip");
  }
  EXPECT_EQ(EquippedKeys(), "Item_Skin_Player_16 Item_Skin_Weapon_08");
  auto& slots = Screen<EquipmentInventoryUIManager>().SkinSubTabUISys->SkinSlotEntityDic;
  for (const auto& [key, slot] : slots)
    EXPECT_EQ(slot->GetObjectUIDic["Get_Equip_Panel"].IsActiveSelf(),
              key == "Item_Skin_Player_16" || key == "Item_Skin_Weapon_08")
        << key;
  Press("Item_Skin_Player_16", "Button_Un_Equip");
  Press("Item_Skin_Weapon_08", "Button_Un_Equip");
  EXPECT_EQ(EquippedKeys(), kDefaultLook);
}

TEST_F(SkinsTest, TheHeroShowsWhatHeWears) {
  const struct {
    const char *look, *picture;
  } cases[] = {{"Item_Skin_Player_04", "Skin/Item_Skin_Player_04/Parts_Body"},
               {"Item_Skin_Player_04", "Skin/Item_Skin_Player_04/Parts_Back_2"},  // a halo
               {"Item_Skin_Weapon_03", "WeaponSkin/Item_Skin_Weapon_03"}};
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  for (const auto& [look, picture] : cases) {
    Give(look);
    Press(look, "Button_Equip");
    EXPECT_TRUE(DrawnPictures(hero).contains(picture)) << picture;
    const SceneObject& preview = Screen<SkinPopupUIManager>().GetObjectUIDic["Get_Avatar"];
    EXPECT_TRUE(DrawnPictures(*preview.GetInChildren<PlayerEntity>()).contains(picture)) << picture;
    Press(look, "Button_Un_Equip");
    EXPECT_FALSE(DrawnPictures(hero).contains(picture)) << picture;
  }
}

TEST_F(SkinsTest, AnUnknownCostumeIsShownAsTheDefaultOne) {
  constexpr std::string_view kNewer = "Item_Skin_Player_999";
  auto& costumes = *InventoryOf(ItemTypeEnum::Skin);
  for (auto& [key, costume] : costumes) costume.IsEquip = false;
  costumes[std::string(kNewer)] = {
      .ItemKey = std::string(kNewer), .ItemType = ItemTypeEnum::Skin, .IsGet = true, .IsEquip = true};
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(WorldManager::GetInstance().PlayerEnt->PlayerCustomSkinCom->EquipSkin,
            SkinInfoDataSystem::GetSkinInfoByItemKey("Item_Skin_Player_Default"));
  EXPECT_TRUE(SkinCheckSystem::IsEquip(kNewer)) << "a newer version of the game finds it still equipped";
}

TEST_F(SkinsTest, TheArrowsFollowTheOrderOfTheList) {
  Give("Item_Skin_Player_16");
  auto& popup = Screen<SkinPopupUIManager>();
  const auto& costumes = SkinSTO::GetInstance().SkinDic;
  popup.OnOpenUI(costumes.begin()->first);
  popup.ButtonUIDic["Button_Left"].Tap();
  popup.ButtonUIDic["Button_Right"].Tap();
  EXPECT_EQ(popup.SelectedItemKey, std::next(costumes.begin())->first)
      << "the arrows also reach skins that the player doesn't have";
  const std::string& firstWeapon = SkinSTO::GetInstance().SkinWeaponInfoDic.begin()->first;
  popup.OnOpenUI(firstWeapon);
  popup.ButtonUIDic["Button_Left"].Tap();
  EXPECT_EQ(popup.SelectedItemKey, firstWeapon) << "costumes have a list of their own";
}

TEST_F(SkinsTest, ABoughtSkinArrivesInTheMailbox) {
  constexpr std::string_view kLook = "Item_Skin_Player_02";
  game->Run(5);
  auto& popup = Screen<SkinPopupUIManager>();
  Button& purchase = popup.ButtonUIDic["Button_Purchase"];
  Press(kLook, "Button_Purchase");
  game->Run(10);
  EXPECT_FALSE(popup.IsOpenUI());
  popup.OnOpenUI(kLook);
  EXPECT_TRUE(purchase.Object().IsActiveSelf());
  EXPECT_FALSE(purchase.IsInteractable());
  Screen<PostBoxUIManager>().OnOpenUI();
  Screen<PostBoxUIManager>().OnAllClaim();
  EXPECT_TRUE(SkinCheckSystem::IsHaveInventory(kLook));
  popup.OnOpenUI(kLook);
  EXPECT_FALSE(purchase.Object().IsActiveSelf());
}

TEST_F(SkinsTest, TheTailorTakesMaterialsOnlyWhenHeMakesASkin) {
  constexpr std::string_view kLook = "Item_Skin_Weapon_03";
  const ItemList materials = SkinInfoDataSystem::GetSkinMakerRecipeList(kLook);
  const int level = SkinInfoDataSystem::GetSkinMakerInfo(kLook)->Level_Condition;
  ASSERT_GT(materials.size(), 1u);
  const auto materialsLeft = [&] {
    int64_t amount = 0;
    for (const ItemInventoryData& material : materials)
      amount += ItemGetInventorySystem::GetItemAmount(material.ItemKey);
    return amount;
  };
  auto& maker = Screen<SkinMakerUIManager>();
  const auto make = [&] {
    maker.OnOpenUI(kLook);
    maker.ButtonUIDic["Button_Make"].Tap();
    return SkinCheckSystem::IsHaveInventory(kLook);
  };
  const auto damage = [] { return StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage; };

  for (const ItemInventoryData& material : materials) Give(material.ItemKey, material.Amount);
  const int64_t all = materialsLeft();
  GetData::PlayerTitleData()->Level = level - 1;
  EXPECT_FALSE(make()) << "the player's level is too low";
  GetData::PlayerTitleData()->Level = level;
  ItemUseInventorySystem::OnUseItemFromInventory(materials.back().ItemKey, 1);
  EXPECT_FALSE(make()) << "one material is missing";
  EXPECT_EQ(materialsLeft(), all - 1);

  Give(materials.back().ItemKey);
  const double before = damage();
  EXPECT_TRUE(make());
  EXPECT_EQ(materialsLeft(), 0);
  EXPECT_GT(damage(), before);
  for (const ItemInventoryData& material : materials) Give(material.ItemKey, material.Amount);
  make();
  EXPECT_EQ(materialsLeft(), all) << "a skin that the player has isn't made again";
}

TEST_F(SkinsTest, TheListLeadsToTheTailorWhoseCostumeStrengthensTheHero) {
  constexpr std::string_view kCostume = "Item_Skin_Player_05";
  GetData::PlayerTitleData()->Level = SkinInfoDataSystem::GetSkinMakerInfo(kCostume)->Level_Condition;
  for (const ItemInventoryData& material : SkinInfoDataSystem::GetSkinMakerRecipeList(kCostume))
    Give(material.ItemKey, material.Amount);
  const double before = StatPlayerBattleDataSetSystem::GetNormalBattlePower();
  SkinSubTabUISystem& list = *Screen<EquipmentInventoryUIManager>().SkinSubTabUISys;
  list.OnSkinSubTab();
  EquipmentInventorySkinSlotUIEntity& entry = *list.SkinSlotEntityDic[kCostume];
  EXPECT_TRUE(entry.GetObjectUIDic["Get_Lock_Panel"].IsActiveSelf());
  entry.ButtonUIDic["Button_Item_Info"].Click();
  Screen<SkinPopupUIManager>().ButtonUIDic["Button_Skin_Maker"].Tap();
  Screen<SkinMakerUIManager>().ButtonUIDic["Button_Make"].Tap();
  EXPECT_TRUE(SkinCheckSystem::IsHaveInventory(kCostume));
  EXPECT_FALSE(entry.GetObjectUIDic["Get_Lock_Panel"].IsActiveSelf());
  EXPECT_GT(StatPlayerBattleDataSetSystem::GetNormalBattlePower(), before);
  list.ButtonUIDic["Button_Sub_Tab_Skin_Weapon"].Click();
  EXPECT_TRUE(list.TabContentUIDic["Tab_Content_Skin_Weapons"].IsActiveSelf());
}

TEST_F(SkinsTest, OtherPlayersSeeANewLookAfterAMinute) {
  Give("Item_Skin_Player_12");
  Press("Item_Skin_Player_12", "Button_Equip");
  game->Run(65);
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  const std::string text = RunData<PlayfabContainer>().LoginResultUse.PlayerProfile->AvatarUrl.value_or("");
  std::string skin, weapon;
  SkinAvatarProfileConvertSkinAndWeaponSystem::OutSkinItemKeyFromNewAvatarUrl(text, skin, weapon);
  EXPECT_EQ(skin + " " + weapon, "Item_Skin_Player_12 Item_Weapon_01") << text;
  EXPECT_EQ(Screen<TopInfoUIManager>().ImageUIic["Set_Portrait"].Get(), "Portrait/Item_Skin_Player_12");
}

TEST_F(SkinsTest, AllFormatsOfProfileTextsAreRead) {
  DataManager::GetInstance().UseServerNo = 2;
  constexpr std::string_view kDefaultLook = "Item_Skin_Player_Default Item_Weapon_01";
  const struct {
    std::string_view text, look;
  } cases[] = {
      {"", kDefaultLook},
      {"Item_Skin_Player_05,Item_Weapon_12", "Item_Skin_Player_05 Item_Weapon_12"},
      {"Item_Skin_Player_05", kDefaultLook},
      {"Item_Skin_Nobody,Item_Weapon_12", "Item_Skin_Nobody Item_Weapon_12"},
      {"Item_Skin_Player_05,Item_Skin_Weapon_03", "Item_Skin_Player_05 Item_Skin_Weapon_03"},
      {R"({"L":[[1,5,3,1],[3,5,3,1]]})", kDefaultLook},
      {R"({"L":[[2,5,3,1],[2,12,4,1]]})", "Item_Skin_Player_12 Item_Weapon_04"},
      {R"({"L":[[2,999,999,1]]})", kDefaultLook},
      {R"({"L":[[2,5]]})", kDefaultLook},
      {R"({"L":[[2,"x",3,1]]})", kDefaultLook},
      {"https://example.com/me.png", kDefaultLook},
  };
  for (const auto& [text, look] : cases) {
    std::string skin, weapon;
    SkinAvatarProfileConvertSkinAndWeaponSystem::OutSkinItemKeyFromNewAvatarUrl(text, skin, weapon);
    EXPECT_EQ(skin + " " + weapon, look) << text;
  }
  using ServerAvatarDataSaveSystem::GetTextWithPresentLook;
  EXPECT_EQ(GetTextWithPresentLook(R"({"L":[[1,5,3,1],[2,5,3,1]]})"), R"({"L":[[1,5,3,1],[2,0,1,1]]})");
  EXPECT_EQ(GetTextWithPresentLook("Item_Skin_Player_05,Item_Weapon_12"), R"({"L":[[2,0,1,1]]})");
}

}  // namespace
}  // namespace Tessera
