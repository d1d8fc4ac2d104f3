// What a draw gave, thing by thing. A rare one colours the light before it is seen; a great one takes the
// stage and then drops into its place. Afterwards the player draws again, once or on and on.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "items/summon/draw_counts.h"

namespace Tessera {

class GachaSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GachaSlotUI";
  WIDGETS(TextEnum, Set_Item_Amount)
  WIDGETS(ImageEnum, Set_Class_Back, Set_Item_Icon, Set_Star_Grade)
  WIDGETS(GetObjectEnum, Get_Particle_Panel, Get_Item_Panel)

  // Takes its place, still unseen.
  void OnInit(const ItemInventoryData& item);
  void Reveal() { RestartRoutine(reveal_, Sparkle(), this); }
  void ShowAtOnce();

  std::string ItemKey;

 private:
  Routine Sparkle();
  RoutineHandle reveal_;
};

class GachaUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GachaUI";
  WIDGETS(ButtonEnum, Retry_Type1_Button, Retry_Type2_Button, Retry_Type3_Button, Close_Button, Skip_Button,
          Button_Continue)
  WIDGETS(TextEnum, Set_Retry_Type1_Button, Set_Type1_Need_Item_Amount, Set_Retry_Type2_Button,
          Set_Type2_Need_Item_Amount, Set_Retry_Type3_Button, Set_Type3_Need_Item_Amount,
          Set_Lang_Gacha_UI_Close, Set_Lang_Gacha_UI_Skip, Set_Button_Continue, Set_Money, Set_Great_Name)
  WIDGETS(ImageEnum, Set_Type1_Need_Item_Icon, Set_Type2_Need_Item_Icon, Set_Type3_Need_Item_Icon,
          Set_Pool_Icon, Set_Great_Ground, Set_Great_Icon, Set_Great_Star_Grade)
  WIDGETS(SlotContentEnum, Slot_Content_Item)
  WIDGETS(GetObjectEnum, Get_Gacha_Button_Panel, Get_Continue_Check, Get_Poor_Type1, Get_Poor_Type2,
          Get_Poor_Type3, Get_Omen, Get_Great)

  void OnInit();
  void OnOpenUI(std::string_view gachaKey, const std::vector<std::string>& itemKeys);
  void OnCloseUI();
  // Ends the reveal with everything in its place.
  void OnSkip();
  void OnContinueGachaButton();

  std::string CurrentGachaKey;
  const SlotList<GachaSlotUIEntity>& Slots() const { return slots_; }

 private:
  Routine Show();
  void StopShow();
  void Retry(GachaCountEnum size);
  void ShowButtons(bool isPrinting);
  void SetContinue(bool isOn);

  SlotList<GachaSlotUIEntity> slots_;
  RoutineHandle show_;
  bool isPrinting_ = false;
  bool isContinueGacha_ = false;
  int continueGachaCount_ = 0;  // slots revealed since the player began to draw on and on, or closed
  bool isSavePending_ = false;  // so many that the server should know them
};

}  // namespace Tessera
