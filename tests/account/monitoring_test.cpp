// Tests the monitor, the tool with which developers read and change saved documents.
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "core/managers/data_manager.h"
#include "engine/files.h"
#include "game/game_fixture.h"
#include "monitor/monitoring_manager.h"
#include "stats/formulas/growth_formulas.h"

namespace Tessera {
namespace {

class Monitoring : public GameTest {
 protected:
  void Play() {
    Restart();
    ASSERT_TRUE(game->StartToPlay());
    Run(30);
  }
  void Run(double seconds) {
    game->Run(seconds);
    SaveLoadManager::GetInstance().Documents().Finish();
  }
  std::filesystem::path File() const {
    return folder_ / "device/documents" /
           ("PlayerData@" + std::to_string(DataManager::GetInstance().UseServerNo));
  }
  static std::string ReplaceText(std::string json, const std::string& old, const std::string& now) {
    return json.replace(json.find(old), old.size(), now);
  }
};

TEST_F(Monitoring, TheNextStartLoadsChangesThatWereWrittenWhileTheGameRan) {
  Play();
  const std::string before = MonitoringManager::Read(File());
  Run(60);  // meanwhile the game saves newer versions than the one that was read
  MonitoringManager::Write(File(), ReplaceText(before, "\"Level\": 1,", "\"Level\": 77,"));
  Run(60);
  Play();
  EXPECT_EQ(GetData::PlayerTitleData()->Level, 77);
}

TEST_F(Monitoring, InvalidDocumentsAreRejectedAndChangeNothing) {
  Play();
  const std::string json = MonitoringManager::Read(File()), saved = *ReadFile(File());
  const std::string account = MonitoringManager::Read(File().parent_path() / "UserInfoData");
  for (const std::string& text :
       {std::string(), std::string("{}"), std::string("[]"), json.substr(0, json.size() / 2), account,
        ReplaceText(json, "\"Level\": 1,", "\"Level\": \"77\","),
        ReplaceText(json, "\"Level\": 1,", "\"Levl\": 77,"), ReplaceText(json, "\"Level\": 1,", "")})
    EXPECT_THROW(MonitoringManager::Write(File(), text), std::runtime_error) << text.substr(0, 80);
  EXPECT_EQ(ReadFile(File()), saved);
}

TEST_F(Monitoring, AFailedWriteDoesNotStopTheGame) {
  Play();
  const std::filesystem::path obstacle = File().string() + ".next.new";
  std::filesystem::create_directory(obstacle);
  EXPECT_THROW(MonitoringManager::Write(File(), MonitoringManager::Read(File())), std::runtime_error);
  std::filesystem::remove(obstacle);
  Run(60);
  EXPECT_FALSE(SaveLoadManager::GetInstance().IsSuperseded);
}

TEST_F(Monitoring, CalculatesTheSameUpgradePriceAsTheGame) {
  Play();
  EXPECT_EQ(
      MonitoringManager::GetNeedGold(AbilitySTO::GetInstance(), 5),
      Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount("Ability_Gold_AttackStat", 5));
}

}  // namespace
}  // namespace Tessera
