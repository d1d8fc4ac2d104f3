// Small signs without text, such as arrows, the padlock and the pointing hand.
#include "art/interface/kit.h"

namespace Tessera::Art {

namespace {

const QColor kGold = "#ffc22e";

void PaintArrow(Sheet& sheet, double degrees) {
  sheet.Shape(Moved(Silhouette("-22,-36! 2,-36! 36,0! 2,36! -22,36! 8,0!"), 0, 0, degrees), "#ffe07a",
              {.12, .10, 3});
}

void PaintPlus(Sheet& sheet) {
  const Path plus = RoundedBox(-12, -36, 24, 72, 7).united(RoundedBox(-36, -12, 72, 24, 7));
  sheet.Shape(plus.simplified(), "#7be04a", {.08, .06, 3});
}

void PaintCross(Sheet& sheet) {
  const Path cross = RoundedBox(-10, -40, 20, 80, 7).united(RoundedBox(-40, -10, 80, 20, 7));
  sheet.Shape(Moved(cross.simplified(), 0, 0, 45), "#ff6a5c", {.08, .05, 3});
}

// The padlock without its shackle. `x` is its middle.
void PaintLock(Sheet& sheet, double x) {
  sheet.Shape(RoundedBox(x - 32, -8, 64, 48, 11), kGold, {.12, .08, 3});
  sheet.Flat(Ellipse(x, 11, 7, 7), kInk);
  sheet.Flat(Moved(Silhouette("-3,12! 3,12! 5,27! -5,27!"), x, 0), kInk);
}

void PaintShackle(Sheet& sheet, const QString& bow, const QString& shine) {
  sheet.Line(Silhouette(bow, false), kInk, 17);
  sheet.Line(Silhouette(bow, false), QColor("#c9cfe2"), 10);
  sheet.Line(Silhouette(shine, false), Qt::white, 3);
}

// The shackle is swung to the side, so that the outline alone shows that the lock is open.
void PaintOpenPadlock(Sheet& sheet) {
  PaintShackle(sheet, "1,0! 0,-20 16,-39 34,-26 36,-10!", "0,-8! 0,-20 10,-34");
  PaintLock(sheet, -14);
}

void PaintSpinner(Sheet& sheet) {
  for (int i = 0; i < 8; ++i) {
    const double angle = i * M_PI / 4;
    const QColor colour = Mix("#6a5ab4", "#ffe27a", i / 7.);
    sheet.Flat(Ellipse(std::cos(angle) * 33, std::sin(angle) * 33, 5 + i * .6, 5 + i * .6), colour);
  }
}

// A gloved hand that points to the upper left with one finger.
void PaintHand(Sheet& sheet) {
  const Path hand = Silhouette(
      "-40,-38 -30,-42 -22,-34! -4,-12! 2,-20 12,-16! 18,-22 28,-14! 36,-16 42,-4 43,10 36,25! 18,35! 0,29 "
      "-22,20 -32,10 -24,2 -10,6! -36,-26");
  sheet.Shape(hand, "#fff6e6", {.10, .05, 3});
  for (const char* fold : {"12,-16! 14,-8 20,-2", "28,-14! 30,-6 34,0"})
    sheet.Line(Silhouette(fold, false), WithAlpha("#8a5a6a", .8), 3);
  sheet.Shape(Moved(RoundedBox(-15, -6, 30, 12, 5), 28, 33, -29), "#4f8ff0", {.2, .1, 3});
}

void PaintStar(Sheet& sheet) {
  sheet.Shape(Silhouette("-6,-43 6,-43 15,-17! 42,-16 45,-6 24,11! 31,37 22,43 0,28! -22,43 -31,37 -24,11! "
                         "-45,-6 -42,-16 -15,-17!"),
              "#ffc93a", {.12, .06, 3});
}

// White, because the screen tints the sign to show whether the phase is won, being fought or still ahead.
void PaintPhase(Sheet& sheet, bool isBoss) {
  sheet.Flat(isBoss ? Silhouette("0,-44! 44,0! 0,44! -44,0!") : Ellipse(0, 0, 36, 36), Qt::white);
}

}  // namespace

void PaintCheck(Sheet& sheet) {
  sheet.Shape(Silhouette("-40,2! -24,-14! -8,2! 28,-36! 42,-20! -8,34!"), "#7be04a", {.08, .05, 3});
}

void PaintPadlock(Sheet& sheet) {
  PaintShackle(sheet, "-19,0! -19,-22 0,-40 19,-22 19,0!", "-20,-8! -19,-22 -8,-35");
  PaintLock(sheet, 0);
}

void AddSigns(Catalogue& catalogue) {
  AddSign(catalogue, "Arrow_Right", 56, [](Sheet& sheet) { PaintArrow(sheet, 0); });
  AddSign(catalogue, "Arrow_Left", 56, [](Sheet& sheet) { PaintArrow(sheet, 180); });
  AddSign(catalogue, "Plus", 80, PaintPlus);
  AddSign(catalogue, "Check", 72, PaintCheck);
  AddSign(catalogue, "Cross", 56, PaintCross);
  AddSign(catalogue, "Padlock", 150, PaintPadlock);
  AddSign(catalogue, "Padlock_Open", 64, PaintOpenPadlock);
  AddSign(catalogue, "Star", 190, PaintStar);
  AddSign(catalogue, "Phase", 34, [](Sheet& sheet) { PaintPhase(sheet, false); });
  AddSign(catalogue, "Phase_Boss", 38, [](Sheet& sheet) { PaintPhase(sheet, true); });
  AddSign(catalogue, "Spinner", 120, PaintSpinner);
  AddSign(catalogue, "Hand", 120, PaintHand);
}

}  // namespace Tessera::Art
