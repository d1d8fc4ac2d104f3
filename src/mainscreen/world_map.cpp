#include "mainscreen/world_map.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_start.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/data/resource_load_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "mainscreen/player_info.h"
#include "quests/padlocks.h"

namespace Tessera {

namespace {

struct Destination {
  WorldPointEnum type;
  void (*go)();
  std::string_view openKey = {};  // unlock key; empty if never locked
};

// The places that the map leads to. After a tap on one, the map closes even if the place refuses to open.
constexpr Destination kDestinations[] = {
    {WorldPointEnum::InfiniteTower, Opens<ContentTowerUIManager>, "Content_Infinite_Tower"},
    {WorldPointEnum::WorldBoss, Opens<WorldBossUIManager>, "Content_World_Boss"},
    {WorldPointEnum::Wanted, Opens<ContentWantedUIManager>, "Content_Wanted"},
    {WorldPointEnum::Arena, Opens<ContentArenaUIManager>, "Content_Duel"},
    {WorldPointEnum::Story, Opens<ContentStoryUIManager>, "Content_Story"},
    {WorldPointEnum::Stage, [] { StageStartSystem::OnStart(StageEnum::MainWorld); }},
    {WorldPointEnum::Dungeon, Opens<ContentDungeonUIManager>, "Content_Dungeon"},
    {WorldPointEnum::Content, Opens<ContentInventoryUIManager>},
    {WorldPointEnum::Town, [] { StageStartSystem::OnStart(StageEnum::HomeTown); }},
};

const Destination* DestinationOf(WorldPointEnum type) {
  const auto* found = std::ranges::find(kDestinations, type, &Destination::type);
  return found == std::end(kDestinations) ? nullptr : found;
}

}  // namespace

void WorldMapPointSlotUIEntity::Show(WorldPointEnum type, std::string_view name, Vec2 place) {
  const auto* look = WorldSTO::GetInstance().WorldPointTypeInfoDic.Find(EnumName(type));
  ImageUIic[ImageEnum::Set_Icon].Set(look ? GetSprite::Path(look->Icon_Address) : "");
  TextLegacyUIDic[TextEnum::Set_Name].Set(name);
  Object().SetPosition(place);
}

void WorldMapUIManager::OnInit() {
  const auto bind = [this](ButtonEnum button, Action action) {
    ButtonUIDic[button].OnClick.Add([action = std::move(action)] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      action();
    });
  };
  bind(ButtonEnum::Button_Close, {this, &WorldMapUIManager::OnCloseUI});
  bind(ButtonEnum::Button_Battle, Opens<SpinKingUIManager>);
  bind(ButtonEnum::Button_Treasure, {this, &WorldMapUIManager::OnOpenWindowCastle});
  bind(ButtonEnum::Button_Occupy, [] { Alert::FlowNotice::Key("Lang_Default_Not_Yet"); });
  bind(ButtonEnum::Button_Castle_Close, {this, &WorldMapUIManager::OnCloseWindowCastle});
  bind(ButtonEnum::Button_Guide, [] { Alert::Help::Key("Lang_World_Map_UI_Guide"); });
  Padlocks::Add(ButtonUIDic[ButtonEnum::Button_Battle], "Content_Spin_King");
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Title].Set(GetWord::Key("Lang_World_Map_UI_Title"));
  TextUIDic[TextEnum::Set_Castle_Title].Set(GetWord::Key("Lang_World_Map_UI_Button_Treasure"));
  SetPoints();
}

void WorldMapUIManager::SetPoints() {
  SceneObject& panel = GetObjectUIDic[GetObjectEnum::Get_Map_Panel];
  for (const auto& [key, info] : WorldSTO::GetInstance().WorldInfoDic) {
    auto& point = SlotUISystem::GetSlotToContent<WorldMapPointSlotUIEntity>(panel);
    point.Show(info.Point_Type, GetWord::Key(info.Point_Name_Language_Key),
               {info.Position_X, info.Position_Y});
    Button& go = point.ButtonUIDic["Button_Go"];
    go.OnClick.Add([this, type = info.Point_Type] { OnPointButtonClick(type); });
    if (const Destination* destination = DestinationOf(info.Point_Type);
        destination && !destination->openKey.empty())
      Padlocks::Add(go, destination->openKey);
  }
  hero_ = &SlotUISystem::GetSlotToContent<WorldMapPointSlotUIEntity>(panel);
  hero_->ButtonUIDic["Button_Go"].OnClick.Add([] { Screen<PlayerInfoUIManager>().OnOpenUI(); });
}

void WorldMapUIManager::OnOpenUI() {
  if (IsOpenUI()) return;
  ShowHero();
  ShowScreen(*this);
}

void WorldMapUIManager::ShowHero() {
  const int level = StageDataInfoSystem::GetMaxPlayStage();
  for (const auto& [key, stop] : WorldSTO::GetInstance().WorldPositionStageInfoDic)
    if (stop.Start_Stage_Level <= level && level <= stop.End_Stage_Level)
      hero_->Show(WorldPointEnum::Player, GetData::UserInfo()->DisplayNickname,
                  {stop.Position_X, stop.Position_Y});
}

void WorldMapUIManager::OnCloseUI() {
  OnCloseWindowCastle();
  HideScreen(*this);
}

void WorldMapUIManager::OnOpenWindowCastle() {
  castle_.Open(WindowUIDic[WindowEnum::Window_Castle], {this, &WorldMapUIManager::OnCloseWindowCastle});
}

void WorldMapUIManager::OnPointButtonClick(WorldPointEnum type) {
  SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
  if (const Destination* destination = DestinationOf(type)) {
    destination->go();
    return OnCloseUI();
  }
  type == WorldPointEnum::UnExplored ? Alert::FlowNotice::Key("Lang_World_Map_UI_Not_Explored")
                                     : Alert::FlowNotice::Key("Lang_Default_Not_Yet");
}

}  // namespace Tessera
