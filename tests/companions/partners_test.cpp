// Tests partners: their growth, fights, summons and weapons.
#include "companions/partners/partners.h"

#include <algorithm>
#include <set>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "battle/effects/object_entity.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_looks.h"
#include "battle/world_manager.h"
#include "companions/partners/partner_draws.h"
#include "companions/partners/partner_fighters.h"
#include "companions/partners/partner_records.h"
#include "companions/partners/partner_summon_screen.h"
#include "companions/partners/partner_tab.h"
#include "companions/partners/partner_weapon_screen.h"
#include "companions/partners/partner_weapons.h"
#include "core/events/moments.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "stats/sources/companion_stats.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_store.h"

namespace Tessera {
namespace {

constexpr const char *kFirst = "Item_Partner_001", *kSecond = "Item_Partner_002", *kLast = "Item_Partner_040";
constexpr std::string_view kSouls = "Pet_Summon_Partner_Soul_Stone", kDiamonds = "Pet_Summon_Partner_Dia",
                           kSoulStone = "Item_Soul_Stone";

class PartnersTest : public GameTest {
 protected:
  PartnersTest() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
  }
  void Give(std::string_view key, int64_t amount = 1) {
    ItemToInventorySystem::OnAddItemToInventory(key, amount);
  }
  ItemInventoryData& Held(std::string_view key) {
    return *PartnerRecordSystem::GetPartnerInventoryDataOrNull(key);
  }
  int64_t TotalCopies() {
    int64_t sum = 0;
    for (const auto& [key, partner] : *GetData::PlayerInventoryData()->PartnerInventoryDic)
      sum += partner.Amount;
    return sum;
  }
  const std::vector<PlayerEntity*>& Fighters() { return WorldManager::GetInstance().PartnerPlayerEntList; }
  double PowerOf(std::string_view key) {
    const double* power = RunData<PartnerContainerData>().EquipPartnerBattlePowerDic.Find(key);
    return power ? *power : 0;
  }
  PartnerUIManager& Page() { return *Screen<AbilityInventoryUIManager>().PartnerUIMgr; }
  void Press(std::string_view key, std::string_view button) {
    Page().OnSetPartnerSelect(key);
    Page().ButtonUIDic[button].Click();
  }
  void EquipPartners(int count) {
    for (int n = 1; n <= count; ++n) {
      const std::string key = "Item_Partner_00" + std::to_string(n);
      Give(key);
      Press(key, "Button_Equip");
    }
  }
};

TEST_F(PartnersTest, CopiesRaiseTheLevelAndThenMergeIntoTheNextPartner) {
  const struct {
    const char* key;
    int level;
    int64_t copies;
    int levelAfter;
    int64_t copiesAfter;
  } cases[] = {{kFirst, 0, 0, 0, 0},   {kFirst, 0, 1, 1, 0},    {kFirst, 4, 4, 4, 4},   {kFirst, 4, 7, 5, 2},
               {kFirst, 10, 9, 10, 9}, {kFirst, 10, 12, 10, 2}, {kLast, 10, 99, 10, 99}};
  for (const auto& [key, level, copies, levelAfter, copiesAfter] : cases) {
    Give(key, 0);
    Held(key).Level = level;
    Held(key).Amount = copies;
    const bool isStep = copiesAfter != copies;
    EXPECT_EQ(PartnerMergeOrLevelUpSystem::OnSetMergeOrLevelUpProcess(Held(key)), isStep) << level << copies;
    EXPECT_EQ(Held(key).Level, levelAfter);
    EXPECT_EQ(Held(key).Amount, copiesAfter);
  }
  EXPECT_EQ(Held(kSecond).Amount, 1) << "one copy from the only merge";
}

TEST_F(PartnersTest, OnlyPartnersThatThePlayerHasCanBeEquipped) {
  Page().OnSetPartnerSelect(kFirst);
  EXPECT_EQ(Page().TextUIDic["Set_Have_Amount"].Get(), "0/0");
  EXPECT_FALSE(Page().ButtonUIDic["Button_Equip"].IsInteractable());
  Give(kFirst);
  Page().OnRefreshAllUI();
  EXPECT_TRUE(Page().ButtonUIDic["Button_Equip"].IsInteractable());
  EXPECT_EQ(Page().TextUIDic["Set_Have_Amount"].Get(), "1/1");
}

TEST_F(PartnersTest, OnePressRaisesAllPartnersExceptNewOnes) {
  Give(kFirst, 55 + 31);
  Press(kFirst, "Button_All_Enchant");
  EXPECT_EQ(Held(kFirst).Level, 10);
  EXPECT_EQ(Held(kFirst).Amount, 1);
  EXPECT_EQ(Held(kSecond).Amount, 3);
  EXPECT_EQ(Held(kSecond).Level, 0);
  Press(kFirst, "Button_All_Enchant");
  EXPECT_EQ(Held(kSecond).Level, 2);
  Give(kFirst, 1'000'000'000'000);
  Press(kFirst, "Button_All_Enchant");
  EXPECT_LT(Held(kFirst).Amount, 10) << "even a huge number of copies is used up";
}

TEST_F(PartnersTest, DealAShareOfTheHerosDamage) {
  Give(kFirst);
  Press(kFirst, "Button_Equip");
  ASSERT_EQ(Fighters().size(), 1u);
  PlayerEntity& partner = *Fighters().front();
  WorldManager::GetInstance().PlayerEnt->BattleDataUse.HyperCriticalDamage = 1000;
  StatPartnerStatToBattleDataSystem::OnSetPartnerBattleData(partner, 5, "Stat_Item_Partner_001");
  const double atFirst = 1000 * PartnerInfoSystem::GetPartnerInfo(kFirst)->Player_Damage_Start_Per;
  EXPECT_NEAR(partner.BattleDataUse.NormalDamage, atFirst * 1.2, 1e-6)
      << "the share grows with the partner's level";
  EXPECT_NEAR(partner.BattleDataUse.CriticalDamage, atFirst * 1.8, 1e-6);
  EXPECT_EQ(partner.BattleDataUse.HyperCriticalDamage, partner.BattleDataUse.CriticalDamage);
  EXPECT_EQ(partner.BattleDataUse.FullHp, 100);
}

TEST_F(PartnersTest, GetStrongerWithTheHeroAtEachStage) {
  EquipPartners(1);
  const auto blowAtStageStart = [this] {
    StageStartSystem::OnStart(StageEnum::MainWorld);
    game->Run(.1);
    return Fighters().at(0)->BattleDataUse.NormalDamage;
  };
  const double before = blowAtStageStart();
  StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(StatDicEnum::AbilityGold, StatEnum::AttackStat,
                                                          1e6);
  EXPECT_GT(blowAtStageStart(), 2 * before);
}

TEST_F(PartnersTest, AtMostThreeFightAndCanBeUnequippedOneByOne) {
  EquipPartners(4);
  ASSERT_EQ(Fighters().size(), 3u);
  EXPECT_FALSE(Held("Item_Partner_004").IsEquip);
  const double before = PowerOf(kFirst);
  EXPECT_GT(before, 0);
  Give(kFirst, 5);
  Press(kFirst, "Button_Enchant");
  EXPECT_GT(PowerOf(kFirst), before);
  Press(kSecond, "Button_Un_Equip");
  ASSERT_EQ(Fighters().size(), 2u);
  EXPECT_EQ(PartnerSpawnSystem::GetPartnerEntityByPartnerEntList(kSecond), nullptr);
  EXPECT_EQ(PowerOf(kSecond), 0);
}

TEST_F(PartnersTest, ThePageShowsWhoFightsAndHowAPartnerGrows) {
  EquipPartners(1);
  EXPECT_EQ(Fighters().at(0)->PlayerCustomSkinCom->EquipSkin,
            SkinSTO::GetInstance().PartnerSkinDic.Find(kFirst));
  Give(kFirst, 5);
  Give(kSecond);
  Page().OnSetPartnerSelect(kFirst);
  for (const char* key : {kFirst, kSecond})
    EXPECT_EQ(Page().PartnerSlotDic[key]->GetObjectUIDic["Get_Equip"].IsActiveSelf(), key == kFirst) << key;
  const Text& level = Page().PartnerSlotDic[kFirst]->TextUIDic["Set_Level"];
  const Text& damage = Page()
                           .SlotContentUIDic["Slot_Content_Stat"]
                           .GetInChildren<PartnerStatSlotUIEntity>()
                           ->TextUIDic["Set_Stat_Value"];
  const std::string levelBefore = level.Get(), damageBefore = damage.Get();
  Press(kFirst, "Button_Enchant");
  EXPECT_NE(level.Get(), levelBefore);
  EXPECT_NE(damage.Get(), damageBefore);
}

// Partners stay, whatever they are doing when the stage changes.
TEST_F(PartnersTest, StayWhenTheStageChangesAndReturnAfterDuels) {
  EquipPartners(3);
  game->Run(6);
  const std::vector<PlayerEntity*> before = Fighters();
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  using enum AvatarStatusEnum;
  for (const AvatarStatusEnum status : {Idle, Move, Attack, AttackDelay, SkillPlay, Stun, Die}) {
    for (PlayerEntity* partner : Fighters()) partner->AvatarStatusType = status;
    StageStartSystem::OnStart(StageEnum::MainWorld);
    game->Run(.1);
    ASSERT_EQ(Fighters(), before);
    for (const PlayerEntity* partner : Fighters()) {
      EXPECT_EQ(partner->AvatarStatusType, Idle) << "status before the change: " << int(status);
      EXPECT_LE((partner->Object().WorldPosition() - hero.Object().WorldPosition()).Length(), 1.5);
    }
    std::set<const PlayerEntity*> fighting;
    for (int i = 0; i < 120; ++i) {
      game->Run(.1);
      for (const PlayerEntity* partner : Fighters())
        if (partner->AvatarStatusType != Idle) fighting.insert(partner);
    }
    EXPECT_EQ(fighting.size(), 3u) << "all partners fight again; status before the change: " << int(status);
  }
  const double power = PowerOf(kFirst);
  PartnerClearSystem::OnPartnerAllClearAndRemove();
  EXPECT_TRUE(Fighters().empty());
  EXPECT_EQ(PowerOf(kFirst), power) << "the partner's power still counts";
  StageStartSystem::OnStart(StageEnum::MainWorld);
  game->Run(.1);
  EXPECT_EQ(Fighters().size(), 3u);
}

TEST_F(PartnersTest, JoinTheNextFightIfTheyAreEquippedInPrison) {
  StageStartSystem::OnStart(StageEnum::Prison);
  game->Run(.1);
  EquipPartners(1);
  EXPECT_TRUE(Fighters().empty());
  StageStartSystem::OnStart(StageEnum::MainWorld);
  game->Run(.1);
  EXPECT_EQ(Fighters().size(), 1u);
}

TEST_F(PartnersTest, DontHideEachOther) {
  EquipPartners(3);
  game->Run(3);
  int seen = 0, hidden = 0;
  const auto placeOf = [](const PlayerEntity* partner) {
    return partner->Object().WorldPosition() + partner->SortingGroupCom->PictureOffset;
  };
  for (int i = 0; i < 600; ++i) {
    game->Run(.1);
    for (const PlayerEntity* partner : Fighters())
      for (const PlayerEntity* other : Fighters()) {
        if (other == partner) break;
        const Vec2 way = placeOf(partner) - placeOf(other);
        ++seen;
        hidden += std::abs(way.x) < .7 && std::abs(way.y) < .8;
      }
  }
  EXPECT_LT(hidden, seen / 20) << "they overlap only briefly, on the way to the same enemy";
}

// --- Summons

TEST_F(PartnersTest, SummonedPartnersAppearInTheList) {
  GetData::PlayerMainStageData()->StageLevel = 100;
  Give(kSoulStone, 1000);
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  hero.OnOpenUI();
  hero.ButtonUIDic["Tab_Button_Partner"].Tap();
  Page().ButtonUIDic["Button_Summon"].Tap();
  PetSummonUIManager& summons = Screen<PetSummonUIManager>();
  summons.PetSummonSlotDic[kSouls]->ButtonUIDic["Button_Type_2"].Tap();
  EXPECT_EQ(TotalCopies(), PetSummonInfoSystem::GetPetSummonInfo(kSouls)->Type_2_Count);
  game->Run(3);
  summons.OnCloseUI();
  for (const auto& [key, entry] : Page().PartnerSlotDic) {
    const bool isHeld = GetData::PlayerInventoryData()->PartnerInventoryDic->Has(key);
    EXPECT_EQ(entry->GetObjectUIDic["Get_Not_Have"].IsActiveSelf(), !isHeld) << key;
    if (!isHeld) continue;
    entry->ButtonUIDic["Button_Select"].Tap();
    EXPECT_EQ(Page().TextUIDic["Set_Partner_Name"].Get(), GetWord::ItemName(key));
  }
}

// A summon is saved immediately, even if the game ends at the same moment.
TEST_F(PartnersTest, ASummonIsPaidAndSavedAtOnce) {
  Give(kSoulStone, 57);
  Screen<PetSummonUIManager>().OnOpenUI();
  Screen<PetSummonUIManager>().OnPaidGachaPlay(kSouls, 5);
  Give("Item_Ruby", 5);  // lost, because nothing is saved after this
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Ruby"), 0);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kSoulStone), 7);
  EXPECT_EQ(TotalCopies(), 5);
}

TEST_F(PartnersTest, RefusedSummonsCostNothing) {
  Give(kSoulStone, 299);
  const struct {
    std::string_view key;
    int count;
  } cases[] = {{kSouls, 30}, {kSouls, 31}, {kSouls, 0}, {kSouls, -1}, {"", 1}, {"Pet_Summon_Other", 1}};
  for (const auto& [key, count] : cases)
    EXPECT_TRUE(PetSummonDrawSystem::OnPaidDraw(key, count).empty()) << key << count;
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kSoulStone), 299);
  EXPECT_EQ(TotalCopies(), 0);
}

TEST_F(PartnersTest, RepeatedSummonsEndWithoutStonesOrWhenTheWindowCloses) {
  PetSummonUIManager& summons = Screen<PetSummonUIManager>();
  Give(kSoulStone, 45);
  summons.OnOpenUI();
  summons.OnPaidGachaPlay(kSouls, 1);
  summons.ButtonUIDic["Button_Skip"].Tap();
  summons.ButtonUIDic["Button_Continue"].Tap();
  game->Run(30);
  EXPECT_EQ(TotalCopies(), 4);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(kSoulStone), 5);

  Give(kSoulStone, 1000);
  summons.ButtonUIDic["Button_Continue"].Tap();
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_TRUE(summons.IsOpenUI());
  game->Run(30);
  EXPECT_EQ(TotalCopies(), 5) << "a closed window summons no further partners";
}

TEST_F(PartnersTest, AdvertisementsGiveThreeSummonsADay) {
  RunData<GetDataRealTime>().IsAddPass = true;  // skips the advertisement itself
  PetSummonUIManager& summons = Screen<PetSummonUIManager>();
  const auto copiesAfterAd = [&](double minutesLater) {
    for (PetSummonCountRowData& row : *GetData::PlayerTitleData()->PetSummonCountList)
      row.AdSummonEndDateTime = row.AdSummonEndDateTime.AddSeconds(-60 * minutesLater);
    summons.OnAdGachaPlay(kSouls);
    game->Run(.2);
    return TotalCopies();
  };
  EXPECT_EQ(copiesAfterAd(0), 1);
  summons.OnOpenUI();
  const Text& timer = summons.PetSummonSlotDic[std::string(kSouls)]->TextUIDic["Set_Ad_Timer"];
  const std::string before = timer.Get();
  game->Run(1.5);
  EXPECT_NE(timer.Get(), before) << "the timer counts every second";
  summons.OnCloseUI();
  EXPECT_EQ(copiesAfterAd(29), 1) << "the next advertisement isn't ready yet";
  EXPECT_EQ(copiesAfterAd(2), 2);
  EXPECT_EQ(copiesAfterAd(31), 3);
  EXPECT_EQ(copiesAfterAd(31), 3) << "the daily limit is reached";
  summons.OnOpenUI();
  Happened(Moment::NewDay);
  EXPECT_EQ(summons.PetSummonSlotDic[std::string(kSouls)]->TextUIDic["Set_Ad_Daily_Count"].Get(), "(0/3)");
  EXPECT_EQ(copiesAfterAd(0), 4);
  summons.PetSummonSlotDic[std::string(kDiamonds)]->ButtonUIDic["Button_Ad"].Tap();
  game->Run(.2);
  EXPECT_EQ(TotalCopies(), 5) << "each kind of summon has advertisements of its own";
  EXPECT_EQ(copiesAfterAd(-1000), 6) << "a wait that is too long comes from a wrong clock";
}

// An advertisement changes the kind of summon. Repeated summons that continued could cost diamonds.
TEST_F(PartnersTest, AnAdvertisementEndsRepeatedSummons) {
  RunData<GetDataRealTime>().IsAddPass = true;  // skips the advertisement itself
  Give(kSoulStone, 1000);
  Give("Item_Diamond", 10'000);
  const int64_t diamonds = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  PetSummonUIManager& summons = Screen<PetSummonUIManager>();
  summons.OnOpenUI();
  summons.OnPaidGachaPlay(kSouls, 1);
  summons.ButtonUIDic["Button_Skip"].Tap();
  summons.ButtonUIDic["Button_Continue"].Tap();
  summons.OnAdGachaPlay(kDiamonds);
  game->Run(10);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), diamonds);
}

TEST_F(PartnersTest, WeakPartnersAreTheMostCommon) {
  for (const std::string_view summon : {kSouls, kDiamonds}) {
    const std::vector<std::string> drawn = PetSummonPickSystem::GetPickDic(summon, 1000);
    EXPECT_GT(std::ranges::count(drawn, kFirst), 10 * std::ranges::count(drawn, kLast)) << summon;
  }
}

// --- Weapons

TEST_F(PartnersTest, EachCopyOfAWeaponIsEquippedSeparately) {
  using namespace PartnerWeaponRecordSystem;
  Give("Item_Partner_Weapon_001", 3);
  EXPECT_EQ(GetWeaponItemKey(4), "Item_Partner_Weapon_001");
  EXPECT_EQ(GetWeaponItemDataOrNull(5), nullptr);
  OnAddWeaponEquipToPartner(2, kFirst);
  OnAddWeaponEquipToPartner(99, kSecond);  // weapon 99 doesn't exist
  EXPECT_TRUE(PartnerWeaponCheckSystem::IsEquipWeapon(2));
  EXPECT_EQ(GetEquipWeaponIdByPartner(kFirst), 2);
  EXPECT_FALSE(PartnerWeaponCheckSystem::IsPartnerWeaponEquip(kSecond));
  OnRemoveWeaponEquip(2);
  EXPECT_EQ(GetEquipWeaponIdByPartner(kFirst), 0);
}

TEST_F(PartnersTest, TheWeaponScreenEquipsOnePartner) {
  using PartnerWeaponRecordSystem::GetEquipWeaponIdByPartner;
  auto& screen = Screen<PartnerWeaponUIManager>();
  screen.OnOpenUI(kFirst);
  EXPECT_FALSE(screen.IsOpenUI()) << "the player doesn't have this partner";
  Give(kFirst);
  Give(kSecond);
  screen.OnOpenUI(kFirst);
  screen.ButtonUIDic["Button_Equip"].Click();
  EXPECT_EQ(GetEquipWeaponIdByPartner(kFirst), 0) << "there is no weapon";

  Give("Item_Partner_Weapon_001", 3);
  const struct {
    const char *partner, *button;
    int chosen, first, second;  // weapon IDs: the selected one, and those that kFirst and kSecond have then
  } steps[] = {{kFirst, "Button_Equip", 0, 2, 0},     {kFirst, "Button_Equip", 3, 3, 0},
               {kSecond, "Button_Equip", 3, 3, 0},    {kSecond, "Button_Equip", 0, 3, 2},
               {kSecond, "Button_Un_Equip", 3, 0, 2}, {kSecond, "Button_Un_Equip", 4, 0, 2}};
  for (const auto& [partner, button, chosen, first, second] : steps) {
    screen.OnOpenUI(partner);
    if (chosen) screen.OnSelectAndRefreshUI(chosen);
    screen.ButtonUIDic[button].Click();
    EXPECT_EQ(GetEquipWeaponIdByPartner(kFirst), first) << partner << button << chosen;
    EXPECT_EQ(GetEquipWeaponIdByPartner(kSecond), second) << partner << button << chosen;
  }
  screen.OnOpenUI(kSecond);
  EXPECT_EQ(screen.SelectedWeaponItemId, 2) << "the partner's own weapon is selected";
  EXPECT_EQ(screen.WeaponSlotList.Count(), 3u);
}

}  // namespace
}  // namespace Tessera
