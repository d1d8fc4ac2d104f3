// Tests summons: their prices, chances, results and rewards.
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "companions/fairies/fairy_screen.h"
#include "companions/partners/partner_summon_screen.h"
#include "core/events/moments.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/message_popups.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "game/game_fixture.h"
#include "game/pause.h"
#include "growth/relics/artifacts.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/summon/draw_chances.h"
#include "items/summon/draw_play.h"
#include "items/summon/draw_records.h"
#include "items/summon/level_rewards.h"
#include "items/summon/reveal.h"
#include "items/summon/reveal_screen.h"
#include "items/summon/summon_screen.h"
#include "quests/look_at_dots.h"

namespace Tessera {
namespace {

constexpr std::string_view kPool = "Item_Gacha_Weapon", kMoney = "Item_Diamond";

class Summons : public GameTest {
 protected:
  Summons() { EXPECT_TRUE(game->StartToPlay()); }

  int64_t Held(std::string_view item) { return ItemGetInventorySystem::GetItemAmount(item); }
  void Have(int64_t diamonds) {
    ItemToInventorySystem::OnAddItemToInventory(kMoney, 0);
    ItemGetInventorySystem::GetItemInventoryData(kMoney)->Amount = diamonds;
  }
  int64_t Weapons() {
    int64_t sum = 0;
    for (const auto& [key, piece] : *InventoryOf(ItemTypeEnum::Weapon))
      if (piece.ItemType == ItemTypeEnum::Weapon) sum += piece.Amount;
    return sum;
  }
  int64_t Price(GachaCountEnum size) { return ItemGachaSystem::GetGachaNeedAmount(kPool, size); }
  void SetDrawn(int count) {
    ItemGachaSystem::OnSetGachaCount(kPool, count - ItemGachaSystem::GetGachaCount(kPool));
  }
  GachaUIManager& Reveal() { return Screen<GachaUIManager>(); }
};

TEST_F(Summons, TheChancesThatAreShownAreThoseOfTheDraw) {
  constexpr int kDraws = 20000;
  Chance().Seed(11);
  for (const int drawn : {0, 700, 5000}) {
    SetDrawn(drawn);
    std::map<std::string, double> found;
    for (const std::string& item : DrawFromPool(kPool, kDraws)) {
      found[ItemDataInfoSystem::GetClassGradeNameByLanguage(item)] += 100. / kDraws;
      found[GetWord::Key("Lang_Gacha_Star_N", {std::to_string(ItemDataInfoSystem::GetStarGrade(item))})] +=
          100. / kDraws;
    }
    const Subject chances = ChancesOf(kPool);
    std::map<std::string, std::string> told;
    for (const auto* things : {&chances.things, &chances.more})
      for (const PopupItem& thing : *things) told[thing.name] = thing.amount;
    double shownInAll = 0;
    for (const auto& [name, percent] : found) {
      ASSERT_TRUE(told.contains(name)) << name << " is drawn and not shown";
      const double shown = std::stod(told[name]);
      shownInAll += shown;
      EXPECT_NEAR(percent, shown, 4 * std::sqrt(shown * (100 - shown) / kDraws))
          << name << " after " << drawn;
    }
    EXPECT_NEAR(shownInAll, 200, .5) << "grades and stars";
  }
  EXPECT_EQ(InPercent(0, {0, 1}), "0%");
}

TEST_F(Summons, EachLevelOfAPoolIsBetterThanTheLast) {
  const struct {
    int drawn, level;
  } cases[] = {{0, 1}, {39, 1}, {40, 2}, {3239, 9}, {3240, 10}, {INT32_MAX, 10}};
  for (const auto& [drawn, level] : cases) {
    SetDrawn(drawn);
    EXPECT_EQ(ItemGachaSystem::GetGachaLevel(kPool), level) << drawn;
  }
  double common = 1;
  for (const ItemGachaRateData& band : ItemGachaSTO::GetInstance().RateDatas) {
    if (band.Gacha_Info_Key != kPool) continue;
    double sum = 0;
    for (const double rate : band.Grade_Rates) sum += rate;
    EXPECT_LT(band.Grade_Rates.front() / sum, common) << "level " << band.Level;
    common = band.Grade_Rates.front() / sum;
  }
}

// A summon is saved at once, so it counts even if the game ends right after it.
TEST_F(Summons, ADrawIsPaidGivenAndKeptAtOnce) {
  Have(Price(GachaCountEnum::Type2) + 70);
  const int64_t before = Weapons();
  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type2);
  ItemToInventorySystem::OnAddItemToInventory("Item_Ruby", 5);  // lost: not saved before the restart
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Held("Item_Ruby"), 0);
  EXPECT_EQ(Held(kMoney), 70);
  EXPECT_EQ(Weapons(), before + 30);
  EXPECT_EQ(ItemGachaSystem::GetGachaCount(kPool), 30);

  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1);
  EXPECT_EQ(Held(kMoney), 70) << "too poor";
  EXPECT_EQ(Weapons(), before + 30);
  EXPECT_FALSE(Reveal().IsOpenUI());
}

TEST_F(Summons, ADrawTakesThePriceThatItsButtonShows) {
  constexpr std::string_view kMoneys[] = {kMoney, "Item_Ruby", "Item_Soul_Stone"};
  const auto heldInAll = [&] {
    int64_t sum = 0;
    for (const std::string_view money : kMoneys) sum += Held(money);
    return sum;
  };
  for (const std::string_view money : kMoneys) ItemToInventorySystem::OnAddItemToInventory(money, 1'000'000);
  GetData::PlayerMainStageData()->StageLevel = 100;
  PetSummonUIManager& partners = Screen<PetSummonUIManager>();
  PetFairyUIManager& fairies = Screen<PetFairyUIManager>();
  UIBase& pool = *Screen<GachaInventoryUIManager>().GachaSlotEntityDic[std::string(kPool)];
  Screen<GachaInventoryUIManager>().OnOpenUI();
  partners.OnOpenUI();
  fairies.OnOpenUI();
  fairies.OnTabOpen(PetFairyUIManager::WindowEnum::Window_Gacha);

  const auto press = [&](UIBase& screen, const std::string& button, const std::string& price) {
    std::string shown = screen.TextUIDic[price].Get();
    std::erase(shown, ',');
    ASSERT_FALSE(shown.empty()) << button << " " << price;
    const int64_t before = heldInAll();
    screen.ButtonUIDic[button].Click();
    EXPECT_GT(std::stoll(shown), 0);
    EXPECT_EQ(before - heldInAll(), std::stoll(shown)) << button;
    game->Run(15);
  };
  for (const std::string size : {"1", "2", "3"}) {
    press(pool, "Gacha_Button_Type_" + size, "Set_Gacha_Need_Item_Count_Type_" + size);
    press(Reveal(), "Retry_Type" + size + "_Button", "Set_Type" + size + "_Need_Item_Amount");
    for (const auto& [key, way] : partners.PetSummonSlotDic)
      press(*way, "Button_Type_" + size, "Set_Gacha_Need_Item_Count_Type_" + size);
  }
  for (const std::string kind : {"Gacha", "Dia_Gacha"})
    for (const std::string size : {"One", "Ten"})
      press(fairies, "Button_" + kind + "_" + size, "Set_" + kind + "_Need_Item_Amount_" + size);
}

TEST_F(Summons, WhatWasPaidIsKeptWithTheNextFrames) {
  Have(100);
  game->Run(2);
  ItemUseInventorySystem::OnUseItemFromInventory(kMoney, 30);
  game->Run(.2);
  ItemToInventorySystem::OnAddItemToInventory("Item_Ruby", 5);  // lost: not saved before the restart
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Held("Item_Ruby"), 0);
  EXPECT_EQ(Held(kMoney), 70);
}

TEST_F(Summons, TheRevealEndsWithButtonsOrAtOnceWhenSkipped) {
  Have(1'000'000);
  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type2);
  ASSERT_EQ(Reveal().Things().size(), 30u) << "each by itself";
  const auto isShown = [&](size_t slot) {
    return Reveal().Things()[slot]->GetObjectUIDic["Get_Item_Panel"].IsActive();
  };
  const SceneObject& buttons = Reveal().GetObjectUIDic["Get_Gacha_Button_Panel"];
  game->Run(.2);
  EXPECT_TRUE(isShown(0));
  EXPECT_FALSE(isShown(29)) << "one each frame";
  EXPECT_FALSE(buttons.IsActive());
  Reveal().ButtonUIDic["Skip_Button"].Click();
  EXPECT_TRUE(isShown(29));
  EXPECT_TRUE(buttons.IsActive());

  Reveal().ButtonUIDic["Retry_Type3_Button"].Click();
  EXPECT_LT(Reveal().Things().size(), 30u) << "equal ones together";
  game->Run(10);
  EXPECT_TRUE(isShown(Reveal().Things().size() - 1));
  EXPECT_TRUE(buttons.IsActive());
  Reveal().ButtonUIDic["Close_Button"].Click();
  EXPECT_FALSE(Reveal().IsOpenUI());
}

TEST_F(Summons, DrawingOnAndOnEndsWithTheMoney) {
  Have(Price(GachaCountEnum::Type1) + Price(GachaCountEnum::Type3) * 5 / 2);
  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1);
  game->Run(10);
  Reveal().ButtonUIDic["Button_Continue"].Click();
  game->Run(40);
  EXPECT_EQ(ItemGachaSystem::GetGachaCount(kPool), 210);
  EXPECT_EQ(Held(kMoney), Price(GachaCountEnum::Type3) / 2);
  EXPECT_TRUE(Reveal().IsOpenUI()) << "what came last can still be seen";
  EXPECT_TRUE(Reveal().ButtonUIDic["Close_Button"].IsActive());
  Reveal().ButtonUIDic["Button_Continue"].Tap();
  EXPECT_TRUE(Reveal().IsOpenUI()) << "without the money nothing happens";
  EXPECT_FALSE(Screen<FlowNoticeUIManager>().IsOpenUI()) << "and nothing is said";
}

TEST_F(Summons, WhoStopsAChainPaysForNoMore) {
  PetSummonUIManager& partners = Screen<PetSummonUIManager>();
  partners.OnOpenUI();
  for (const std::string_view money : {kMoney, std::string_view("Item_Soul_Stone")}) {
    ItemToInventorySystem::OnAddItemToInventory(money, 100'000'000);
    const bool isGear = money == kMoney;
    isGear ? GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1)
           : partners.OnPaidGachaPlay("Pet_Summon_Partner_Soul_Stone", 5);
    Button& goOn = (isGear ? static_cast<UIBase&>(Reveal()) : partners).ButtonUIDic["Button_Continue"];
    game->Run(10);
    for (const double seconds : {.5, 5., 5.3, 5.6, 5.9, 6.2}) {  // while items appear, and between summons
      const int64_t before = Held(money);
      goOn.Click();
      game->Run(seconds);
      goOn.Click();
      const int64_t left = Held(money);
      EXPECT_LT(left, before);
      game->Run(10);
      EXPECT_EQ(Held(money), left) << money << " after " << seconds;
    }
    goOn.Click();
    game->Run(.5);
    const int64_t left = Held(money);
    Alert::NoticePopup::Open("", "");
    game->Run(10);
    EXPECT_EQ(Held(money), left) << "a notice lies over it";
    Screen<ServerLoadingUIManager>().OnOpenUI("");
    Alert::NoticePopup::Close();
    game->Run(10);
    EXPECT_EQ(Held(money), left) << "somebody waits for the server in front of it";
    for (const bool isPaused : {true, false}) AppPauseSystem::OnApplicationPause(isPaused);
    Screen<ServerLoadingUIManager>().OnCloseUI();
    game->Run(10);
    EXPECT_EQ(Held(money), left) << "the phone was put away";
    goOn.Click();
    Happened(Moment::NewDay);
    const int64_t leftAtMidnight = Held(money);
    game->Run(10);
    EXPECT_EQ(Held(money), leftAtMidnight) << "the next draw would cover the day's gift";
  }
}

TEST_F(Summons, ALevelPaysOnce) {
  const std::string_view reward = "Gacha_Level_Reward_Weapon_02";
  Have(0);
  SetDrawn(39);
  ItemGachaLevelRewardSystem::OnClaim(reward);
  EXPECT_EQ(Held(kMoney), 0);
  SetDrawn(40);
  ItemGachaLevelRewardSystem::OnClaim(reward);
  ItemGachaLevelRewardSystem::OnClaim(reward);
  EXPECT_EQ(Held(kMoney), 400);
}

TEST_F(Summons, ADrawThatRaisesItsPoolLightsTheReward) {
  Have(1'000'000);
  for (const int drawn : {0, 39}) {
    SetDrawn(drawn);
    GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1);
    EXPECT_EQ(IsDotOn(NewIconObjectEnum::GachaLevelRewardWeapon), drawn == 39) << drawn;
  }
}

TEST_F(Summons, AdvertisementsGiveSomeDrawsADay) {
  RunData<GetDataRealTime>().IsAddPass = true;  // with the pass no advertisement is shown
  const auto drawnAfterTry = [&](double minutesLater) {
    for (GachaCountData& pool : *GetData::PlayerTitleData()->GachaCountUseList)
      if (pool.LastAdDateTime.IsSet())
        pool.LastAdDateTime = pool.LastAdDateTime.AddSeconds(-60 * minutesLater);
    AdGachaPlayUISystem::OnAdGacha(kPool);
    return ItemGachaSystem::GetGachaCount(kPool);
  };
  EXPECT_EQ(drawnAfterTry(0), 10);
  EXPECT_EQ(drawnAfterTry(29), 10) << "not ready yet";
  EXPECT_EQ(drawnAfterTry(2), 20);
  EXPECT_EQ(drawnAfterTry(60), 20) << "enough for today";
  ResetDailyDraws();
  EXPECT_EQ(drawnAfterTry(0), 30);
  EXPECT_EQ(drawnAfterTry(-600), 30) << "the device's clock was put back";
  EXPECT_EQ(drawnAfterTry(631), 40);
}

TEST_F(Summons, RelicsAtTheirEndAreNotDrawnAnyMore) {
  constexpr std::string_view kRelics = "Item_Gacha_Artifact";
  constexpr int64_t kMuch = 10'000;
  auto& relics = *InventoryOf(ItemTypeEnum::Artifact);
  for (auto& [key, relic] : relics) relic.Level = ItemArtifactSystem::GetArtifactInfo(key)->Max_Level;
  ItemInventoryData& last = relics.begin()->second;
  last.Level = 0;
  Have(kMuch);
  GachaPlayUISystem::OnGacha(kRelics, GachaCountEnum::Type3);
  EXPECT_EQ(last.Amount, 30) << "the only one left";

  last.Level = ItemArtifactSystem::GetArtifactInfo(last.ItemKey)->Max_Level;
  Have(kMuch);
  GachaPlayUISystem::OnGacha(kRelics, GachaCountEnum::Type1);
  EXPECT_EQ(Held(kMoney), kMuch) << "nothing to draw, nothing to pay";
  RunData<GetDataRealTime>().IsAddPass = true;
  AdGachaPlayUISystem::OnAdGacha(kRelics);
  EXPECT_EQ(Held(kMoney), kMuch + 500) << "in place of relics";
}

}  // namespace
}  // namespace Tessera
