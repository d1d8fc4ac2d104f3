#include "core/start/play_scene.h"

#include "account/auto_skill_choice.h"
#include "account/day_change.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/title/server_notice.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_manager.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_looks.h"
#include "battle/units/unit_spawn.h"
#include "companions/pet_fairy_manager.h"
#include "contents/content_manager.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data.h"
#include "core/managers/system_manager.h"
#include "core/screens/item_log.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/time/timer_manager.h"
#include "events/event_screens.h"
#include "items/ad_pass.h"
#include "items/item_manager.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_screens.h"
#include "mainscreen/screen_options.h"
#include "quests/alarm_manager.h"
#include "quests/quest_screens.h"
#include "quests/quest_tracker.h"
#include "shop/shop_screens.h"
#include "skills/skill_casting.h"
#include "skills/skill_manager.h"
#include "skills/skill_screens.h"
#include "social/helper_manager.h"
#include "social/mailbox.h"
#include "social/ranking_manager.h"
#include "stats/buff_manager.h"
#include "stats/formulas/stage_rewards.h"
#include "stats/player_battle_data.h"
#include "stats/stat_manager.h"
#include "stats/stat_screens.h"

namespace Tessera {

namespace {

constexpr double kLongestAnswer = 20;

// Nothing that counts by time begins without the server's clock.
Routine FetchServerTime() {
  ServerServerTimeSystem& time = ServerManager::GetInstance().ServerTimeSys;
  while (true) {
    time.OnSetServerTime();
    co_await UntilOrTimeout([&] { return time.IsComplete || time.IsFailed; }, kLongestAnswer);
    if (DataManager::GetInstance().IsSetServerDateTime || !co_await RetryOrQuit()) co_return;
  }
}

// All sources at once; later changes are gathered.
void SumUpStrength() {
  StatManager& stats = StatManager::GetInstance();
  stats.OnSetPlayerDefaultStat();
  stats.OnSetAbilityStat();
  stats.OnSetPassiveSkillStat();
  stats.OnSetEquipStat();
  stats.OnSetArtifactStat();
  stats.OnSetCollectionStat();
  stats.OnSetSkinStat();
  stats.OnSetPEtFairyStat();
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
}

void GreetPlayer() {
  if (!FirstUserSystem::IsFirstUser()) return LogOnUserSystem::OnSetLogOnUserData();
  FirstUserSystem::OnSetFirstUserData();
  FirstUserSystem::OnGiftStarterToPost();
  NewDateStartSystem::SetDailyGiftItemList();
}

}  // namespace

void PlayScene::OnStart() {
  StartRoutine(Run(), *this);
}

Routine PlayScene::Run() {
  DataManager& data = DataManager::GetInstance();
  SystemManager& system = SystemManager::GetInstance();
  UpdateManager& events = UpdateManager::GetInstance();

  PlayerSpawnSystem::OnSpawn();
  PlayerSkinEquipSystem::OnStartFirstSkinSetting();
  PetFairySpawnSystem::OnFirstPetSettingStart();
  system.OnInitScene();
  ItemAdPassSystem::OnStartAdPassCheckAndSetRealtimeData();
  SumUpStrength();
  events.WaitBattleDataSys.SetWaitBattleDataAndPower(true);
  TimerSettingSystem::OnFirstLocalTimeSet();
  StartRoutine(FetchServerTime(), *this);
  co_await Until([&] { return data.IsSetServerDateTime; });

  BuffManager::GetInstance().OnBuffEffectStart();

  // The reward for the time away is measured before the ticker moves the time of the last play.
  IdleRewardSystem& idleReward = ItemManager::GetInstance().IdleRewardSys;
  idleReward.OnStartCheck();
  co_await Until([&] { return idleReward.IsCheckComplete; });

  AlarmStartSystem::OnStartAlarm();
  TimerManager::GetInstance().TimerSys.OnTimerStart();
  OpenOrLeaveOut(*UIManager::GetInstance().RotationAttendanceUIMgr);
  GreetPlayer();
  if (GetData::PlayerMainStageData()->StageLevel > 1) StageMyRankingLoadSystem::OnLoadWait();
  SkillActiveSlotSystem::ActiveSkillPlayListFirstInit();
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnAutoSaveStart();
  PostboxPushSystem::OnOverSizeClearPushClaimList();
  PostboxPushSystem::OnLoadPushToLocalPostbox();
  events.WaitBattleDataSys.OnStartWaitStack();
  SoundManager::GetInstance().VolumeSys.OnFirstStartSoundVolumeSet();
  FirestorePostboxSystem::OnSetListen();
  HelperRecordSystem::OnCheckPointChargeAndSetDateTime();
  GameSettingScreenSystem::OnCheckStartScreen();
  AutoSkillUseClientSaveLoadSystem::OnFirstSetAutoSkillUse();
  SpinKingPointChargeCheckSetSystem::OnCheckAndSetPointAndSetLastChargeDateTime();
  SetUIOpen();
  data.IsPlaySceneLoadDone = true;
  co_await NextFrame();

  UIManager::GetInstance().JoystickSys->OnJoystickOpen();
  SkillCoolTimeSystem::OnFirstStart();
  QuestTracker::Set(QuestConditionTargetEnum::Game_Online_Count, 1, QeustAddType::Current);
  StageStartSystem::OnStart(StageEnum::MainWorld);
  ServerNoticeSystem::OnStartListener();
  ServerPrivatePostboxSystem::OnStartRead();
  StageBreakThroughSystem::OnFirstSet();
}

void PlayScene::SetUIOpen() {
  UIManager& screens = UIManager::GetInstance();
  OpenOrLeaveOut(*screens.GlobalMenuUIMgr);
  OpenOrLeaveOut(*screens.TopInfoUIMgr);
  OpenOrLeaveOut(*screens.StageInfoUIMgr);
  OpenOrLeaveOut(*screens.GetItemListUIMgr);
  OpenOrLeaveOut(*screens.MainIconUIMgr);
  OpenOrLeaveOut(*screens.GoodsUIMgr);
  OpenOrLeaveOut(*screens.ActiveSkillUIMgr);
  OpenOrLeaveOut(*screens.GuideQuestUIMgr);
  OpenOrLeaveOut(*screens.BuffMiniInventoryUIMgr);
  OpenOrLeaveOut(*screens.QuickIdleRewardUIMgr);
  OpenOrLeaveOut(*screens.ShopTargetMainGuideUIMgr);
}

}  // namespace Tessera
