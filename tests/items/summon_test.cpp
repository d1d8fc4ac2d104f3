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
#include "items/popups/item_toasts.h"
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
  void HoldDiamonds(int64_t diamonds) {
    ItemToInventorySystem::OnAddItemToInventory(kMoney, 0);
    ItemGetInventorySystem::GetItemInventoryData(kMoney)->Amount = diamonds;
  }
  int64_t Weapons() {
    int64_t sum = 0;
    for (const auto& [key, piece] : *InventoryOf(ItemTypeEnum::Weapon))
      if (piece.ItemType == ItemTypeEnum::Weapon) sum += piece.Amount;
    return sum;
  }
  GachaInventorySlotUIEntity& Pool() {
    return *Screen<GachaInventoryUIManager>().GachaSlotEntityDic[std::string(kPool)];
  }
  int64_t Price(GachaCountEnum size) { return ItemGachaSystem::GetGachaNeedAmount(kPool, size); }
  void SetDrawn(int count) {
    ItemGachaSystem::OnSetGachaCount(kPool, count - ItemGachaSystem::GetGachaCount(kPool));
  }
  GachaUIManager& Reveal() { return Screen<GachaUIManager>(); }
};

TEST_F(Summons, TheShownChancesAreCorrect) {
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
    std::map<std::string, std::string> shownChances;
    for (const auto* things : {&chances.things, &chances.more})
      for (const PopupItem& thing : *things) shownChances[thing.name] = thing.amount;
    double shownInAll = 0;
    for (const auto& [name, percent] : found) {
      ASSERT_TRUE(shownChances.contains(name)) << name << " can be summoned, but has no shown chance";
      const double shown = std::stod(shownChances[name]);
      shownInAll += shown;
      EXPECT_NEAR(percent, shown, 4 * std::sqrt(shown * (100 - shown) / kDraws))
          << name << " after " << drawn;
    }
    EXPECT_NEAR(shownInAll, 200, .5)
        << "the chances of the grades and those of the stars add up to 100 % each";
  }
  EXPECT_EQ(InPercent(0, {0, 1}), "0%");
}

TEST_F(Summons, EachPoolLevelHasBetterChancesThanThePrevious) {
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
TEST_F(Summons, ASummonIsPaidAndSavedAtOnce) {
  HoldDiamonds(Price(GachaCountEnum::Type2) + 70);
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
  EXPECT_EQ(Held(kMoney), 70) << "the player can't pay for another summon";
  EXPECT_EQ(Weapons(), before + 30);
  EXPECT_FALSE(Reveal().IsOpenUI());
}

TEST_F(Summons, ASummonCostsThePriceOnItsButton) {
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

TEST_F(Summons, ThePlayerGetsWhatTheButtonAnnouncesAndTheResultShows) {
  HoldDiamonds(1'000'000);
  GachaInventoryUIManager& screen = Screen<GachaInventoryUIManager>();
  screen.OnOpenUI();
  for (const auto& [key, pool] : screen.GachaSlotEntityDic) {
    const ItemTypeEnum kind = *EnumFromName<ItemTypeEnum>(key.substr(key.rfind('_') + 1));
    std::map<std::string, int64_t> gained, shown;
    const auto addHeld = [&](int sign) {
      for (const auto& [item, held] : *InventoryOf(kind))
        if (held.ItemType == kind) gained[item] += sign * held.Amount;
    };
    addHeld(-1);
    pool->ButtonUIDic["Gacha_Button_Type_1"].Tap();
    addHeld(1);
    std::erase_if(gained, [](const auto& item) { return item.second == 0; });
    for (GachaSlotUIEntity* thing : Reveal().Things()) {
      ++shown[thing->ItemKey];
      EXPECT_EQ(thing->TextUIDic["Set_Name"].Get(), GetWord::ItemName(thing->ItemKey));
    }
    EXPECT_EQ(shown, gained) << key;
    const std::string announced = pool->TextUIDic["Set_Gacha_Count_Type_1"].Get();
    EXPECT_NE(announced.find(std::to_string(Reveal().Things().size())), std::string::npos) << announced;
    Reveal().OnCloseUI();
  }
  EXPECT_EQ(Pool().TextUIDic["Set_Gacha_Gauge_Count"].Get(), "10/39");
}

TEST_F(Summons, APaymentIsSavedWithinAFewFrames) {
  HoldDiamonds(100);
  game->Run(2);
  ItemUseInventorySystem::OnUseItemFromInventory(kMoney, 30);
  game->Run(.2);
  ItemToInventorySystem::OnAddItemToInventory("Item_Ruby", 5);  // lost: not saved before the restart
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Held("Item_Ruby"), 0);
  EXPECT_EQ(Held(kMoney), 70);
}

TEST_F(Summons, TheButtonsAppearOnceAllItemsAreShownOrSkipped) {
  HoldDiamonds(1'000'000);
  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type2);
  ASSERT_EQ(Reveal().Things().size(), 30u) << "up to 30 items are shown one by one";
  const auto isShown = [&](size_t slot) {
    return Reveal().Things()[slot]->GetObjectUIDic["Get_Item_Panel"].IsActive();
  };
  const SceneObject& buttons = Reveal().GetObjectUIDic["Get_Gacha_Button_Panel"];
  game->Run(.2);
  EXPECT_TRUE(isShown(0));
  EXPECT_FALSE(isShown(29)) << "one item appears per frame";
  EXPECT_FALSE(buttons.IsActive());
  Reveal().ButtonUIDic["Skip_Button"].Click();
  EXPECT_TRUE(isShown(29));
  EXPECT_TRUE(buttons.IsActive());

  Reveal().ButtonUIDic["Retry_Type3_Button"].Click();
  EXPECT_LT(Reveal().Things().size(), 30u) << "of more than 30 items, equal ones share an entry";
  game->Run(10);
  EXPECT_TRUE(isShown(Reveal().Things().size() - 1));
  EXPECT_TRUE(buttons.IsActive());
  Reveal().ButtonUIDic["Close_Button"].Click();
  EXPECT_FALSE(Reveal().IsOpenUI());
}

TEST_F(Summons, RepeatedSummonsEndWhenTheMoneyIsSpent) {
  HoldDiamonds(Price(GachaCountEnum::Type1) + Price(GachaCountEnum::Type3) * 5 / 2);
  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1);
  game->Run(10);
  Reveal().ButtonUIDic["Button_Continue"].Click();
  game->Run(40);
  EXPECT_EQ(ItemGachaSystem::GetGachaCount(kPool), 210);
  EXPECT_EQ(Held(kMoney), Price(GachaCountEnum::Type3) / 2);
  EXPECT_TRUE(Reveal().IsOpenUI()) << "the last result stays visible";
  EXPECT_TRUE(Reveal().ButtonUIDic["Close_Button"].IsActive());
  Reveal().ButtonUIDic["Button_Continue"].Tap();
  EXPECT_TRUE(Reveal().IsOpenUI()) << "without money, the button does nothing";
  EXPECT_FALSE(Screen<FlowNoticeUIManager>().IsOpenUI()) << "no notice appears";
}

TEST_F(Summons, RepeatedSummonsCostNothingMoreOnceTheyStop) {
  PetSummonUIManager& partners = Screen<PetSummonUIManager>();
  partners.OnOpenUI();
  for (const std::string_view money : {kMoney, std::string_view("Item_Soul_Stone")}) {
    ItemToInventorySystem::OnAddItemToInventory(money, 100'000'000);
    const bool isGear = money == kMoney;
    isGear ? GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1)
           : partners.OnPaidGachaPlay("Pet_Summon_Partner_Soul_Stone", 5);
    Button& repeat = (isGear ? static_cast<UIBase&>(Reveal()) : partners).ButtonUIDic["Button_Continue"];
    game->Run(10);
    for (const double seconds : {.5, 5., 5.3, 5.6, 5.9, 6.2}) {  // while items appear, and between summons
      const int64_t before = Held(money);
      repeat.Click();
      game->Run(seconds);
      repeat.Click();
      const int64_t left = Held(money);
      EXPECT_LT(left, before);
      game->Run(10);
      EXPECT_EQ(Held(money), left) << money << " after " << seconds;
    }
    repeat.Click();
    game->Run(.5);
    const int64_t left = Held(money);
    Alert::NoticePopup::Open("", "");
    game->Run(10);
    EXPECT_EQ(Held(money), left) << "a notice covers the summons";
    Screen<ServerLoadingUIManager>().OnOpenUI("");
    Alert::NoticePopup::Close();
    game->Run(10);
    EXPECT_EQ(Held(money), left) << "the loading screen covers the summons";
    for (const bool isPaused : {true, false}) AppPauseSystem::OnApplicationPause(isPaused);
    Screen<ServerLoadingUIManager>().OnCloseUI();
    game->Run(10);
    EXPECT_EQ(Held(money), left) << "the game was paused";
    repeat.Click();
    Happened(Moment::NewDay);
    const int64_t leftAtMidnight = Held(money);
    game->Run(10);
    EXPECT_EQ(Held(money), leftAtMidnight) << "the next summon would cover the gift of the new day";
  }
}

TEST_F(Summons, TheBackKeyEndsRepeatedSummons) {
  HoldDiamonds(1'000'000);
  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1);
  game->Run(10);
  Reveal().ButtonUIDic["Button_Continue"].Click();
  game->Run(1);
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  ASSERT_FALSE(Reveal().IsOpenUI());
  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1);
  const int64_t left = Held(kMoney);
  game->Run(10);
  EXPECT_EQ(Held(kMoney), left) << "the player wanted only one more summon";
}

TEST_F(Summons, ThePoolLevelRewardIsPaidOnce) {
  const std::string_view reward = "Gacha_Level_Reward_Weapon_02";
  HoldDiamonds(0);
  SetDrawn(39);
  ItemGachaLevelRewardSystem::OnClaim(reward);
  EXPECT_EQ(Held(kMoney), 0);
  SetDrawn(40);
  ItemGachaLevelRewardSystem::OnClaim(reward);
  ItemGachaLevelRewardSystem::OnClaim(reward);
  EXPECT_EQ(Held(kMoney), 400);
}

TEST_F(Summons, ALevelRewardIsOfferedUntilItIsClaimed) {
  SetDrawn(40);
  HoldDiamonds(0);
  Screen<GachaInventoryUIManager>().OnOpenUI();
  Pool().ButtonUIDic["Button_Level_Reward"].Click();
  const auto& rewards = Screen<GachaInventoryUIManager>().LevelRewardSlots;
  const auto offers = [&] {
    std::string levels;
    for (size_t i = 0; i < rewards.Count(); ++i)
      if (rewards[i].GetObjectUIDic["Get_Can_Claim_Panel"].IsActive())
        levels += rewards[i].TextUIDic["Set_Clear_Level"].Get() + " ";
    return levels;
  };
  EXPECT_EQ(offers(), "2 ");
  EXPECT_EQ(rewards[0].TextUIDic["Set_Item_Amount_1"].Get(), "400");
  for (size_t i = 0; i < rewards.Count(); ++i) rewards[i].ButtonUIDic["Button_Claim"].Tap();
  EXPECT_EQ(offers(), "");
  EXPECT_EQ(Held(kMoney), 400);
  EXPECT_TRUE(Screen<ToastGetItemUIManager>().IsOpenUI()) << "the player sees what he got";
}

TEST_F(Summons, ASummonThatRaisesThePoolLevelLightsTheRedDot) {
  HoldDiamonds(1'000'000);
  for (const int drawn : {0, 39}) {
    SetDrawn(drawn);
    GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type1);
    EXPECT_EQ(IsDotOn(NewIconObjectEnum::GachaLevelRewardWeapon), drawn == 39) << drawn;
  }
}

TEST_F(Summons, AdvertisementsGiveALimitedNumberOfSummonsADay) {
  AdGachaPlayUISystem::OnAdGacha(kPool);        // doesn't count: no advertisement is ready yet
  RunData<GetDataRealTime>().IsAddPass = true;  // with the pass no advertisement is shown
  const auto summonedAfterTry = [&](double minutesLater) {
    for (GachaCountData& pool : *GetData::PlayerTitleData()->GachaCountUseList)
      if (pool.LastAdDateTime.IsSet())
        pool.LastAdDateTime = pool.LastAdDateTime.AddSeconds(-60 * minutesLater);
    AdGachaPlayUISystem::OnAdGacha(kPool);
    return ItemGachaSystem::GetGachaCount(kPool);
  };
  EXPECT_EQ(summonedAfterTry(0), 10);
  EXPECT_TRUE(Pool().GetObjectUIDic["Get_Ad_Gacha_Wait"].IsActiveSelf());
  EXPECT_EQ(summonedAfterTry(29), 10) << "the next advertisement isn't available yet";
  EXPECT_EQ(summonedAfterTry(2), 20);
  EXPECT_EQ(summonedAfterTry(60), 20) << "the daily limit is reached";
  EXPECT_EQ(Pool().TextUIDic["Set_Ad_Daily_Count"].Get(), "2/2");
  EXPECT_FALSE(Pool().ButtonUIDic["Ad_Gacha_Button"].IsInteractable());
  ResetDailyDraws();
  EXPECT_EQ(summonedAfterTry(0), 30);
  EXPECT_EQ(summonedAfterTry(-600), 30) << "the device's clock was put back";
  EXPECT_EQ(summonedAfterTry(631), 40);
}

TEST_F(Summons, RelicsAtTheirMaximumLevelArentSummonedAnyMore) {
  constexpr std::string_view kRelics = "Item_Gacha_Artifact";
  constexpr int64_t kMuch = 10'000;
  auto& relics = *InventoryOf(ItemTypeEnum::Artifact);
  for (auto& [key, relic] : relics) relic.Level = ItemArtifactSystem::GetArtifactInfo(key)->Max_Level;
  ItemInventoryData& last = relics.begin()->second;
  last.Level = 0;
  HoldDiamonds(kMuch);
  GachaPlayUISystem::OnGacha(kRelics, GachaCountEnum::Type3);
  EXPECT_EQ(last.Amount, 30) << "no other relic can be summoned";

  last.Level = ItemArtifactSystem::GetArtifactInfo(last.ItemKey)->Max_Level;
  HoldDiamonds(kMuch);
  GachaPlayUISystem::OnGacha(kRelics, GachaCountEnum::Type1);
  EXPECT_EQ(Held(kMoney), kMuch) << "without a relic to summon, nothing is paid";
  RunData<GetDataRealTime>().IsAddPass = true;
  AdGachaPlayUISystem::OnAdGacha(kRelics);
  EXPECT_EQ(Held(kMoney), kMuch + 500) << "the advertisement gives diamonds instead of relics";
}

}  // namespace
}  // namespace Tessera
