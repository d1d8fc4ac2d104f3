#include <gtest/gtest.h>
#include <unistd.h>

#include <QQuickItem>
#include <fstream>
#include <set>
#include <utility>

#include "engine/canvas/layout_reader.h"
#include "engine/canvas/platform.h"
#include "engine/canvas/ui_base.h"
#include "engine/canvas/window/fonts.h"
#include "engine/canvas/window/game_window.h"
#include "engine/canvas/window/hand.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/text_block.h"
#include "engine/engine.h"
#include "engine/qt_private/drawing.h"
#include "engine/view/window/number_painter.h"
#include "places.h"
#include "window_system.h"

namespace Tessera {
namespace {

constexpr const char* kScreen = R"(
import QtQuick
import Larkspire
Item {
    width: 1080; height: 1920
    ButtonArea {
        objectName: "Accept"; x: 100; y: 100; width: 200; height: 100
        Picture { objectName: "Set_Face"; picture: "Kit/Panel" }
    }
    Label { objectName: "Set_Title"; text: "Hello"; color: "#ff0000" }
    Label { objectName: "Set_Line"; plain: true }
    Picture { objectName: "Set_Icon"; fill: .5 }
    Picture {
        objectName: "Set_Time"
        property string colour: fill < .25 ? "Red" : "Yellow"
        picture: "Kit/Gauge_" + colour
    }
    SliderArea { objectName: "Volume"; y: 300; width: 1000; height: 50; highest: 10; wholeSteps: true; value: 3 }
    Flickable {
        objectName: "Get_Scroll"; y: 400; width: 100; height: 100; contentWidth: 100; contentHeight: list.height
        SlotParent { id: list; objectName: "Slot_Content_List"; width: 100; spacing: 10; height: implicitHeight }
    }
    TextInput { objectName: "Name"; y: 600; width: 100 }
    Item {
        id: help
        objectName: "Window_Help"; visible: false
        NumberAnimation on scale { running: help.visible; from: 2; to: 1 }
        Label { objectName: "Set_Help" }
    }
})";
constexpr const char* kSlot = R"(
import QtQuick
import Larkspire
Item { width: 100; height: 50; Label { objectName: "Set_Name" } }
)";
constexpr const char* kPopup = R"(
import QtQuick
import Larkspire
Item {
    width: 1080; height: 1920
    ButtonArea { objectName: "Close"; x: 100; y: 100; width: 100; height: 100 }
    SlotParent { objectName: "Slot_Content_List"; y: 400; width: 100; height: implicitHeight }
}
)";
constexpr const char* kCross = R"(
import QtQuick
import Larkspire
Item { width: 96; height: 96; KitCloseButton { objectName: "Cross" } }
)";
constexpr const char* kWindow = R"(
import QtQuick
import Larkspire
Item { width: 1080; height: 1920; KitBlackWall { objectName: "BlackWall" } }
)";
constexpr const char* kClaim = R"(
import QtQuick
import Larkspire
Item { width: 100; height: 50; ButtonArea { objectName: "Claim"; width: 100; height: 50 } }
)";
constexpr const char* kCover = R"(
import QtQuick
Item { readonly property real coversFrom: 0; width: 1080; height: 1920 }
)";
constexpr const char* kFaulty = R"(
import QtQuick
import Larkspire
Item {
    ButtonArea { objectName: "Twice" }
    Item { ButtonArea { objectName: "Twice" } }
    Picture { objectName: "Set_Icon"; picture: "No/Such" }
})";

std::filesystem::path Content() {
  return std::filesystem::path(testing::TempDir()) / ("larkspire_canvas_test_" + std::to_string(getpid()));
}

std::filesystem::path MakeContent() {
  const auto content = Content();
  std::filesystem::remove_all(content);
  std::filesystem::create_directories(content);
  std::filesystem::copy(kSourceFolder + "/content/screens", content / "screens",
                        std::filesystem::copy_options::recursive);
  std::ofstream(content / "screens/TestUI.qml") << kScreen;
  std::ofstream(content / "screens/TestSlotUI.qml") << kSlot;
  std::ofstream(content / "screens/TestPopupUI.qml") << kPopup;
  std::ofstream(content / "screens/TestClaimUI.qml") << kClaim;
  std::ofstream(content / "screens/TestCrossUI.qml") << kCross;
  std::ofstream(content / "screens/TestWindowUI.qml") << kWindow;
  std::ofstream(content / "screens/FaultyUI.qml") << kFaulty;
  std::ofstream(content / "screens/CoverUI.qml") << kCover;
  // Adds a layout for each component of the kit, so that components are tested even if no screen uses them.
  for (const auto& file : std::filesystem::directory_iterator(content / "screens/kit")) {
    const std::string piece = file.path().stem();
    if (file.path().extension() == ".qml" && piece != "KitMissingLayout")
      std::ofstream(content / "screens" / (piece + "UI.qml")) << "import Larkspire\n" << piece << " {}";
  }
  return content;
}

auto* const windowSystem = WindowSystem::Add(MakeContent);

class Canvas : public testing::Test {
 protected:
  static GameWindow& Window() { return *windowSystem->window; }

  template <class Widget>
  Widget& Get(const char* name) {
    return *screen.FindChild(name)->Get<Widget>();
  }
  static QQuickItem& Item(SceneObject& object) { return *ItemOf(&object); }
  void Wait(double seconds) {
    for (; seconds > .01; seconds -= .1) engine.RunFrame(.1);
  }

  Hand hand{Window().Window()};
  Engine engine{{}};
  SceneObject& screen = Layouts::Create("TestUI");
};

TEST_F(Canvas, LayoutsGiveObjectsTheirWidgetsAndState) {
  EXPECT_EQ(Get<Text>("Set_Title").Get(), "Hello");
  EXPECT_EQ(Get<Text>("Set_Title").GetColour(), (Colour{1, 0, 0, 1}));
  EXPECT_TRUE(screen.FindChild("Set_Line")->Get<PlainText>());
  EXPECT_EQ(Get<Image>("Set_Icon").Fill(), .5);
  EXPECT_EQ(Get<Image>("Set_Face").Get(), "Kit/Panel");
  EXPECT_EQ(Get<Slider>("Volume").Value(), 3);
  EXPECT_FALSE(screen.FindChild("Window_Help")->IsActive());
  EXPECT_EQ(screen.FindChild("Set_Help")->Parent()->Name(), "Window_Help");
}

TEST_F(Canvas, ItemsShowTheValuesThatTheGameSets) {
  Get<Text>("Set_Title").Set("Bye");
  Get<InputField>("Name").Set("Lark");
  SceneObject& title = *screen.FindChild("Set_Title");
  title.SetPosition({30, 40});
  title.SetOpacity(.5);
  EXPECT_EQ(Item(title).property("text"), "Bye");
  EXPECT_EQ(Item(*screen.FindChild("Name")).property("text"), "Lark");
  EXPECT_EQ(Item(title).mapToItem(&Item(screen), QPointF()), QPointF(30, 40));
  EXPECT_EQ(Item(title).opacity(), .5);
  screen.SetActive(false);
  EXPECT_FALSE(Item(title).isVisible());
}

TEST_F(Canvas, AGaugeKeepsThePictureThatItsLayoutChooses) {
  Image& time = Get<Image>("Set_Time");
  for (const double left : {.2, .1}) {
    time.SetFill(left);
    EXPECT_EQ(Item(time.Object()).property("picture"), "Kit/Gauge_Red") << left;
  }
  time.Set("Kit/Gauge_Blue");
  EXPECT_EQ(Item(time.Object()).property("picture"), "Kit/Gauge_Blue");
}

TEST_F(Canvas, AWindowAppearsInTheFirstStateOfItsAnimation) {
  SceneObject& help = *screen.FindChild("Window_Help");
  help.SetActive(true);
  EXPECT_EQ(Item(help).scale(), 2);
}

TEST_F(Canvas, DamageNumbersNeverOverlap) {
  NumberPainter painter;
  const auto pop = [&](Vec2 place, bool isOwn) {
    GameNumbers().Pop({.position = place, .side = 1, .isOwn = isOwn, .border = place}, "111",
                      NumberStyle::Normal);
    for (int i = 0; i < 6; ++i) engine.RunFrame(1 / 30.);
    SpriteList sprites;
    painter.Draw(sprites);
    constexpr size_t kPictures = 3 * 2;  // three digits, each with its outline
    return std::pair(sprites.front.size() / kPictures, sprites.raised.size() / kPictures);
  };
  EXPECT_EQ(pop({0, 0}, false), std::pair(size_t(0), size_t(1)));
  EXPECT_EQ(pop({3, 0}, true), std::pair(size_t(1), size_t(1))) << "both numbers have room";
  EXPECT_EQ(pop({0.06, -0.12}, true), std::pair(size_t(2), size_t(0)))
      << "the number of the hero's hit replaces the other one";
  EXPECT_EQ(pop({3, .24}, true), std::pair(size_t(2), size_t(0)))
      << "the newest number of the hero replaces his older one";
}

TEST_F(Canvas, WidgetsReceiveThePlayersInput) {
  int taps = 0;
  Get<Button>("Accept").OnClick.Add([&] { ++taps; });
  hand.Tap({150, 150});
  hand.Tap({500, 150});
  Get<Button>("Accept").SetInteractable(false);
  hand.Tap({150, 150});
  EXPECT_EQ(taps, 1);

  double heard = 0;
  Get<Slider>("Volume").OnChange.Add([&](double value) { heard = value; });
  hand.Press({310, 320});
  hand.Move({720, 320});
  hand.Release({720, 320});
  EXPECT_EQ(heard, 7);

  Item(*screen.FindChild("Name")).setProperty("text", "Mia");
  EXPECT_EQ(Get<InputField>("Name").Get(), "Mia");
}

TEST_F(Canvas, AnAccidentalTapHitsNoButtonThatWasJustUncovered) {
  SceneObject& popup = Layouts::Create("TestPopupUI");
  SceneObject& list = *popup.FindChild("Slot_Content_List");
  std::vector<SceneObject*> entries;
  int below = 0, closed = 0, claimed = 0;
  Get<Button>("Accept").OnClick.Add([&] { ++below; });
  popup.FindChild("Close")->Get<Button>()->OnClick.Add([&] {
    ++closed;
    popup.SetActive(false);
  });
  for (int i = 0; i < 3; ++i) {
    SceneObject& entry = *entries.emplace_back(&Layouts::Create("TestClaimUI", &list));
    entry.FindChild("Claim")->Get<Button>()->OnClick.Add([&claimed, &entry] {
      ++claimed;
      entry.SetActive(false);
    });
  }
  const auto tap = [&](QPointF place, double after) {
    for (; after > .01; after -= .1) engine.RunFrame(.1);
    LayOutNow(popup);
    hand.Tap(place);
  };
  for (int i = 0; i < 3; ++i) tap({50, 425}, .1);
  EXPECT_EQ(claimed, 3) << "the next entry moves up, and the player may claim it at once";

  for (const double after : {.2, .4}) tap({150, 150}, after);
  EXPECT_EQ(closed, 1);
  EXPECT_EQ(below, 0);
  tap({280, 180}, .1);
  EXPECT_EQ(below, 1) << "a tap at another place is intended";
  for (int i = 0; i < 3; ++i) tap({280, 180}, .1);
  EXPECT_EQ(below, 4) << "the player may tap the same button as fast as he can";

  popup.SetActive(true);
  tap({150, 150}, 1);
  tap({150, 150}, .8);
  EXPECT_EQ(closed, 2);
  EXPECT_EQ(below, 5) << "the player has had time to see the button";

  popup.SetActive(true);
  tap({150, 150}, 1);
  for (int i = 0; i < 12; ++i) tap({150, 150}, .1);
  EXPECT_EQ(below, 5) << "a player who keeps tapping hasn't noticed the button yet";
  tap({150, 150}, .4);
  EXPECT_EQ(below, 6);

  popup.SetActive(true);
  engine.RunFrame(1);
  SetDrawn(Item(popup), false);  // as if the screen's pictures were still loading
  hand.Tap({150, 150});
  hand.Tap({280, 180});
  EXPECT_EQ(below, 7) << "a screen takes the taps on its buttons even before it is drawn";
  popup.Destroy();
  engine.RunFrame(.03);
}

TEST_F(Canvas, ATapMeantForAWindowThatClosesByItselfHitsNothing) {
  SceneObject& window = Layouts::Create("TestWindowUI");
  int below = 0;
  Get<Button>("Accept").OnClick.Add([&] { ++below; });
  Wait(1);
  window.SetActive(false);
  Wait(.1);
  hand.Tap({150, 150});
  EXPECT_EQ(below, 0);
  Wait(.3);
  hand.Tap({150, 150});
  EXPECT_EQ(below, 1) << "the player has had time to see the button";

  window.FindChild("BlackWall")->Get<Button>()->OnClick.Add([&] { window.SetActive(false); });
  window.SetActive(true);
  Wait(1);
  hand.Tap({800, 1500});
  Wait(.1);
  hand.Tap({150, 150});
  EXPECT_EQ(below, 2) << "a player who closes the window himself may tap again at once";
  window.Destroy();
}

TEST_F(Canvas, ATapWhereAHeldButtonHasJustDisappearedHitsNothing) {
  SceneObject& popup = Layouts::Create("TestPopupUI");
  int below = 0;
  Get<Button>("Accept").OnClick.Add([&] { ++below; });
  Wait(1);
  hand.Press({150, 150});
  hand.Press({20, 20}, 1);
  Wait(1);
  popup.SetActive(false);
  Wait(1);
  hand.Release({20, 20}, 1);
  hand.Release({150, 150});
  Wait(.2);
  hand.Tap({150, 150});
  EXPECT_EQ(below, 0);
  Wait(.8);
  hand.Tap({150, 150});
  EXPECT_EQ(below, 1) << "the player has had time to see the button";
  popup.Destroy();
  engine.RunFrame(.03);
}

TEST_F(Canvas, AnAccidentalTapHitsNoButtonWhoseActionHasJustChanged) {
  Button& accept = Get<Button>("Accept");
  int presses = 0;
  accept.OnClick.Add([&] { ++presses; });
  const auto tap = [&](QPointF place, double after) {
    for (; after > .01; after -= .1) engine.RunFrame(.1);
    hand.Tap(place);
    return std::exchange(presses, 0) > 0;
  };
  EXPECT_TRUE(tap({150, 150}, 1));
  accept.MarkActionChanged();
  EXPECT_FALSE(tap({150, 150}, .2));
  EXPECT_FALSE(tap({160, 140}, .2)) << "a second accidental tap is ignored, too";
  EXPECT_TRUE(tap({150, 150}, .3)) << "the player has had time to see the button";
  EXPECT_TRUE(tap({150, 150}, .1)) << "after that, the player may tap as fast as he can";

  // The button changes by itself. Then the player taps another part of it.
  accept.MarkActionChanged();
  EXPECT_FALSE(tap({290, 190}, .2)) << "the player can't have reacted to the change yet";
  EXPECT_TRUE(tap({290, 190}, .2)) << "a tap on another part of the button is intended";

  hand.Press({110, 110});
  accept.MarkActionChanged();
  engine.RunFrame(1);
  hand.Release({110, 110});
  EXPECT_EQ(std::exchange(presses, 0), 0) << "the press was meant for the previous action";
  EXPECT_TRUE(tap({290, 190}, 1));

  accept.SetPoor(true);
  EXPECT_TRUE(tap({290, 190}, .1)) << "a button for which the money has run out says so at once";
}

TEST_F(Canvas, TwoFingersInTurnCanTapAButtonWhoseWindowOpensAgain) {
  int taps = 0;
  Get<Button>("Accept").OnClick.Add([&] {
    ++taps;
    screen.SetActive(false);
    screen.SetActive(true);
  });
  hand.Press({150, 150});
  hand.Press({150, 150}, 1);
  hand.Release({150, 150});
  Wait(.1);
  hand.Release({150, 150}, 1);
  EXPECT_EQ(taps, 2);
}

// Two windows, each with a close button. The one that is created last is in front.
TEST_F(Canvas, TwoWindowsCloseAsFastAsThePlayerCanAim) {
  const struct {
    QPointF first, second;  // upper left corners of the close buttons
    double after;
    int closed;
    const char* why;
  } cases[] = {{{700, 700}, {700, 614}, .2, 2, "the player has aimed at the next close button"},
               {{700, 700}, {700, 700}, .1, 1, "an accidental tap"},
               {{700, 700}, {700, 700}, .4, 2, "the same place, but with time to see the second window"},
               {{700, 700}, {720, 680}, .1, 1, "the finger has hardly moved"}};
  for (const auto& each : cases) {
    int closed = 0;
    std::vector<SceneObject*> windows;
    for (const QPointF corner : {each.second, each.first}) {
      SceneObject& window = *windows.emplace_back(&Layouts::Create("TestCrossUI"));
      Item(window).setPosition(corner);
      window.FindChild("Cross")->Get<Button>()->OnClick.Add([&closed, &window] {
        ++closed;
        window.SetActive(false);
      });
    }
    for (int i = 0; i < 10; ++i) engine.RunFrame(.1);
    for (const QPointF corner : {each.first, each.second}) {
      hand.Tap(corner + QPointF(48, 48));
      for (double left = each.after; left > .01; left -= .1) engine.RunFrame(.1);
    }
    EXPECT_EQ(closed, each.closed) << each.why;
    for (SceneObject* window : windows) window->Destroy();
  }
}

TEST_F(Canvas, TextsInterpretTheirMarkup) {
  auto& title = Get<Text>("Set_Title");
  std::string link;
  title.OnLink.Add([&](const std::string& name) { link = name; });
  const auto widthOf = [&](const char* text) {
    title.Set(text);
    LayOutNow(screen);
    return ItemOf(&title.Object())->implicitWidth();
  };
  EXPECT_NEAR(widthOf("<color=#00ff00><b>1</b></color> < 2"), widthOf("1 < 2"), 4) << "tags take no room";
  hand.Tap({widthOf("<link=rules>Rules</link> of <nobody>") - 10, 20});
  EXPECT_EQ(link, "");
  hand.Tap({10, 20});
  EXPECT_EQ(link, "rules");
}

TEST_F(Canvas, TextsReportWordsThatAreTooWide) {
  TextBlock block;
  const auto breaks = [&](const char* text) {
    block.SetText(text, false, GameFonts::Get(30, true), 130, 0);
    return block.BreaksWord();
  };
  EXPECT_TRUE(breaks("Fangoespiral"));
  EXPECT_FALSE(breaks("Fango espiral"));
  EXPECT_FALSE(breaks("진흙달팽이진흙달팽이")) << "Korean lines may end after each syllable";
  EXPECT_FALSE(breaks("Fango: 27\nEspiral")) << "a line break in the text doesn't break a word";
}

TEST_F(Canvas, SlotsStandInOrderAndCloseGaps) {
  SceneObject& list = *screen.FindChild("Slot_Content_List");
  std::vector<SceneObject*> entries;
  for (int i = 0; i < 4; ++i) entries.push_back(&Layouts::Create("TestSlotUI", &list));
  const auto heights = [&] {
    LayOutNow(*screen.FindChild("Get_Scroll"));
    std::vector<double> result;
    for (SceneObject* slot : list.Children()) result.push_back(Item(*slot).y());
    return result;
  };
  EXPECT_EQ(heights(), (std::vector<double>{0, 60, 120, 180}));
  entries[3]->SetAsFirstSibling();
  EXPECT_EQ(heights(), (std::vector<double>{0, 60, 120, 180}));
  entries[0]->SetActive(false);
  EXPECT_EQ(Item(*entries[1]).y(), 120);
  heights();
  EXPECT_EQ(Item(*entries[1]).y(), 60);

  auto& scroll = Get<ScrollView>("Get_Scroll");
  EXPECT_EQ(scroll.ContentSize(), (Vec2{100, 170}));
  scroll.SetPosition({0, 0});
  EXPECT_EQ(Item(*screen.FindChild("Get_Scroll")).property("contentY"), 70);
  EXPECT_EQ(scroll.PlaceInContent(*entries[2]), (Vec2{0, 120}));
  Item(*screen.FindChild("Get_Scroll")).setHeight(80);
  scroll.SetEnabled(false);
  EXPECT_EQ(Item(*screen.FindChild("Get_Scroll")).property("contentY"), 70)
      << "the list doesn't move while the player holds a button in it";
  scroll.SetEnabled(true);

  const QPointer<QQuickItem> gone(ItemOf(entries[1]));
  entries[1]->Destroy();
  engine.RunFrame(.03);
  EXPECT_FALSE(gone);
  EXPECT_EQ(heights().size(), 3u);
}

TEST_F(Canvas, AClosedScreenFreesItsItemsAndRestoresThemWhenItOpens) {
  SceneObject& list = *screen.FindChild("Slot_Content_List");
  SceneObject& help = *screen.FindChild("Window_Help");
  for (int i = 0; i < 4; ++i) Layouts::Create("TestSlotUI", &list);
  SceneObject& badge = Layouts::Create("TestSlotUI", &help);
  EXPECT_FALSE(ItemOf(&badge)) << "objects in a hidden window have no items yet";
  int taps = 0;
  Get<Button>("Accept").OnClick.Add([&] { ++taps; });
  Get<Text>("Set_Title").Set("before");
  screen.FindChild("Set_Title")->SetPosition({30, 40});
  Get<ScrollView>("Get_Scroll").SetPosition({0, 0});

  screen.SetActive(false);
  int steps = 0;
  Window().Run([&](double) {
    if (++steps == 40) QuitProgram();
  });
  ASSERT_FALSE(ItemOf(&screen));
  Get<Text>("Set_Title").Set("after");
  screen.FindChild("Set_Line")->Destroy();
  list.Children()[3]->Destroy();
  engine.RunFrame(.03);
  Layouts::Create("TestSlotUI", &list);
  EXPECT_FALSE(ItemOf(&screen));

  screen.SetActive(true);
  const QQuickItem& title = Item(*screen.FindChild("Set_Title"));
  EXPECT_EQ(title.property("text"), "after");
  EXPECT_EQ(title.mapToItem(&Item(screen), QPointF()), QPointF(30, 40));
  EXPECT_EQ(Item(*screen.FindChild("Get_Scroll")).property("contentY"), 130);
  EXPECT_EQ(Item(screen).childItems().size(), 8) << "a destroyed object has no item";
  hand.Tap({150, 150});
  EXPECT_EQ(taps, 1);
  help.SetActive(true);
  EXPECT_TRUE(ItemOf(&badge));
}

TEST_F(Canvas, ScreensWithoutALayoutCanBeOpenedAndClosed) {
  SceneObject& missing = Layouts::Create("NobodyDrewThisUI");
  auto& base = missing.Add<UIBase>();
  EXPECT_EQ(base.TextUIDic["Set_Title"].Get(), "NobodyDrewThisUI");
  base.TextUIDic["Set_Price"].Set("12");
  base.ButtonUIDic["Buy"].OnClick.Add([] {});
  base.ButtonUIDic["Close_Button"].Click();
  EXPECT_FALSE(missing.IsActive());
}

TEST_F(Canvas, ReportsListTheWidgetsAndFaultsOfALayout) {
  LayoutReader reader(Content());
  const LayoutReport good = reader.Read("TestUI");
  EXPECT_EQ(good.fault, "");
  EXPECT_EQ(good.buttons, (LayoutReport::Names{"Accept"}));
  EXPECT_EQ(good.texts, (LayoutReport::Names{"Set_Title", "Set_Help"}));
  EXPECT_EQ(good.plainTexts, (LayoutReport::Names{"Set_Line"}));
  EXPECT_TRUE(good.duplicates.empty());
  const LayoutReport faulty = reader.Read("FaultyUI");
  EXPECT_EQ(faulty.duplicates, (LayoutReport::Names{"Twice"}));
  EXPECT_EQ(faulty.pictures, (LayoutReport::Names{"No/Such"}));
  EXPECT_NE(reader.Read("NobodyDrewThisUI").fault, "");
  for (const std::string& name : reader.Names()) EXPECT_EQ(reader.Read(name).fault, "") << name;
}

// A picture that grows may need a larger texture, which has to be loaded. The slight scaling of a breathing
// figure mustn't cause that.
TEST_F(Canvas, ABreathingFigureNeedsNoLargerTexture) {
  std::filesystem::create_directories(Content() / "art");
  std::ofstream(Content() / "art/index.txt")
      << "page 100 100 Fairy.webp Fairy\npicture 0 0 0 100 100 0 0 1 0 0 0 0 100 100 0 0 Fairy/One\n";
  const Pictures before = std::exchange(GamePictures(), {});
  ASSERT_TRUE(GamePictures().Load(Content() / "art"));
  PictureItem fairy(Window().Window().contentItem());
  fairy.SetName("Fairy/One");
  fairy.setSize({100, 100});
  fairy.setScale(1.025);
  EXPECT_EQ(fairy.Enlargement(), 1);
  fairy.setScale(2);
  EXPECT_EQ(fairy.Enlargement(), 2);
  GamePictures() = before;
}

TEST_F(Canvas, AFrameIsDrawnOnlyAfterAVisibleChange) {
  int step = 0;
  std::set<int> drawn;
  const auto connection =
      QObject::connect(&Window().Window(), &QQuickWindow::afterAnimating, [&] { drawn.insert(step); });
  const auto play = [&](double) {
    ++step;
    if (step == 10) screen.FindChild("Set_Help")->Get<Text>()->Set("in a hidden window");
    if (step == 12) Get<Text>("Set_Title").Set("seen");
    if (step == 15) Layouts::Create("CoverUI");
    if (step == 18) Get<Text>("Set_Title").Set("below a screen that covers all");
    if (step == 21) QuitProgram();
  };
  Window().Run(play);
  QObject::disconnect(connection);
  drawn.erase(drawn.begin(), drawn.lower_bound(9));  // ignores the first steps
  EXPECT_EQ(drawn, (std::set{12, 15}));
}

}  // namespace
}  // namespace Tessera
