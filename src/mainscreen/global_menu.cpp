#include "mainscreen/global_menu.h"

#include <algorithm>

#include "battle/stage/stage_kinds.h"
#include "companions/fairies/fairy_screen.h"
#include "contents/content_inventory.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "engine/canvas/layouts.h"
#include "engine/object_view.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"
#include "growth/abilities/ability_screen.h"
#include "growth/collection/collection_screen.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "quests/new_icons.h"
#include "quests/padlocks.h"
#include "shop/shop_screen.h"
#include "skills/skill_inventory_screen.h"

namespace Tessera {

namespace {

struct Menu {
  std::string_view screen;  // name of the menu's layout
  void (*open)();
  void (*close)();
  bool (*isOpen)();
  SceneObject& (*sheet)();
  NewIconObjectEnum dot;
};

template <class T>
constexpr Menu Opening(NewIconObjectEnum dot = NewIconObjectEnum::None) {
  return {T::kLayout,
          Opens<T>,
          [] { Screen<T>().OnCloseUI(); },
          [] { return Screen<T>().IsOpenUI(); },
          []() -> SceneObject& { return Screen<T>().Object(); },
          dot};
}

// In the order of ButtonEnum.
constexpr Menu kMenus[] = {
    Opening<AbilityInventoryUIManager>(NewIconObjectEnum::GlobalMenu_Ability),
    Opening<EquipmentInventoryUIManager>(NewIconObjectEnum::GlobalMenu_Equipment),
    Opening<ShopInventoryUIManager>(),
    Opening<SkillInventoryUIManager>(NewIconObjectEnum::GlobalMenu_Skill),
    Opening<PetFairyUIManager>(NewIconObjectEnum::GlobalMenu_Pet),
    Opening<GachaInventoryUIManager>(),
    Opening<CollectionUIManager>(NewIconObjectEnum::GlobalMenu_Collection),
    Opening<ContentInventoryUIManager>(),
};

const Menu* MenuOf(std::string_view screen) {
  const auto* found = std::ranges::find(kMenus, screen, &Menu::screen);
  return found == std::end(kMenus) ? nullptr : found;
}

// Returns the height of the fight that is visible above a menu, or 0 if it is too small to be useful.
double StripAbove(const SceneObject& sheet) {
  constexpr double kDefaultHeight = 596, kMinHeight = 500;
  const SceneObject* strip = sheet.FindChild("Get_Strip");
  if (!strip) return 0;
  const double height = strip->View() ? strip->View()->Size().y : kDefaultHeight;
  return height < kMinHeight ? 0 : height;
}

}  // namespace

bool DoNotUseCheckSystem::IsDoNotOpenByStageType(std::string_view menuName) {
  switch (StageKind::Played().menus) {
    case StageKind::Menus::All:
      return false;
    case StageKind::Menus::AllButContents:
      return menuName == ContentInventoryUIManager::kLayout;
    case StageKind::Menus::None:
      return true;
  }
  return false;
}

void GlobalMenuUIManager::OnInit() {
  for (size_t i = 0; i < std::size(kMenus); ++i) {
    Button& button = ButtonUIDic[ButtonEnum(i)];
    button.OnClick.Add([this, screen = kMenus[i].screen] { OnMenu(screen); });
    button.OnPointerDown.Add([&menu = kMenus[i]] { Layouts::Expect(menu.sheet()); });
    ButtonExtension::OnIgnoreSecondTap(button);
    if (kMenus[i].dot != NewIconObjectEnum::None)
      ButtonExtension::OnAddNewIconAreaThenOnClickEvent(button, kMenus[i].dot);
  }
  Padlocks::AddInTurn(ButtonUIDic[ButtonEnum::Pet_Button], "Menu_Pet_Fairy");
  Padlocks::AddInTurn(ButtonUIDic[ButtonEnum::CollectionUI_Button], "Content_Collection");
  SetKeyTexts(*this);
}

void GlobalMenuUIManager::OnOpenUI() {
  SetAllActiveImageOff();
  SetActive(true);
}

void GlobalMenuUIManager::SetAllActiveImageOff() {
  for (size_t i = 0; i < std::size(kMenus); ++i) Light(ButtonEnum(i)).SetActive(false);
}

// --- Opening and closing

void GlobalMenuUIManager::OnMenu(std::string_view uiName) {
  SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
  if (DoNotUseCheckSystem::IsDoNotOpenByStageType(uiName))
    return Alert::FlowNotice::Key("Lang_Do_Not_Use_Menu");
  MainIconUIManager& icons = Screen<MainIconUIManager>();
  if (icons.IsMenuWindowOpen()) icons.OnCloseMenuWindowUI();
  // Asks the screen itself, because it may have been opened without its button.
  if (const Menu* menu = MenuOf(uiName)) menu->isOpen() ? OnMenuClose(uiName) : OnMenuOpen(uiName);
}

void GlobalMenuUIManager::OnMenuOpen(std::string_view uiName) {
  if (const Menu* menu = MenuOf(uiName)) menu->open();
}

void GlobalMenuUIManager::OnMenuClose(std::string_view uiName) {
  if (const Menu* menu = MenuOf(uiName)) menu->close();
}

// Hides the HUD while a menu is open, and moves the fight into the strip above the menu, if it has one. The
// hero's card has a layer of its own and stays.
void GlobalMenuUIManager::MakeRoomForMenu(const SceneObject* sheet) {
  const double strip = sheet ? StripAbove(*sheet) : 0;
  isFightAbove_ = strip > 0;
  constexpr double kLower = 70;  // canvas pixels that move the hero down, to leave room for text above him
  GameWorldView().KeepAbove(isFightAbove_ ? strip + kLower : 0);
  UIManager::GetInstance().SetLayerVisible(ScreenLayer::Hud, !sheet);
  Screen<JoystickSystem>().SetCovered(sheet);
}

void GlobalMenuUIManager::MenuSelectToNoneSystem::OnToMenuActive(ButtonEnum buttonType) {
  const Menu& menu = kMenus[size_t(buttonType)];
  menu_.Light(buttonType).SetActive(true);
  menu_.activeMenuEnum = menu.screen;
  menu_.MakeRoomForMenu(&menu.sheet());
}

void GlobalMenuUIManager::MenuSelectToNoneSystem::OnToNoneMenu(ButtonEnum buttonType) {
  menu_.Light(buttonType).SetActive(false);
  // Another menu may be open: the fairies' menu also calls this when it refuses to open because it is locked.
  if (menu_.activeMenuEnum != kMenus[size_t(buttonType)].screen) return;
  menu_.activeMenuEnum = {};
  menu_.MakeRoomForMenu(nullptr);
}

}  // namespace Tessera
