#include "game/start/play_scene.h"

#include "account/auto_skill_choice.h"
#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/title/server_notice.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/unit_looks.h"
#include "battle/units/unit_spawn.h"
#include "companions/pet_fairy_manager.h"
#include "contents/content_manager.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "events/event_screens.h"
#include "game/day_change.h"
#include "game/timer_manager.h"
#include "items/ad_pass.h"
#include "items/item_manager.h"
#include "items/popups/item_log.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/screen_options.h"
#include "mainscreen/stage_info.h"
#include "mainscreen/top_info.h"
#include "quests/alarm_manager.h"
#include "quests/quest_screens.h"
#include "quests/quest_tracker.h"
#include "shop/shop_screens.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_casting.h"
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

  PlayerSpawnSystem::OnSpawn();
  PlayerSkinEquipSystem::OnStartFirstSkinSetting();
  PetFairySpawnSystem::OnFirstPetSettingStart();
  SaveLoadManager::GetInstance().ClientSaveSys.OnInitScene();
  PostboxLocalSystem::OnInitScene();
  ItemAdPassSystem::OnStartAdPassCheckAndSetRealtimeData();
  SumUpStrength();
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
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
  OpenOrLeaveOut(Screen<RotationAttendanceUIManager>());
  GreetPlayer();
  if (GetData::PlayerMainStageData()->StageLevel > 1) StageMyRankingLoadSystem::OnLoadWait();
  SkillActiveSlotSystem::ActiveSkillPlayListFirstInit();
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnAutoSaveStart();
  PostboxPushSystem::OnOverSizeClearPushClaimList();
  PostboxPushSystem::OnLoadPushToLocalPostbox();
  StatManager::GetInstance().WaitBattleDataSys.OnStartWaitStack();
  SoundManager::GetInstance().VolumeSys.OnFirstStartSoundVolumeSet();
  FirestorePostboxSystem::OnSetListen();
  HelperRecordSystem::OnCheckPointChargeAndSetDateTime();
  GameSettingScreenSystem::OnCheckStartScreen();
  AutoSkillUseClientSaveLoadSystem::OnFirstSetAutoSkillUse();
  SpinKingPointChargeCheckSetSystem::OnCheckAndSetPointAndSetLastChargeDateTime();
  SetUIOpen();
  data.IsPlaySceneLoadDone = true;
  co_await NextFrame();

  Screen<JoystickSystem>().OnJoystickOpen();
  SkillCoolTimeSystem::OnFirstStart();
  QuestTracker::Set(QuestConditionTargetEnum::Game_Online_Count, 1, QeustAddType::Current);
  StageStartSystem::OnStart(StageEnum::MainWorld);
  ServerNoticeSystem::OnStartListener();
  ServerPrivatePostboxSystem::OnStartRead();
  StageBreakThroughSystem::OnFirstSet();
}

void PlayScene::SetUIOpen() {
  OpenOrLeaveOut(Screen<GlobalMenuUIManager>());
  OpenOrLeaveOut(Screen<TopInfoUIManager>());
  OpenOrLeaveOut(Screen<StageInfoUIManager>());
  OpenOrLeaveOut(Screen<GetItemListUIManager>());
  OpenOrLeaveOut(Screen<MainIconUIManager>());
  OpenOrLeaveOut(Screen<GoodsUIManager>());
  OpenOrLeaveOut(Screen<ActiveSkillUIManager>());
  OpenOrLeaveOut(Screen<GuideQuestUIManager>());
  OpenOrLeaveOut(Screen<BuffMiniInventoryUIManager>());
  OpenOrLeaveOut(Screen<QuickIdleRewardUIManager>());
  OpenOrLeaveOut(Screen<ShopTargetMainGuideUIManager>());
}

}  // namespace Tessera
