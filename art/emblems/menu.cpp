#include "art/companions/heads.h"
#include "art/emblems/emblems.h"
#include "art/emblems/places.h"
#include "art/items/equipment.h"
#include "art/items/goods.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

void Envelope(const Pen& pen) {
  pen.Shape(RoundedBox(-44, -30, 88, 62, 9), "#fff2d8");
  pen.Shape("-42,-28! 42,-28! 6,9 -6,9", "#ffe0b0", {.06, .04, 2.8});
  pen.Shape(Ellipse(0, 5, 12, 12), "#e8404c", kJewel);
}

void SpeechBubble(const Pen& pen) {
  pen.Shape("-8,-14 20,-22 48,-8 46,22 34,28! 36,44! 18,32 -4,28", "#7ad8ff", kSolid);
  pen.Shape("-46,-14 -30,-42 10,-44 28,-18 14,12 -16,16! -34,32! -34,10", "#fffaf0", kBroad);
  for (double x : {-26., -9., 8.}) pen.Flat(Ellipse(x, -15, 5, 5), "#6a4ab8");
}

void ArmourAndSword(const Pen& pen) {
  DrawArmor(pen.At(-7, -2, .86), 1, EquipmentFinish(2, 3));
  DrawSword(pen.At(23, 17, .7, 38), "#fff6e2");
}

void HeroBust(const Pen& pen) {
  DrawHeroHead(pen);
  DrawArrowUp(pen.At(-27, 24, .46), "#6fe84a");
}

void SummonOrb(const Pen& pen) {
  pen.Glow(0, -8, 56, "#c77bff", .8);
  pen.Shape("-30,24! 30,24! 38,45! -38,45!", kGold);
  pen.Shape(Ellipse(0, -9, 38, 38), "#8a5bf0", {.12, .05, 3, .8});
  pen.Glow(4, 0, 26, "#ff9af5", .9);
  pen.Flat(Star(2, -6, 19, 4, .3), Qt::white);
}

void MarketBag(const Pen& pen) {
  pen.Cord("-16,-10! -14,-40 14,-40 16,-10!", "#a8583a", 5.5);
  pen.Shape("-34,-14! 34,-14! 42,36 30,44 -30,44 -42,36", "#f2a03c", kBroad);
  pen.Shape(Ellipse(0, 17, 17, 17), kPaleGold, kSmall);
  pen.Flat(Star(0, 17, 11, 5, .5), "#ff6f4f");
}

void Stall(const Pen& pen) {
  pen.Shape(RoundedBox(-34, -4, 68, 46, 3), "#e0a868", kBroad);
  for (int i = 0; i < 4; ++i)
    pen.At(-33 + i * 22, 0)
        .Shape("-11,-34! 11,-34! 12,0 0,10 -12,0", i % 2 ? QColor("#fffaf0") : QColor("#ff5f6e"), kSmall);
  DrawStar(pen.At(0, 27, .3), "#ffd45e");
}

void Album(const Pen& pen) {
  DrawBook(pen, "#b8503a", With(DrawPaw, "#ffe0a8"));
}

void Ranking(const Pen& pen) {
  static const struct {
    double x, top;
    QColor colour;
  } kSteps[] = {{-30, 14, "#c9d6ea"}, {30, 22, "#e09a62"}, {0, 0, "#ffc22e"}};
  for (const auto& step : kSteps)
    pen.Shape(RoundedBox(step.x - 15, step.top, 30, 44 - step.top, 3), step.colour, kSolid);
  DrawCrown(pen.At(0, -22, .52), kGold);
}

void Seedling(const Pen& pen) {
  pen.Shape("-26,14! 26,14! 20,44! -20,44!", "#d8794a", kSolid);
  pen.Shape(RoundedBox(-31, 8, 62, 11, 4), "#e8955e", kSmall);
  pen.Cord("0,8! -1,-12 0,-20!", "#4fae4a", 6);
  pen.Pair("1,-12! 8,-38 42,-42! 36,-14 16,-6", "#7fd84a");
}

void HelpingHand(const Pen& pen) {
  DrawPartnerHead(pen.At(-18, -12, .68), 31);
  // The head in front has a contour of its own, which separates it from the head behind it.
  pen.At(15, 12, .72).Image(Outlined(With(DrawPartnerHead, 30), 3, 4), 128);
}

void SleepingMoon(const Pen& pen) {
  DrawMoon(pen, "#a8b8ff");
  for (const Point& at : {Point(10, -16), Point(28, -36)}) {
    const double size = at.y() < -30 ? 1 : .7;
    const Pen letter = pen.At(at.x() + 2, at.y() + 18, size);
    letter.Line("-8,-8! 8,-8! -8,8! 8,8!", kInk, 9);
    letter.Line("-8,-8! 8,-8! -8,8! 8,8!", "#fff6c0", 4.4);
  }
}

void PassCard(const Pen& pen) {
  const Pen turned = pen.At(0, 0, 1, -10);
  turned.Shape(RoundedBox(-34, -44, 68, 88, 9), kGold, kBroad);
  turned.Shape(RoundedBox(-26, -36, 52, 72, 5), "#8a3fd0", {.1, 0, 2.4});
  DrawCrown(turned.At(0, -8, .5), kGold);
  turned.Line("-14,24! 14,24!", "#ffe9a0", 5);
}

void ThreeLines(const Pen& pen) {
  for (double y : {-26., 0., 26.}) pen.Shape(RoundedBox(-38, y - 9, 76, 18, 8), "#fffaf0", kSmall);
}

void Turning(const Pen& pen) {
  for (int half = 0; half < 2; ++half) {
    const Pen at = pen.At(0, 0, 1, half * 180);
    at.Cord("-34,6! -30,-22 0,-36 24,-24!", "#7ae84a", 10);
    at.Shape("14,-44! 42,-14! 10,-8!", "#7ae84a", kSmall);
  }
}

void Ad(const Pen& pen) {
  pen.Shape(RoundedBox(-46, -32, 92, 66, 12), "#4a4a8a", kBroad);
  pen.Shape(RoundedBox(-37, -23, 74, 48, 6), "#ff5f6e", {.1, 0, 2.4});
  pen.Flat("-11,-15! 18,1! -11,17!", Qt::white);
}

void AutoPlay(const Pen& pen) {
  pen.Shape("-40,-34! 0,0! -40,34!", "#ffd45e", kSolid);
  pen.Shape("0,-34! 42,0! 0,34!", "#ffb02e", kSolid);
}

}  // namespace

void AddMenuIcons(Catalogue& catalogue) {
  auto add = [&](const char* name, Drawing drawing) {
    catalogue.push_back(Icon(QString("Menu/") + name, "Icons_Menu", std::move(drawing), 3));
  };

  // The main menu at the lower edge of the screen.
  add("Ability", HeroBust);
  add("Equipment", ArmourAndSword);
  add("Shop", MarketBag);
  add("Skill", With(DrawBook, "#3f7bea", With(DrawBolt, "#fff07a")));
  add("Fairy", [](const Pen& pen) { DrawFairyHead(pen.At(0, 2, .93), 2); });
  add("Gacha", SummonOrb);
  add("Collection", Album);
  add("Contents", With(DrawGate, "#d76bff"));

  // Other buttons of the main screen, and entries of its menu window.
  add("Menu", ThreeLines);
  add("Quest", DrawQuestBoard);
  add("Postbox", Envelope);
  add("Pass", PassCard);
  add("Roulette", With(DrawWheel, 8));
  add("Exchange_Event", [](const Pen& pen) {
    Turning(pen);
    DrawGift(pen.At(0, 0, .46), "#ff5f7e", "#ffe25a");
  });
  add("Gold_King", Marked(With(DrawWheel, 10), With(DrawCrown, kGold)));
  add("Board_Roulette_Event", DrawBoard);
  add("Helper", HelpingHand);
  add("Attendance_Pass_Event", Marked(With(DrawCalendar, "#8a5bd0"), With(DrawCrown, kGold)));
  add("Seven_Day_Event", Marked(With(DrawCalendar, "#4a9cf0"), With(DrawGift, "#ff5f7e", "#ffe25a")));
  add("Event_Shop", Stall);
  add("Event_Dice_Marble", With(DrawDie, "#f0506a", 1));
  add("Seven_Day_Quest", Marked(DrawQuestBoard, With(DrawStar, "#ffd45e")));
  add("Novice_Event", Seedling);
  add("Chat", SpeechBubble);
  add("Setting", With(DrawGear, "#b9c3dc"));
  add("Ranking", Ranking);
  add("Town", With(DrawHouse, "#f0584a"));
  add("Battle_Field", With(DrawSwords, "#eaf2ff"));
  add("Pet", With(DrawPaw, "#ffb45a"));
  add("World_Boss", With(DrawDragon, "#7a4ae0"));
  add("World_Map", DrawMap);
  add("Attendance_Month", With(DrawCalendar, "#f0506a"));
  add("Power_Save", SleepingMoon);

  // Icons for other screens.
  add("Partner", With(DrawPartnerHead, 2));
  add("Skin", [](const Pen& pen) { DrawArmor(pen, 0, {"#ffe6f6", "#a04ae0", "#fff07a", 1}); });
  add("Class", With(DrawMedal, kGold, "#a457ee"));
  add("Artifact", With(DrawArtifact, 0));
  add("Reward", With(DrawTreasureChest, 8));
  add("Gift", With(DrawGift, "#ff5f7e", "#ffe25a"));
  add("Hot_Time", With(DrawHourglass, "#ff7a3a"));

  // Small signs, for example on buttons. The check mark is larger, because it also covers claimed rewards.
  catalogue.push_back(GrandIcon(
      "Menu/Check", "Icons_Menu", [](const Pen& pen) { pen.Cord("-34,2! -10,28! 36,-26!", "#7ae84a", 15); },
      2.6));
  add("Plus", [](const Pen& pen) {
    pen.Shape(RoundedBox(-36, -11, 72, 22, 6).united(RoundedBox(-11, -36, 22, 72, 6)), "#7ae84a", kBroad);
  });
  add("Back", [](const Pen& pen) { DrawArrowUp(pen.At(0, 0, .9, -90), "#fffaf0"); });
  add("Next", [](const Pen& pen) { DrawArrowUp(pen.At(0, 0, .9, 90), "#fffaf0"); });
  add("Up", With(DrawArrowUp, "#6fe84a"));
  add("Refresh", Turning);
  add("Bell", With(DrawBell, kGold));
  add("Ad", Ad);
  add("Auto", AutoPlay);
  add("Battle_Power", With(DrawFlame, "#ff5a2a", "#ffd23f"));
}

}  // namespace Tessera::Art
