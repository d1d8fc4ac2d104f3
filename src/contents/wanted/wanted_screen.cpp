#include "contents/wanted/wanted_screen.h"

#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "contents/content_table.h"
#include "contents/wanted/wanted_rules.h"
#include "core/data/resource_load_system.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_packs.h"
#include "items/popups/item_look.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

constexpr int kMissions = 10;

WantedChoice& Chosen() {
  return RunData<WantedChoice>();
}

std::string NeededLevel(const WantedInfo& castle) {
  return GetWord::Key("Lang_Wanted_UI_Locked", {std::to_string(castle.Open_Level_Condition)});
}

}  // namespace

// --- Entries

void WantedAreaSlotUIEntity::OnInit(std::string_view key) {
  AreaKey = key;
  const WantedInfo& castle = *WantedDataInfoSystem::GetWantedInfo(key);
  ImageUIic[ImageEnum::Set_Castle].Set(GetSprite::Path(castle.Area_Icon_Address));
  Object().SetPosition({castle.Position_X, castle.Position_Y});
  // Castles are unlocked in order.
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Castle], [this] {
    return WantedDataInfoSystem::GetCurrentCastleKey() == AreaKey ? ""
                                                                  : "Lang_Content_Wanted_UI_Do_Not_Attack";
  });
}

void WantedAreaSlotUIEntity::OnRefreshUI() {
  const WantedInfo& castle = *WantedDataInfoSystem::GetWantedInfo(AreaKey);
  const bool isOpen = WantedDataInfoSystem::IsOpenConditionPass(AreaKey);
  const bool isCurrent = WantedDataInfoSystem::GetCurrentCastleKey() == AreaKey;
  const auto* lord = WantedDataInfoSystem::GetCastleData(AreaKey, kMissions);
  TextUIDic[TextEnum::Set_Castle_Name].Set(isOpen ? GetWord::Key(castle.Main_Name_Language_Key)
                                                  : NeededLevel(castle));
  const bool isClear = lord && WantedCheckSystem::IsClear(*lord);
  ButtonUIDic[ButtonEnum::Button_Castle].SetInteractable(isOpen && (isCurrent || !isClear));
  GetObjectUIDic[GetObjectEnum::Get_Current].SetActive(isCurrent && isOpen && !isClear);
  GetObjectUIDic[GetObjectEnum::Get_Clear].SetActive(isClear);
  GetObjectUIDic[GetObjectEnum::Get_Lock].SetActive(!isOpen || (!isCurrent && !isClear));
}

void WantedMissionSlotUIEntity::Show(const WantedAreaRowData& mission) {
  CastleIndex = mission.Index_No;
  const bool isClear = WantedCheckSystem::IsClear(mission);
  ButtonUIDic[ButtonEnum::Button_Select].SetInteractable(!isClear);
  GetObjectUIDic[GetObjectEnum::Get_Lock].SetActive(isClear);
  GetObjectUIDic[GetObjectEnum::Get_Selected].SetActive(CastleIndex == Chosen().SelectedWantedMissionIndex);
  TextUIDic[TextEnum::Set_Remain_Count].Set(isClear ? GetWord::Key("Lang_Wanted_UI_Already_Complete") : "");
  TextUIDic[TextEnum::Set_Castle_Sub_Name].Set(GetWord::Key(mission.Boss_Name_Language_Key));
  ImageUIic[ImageEnum::Set_Castle_Icon].Set(GetSprite::Path(mission.Sub_Icon_Address));
}

// --- The map

void ContentWantedUIManager::OnInit() {
  SetKeyTexts(*this);
  using Wanted = ContentWantedUIManager;
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &Wanted::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Content_Wanted_UI_Guide_Desc", Speaker::Marco); });
  for (const ButtonEnum button : {ButtonEnum::BackWall_Win_Area, ButtonEnum::Button_Cancel})
    ButtonUIDic[button].OnClick.Add({this, &Wanted::OnCloseWindowAreaUI});
  ButtonUIDic[ButtonEnum::Button_Attack].OnClick.Add({this, &Wanted::OnAttackCastleButtonClick});

  MainCastleSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Castle],
                          ContentSTO::GetInstance().WantedInfoDic,
                          [this](WantedAreaSlotUIEntity& slot, const auto& row) {
                            slot.OnInit(row.first);
                            slot.ButtonUIDic[WantedAreaSlotUIEntity::ButtonEnum::Button_Castle].OnClick.Add(
                                [this, &slot] { OnOpenWindowAreaUI(slot.AreaKey); });
                          });
  MissionSlotList.OnMade = [this](WantedMissionSlotUIEntity& slot) {
    slot.ButtonUIDic[WantedMissionSlotUIEntity::ButtonEnum::Button_Select].OnClick.Add(
        [this, &slot] { OnCastleMissionSelectButtonClick(slot.CastleIndex); });
  };
  MissionSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Mission], kMissions);
}

void ContentWantedUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_Wanted")) return;
  OnCloseWindowAreaUI();
  WantedDataInfoSystem::SetCurrentPlayCastleKeyAndIndex();
  for (size_t i = 0; i < MainCastleSlotList.Count(); ++i) MainCastleSlotList[i].OnRefreshUI();
  SoundManager::GetInstance().PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  ShowScreen(*this);
}

void ContentWantedUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  OnCloseWindowAreaUI();
  SoundManager::GetInstance().PlaySys.OnBGMBridgeStop();
  HideScreen(*this);
}

// --- The posters of a castle

void ContentWantedUIManager::OnOpenWindowAreaUI(std::string_view castleKey) {
  if (!IsOpenUI()) return;
  if (WantedCheckSystem::IsAllClear()) return Alert::FlowNotice::Key("Lang_Wanted_UI_All_Clear");
  if (castleKey.empty()) {
    WantedDataInfoSystem::SetCurrentPlayCastleKeyAndIndex();
  } else {
    Chosen().SelectedWantedAreaKey = castleKey;
  }
  const std::string& castle = Chosen().SelectedWantedAreaKey;
  // The next castle may need a higher hero level.
  if (!WantedDataInfoSystem::IsOpenConditionPass(castle)) return;
  TextUIDic[TextEnum::Set_Area_Name].Set(
      GetWord::Key(WantedDataInfoSystem::GetWantedInfo(castle)->Main_Name_Language_Key));
  ShowMissions();
  ShowPoster();
  area_.Open(WindowUIDic[WindowEnum::Window_Area], {this, &ContentWantedUIManager::OnCloseWindowAreaUI});
}

void ContentWantedUIManager::ShowMissions() {
  std::vector<const WantedAreaRowData*> missions;
  for (int index = 1; index <= kMissions; ++index)
    if (const auto* mission = WantedDataInfoSystem::GetCastleData(Chosen().SelectedWantedAreaKey, index))
      missions.push_back(mission);
  MissionSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Mission], missions,
      [](WantedMissionSlotUIEntity& slot, const WantedAreaRowData* mission) { slot.Show(*mission); });
}

void ContentWantedUIManager::ShowPoster() {
  const auto& [castle, index] = std::tie(Chosen().SelectedWantedAreaKey, Chosen().SelectedWantedMissionIndex);
  const WantedAreaRowData* mission = WantedDataInfoSystem::GetCastleData(castle, index);
  if (!mission) return;
  TextUIDic[TextEnum::Set_Win_Castle_Name].Set(GetWord::Key(mission->Sub_Name_Language_Key));
  TextUIDic[TextEnum::Set_Win_Castle_Boss_Name].Set(GetWord::Key(mission->Boss_Name_Language_Key));
  TextUIDic[TextEnum::Set_Win_Castle_Desc].Set(GetWord::Key(mission->Boss_Description_Language_Key));
  TextUIDic[TextEnum::Set_Win_Castle_Stage].Set(
      GetWord::Key("Lang_Default_As_Hard_As_N",
                   {StageMainStageLevelSystem::GetComparableStageName(mission->StageLevel())}));
  ImageUIic[ImageEnum::Set_Boss].Set(mission->Poster_Address);
  ButtonUIDic[ButtonEnum::Button_Attack].SetInteractable(WantedDataInfoSystem::IsMissionPlay(castle, index));

  struct Place {
    ImageEnum icon, ground;
    TextEnum amount;
  };
  constexpr Place kPlaces[] = {{ImageEnum::Set_First_Reward_Icon, ImageEnum::Set_First_Reward_Ground,
                                TextEnum::Set_First_Reward_Amount},
                               {ImageEnum::Set_Second_Reward_Icon, ImageEnum::Set_Second_Reward_Ground,
                                TextEnum::Set_Second_Reward_Amount}};
  const ItemList rewards = ItemPackSystem::GetItemPackList(mission->Reward_Item_Pack_Key);
  for (size_t i = 0; i < std::min(rewards.size(), std::size(kPlaces)); ++i) {
    ShowItemLook(rewards[i].ItemKey, ImageUIic[kPlaces[i].icon], ImageUIic[kPlaces[i].ground]);
    TextUIDic[kPlaces[i].amount].Set(GetWord::ShortNumber(double(rewards[i].Amount)));
  }
}

void ContentWantedUIManager::OnCastleMissionSelectButtonClick(int castleIndex) {
  Chosen().SelectedWantedMissionIndex = castleIndex;
  ShowMissions();
  ShowPoster();
  ShowAsWhole(Object());
}

void ContentWantedUIManager::OnAttackCastleButtonClick() {
  if (RunData<StageContainer>().PlayStageType == StageEnum::Wanted) return;  // a second tap
  if (!WantedDataInfoSystem::IsMissionPlay(Chosen().SelectedWantedAreaKey,
                                           Chosen().SelectedWantedMissionIndex))
    return Alert::FlowNotice::Key("Lang_Content_Wanted_UI_Do_Not_Attack");
  StageStartSystem::OnStart(StageEnum::Wanted);
}

}  // namespace Tessera
