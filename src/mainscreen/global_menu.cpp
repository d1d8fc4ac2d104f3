#include "mainscreen/global_menu.h"

#include <algorithm>

#include "battle/stage/stage_kinds.h"
#include "companions/companion_screens.h"
#include "contents/content_screens.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "growth/growth_screens.h"
#include "items/item_screens.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_screens.h"
#include "quests/new_icons.h"
#include "shop/shop_screens.h"
#include "skills/skill_screens.h"

namespace Tessera {

namespace {

struct Menu {
  UIPrefabs screen;
  void (*open)(UIManager&);
  void (*close)(UIManager&);
};

template <auto Field>
constexpr Menu Opens(UIPrefabs screen) {
  return {screen, [](UIManager& screens) { OpenOrSayNotYet(*(screens.*Field)); },
          [](UIManager& screens) { (screens.*Field)->OnCloseUI(); }};
}

// In the order of the buttons.
constexpr Menu kMenus[] = {
    Opens<&UIManager::AbilityInventoryUIMgr>(UIPrefabs::AbilityInventoryUI),
    Opens<&UIManager::EquipmentInventoryUIMgr>(UIPrefabs::EquipmentInventoryUI),
    Opens<&UIManager::ShopInventoryUIMgr>(UIPrefabs::ShopInventoryUI),
    Opens<&UIManager::SkillInventoryUIMgr>(UIPrefabs::SkillInventoryUI),
    Opens<&UIManager::PetFairyUIMgr>(UIPrefabs::PetFairyUI),
    Opens<&UIManager::GachaInventoryUIMgr>(UIPrefabs::GachaInventoryUI),
    Opens<&UIManager::CollectionUIMgr>(UIPrefabs::CollectionUI),
    Opens<&UIManager::ContentInventoryUIMgr>(UIPrefabs::ContentInventoryUI),
};

const Menu* MenuOf(UIPrefabs screen) {
  const auto* found = std::ranges::find(kMenus, screen, &Menu::screen);
  return found == std::end(kMenus) ? nullptr : found;
}

bool IsShown(UIPrefabs screen) {
  return UIManager::GetInstance().UIObjectDic[screen]->IsActive();
}

}  // namespace

bool DoNotUseCheckSystem::IsDoNotOpenByStageType(UIPrefabs menuName) {
  switch (StageKind::Played().menus) {
    case StageKind::Menus::All:
      return false;
    case StageKind::Menus::AllButContents:
      return menuName == UIPrefabs::ContentInventoryUI;
    case StageKind::Menus::None:
      return true;
  }
  return false;
}

void GlobalMenuUIManager::OnInit() {
  for (size_t i = 0; i < std::size(kMenus); ++i)
    ButtonUIDic[ButtonEnum(i)].OnClick.Add([this, screen = kMenus[i].screen] { OnMenu(screen); });
  ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[ButtonEnum::AbilityUI_Button],
                                                    NewIconObjectEnum::GlobalMenu_Ability);

  SetKeyTexts(*this);
}

void GlobalMenuUIManager::OnOpenUI() {
  SetAllActiveImageOff();
  Object().SetActive(true);
}

void GlobalMenuUIManager::SetAllActiveImageOff() {
  for (size_t i = 0; i < std::size(kMenus); ++i) Light(ButtonEnum(i)).SetActive(false);
}

// --- Opening and closing

void GlobalMenuUIManager::OnMenu(UIPrefabs uiName) {
  SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
  if (DoNotUseCheckSystem::IsDoNotOpenByStageType(uiName))
    return Alert::FlowNotice::Key("Lang_Do_Not_Use_Menu");
  MainIconUIManager& icons = *UIManager::GetInstance().MainIconUIMgr;
  if (icons.IsMenuWindowOpen) icons.OnCloseMenuWindowUI();
  // A screen that was opened in another way is closed by its button too.
  if (MenuOf(uiName)) IsShown(uiName) ? OnMenuClose(uiName) : OnMenuOpen(uiName);
  UpdateManager::GetInstance().GlobalMenuChangeEventSys.OnStartEvent();
}

void GlobalMenuUIManager::OnMenuOpen(UIPrefabs uiName) {
  const Menu* menu = MenuOf(uiName);
  if (!menu) return;
  menu->open(UIManager::GetInstance());
  if (!IsShown(uiName)) return;  // it refused
  activeMenuEnum = uiName;
  UIManager::GetInstance().JoystickSys->OnJoystickClose();
}

void GlobalMenuUIManager::OnMenuClose(UIPrefabs uiName) {
  if (uiName == UIPrefabs::None) return;
  if (const Menu* menu = MenuOf(uiName)) menu->close(UIManager::GetInstance());
  activeMenuEnum = UIPrefabs::None;
  UIManager::GetInstance().JoystickSys->OnJoystickOpen();
}

void GlobalMenuUIManager::MenuSelectToNoneSystem::OnToMenuActive(ButtonEnum buttonType) {
  menu_.Light(buttonType).SetActive(true);
}

void GlobalMenuUIManager::MenuSelectToNoneSystem::OnToNoneMenu(ButtonEnum buttonType) {
  menu_.Light(buttonType).SetActive(false);
  // A locked screen that refuses to open leaves the open one alone.
  const UIPrefabs screen = kMenus[size_t(buttonType)].screen;
  if (menu_.activeMenuEnum != UIPrefabs::None && menu_.activeMenuEnum != screen) return;
  menu_.activeMenuEnum = UIPrefabs::None;
  UIManager::GetInstance().JoystickSys->OnJoystickOpen();
}

}  // namespace Tessera
