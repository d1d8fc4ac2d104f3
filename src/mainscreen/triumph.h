// The end of an effort, on a stage of its own: who has done it cheers, and what he has reached is the largest
// thing in sight. Whoever ends one tells it, and needn't judge it:
//
//   Celebrate({.title = GetWord::Key("Lang_World_Boss_Alert_New_Best_Damage"),
//              .before = best, .now = damage, .measure = GetWord::Key("Lang_World_Boss_UI_Best_Damage")});
//
// More than ever before takes the whole screen, anything less a band across it. Nobody is held up: the game
// goes on behind it, it steps aside by itself, and a tap ends it.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/message_popups.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

struct Triumph {
  std::string title;                     // stamped on it, once it is reached
  std::string figure = {}, emblem = {};  // pictures; without them the hero cheers as he is

  // What was reached: by its name, or a number that counts up past the highest before.
  std::string name = {};
  double before = 0, now = 0;
  std::string measure = {};  // what that is
  std::string gain = {};     // what it gives; of a number, by how much it is higher

  std::string thingsTitle = {};
  std::vector<ShownThing> things = {};

  std::string_view sound = "Sound_Triumph";  // of the stamp
};

void Celebrate(const Triumph& triumph);

class TriumphUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "TriumphUI";
  WIDGETS(ButtonEnum, Button_Close)
  WIDGETS(TextEnum, Set_Title, Set_Reached, Set_Measure, Set_Gain, Set_Things_Title)
  WIDGETS(ImageEnum, Set_Figure, Set_Emblem, Set_Share)
  WIDGETS(WindowEnum, Window_Stage, Window_Band)
  WIDGETS(SlotContentEnum, Slot_Content_Thing)
  WIDGETS(GetObjectEnum, Get_Hero, Get_Title, Get_Things, Get_Confetti)

  void OnInit();
  void OnOpenUI(const Triumph& triumph);
  void OnCloseUI();

 private:
  Routine Show(Triumph triumph);
  void Count(const Triumph& triumph);
  void Stamp(const Triumph& triumph);
  void ShowStamped(bool isShown);
  void OnReturnToFront();

  bool isGreat_ = false;
  SlotList<MessageThingSlotUIEntity> things_;
  RoutineHandle showing_;
};

}  // namespace Tessera
