// Tests rules for all requests to the services: each gets one answer, never inside the call, and a failure
// isn't mistaken for missing data.

#include <thread>

#include "services/operator.h"
#include "services/services_fixture.h"

namespace Tessera {
namespace {

TEST_F(ServicesTest, AnswersOnceAfterTheCallOnTheMainThread) {
  auto options = Options("phone", "anna");
  options.usesWorker = true;
  OnlineServices services(options);
  int answers = 0;
  std::thread::id thread;
  services.playFab.GetTime([&](const Answer<DateTime>& answer) {
    ++answers;
    thread = std::this_thread::get_id();
    EXPECT_EQ(answer.value, now);
  });
  EXPECT_EQ(answers, 0);
  for (int i = 0; i < 12'000 && !answers; ++i) {
    std::this_thread::sleep_for(std::chrono::milliseconds(5));
    services.Update(0);
  }
  for (int i = 0; i < 20; ++i) services.Update(1);
  EXPECT_EQ(answers, 1);
  EXPECT_EQ(thread, std::this_thread::get_id());
}

TEST_F(ServicesTest, DistinguishesFailuresFromMissingData) {
  auto services = Start("phone");
  EXPECT_EQ(Get(*services, "PlayerData@1").error.Code, ServiceErrors::kNotAuthenticated);
  SignIn(*services);
  EXPECT_TRUE(Get(*services, "PlayerData@1").IsNoRecord());
  Put(*services, "PlayerData@1", "saved");

  ServiceOperator operators(StoreFile());
  operators.SetTrouble("GetUserData", SimulatedFault::Fail);
  EXPECT_TRUE(Get(*services, "PlayerData@1").IsFailed());
  operators.ClearTroubles();
  EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "saved");
}

TEST_F(ServicesTest, SlowRequestsAreAnsweredLateOrTimeOut) {
  bool isAwaited = false;
  OnlineServicesOptions options = Options("phone", "anna");
  options.isAwaited = [&isAwaited] { return isAwaited; };
  auto services = std::make_unique<OnlineServices>(options);
  ServiceOperator operators(StoreFile());
  const struct {
    double delay;
    int frames;  // until the answer; each frame lasts a second
    bool isDone, isScreenWaiting = false;
  } cases[] = {{0, 1, true}, {3, 3, true}, {12, 12, true}, {60, 15, false}, {12, 8, false, true}};
  for (const auto& [delay, frames, isDone, isScreenWaiting] : cases) {
    isAwaited = isScreenWaiting;
    operators.SetTrouble("GetTime", SimulatedFault::None, delay);
    int frame = 0, answeredAt = 0, answers = 0;
    services->playFab.GetTime([&](const Answer<DateTime>& answer) {
      answeredAt = frame;
      ++answers;
      EXPECT_EQ(answer.IsDone(), isDone);
    });
    for (frame = 1; frame < 100; ++frame) services->Update(1);
    EXPECT_EQ(answeredAt, frames);
    EXPECT_EQ(answers, 1);
  }
}

TEST_F(ServicesTest, ASaveSentJustBeforeTheGameEndsIsStored) {
  auto options = Options("phone", "anna");
  options.usesWorker = true;
  auto services = std::make_unique<OnlineServices>(options);
  services.reset();

  services = Start("phone");
  SignIn(*services);
  UpdateUserDataRequest request;
  request.Data["PlayerData@1"] = "last words";
  services->playFab.UpdateUserData(request);
  services = Start("phone");
  SignIn(*services);
  EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "last words");
}

TEST_F(ServicesTest, TheGameWaitsOnlyOnceForALockedStoreWhenItEnds) {
  SignIn(*Start("phone"));  // creates the store
  Database holder(StoreFile());
  const Transaction held(holder);
  auto options = Options("phone", "anna");
  options.usesWorker = true;
  options.longestLock = .5;
  auto services = std::make_unique<OnlineServices>(options);
  for (int request = 0; request < 20; ++request) services->playFab.GetTime({});
  const auto start = std::chrono::steady_clock::now();
  services.reset();
  EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(3));
}

TEST_F(ServicesTest, AnExceptionInACallbackDoesNotAffectOtherCallbacks) {
  auto services = Start("phone");
  bool isAnswered = false;
  services->playFab.GetTime([](const Answer<DateTime>&) { throw std::runtime_error("fault"); });
  services->playFab.GetTime([&](const Answer<DateTime>&) { isAnswered = true; });
  services->Update(.1);
  EXPECT_TRUE(isAnswered);
}

}  // namespace
}  // namespace Tessera
