#include "contents/arena/arena_lobby.h"

#include <algorithm>
#include <ranges>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/skins/avatar_looks.h"
#include "contents/arena/arena_day.h"
#include "contents/arena/arena_opponents.h"
#include "contents/arena/arena_records.h"
#include "contents/arena/arena_season.h"
#include "contents/arena/arena_stage.h"
#include "contents/content_inventory.h"
#include "contents/content_table.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/item_look.h"
#include "items/price.h"
#include "mainscreen/global_menu.h"
#include "quests/unlocks.h"
#include "shop/shop_screen.h"
#include "social/ranking/boards.h"
#include "social/ranking/players_around.h"
#include "social/snapshots/avatar_profile.h"
#include "social/snapshots/battle_snapshots.h"

namespace Tessera {

namespace {

constexpr LeaderboardEnum kBoard = LeaderboardEnum::Arena;
constexpr size_t kLongestList = 50, kOpponents = 4;
constexpr std::string_view kTicket = "Item_Content_Pvp_Ticket";

std::string DuelsLeft() {
  return std::to_string(ArenaDataRecordSystem::GetRemainTicket());
}

// Whether the request for the player's rank has failed. Further requests are then skipped, so that the player
// doesn't have to wait for them as well.
bool HasBackEndFailed() {
  return RankingMyRankingRecordSystem::IsLoadTimeOver(kBoard);
}

Missing MissingForDuel() {
  return ArenaCheckSystem::IsDailyPlayLimitOver() ? InNote("Lang_Content_Arena_UI_Alert_Daily_Limit_Over")
                                                  : Missing();
}

}  // namespace

// --- Entries

void ContentArenaPlayerSlotUIEntity::Show(const PlayerLeaderboardEntry& entry) {
  TextUIDic[TextEnum::Set_Ranking_Text].Set(std::to_string(entry.Position + 1));
  TextLegacyUIDic[TextEnum::Set_Player_Nickname].Set(entry.DisplayName.value_or(""));
  TextUIDic[TextEnum::Set_Player_Battle_Point].Set(GetWord::ShortNumber(entry.StatValue));
  ImageUIic[ImageEnum::Set_Profile_Image].Set(
      SkinAvatarProfileConvertSkinAndWeaponSystem::GetSkinProfileFromNewAvatarUrl(
          GetAvatarText(entry.Profile)));
}

void ContentArenaRewardSlotUIEntity::Show(const ArenaRewardInfo& reward) {
  TextUIDic[TextEnum::Set_Reward_Desc].Set(GetWord::Key(reward.Name_Language_Key));
  ImageUIic[ImageEnum::Set_Reward_Icon].Set(ItemPackSystem::GetFirstItemIcon(reward.Reward_Item_Pack_Key));
  TextUIDic[TextEnum::Set_Reward_Amount].Set(
      GetWord::ShortNumber(double(ItemPackSystem::GetFirstItemAmount(reward.Reward_Item_Pack_Key))));
}

void ContentArenaChallengeSlotUIEntity::Show(const ArenaContactPlayerRowData& row, std::string_view botName) {
  PlayerId = row.PlayfabId;
  const OnlineBattleData* his = GetOnlineBattleData(PlayerId);
  const auto& entry = row.PlayerEntry;
  TextLegacyUIDic[TextEnum::Set_Player_Nickname].Set(entry ? entry->DisplayName.value_or("") : botName);
  TextUIDic[TextEnum::Set_Player_Battle_Point].Set(entry ? std::to_string(entry->StatValue) : "-");
  TextUIDic[TextEnum::Set_Player_Battle_Power].Set(entry && his ? GetWord::ShortNumber(his->BattlePower)
                                                                : "");
  std::string skin = his ? his->EquipSkinItemKey : "", weapon = his ? his->EquipWeaponItemKey : "";
  if (!his)
    SkinAvatarProfileConvertSkinAndWeaponSystem::OutSkinItemKeyFromNewAvatarUrl(GetAvatarText(entry->Profile),
                                                                                skin, weapon);
  ImageUIic[ImageEnum::Set_Profile_Image].Set(SkinProfileSystem::GetSkinProfileSprite(skin));
  ShowAvatar(GetObjectUIDic[GetObjectEnum::Get_Avatar], skin, weapon);
  ButtonUIDic[ButtonEnum::Button_Challenge_Play].SetInteractable(his);
}

// --- Opening and closing

void ContentArenaUIManager::OnInit() {
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Content_Arena_UI_Window_Challenge_Title].Set(
      GetWord::Key("Lang_Content_Arena_UI_Window_Challenge_Title"));
  TextUIDic[TextEnum::Set_Content_Arena_UI_Button_Reset].Set(
      GetWord::Key("Lang_Content_Arena_UI_Button_Reset"));
  for (const ImageEnum icon : {ImageEnum::Set_Need_Item_Icon, ImageEnum::Set_Challenge_Need_Item_Icon})
    ImageUIic[icon].Set(GetSprite::ItemIcon(kTicket));

  using Lobby = ContentArenaUIManager;
  const struct {
    ButtonEnum button;
    void (Lobby::*action)();
  } buttons[] = {{ButtonEnum::Button_Close, &Lobby::OnCloseUI},
                 {ButtonEnum::Button_Reward, &Lobby::OnOpenWindowRewardGuideChallengeUI},
                 {ButtonEnum::Button_Reward_Guide_Close_Back, &Lobby::OnCloseWindowRewardGuideChallengeUI},
                 {ButtonEnum::Button_Window_Reward_Guide_Close, &Lobby::OnCloseWindowRewardGuideChallengeUI},
                 {ButtonEnum::Button_Challenge_Window, &Lobby::OnOpenWindowChallengeUI},
                 {ButtonEnum::Button_Window_Challenge_Close, &Lobby::OnCloseWindowChallengeUI},
                 {ButtonEnum::Button_Reset, &Lobby::OnChallengeResetButtonClick},
                 {ButtonEnum::Button_Ticket_Buy, &Lobby::OnChallengeTicketBuyButtonClick}};
  for (const auto& [button, action] : buttons) ButtonUIDic[button].OnClick.Add({this, action});
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Challenge_Window], MissingForDuel);
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Content_Arena_UI_Guide", Speaker::Nadir); });

  PlayerSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Player_List], kLongestList);
  rewardSlots_.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Reward_List],
      ContentSTO::GetInstance().ArenaRewardInfoDic | std::views::values,
      [](ContentArenaRewardSlotUIEntity& slot, const ArenaRewardInfo& reward) { slot.Show(reward); });
  OpponentSlotList.OnMade = [this](ContentArenaChallengeSlotUIEntity& slot) {
    using Slot = ContentArenaChallengeSlotUIEntity;
    SetKeyTexts(slot);
    slot.TextUIDic[Slot::TextEnum::Set_Need_Item_Amount].Set("1");
    slot.ImageUIic[Slot::ImageEnum::Set_Need_Item_Icon].Set(GetSprite::ItemIcon(kTicket));
    slot.ButtonUIDic[Slot::ButtonEnum::Button_Challenge_Play].OnClick.Add(
        [this, &slot] { OnChallengePlay(slot.PlayerId); });
  };
  OpponentSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Opponent], kOpponents);
}

void ContentArenaUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_Duel") || TimerCompareSystem::IsClockOffAndNotice())
    return;
  SoundManager::GetInstance().PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  waiting_.Start(Enter(), *this);
}

void ContentArenaUIManager::OnCloseUI() {
  if (!IsOpenUI() && !waiting_.IsRunning()) return;
  waiting_.Stop();
  watch_.Stop();
  OnCloseWindowChallengeUI();
  OnCloseWindowRewardGuideChallengeUI();
  SoundManager::GetInstance().PlaySys.OnBGMBridgeStop();
  HideScreen(*this);
}

// --- Entering the arena

Routine ContentArenaUIManager::Enter() {
  ServerManager::GetInstance().ServerTimeSys.OnSetServerTimeToWaitOneMinutes();
  co_await Seconds(1);
  if (ArenaCheckSystem::IsSeasonOut()) {
    ArenaDataRecordSystem::OnClearServerContainerData();
    GiveUp("Lang_Content_Arena_UI_Alert_Season_Out");
    co_return;
  }
  RestartRoutine(watch_, WatchSeason(), this);
  co_await Ended(StartRoutine(CountDuels(), *this));
  if (ServerArenaRecordLoadSystem::IsFailed()) {
    GiveUp("Lang_Default_Server_Error");
    co_return;
  }
  co_await Ended(StartRoutine(SettleLastSeason(), *this));
  if (!HasBackEndFailed() && RankingLoadTimeRecordSystem::IsLoadTimeOver(kBoard))
    RankingArenaLoadSystem.OnLoadWait();
  co_await Until([] { return RankingArenaLoadSystem.IsLoadComplete(); });

  OnRefreshUI();
  // After a duel, popups that have opened meanwhile stay in front of this screen.
  if (!IsOpenUI()) UIManager::GetInstance().OpenBehindPopups([this] { ShowScreen(*this); });
  waiting_.Stop();
}

Routine ContentArenaUIManager::CountDuels() {
  ServerArenaRecordLoadSystem::OnLoadWaitToSetContainer();
  co_await Until(ServerArenaRecordLoadSystem::IsComplete);
  if (ServerArenaRecordLoadSystem::IsFailed()) co_return;
  if (ArenaCheckSystem::IsDayChangeByServerRecord()) {
    ServerArenaRecordSaveSystem::OnSetNewDayWait();
    co_await Until(ServerArenaRecordSaveSystem::IsComplete);
  }
  if (ArenaCheckSystem::IsDayChangeByLocalRecord()) ArenaDataRecordSystem::OnSetNewDay();
  ArenaDataRecordSystem::OnTakeLargerCount();
}

Routine ContentArenaUIManager::SettleLastSeason() {
  const MyRankingLoad ownPlace(kBoard);
  if (RankingMyRankingRecordSystem::IsLoadTimeOver(kBoard)) ownPlace.OnLoadWait();
  co_await Until([&] { return ownPlace.IsLoadComplete(); });
  if (HasBackEndFailed() || !ArenaCheckSystem::IsSeasonChange()) co_return;
  ArenaSeasonRewardSystem::OnLoadWait();
  co_await Until(ArenaSeasonRewardSystem::IsLoadComplete);
  ArenaSeasonRewardSystem::OnSendRewardProcess();
}

// Runs Enter() again, because it also begins the new day's count of duels.
void ContentArenaUIManager::OnNewDay() {
  if (!waiting_.IsRunning()) waiting_.Start(Enter(), *this);
}

void ContentArenaUIManager::GiveUp(std::string_view reasonKey) {
  Alert::FlowNotice::Key(reasonKey);
  OnCloseUI();
}

Routine ContentArenaUIManager::WatchSeason() {
  do co_await Seconds(600);
  while (!ArenaCheckSystem::IsSeasonOut());
  GiveUp("Lang_Content_Arena_UI_Alert_Season_Out");
}

// --- The board

void ContentArenaUIManager::OnRefreshUI() {
  TextUIDic[TextEnum::Set_Need_Item_Amount].Set(DuelsLeft());
  TextUIDic[TextEnum::Set_Challenge_Need_Item_Amount].Set(DuelsLeft() + "/1");
  PlayerSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Player_List],
                      RankingListRecordSystem::GetList(kBoard),
                      [](ContentArenaPlayerSlotUIEntity& slot, const auto& entry) { slot.Show(entry); });
  ShowOwnPlace();
}

void ContentArenaUIManager::ShowOwnPlace() {
  const MyRankingRowData& own = RankingMyRankingRecordSystem::GetMyRankingData(kBoard);
  TextUIDic[TextEnum::Set_My_Ranking_Text].Set(std::to_string(own.Ranking));
  TextLegacyUIDic[TextEnum::Set_My_Nickname].Set(GetData::UserInfo()->DisplayNickname);
  TextUIDic[TextEnum::Set_My_Battle_Power].Set(
      GetWord::ShortNumber(WorldManager::GetInstance().PlayerEnt->BattleDataUse.BattlePower));
  TextUIDic[TextEnum::Set_My_Battle_Point].Set(GetWord::ShortNumber(own.Point));
  ImageUIic[ImageEnum::Set_My_Profile_Image].Set(SkinProfileSystem::GetCurrentSkinProfileSprite());
}

void ContentArenaUIManager::OnOpenWindowRewardGuideChallengeUI() {
  rewards_.Open(WindowUIDic[WindowEnum::Window_Reward_Guide],
                {this, &ContentArenaUIManager::OnCloseWindowRewardGuideChallengeUI});
}
void ContentArenaUIManager::OnCloseWindowRewardGuideChallengeUI() {
  rewards_.Close();
}

// --- Challenges

void ContentArenaUIManager::OnOpenWindowChallengeUI() {
  if (ButtonExtension::IsRefused(MissingForDuel())) return;
  waiting_.Start(BringOpponents(), *this);
}
void ContentArenaUIManager::OnCloseWindowChallengeUI() {
  challenge_.Close();
}

Routine ContentArenaUIManager::BringOpponents() {
  if (RankingLoadTimeRecordSystem::IsLoadTimeOver(LeaderboardEnum::StageAround))
    RankingStageAroundLoadSystem::OnLoadWaitThenSetToDicAndMyStageRanking();
  co_await Until(RankingStageAroundLoadSystem::IsComplete);
  const bool isSilent = RankingLoadTimeRecordSystem::IsLoadTimeOver(LeaderboardEnum::StageAround);
  if (ArenaCheckSystem::IsOpponentListNewDay()) ArenaOpponentPlayerResetSystem::OnReset();
  if (!ArenaCheckSystem::IsOpponentPlayerFull()) ArenaOpponentLoadSystem::OnPlayerListToContactList();

  const auto opponents = ArenaOpponentLoadSystem::GetList() | std::views::take(kOpponents);
  for (const ArenaContactPlayerRowData& row : opponents)
    if (!isSilent && row.PlayerEntry && !GetOnlineBattleData(row.PlayfabId))
      ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(row.PlayfabId);
  co_await Until([&opponents] {
    return std::ranges::all_of(opponents, ServerPlayerOnlineBattleDataLoadSystem::IsComplete,
                               &ArenaContactPlayerRowData::PlayfabId);
  });

  OpponentSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Opponent], opponents,
                        [](ContentArenaChallengeSlotUIEntity& slot, const auto& row) {
                          const std::string botName = "USER" + std::to_string(Chance().Whole(10'000, 99'999));
                          if (!row.PlayerEntry && !GetOnlineBattleData(row.PlayfabId))
                            ArenaBotSetSystem::OnSetBot(row.PlayfabId, botName);
                          slot.Show(row, botName);
                        });
  challenge_.Open(WindowUIDic[WindowEnum::Window_Challenge],
                  {this, &ContentArenaUIManager::OnCloseWindowChallengeUI});
  waiting_.Stop();
}

void ContentArenaUIManager::OnChallengePlay(std::string playfabId) {
  if (ButtonExtension::IsRefused(MissingForDuel())) return;
  for (size_t i = 0; i < OpponentSlotList.Count(); ++i)
    OpponentSlotList[i]
        .ButtonUIDic[ContentArenaChallengeSlotUIEntity::ButtonEnum::Button_Challenge_Play]
        .SetInteractable(false);
  ArenaDataRecordSystem::OnSetTodayPlay();
  ServerArenaRecordSaveSystem::OnSetTodayPlay();
  const ArenaRecordData& record = ArenaDataRecordSystem::GetRecord();
  ServerManager::GetInstance().EventLogSys.OnContentPlayLog("Arena", record.DailyPlayCount,
                                                            record.SeasonVersion);
  ArenaContactPlayerSystem::OnUsePlayer(playfabId);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  RunData<ArenaDuel>().ArenaChallengePlayerPlayfabId = std::move(playfabId);
  StageStartSystem::OnStart(StageEnum::Arena);
}

void ContentArenaUIManager::OnChallengeResetButtonClick() {
  const ArenaInfo& info = ArenaDataInfoSystem::GetArenaInfo();
  const Price price{info.Reset_Need_Item_Key, info.Reset_Need_Item_Amount};
  const auto exchange = [this, price] {
    if (!Pay(price)) return;
    ArenaOpponentPlayerResetSystem::OnReset();
    SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
    waiting_.Start(BringOpponents(), *this);
  };
  Alert::ChoicePopup::Open(
      GetWord::Key("Lang_Default_Notice"),
      {GetWord::Key("Lang_Content_Arena_UI_Notice_Reset_Desc",
                    {GetWord::ItemName(price.ItemKey), GetWord::ShortNumber(double(price.Amount))}),
       {Speaker::Nadir, ThingsOf(price)}},
      exchange, GetWord::Key("Lang_Default_UI_Enter_Button"));
}

void ContentArenaUIManager::OnChallengeTicketBuyButtonClick() {
  OnCloseUI();
  Screen<ContentInventoryUIManager>().OnCloseUI();
  Screen<GlobalMenuUIManager>().OnMenu(ShopInventoryUIManager::kLayout);
}

}  // namespace Tessera
