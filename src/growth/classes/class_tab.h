// The class tab of the hero screen: the next guardian to beat, and the cards of the classes. The page is
// created once and enabled whenever its tab is shown.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"
#include "growth/classes/class_slot.h"

namespace Tessera {

class AbilityClassTabUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AbilityClassTabUI";
  WIDGETS(ButtonEnum, Button_Class_Preset_1, Button_Class_Preset_2, Button_Class_Preset_3,
          Button_Class_Preset_4, Button_Class_Preset_5, Button_Class_Preset_Guide, Button_Class_Ability_Set,
          Button_Class_Go_Challenge)
  WIDGETS(TextEnum, Set_Class_Card_Set_Need_Item_Amount,
          Set_Lang_Ability_Inventory_UI_Button_Class_Ability_Set, Set_Class_Card_Reset_Button_Item_Amount,
          Set_Lang_Ability_Inventory_UI_Button_Class_Go_Challenge, Set_Next_Guardian, Set_Next_Class,
          Set_Next_Gain, Set_Next_Condition)
  WIDGETS(ImageEnum, Set_Class_Card_Set_Need_Item_Icon, Set_Class_Card_Reset_Button_Item_Icon,
          Set_Next_Ground, Set_Next_Figure)
  WIDGETS(SlotContentEnum, Slot_Content_Class_Challenge)

  void OnInit();
  void OnEnable() override;

  OrderedMap<int, AbilityInventoryClassChallengeSlotUIEntity*> ClassChallengeSlotUIEntityDic;  // by grade

  // --- Parts of the page

  class ClassChallengeSettingUISystem {
   public:
    explicit ClassChallengeSettingUISystem(AbilityClassTabUIEntity& page) : page_(page) {}
    void SetDefaultSlotUI();
    void OnRefreshUI();
    void OnUpgradeLockButtonClick(int classLevel);
    // Starts the fight against the next guardian if the player agrees.
    void OnGoChallenge();

   private:
    void ShowNextGuardian();
    AbilityClassTabUIEntity& page_;
  };

  class PresetButtonUISystem {
   public:
    explicit PresetButtonUISystem(AbilityClassTabUIEntity& page) : page_(page) {}
    void OnClassPresetChange(int presetNo);
    void OnSelectedToButtonDisable(int presetNo);

   private:
    AbilityClassTabUIEntity& page_;
  };

  class ClassCardResetButtonUISystem {
   public:
    explicit ClassCardResetButtonUISystem(AbilityClassTabUIEntity& page) : page_(page) {}
    // A new press replaces one that still waits for the player's answer.
    void OnClassCardReset();
    void OnRefreshCardResetNeedItemButtonUI();

   private:
    Routine Reset();
    void ShowRolled();
    AbilityClassTabUIEntity& page_;
    RoutineHandle resetHandle_;
  };

  ClassChallengeSettingUISystem ClassChallengeSettingUISys{*this};
  PresetButtonUISystem PresetButtonUISys{*this};
  ClassCardResetButtonUISystem ClassCardResetButtonUISys{*this};
};

}  // namespace Tessera
