// Base of the tests for the clients of the online services. The clients have a store of their own and a clock
// that the test sets.
#pragma once

#include <gtest/gtest.h>

#include <filesystem>
#include <memory>
#include <string>

#include "services/online_services.h"

namespace Tessera {

class ServicesTest : public testing::Test {
 protected:
  ServicesTest() {
    const std::string name = testing::UnitTest::GetInstance()->current_test_info()->name();
    folder_ = std::filesystem::temp_directory_path() / ("larkspire-" + name + "-" + std::to_string(getpid()));
    std::filesystem::remove_all(folder_);
  }
  ~ServicesTest() override { std::filesystem::remove_all(folder_); }

  std::filesystem::path StoreFile() const { return folder_ / "services.db"; }
  OnlineServicesOptions Options(std::string device, std::string identity) {
    OnlineServicesOptions options;
    options.store = StoreFile();
    options.deviceId = std::move(device);
    options.identity = std::move(identity);
    options.products = {{"gem_small", 120, "USD", "$1.20"}};
    options.usesWorker = false;
    options.clock = [this] { return now; };
    return options;
  }
  std::unique_ptr<OnlineServices> Start(const std::string& device, const std::string& identity = "anna") {
    return std::make_unique<OnlineServices>(Options(device, identity));
  }

  // Waits for the answer to a request. `ask` must send the request with the callback that it gets.
  template <class T, class Ask>
  static Answer<T> Wait(OnlineServices& services, Ask ask) {
    Answer<T> result;
    int answers = 0;
    ask([&](const Answer<T>& answer) {
      result = answer;
      ++answers;
    });
    EXPECT_EQ(answers, 0) << "the callback ran before the request returned";
    for (int frame = 0; frame < 400 && !answers; ++frame) services.Update(.05);
    EXPECT_EQ(answers, 1);
    return result;
  }

  static LoginResult SignIn(OnlineServices& services, AuthProvider provider = AuthProvider::PlayGames) {
    const auto credential = Wait<AuthCredential>(
        services, [&](auto done) { services.auth.AuthenticateLocalPlayer(provider, done); });
    const auto user = Wait<std::string>(
        services, [&](auto done) { services.auth.SignInWithCredential(credential.value, done); });
    return Login(services, user.value).value;
  }
  static Answer<LoginResult> Login(OnlineServices& services, const std::string& user) {
    return Wait<LoginResult>(services, [&](auto done) {
      services.playFab.LoginWithCustomID({user, true, true}, done);
    });
  }
  static Answer<Accepted> Put(OnlineServices& services, const std::string& key, const std::string& value,
                              UserDataPermission permission = UserDataPermission::Private) {
    UpdateUserDataRequest request;
    request.Data[key] = value;
    request.Permission = permission;
    return Wait<Accepted>(services, [&](auto done) { services.playFab.UpdateUserData(request, done); });
  }
  using UserData = OrderedMap<std::string, UserDataRecord>;
  static Answer<UserData> Get(OnlineServices& services, const std::string& key,
                              const std::string& owner = {}) {
    return Wait<UserData>(services, [&](auto done) { services.playFab.GetUserData({{key}, owner}, done); });
  }

  DateTime now = DateTime::Utc({2026, 3, 4, 12});  // a Wednesday

 private:
  std::filesystem::path folder_;
};

}  // namespace Tessera
