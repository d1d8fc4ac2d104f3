#include "contents/tower/tower_screen.h"

#include <algorithm>
#include <ranges>

#include "battle/stage/stage_start.h"
#include "contents/tower/tower_rules.h"
#include "contents/tower/tower_table.h"
#include "core/data/setting_sto.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "items/item_packs.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

constexpr int kFloorsShown = 4;

bool IsTopReachedAndNotice() {
  if (!InfiniteTowerCheckSystem::IsMaxFloor()) return false;
  Alert::FlowNotice::Key("Lang_Content_Infinite_Tower_Alert_Max_Floor");
  return true;
}

}  // namespace

// --- A floor

void ContentTowerSlotUIEntity::OnInit(int floorKey) {
  FloorKey = floorKey;
  const int next = InfiniteTowerDataInfoSystem::GetPlayFloorLevel();
  const bool isNext = floorKey == next;
  GetObjectUIDic[GetObjectEnum::Get_Open_Background].SetActive(isNext);
  GetObjectUIDic[GetObjectEnum::Get_Close_Background].SetActive(!isNext);
  GetObjectUIDic[GetObjectEnum::Get_Floor_Panel].SetActive(floorKey > 0);
  GetObjectUIDic[GetObjectEnum::Get_Reward_Panel].SetActive(floorKey >= next);
  ButtonUIDic[ButtonEnum::Button_Challenge].Object().SetActive(isNext);
  ShowMonsters();
  if (floorKey <= 0) return;

  const InfiniteTowerInfo floor = InfiniteTowerDataInfoSystem::GetPlayInfinityTowerInfoByFloor(floorKey);
  const std::string& pack = floor.Reward_Item_Pack_Key;
  TextUIDic[TextEnum::Set_Floor_Level].Set(GetWord::Key("Lang_Default_N_Floor", {std::to_string(floorKey)}));
  TextUIDic[TextEnum::Set_Floor_Name].Set(GetWord::Key(floor.Floor_Name_Language_Key));
  ImageUIic[ImageEnum::Set_Reward_Icon].Set(ItemPackSystem::GetFirstItemIcon(pack));
  TextUIDic[TextEnum::Set_Reward_Amount].Set(
      NumberSystem::Grouped(double(ItemPackSystem::GetFirstItemAmount(pack))));
}

void ContentTowerSlotUIEntity::ShowMonsters() {
  std::vector<std::string> pictures;
  if (InfiniteTowerCheckSystem::IsDoPlay(FloorKey))
    pictures = InfiniteTowerDataInfoSystem::GetTowerMonsterSpriteList(FloorKey);
  size_t shown = 0;
  for (const ImageEnum place :
       {ImageEnum::Set_Monster_1, ImageEnum::Set_Monster_2, ImageEnum::Set_Monster_3}) {
    const bool isThere = shown < pictures.size();
    if (isThere) ImageUIic[place].Set(pictures[shown++]);
    ImageUIic[place].Object().SetActive(isThere);
  }
}

// --- The tower

void ContentTowerUIManager::OnInit() {
  TextUIDic[TextEnum::Set_Lang_Content_Tower_UI_Title].Set(GetWord::Key("Lang_Content_Tower_UI_Title"));
  TextUIDic[TextEnum::Set_Lang_Content_Dungeon_UI_Button_Auto_Play].Set(
      GetWord::Key("Lang_Content_Tower_UI_Button_Auto_Play"));
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &ContentTowerUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Content_Tower_Guide_Desc"); });
  Button& autoPlay = ButtonUIDic[ButtonEnum::Button_Auto_Play];
  ButtonExtension::OnSetNeed(autoPlay, [] {
    return StageTypeSystem::OnGet() == StageEnum::HomeTown ? "Lang_Content_Tower_UI_Auto_Play_In_Town" : "";
  });
  autoPlay.OnClick.Add({this, &ContentTowerUIManager::OnAutoPlayButtonClick});
  FloorSlotEntityList.OnMade = [this](ContentTowerSlotUIEntity& slot) {
    SetKeyTexts(slot);
    slot.ButtonUIDic[ContentTowerSlotUIEntity::ButtonEnum::Button_Challenge].OnClick.Add(
        [this, &slot] { OnChallengeButtonClick(slot.FloorKey); });
  };
  FloorSlotEntityList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_List], kFloorsShown);
}

void ContentTowerUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_Infinite_Tower")) return;
  const int top =
      std::min(InfiniteTowerDataInfoSystem::GetPlayFloorLevel() + 1, SettingSTO::InfiniteTowerMaxFloor);
  FloorSlotEntityList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List],
                           std::views::iota(0, kFloorsShown),
                           [top](ContentTowerSlotUIEntity& slot, int row) { slot.OnInit(top - row); });
  SoundManager::GetInstance().PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  ShowScreen(*this);
}

void ContentTowerUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  SoundManager::GetInstance().PlaySys.OnBGMBridgeStop();
  HideScreen(*this);
}

void ContentTowerUIManager::OnAutoPlayButtonClick() {
  if (StageTypeSystem::OnGet() != StageEnum::MainWorld || InfiniteTowerCheckSystem::IsTowerAutoPlay()) return;
  if (IsTopReachedAndNotice()) return;
  InfiniteTowerAutoPlaySystem::OnSetStartAutoPlay();
  StageStartSystem::OnStart(StageEnum::InfiniteTower);
}

void ContentTowerUIManager::OnChallengeButtonClick(int floorKey) {
  if (IsTopReachedAndNotice() || !InfiniteTowerCheckSystem::IsDoPlay(floorKey)) return;
  StageStartSystem::OnStart(StageEnum::InfiniteTower);
}

}  // namespace Tessera
