#include <functional>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "battle/stage/stage_start.h"
#include "contents/content_records.h"
#include "contents/content_stage_fixture.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/general_boss/general_boss_rules.h"
#include "contents/wheel/wheel_rules.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/events/update_manager.h"
#include "events/attendance/attendance_pass.h"
#include "events/event_records.h"
#include "events/novice/novice_rules.h"

namespace Tessera {
namespace {

using SuddenEnd = ContentStageTest;

// Ending the game must neither cost the player a reward nor give back an entry that was used up.
// Some cases need what the previous one has saved.
TEST_F(SuddenEnd, KeepsWhatWasWonOrUsedUpASecondBefore) {
  static constexpr std::string_view kMine = "Content_Dungeon_Mithril", kPass = "Attendance_Pass_2026_03";
  const auto saved = []() -> ContentPlayData& { return *GetData::PlayerContentData(); };
  const auto events = []() -> EventData& { return *GetData::PlayerEventData(); };
  const auto hitAndLeave = [] {
    Stage().HitDamage = 5e20;
    UpdateManager::GetInstance().StageExitEvent.OnStartAndClear();
  };
  const struct {
    const char* name;
    StageEnum stage;  // None outside fights
    std::function<void()> act;
    std::function<double()> record;
  } cases[] = {
      {"floor of the tower", StageEnum::InfiniteTower, KillAll,
       [&] { return saved().InfiniteTowerLastClearFloor; }},
      {"damage to the general boss", StageEnum::GeneralBoss, hitAndLeave,
       [&] { return saved().GeneralBossRecordUseData->MyBestRecord; }},
      {"reward for that damage", StageEnum::None, ContentGeneralBossSystem::OnClaimNextStep,
       [&] { return saved().GeneralBossRecordUseData->LastClearStepLevel; }},
      {"damage to the world boss", StageEnum::WorldBoss, hitAndLeave,
       [&] { return saved().WorldBossLocalRecordUseData->BestDamage; }},
      {"entry to a dungeon", StageEnum::None, [] { DungeonTicketSystem::OnUseTicketPerCount(kMine, 1); },
       [] { return double(DungeonRecordSystem::GetDungeonPlayData(kMine).DailyChargePoint); }},
      {"turn of the wheel", StageEnum::None, StartTurn, SpinKingRecordSystem::GetCurrentPoint},
      {"daily gift", StageEnum::None,
       [] { Screen<RotationAttendanceUIManager>().ButtonUIDic["Accept_Button"].Click(); },
       [&] { return events().RotationAttendanceLastClaimDay; }},
      {"visit for the pass", StageEnum::None, AttendancePassRecordSystem::OnSetNewDayAttendance,
       [&] { return double(events().AttendancePassClaimList.size()); }},
      {"gift of the pass", StageEnum::None, [] { AttendancePassRecordSystem::OnClaim(kPass, 1); },
       [] { return AttendancePassCheckSystem::IsFreeClaimed(kPass, 1); }},
      {"mission for a new player", StageEnum::None,
       [] {
         GetData::PlayerTitleData()->Level = 40;
         EventNoviceRecordSystem::OnClaim("Novice_Level_02");
       },
       [&] { return double(events().EventNoviceClaimList.size()); }}};
  for (const auto& [name, stage, act, record] : cases) {
    SCOPED_TRACE(name);
    StageStartSystem::OnStart(stage);
    if (stage == StageEnum::None) {
      game->Run(2);
    } else {
      ASSERT_TRUE(RunUntilRound(1));
    }
    SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
    game->Run(1.2);  // the next regular save is almost ten seconds away
    const double before = record();
    act();
    game->Run(1.2);
    const double after = record();
    EXPECT_NE(after, before);
    Restart(kContentFolder, "device", 0);
    SetUp();
    EXPECT_EQ(record(), after);
  }
}

}  // namespace
}  // namespace Tessera
