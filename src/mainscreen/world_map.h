// The world map: buttons that lead to the places of the game, and the hero's position on the road.
#pragma once

#include <string>

#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

NAMED_ENUM(WorldPointEnum, MainCastle, InfiniteTower, WorldBoss, Wanted, Arena, Story, Stage, Dungeon,
           Content, TreasureBox, Town, Player, UnExplored)

// Positions are pixels of the map's picture.
struct WorldInfo {
  WorldPointEnum Point_Type = WorldPointEnum::UnExplored;
  std::string Point_Name_Language_Key;
  float Position_X = 0, Position_Y = 0;
  RECORD_FIELDS(Point_Type, Point_Name_Language_Key, Position_X, Position_Y)
};

struct WorldPointTypeInfo {
  std::string Icon_Address;
  RECORD_FIELDS(Icon_Address)
};

// The hero's position while the highest stage that he has reached is in this range.
struct WorldPositionStageInfo {
  int Start_Stage_Level = 0, End_Stage_Level = 0;
  float Position_X = 0, Position_Y = 0;
  RECORD_FIELDS(Start_Stage_Level, End_Stage_Level, Position_X, Position_Y)
};

struct WorldSTO : Table<WorldSTO> {
  static constexpr std::string_view kName = "WorldSTO";
  OrderedMap<std::string, WorldInfo> WorldInfoDic;
  OrderedMap<std::string, WorldPointTypeInfo> WorldPointTypeInfoDic;  // key: the name of a WorldPointEnum
  OrderedMap<std::string, WorldPositionStageInfo> WorldPositionStageInfoDic;
  RECORD_FIELDS(WorldInfoDic, WorldPointTypeInfoDic, WorldPositionStageInfoDic)
};

class WorldMapPointSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "WorldMapPointSlotUI";
  WIDGETS(ButtonEnum, Button_Go)
  WIDGETS(TextEnum, Set_Name)
  WIDGETS(ImageEnum, Set_Icon)

  void Show(WorldPointEnum type, std::string_view name, Vec2 place);
};

class WorldMapUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "WorldMapUI";
  WIDGETS(ButtonEnum, Button_Battle, Button_Treasure, Button_Occupy, Button_Close, Button_Guide,
          Button_Castle_Close)
  WIDGETS(TextEnum, Set_Title, Set_Lang_World_Map_UI_Button_Battle, Set_Lang_World_Map_UI_Button_Treasure,
          Set_Lang_World_Map_UI_Button_Occupy, Set_Castle_Title, Set_Lang_World_Map_UI_Castle)
  WIDGETS(WindowEnum, Window_Castle)
  WIDGETS(GetObjectEnum, Get_Map_Panel)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnOpenWindowCastle();
  void OnCloseWindowCastle() { castle_.Close(); }

 private:
  void SetPoints();
  void ShowHero();
  void OnPointButtonClick(WorldPointEnum type);

  WorldMapPointSlotUIEntity* hero_ = nullptr;
  ScreenWindow castle_;
};

}  // namespace Tessera
