// Tests relics: upgrades, and the refund of spare copies.
#include <set>

#include "account/save_load_manager.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "growth/relics/artifacts.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "stats/player_battle_data.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_manager.h"
#include "stats/stat_store.h"
#include "stats/stat_texts.h"

namespace Tessera {
namespace {

constexpr std::string_view kRelic = "Item_Artifact_01";

class Relics : public GameTest {
 protected:
  Relics() {
    EXPECT_TRUE(isPlaying);
    game->Run(1);
    screen.OnOpenUI();
    screen.TabSys.OnTabChange(AbilityInventoryUIManager::TabContentEnum::Tab_Content_Artifact);
  }
  ItemInventoryData& Relic() { return *ItemGetInventorySystem::GetItemInventoryData(kRelic); }
  ArtifactInventorySlotUIEntity& Slot() {
    return *screen.ArtifactInventorySetSys->ArtifactSlotEntityDic[kRelic];
  }
  Button& Merge() { return Slot().ButtonUIDic["Artifact_Upgrade_Button"]; }
  Button& Refund() { return Slot().ButtonUIDic["Button_Refund"]; }

  const bool isPlaying = game->StartToPlay();  // comes first: the members below need screens
  AbilityInventoryUIManager& screen = Screen<AbilityInventoryUIManager>();
  const int max = ArtifactSTO::GetInstance().Dic.Find(kRelic)->Max_Level;
};

TEST_F(Relics, TheFirstCopyRaisesTheDamageAtOnce) {
  const auto damage = [] { return StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage; };
  const double before = damage();
  ItemToInventorySystem::OnAddItemToInventory(kRelic, 1);
  EXPECT_GT(damage(), before);
}

TEST_F(Relics, AnUpgradeCostsACopyAndSucceedsAsOftenAsShown) {
  constexpr int kTries = 4000, kLevel = 14;
  Relic().Amount = kTries;
  int successes = 0;
  for (int i = 0; i < kTries; ++i) {
    Relic().Level = kLevel;
    Merge().Click();
    successes += Relic().Level - kLevel;
    ASSERT_EQ(Relic().Amount, kTries - 1 - i);
  }
  EXPECT_TRUE(SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.IsRunning())
      << "so many upgrades are saved on the server";
  Relic().Level = kLevel;
  screen.OnRefreshArtifactUI();
  EXPECT_EQ(Slot().TextUIDic["Set_Merge_Rate"].Get(), "40%");
  EXPECT_NEAR(double(successes) / kTries, .4, .03);
  Merge().Click();
  EXPECT_EQ(Relic().Amount, 0);
}

TEST_F(Relics, ARowShowsWhatTheRelicAddsToTheHero) {
  ItemToInventorySystem::OnAddItemToInventory(kRelic, 100);
  screen.OnRefreshArtifactUI();
  EXPECT_FALSE(Slot().ImageUIic["Set_Lock"].IsActive());
  for (const int level : {0, 1, 2}) {
    while (Relic().Level < level && Relic().Amount > 0) Merge().Click();  // an upgrade can fail
    EXPECT_EQ(Slot().TextUIDic["Set_Item_Level"].Get(), "Lv." + std::to_string(level));
    EXPECT_EQ(Slot().TextUIDic["Set_Upgrade_Item_Count"].Get(), std::to_string(Relic().Amount) + "/1");
    const double added = StatDataAddMergeToDicSystem::GetStatData(StatDicEnum::Artifact).AttackPerStat;
    const std::string effect = Slot().TextUIDic["Set_Item_Effect"].Get();
    EXPECT_TRUE(effect.starts_with(GetWord::UnitValue(StatEnum::AttackPerStat, added) + " ")) << effect;
  }
}

TEST_F(Relics, ARestartDoesntUndoAnUpgrade) {
  Relic().Amount = 5;
  game->Run(12);
  Merge().Click();
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Relic().Amount, 4);
}

TEST_F(Relics, AHeldButtonStopsAtTheMaximumLevel) {
  constexpr int kCopies = 1000;
  Relic().Amount = kCopies;
  Relic().Level = max - 1;
  screen.OnRefreshArtifactUI();
  Merge().OnPointerDown.Raise();
  for (int frame = 0; frame < 600; ++frame) game->RunFrame(1. / 60);
  EXPECT_EQ(Relic().Level, max);
  const int64_t left = Relic().Amount;
  EXPECT_GT(left, 0);
  EXPECT_FALSE(Merge().Object().IsActive());
  game->Run(1);
  EXPECT_EQ(Relic().Amount, left);
}

TEST_F(Relics, CopiesAreRefundedOnlyAtTheMaximumLevel) {
  const struct {
    int level;
    int64_t copies, diamonds;
  } cases[] = {{max - 1, 7, 0}, {max, 7, 700}, {max, 0, 0}};
  const Text& offer = Slot().TextUIDic["Set_Artifact_Remain_Amount"];
  for (const auto& [level, copies, diamonds] : cases) {
    Relic().Level = level;
    Relic().Amount = copies;
    screen.OnRefreshArtifactUI();
    EXPECT_EQ(Refund().IsActive(), level == max);
    if (diamonds > 0) {
      EXPECT_EQ(offer.Get(), std::to_string(diamonds));
    }
    const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
    Refund().Click();
    EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond") - before, diamonds);
    EXPECT_EQ(Relic().Amount, diamonds > 0 ? 0 : copies);
    if (level == max) {
      EXPECT_EQ(offer.Get(), "Max");
    }
  }
}

TEST_F(Relics, EachHasItsOwnStatAndCanReachItsMaximumLevel) {
  std::set<StatEnum> stats;
  for (const auto& [key, info] : ArtifactSTO::GetInstance().Dic) {
    for (const StatInfoData* row : StatManager::GetInstance().StatGetSTOSys.GetStatInfoList(info.Stat_Key))
      EXPECT_TRUE(stats.insert(row->Stat_Type).second)
          << key << " has the same stat as an earlier relic, which then has no effect";
    for (int level = 1; level <= info.Max_Level; ++level)
      EXPECT_GT(ItemArtifactMergeSystem::GetMergeChance(level), 0)
          << "an upgrade from this level can't succeed";
  }
  EXPECT_EQ(stats.size(), 9);
}

}  // namespace
}  // namespace Tessera
