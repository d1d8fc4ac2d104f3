#include "game/moments.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/documents/title_records.h"
#include "account/reports/analytics.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/title/server_notice.h"
#include "battle/camera.h"
#include "battle/effects/effect_manager.h"
#include "battle/stage/event_item_drops.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_looks.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "companions/fairies/fairy_world.h"
#include "companions/partners/partner_draws.h"
#include "companions/pets/pet_world.h"
#include "contents/content_records.h"
#include "contents/daily_resets.h"
#include "contents/tower/tower_rules.h"
#include "contents/wheel/wheel_rules.h"
#include "core/events/moments.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/run_data.h"
#include "events/attendance/month_attendance_screen.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/exchange/exchange_rules.h"
#include "events/hot_time.h"
#include "game/day_change.h"
#include "game/pause.h"
#include "game/screen_table.h"
#include "game/timer_manager.h"
#include "items/ad_pass.h"
#include "items/popups/item_log.h"
#include "items/summon/draw_counts.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/settings/screen_options.h"
#include "mainscreen/top_info.h"
#include "quests/daily_quests.h"
#include "quests/growth_alarms.h"
#include "quests/guide/guide_bar.h"
#include "quests/padlocks.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/offers/target_offer_strip.h"
#include "shop/passes/game_passes.h"
#include "shop/purchases/purchase_process.h"
#include "shop/purchases/purchase_records.h"
#include "skills/active_skill_bar.h"
#include "skills/auto_skill_choice.h"
#include "skills/skill_casting.h"
#include "social/helpers/helper_summon.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/server_mail.h"
#include "social/mail/table_mails.h"
#include "social/ranking/boards.h"
#include "social/ranking/ranking_reports.h"
#include "social/ranking/tier_rewards.h"
#include "social/snapshots/battle_snapshots.h"
#include "stats/buff_screens.h"
#include "stats/buffs.h"
#include "stats/hidden_gift.h"
#include "stats/stat_manager.h"
#include "stats/stat_sources.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

void CountLevel() {
  QuestTracker::Set(QuestConditionTargetEnum::Current_Level, GetData::PlayerTitleData()->Level,
                    QuestAddType::Current);
}

void GreetPlayer() {
  if (!FirstUserSystem::IsFirstUser()) return LogOnUserSystem::OnSetLogOnUserData();
  FirstUserSystem::OnSetFirstUserData();
  CountLevel();
  FirstUserSystem::OnGiftStarterToPost();
  NewDateStartSystem::SetDailyGiftItemList();
  RefillDungeonEntries();
  ServerOnlineBattleDataSaveSystem::OnWaitSave(10);
}

void CelebrateLevel() {
  if (const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt)
    EffectObjectOnlyOnePlaySystem::OnAttachAndEffectPlay("Level_Up", *hero->ObjectEnt, false);
}

void CountStage() {
  QuestTracker::Set(QuestConditionTargetEnum::Stage_Clear_Index_No,
                    GetData::PlayerMainStageData()->StageLevel, QuestAddType::Current);
}

// Opens the monthly calendar once the calendar of the daily gifts is closed.
Routine ShowMonthAttendance() {
  co_await Until([] { return !Screen<RotationAttendanceUIManager>().IsOpenUI(); });
  Opens<AttendanceUIManager>();
}

void OpenMonthAttendance() {
  StartRoutine(ShowMonthAttendance(), Screen<AttendanceUIManager>());
}

bool IsMainStage() {
  return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld;
}

// clang-format off
constexpr MomentRow kMoments[] = {
    {Moment::PlayPrepares, "hero", PlayerSpawnSystem::OnSpawn},
    {Moment::PlayPrepares, "skins", PlayerSkinEquipSystem::OnStartFirstSkinSetting},
    {Moment::PlayPrepares, "fairies", PetFairySpawnSystem::OnFirstPetSettingStart},
    {Moment::PlayPrepares, "pets", PetSpawnSystem::OnFirstPetSettingStart},
    {Moment::PlayPrepares, "saves", [] { SaveLoadManager::GetInstance().ClientSaveSys.OnInitScene(); }},
    {Moment::PlayPrepares, "advertisement pass", ItemAdPassSystem::OnStartAdPassCheckAndSetRealtimeData},
    {Moment::PlayPrepares, "strength", RenewAllStats},
    {Moment::PlayPrepares, "device clock", TimerSettingSystem::OnFirstLocalTimeSet},

    {Moment::PlayStarts, "mails", PostboxLocalSystem::OnInitScene},
    {Moment::PlayStarts, "early days of packages", PurchaseMonthlyNotClaimProcessSystem::OnTakeBackEarlyDays},
    {Moment::PlayStarts, "red dots", AlarmStartSystem::OnStartAlarm},
    {Moment::PlayStarts, "ticker", [] { TimerManager::GetInstance().TimerSys.OnTimerStart(); }},
    {Moment::PlayStarts, "attendance", Opens<RotationAttendanceUIManager>},
    {Moment::PlayStarts, "month attendance", OpenMonthAttendance},
    {Moment::PlayStarts, "greeting", GreetPlayer},
    {Moment::PlayStarts, "own place", [] { if (GetData::PlayerMainStageData()->StageLevel > 1) StageMyRankingLoadSystem.OnLoadWait(); }},
    {Moment::PlayStarts, "place of the day", [] { if (GetData::Player()->PlayDays > 1) LoadTodaysRank(); }},
    {Moment::PlayStarts, "camera", CameraSystem::OnDefaultSetTargetToPlayer},
    {Moment::PlayStarts, "skill slots", SkillActiveSlotSystem::ActiveSkillPlayListFirstInit},
    {Moment::PlayStarts, "automatic saves", [] { SaveLoadManager::GetInstance().ClientAutoSaveSys.OnAutoSaveStart(); }},
    {Moment::PlayStarts, "claimed mails", PostboxPushSystem::OnOverSizeClearPushClaimList},
    {Moment::PlayStarts, "sent mails", PostboxPushSystem::OnLoadPushToLocalPostbox},
    {Moment::PlayStarts, "gathered strength", [] { StatManager::GetInstance().WaitBattleDataSys.OnStartWaitStack(); }},
    {Moment::PlayStarts, "sound", [] { SoundManager::GetInstance().VolumeSys.OnFirstStartSoundVolumeSet(); }},
    {Moment::PlayStarts, "mail listener", FirestorePostboxSystem::OnSetListen},
    {Moment::PlayStarts, "calls for help", HelperRecordSystem::OnCheckPointChargeAndSetDateTime},
    {Moment::PlayStarts, "screen settings", GameSettingScreenSystem::OnCheckStartScreen},
    {Moment::PlayStarts, "automatic skills", AutoSkillUseClientSaveLoadSystem::OnFirstSetAutoSkillUse},
    {Moment::PlayStarts, "spins", SpinKingPointChargeCheckSetSystem::OnCheckAndSetPointAndSetLastChargeDateTime},
    {Moment::PlayStarts, "padlocks", Padlocks::Refresh},
    {Moment::PlayStarts, "menu", Opens<GlobalMenuUIManager>},
    {Moment::PlayStarts, "player card", Opens<TopInfoUIManager>},
    {Moment::PlayStarts, "stage", Opens<StageInfoUIManager>},
    {Moment::PlayStarts, "item log", Opens<GetItemListUIManager>},
    {Moment::PlayStarts, "icons", Opens<MainIconUIManager>},
    {Moment::PlayStarts, "purse", Opens<GoodsUIManager>},
    {Moment::PlayStarts, "skill bar", Opens<ActiveSkillUIManager>},
    {Moment::PlayStarts, "guide", Opens<GuideQuestUIManager>},
    {Moment::PlayStarts, "buffs", Opens<BuffMiniInventoryUIManager>},
    {Moment::PlayStarts, "quick loot", Opens<QuickIdleRewardUIManager>},
    {Moment::PlayStarts, "offers", Opens<ShopTargetMainGuideUIManager>},

    {Moment::PlayRuns, "joystick", [] { Screen<JoystickSystem>().OnJoystickOpen(); }},
    {Moment::PlayRuns, "cool-downs", SkillCoolTimeSystem::OnFirstStart},
    {Moment::PlayRuns, "quests", [] { QuestTracker::Set(QuestConditionTargetEnum::Game_Online_Count, 1, QuestAddType::Current); }},
    {Moment::PlayRuns, "hot time", StatHotTimeSystem::OnCheckSetHotTimeSTO},
    {Moment::PlayRuns, "first stage", [] { StageStartSystem::OnStart(StageEnum::MainWorld); }},
    {Moment::PlayRuns, "progress on screens", [] { StartRoutine(ShowProgressOnOpenScreens(), UIManager::GetInstance().Object()); }},
    {Moment::PlayRuns, "live notice", ServerNoticeSystem::OnStartListener},
    {Moment::PlayRuns, "past purchases", PurchaseListClearSystem::OnFirstClear},
    {Moment::PlayRuns, "store", PurchaseProcessSystem::OnStart},
    {Moment::PlayRuns, "private mails", ServerPrivatePostboxSystem::OnStartRead},
    {Moment::PlayRuns, "break-through", StageBreakThroughSystem::OnFirstSet},
    {Moment::PlayRuns, "exchanges of old", ExchangeRecordClearSystem::OnCheckRemoveKeyToClearExchangeDic},

    {Moment::LevelUp, "skill bar", [] { Screen<ActiveSkillUIManager>().OnRefreshUI(); }},
    {Moment::LevelUp, "celebration", CelebrateLevel},
    {Moment::LevelUp, "event log", [] { ServerManager::GetInstance().EventLogSys.OnLevelUpLog(); }},
    {Moment::LevelUp, "strength", StatDataSystem::SetAddPlayerDefaultStat},
    {Moment::LevelUp, "quests", CountLevel},
    {Moment::LevelUp, "passes", NewPassCheckSystem::OnCheckNewPass},
    {Moment::LevelUp, "ranking", RankingLevelSaveSystem::OnSaveWait},
    {Moment::LevelUp, "analytics", ServerFirebaseEventLogSystem::OnLevelUp},

    {Moment::FirstClear, "unlocks", OpenMainStageLevelCheckSystem::OnCheckStart},
    {Moment::FirstClear, "padlocks", Padlocks::Refresh},
    {Moment::FirstClear, "ranking", StageMyRankingSaveSystem::OnSaveWait},
    {Moment::FirstClear, "quests", CountStage},
    {Moment::FirstClear, "passes", NewStagePassCheckUISystem::OnCheckNewPass},
    {Moment::FirstClear, "analytics", ServerFirebaseEventLogSystem::OnStageLevelUp},

    {Moment::NewDay, "quests", ResetDailyQuests},
    {Moment::NewDay, "buffs", ResetDailyBuffs},
    {Moment::NewDay, "draws", ResetDailyDraws},
    {Moment::NewDay, "daily gifts", NewDateStartSystem::SetDailyGiftItemList},
    {Moment::NewDay, "place on the board", LoadTodaysRank},
    {Moment::NewDay, "quick loot", StageQuickIdleRewardSystem::OnNewDay},
    {Moment::NewDay, "dungeons", RefillDungeonEntries},
    {Moment::NewDay, "partners", ResetDailySummons},
    {Moment::NewDay, "general boss", ResetGeneralBoss},
    {Moment::NewDay, "past purchases", PurchaseListClearSystem::OnFirstClear},
    {Moment::NewDay, "what pays by itself", StopAutoRepeats},
    {Moment::NewDay, "attendance", Opens<RotationAttendanceUIManager>},
    {Moment::NewDay, "month attendance", OpenMonthAttendance},
    {Moment::NewDay, "open screens", ShowNewDayOnOpenScreens},

    {Moment::StageChange, "hidden gift", [] { if (IsMainStage()) BuffHiddenStartSystem::OnStartSpawnCountDown(); }},
    {Moment::StageChange, "event items", [] { if (IsMainStage()) StageEventItemDropSystem::OnSetStageDropEventItemList(); }},
    {Moment::StageChange, "climbing by itself", InfiniteTowerAutoPlaySystem::OnStopOutside},
};
// clang-format on

}  // namespace

void SetGameMoments() {
  SetMoments(kMoments);
}

}  // namespace Tessera
