#include "social/ranking/ranking_screen.h"

#include <algorithm>
#include <iterator>
#include <ranges>
#include <span>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/requests_to_player.h"
#include "battle/stage/stage_levels.h"
#include "companions/skins/avatar_looks.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/tower/tower_screen.h"
#include "core/encoding/packed_score.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"
#include "social/ranking/stage_tiers.h"
#include "social/ranking/tier_rewards.h"
#include "social/snapshots/avatar_profile.h"

namespace Tessera {

using ButtonEnum = RankingUIManager::ButtonEnum;
using GetObjectEnum = RankingUIManager::GetObjectEnum;

namespace {

constexpr size_t kPodiumSize = 3;
constexpr size_t kLongestList = 100;
constexpr std::string_view kLoading = "Lang_Default_Notice_Loading";

// Opens the screen of the fight that counts for a board.
template <class Content>
constexpr void (*GoTo)() = [] {
  Screen<RankingUIManager>().OnCloseUI();
  Screen<ContentInventoryUIManager>().OnOpenUI();
  Screen<Content>().OnOpenUI();
};

struct BoardTab {
  ButtonEnum button;
  GetObjectEnum mark;
  const RankingListLoad* list;  // nullptr for the stages, which have a list for each tier
  std::string_view pointKey;
  void (*goToContent)();
  std::string_view openKey = {};  // unlock key of that content
};
constexpr BoardTab kTabs[] = {
    {ButtonEnum::Tab_Deal, GetObjectEnum::Get_Tab_Deal, &RankingDealLoadSystem,
     "Lang_Ranking_UI_Header_Arena_Point", GoTo<GeneralBossUIManager>, "Content_General_Boss"},
    {ButtonEnum::Tab_Stage, GetObjectEnum::Get_Tab_Stage, nullptr, "Lang_Ranking_UI_Header_Stage", nullptr},
    {ButtonEnum::Tab_PvP, GetObjectEnum::Get_Tab_PvP, &RankingArenaLoadSystem,
     "Lang_Ranking_UI_Header_Arena_Point", GoTo<ContentArenaUIManager>, "Content_Duel"},
    {ButtonEnum::Tab_Tower, GetObjectEnum::Get_Tab_Tower, &RankingInfiniteTowerLoadSystem,
     "Lang_Ranking_UI_Header_Stage", GoTo<ContentTowerUIManager>, "Content_Infinite_Tower"},
};

const BoardTab& TabOf(ButtonEnum button) {
  return *std::ranges::find(kTabs, button, &BoardTab::button);
}

// The buttons of a tier: on the ranking, and in the window that lists the tiers' rewards.
struct TierButton {
  int tier;
  ButtonEnum onList;
  GetObjectEnum onListMark;
  ButtonEnum inWindow;
  GetObjectEnum inWindowMark;
};
constexpr TierButton kTiers[] = {{1, ButtonEnum::Tab_Button_Tier_B, GetObjectEnum::Get_Tier_B,
                                  ButtonEnum::Button_Reward_Tier_B, GetObjectEnum::Get_Reward_Tier_B},
                                 {2, ButtonEnum::Tab_Button_Tier_A, GetObjectEnum::Get_Tier_A,
                                  ButtonEnum::Button_Reward_Tier_A, GetObjectEnum::Get_Reward_Tier_A},
                                 {3, ButtonEnum::Tab_Button_Tier_S, GetObjectEnum::Get_Tier_S,
                                  ButtonEnum::Button_Reward_Tier_S, GetObjectEnum::Get_Reward_Tier_S}};

std::string PointText(LeaderboardEnum board, int point) {
  switch (board) {
    case LeaderboardEnum::Deal:
      return GetWord::ShortNumber(RankingIntOrDoubleConvertSystem::GetIntToDouble(point));
    case LeaderboardEnum::Arena:
    case LeaderboardEnum::Tower:
      return std::to_string(point);
    default:
      return StageMainStageLevelSystem::GetStageName(point);
  }
}

std::string RanksText(const StageTierRewardInfo& reward) {
  constexpr int kNoEnd = 10'000;
  const std::string first = std::to_string(reward.Rank_Min), last = std::to_string(reward.Rank_Max);
  if (first == last) return last;
  if (reward.Rank_Max >= kNoEnd) return GetWord::Key("Lang_Default_Range_Without_End", {first});
  // Korean and English show only the end of a range, such as "~10". Other languages show both ends.
  const std::string& language = RunData<GetDataRealTime>().LanguageUse;
  return language == "Korean" || language == "English" ? "~" + last
                                                       : GetWord::Key("Lang_Default_Range", {first, last});
}

}  // namespace

// --- Entries

void RankingAvatarSlotUIEntity::Show(int place, const PlayerLeaderboardEntry& entry) {
  TextLegacyUIDic[TextEnum::Set_Nickname].Set(entry.DisplayName.value_or(""));
  ImageUIic[ImageEnum::Set_Ranking].Set("RankingUI/icon_place_" + std::to_string(place));
  SkinAvatarProfileConvertSkinAndWeaponSystem::OnSetSkinToAvatarUI(GetObjectUIDic[GetObjectEnum::Get_Avatar],
                                                                   GetAvatarText(entry.Profile));
}

void RankingStageRewardSlotUIEntity::Show(const StageTierRewardInfo& reward) {
  TextUIDic[TextEnum::Set_Stage_Info].Set(
      GetWord::Key(reward.Rank_Min == reward.Rank_Max ? "Lang_Ranking_UI_Win_Stage_Info_Desc"
                                                      : "Lang_Ranking_UI_Win_Stage_Info_Desc_Range",
                   {StageTierSystem::GetRankingTierName(reward.Tier_Level), RanksText(reward)}));
  ShowItemLook(ItemPackSystem::GetFirstItemKey(reward.Reward_Pack_Key), ImageUIic[ImageEnum::Set_Reward_Icon],
               ImageUIic[ImageEnum::Set_Reward_Background]);
  TextUIDic[TextEnum::Set_Reward_Amount].Set(
      std::to_string(ItemPackSystem::GetFirstItemAmount(reward.Reward_Pack_Key)));
}

// --- Opening and closing

void RankingUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &RankingUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Go_Content].OnClick.Add({this, &RankingUIManager::OnGoContentButtonClick});
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Go_Content], [this] {
    std::string stage;
    const bool isLocked = OpenCheckSystem::IsNotYetOpen(TabOf(SelectedTab).openKey, stage);
    return isLocked ? Missing("Lang_Default_Stage_Limit_N", {stage}) : Missing();
  });
  ButtonUIDic[ButtonEnum::Button_Stage_Reward_Guide].OnClick.Add(
      {this, &RankingUIManager::OnOpenStageRewardGuideWinUI});
  ButtonUIDic[ButtonEnum::Button_Stage_Reward_Claim].OnClick.Add(
      {this, &RankingUIManager::OnStageRewardButtonClick});
  for (const ButtonEnum button :
       {ButtonEnum::Button_Stage_Reward_Guide_Close_Back, ButtonEnum::Button_Win_Stage_Reward_Guide_Close})
    ButtonUIDic[button].OnClick.Add({this, &RankingUIManager::OnCloseStageRewardGuideWinUI});
  for (const BoardTab& tab : kTabs) {
    ButtonExtension::OnAddClickSound(ButtonUIDic[tab.button], "Sound_Effect_Ui_Touch");
    ButtonUIDic[tab.button].OnClick.Add([this, &tab] { OnTabChange(tab.button); });
  }
  for (const TierButton& button : kTiers) {
    ButtonUIDic[button.onList].OnClick.Add([this, &button] { ShowTier(button.tier); });
    ButtonUIDic[button.inWindow].OnClick.Add([this, &button] { ShowRewardsOfTier(button.tier); });
  }
  RankingSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Ranking],
                          kLongestList - kPodiumSize);
}

void RankingUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Menu_Ranking")) return;
  ShowScreen(*this);
  OnTabChange(ButtonEnum::Tab_Deal);
  QuestTracker::Set(QuestConditionTargetEnum::Touch_Ranking_Count, 1, QuestAddType::Current);
  OpenTodaysReward();
}

void RankingUIManager::OnCloseUI() {
  waiting_.Stop();
  OnCloseStageRewardWinUI();
  OnCloseStageRewardGuideWinUI();
  HideScreen(*this);
}

// --- Boards

void RankingUIManager::OnTabChange(ButtonEnum tab) {
  SelectedTab = tab;
  for (const BoardTab& each : kTabs) GetObjectUIDic[each.mark].SetActive(each.button == tab);
  const BoardTab& chosen = TabOf(tab);
  TextUIDic[TextEnum::Set_Header_Point].Set(GetWord::Key(chosen.pointKey));
  ButtonUIDic[ButtonEnum::Button_Go_Content].Object().SetActive(chosen.goToContent);
  TabContentUIDic[TabContentEnum::Tab_Content_Tier].SetActive(!chosen.list);
  if (!chosen.list) return ShowTier(GetData::PlayerTitleData()->RankTier);
  waiting_.Start(ShowBoard(*chosen.list, true), *this, kLoading);
}

void RankingUIManager::ShowTier(int tier) {
  for (const TierButton& button : kTiers) GetObjectUIDic[button.onListMark].SetActive(button.tier == tier);
  ImageUIic[ImageEnum::Set_Tier_Icon].Set(StageTierSystem::GetTierIcon(tier));
  TextUIDic[TextEnum::Set_Tier_Name].Set(StageTierSystem::GetRankingTierName(tier));
  waiting_.Start(ShowBoard(RankingStageTierRankingListLoadSystem(tier),
                           /*isOwn=*/tier == GetData::PlayerTitleData()->RankTier),
                 *this, kLoading);
}

// Loads and shows a board. The player's own rank is loaded only together with a new list, and only if the
// board can contain the player (`isOwn`).
Routine RankingUIManager::ShowBoard(RankingListLoad list, bool isOwn) {
  const LeaderboardEnum board = list.Board();
  ShowNotice("");  // the old notice was about the previous list
  const DateTime start = GameClock().DeviceTime();
  list.OnLoadWait();
  co_await Until([&] { return list.IsLoadComplete(); });
  if (isOwn && RankingLoadTimeRecordSystem::IsLoadedSince(board, start)) {
    const MyRankingLoad ownPlace(board);
    ownPlace.OnLoadWait();
    co_await Until([&] { return ownPlace.IsLoadComplete(); });
  }
  ShowPlaces(board);
  if (auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Ranking_Scroll_View].Get<ScrollView>())
    scroll->SetPosition({0, 1});
  waiting_.Stop();
}

void RankingUIManager::ShowPlaces(LeaderboardEnum board) {
  const auto& entries = RankingListRecordSystem::GetList(board);
  const std::span onSteps(entries.data(), std::min(kPodiumSize, entries.size()));
  AvatarSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Ranking_Avatar], onSteps,
      [&](RankingAvatarSlotUIEntity& slot, const PlayerLeaderboardEntry& entry) {
        slot.Show(int(&entry - onSteps.data()) + 1, entry);
        slot.TextUIDic[RankingAvatarSlotUIEntity::TextEnum::Set_Point].Set(PointText(board, entry.StatValue));
      });
  RankingSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Ranking],
                       entries | std::views::drop(kPodiumSize),
                       [&](RankingUISlot& slot, const PlayerLeaderboardEntry& entry) {
                         using enum RankingUISlot::TextEnum;
                         slot.TextUIDic[Set_Ranking].Set(std::to_string(entry.Position + 1));
                         slot.TextLegacyUIDic[Set_Nickname].Set(entry.DisplayName.value_or(""));
                         slot.TextUIDic[Set_Point].Set(PointText(board, entry.StatValue));
                       });
  ShowOwnPlace(board);
  ShowNotice(!entries.empty()                                     ? ""
             : RankingLoadTimeRecordSystem::IsLoadTimeOver(board) ? "Lang_Ranking_UI_Notice_Failed"
                                                                  : "Lang_Ranking_UI_Notice_Empty");
}

void RankingUIManager::ShowOwnPlace(LeaderboardEnum board) {
  const MyRankingRowData& own = RankingMyRankingRecordSystem::GetMyRankingData(board);
  const bool isRanked = own.Ranking > 0, isListed = isRanked || SelectedTab != ButtonEnum::Tab_Stage;
  TextLegacyUIDic[TextEnum::Set_My_Nickname].Set(isListed ? GetData::UserInfo()->DisplayNickname : "");
  TextUIDic[TextEnum::Set_My_Ranking].Set(isRanked   ? std::to_string(own.Ranking)
                                          : isListed ? GetWord::Key("Lang_Default_No_Rank")
                                                     : "");
  TextUIDic[TextEnum::Set_My_Point].Set(isRanked ? PointText(board, own.Point) : "");
}

void RankingUIManager::ShowNotice(std::string_view languageKey) {
  TextUIDic[TextEnum::Set_Notice].Set(GetWord::Key(languageKey));
}

void RankingUIManager::OnGoContentButtonClick() {
  if (void (*goToContent)() = TabOf(SelectedTab).goToContent) goToContent();
}

// --- Rewards of the tiers

void RankingUIManager::OpenTodaysReward() {
  const StageTierRewardInfo* reward = RankingStageTierRewardSystem::GetTodayRewardInfo();
  if (!reward) return;
  ShowItemLook(ItemPackSystem::GetFirstItemKey(reward->Reward_Pack_Key),
               ImageUIic[ImageEnum::Set_Stage_Reward_Icon],
               ImageUIic[ImageEnum::Set_Stage_Reward_Background]);
  TextUIDic[TextEnum::Set_Stage_Reward_Amount].Set(
      std::to_string(ItemPackSystem::GetFirstItemAmount(reward->Reward_Pack_Key)));
  moreGoods_.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Stage_Reward_More],
      ThingsOf(ItemPackSystem::GetItemPackOriginList(reward->Reward_Pack_Key)) | std::views::drop(1),
      [](MessageThingSlotUIEntity& slot, PopupItem thing) {
        thing.name.clear();
        slot.Show(thing);
      });
  TextUIDic[TextEnum::Set_Stage_Reward_Stage_Level].Set(
      GetWord::Key("Lang_Ranking_UI_Win_Stage_Level_Desc",
                   {StageTierSystem::GetRankingTierName(reward->Tier_Level),
                    std::to_string(RankingStageTierRewardSystem::GetTodayRanking())}));
  rewardWindow_.Open(WindowUIDic[WindowEnum::Window_Stage_Reward],
                     {this, &RankingUIManager::OnCloseStageRewardWinUI});
}

void RankingUIManager::OnStageRewardButtonClick() {
  const std::optional<ItemList> items = RankingStageTierRewardSystem::OnClaim();
  OnCloseStageRewardWinUI();
  if (!items) return Alert::FlowNotice::Key("Lang_Ranking_Stage_Reward_Already_Claimed");
  SoundManager::GetInstance().PlaySys.OnUISoundPlay("Sound_Item_Upgrade");
  Alert::ItemGet::ToastList(*items);
  constexpr int kLevelOfReviewers = 200;
  if (GetData::PlayerTitleData()->Level > kLevelOfReviewers &&
      DataManager::GetInstance().CurrentMarket == BuildMarketEnum::GooglePlayStore)
    GoogleReviewSystem::OnShowReviewPopup();
}

void RankingUIManager::OnOpenStageRewardGuideWinUI() {
  ShowRewardsOfTier(GetData::PlayerTitleData()->RankTier);
  guideWindow_.Open(WindowUIDic[WindowEnum::Window_Stage_Reward_Guide],
                    {this, &RankingUIManager::OnCloseStageRewardGuideWinUI});
}

void RankingUIManager::ShowRewardsOfTier(int tier) {
  for (const TierButton& button : kTiers) GetObjectUIDic[button.inWindowMark].SetActive(button.tier == tier);
  TierRewardSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Stage_Reward_List],
      RankingStageTierRewardSystem::GetRewardInfoList(tier),
      [](RankingStageRewardSlotUIEntity& slot, const StageTierRewardInfo* reward) { slot.Show(*reward); });
}

}  // namespace Tessera
