#include "contents/dungeon/dungeon_screen.h"

#include <algorithm>
#include <ranges>

#include "battle/map_manager.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/item_look.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

constexpr int kChaptersShown = 5;
constexpr size_t kRewardsShown = 5;

std::string EntrancesText(std::string_view dungeonKey) {
  return GetWord::ShortNumber(double(DungeonTicketSystem::GetEntranceAmount(dungeonKey)));
}

void ShowRewards(DungeonRewardSlotList& slots, SceneObject& list, std::string_view packKey) {
  using Slot = ContentDungeonChapterRewardSlotUIEntity;
  slots.Show(list, ItemPackSystem::GetItemPackList(packKey) | std::views::take(kRewardsShown),
             [](Slot& slot, const ItemInventoryData& item) {
               ShowItemLook(item.ItemKey, slot.ImageUIic[Slot::ImageEnum::Set_Item_Icon],
                            slot.ImageUIic[Slot::ImageEnum::Set_Item_Background]);
               slot.TextUIDic[Slot::TextEnum::Set_Item_Amount].Set(GetWord::ShortNumber(double(item.Amount)));
             });
}

}  // namespace

// --- Entries

void ContentDungeonSlotUIEntity::OnInit(std::string_view key) {
  SetKeyTexts(*this);
  DungeonKey = key;
  const DungeonInfo& info = *DungeonDataInfoSystem::GetDungeonInfo(key);
  TextUIDic[TextEnum::Set_Title].Set(GetWord::Key(info.Name_Language_Key));
  TextUIDic[TextEnum::Set_Description].Set(GetWord::Key(info.Description_Language_Key));
  ImageUIic[ImageEnum::Set_Background_Icon].Set(info.Background_Image_Address);
  ImageUIic[ImageEnum::Set_Ticket_Icon].Set(
      ItemDataInfoSystem::GetItemIcon(info.Need_Entrance_Ticket_Item_Key));
}

void ContentDungeonSlotUIEntity::OnRefreshUI() {
  TextUIDic[TextEnum::Set_Ticket_Amount].Set(EntrancesText(DungeonKey));
  // If the player can't pay for a fight, the button only looks disabled. It still opens the window.
  ButtonUIDic[ButtonEnum::Button_Enter].SetPoor(bool(DungeonCheckSystem::MissingForPlay(DungeonKey)));
}

void ContentDungeonChapterSlotUIEntity::Show(std::string_view dungeonKey, int chapterIndex) {
  ChapterIndex = chapterIndex;
  TextUIDic[TextEnum::Set_Chapter_Name].Set(
      GetWord::Key("Lang_Content_Dungeon_UI_Chapter_Title_N", {std::to_string(chapterIndex)}));
  GetObjectUIDic[GetObjectEnum::Get_Clear].SetActive(
      DungeonCheckSystem::IsChapterClear(dungeonKey, chapterIndex));
  if (const auto* chapter = DungeonDataInfoSystem::GetChapterInfo(dungeonKey, chapterIndex))
    ShowRewards(RewardSlotList, SlotContentUIDic[SlotContentEnum::Slot_Content_Reward],
                chapter->Clear_Reward_Pack_Key);
}

// --- The list of dungeons

void ContentDungeonUIManager::OnInit() {
  SetKeyTexts(*this);
  using Dungeons = ContentDungeonUIManager;
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &Dungeons::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Content_Dungeon_Guide", Speaker::Bix); });
  ButtonUIDic[ButtonEnum::Button_Window_Dungeon_Close].OnClick.Add({this, &Dungeons::OnCloseWindowDungeonUI});
  for (const auto& [button, count] :
       {std::pair{ButtonEnum::Button_Quick_One_Play, 1}, {ButtonEnum::Button_Quick_Ten_Play, 10}}) {
    ButtonUIDic[button].OnClick.Add(
        [this, count = count] { DungeonQuickPlaySystem::OnQuickPlay(SelectedDungeonKey, count); });
    ButtonExtension::OnSetNeed(ButtonUIDic[button], [this, count = count] {
      return SelectedDungeonKey.empty()
                 ? Missing()
                 : DungeonQuickPlaySystem::MissingForQuickPlay(SelectedDungeonKey, count);
    });
  }

  DungeonSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List],
                       ContentSTO::GetInstance().DungeonInfoDic,
                       [this](ContentDungeonSlotUIEntity& slot, const auto& row) {
                         slot.OnInit(row.first);
                         slot.ButtonUIDic[ContentDungeonSlotUIEntity::ButtonEnum::Button_Enter].OnClick.Add(
                             [this, &slot] { OnOpenWindowDungeonUI(slot.DungeonKey); });
                       });
  ChapterSlotList.OnMade = [this](ContentDungeonChapterSlotUIEntity& slot) {
    SetKeyTexts(slot);
    Button& fight = slot.ButtonUIDic[ContentDungeonChapterSlotUIEntity::ButtonEnum::Button_Dungeon_Play];
    fight.OnClick.Add([this, &slot] { OnPlayDungeon(slot.ChapterIndex); });
    ButtonExtension::OnSetNeed(fight, [this] {
      return SelectedDungeonKey.empty() ? Missing() : DungeonCheckSystem::MissingForPlay(SelectedDungeonKey);
    });
  };
  ChapterSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Chapter], kChaptersShown);
}

void ContentDungeonUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_Dungeon")) return;
  OnCloseWindowDungeonUI();
  SoundManager::GetInstance().PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  ShowScreen(*this);
}

void ContentDungeonUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  OnCloseWindowDungeonUI();
  SoundManager::GetInstance().PlaySys.OnBGMBridgeStop();
  HideScreen(*this);
}

// --- One dungeon

void ContentDungeonUIManager::OnOpenWindowDungeonUI(std::string_view dungeonKey) {
  if (!IsOpenUI() || !DungeonDataInfoSystem::GetDungeonInfo(dungeonKey)) return;
  SelectedDungeonKey = dungeonKey;
  ShowOpponent();
  ShowChapters();
  ShowQuickReward();
  window_.Open(WindowUIDic[WindowEnum::Window_Dungeon],
               {this, &ContentDungeonUIManager::OnCloseWindowDungeonUI});
  RestartRoutine(follow_, FollowTickets(), this);
}

void ContentDungeonUIManager::OnCloseWindowDungeonUI() {
  follow_.Stop();
  SelectedDungeonKey.clear();
  window_.Close();
  ShowDungeons();
}

void ContentDungeonUIManager::ShowDungeons() {
  for (size_t i = 0; i < DungeonSlotList.Count(); ++i) DungeonSlotList[i].OnRefreshUI();
}

void ContentDungeonUIManager::ShowOpponent() {
  const DungeonInfo& info = *DungeonDataInfoSystem::GetDungeonInfo(SelectedDungeonKey);
  TextUIDic[TextEnum::Set_Dungeon_Name].Set(GetWord::Key(info.Name_Language_Key));
  TextUIDic[TextEnum::Set_Opponent_Line].Set(GetWord::Key(info.Description_Language_Key));
  ImageUIic[ImageEnum::Set_Enter_Need_Icon].Set(
      ItemDataInfoSystem::GetItemIcon(info.Need_Entrance_Ticket_Item_Key));
  ImageUIic[ImageEnum::Set_Opponent].Set(info.Opponent_Image_Address);
  const DungeonChapterInfo* chapter = DungeonDataInfoSystem::GetChapterInfo(SelectedDungeonKey, 1);
  const MapInfo* map =
      chapter ? MapManager::GetInstance().MapSettingSys.GetMapInfo(chapter->Map_Key) : nullptr;
  if (map) ImageUIic[ImageEnum::Set_Dungeon_Map].Set(map->Map_Prefab_Address);
}

void ContentDungeonUIManager::ShowChapters() {
  const int next = DungeonDataInfoSystem::GetPlayChapterIndex(SelectedDungeonKey);
  const int count = std::min(next, kChaptersShown);
  ChapterSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Chapter], std::views::iota(0, count),
      [&](ContentDungeonChapterSlotUIEntity& slot, int row) { slot.Show(SelectedDungeonKey, next - row); });
}

void ContentDungeonUIManager::ShowQuickReward() {
  const int swept = DungeonDataInfoSystem::GetQuickChapterIndex(SelectedDungeonKey);
  for (const ButtonEnum button : {ButtonEnum::Button_Quick_One_Play, ButtonEnum::Button_Quick_Ten_Play})
    ButtonUIDic[button].SetInteractable(swept > 0);
  TextUIDic[TextEnum::Set_Quick_Chapter_Name].Set(
      swept > 0 ? GetWord::Key("Lang_Content_Dungeon_UI_Quick_Chapter_Name", {std::to_string(swept)})
                : GetWord::Key("Lang_Content_Dungeon_UI_Notice_Need_First_Clear"));
  const DungeonChapterInfo* chapter = DungeonDataInfoSystem::GetChapterInfo(SelectedDungeonKey, swept);
  ShowRewards(quickRewards_, SlotContentUIDic[SlotContentEnum::Slot_Content_Quick_Reward],
              chapter ? std::string_view(chapter->Clear_Reward_Pack_Key) : "");
}

Routine ContentDungeonUIManager::FollowTickets() {
  for (;;) {
    TextUIDic[TextEnum::Set_Enter_Need_Item_Amount].Set(EntrancesText(SelectedDungeonKey));
    co_await Seconds(.3);
  }
}

void ContentDungeonUIManager::OnPlayDungeon(int chapterIndex) {
  StageContainer& stage = RunData<StageContainer>();
  if (stage.PlayStageType == StageEnum::Dungeon) return;  // a second tap, before the screen has closed
  stage.SetPlayDungeonKey(SelectedDungeonKey, chapterIndex);
  QuestTracker::Set(QuestConditionTargetEnum::Content_Dungeon_Count, 1, QuestAddType::Add);
  StageStartSystem::OnStart(StageEnum::Dungeon);
}

}  // namespace Tessera
