// The row of buttons at the lower edge that opens and closes the eight big screens of the game. A press on
// the open screen's button closes it. The big screens open and close with ShowMenu and HideMenu, by whatever
// way, so that the lights and the joystick follow them.
#pragma once

#include "core/screens/ui_manager.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class GlobalMenuUIManager;

// Which menus rest in which stages.
namespace DoNotUseCheckSystem {
bool IsDoNotOpenByStageType(std::string_view menuName);
}  // namespace DoNotUseCheckSystem

class GlobalMenuUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GlobalMenuUI";
  WIDGETS(ButtonEnum, AbilityUI_Button, EquipmentUI_Button, Shop_Button, SkillUI_Button, Pet_Button,
          GachaUI_Button, CollectionUI_Button, ContentsUI_Button)
  WIDGETS(GetObjectEnum, Get_Active_AbilityUI_Button, Get_Active_EquipmentUI_Button, Get_Active_Shop_Button,
          Get_Active_SkillUI_Button, Get_Active_Pet_Button, Get_Active_GachaUI_Button,
          Get_Active_CollectionUI_Button, Get_Active_ContentsUI_Button)
  WIDGETS(TextEnum, Set_Lang_Ui_Global_Menu_Ability, Set_Lang_Ui_Global_Menu_Weapon,
          Set_Lang_Global_Menu_UI_Shop_Button, Set_Lang_Ui_Global_Menu_Skill,
          Set_Lang_Global_Menu_UI_Pet_Button, Set_Lang_Ui_Global_Menu_Gacha,
          Set_Lang_Ui_Global_Menu_Collection, Set_Lang_Ui_Global_Menu_Contents)

  // What ShowMenu and HideMenu tell.
  class MenuSelectToNoneSystem {
   public:
    explicit MenuSelectToNoneSystem(GlobalMenuUIManager& menu) : menu_(menu) {}
    void OnToMenuActive(ButtonEnum buttonType);
    void OnToNoneMenu(ButtonEnum buttonType);

   private:
    GlobalMenuUIManager& menu_;
  };

  void OnInit();
  void OnOpenUI();
  void OnCloseUI() { SetActive(false); }

  // The same as a press on the button of that screen.
  void OnMenu(std::string_view uiName);
  void OnMenuOpen(std::string_view uiName);
  void OnMenuClose(std::string_view uiName);
  void OnMenuAllClose() { OnMenuClose(activeMenuEnum); }
  void SetAllActiveImageOff();

  std::string_view activeMenuEnum;  // the big screen that is open
  // Whether it leaves a strip in which the fight can be followed.
  bool IsFightAbove() const { return isFightAbove_; }
  MenuSelectToNoneSystem MenuSelectToNoneSys{*this};

 private:
  SceneObject& Light(ButtonEnum button) { return GetObjectUIDic[GetObjectEnum(button)]; }
  void MakeRoomForMenu(const SceneObject* sheet);

  bool isFightAbove_ = false;
};

// Shows a big screen with its button lit, and closes the one that was open.
template <class Menu>
void ShowMenu(Menu& menu, GlobalMenuUIManager::ButtonEnum button) {
  UIManager::GetInstance().OnlyOnePopupSys.OnSetOnlyOnePopup(menu);
  ShowScreen(menu);
  Screen<GlobalMenuUIManager>().MenuSelectToNoneSys.OnToMenuActive(button);
}
template <class Menu>
void HideMenu(Menu& menu, GlobalMenuUIManager::ButtonEnum button) {
  HideScreen(menu);
  Screen<GlobalMenuUIManager>().MenuSelectToNoneSys.OnToNoneMenu(button);
}

}  // namespace Tessera
