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
#include "items/summon/draw_end.h"

namespace Tessera {

namespace {

struct PlayersReturn {
  RoutineHandle routine;
  bool isUnsure = false;  // whether the account is still played here
};

void PayAbsence() {
  IdleRewardSystem::OnStartCheck();
  IdleRewardSystem::OnPlay();
}

Routine ComeBack() {
  // Whatever was saved before that would part this device's progress from the one that has gone on elsewhere.
  RunData<PlayersReturn>().isUnsure = true;
  co_await Ended(StartRoutine(UserManager::GetInstance().DuplicateSys.CheckStillPlayedHere()));
  RunData<PlayersReturn>().isUnsure = false;
  if (SaveLoadManager::GetInstance().IsSuperseded) co_return;
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnAutoSaveStart();
  TimerManager& timers = TimerManager::GetInstance();
  timers.TimerSys.OnTimerStart();
  // Until the time is known, the ticker moves the server's clock on from where it stood, and the time of the
  // last play with it. So what is paid then is the absence alone, however long the fight has gone on.
  ServerServerTimeSystem& time = ServerManager::GetInstance().ServerTimeSys;
  time.OnSetServerTime(PayAbsence);  // also when the answer comes only after the next pause
  co_await Until([&time] { return time.IsComplete; });  // if that one fails, the ticker asks again
  TimerSettingSystem::OnFirstLocalTimeSet();  // else the clocks seem to differ until the ticker's next pass
  PayAbsence();
  timers.NewDayCheckSys.OnCheckNewDay();  // the ticker looks only once a minute
}

}  // namespace

void EndWhatGoesOn() {
  DrawEnd::OnStopAny();
  Screen<RouletteUIManager>().OnSetAutoContinue(false);
  Screen<ConsumeItemPopupUIManager>().SetNone();
}

void AppPauseSystem::OnApplicationPause(bool isPaused) {
  if (!DataManager::GetInstance().IsPlaySceneLoadDone) return;
  SaveLoadManager& saver = SaveLoadManager::GetInstance();
  RoutineHandle& comingBack = RunData<PlayersReturn>().routine;
  if (isPaused) {
    comingBack.Stop();
    EndWhatGoesOn();  // draws save each time, also before a return knows where the account is played
    if (RunData<PlayersReturn>().isUnsure) return;  // after a mere glance: all was saved by the last pause
    TimerManager::GetInstance().TimerSys.OnTimerStop();
    saver.ClientAutoSaveSys.OnStopAutoSave();
    ItemDropMonoUpdateSystem::OnGetAll();
    saver.ClientAutoSaveSys.OnManualSave();
    // The system may end the game without another word, and the player go on elsewhere.
    saver.ServerPlayerDataSaveSys.Save("QuickOutSave");
  } else {
    RestartRoutine(comingBack, ComeBack());
  }
}

}  // namespace Tessera
