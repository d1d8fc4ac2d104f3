// The pictures that battles, drops and rewards are made of; content/motion/effects.json sets them in motion.
#include "art/catalogue.h"
#include "art/effects/films.h"
#include "art/effects/fire.h"
#include "art/effects/loot.h"
#include "art/effects/pieces.h"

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

  // Draws at double size and halves it, for clean edges; `contour` in pixels, 0 for things of light. Large
  // soft things are baked at a smaller scale.
  void Add(const QString& name, QRectF area, std::function<void(Sheet&)> paint, double contour = 0,
           double scale = 1) {
    auto draw = [=] {
      Sheet sheet(area, scale * 2);
      paint(sheet);
      const QImage picture = sheet.Take();
      return Resized(contour > 0 ? Outline(picture, contour * 2) : picture, .5);
    };
    const QString family = name.section('/', 0, 1);  // one film or one shape in all its tones
    catalogue_.push_back(
        {.name = name, .family = family, .draw = draw, .origin = -area.topLeft() * scale, .scale = scale});
  }

  // One piece in several tones: "Effect/Spark/Gold".
  void AddTones(const QString& name, double halfWidth, double halfHeight, void (*paint)(Sheet&, QColor),
                std::initializer_list<Tone> tones) {
    const QRectF area(-halfWidth, -halfHeight, halfWidth * 2, halfHeight * 2);
    for (const Tone& tone : tones)
      Add("Effect/" + name + "/" + tone.name, area, [=](Sheet& sheet) { paint(sheet, tone.colour); });
  }

  // "Effect/<name>/1" to "/<count>".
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
  effects.AddTones("Spark", 36, 36, PaintSpark, {kWhite, kGold, kRed, kBlue, kViolet, kGreen, kPink});
  effects.AddTones("Streak", 70, 10, PaintStreak, {kWhite, kGold, kRed, kBlue, kViolet});
  effects.AddTones("Ring", 116, 116, PaintRing, {kWhite, kGold, kBlue, kViolet});
  effects.AddTones("Ground_Ring", 116, 48, PaintGroundRing, {kWhite, kGold, kRed, kBlue, kViolet, kGreen});
  effects.AddTones("Burst", 86, 86, PaintBurst, {kWhite, kGold, kRed, kBlue, kViolet});
  effects.AddTones("Circle", 168, 68, PaintCircle, {kGold, kBlue, kViolet});
  effects.AddTones("Vortex", 160, 160, PaintVortex, {kBlue, kViolet});
  effects.AddTones("Crescent", 98, 98, PaintCrescent, {kGold, kRed, kBlue});
  effects.AddTones("Thrust", 152, 62, PaintThrust, {kGold, kBlue});
  effects.AddTones("Smoke", 48, 48, PaintSmoke,
                   {{"White", "#f4f0fa"}, {"Dust", "#e4cfa8"}, {"Violet", "#8f78b8"}});
  effects.AddTones("Chip", 18, 18, PaintChip, {{"Stone", "#a8a0b8"}});
  effects.AddTones("Confetti", 16, 12, PaintConfetti, {kGold, kRed, kBlue, kViolet, kGreen, kPink});
  effects.AddTones("Confetti_Edge", 16, 12, PaintConfettiEdge, {kGold, kRed, kBlue, kViolet, kGreen, kPink});
  for (const Tone& tone : {kWhite, kGold})
    effects.Add(
        QString("Effect/Rays/") + tone.name, {-482, -482, 964, 964},
        [=](Sheet& sheet) { PaintRays(sheet, tone.colour); }, 0, .5);
  for (const Tone& tone : {kGold, kBlue, kRed, kViolet})
    effects.Add(QString("Effect/Pillar/") + tone.name, {-60, -432, 120, 448},
                [=](Sheet& sheet) { PaintPillar(sheet, tone.colour); });

  effects.Add("Effect/Shadow", {-101, -25, 202, 50}, [](Sheet& sheet) { PaintShadow(sheet, kInk); });
  effects.Add(
      "Effect/Sword", {-36, -100, 72, 200}, [](Sheet& sheet) { PaintSword(sheet, "#a4dcff"); }, 2.6);
  effects.Add("Effect/Falling_Star", {-42, -130, 84, 172}, PaintFallingStar);
  effects.Add("Effect/Target", {-182, -74, 364, 148}, [](Sheet& sheet) { PaintTarget(sheet, kRed.colour); });
}

void AddFilms(Effects& effects) {
  const QRectF around(-190, -190, 380, 380);
  const std::pair<const char*, SlashStyle> slashes[]{
      {"Slash_1", {-75, -200, 112, 60, 1, 0, kBlue.colour}},
      {"Slash_2", {100, 200, 112, 60, 1, 0, kBlue.colour}},
      {"Slash_3", {30, 300, 158, 84, .42, -10, "#ffb02e"}},
      {"Slash_Pink", {-75, -200, 112, 64, .9, 0, kPink.colour}},
      {"Slash_Red", {-70, -190, 92, 46, 1, 0, kRed.colour}},
  };
  for (const auto& [name, style] : slashes)
    effects.AddFilm(name, 8, around,
                    [style](Sheet& sheet, double share) { PaintSlash(sheet, style, share); });
  effects.AddFilm("Tornado", 8, {-118, -264, 236, 284},
                  [](Sheet& sheet, double share) { PaintTornado(sheet, "#6ac8c0", share); });
  effects.AddFilm("Bolt", 5, {-76, -434, 152, 452},
                  [](Sheet& sheet, double share) { PaintBolt(sheet, kBlue.colour, share); });
  effects.AddFilm(
      "Stars", 8, {-84, -44, 168, 88},
      [](Sheet& sheet, double share) { PaintStars(sheet, "#ffd33a", share); }, 2.4);
  effects.AddFilm("Flame", 6, {-68, -140, 136, 158}, PaintFlame);
  effects.AddFilm("Portal", 8, {-112, -160, 224, 320},
                  [](Sheet& sheet, double share) { PaintPortal(sheet, kViolet.colour, share); });
}

}  // namespace

void AddEffects(Catalogue& catalogue) {
  Effects effects(catalogue);
  AddPieces(effects);
  AddFilms(effects);
  const std::pair<const char*, void (*)(Sheet&)> loot[]{{"Coin", PaintCoin},
                                                        {"Gem", PaintGem},
                                                        {"Exp", PaintExperience},
                                                        {"Item", PaintPouch},
                                                        {"Box", PaintBox}};
  for (const auto& [name, paint] : loot) effects.Add(QString("Drop/") + name, {-40, -64, 80, 70}, paint, 2.6);
}

}  // namespace Tessera::Art
