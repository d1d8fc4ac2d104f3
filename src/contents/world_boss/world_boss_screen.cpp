#include "contents/world_boss/world_boss_screen.h"

#include <ranges>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/stage_start.h"
#include "contents/content_records.h"
#include "contents/world_boss/world_boss_day.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/encoding/packed_score.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"
#include "items/item_packs.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

constexpr LeaderboardEnum kBoard = LeaderboardEnum::WorldBoss;
constexpr size_t kLongestList = 20;
constexpr int kSecondsToCompare = 60;

using WindowEnum = WorldBossUIManager::WindowEnum;
using ButtonEnum = WorldBossUIManager::ButtonEnum;
using GetObjectEnum = WorldBossUIManager::GetObjectEnum;
const TabGroup<WindowEnum>::Row kTabs[] = {
    {ButtonEnum::Tab_Button_Challenge, WindowEnum::Window_Challenge, GetObjectEnum::Get_Tab_Challenge},
    {ButtonEnum::Tab_Button_Ranking, WindowEnum::Window_Ranking, GetObjectEnum::Get_Tab_Ranking},
    {ButtonEnum::Tab_Button_Reward, WindowEnum::Window_Reward, GetObjectEnum::Get_Tab_Reward}};

std::string DamageText(int packed) {
  const double damage = RankingIntOrDoubleConvertSystem::GetIntToDouble(packed);
  return damage < 1 ? "-" : GetWord::ShortNumber(damage);
}

}  // namespace

// --- Entries

void WorldBossRankSlotUIEntity::Show(const PlayerLeaderboardEntry& entry) {
  TextUIDic[TextEnum::Set_Rank].Set(std::to_string(entry.Position + 1));
  TextLegacyUIDic[TextEnum::Set_Nickname].Set(entry.DisplayName.value_or(""));
  TextUIDic[TextEnum::Set_Damage].Set(DamageText(entry.StatValue));
}

void WorldBossRewardSlotUIEntity::Show(const WorldBossRewardInfo& reward) {
  const std::string first = std::to_string(reward.Rank_Min), last = std::to_string(reward.Rank_Max);
  TextUIDic[TextEnum::Set_Rank_Explain].Set(
      first == last ? first : GetWord::Key("Lang_Default_Range", {first, last}));
  const struct {
    ButtonEnum button;
    ImageEnum icon, background;
    TextEnum amount;
  } places[] = {{ButtonEnum::Button_Item_Info, ImageEnum::Set_Reward_Icon, ImageEnum::Set_Reward_Background,
                 TextEnum::Set_Reward_Amount},
                {ButtonEnum::Button_Item_Info_2, ImageEnum::Set_Reward_Icon_2,
                 ImageEnum::Set_Reward_Background_2, TextEnum::Set_Reward_Amount_2}};
  const ItemList items = ItemPackSystem::GetItemPackList(reward.Reward_Pack_Key);
  for (size_t i = 0; i < std::size(places); ++i) {
    const auto& [button, icon, background, amount] = places[i];
    ButtonUIDic[button].SetActive(i < items.size());
    if (i >= items.size()) continue;
    ShowItemLook(items[i].ItemKey, ImageUIic[icon], ImageUIic[background]);
    TextUIDic[amount].Set(GetWord::ShortNumber(double(items[i].Amount)));
    ButtonUIDic[button].OnClick.Add(
        [key = items[i].ItemKey] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(key, true); });
  }
}

// --- Opening and closing

void WorldBossUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &WorldBossUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Challenge].OnClick.Add({this, &WorldBossUIManager::OnChallenge});
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Challenge], [] {
    return WorldBossCheckSystem::IsRemainFreeCount() ? Missing()
                                                     : InNote("Lang_World_Boss_UI_Today_Play_Count_End");
  });
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add([] { Alert::Help::Key("Lang_World_Boss_UI_Guide"); });
  tabs_.OnInit(*this, kTabs, [this](WindowEnum tab) { OnTab(tab); });
  ShowBoss();
  RankSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Ranking], kLongestList);
  RewardSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Reward],
      WorldBossSTO::GetInstance().RewardInfoDic | std::views::values,
      [](WorldBossRewardSlotUIEntity& slot, const WorldBossRewardInfo& reward) { slot.Show(reward); });
}

void WorldBossUIManager::OnOpenUI() {
  if (waiting_.IsRunning() || OpenCheckSystem::IsNotYetOpenAndNotice("Content_World_Boss") ||
      TimerCompareSystem::IsClockOffAndNotice())
    return;
  // Resets the count at once. Otherwise the screen would show yesterday's attempts until the back end has
  // answered.
  if (WorldBossCheckSystem::IsDifferentTodayByLocalRecord())
    WorldBossFreePlayRecordSystem::OnSetLocalDataTodayUpdate();
  OnRefreshUI();
  tabs_.Choose(WindowEnum::Window_Challenge);
  ShowScreen(*this);
  SoundManager::GetInstance().PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  waiting_.Start(Enter(), *this);
}

void WorldBossUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  waiting_.Stop();
  countDown_.Stop();
  SoundManager::GetInstance().PlaySys.OnBGMBridgeStop();
  HideScreen(*this);
}

// Runs Enter() again, because it also begins the new day's count of attempts.
void WorldBossUIManager::OnNewDay() {
  if (!waiting_.IsRunning()) waiting_.Start(Enter(), *this);
}

void WorldBossUIManager::GiveUp(std::string_view reasonKey) {
  Alert::FlowNotice::Key(reasonKey);
  OnCloseUI();
}

// --- Entering

Routine WorldBossUIManager::Enter() {
  ServerManager::GetInstance().ServerTimeSys.OnSetServerTimeToWaitOneMinutes();
  co_await Seconds(1);
  if (WorldBossCheckSystem::IsSeasonOut()) {
    GiveUp("Lang_World_Boss_UI_Warning_Season_Out");
    co_return;
  }
  RestartRoutine(countDown_, CountDown(), this);
  co_await Ended(StartRoutine(CountDay(), *this));
  if (!ServerWorldBossFirebaseRecordLoadSystem::IsFailed()) co_await Ended(StartRoutine(LoadBoard(), *this));
  // A fight can't be counted until the season is known.
  if (ServerWorldBossFirebaseRecordLoadSystem::IsFailed() || !WorldBossCheckSystem::IsSeasonKnown()) {
    GiveUp("Lang_Default_Server_Error");
    co_return;
  }
  OnRefreshUI();
  waiting_.Stop();
}

Routine WorldBossUIManager::CountDay() {
  ServerWorldBossFirebaseRecordLoadSystem::OnLoadWait();
  co_await Until(ServerWorldBossFirebaseRecordLoadSystem::IsComplete);
  if (ServerWorldBossFirebaseRecordLoadSystem::IsFailed()) co_return;
  WorldBossFreePlayRecordSystem::OnBeginDay();
  WorldBossFreePlayRecordSystem::OnTakeLargerCount();
}

// Stops at the first request without an answer, so that the player doesn't have to wait for the others.
Routine WorldBossUIManager::LoadBoard() {
  WorldBossRankingLoadSystem.OnLoadWait();
  co_await Until([] { return WorldBossRankingLoadSystem.IsLoadComplete(); });
  if (RankingLoadTimeRecordSystem::IsLoadTimeOver(kBoard)) co_return;
  WorldBossLocalRecordSystem::OnBeginSeason();
  if (RankingMyRankingRecordSystem::IsLoadTimeOver(kBoard)) WorldBossMyRankingLoadSystem.OnLoadWait();
  co_await Until([] { return WorldBossMyRankingLoadSystem.IsLoadComplete(); });
  if (RankingMyRankingRecordSystem::IsLoadTimeOver(kBoard)) co_return;
  co_await Ended(StartRoutine(WorldBossRewardSystem::SettleSeason(), *this));
  WorldBossDamageRecordLocalSaveSystem::OnSendIfMissing();
}

Routine WorldBossUIManager::CountDown() {
  const WorldBossInfo& info = WorldBossDataInfoSystem::GetPlayWorldBossInfo();
  const DateTime end = WorldBossSeasonTimeSystem::GetNextSeasonEndDate(info);
  const double whole = WorldBossSeasonTimeSystem::GetFullTime(info);
  double left = SecondsBetween(GetDateTime::GetServerTime(), end);
  for (int second = 1; left > 0; ++second, --left) {
    TextUIDic[TextEnum::Set_Remain_Date].Set(GetDateTime::GetSecondsToDayHms(
        left, "Lang_World_Boss_UI_Reamin_Time_Day", "Lang_World_Boss_UI_Reamin_Time_Hour"));
    ImageUIic[ImageEnum::Set_Hp_Fill].SetFill(left / whole);
    co_await Seconds(1);
    // The routine pauses while the device sleeps, so the time has to be compared with the clock.
    if (second % kSecondsToCompare == 0 && GetDateTime::GetServerTime() > end) break;
  }
  GiveUp("Lang_World_Boss_UI_Warning_Season_Out");
}

// --- Contents

void WorldBossUIManager::ShowBoss() {
  const WorldBossInfo& info = WorldBossDataInfoSystem::GetPlayWorldBossInfo();
  TextUIDic[TextEnum::Set_Boss_Name].Set(MonsterSTOSystem::GetBossName(info.Boss_Key));
  ImageUIic[ImageEnum::Set_Main_Banner].Set(info.Banner_Address);
  const MonsterInfo* boss = MonsterDataInfoSystem::GetMonsterInfo(info.Boss_Key);
  if (!boss) return;
  SceneObject& figure = SceneObject::Create("Boss", &GetObjectUIDic[GetObjectEnum::Get_Monster_Human]);
  figure.Add<Animator>("monster");
  figure.Add<SpriteRenderer>();
  ShowMonster(figure, boss->Monster_Image_Address);
}

void WorldBossUIManager::OnRefreshUI() {
  const int most = WorldBossDataInfoSystem::GetPlayWorldBossInfo().Free_Enter_Limit;
  const double best = WorldBossLocalRecordSystem::GetRecord().BestDamage;
  TextUIDic[TextEnum::Set_Best_Damage].Set(best < 1 ? "-" : GetWord::ShortNumber(best));
  TextUIDic[TextEnum::Set_Today_Remain_Count].Set(
      "(" + std::to_string(WorldBossFreePlayRecordSystem::GetRemainCount()) + " / " + std::to_string(most) +
      ")");
}

void WorldBossUIManager::ShowRanking() {
  RankSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Ranking],
                    RankingListRecordSystem::GetList(kBoard),
                    [](WorldBossRankSlotUIEntity& slot, const auto& entry) { slot.Show(entry); });
  const MyRankingRowData& own = RankingMyRankingRecordSystem::GetMyRankingData(kBoard);
  TextUIDic[TextEnum::Set_My_Rank].Set(own.Ranking > 0 ? std::to_string(own.Ranking) : "-");
  TextLegacyUIDic[TextEnum::Set_My_Nickname].Set(GetData::UserInfo()->DisplayNickname);
  TextUIDic[TextEnum::Set_My_Damage].Set(DamageText(own.Point));
}

void WorldBossUIManager::OnTab(WindowEnum tab) {
  switch (tab) {
    case WindowEnum::Window_Challenge:
      if (WorldBossCheckSystem::IsSeasonOut()) return GiveUp("Lang_World_Boss_UI_Alert_No_Playing");
      return OnOpenUI();
    case WindowEnum::Window_Ranking:
      if (!waiting_.IsRunning()) waiting_.Start(OpenRanking(), *this);
      return;
    case WindowEnum::Window_Reward:
      return tabs_.Choose(tab);
  }
}

Routine WorldBossUIManager::OpenRanking() {
  co_await Ended(StartRoutine(LoadBoard(), *this));
  ShowRanking();
  tabs_.Choose(WindowEnum::Window_Ranking);
  waiting_.Stop();
}

// --- The fight

void WorldBossUIManager::OnChallenge() {
  // True for a second tap before the screen closes.
  const bool isStarted = StageTypeSystem::OnGet() == StageEnum::WorldBoss;
  if (!isStarted && !waiting_.IsRunning()) waiting_.Start(StartFight(), *this);
}

Routine WorldBossUIManager::StartFight() {
  WorldBossFreePlayRecordSystem::OnWaitPlayDataRecordToServer();
  co_await Until(WorldBossFreePlayRecordSystem::IsComplete);
  WorldBossFreePlayRecordSystem::OnPlayDataRecordToLocal();
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  ServerManager::GetInstance().EventLogSys.OnContentPlayLog("WorldBoss",
                                                            WorldBossFreePlayRecordSystem::GetCurrentCount(),
                                                            WorldBossLocalRecordSystem::GetSeasonNo());
  waiting_.Stop();
  StageStartSystem::OnStart(StageEnum::WorldBoss);
}

}  // namespace Tessera
