#include "contents/content_inventory.h"

#include <algorithm>
#include <vector>

#include "account/title/server_time.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "mainscreen/global_menu.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

struct Door {
  std::string_view key;
  void (*open)();
};

constexpr Door kDoors[] = {
    {"Content_General_Boss", Opens<GeneralBossUIManager>},
    {"Content_Infinite_Tower", Opens<ContentTowerUIManager>},
    {"Content_Dungeon", Opens<ContentDungeonUIManager>},
    {"Content_Duel", Opens<ContentArenaUIManager>},
    {"Content_Wanted", Opens<ContentWantedUIManager>},
    {"Content_Story", Opens<ContentStoryUIManager>},
};

void OnFarmingContentButton(std::string_view contentKey) {
  SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
  const Door* door = std::ranges::find(kDoors, contentKey, &Door::key);
  if (door != std::end(kDoors)) door->open();
}

using Hub = ContentInventoryUIManager;
const TabGroup<Hub::TabContentEnum>::Row kTabs[] = {
    {Hub::ButtonEnum::Tab_Button_First, Hub::TabContentEnum::Tab_Content_First,
     Hub::GetObjectEnum::Get_Acitve_Tab_Button_First},
    {Hub::ButtonEnum::Tab_Button_Second, Hub::TabContentEnum::Tab_Content_Second,
     Hub::GetObjectEnum::Get_Active_Tab_Button_Second}};

}  // namespace

// --- An entry

void ContentInventorySlotUIEntity::OnInit(std::string_view key, const ContentInfo& info) {
  ContentKey = key;
  TextUIDic[TextEnum::Set_Name].Set(GetWord::Key(info.Name_Language_Key));
  TextUIDic[TextEnum::Set_Description].Set(GetWord::Key(info.Description_Language_Key));
  ImageUIic[ImageEnum::Set_Background].Set(info.Banner_Address);
  ButtonUIDic[ButtonEnum::Content_Button].OnClick.Add([this] { OnFarmingContentButton(ContentKey); });
}

void ContentInventorySlotUIEntity::OnRefreshUI() {
  std::string stage;
  const bool isLocked = OpenCheckSystem::IsNotYetOpen(ContentKey, stage);
  GetObjectUIDic[GetObjectEnum::Get_Lock_Panel].SetActive(isLocked);
  TextUIDic[TextEnum::Set_Lock_Level_Condition].Set(
      GetWord::Key("Lang_Content_Inventory_UI_Lock_Level_Condition", {stage}));
}

// --- The menu

void ContentInventoryUIManager::OnInit() {
  SetKeyTexts(*this);
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { OnSelectTab(tab); });
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &ContentInventoryUIManager::OnCloseUI});
  SetSlots(1, SlotContentEnum::Slot_Content_First_List, FarmingSlotEntityDic);
  SetSlots(2, SlotContentEnum::Slot_Content_Second_List, SecondSlotEntityDic);
}

void ContentInventoryUIManager::SetSlots(int category, SlotContentEnum list, SlotDic& slots) {
  std::vector<std::pair<std::string, ContentInfo>> doors;
  for (const auto& row : ContentSTO::GetInstance().InfoDic)
    if (row.second.Category_Index == category) doors.push_back(row);
  std::ranges::stable_sort(doors, {}, [](const auto& door) { return door.second.UI_Sort_No; });
  for (const auto& [key, info] : doors) {
    auto& slot = SlotUISystem::GetSlotToContent<ContentInventorySlotUIEntity>(SlotContentUIDic[list]);
    slot.OnInit(key, info);
    slots[key] = &slot;
  }
}

void ContentInventoryUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  OnSelectTab(TabContentEnum::Tab_Content_First);
  ShowMenu(*this, GlobalMenuUIManager::ButtonEnum::ContentsUI_Button);
}

void ContentInventoryUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::ContentsUI_Button);
}

void ContentInventoryUIManager::OnSelectTab(TabContentEnum tab) {
  tabs_.Choose(tab);
  const SlotDic& shown =
      tab == TabContentEnum::Tab_Content_First ? FarmingSlotEntityDic : SecondSlotEntityDic;
  for (const auto& [key, slot] : shown) slot->OnRefreshUI();
}

}  // namespace Tessera
