// Tests mails of every kind: each must arrive once and pay once, even if requests fail or the game ends.
#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/popups/item_toasts.h"
#include "items/popups/reward_popup.h"
#include "quests/new_icons.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/mailbox_screen.h"
#include "social/mail/server_mail.h"
#include "social/mail/table_mails.h"

namespace Tessera {
namespace {

constexpr std::string_view kMoney = "Item_Diamond";

class Mail : public GameTest {
 protected:
  Mail() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(3);
  }
  // Ends the game without its usual shutdown, and starts it again a day later.
  void Crash() {
    Restart();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(3);
  }
  int64_t Held(std::string_view item) { return ItemGetInventorySystem::GetItemAmount(item); }
  ServiceOperator Operator() { return ServiceOperator(folder_ / "services.db"); }
  int Server() { return DataManager::GetInstance().UseServerNo; }
  void SendGift() {
    Operator().SendGift(Server(), GetData::UserInfo()->PlayfabId, "To you",
                        {{std::string(kMoney), 70}, {"Item_Ruby", 2}});
  }
  int Count(std::string_view title) {
    int count = 0;
    for (const MailList* mails : {&PostboxLocalSystem::GetPostList(), &PostboxSystem::GetPostList()})
      for (const PostboxPostRowData& mail : *mails) count += TitleOf(mail) == title;
    return count;
  }
  void ClearMails() {
    PostboxLocalSystem::GetPostList().clear();
    PostboxSystem::GetPostList().clear();
  }
  PostBoxUIManager& Mailbox() { return Screen<PostBoxUIManager>(); }
  void Claim(size_t row) {
    Mailbox().Slots()[row].ButtonUIDic[PostBoxListSlotUIEntity::ButtonEnum::Button_Claim].Click();
  }
};

TEST_F(Mail, ANewMailIsNumberedAfterTheHighestRemainingNumber) {
  ClearMails();
  const auto add = [] {
    PostboxLocalSystem::OnAddPackItemToPost("Lang_Post_Daily_Gift", "Pack_Post_Festival", 7);
  };
  for (int i = 0; i < 3; ++i) add();
  PostboxLocalSystem::OnClaim(3);
  EXPECT_EQ(PostboxLocalSystem::GetLocalPostboxMax(), 3);
  add();
  PostboxLocalSystem::OnClaim(1);
  EXPECT_EQ(PostboxLocalSystem::GetLocalPostboxMax(), 4);
}

TEST_F(Mail, OfEveryKindGivesItsItems) {
  const int64_t money = Held(kMoney), mileage = Held("Item_Mileage");
  ClearMails();
  PostboxLocalSystem::OnAddPurchaseShopItemToPost("Shop_Package_Start");
  PostboxLocalSystem::OnAddPackageItemToPost("Lang_Post_Daily_Gift", "Item_Package_Daily_Gift", 3);
  PostboxLocalSystem::OnAddPackItemToPost("Lang_Post_Daily_Gift", "Pack_Post_Festival", 7);
  PostboxLocalSystem::OnAddPrivateItemToPost("Hello", {{.ItemKey = std::string(kMoney), .Amount = 5}});
  PostboxLocalSystem::OnAddPurchaseShopItemToPost("no such goods");
  Mailbox().OnOpenUI();
  PostBoxListSlotUIEntity& bought = Mailbox().Slots()[1];  // below the advertisement
  EXPECT_EQ(bought.SlotContentUIDic["Slot_Content_Goods"].Children().size(), 6u)
      << "the mail must show all its items";
  const int64_t paid[] = {6000, 300, 1000, 5};
  int64_t sum = money;
  for (int i = 0; i < 4; ++i) {
    EXPECT_TRUE(PostboxLocalSystem::OnClaim(i + 1));
    EXPECT_EQ(Held(kMoney), sum += paid[i]) << "mail " << i + 1;
  }
  EXPECT_EQ(Held("Item_Mileage"), mileage + 590) << "the goods also pay mileage";
  EXPECT_TRUE(PostboxLocalSystem::GetPostList().empty());
}

TEST_F(Mail, UnknownItemsStayInTheMailbox) {
  ClearMails();
  PostboxLocalSystem::OnAddPrivateItemToPost("New", {{.ItemKey = "Item_Of_Tomorrow", .Amount = 5}});
  PostboxLocalSystem::OnAddPurchaseShopItemToPost("Shop_Package_Start");
  PostboxLocalSystem::GetPostList().back().ShopKey = "Shop_Of_Tomorrow";
  Operator().SendMail(Server(), {{"English", "To all"}}, {{"Item_Of_Tomorrow", 5}});
  game->Run(3);
  Mailbox().OnOpenUI();
  ASSERT_EQ(Count("New"), 1);
  ASSERT_EQ(Count("To all"), 1);
  Mailbox().OnAllClaim();
  EXPECT_EQ(PostboxLocalSystem::GetPostList().size(), 2u);
  EXPECT_EQ(Count("To all"), 1);
}

TEST_F(Mail, IsHiddenAfterItExpires) {
  ClearMails();
  const DateTime now = GetDateTime::GetServerTime();
  for (const std::string& end :
       {now.AddSeconds(-2).ToDateTimeText(), now.AddSeconds(60).ToDateTimeText(), std::string("soon")})
    PostboxLocalSystem::OnAddPackageItemToPost("Lang_Post_Daily_Gift", "Item_Package_Daily_Gift", end);
  const auto countMails = [] { return PostboxLocalSystem::GetPostListByCheckEndDate().size(); };
  EXPECT_EQ(countMails(), 1u);
  DateTime& clock = DataManager::GetInstance().ServerDateTime;
  clock = now.AddSeconds(120);
  EXPECT_EQ(countMails(), 0u);
  clock = now;
  EXPECT_EQ(countMails(), 1u) << "counting the mails has removed one";
}

// Only days of play count. Otherwise a clock that is wrong for a day would erase unclaimed mails.
TEST_F(Mail, IsErasedAWeekOfPlayedDaysAfterItExpiresUnlessItWasPaidFor) {
  auto& days = *GetData::PlayerTitleData()->NewDayList;
  const DateTime sent = GetDateTime::GetServerTime(), back = sent.AddDays(200);
  for (const int daysPlayed : {1, 7, 8}) {
    ClearMails();
    DataManager::GetInstance().ServerDateTime = sent;
    PostboxLocalSystem::OnAddPackageItemToPost("Lang_Post_Daily_Gift", "Item_Package_Daily_Gift", 90);
    PostboxLocalSystem::OnAddPurchaseShopItemToPost("Shop_Package_Start");
    days = {"2026-03-05"};
    for (int day = 0; day < daysPlayed; ++day) days.push_back(back.AddDays(day).ToDateText());
    DataManager::GetInstance().ServerDateTime = back.AddDays(daysPlayed - 1);
    PostboxLocalSystem::OnInitScene();
    const auto open = PostboxLocalSystem::GetPostListByCheckEndDate();
    ASSERT_EQ(open.size(), 1u) << daysPlayed;
    EXPECT_EQ(open[0]->ShopKey, "Shop_Package_Start");
    EXPECT_EQ(PostboxLocalSystem::GetPostList().size(), daysPlayed > 7 ? 1u : 2u) << daysPlayed;
  }
}

TEST_F(Mail, PurchasedGoodsStayUntilTheyAreClaimed) {
  ClearMails();
  PostboxLocalSystem::OnAddPurchaseShopItemToPost("Shop_Package_Start");
  for (const double daysLater : {89.999, 2., 300.}) {
    Restart(kContentFolder, "device", daysLater);
    ASSERT_TRUE(game->StartToPlay());
    game->Run(200);  // the first run passes the end of the mail's ninety days
    EXPECT_EQ(std::ranges::count(PostboxLocalSystem::GetPostListByCheckEndDate(), "Shop_Package_Start",
                                 &PostboxPostRowData::ShopKey),
              1)
        << daysLater;
  }
}

// --- Crashes and failed requests

TEST_F(Mail, AClaimIsSavedAtOnceAndPaysOnlyOnce) {
  ClearMails();
  const int64_t money = Held(kMoney);
  PostboxLocalSystem::OnAddPurchaseShopItemToPost("Shop_Package_Start");
  Crash();
  EXPECT_EQ(Count("From the shop: Starter bundle"), 1) << "a purchase just before the crash must be saved";
  ClearMails();
  PostboxLocalSystem::OnAddPackageItemToPost("Lang_Post_Daily_Gift", "Item_Package_Daily_Gift", 9);
  Mailbox().OnOpenUI();
  const size_t ads = PostAdSystem::GetAdPostListByCheckEndDate().size();
  Claim(ads);
  EXPECT_EQ(Held(kMoney), money + 300);
  EXPECT_TRUE(Screen<ToastGetItemUIManager>().IsOpenUI()) << "the player must see what he got";
  Crash();
  EXPECT_EQ(Held(kMoney), money + 300);
  EXPECT_EQ(Count("Today's gift"), 1) << "only the gift of the new day";
}

TEST_F(Mail, ToAllPlayersArrivesOnceDespiteFailures) {
  SetTrouble("FirestoreQuery", SimulatedFault::Fail);
  Operator().SendMail(Server(), {{"English", "To all"}}, {{std::string(kMoney), 70}});
  game->Run(5);
  EXPECT_EQ(Count("To all"), 0);
  Crash();
  EXPECT_EQ(Count("To all"), 0);
  ClearTroubles();
  game->Run(70);
  EXPECT_EQ(Count("To all"), 1) << "the mail must be requested again";
  Crash();
  EXPECT_EQ(Count("To all"), 1);

  const int64_t money = Held(kMoney);
  Mailbox().OnOpenUI();
  Claim(Mailbox().Slots().Count() - 1);
  EXPECT_EQ(Held(kMoney), money + 70);
  Crash();
  EXPECT_EQ(Count("To all"), 0);
}

TEST_F(Mail, ToOnePlayerArrivesOnceDespiteFailures) {
  SendGift();
  const struct {
    const char* request;
    SimulatedFault trouble;
  } steps[] = {{"FirestoreQuery", SimulatedFault::Fail},
               {"UpdateUserData", SimulatedFault::Fail},
               {"FirestoreUpdate", SimulatedFault::Fail},
               {"FirestoreUpdate", SimulatedFault::Lose}};
  int expected = 0;
  for (const auto& [request, trouble] : steps) {
    SetTrouble(request, trouble);
    Crash();
    EXPECT_EQ(Count("To you"), expected) << request;
    ClearTroubles();
    expected = 1;
  }
  Crash();
  Mailbox().OnOpenUI();
  Mailbox().OnAllClaim();
  EXPECT_EQ(Held("Item_Ruby"), 2);
  Crash();
  EXPECT_EQ(Count("To you"), 0) << "a claimed mail must not arrive again";
}

// The mail stays on the server until the player's progress there contains it. Otherwise it would be lost with
// the device.
TEST_F(Mail, ToOnePlayerSurvivesTheLossOfHisDevice) {
  SendGift();
  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  Crash();
  EXPECT_EQ(Count("To you"), 1);
  ClearTroubles();
  Restart(kContentFolder, "another device");
  ASSERT_TRUE(game->StartToPlay());
  game->Run(3);
  EXPECT_EQ(Count("To you"), 1);
}

// --- Scheduled mails

TEST_F(Mail, ScheduledMailsArriveOnceBetweenTheirDates) {
  PlayerTitleData& title = *GetData::PlayerTitleData();
  DateTime& now = DataManager::GetInstance().ServerDateTime;
  const struct {
    DateParts time;
    size_t mails;
    bool isHandled;
  } cases[] = {{{2027, 5, 14, 23, 59, 59}, 0, false},
               {{2027, 5, 15}, 1, true},
               {{2027, 5, 28, 23, 59, 59}, 1, true},
               {{2027, 5, 29}, 0, false}};
  for (const auto& [time, mails, isHandled] : cases) {
    now = DateTime::Utc(time);
    PostboxPushSystem::OnLoadPushToLocalPostbox();  // delivers all mails that are due
    ClearMails();
    std::erase(*title.PostboxPushRecordList, "Post_Festival_2027_05");
    for (int i = 0; i < 2; ++i) PostboxPushSystem::OnLoadPushToLocalPostbox();
    EXPECT_EQ(PostboxLocalSystem::GetPostList().size(), mails) << now.ToDateTimeText();
    const auto& handled = *title.PostboxPushRecordList;
    EXPECT_EQ(std::ranges::find(handled, "Post_Festival_2027_05") != handled.end(), isHandled);
  }
  title.PostboxPushRecordList->push_back("Post_Of_Yesterday");
  PostboxPushSystem::OnOverSizeClearPushClaimList();
  EXPECT_EQ(std::ranges::count(*title.PostboxPushRecordList, "Post_Of_Yesterday"), 0);
}

TEST_F(Mail, AnAdvertisementPaysOnce) {
  const MailList ads = PostAdSystem::GetAdPostListByCheckEndDate();
  ASSERT_EQ(ads.size(), 1u);
  const int64_t money = Held(kMoney);
  EXPECT_TRUE(PostAdSystem::OnClaim(ads.front().PostKey));
  EXPECT_FALSE(PostAdSystem::OnClaim(ads.front().PostKey));
  EXPECT_EQ(Held(kMoney), money + 500);
  EXPECT_TRUE(PostAdSystem::GetAdPostListByCheckEndDate().empty());
}

// --- The screen

TEST_F(Mail, TheLastClaimShowsTheNoticeOfAnEmptyMailbox) {
  ClearMails();
  const SceneObject& notice = Mailbox().GetObjectUIDic[PostBoxUIManager::GetObjectEnum::Get_Empty];
  const auto openWithGift = [this] {
    PostboxLocalSystem::OnAddPackageItemToPost("Lang_Post_Daily_Gift", "Item_Package_Daily_Gift", 9);
    Mailbox().OnOpenUI();
  };
  openWithGift();
  Claim(1);
  EXPECT_FALSE(notice.IsActive()) << "the advertisement is still in the mailbox";
  RunData<GetDataRealTime>().IsAddPass = true;  // with the ad pass, no advertisement has to be watched
  Mailbox().Slots()[0].ButtonUIDic[PostBoxListSlotUIEntity::ButtonEnum::Button_Ad].Click();
  EXPECT_TRUE(notice.IsActive());
  openWithGift();
  EXPECT_FALSE(notice.IsActive());
  Claim(0);
  EXPECT_TRUE(notice.IsActive());
}

TEST_F(Mail, ToAllPlayersShowsEachItemOnce) {
  Operator().SendMail(Server(), {{"English", "To all"}},
                      {{std::string(kMoney), 70}, {"Item_Ruby", 2}, {std::string(kMoney), 30}});
  game->Run(70);
  Mailbox().OnOpenUI();
  PostBoxListSlotUIEntity& mail = Mailbox().Slots()[Mailbox().Slots().Count() - 1];
  EXPECT_EQ(mail.TextUIDic["Set_Subject"].Get(), "To all");
  EXPECT_EQ(mail.TextUIDic["Set_Item_Amount"].Get(), "100");
  EXPECT_EQ(mail.SlotContentUIDic["Slot_Content_Goods"].Children().size(), 1u) << "only the rubies";
}

TEST_F(Mail, ClaimingAllShowsWhatThePlayerGot) {
  ClearMails();
  PostboxLocalSystem::OnAddPrivateItemToPost("Hello", {{.ItemKey = "Item_Stage_Gold", .Amount = 40}});
  Mailbox().OnOpenUI();
  const SceneObject& shown = *Mailbox().Slots()[1].SlotContentUIDic["Slot_Content_Goods"].Children().front();
  const int64_t gold = Held("Item_Gold");
  Mailbox().OnAllClaim();
  const int64_t paid = Held("Item_Gold") - gold;
  EXPECT_GT(paid, 40) << "this item is worth more gold the further the player has come";
  const ToastGetItemPopupUIManager& reward = Screen<ToastGetItemPopupUIManager>();
  ASSERT_TRUE(reward.IsOpenUI());
  EXPECT_EQ(reward.Slots()[0].TextUIDic["Set_Item_Amount"].Get(), GetWord::ShortNumber(double(paid)));
  EXPECT_EQ(shown.Get<MessageThingSlotUIEntity>()->TextUIDic["Set_Amount"].Get(),
            GetWord::ShortNumber(double(paid)));
}

TEST_F(Mail, ClaimingAllLeavesOnlyAdvertisements) {
  ClearMails();
  const int64_t money = Held(kMoney);
  for (int i = 0; i < 2; ++i)
    PostboxLocalSystem::OnAddPackageItemToPost("Lang_Post_Daily_Gift", "Item_Package_Daily_Gift", 9);
  game->Run(1);
  EXPECT_TRUE(AlarmManager::GetInstance().NewIconAreaSys.IsOn(NewIconObjectEnum::MainIconPostBox));
  Mailbox().OnOpenUI();
  const size_t before = Mailbox().Slots().Count();
  Operator().SendMail(Server(), {{"English", "To all"}}, {{std::string(kMoney), 70}, {"Item_Ruby", 2}});
  game->Run(3);
  EXPECT_EQ(Mailbox().Slots().Count(), before) << "a new mail appears only when the mailbox is opened again";
  Mailbox().OnAllClaim();
  EXPECT_FALSE(Mailbox().IsOpenUI());
  EXPECT_EQ(Held(kMoney), money + 670);
  EXPECT_EQ(Held("Item_Ruby"), 2);

  Mailbox().OnOpenUI();
  EXPECT_EQ(Mailbox().Slots().Count(), 1u);
  Mailbox().OnAllClaim();
  EXPECT_TRUE(Mailbox().IsOpenUI()) << "claiming all must leave the advertisements";
}

}  // namespace
}  // namespace Tessera
