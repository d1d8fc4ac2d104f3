// Backgrounds that show quality or rank: the stage for a single item, tiles, plaques and the podium.
#include "art/interface/kit.h"
#include "art/items/icon.h"

namespace Tessera::Art {

namespace {

struct Tone {
  QColor light, dark;
};

const Tone kTones[kGrades] = {{"#7d879f", "#333a4e"}, {"#3f9a62", "#143a36"}, {"#3f7fd8", "#142a5c"},
                              {"#8a4ad8", "#2c1560"}, {"#d8792a", "#5c2412"}, {"#c23350", "#4c0f2c"},
                              {"#5a6fe0", "#2a1f74"}};

// The stage for a single item: dark at the top, bright where the item stands.
void PaintStage(Sheet& sheet, const Tone& tone) {
  sheet.Flat(RoundedBox(0, 0, 80, 160, 22), kInk);
  QLinearGradient light(0, 4, 0, 156);
  light.setColorAt(0, tone.dark);
  light.setColorAt(.74, tone.light);
  light.setColorAt(1, Mix(tone.light, tone.dark, .7));
  const Path face = RoundedBox(4, 4, 72, 152, 18);
  sheet.Flat(face, light);
  sheet.Flat(UpperEdge(face, 3), WithAlpha(Qt::white, .22));
}

void PaintTile(Sheet& sheet, const Tone& tone, QColor edge) {
  sheet.Flat(RoundedBox(0, 4, 144, 144, 24), WithAlpha(kInk, .35));
  sheet.Flat(RoundedBox(0, 0, 144, 144, 24), kInk);
  const Path face = RoundedBox(4, 4, 136, 136, 20);
  sheet.Flat(face, edge);
  sheet.Flat(UpperEdge(face, 3), WithAlpha(Qt::white, .6));
  sheet.Flat(RoundedBox(8, 8, 128, 128, 16), Downwards(8, 136, tone.light, tone.dark));
  sheet.Atop([&](QPainter& painter) {
    QRadialGradient glow(72, 58, 56);
    glow.setColorAt(0, WithAlpha(Light(edge, 2), .75));
    glow.setColorAt(1, WithAlpha(edge, 0));
    painter.fillRect(QRectF(10, 10, 124, 110), glow);
  });
}

void PaintPlaque(Sheet& sheet, QColor colour) {
  sheet.Flat(RoundedBox(0, 0, 56, 48, 24), kInk);
  const Path face = RoundedBox(3, 3, 50, 42, 21);
  sheet.Flat(face, Downwards(3, 45, Light(colour, .6), Dark(colour, .35)));
  sheet.Flat(UpperEdge(face, 3), WithAlpha(Qt::white, .55));
}

void PaintStep(Sheet& sheet, QColor upper, QColor lower) {
  sheet.Flat(RoundedBox(0, 0, 80, 120, 20), kInk);
  const Path face = RoundedBox(4, 4, 72, 112, 16);
  sheet.Flat(face, Downwards(4, 116, upper, lower));
  sheet.Flat(UpperEdge(face, 5), WithAlpha(Qt::white, .65));
}

// A violet background for short texts, such as the place numbers of a ranking.
void PaintPlace(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 64, 64, 20), kInk);
  const Path face = RoundedBox(3, 3, 58, 58, 17);
  sheet.Flat(face, Downwards(3, 61, "#a58cf0", "#6a4cc4"));
  sheet.Flat(UpperEdge(face, 3), WithAlpha(Qt::white, .45));
}

// The green badge with a tick, which marks things as equipped, in use or done.
constexpr int kEquippedMarkSize = 110;  // pixels; the tower shows it this large

void PaintEquippedMark(Sheet& sheet) {
  sheet.Painter().scale(kEquippedMarkSize / 60., kEquippedMarkSize / 60.);
  sheet.Flat(RoundedBox(0, 0, 60, 54, 17), kInk);
  const Path face = RoundedBox(4, 4, 52, 46, 13);
  sheet.Flat(face, Downwards(4, 50, "#a6f06c", "#2fa43a"));
  sheet.Flat(UpperEdge(face, 3), WithAlpha(Qt::white, .7));
  const Path tick = Silhouette("17,27! 26,36! 43,17!", false);
  sheet.Line(tick, kInk, 14);
  sheet.Line(tick, Qt::white, 7.5);
}

}  // namespace

void AddGradeGrounds(Catalogue& catalogue) {
  for (int grade = 0; grade < kGrades; ++grade) {
    const Tone& tone = kTones[grade];
    const QColor edge = GradeColours(grade).frame;
    const QString number = QString::number(grade + 1);  // items count their grades from 1
    AddPiece(catalogue, "Stage_" + number, {80, 160}, {26, 26, 26, 26},
             [&tone](Sheet& sheet) { PaintStage(sheet, tone); });
    AddPiece(catalogue, "Tile_" + number, {144, 148}, {28, 28, 28, 32},
             [&tone, edge](Sheet& sheet) { PaintTile(sheet, tone, edge); });
    AddPiece(catalogue, "Plaque_" + number, {56, 48}, {26, 23, 26, 23},
             [edge](Sheet& sheet) { PaintPlaque(sheet, edge); });
  }
  const std::pair<QColor, QColor> steps[] = {
      {"#ffe07a", "#e08a18"}, {"#e6ecf8", "#7f8db4"}, {"#f0b98a", "#9a5430"}};
  for (int place = 0; place < 3; ++place)
    AddPiece(catalogue, QString("Step_%1").arg(place + 1), {80, 120}, {26, 26, 26, 26},
             [step = steps[place]](Sheet& sheet) { PaintStep(sheet, step.first, step.second); });
  AddPiece(catalogue, "Place", {64, 64}, {24, 24, 24, 24}, PaintPlace);
  AddPiece(catalogue, "Worn", {kEquippedMarkSize, kEquippedMarkSize * 54 / 60}, {}, PaintEquippedMark);
}

}  // namespace Tessera::Art
