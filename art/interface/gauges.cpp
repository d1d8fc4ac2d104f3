// Pictures that show an amount or a position, such as gauges, sliders and scroll bars.
#include "art/interface/kit.h"

namespace Tessera::Art {

namespace {

struct Fill {
  const char* name;
  QColor colour;
};

const Fill kFills[] = {{"Red", "#ff4d4f"},
                       {"Green", "#57d63c"},
                       {"Blue", "#37a8ff"},
                       {"Yellow", "#ffc022"},
                       {"Purple", "#b45cf5"}};

void PaintTrack(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 40, 32, 16), kInk);
  sheet.Flat(RoundedBox(3, 3, 34, 26, 13), Downwards(3, 29, "#33264f", "#58487e"));
}

// The filled part of a gauge. The game shows it 4 pixels inside the track.
void PaintFill(Sheet& sheet, QColor colour) {
  sheet.Flat(RoundedBox(0, 0, 32, 24, 12), Downwards(0, 24, Light(colour), Dark(colour, .6)));
  sheet.Flat(RoundedBox(4, 3, 24, 7, 3.5), WithAlpha(Qt::white, .5));
}

void PaintKnob(Sheet& sheet) {
  sheet.Flat(Ellipse(32, 35, 29, 29), WithAlpha(kInk, .35));
  sheet.Flat(Ellipse(32, 32, 30, 30), kInk);
  sheet.Flat(Ellipse(32, 32, 26, 26), Downwards(6, 58, "#fff0a8", "#f6a41b"));
  sheet.Flat(Ellipse(32, 32, 15, 15), Downwards(17, 47, "#ffffff", "#ffe9b8"));
  sheet.Line(Ellipse(32, 32, 15, 15), QColor("#b9670f"), 2.5);
}

void PaintThumb(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 14, 40, 7), QColor("#6b57a8"));
  sheet.Flat(RoundedBox(3, 3, 8, 34, 4), QColor("#a892ea"));
}

void PaintBadge(Sheet& sheet) {
  sheet.Flat(Ellipse(22, 22, 21.5, 21.5), Qt::white);
  sheet.Flat(Ellipse(22, 22, 17.5, 17.5), Downwards(5, 39, "#ff7a6a", "#e0263c"));
  sheet.Flat(Ellipse(17, 14, 7, 4, -24), WithAlpha(Qt::white, .7));
}

}  // namespace

void AddGauges(Catalogue& catalogue) {
  AddPiece(catalogue, "Gauge", {40, 32}, {16, 15, 16, 15}, PaintTrack);
  for (const Fill& fill : kFills)
    AddPiece(catalogue, QString("Gauge_") + fill.name, {32, 24}, {12, 11, 12, 11},
             [&fill](Sheet& sheet) { PaintFill(sheet, fill.colour); });
  AddPiece(catalogue, "Slider_Knob", {64, 66}, {}, PaintKnob);
  AddPiece(catalogue, "Scroll_Thumb", {14, 40}, {6, 8, 6, 8}, PaintThumb);
  AddPiece(catalogue, "Badge", {44, 44}, {21, 21, 21, 21}, PaintBadge);
}

}  // namespace Tessera::Art
