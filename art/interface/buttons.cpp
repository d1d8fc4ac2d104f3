// Buttons in six colours and three states, and the red button that closes a window.
#include "art/interface/kit.h"

namespace Tessera::Art {

namespace {

struct ButtonColour {
  const char* name;
  QColor top, bottom, lip;
};

const ButtonColour kColours[] = {
    {"Green", "#bcf582", "#45bf36", "#178230"},  {"Blue", "#7ae5f5", "#2a87ec", "#0c21a0"},
    {"Yellow", "#ffe462", "#f6a41b", "#a73001"}, {"Red", "#ffab86", "#e7434f", "#9d1d53"},
    {"Purple", "#e59ff5", "#8d56e7", "#542a9d"}, {"Grey", "#e6e4dc", "#9298ae", "#5c5776"},
};
const ButtonColour kDisabled = {"", "#d3d1d6", "#a3a4b2", "#6e6a82"};

void PaintRaised(Sheet& sheet, const ButtonColour& colour) {
  sheet.Flat(RoundedBox(0, 4, 96, 92, 26), WithAlpha(kInk, .35));
  sheet.Flat(RoundedBox(0, 0, 96, 92, 26), kInk);
  sheet.Flat(RoundedBox(4, 4, 88, 84, 22), colour.lip);
  const Path face = RoundedBox(4, 4, 88, 75, 22);
  sheet.Flat(face, Downwards(4, 79, colour.top, colour.bottom));
  sheet.Flat(UpperEdge(face, 4), WithAlpha(Qt::white, .75));
  sheet.Flat(RoundedBox(11, 11, 74, 28, 15),
             Downwards(11, 39, WithAlpha(Qt::white, .38), WithAlpha(Qt::white, .08)));
}

void PaintPressed(Sheet& sheet, const ButtonColour& colour) {
  sheet.Flat(RoundedBox(0, 7, 96, 85, 26), kInk);
  sheet.Flat(RoundedBox(4, 11, 88, 77, 22), colour.lip);
  const Path face = RoundedBox(4, 11, 88, 74, 22);
  sheet.Flat(face, Downwards(11, 85, Mix(colour.top, colour.bottom, .75), Dark(colour.bottom, .4)));
  sheet.Flat(UpperEdge(face, 6), WithAlpha(kInk, .3));
}

void PaintClose(Sheet& sheet, bool pressed) {
  const ButtonColour& red = kColours[3];
  const double y = pressed ? 5 : 0;
  sheet.Flat(RoundedBox(0, y, 76, 76 - y, 22), kInk);
  sheet.Flat(RoundedBox(4, y + 4, 68, 68 - y, 18), red.lip);
  const Path face = RoundedBox(4, y + 4, 68, pressed ? 60 : 61, 18);
  sheet.Flat(face, pressed ? Downwards(9, 69, "#f0605f", "#d43348") : Downwards(4, 65, red.top, red.bottom));
  if (!pressed) sheet.Flat(UpperEdge(face, 3), WithAlpha(Qt::white, .75));
  for (const char* stroke : {"27,23! 49,46!", "49,23! 27,46!"})
    sheet.Line(Silhouette(stroke, false).translated(0, y), kInk, 17);
  for (const char* stroke : {"27,23! 49,46!", "49,23! 27,46!"})
    sheet.Line(Silhouette(stroke, false).translated(0, y), Qt::white, 9);
}

}  // namespace

void AddButtons(Catalogue& catalogue) {
  const QMargins border(36, 36, 36, 36);
  for (const ButtonColour& colour : kColours) {
    const QString name = QString("Button_") + colour.name;
    AddPiece(catalogue, name, {96, 96}, border, [&colour](Sheet& sheet) { PaintRaised(sheet, colour); });
    AddPiece(catalogue, name + "_Pressed", {96, 96}, border,
             [&colour](Sheet& sheet) { PaintPressed(sheet, colour); });
    AddPiece(catalogue, name + "_Disabled", {96, 96}, border,
             [](Sheet& sheet) { PaintRaised(sheet, kDisabled); });
  }
  AddPiece(catalogue, "Close", {76, 76}, {}, [](Sheet& sheet) { PaintClose(sheet, false); });
  AddPiece(catalogue, "Close_Pressed", {76, 76}, {}, [](Sheet& sheet) { PaintClose(sheet, true); });
}

}  // namespace Tessera::Art
