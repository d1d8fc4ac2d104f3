#include "contents/story/story_screen.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "battle/stage/stage_levels.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/story/story_rules.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

void Play(std::string_view episodeKey) {
  if (StageDataInfoSystem::GetPlayStageType() == StageEnum::Story) return;  // a second tap
  if (!StoryCheckSystem::IsPassedPrevEpisode(episodeKey))
    return Alert::FlowNotice::Key("Lang_Story_Need_Prev_Episode_Clear");
  StoryStartSystem::OnStartStory(episodeKey);
}

}  // namespace

// --- A page

void ContentStoryEpisodeSlotUIEntity::OnInit(std::string_view key) {
  EpisodeKey = key;
  const StoryEpisodeInfo& episode = *StoryDataInfoSystem::GetEpisodeInfo(key);
  TextUIDic[TextEnum::Set_Episode_Name].Set(GetWord::Key(episode.Story_Episode_Lang_Key));
  ImageUIic[ImageEnum::Set_Picture].Set(episode.Picture_Address);
  ButtonUIDic[ButtonEnum::Button_Select_Episode].OnClick.Add([this] { Play(EpisodeKey); });
}

void ContentStoryEpisodeSlotUIEntity::OnRefreshUI() {
  constexpr Colour kWritten{1, 1, 1, 1}, kToCome{.42f, .34f, .62f, 1};
  const bool isClear = StoryCheckSystem::IsClear(EpisodeKey),
             isOpen = StoryCheckSystem::IsPassedPrevEpisode(EpisodeKey);
  GetObjectUIDic[GetObjectEnum::Get_Done].SetActive(isClear);
  GetObjectUIDic[GetObjectEnum::Get_Next].SetActive(isOpen && !isClear);
  GetObjectUIDic[GetObjectEnum::Get_Lock].SetActive(!isOpen);
  ImageUIic[ImageEnum::Set_Picture].SetColour(isOpen ? kWritten : kToCome);
  TextUIDic[TextEnum::Set_Status].Set(isClear ? GetWord::Key("Lang_Story_Complete") : "");

  const std::string& pack = StoryDataInfoSystem::GetEpisodeInfo(EpisodeKey)->Story_Clear_Reward_Pack_Key;
  const ItemList reward = isClear ? ItemList() : ItemPackSystem::GetItemPackList(pack);
  GetObjectUIDic[GetObjectEnum::Get_Reward_Panel].SetActive(!reward.empty());
  if (reward.empty()) return;
  ImageUIic[ImageEnum::Set_Reward_Icon].Set(ItemDataInfoSystem::GetItemIcon(reward.front().ItemKey));
  TextUIDic[TextEnum::Set_Reward_Amount].Set(std::to_string(reward.front().Amount));
}

// --- The journal

void ContentStoryUIManager::OnInit() {
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Main_Title].Set(GetWord::Key("Lang_Story_Title"));
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &ContentStoryUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add([] { Alert::Help::Key("Lang_Content_Story_Guide"); });
  ButtonUIDic[ButtonEnum::Button_Continue].OnClick.Add([] {
    if (StageDataInfoSystem::GetPlayStageType() != StageEnum::Story) StoryStartSystem::OnContinueStory();
  });
  EpisodeSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Episode], ContentSTO::GetInstance().StoryEpisodeInfoDic,
      [](ContentStoryEpisodeSlotUIEntity& slot, const auto& row) { slot.OnInit(row.first); });
}

void ContentStoryUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_Story")) return;
  SoundManager::GetInstance().PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Story");
  ShowScreen(*this);
  OnOpenEpisodeWindowUI();
}

void ContentStoryUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  SoundManager::GetInstance().PlaySys.OnBGMBridgeStop();
  HideScreen(*this);
}

void ContentStoryUIManager::OnOpenEpisodeWindowUI() {
  for (size_t i = 0; i < EpisodeSlotList.Count(); ++i) EpisodeSlotList[i].OnRefreshUI();
  ShowNextPage();
  WindowUIDic[WindowEnum::Window_Episode].SetActive(true);
  ScrollToNextPage();
}

// Shows the next episode and, above it, Ibby's note on the previous one.
void ContentStoryUIManager::ShowNextPage() {
  const std::vector<std::string>& written = *GetData::PlayerContentData()->StoryClearEpisodeKeyList;
  const StoryEpisodeInfo* last =
      written.empty() ? nullptr : StoryDataInfoSystem::GetEpisodeInfo(written.back());
  TextUIDic[TextEnum::Set_Note].Set(GetWord::Key(last ? last->Note_Lang_Key : "Lang_Story_First_Note"));

  const StoryEpisodeInfo* next =
      StoryDataInfoSystem::GetEpisodeInfo(StoryDataInfoSystem::GetNextEpisodeKey());
  ButtonUIDic[ButtonEnum::Button_Continue].SetActive(next);
  const StoryEpisodeInfo* shown = next ? next : last;
  if (!shown) return;
  TextUIDic[TextEnum::Set_Chapter_Level].Set(
      GetWord::Key("Lang_Story_Episode_N", {std::to_string(shown->Sort_Index)}));
  TextUIDic[TextEnum::Set_Next_Name].Set(
      GetWord::Key(next ? std::string_view(next->Story_Episode_Lang_Key) : "Lang_Story_Ending"));
  TextUIDic[TextEnum::Set_Next_Stage].Set(
      next ? GetWord::Key("Lang_Default_As_Hard_As_N",
                          {StageMainStageLevelSystem::GetComparableStageName(next->Stage_Level)})
           : "");
  ImageUIic[ImageEnum::Set_Next_Picture].Set(shown->Picture_Address);
}

void ContentStoryUIManager::ScrollToNextPage() {
  auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Episode_Scroll].Get<ScrollView>();
  if (!scroll) return;
  for (size_t i = 0; i < EpisodeSlotList.Count(); ++i)
    if (EpisodeSlotList[i].EpisodeKey == StoryDataInfoSystem::GetNextEpisodeKey())
      ScrollRectExtension::ScrollToCore(*scroll, EpisodeSlotList[i].Object(), .5);
}

}  // namespace Tessera
