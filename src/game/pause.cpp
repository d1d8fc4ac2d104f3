#include "game/pause.h"

#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/title/server_time.h"
#include "account/user_manager.h"
#include "battle/drops/monster_drops.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "events/roulette/roulette_screen.h"
#include "game/timer_manager.h"
#include "items/idle_reward.h"
#include "items/popups/consume_item_popup.h"
#include "items/summon/draw_controls.h"

namespace Tessera {

namespace {

struct ReturnState {
  RoutineHandle routine;
  // True from the player's return until the game knows whether the account was continued on another device.
  bool isCheckPending = false;
};

void GrantOfflineRewards() {
  IdleRewardSystem::OnStartCheck();
  IdleRewardSystem::OnPlay();
}

Routine ResumePlay() {
  // Nothing may be saved before this check is done: if the account was continued on another device, the
  // progress on the two devices would diverge.
  RunData<ReturnState>().isCheckPending = true;
  co_await Ended(StartRoutine(UserManager::GetInstance().DuplicateSys.CheckStillPlayedHere()));
  RunData<ReturnState>().isCheckPending = false;
  if (SaveLoadManager::GetInstance().IsSuperseded) co_return;
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnAutoSaveStart();
  TimerManager& timers = TimerManager::GetInstance();
  timers.TimerSys.OnTimerStart();
  // Until the server's time is known, the ticker continues from the time before the pause and also advances
  // the time of the last play. So GrantOfflineRewards pays only for the absence, not for the play since.
  ServerServerTimeSystem& time = ServerManager::GetInstance().ServerTimeSys;
  time.OnSetServerTime(GrantOfflineRewards);            // pays even if the answer comes after the next pause
  co_await Until([&time] { return time.IsComplete; });  // if the request fails, the ticker repeats it
  // Otherwise the device's clock would seem to differ from the server's until the ticker's next pass.
  TimerSettingSystem::OnFirstLocalTimeSet();
  GrantOfflineRewards();
  timers.NewDayCheckSys.OnCheckNewDay();  // the ticker checks only once a minute
}

}  // namespace

void StopAutoRepeats() {
  DrawControls::OnStopAny();
  Screen<RouletteUIManager>().OnSetAutoContinue(false);
  Screen<ConsumeItemPopupUIManager>().SetNone();
}

void AppPauseSystem::OnApplicationPause(bool isPaused) {
  if (!DataManager::GetInstance().IsPlaySceneLoadDone) return;
  SaveLoadManager& saver = SaveLoadManager::GetInstance();
  RoutineHandle& comingBack = RunData<ReturnState>().routine;
  if (isPaused) {
    comingBack.Stop();
    // Automatic summons save the game, which isn't allowed while isCheckPending is set. So they stop first.
    StopAutoRepeats();
    if (RunData<ReturnState>().isCheckPending) return;  // the ticker and the auto-save are still stopped
    TimerManager::GetInstance().TimerSys.OnTimerStop();
    saver.ClientAutoSaveSys.OnStopAutoSave();
    ItemDropMonoUpdateSystem::OnGetAll();
    saver.ClientAutoSaveSys.OnManualSave();
    // The system may end the game without notice, and the player may continue on another device.
    saver.ServerPlayerDataSaveSys.Save("QuickOutSave");
  } else {
    RestartRoutine(comingBack, ResumePlay());
  }
}

}  // namespace Tessera
