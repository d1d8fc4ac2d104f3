// The screen with all kinds of fairies and the details of each.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "companions/fairies/fairy_slots.h"
#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class PetFairyCollectionUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetFairyCollectionUI";
  WIDGETS(ButtonEnum, BlackWall, Button_Close, Button_Win_Close, Button_Left, Button_Right)
  WIDGETS(TextEnum, Set_Lang_Pet_Fairy_Collection_UI_Title, Set_Fairy_Name)
  WIDGETS(ImageEnum, Set_Full_Profile)
  WIDGETS(SlotContentEnum, Slot_Content_SR, Slot_Content_R, Slot_Content_N, Slot_Content_Effect)
  WIDGETS(WindowEnum, Window_Fairy_Info)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnOpenInfoWindowUI(std::string_view fairyKey);
  void OnCloseInfoWindowUI() { info_.Close(); }

  std::string SelectedFairyKey;

 private:
  void Step(int by);  // shows the previous (-1) or next (1) kind; does nothing at the ends

  std::vector<PetFairySlotUIEntity*> slots_;  // in the order on the screen
  SlotList<PetFairyEffectSlotUIEntity> effects_;
  ScreenWindow info_;
};

}  // namespace Tessera
