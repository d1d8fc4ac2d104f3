// Backgrounds of the interface, such as panels, cards, ribbons, tabs and translucent boxes.
#include <cmath>

#include "art/interface/kit.h"

namespace Tessera::Art {

namespace {

const QColor kGold = "#ffd45e";

void PaintPanel(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 6, 120, 114, 34), WithAlpha(kInk, .35));
  sheet.Flat(RoundedBox(0, 0, 120, 116, 34), kInk);
  const Path frame = RoundedBox(4, 4, 112, 108, 30);
  sheet.Flat(frame, Downwards(4, 112, "#8f78e6", "#5544a8"));
  sheet.Flat(UpperEdge(frame, 3), WithAlpha(Qt::white, .6));
  sheet.Flat(RoundedBox(13, 13, 94, 90, 22), QColor("#3a2b70"));
  sheet.Flat(RoundedBox(16, 16, 88, 84, 19), Downwards(16, 100, "#fffaf0", "#f6e8d2"));
}

// The ribbon with the title of a screen or popup. Its tails are visible on the left and right.
void PaintTitle(Sheet& sheet) {
  const Path tail = Silhouette("0,14! 34,14! 34,86! 0,86! 14,50!");
  const Path tailInside = Silhouette("8,19! 32,19! 32,81! 8,81! 20,50!");
  const Path tailShade = Silhouette("24,19! 32,19! 32,81! 24,81!");
  for (int side : {1, -1}) {
    const double edge = side > 0 ? 0 : 200;
    sheet.Flat(Moved(tail, edge, 0, 0, side), kInk);
    sheet.Flat(Moved(tailInside, edge, 0, 0, side), Downwards(19, 81, "#6d3cc2", "#4a2596"));
    sheet.Flat(Moved(tailShade, edge, 0, 0, side), WithAlpha(kInk, .35));
  }
  sheet.Flat(RoundedBox(24, 0, 152, 88, 20), kInk);
  const Path face = RoundedBox(28, 4, 144, 80, 16);
  sheet.Flat(face, Downwards(4, 84, "#b07cff", "#6a3cd0"));
  sheet.Flat(UpperEdge(face, 3), WithAlpha(Qt::white, .7));
  sheet.Line(RoundedBox(34, 10, 132, 68, 11), kGold, 3);
  sheet.Flat(RoundedBox(38, 14, 124, 26, 9), WithAlpha(Qt::white, .14));
}

void PaintCard(Sheet& sheet, QColor edge, QColor face, QColor shade) {
  const Path inside = RoundedBox(3, 3, 74, 74, 17);
  sheet.Flat(RoundedBox(0, 0, 80, 80, 20), edge);
  sheet.Flat(inside, face);
  sheet.Flat(inside.subtracted(inside.translated(0, -5)), shade);
}

void PaintWell(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 80, 80, 20), QColor("#cdb492"));
  sheet.Flat(RoundedBox(0, 4, 80, 76, 20), QColor("#ead8bb"));
}

void PaintInput(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 80, 72, 20), QColor("#a58ed8"));
  sheet.Flat(RoundedBox(3, 3, 74, 66, 17), QColor("#e2d8f6"));
  sheet.Flat(RoundedBox(3, 8, 74, 61, 16), QColor("#fffdf9"));
}

void PaintGlass(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 80, 80, 24), WithAlpha("#1d1440", .72));
  sheet.Line(RoundedBox(1.5, 1.5, 77, 77, 22.5), WithAlpha("#a99aff", .45), 3);
}

void PaintPill(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 60, 56, 28), kInk);
  sheet.Flat(RoundedBox(3, 3, 54, 50, 25), Downwards(3, 53, "#2b2058", "#453a86"));
}

// Tabs stand on the panel below them, so they have no lower edge.
void PaintTab(Sheet& sheet, bool on) {
  const double top = on ? 0 : 8;
  sheet.Flat(RoundedBox(0, top, 80, 110, 24), kInk);
  const Path face = RoundedBox(4, top + 4, 72, 110, 20);
  sheet.Flat(face, on ? Downwards(4, 80, "#ffe07a", "#ffb02e") : Downwards(12, 80, "#7d6ad0", "#5243a0"));
  sheet.Flat(UpperEdge(face, on ? 4 : 3), WithAlpha(Qt::white, on ? .8 : .3));
}

void PaintToast(Sheet& sheet) {
  const auto across = [](QColor colour, double alpha) {
    QLinearGradient gradient(0, 0, 200, 0);
    gradient.setColorAt(0, WithAlpha(colour, 0));
    gradient.setColorAt(.3, WithAlpha(colour, alpha));
    gradient.setColorAt(.7, WithAlpha(colour, alpha));
    gradient.setColorAt(1, WithAlpha(colour, 0));
    return gradient;
  };
  sheet.Painter().fillRect(QRectF(0, 0, 200, 72), across(kInk, .85));
  for (int y : {0, 69}) sheet.Painter().fillRect(QRectF(0, y, 200, 3), across(kGold, 1));
}

void PaintMenuBar(Sheet& sheet) {
  sheet.Painter().fillRect(QRectF(0, 0, 60, 190), kInk);
  sheet.Painter().fillRect(QRectF(0, 4, 60, 186), Downwards(4, 190, "#6a58c4", "#352a72"));
  sheet.Painter().fillRect(QRectF(0, 4, 60, 3), WithAlpha(Qt::white, .5));
}

// Darkens the top of a landscape, so that text stays readable on it.
void PaintDim(Sheet& sheet) {
  constexpr double kHeight = 330;
  QLinearGradient gradient(0, 0, 0, kHeight);
  for (int i = 0; i <= 8; ++i)
    gradient.setColorAt(i / 8., WithAlpha("#1a1038", .78 * std::pow(1 - i / 8., 1.6)));
  sheet.Painter().fillRect(QRectF(0, 0, 8, kHeight), gradient);
}

// A message in the chat. Its tip points at the sender's face on the left; the tip of the player's own
// messages is on the right.
void PaintMessage(Sheet& sheet, bool isOwn) {
  const Path tip = Silhouette("30,24! 30,56! 5,26!");
  const Path message = RoundedBox(24, 5, 90, 88, 26).united(tip);
  const Path shape = isOwn ? Moved(message, 120, 0, 0, -1) : message;
  sheet.Line(shape, kInk, 7);
  sheet.Flat(shape, isOwn ? Downwards(5, 93, "#fff6c4", "#ffe08a") : Downwards(5, 93, "#ffffff", "#efe6ff"));
}

// A sheet of paper with torn edges, nailed to a wall.
void PaintPoster(Sheet& sheet) {
  const Path paper = Silhouette(
      "8,12! 40,7! 70,11! 110,6! 142,10! 172,6! 174,44! 170,80! 175,120! 171,150! 173,172! 140,168! 112,174! "
      "78,169! 44,173! 7,168! 10,136! 5,104! 9,70! 6,40!");
  sheet.Flat(paper.translated(3, 7), WithAlpha(kInk, .45));
  sheet.Line(paper, kInk, 7);
  sheet.Flat(paper, Downwards(0, 180, "#fbeac2", "#eccf98"));
  sheet.Painter().save();
  sheet.Painter().setClipPath(paper);
  for (double width = 40; width > 8; width -= 8) sheet.Line(paper, WithAlpha("#b0703c", .1), width);
  sheet.Painter().restore();
  for (const Point at : {Point(24, 26), Point(156, 26)}) {
    sheet.Flat(Ellipse(at.x() + 2, at.y() + 4, 9, 8), WithAlpha(kInk, .4));
    sheet.Flat(Ellipse(at.x(), at.y(), 9, 9), kInk);
    sheet.Flat(Ellipse(at.x(), at.y(), 6.5, 6.5), QColor("#f0404e"));
    sheet.Flat(Ellipse(at.x() - 2, at.y() - 2, 2.2, 2.2), QColor(Qt::white));
  }
}

// The curtain beside the canvas in wide windows. It is 1.5 times as wide as the canvas and stretched to the
// window's height. Its folds are bright beside the canvas and get darker outwards, until the curtain is as
// dark as the rest of the window.
QImage PaintCurtain() {
  constexpr int kWidth = 1620, kHeight = 96, kHem = 26;
  QImage image(kWidth, kHeight, QImage::Format_ARGB32_Premultiplied);
  const QColor deep("#180f3c"), lit("#5a3fc0"), gold("#ffc23a");
  for (int x = 0; x < kWidth; ++x) {
    // Folds get wider towards the outer edge; each has a sharp lit rim on its left.
    const double from = kWidth - x, fold = std::pow(from / 46., .9), part = fold - std::floor(fold);
    const double reach = (.25 + .75 * std::exp(-from / 420)) * std::min(1., (kWidth - from) / 400.);
    for (int y = 0; y < kHeight; ++y) {
      const double height = std::sin((y + .5) / kHeight * 3.14159);  // most light falls halfway up
      QColor colour = Mix(deep, lit, std::pow(part, 1.7) * reach * (.35 + .65 * height));
      if (x >= kWidth - kHem) {  // a golden cord beside the canvas
        const double across = (x - (kWidth - kHem) + .5) / kHem;
        colour = across < .2 || across > .82
                     ? kInk
                     : Mix(Dark(gold, 1.6), Light(gold, 1.6), std::sin((across - .2) / .62 * 3.14159));
      }
      image.setPixelColor(x, y, colour);
    }
  }
  return image;
}

}  // namespace

void AddPanels(Catalogue& catalogue) {
  AddPiece(catalogue, "Panel", {120, 120}, {42, 42, 42, 42}, PaintPanel);
  AddPiece(catalogue, "Title", {200, 96}, {60, 30, 60, 30}, PaintTitle);
  AddPiece(catalogue, "Card", {80, 80}, {22, 22, 22, 22},
           [](Sheet& sheet) { PaintCard(sheet, "#dcc5a6", "#fffdf6", "#efe0c6"); });
  AddPiece(catalogue, "Card_Chosen", {80, 80}, {22, 22, 22, 22},
           [](Sheet& sheet) { PaintCard(sheet, "#f0a52a", "#fff4c8", "#ffdf8a"); });
  AddPiece(catalogue, "Card_Off", {80, 80}, {22, 22, 22, 22},
           [](Sheet& sheet) { PaintCard(sheet, "#b9aeb4", "#ddd5d2", "#c9bfc0"); });
  AddPiece(catalogue, "Well", {80, 80}, {22, 22, 22, 22}, PaintWell);
  AddPiece(catalogue, "Input", {80, 72}, {22, 22, 22, 22}, PaintInput);
  AddPiece(catalogue, "Poster", {180, 180}, {50, 50, 50, 50}, PaintPoster);
  AddPiece(catalogue, "Glass", {80, 80}, {28, 28, 28, 28}, PaintGlass);
  AddPiece(catalogue, "Pill", {60, 56}, {28, 27, 28, 27}, PaintPill);
  AddPiece(catalogue, "Tab_On", {80, 80}, {26, 26, 26, 4}, [](Sheet& sheet) { PaintTab(sheet, true); });
  AddPiece(catalogue, "Tab_Off", {80, 80}, {26, 34, 26, 4}, [](Sheet& sheet) { PaintTab(sheet, false); });
  AddPiece(catalogue, "Toast", {200, 72}, {60, 4, 60, 4}, PaintToast);
  AddPiece(catalogue, "Menu_Bar", {60, 190}, {4, 8, 4, 4}, PaintMenuBar);
  Picture curtain{"Kit/Curtain", "Kit.Curtain", PaintCurtain};
  curtain.trim = false;
  catalogue.push_back(curtain);
  AddPiece(catalogue, "Dim_Top", {8, 330}, {}, PaintDim);
  AddPiece(catalogue, "Message", {120, 100}, {54, 60, 34, 34},
           [](Sheet& sheet) { PaintMessage(sheet, false); });
  AddPiece(catalogue, "Message_Own", {120, 100}, {34, 60, 54, 34},
           [](Sheet& sheet) { PaintMessage(sheet, true); });
}

}  // namespace Tessera::Art
