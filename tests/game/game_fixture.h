// A whole game in a folder of its own, without a window and with simulated clocks.
#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "game/start/game_session.h"
#include "places.h"
#include "services/operator.h"
#include "social/ranking/boards.h"

namespace Tessera {

class GameTest : public testing::Test {
 protected:
  GameTest() {
    const std::string name = testing::UnitTest::GetInstance()->current_test_info()->name();
    folder_ = std::filesystem::temp_directory_path() / ("larkspire-" + name + "-" + std::to_string(getpid()));
    std::filesystem::remove_all(folder_);
    Restart();
  }
  ~GameTest() override {
    AskPlayer::SetAsker({});
    game.reset();
    std::filesystem::remove_all(folder_);
  }

  // Restarts the game, by default a day after its last start. Each device has its own storage.
  void Restart(const std::filesystem::path& content = kContentFolder, const std::string& device = "device",
               double daysLater = 1) {
    game.reset();
    now_ = now_.AddDays(daysLater);
    game.emplace(GameOptions{.content = content,
                             .storage = folder_ / device,
                             .services = folder_ / "services.db",
                             .identity = identity,
                             .market = market,
                             .isSimulatedPlayer = true,
                             .simulatedFrom = now_});
    AskPlayer::SetAsker([this](const AskPlayer::Question& question, const auto& answer) {
      ++questions;
      lastQuestion = question.text.words;
      answer(--refusals < 0);
    });
  }
  void SetTrouble(const std::string& request, SimulatedFault trouble, double delaySeconds = 0) {
    ServiceOperator(folder_ / "services.db").SetTrouble(request, trouble, delaySeconds);
  }
  void ClearTroubles() { ServiceOperator(folder_ / "services.db").ClearTroubles(); }
  // Returns the player's score on the server, or 0 if he isn't on the board.
  int ServerScore(LeaderboardEnum board) {
    const MyRankingLoad load(board);
    load.OnLoadWait();
    EXPECT_TRUE(game->RunUntil([&] { return load.IsLoadComplete(); }, 20));
    return RankingMyRankingRecordSystem::GetMyRankingData(board).Point;
  }

  template <class T>
  static bool IsOpen() {
    return Screen<T>().IsOpenUI();
  }
  // Closes all windows that the back key can close.
  static void CloseAll() {
    auto& open = UIManager::GetInstance().AndroidBackButtonCloseSys;
    for (int i = 0; i < 20 && open.IsHaveStack(); ++i) open.OnUseStack();
  }

  std::optional<GameSession> game;
  std::string identity = "player";  // person who uses the device
  BuildMarketEnum market = BuildMarketEnum::GooglePlayStore;
  int questions = 0;  // how many were asked so far
  int refusals = 0;   // how many of the next questions are answered with no
  std::string lastQuestion;
  std::filesystem::path folder_;

 private:
  DateTime now_ = DateTime::Utc({2026, 3, 4, 23, 55});
};

}  // namespace Tessera
