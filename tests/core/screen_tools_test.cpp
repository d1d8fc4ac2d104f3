#include <gtest/gtest.h>

#include <string>

#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "core/screens/tab_group.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/engine.h"
#include "places.h"

namespace Tessera {
namespace {

struct Entry : UIBase {
  static constexpr auto kLayout = "StageListSlotUI";
  WIDGETS(TextEnum, Set_Name)
  WIDGETS(ButtonEnum, Button_Go)
};

struct Tabbed : UIBase {
  WIDGETS(ButtonEnum, Tab_Button_Sword, Tab_Button_Bow, Tab_Button_Hat)
  WIDGETS(ImageEnum, Set_Sword_Light)
  WIDGETS(GetObjectEnum, Get_Active_Bow)
  WIDGETS(TabContentEnum, Tab_Content_Sword, Tab_Content_Bow, Tab_Content_Hat)
};

class ScreenTools : public testing::Test {
 protected:
  Engine engine{{.content = kContentFolder, .isSilent = true}};
  SceneObject& list = SceneObject::Create("List");

  std::string Shown() const {
    std::string names;
    for (const SceneObject* child : list.Children())
      if (child->IsActive()) names += child->Get<Entry>()->TextUIDic["Set_Name"].Get();
    return names;
  }
};

TEST_F(ScreenTools, AListReusesItsEntriesAndHidesTheRest) {
  int taps = 0, made = 0;
  const auto fill = [](Entry& entry, const char row) {
    entry.TextUIDic["Set_Name"].Set(std::string(1, row));
  };
  SlotList<Entry> entries;
  entries.OnMade = [&](Entry& entry) {
    ++made;
    entry.ButtonUIDic["Button_Go"].OnClick.Add([&taps] { ++taps; });
  };
  entries.Prepare(list, 2);
  EXPECT_EQ(Shown(), "");
  for (const std::string rows : {"abcd", "ef", "", "ghi"}) {
    entries.Show(list, rows, fill);
    EXPECT_EQ(Shown(), rows);
    EXPECT_EQ(entries.Count(), rows.size());
  }
  EXPECT_EQ(entries[0].TextUIDic["Set_Name"].Get(), "g");
  EXPECT_EQ(made, 4);
  entries[0].ButtonUIDic["Button_Go"].Click();
  EXPECT_EQ(taps, 1) << "an entry that is used again isn't bound again";
}

TEST_F(ScreenTools, OnlyOneTabIsOpen) {
  using Page = Tabbed::TabContentEnum;
  const TabGroup<Page>::Row rows[] = {
      {Tabbed::ButtonEnum::Tab_Button_Sword, Page::Tab_Content_Sword, Tabbed::ImageEnum::Set_Sword_Light},
      {Tabbed::ButtonEnum::Tab_Button_Bow, Page::Tab_Content_Bow, Tabbed::GetObjectEnum::Get_Active_Bow},
      {Tabbed::ButtonEnum::Tab_Button_Hat, Page::Tab_Content_Hat, {}}};
  auto& screen = list.Add<Tabbed>();
  TabGroup<Page> tabs;
  tabs.OnInit(screen, rows, [&](Page page) {
    if (page != Page::Tab_Content_Hat) tabs.Choose(page);  // the screen refuses to open the last tab
  });
  const auto open = [&] {
    std::string names;
    for (const auto& [name, page] : screen.TabContentUIDic.All())
      if (page->IsActive()) names += name;
    if (screen.ImageUIic["Set_Sword_Light"].IsActive()) names += " sword";
    if (screen.GetObjectUIDic["Get_Active_Bow"].IsActive()) names += " bow";
    return names;
  };
  EXPECT_EQ(open(), "");
  tabs.Choose(Page::Tab_Content_Sword);
  EXPECT_EQ(open(), "Tab_Content_Sword sword");
  screen.ButtonUIDic["Tab_Button_Bow"].Click();
  EXPECT_EQ(open(), "Tab_Content_Bow bow");
  screen.ButtonUIDic["Tab_Button_Hat"].Click();
  EXPECT_EQ(tabs.Chosen(), Page::Tab_Content_Bow);
}

TEST_F(ScreenTools, TheBackKeyClosesAnInnerWindowOnce) {
  UIAndroidBackButtonCloseSystem& backKey = UIManager::GetInstance().AndroidBackButtonCloseSys;
  ScreenWindow window;
  int closed = 0;
  const Action close = [&] {
    window.Close();
    ++closed;
  };
  window.Open(list, close);
  window.Open(list, close);
  EXPECT_EQ(backKey.Stack().size(), 1u) << "opening an open window leaves one entry";
  backKey.OnUseStack();
  EXPECT_FALSE(list.IsActive());
  EXPECT_EQ(closed, 1);
  window.Close();
  EXPECT_FALSE(backKey.IsHaveStack());
}

// A refused press disables the button for a moment as well.
TEST_F(ScreenTools, AButtonPausesAfterAPressAndThenHasTheStateSetByItsScreen) {
  Button& button = list.Add<Button>();
  button.Refuses = [] { return true; };
  ButtonExtension::OnAddDelayOnClickEvent(button, 1);
  for (const bool isOpenAfterwards : {true, false}) {
    button.Tap();
    button.SetInteractable(isOpenAfterwards);
    EXPECT_FALSE(button.IsInteractable());
    for (int i = 0; i < 11; ++i) engine.RunFrame(.1);
    EXPECT_EQ(button.IsInteractable(), isOpenAfterwards);
  }
}

}  // namespace
}  // namespace Tessera
