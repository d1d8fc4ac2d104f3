// Every screen of the game with its class, its place in UIManager and how far in front it is drawn.
#pragma once

#include <span>

#include "core/screens/ui_prefabs.h"
#include "engine/canvas/widget_lists.h"

namespace Tessera {

class SceneObject;
class UIManager;

// From back to front. A screen that opens comes in front of the others of its layer. The wall between two
// stages and the news of the fight hide the fight but not the menu in which the player is busy.
NAMED_ENUM(ScreenLayer, World, Hud, Wall, FightNews, Menu, Bar, Popup, PowerSave, Notice)

struct ScreenRow {
  UIPrefabs value;  // also the name of the layout
  ScreenLayer layer;
  void (*add)(UIManager&, SceneObject&);  // puts the screen's class on its object and into its field
  void (*init)(UIManager&);
  void (*close)(UIManager&);  // does nothing for the few that stay throughout
  WidgetLists (*widgets)();   // what the class expects of the layout
};

std::span<const ScreenRow> ScreenTable();

}  // namespace Tessera
