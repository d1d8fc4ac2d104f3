// Tests that paid goods arrive exactly once, even if the game, the store or the services fail in between.
#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/message_popups.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "services/store_client.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/passes/game_passes.h"
#include "shop/purchases/price_texts.h"
#include "shop/purchases/purchase_process.h"
#include "shop/purchases/purchase_records.h"
#include "social/mail/local_mailbox.h"

namespace Tessera {
namespace {

constexpr std::string_view kGoods = "Shop_Package_Start";

class Purchases : public GameTest {
 protected:
  void Play(BuildMarketEnum on = BuildMarketEnum::GooglePlayStore) {
    market = on;
    Restart();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(5);
  }
  void Buy() {
    PurchaseProcessSystem::OnPurchaseByShop(kGoods, [this] { ++completed; });
  }
  int Mails() {
    int mails = 0;
    for (const PostboxPostRowData& mail : PostboxLocalSystem::GetPostList()) mails += mail.ShopKey == kGoods;
    return mails;
  }
  bool IsStoreDone() {
    std::optional<size_t> open;
    GameStore().GetUnfinishedPurchases([&](const auto& purchases) { open = purchases.value.size(); });
    game->RunUntil([&] { return open.has_value(); }, 5);
    return open == 0u;
  }
  bool IsCovered() { return Screen<ServerLoadingUIManager>().IsOpenUI(); }

  int completed = 0;
};

TEST_F(Purchases, AreDeliveredAndFinishedOnEveryMarket) {
  for (const BuildMarketEnum market :
       {BuildMarketEnum::GooglePlayStore, BuildMarketEnum::AppStore, BuildMarketEnum::OneStore}) {
    SCOPED_TRACE(EnumName(market));
    identity = EnumName(market);
    Play(market);
    Buy();
    Buy();  // a second tap
    EXPECT_TRUE(IsCovered());
    game->Run(90);
    EXPECT_FALSE(IsCovered());
    EXPECT_EQ(Mails(), 1);
    EXPECT_TRUE(PurchaseCheckSystem::IsLimitOver(kGoods));
    EXPECT_TRUE(IsStoreDone());
  }
  EXPECT_EQ(completed, 3);
}

// A request that fails, and how many goods have arrived before the game restarts, and after a restart without
// the failure.
struct Failure {
  const char* request;
  SimulatedFault trouble;
  int atOnce, inTheEnd;
};

TEST_F(Purchases, AreDeliveredOnceOrNotPaidIfARequestFails) {
  constexpr Failure kFailures[] = {
      {"StorePurchase", SimulatedFault::Cancel, 0, 0},
      {"StorePurchase", SimulatedFault::Fail, 0, 0},
      {"StorePurchase", SimulatedFault::Lose, 1, 1},
      {"StorePurchase", SimulatedFault::Defer, 0, 1},
      {"ValidateGooglePlayPurchase", SimulatedFault::Fail, 0, 1},
      {"ValidateGooglePlayPurchase", SimulatedFault::Lose, 0, 1},
      {"UpdateUserData", SimulatedFault::Fail, 1, 1},
      {"StoreFinish", SimulatedFault::Fail, 1, 1},
      {"StoreFinish", SimulatedFault::Lose, 1, 1},
  };
  for (const Failure& failure : kFailures) {
    SCOPED_TRACE(std::string(failure.request) + " " + std::to_string(int(failure.trouble)));
    identity = failure.request + std::to_string(int(failure.trouble));
    Play();
    SetTrouble(failure.request, failure.trouble);
    Buy();
    game->Run(50);
    EXPECT_FALSE(IsCovered());
    EXPECT_EQ(Mails(), failure.atOnce);
    ClearTroubles();
    ServiceOperator(folder_ / "services.db").DecidePurchases(true);
    Play();
    game->Run(150);
    EXPECT_EQ(Mails(), failure.inTheEnd);
    EXPECT_TRUE(IsStoreDone());
  }
}

TEST_F(Purchases, ArePossibleAsSoonAsTheStoresListCanBeRead) {
  for (const char* request : {"GetCatalogItems", "StoreProducts"}) {
    identity = request;
    SetTrouble(request, SimulatedFault::Fail);
    Play();
    ClearTroubles();
    for (int tap = 0; tap < 2; ++tap) {  // the first tap requests the list again
      Buy();
      game->Run(5);
    }
    EXPECT_EQ(Mails(), 1) << request;
  }
}

TEST_F(Purchases, CantBePaidAgainWhileTheStoreCantConfirmThem) {
  Play();
  SetTrouble("StorePurchase", SimulatedFault::Lose);
  SetTrouble("StoreUnfinished", SimulatedFault::Fail);
  Buy();
  game->Run(50);
  EXPECT_FALSE(IsCovered());
  Buy();
  EXPECT_EQ(Screen<FlowNoticeUIManager>().TextUIDic["Set_Notice"].Get(),
            GetWord::Key("Lang_Purchase_System_Perhaps_Paid"));
  game->Run(50);
  ClearTroubles();
  game->Run(70);
  EXPECT_EQ(Mails(), 1);
}

TEST_F(Purchases, CantBePaidAgainBeforeTheyAreDelivered) {
  SetTrouble("ValidateGooglePlayPurchase", SimulatedFault::Fail);
  for (int start = 0; start < 2; ++start) {
    Play();
    for (int tap = 0; tap < 2; ++tap) {
      Buy();
      game->Run(20);
      EXPECT_FALSE(IsCovered());
    }
  }
  EXPECT_EQ(Screen<FlowNoticeUIManager>().TextUIDic["Set_Notice"].Get(),
            GetWord::Key("Lang_Purchase_System_Comes_Later"));
  ClearTroubles();
  game->Run(70);
  EXPECT_EQ(Mails(), 1);
}

TEST_F(Purchases, AreDeliveredDuringPlayIfTheyAreApprovedLater) {
  Play();
  SetTrouble("StorePurchase", SimulatedFault::Defer);
  Buy();
  game->Run(200);
  EXPECT_EQ(Mails(), 0);
  Play();
  Buy();  // the first purchase still waits for approval
  game->Run(70);
  EXPECT_FALSE(IsCovered());
  EXPECT_EQ(Mails(), 0);
  ClearTroubles();
  Buy();
  ServiceOperator(folder_ / "services.db").DecidePurchases(true);
  game->Run(70);
  EXPECT_EQ(Mails(), 1);
}

TEST_F(Purchases, ArentForgottenAfterAnOutdatedAnswerFromTheStore) {
  for (const auto& [request, trouble] : {std::pair("StorePurchase", SimulatedFault::Defer),
                                         std::pair("ValidateGooglePlayPurchase", SimulatedFault::Fail)}) {
    SCOPED_TRACE(request);
    identity = request;
    SetTrouble("StoreUnfinished", SimulatedFault::None, 7);
    Play();
    SetTrouble(request, trouble);
    for (int tap = 0; tap < 2; ++tap) {
      Buy();
      game->Run(20);
    }
    ClearTroubles();
    ServiceOperator(folder_ / "services.db").DecidePurchases(true);
    game->Run(130);
    EXPECT_EQ(Mails(), 1);
  }
}

TEST_F(Purchases, ContinueIfAnEarlierReceiptIsRefused) {
  for (const auto& [trouble, seconds] :
       {std::pair(SimulatedFault::None, 14), std::pair(SimulatedFault::Lose, 0)}) {
    SCOPED_TRACE(seconds);
    identity = std::to_string(seconds);
    ClearTroubles();
    Play();
    SetTrouble("ValidateGooglePlayPurchase", SimulatedFault::Cancel);
    Buy();
    game->Run(5);
    SetTrouble("StorePurchase", SimulatedFault::Defer);
    // This purchase waits for approval, so the game asks the store for open purchases every minute.
    PurchaseProcessSystem::OnPurchaseByShop("Shop_Diamond_1", {});
    game->Run(5);
    SetTrouble("StoreUnfinished", SimulatedFault::None, 10);
    SetTrouble("StorePurchase", trouble, seconds);
    game->Run(47);
    Buy();
    game->Run(9);  // meanwhile, the receipt of the first purchase is refused again
    EXPECT_TRUE(IsCovered());
  }
}

TEST_F(Purchases, CantBePaidAgainIfAnEarlierRunLeftThemOpen) {
  for (const auto& [trouble, seconds] :
       {std::pair(SimulatedFault::Fail, 0), std::pair(SimulatedFault::None, 7)}) {
    SCOPED_TRACE(seconds);
    identity = std::to_string(seconds);
    Play();
    SetTrouble("ValidateGooglePlayPurchase", SimulatedFault::Fail);
    Buy();
    game->Run(5);
    SetTrouble("StoreUnfinished", trouble, seconds);
    Play();
    Buy();
    game->Run(20);
    EXPECT_FALSE(IsCovered());
    ClearTroubles();
    game->Run(130);
    EXPECT_EQ(Mails(), 1);
  }
}

TEST_F(Purchases, ArentDeliveredAgainAfterAnOutdatedAnswerFromTheStore) {
  Play();
  SetTrouble("StoreUnfinished", SimulatedFault::None, 7);
  Play(BuildMarketEnum::OneStore);  // asks for unfinished purchases before there is one
  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  Buy();
  game->Run(20);
  EXPECT_EQ(Mails(), 1);
  ClearTroubles();
  game->Run(200);
  EXPECT_EQ(Mails(), 1);
}

TEST_F(Purchases, OnOneStoreMayNeedALoginOrAnUpdateFirst) {
  const auto shownNotice = [] { return Screen<FlowNoticeUIManager>().TextUIDic["Set_Notice"].Get(); };
  for (const auto& [trouble, need] : {std::pair(SimulatedFault::Login, "Lang_Onestore_Need_Login"),
                                      std::pair(SimulatedFault::Update, "Lang_Onestore_Need_Update")}) {
    for (const char* request : {"StoreProducts", "StorePurchase", "StoreUnfinished"})
      SetTrouble(request, trouble);
    Play(BuildMarketEnum::OneStore);
    EXPECT_EQ(shownNotice(), GetWord::Key(need));
    Buy();
    game->Run(5);
    EXPECT_FALSE(IsCovered());
    EXPECT_EQ(shownNotice(), GetWord::Key("Lang_Purchase_System_Purchase_Failed"));
    ClearTroubles();
  }
  SetTrouble("StoreFinish", SimulatedFault::Fail);
  Buy();
  game->Run(5);
  EXPECT_EQ(Mails(), 1) << "no restart is needed after the log-in or update";
  EXPECT_EQ(shownNotice(), GetWord::Key("Lang_Purchase_System_Purchase_Consume_Failed"));
  ClearTroubles();
  game->Run(130);
  EXPECT_EQ(Mails(), 1);
  EXPECT_TRUE(IsStoreDone());
}

// All kinds of goods take the same steps, so only one kind is tested at several moments.
TEST_F(Purchases, OfEveryKindSurviveACrashAtEachStep) {
  using namespace PurchaseProcessSystem;
  constexpr struct {
    void (*buy)(std::string_view key, Action onBought);
    std::string_view key;
    double seconds;  // until the game is killed
  } kCrashes[] = {
      {OnPurchaseByShop, "Shop_Package_Start", .03},  {OnPurchaseByShop, "Shop_Package_Start", .06},
      {OnPurchaseByShop, "Shop_Package_Start", .12},  {OnPurchaseByShop, "Shop_Package_Start", .3},
      {OnPurchaseByShop, "Shop_Package_Ad", .06},  // delivered without a mail
      {OnPurchaseByPass, "Shop_Pass_Level_1", .06},   {OnPurchaseByMonthly, "Shop_Monthly_Breakfast", .06},
      {OnPurchaseByShop, "Shop_Package_Skin_02", .06}};
  for (const auto& [buy, key, seconds] : kCrashes) {
    SCOPED_TRACE(std::string(key) + " killed after " + std::to_string(seconds));
    identity = std::string(key) + std::to_string(seconds);
    Play();
    buy(key, {});
    game->Run(seconds);
    Play();
    game->Run(70);
    EXPECT_EQ(PurchaseDataInfoSystem::GetPurchaseCount(key), 1);
    EXPECT_TRUE(IsStoreDone());
  }
}

TEST_F(Purchases, OfEveryKindKeepTheirEffect) {
  Play();
  GetData::PlayerTitleData()->Level = 100;
  const std::pair<void (*)(std::string_view, Action), std::string_view> kKinds[] = {
      {PurchaseProcessSystem::OnPurchaseByShop, kGoods},
      {PurchaseProcessSystem::OnPurchaseByShop, "Shop_Package_Ad"},
      {PurchaseProcessSystem::OnPurchaseByPass, "Shop_Pass_Level_1"},
      {PurchaseProcessSystem::OnPurchaseByMonthly, "Shop_Monthly_Breakfast"}};
  for (const auto& [buy, key] : kKinds) {
    buy(key, {});
    game->Run(5);
    EXPECT_EQ(Screen<NoticePopupUIManager>().IsOpenUI(), key == kGoods)
        << key << ": only goods that come by mail open this popup";
    Screen<NoticePopupUIManager>().OnCloseUI();
  }
  for (const int daysLater : {0, 1, 7}) {
    SCOPED_TRACE(daysLater);
    if (daysLater > 0) {
      Restart(kContentFolder, "device", daysLater);
      ASSERT_TRUE(game->StartToPlay());
      game->Run(5);
    }
    EXPECT_EQ(Mails(), 1);
    EXPECT_TRUE(RunData<GetDataRealTime>().IsAddPass);
    EXPECT_TRUE(ItemShopGamePassClaimSystem::IsClaimPossible(GamePassKindEnum::Paid, "Shop_Pass_Level_1", 1));
    EXPECT_TRUE(PurchaseMonthlyCheckSystem::IsRemainMonthReward("Shop_Monthly_Breakfast"));
  }
}

// Goods that cost no money and have a daily limit are removed from the list of purchases after a week of
// play. Otherwise the list would grow for years.
TEST_F(Purchases, OfFreeDailyGoodsAreForgottenAfterAWeekOfPlay) {
  constexpr std::string_view kGoodsOfTheDay = "Shop_Ad_Item_Gold_Box";
  Play();
  PurchaseDataInfoSystem::SetAddPurchaseRecord(kGoods);
  PurchaseDataInfoSystem::SetAddPurchaseRecord(kGoodsOfTheDay);
  PurchaseDataInfoSystem::SetAddPurchaseRecord("Shop_Package_Day");
  std::vector<std::string>& days = *GetData::PlayerTitleData()->NewDayList;
  for (const auto& [daysPlayed, kept] : {std::pair(7, 1), {8, 0}}) {
    while (int(days.size()) <= daysPlayed) days.push_back("2027-03-1" + std::to_string(days.size()));
    PurchaseListClearSystem::OnFirstClear();
    EXPECT_EQ(PurchaseDataInfoSystem::GetPurchaseCount(kGoodsOfTheDay), kept);
    EXPECT_EQ(PurchaseDataInfoSystem::GetPurchaseCount(kGoods), 1);
    EXPECT_EQ(PurchaseDataInfoSystem::GetPurchaseCount("Shop_Package_Day"), 1)
        << "goods that cost money stay on the list";
  }
}

TEST_F(Purchases, AreDeliveredOnTheNextDeviceIfTheServerHasNoRecord) {
  Play();
  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  Buy();
  game->Run(50);
  EXPECT_EQ(Mails(), 1);
  ClearTroubles();
  Restart(kContentFolder, "the next one");
  ASSERT_TRUE(game->StartToPlay());
  game->Run(70);
  EXPECT_EQ(Mails(), 1);
}

TEST_F(Purchases, FromRejectedProgressAreDeliveredAgainOnce) {
  Play();
  const std::string product = PurchaseDataInfoSystem::GetShopInfo(kGoods)->Product_Id_Google;
  GetData::PlayerInventoryData()->PurchasePaidList = {
      {product, "here"}, {"no longer sold", "then", false}, {product, "there", false}};
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnManualSave();
  for (int start = 0; start < 2; ++start) {
    Play();
    EXPECT_EQ(Mails(), 1);
  }
}

TEST_F(Purchases, AreDeliveredOnlyToTheCharacterThatPaid) {
  Play();
  SetTrouble("ValidateGooglePlayPurchase", SimulatedFault::Fail);
  Buy();
  game->Run(5);
  ClearTroubles();
  DataManager::GetInstance().UseServerNo = 2;
  game->Run(90);
  EXPECT_EQ(Mails(), 0);
}

TEST_F(Purchases, ShowANoticeOnceIfTheirReceiptIsRefused) {
  using Troubles = std::vector<std::pair<const char*, SimulatedFault>>;
  const Troubles none, receiptIsLate = {{"ValidateGooglePlayPurchase", SimulatedFault::Fail}};
  const Troubles answerIsLost = {{"StorePurchase", SimulatedFault::Lose},
                                 {"StoreUnfinished", SimulatedFault::Fail}};
  for (const Troubles& troubles : {none, receiptIsLate, answerIsLost}) {
    SCOPED_TRACE(troubles.empty() ? "no trouble" : troubles.front().first);
    Play();
    NoticePopupUIManager& notice = Screen<NoticePopupUIManager>();
    EXPECT_FALSE(notice.IsOpenUI()) << "the store still lists the purchases that were refused before";
    if (!troubles.empty()) {
      for (const auto& [request, trouble] : troubles) SetTrouble(request, trouble);
      Buy();
      game->Run(50);
      ClearTroubles();
    }
    SetTrouble("ValidateGooglePlayPurchase", SimulatedFault::Cancel);
    if (troubles.empty()) Buy();
    ASSERT_TRUE(game->RunUntil([&] { return notice.IsOpenUI(); }, 70));
    EXPECT_EQ(notice.TextUIDic[NoticePopupUIManager::TextEnum::Set_Description].Get(),
              GetWord::Key("Lang_Purchase_System_Validation_Failed"));
    EXPECT_EQ(Mails(), 0);
    notice.OnCloseUI();
    game->Run(.1);
  }
}

TEST_F(Purchases, ShowThisNoticeAtTheNextStartIfTheReceiptIsRefusedOnlyThen) {
  Play();
  SetTrouble("ValidateGooglePlayPurchase", SimulatedFault::Fail);
  Buy();
  game->Run(50);
  SetTrouble("ValidateGooglePlayPurchase", SimulatedFault::Cancel);
  Play();
  EXPECT_TRUE(Screen<NoticePopupUIManager>().IsOpenUI());
  Alert::NoticePopup::Open("", "Another notice, as for delivered goods");
  for (const bool isShown : {true, false}) {
    Screen<NoticePopupUIManager>().OnCloseUI();
    game->Run(.1);
    Play();
    EXPECT_EQ(Screen<NoticePopupUIManager>().IsOpenUI(), isShown);
  }
}

TEST_F(Purchases, ShowPricesInThePlayersCurrency) {
  Play();
  PriceTag tag;
  tag.Price_Google_Kor = 5900;
  tag.Price_Google_Jpy = 600;
  tag.Price_Google_Ntd = 150;
  tag.Price_Google_Usd = 4.99f;
  const std::pair<const char*, const char*> prices[] = {
      {"Korean", "₩5,900"}, {"Japanese", "¥600"}, {"ChineseTraditional", "NT$150"}, {"Spanish", "$4.99"}};
  for (const auto& [language, price] : prices) {
    RunData<GetDataRealTime>().LanguageUse = language;
    EXPECT_EQ(PurchasePriceTextSystem::GetPriceText(tag), price);
  }
}

}  // namespace
}  // namespace Tessera
