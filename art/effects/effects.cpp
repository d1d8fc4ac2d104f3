// Pictures for effects in battles and on screens, and for drops. content/motion/effects.json combines many of
// them into animated effects.
#include "art/catalogue.h"
#include "art/effects/films.h"
#include "art/effects/fire.h"
#include "art/effects/loot.h"
#include "art/effects/pieces.h"
#include "art/effects/skills.h"

namespace Tessera::Art {

namespace {

struct Tone {
  const char* name;
  QColor colour;
};
const Tone kWhite{"White", "#e4ecff"}, kGold{"Gold", "#ffc62e"}, kRed{"Red", "#ff5040"},
    kBlue{"Blue", "#3fb8ff"}, kViolet{"Violet", "#a45cff"}, kGreen{"Green", "#5fdc5a"},
    kPink{"Pink", "#ff7ac0"};

class Effects {
 public:
  explicit Effects(Catalogue& catalogue) : catalogue_(catalogue) {}

  // Draws the picture at double size and halves it, for clean edges. `contour` is in pixels; 0 leaves it out.
  // Large, soft pictures use a smaller `scale`.
  void Add(const QString& name, QRectF area, std::function<void(Sheet&)> paint, double contour = 0,
           double scale = 1) {
    auto draw = [=] {
      Sheet sheet(area, scale * 2);
      paint(sheet);
      const QImage picture = sheet.Take();
      return Resized(contour > 0 ? Outline(picture, contour * 2) : picture, .5);
    };
    const QString family = name.section('/', 0, 1);  // e.g. all frames of a film, or a shape in all tones
    catalogue_.push_back(
        {.name = name, .family = family, .draw = draw, .origin = -area.topLeft() * scale, .scale = scale});
  }

  // Adds a piece in each of the tones, for example "Effect/Spark/Gold".
  void AddTones(const QString& name, double halfWidth, double halfHeight, void (*paint)(Sheet&, QColor),
                std::initializer_list<Tone> tones) {
    const QRectF area(-halfWidth, -halfHeight, halfWidth * 2, halfHeight * 2);
    for (const Tone& tone : tones)
      Add("Effect/" + name + "/" + tone.name, area, [=](Sheet& sheet) { paint(sheet, tone.colour); });
  }

  // Adds the frames of an animation, "Effect/<name>/1" to "Effect/<name>/<count>".
  void AddFilm(const QString& name, int count, QRectF area, std::function<void(Sheet&, double share)> paint,
               double contour = 0) {
    for (int i = 0; i < count; ++i)
      Add(
          QString("Effect/%1/%2").arg(name).arg(i + 1), area,
          [=](Sheet& sheet) { paint(sheet, double(i) / count); }, contour);
  }

 private:
  Catalogue& catalogue_;
};

void AddPieces(Effects& effects) {
  effects.AddTones("Glow", 66, 66, PaintGlow, {kWhite, kGold, kRed, kBlue, kViolet, kGreen});
  effects.AddTones("Spark", 36, 36, PaintSpark, {kWhite, kGold, kRed, kBlue, kViolet, kGreen});
  effects.AddTones("Streak", 70, 10, PaintStreak, {kWhite, kGold, kBlue, kViolet});
  effects.AddTones("Ring", 116, 116, PaintRing, {kWhite, kGold});
  effects.AddTones("Ground_Ring", 116, 48, PaintGroundRing, {kWhite, kGold, kViolet});
  effects.AddTones("Burst", 86, 86, PaintBurst, {kWhite, kGold, kRed, kBlue, kViolet});
  effects.AddTones("Circle", 168, 68, PaintCircle, {kGold, kBlue, kViolet});
  effects.AddTones("Thrust", 152, 62, PaintThrust, {kBlue});
  effects.AddTones("Smoke", 48, 48, PaintSmoke, {{"White", "#f4f0fa"}, {"Dust", "#e4cfa8"}});
  effects.AddTones("Chip", 18, 18, PaintChip, {{"Stone", "#a8a0b8"}});
  effects.AddTones("Confetti", 16, 12, PaintConfetti, {kGold, kRed, kBlue, kViolet, kGreen, kPink});
  effects.AddTones("Confetti_Edge", 16, 12, PaintConfettiEdge, {kGold, kRed, kBlue, kViolet, kGreen, kPink});
  for (const Tone& tone : {kWhite, kGold})
    effects.Add(
        QString("Effect/Rays/") + tone.name, {-482, -482, 964, 964},
        [=](Sheet& sheet) { PaintRays(sheet, tone.colour); }, 0, .5);
  for (const Tone& tone : {kGold, kViolet})
    effects.Add(QString("Effect/Pillar/") + tone.name, {-60, -432, 120, 448},
                [=](Sheet& sheet) { PaintPillar(sheet, tone.colour); });

  effects.Add("Effect/Shadow", {-101, -25, 202, 50}, [](Sheet& sheet) { PaintShadow(sheet, kInk); });
  effects.Add("Effect/Falling_Star", {-42, -130, 84, 172}, PaintFallingStar);
  effects.Add("Effect/Danger", {-110, -62, 220, 124}, [](Sheet& sheet) { PaintDanger(sheet, kRed.colour); });
}

void AddFilms(Effects& effects) {
  const QRectF around(-190, -190, 380, 380);
  const std::pair<const char*, SlashStyle> slashes[]{
      {"Slash_1", {-75, -200, 112, 60, 1, 0, kBlue.colour}},
      {"Slash_2", {100, 200, 112, 60, 1, 0, kBlue.colour}},
      {"Slash_3", {30, 300, 158, 84, .42, -10, "#ffb02e"}},
      {"Slash_Red", {-70, -190, 92, 46, 1, 0, kRed.colour}},
  };
  for (const auto& [name, style] : slashes)
    effects.AddFilm(name, 8, around,
                    [style](Sheet& sheet, double share) { PaintSlash(sheet, style, share); });
  effects.AddFilm("Tornado", 8, {-118, -264, 236, 284},
                  [](Sheet& sheet, double share) { PaintTornado(sheet, "#2fd096", share); });
  effects.AddFilm(
      "Stars", 8, {-84, -44, 168, 88},
      [](Sheet& sheet, double share) { PaintStars(sheet, "#ffd33a", share); }, 2.4);
  effects.AddFilm("Flame", 6, {-68, -140, 136, 158}, PaintFlame);
}

void AddSkills(Effects& effects) {
  const Shine storm{"#2a1a8c", "#ffe63a"}, rush{"#8a1a20", "#ff8a2a"}, shot{"#3c1290", "#b76cff"},
      fire{"#8a1a10", "#ff6a1e"}, flurry{"#8a1050", "#ff74a8"}, thrown{"#0c3a9c", "#38d0ff"},
      gravity{"#1e0a50", "#b04aff"}, wind{"#0a5a4c", "#62f0b4"}, stars{"#24106a", "#ff9a2a"},
      blink{"#122a9c", "#7ae8ff"}, aim{"#7a0820", "#ff3a48"}, rain{"#8a4a08", "#ffd23a"};
  for (int shape = 0; shape < 3; ++shape)
    effects.Add(
        QString("Effect/Storm/%1").arg(shape + 1), {-80, -464, 160, 476},
        [=](Sheet& sheet) { PaintStorm(sheet, storm, shape); }, 0, .75);
  effects.Add(
      "Effect/Lance", {-212, -36, 360, 72}, [=](Sheet& sheet) { PaintLance(sheet, rush); }, 0, .75);
  const std::pair<const char*, Shine> cuts[]{{"Violet", shot}, {"Pink", flurry}, {"Blue", blink}};
  for (const auto& [name, shine] : cuts)
    effects.Add(
        QString("Effect/Cut/") + name, {-204, -30, 408, 60},
        [shine = shine](Sheet& sheet) { PaintCut(sheet, shine); }, 0, .75);
  const std::pair<const char*, Shine> sweeps[]{{"Violet", shot}, {"Red", fire}};
  for (const auto& [name, shine] : sweeps)
    effects.Add(
        QString("Effect/Sweep/") + name, {-206, -206, 412, 412},
        [shine = shine](Sheet& sheet) { PaintSweep(sheet, shine); }, 0, .75);
  effects.Add("Effect/Veil", {-560, -460, 1120, 920}, PaintVeil, 0, .1);
  effects.Add("Effect/Petal", {-18, -14, 36, 28}, [=](Sheet& sheet) { PaintPetal(sheet, flurry); });
  effects.Add("Effect/Disc", {-80, -80, 160, 160}, [=](Sheet& sheet) { PaintDisc(sheet, thrown); });
  effects.Add("Effect/Hole", {-98, -98, 196, 196}, [=](Sheet& sheet) { PaintHole(sheet, gravity); });
  const std::pair<const char*, Shine> swirls[]{{"Violet", gravity}, {"Green", wind}};
  for (const auto& [name, shine] : swirls)
    effects.Add(
        QString("Effect/Swirl/") + name, {-206, -206, 412, 412},
        [shine = shine](Sheet& sheet) { PaintSwirl(sheet, shine); }, 0, .6);
  effects.Add("Effect/Meteor", {-50, -336, 100, 386}, [=](Sheet& sheet) { PaintMeteor(sheet, stars); });
  effects.Add(
      "Effect/Sight", {-206, -206, 412, 412}, [=](Sheet& sheet) { PaintSight(sheet, aim); }, 0, .6);
  effects.Add(
      "Effect/Beam/Red", {-32, -704, 64, 724}, [=](Sheet& sheet) { PaintBeam(sheet, aim); }, 0, .5);
  effects.Add("Effect/Great_Sword", {-70, -292, 140, 300}, PaintGreatSword, 2.6);
  const std::pair<const char*, Shine> hoops[]{{"Storm", storm}, {"Orange", rush}, {"Violet", gravity},
                                              {"Blue", thrown}, {"Green", wind},  {"Gold", rain}};
  for (const auto& [name, shine] : hoops)
    effects.Add(
        QString("Effect/Hoop/") + name, {-200, -200, 400, 400},
        [shine = shine](Sheet& sheet) { PaintHoop(sheet, shine); }, 0, .5);
  const std::pair<const char*, Shine> scars[]{
      {"Orange", stars}, {"Red", aim}, {"Gold", rain}, {"Storm", storm}};
  for (const auto& [name, shine] : scars)
    effects.Add(
        QString("Effect/Scar/") + name, {-112, -112, 224, 224},
        [shine = shine](Sheet& sheet) { PaintScar(sheet, shine); }, 0, .6);
}

}  // namespace

void AddEffects(Catalogue& catalogue) {
  Effects effects(catalogue);
  AddSkills(effects);
  AddPieces(effects);
  AddFilms(effects);
  const std::pair<const char*, void (*)(Sheet&)> loot[]{{"Coin", PaintCoin}, {"Exp", PaintExperience}};
  for (const auto& [name, paint] : loot) effects.Add(QString("Drop/") + name, {-40, -64, 80, 70}, paint, 2.6);
}

}  // namespace Tessera::Art
