// The row of buttons at the lower edge that opens and closes the eight menus. A press on the button of the
// open menu closes it. Menus always open and close with ShowMenu and HideMenu, which also update the lit
// button and the joystick.
#pragma once

#include "core/screens/ui_manager.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class GlobalMenuUIManager;

// Decides which menus can't be opened in the current stage.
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

  // Updates the buttons and the fight when a menu opens or closes. ShowMenu and HideMenu call it.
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

  // Does the same as a press on the menu's button.
  void OnMenu(std::string_view uiName);
  void OnMenuOpen(std::string_view uiName);
  void OnMenuClose(std::string_view uiName);
  void OnMenuAllClose() { OnMenuClose(activeMenuEnum); }
  void SetAllActiveImageOff();

  std::string_view activeMenuEnum;  // layout of the open menu, or empty
  // Whether the fight is visible above the open menu.
  bool IsFightAbove() const { return isFightAbove_; }
  MenuSelectToNoneSystem MenuSelectToNoneSys{*this};

 private:
  SceneObject& Light(ButtonEnum button) { return GetObjectUIDic[GetObjectEnum(button)]; }
  void MakeRoomForMenu(const SceneObject* sheet);

  bool isFightAbove_ = false;
};

// Opens a menu, lights its button, and closes the menu that was open.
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
