#include "art/items/skills.h"

#include <array>

#include "art/items/things.h"

namespace Tessera::Art {

namespace {

const QColor kBlade{"#f2f8ff"};

struct Skill {
  QColor bright, deep;
  void (*draw)(const Pen&);
};

// A curved stroke of light, thick in the middle.
void Slash(const Pen& pen, QColor colour) {
  pen.Shape("-46,28! -20,-28 38,-38! 2,-12 -46,28!", colour, {0, 0, 2.8});
}

void SpeedLines(const Pen& pen) {
  for (const Point& at : {Point(-46, -20), Point(-50, 2), Point(-42, 24)})
    pen.Line(QString("%1,%2! %3,%2!").arg(at.x()).arg(at.y()).arg(at.x() + 24), Qt::white, 6);
}

void Dash(const Pen& pen) {
  SpeedLines(pen);
  DrawBoot(pen.At(12, 0, .86, -10), "#ff9a4a");
}

void LightningRing(const Pen& pen) {
  pen.Line(Ellipse(0, 26, 44, 16), kInk, 10);
  pen.Line(Ellipse(0, 26, 44, 16), "#fff6a0", 5);
  for (double x : {-26., 26.}) DrawBolt(pen.At(x, 0, .56), "#ffe25a");
  DrawBolt(pen.At(0, -2, .9), "#fff07a");
}

void RushStrikes(const Pen& pen) {
  for (int i = 0; i < 3; ++i) {
    const Pen at = pen.At(4, -24 + i * 24);
    at.Line("-46,0! -18,0!", Qt::white, 5);
    DrawSword(at.At(8, 0, .66, 90), kBlade);
  }
}

void SlashShot(const Pen& pen) {
  for (int i = 0; i < 3; ++i) Slash(pen.At(3, i * 16 - 12, 1, i * 4), i == 1 ? Qt::white : QColor("#e6b0ff"));
}

void PowerDash(const Pen& pen) {
  SpeedLines(pen);
  DrawFlame(pen.At(4, 0, .9, 66), "#ff5a2a", "#ffd23f");
  DrawSword(pen.At(14, 0, .74, 90), kBlade);
}

void Flurry(const Pen& pen) {
  for (int i = 0; i < 4; ++i) Slash(pen.At(0, 0, .9, i * 90 + 20), i % 2 ? QColor("#ffc4d0") : Qt::white);
  DrawStar(pen.At(0, 0, .3), "#ffd23f");
}

void ThrownSword(const Pen& pen) {
  pen.Line("-48,34 -28,-6 8,-26", WithAlpha(Qt::white, .9), 6);
  pen.Line("-30,46 -8,12 26,-6", WithAlpha(Qt::white, .6), 5);
  DrawSword(pen.At(14, -8, .92, 48), "#8ff0ff");
}

void Gravity(const Pen& pen) {
  pen.Glow(0, 0, 52, "#ff8af0", 1);
  for (int i = 0; i < 3; ++i)
    pen.Line(Ellipse(0, 0, 46 - i * 8, 18 - i * 3, -24), i == 1 ? Qt::white : QColor("#e07aff"), 4.4);
  pen.Shape(Ellipse(0, 0, 22, 22), "#2a1050", kSolid);
  for (const Point& at : {Point(-32, -26), Point(34, 22), Point(24, -34)})
    pen.Shape(Star(at.x(), at.y(), 9, 4, .5, 20), "#b9b3d8", kSmall);
}

void Tornado(const Pen& pen) {
  DrawWhirl(pen, "#d8fff0");
}

void FallingStars(const Pen& pen) {
  for (const Point& at : {Point(-20, -14), Point(24, -20), Point(4, 20)}) {
    const double size = at.y() > 0 ? 1.1 : .7;
    pen.At(at.x(), at.y(), size).Shape("-2,-6! 34,-44! 10,4!", "#ffb03a", {0, 0, 2});
    DrawOre(pen.At(at.x(), at.y(), size * .5), "#6a4a8a", "#ffd23f");
  }
}

// Two rings of light and an arrow: the hero steps into one ring and out of the other.
void Blink(const Pen& pen) {
  for (double x : {-28., 28.}) {
    pen.Glow(x, 0, 34, "#7df3ff", .9);
    pen.Line(Ellipse(x, 0, 12, 38), kInk, 11);
    pen.Line(Ellipse(x, 0, 12, 38), "#8ff4ff", 6);
  }
  pen.At(0, 0, .62, 90).Shape("0,-46! 34,-6! 14,-6! 14,44! -14,44! -14,-6! -34,-6!", "#fff07a", kBroad);
}

void Aim(const Pen& pen) {
  pen.Line(Ellipse(0, 0, 32, 32), kInk, 12);
  pen.Line(Ellipse(0, 0, 32, 32), "#fff6ea", 6);
  for (int i = 0; i < 4; ++i) pen.At(0, 0, 1, i * 90).Cord("0,-46! 0,-24!", "#fff6ea", 6);
  DrawSkull(pen.At(0, 0, .38), "#ffe0d0");
}

void SwordRain(const Pen& pen) {
  pen.Glow(0, 34, 40, "#fff6a0", 1);
  for (const Point& at : {Point(-28, -14), Point(28, -10), Point(0, 4)})
    DrawSword(pen.At(at.x(), at.y(), at.x() == 0 ? .9 : .62, 180), "#fff0b0");
}

void FireBurst(const Pen& pen) {
  DrawFlame(pen, "#ff5a2a", "#ffd23f");
}

void FrostField(const Pen& pen) {
  DrawSnowflake(pen, "#dff6ff");
}

void FireBall(const Pen& pen) {
  pen.Shape("-6,30 -20,4 4,-14 46,-46! 36,-10 46,-8! 24,14 10,32", "#ff7a2e", kSolid);
  pen.Shape(Ellipse(-14, 16, 27, 27), "#ffb03a", kBroad);
  pen.Flat(Ellipse(-17, 14, 14, 14), QColor("#fff6c0"));
}

void IceShards(const Pen& pen) {
  DrawCrystals(pen, "#8fe6ff");
}

void Healing(const Pen& pen) {
  DrawHeart(pen, "#ff6f8a");
  pen.Flat(RoundedBox(-6, -18, 12, 36, 3), Qt::white);
  pen.Flat(RoundedBox(-18, -6, 36, 12, 3), Qt::white);
}

void ArrowRain(const Pen& pen) {
  for (const Point& at : {Point(-26, -6), Point(26, -2), Point(0, 6)}) {
    const Pen arrow = pen.At(at.x(), at.y(), 1, 16);
    arrow.Cord("0,-36! 0,22!", kWood, 5);
    arrow.Shape("-10,18! 10,18! 0,38!", kBlade, kSmall);
    arrow.Shape("-9,-42! 0,-32! 9,-42! 9,-26! 0,-18! -9,-26!", "#ff6f5a", kSmall);
  }
}

void Guard(const Pen& pen) {
  DrawShield(pen, "#4a9cff", "#ffd45e");
}

void Poison(const Pen& pen) {
  for (const Point& at : {Point(-30, 26), Point(30, 22), Point(-32, -24), Point(32, -26)})
    pen.Shape(Ellipse(at.x(), at.y(), 12, 12), "#b0f05a", kJewel);
  DrawSkull(pen.At(0, 0, .72), "#d8ff9a");
}

void WarCry(const Pen& pen) {
  pen.Shape("-44,-10! -20,-12 20,-38! 28,0 20,38! -20,12 -44,10!", "#ffc23a", kBroad);
  pen.Shape(Ellipse(22, 0, 10, 36), "#8a4b1e", kSmall);
  for (double y : {-26., 0., 26.}) pen.Line(QString("38,%1! 50,%2!").arg(y * .8).arg(y * 1.2), Qt::white, 5);
}

void Quake(const Pen& pen) {
  pen.Shape("-50,18! -18,10! -8,30! 4,8! 14,28! 24,10! 50,18! 50,50! -50,50!", "#b0744a", kSolid);
  for (const Point& at : {Point(-28, -8), Point(26, -14), Point(0, -28)})
    DrawOre(pen.At(at.x(), at.y(), .46), "#a89ac8", "#e8dcff");
}

void Vines(const Pen& pen) {
  pen.Cord("-20,50! -34,14 6,4 -4,-20 -26,-28 -10,-46", "#4fae4a", 9);
  pen.Cord("26,50! 38,22 14,0 30,-18", "#4fae4a", 8);
  for (const Point& at : {Point(-28, 10), Point(12, -10), Point(34, -28), Point(10, 28)})
    DrawLeaf(pen.At(at.x(), at.y(), .34), "#8fe05a");
}

void HolyLight(const Pen& pen) {
  pen.Flat("-12,-50! 12,-50! 34,50! -34,50!", WithAlpha("#fff6c0", .75));
  DrawSun(pen.At(0, -6, .8), "#ffe25a");
}

void ShadowClaw(const Pen& pen) {
  for (int i = 0; i < 3; ++i)
    pen.At(-22 + i * 22, 0, 1, 14).Shape("-6,-44! 8,-10 2,46! -10,6", "#e0a0ff", {0, 0, 2.8});
}

void Wave(const Pen& pen) {
  pen.Shape("-50,40! -44,0 -16,-36 22,-34 36,-10! 14,-18 4,2 20,22 50,20! 50,46! -50,46!", "#4ab8ff", kBroad);
  pen.Line("-36,22 -24,-4 0,-20", Qt::white, 5);
  for (const Point& at : {Point(36, -30), Point(24, -44)})
    pen.Shape(Ellipse(at.x(), at.y(), 6, 6), "#dff6ff", kSmall);
}

void Gust(const Pen& pen) {
  for (const char* line :
       {"-46,-12! 10,-14 26,-26 14,-40 0,-32", "-46,6! 30,4 44,-10 34,-22", "-40,22! 8,22 24,32 12,44 0,38"})
    pen.Cord(line, "#e4fff2", 7);
}

void Bomb(const Pen& pen) {
  pen.Cord("14,-24! 22,-42 36,-38!", "#e6c07a", 5);
  pen.Shape(Ellipse(-4, 10, 33, 33), "#4a4470", {.12, .06, 3, .8});
  pen.Shape(RoundedBox(2, -32, 20, 14, 4), "#8a8fb0", kSmall);
  pen.Sparkle(38, -38, 15, "#ffb03a");
}

void Roar(const Pen& pen) {
  DrawPaw(pen, "#ffb45a");
}

void StarShower(const Pen& pen) {
  DrawStar(pen.At(-12, 10, .66, -14), "#ffe25a");
  DrawStar(pen.At(26, -18, .4, 12), "#ff9ae0");
  DrawStar(pen.At(-26, -30, .3, 12), "#8ff0ff");
}

// Passive skills: one large sign with a rising arrow at its side.
template <typename Sign>
void Raised(const Pen& pen, Sign sign) {
  sign(pen.At(-7, -2, .84));
  DrawArrowUp(pen.At(30, 24, .42), "#6fe84a");
}

template <std::size_t N>
void DrawSkillOf(const std::array<Skill, N>& skills, const Pen& pen, int which) {
  const Skill& skill = skills.at(which);
  const Path frame = RoundedBox(-50, -50, 100, 100, 16);
  DrawField(pen, frame, skill.bright, skill.deep);
  pen.Inside(frame, skill.draw);
}

}  // namespace

void DrawField(const Pen& pen, const Path& frame, QColor bright, QColor deep) {
  pen.Flat(frame, deep);
  pen.Inside(frame, [&](const Pen& inside) {
    inside.Glow(0, 0, 84, bright, 1);
    inside.Glow(0, 0, 60, bright, .8);
    for (int ray = 0; ray < 10; ++ray)
      inside.At(0, 0, 1, ray * 36).Flat("0,0! 90,0! 86,26!", WithAlpha(Qt::white, .10));
  });
}

void DrawActiveSkill(const Pen& pen, int which) {
  static const std::array<Skill, kActiveSkills> kSkills = {{{"#4fd8c8", "#0f4a6a", Dash},
                                                            {"#6a7cff", "#1c1a6c", LightningRing},
                                                            {"#ff8a4a", "#7a1a30", RushStrikes},
                                                            {"#b05cff", "#2f1268", SlashShot},
                                                            {"#ffb03a", "#8a2412", PowerDash},
                                                            {"#ff5f8e", "#6a1048", Flurry},
                                                            {"#3f8cff", "#142a7c", ThrownSword},
                                                            {"#9a4ae0", "#1c0c48", Gravity},
                                                            {"#4fd88a", "#0f5248", Tornado},
                                                            {"#5a5ae0", "#140c50", FallingStars},
                                                            {"#3a7ae8", "#101c6a", Blink},
                                                            {"#f0484a", "#5a0c28", Aim},
                                                            {"#ffd23f", "#8a4a12", SwordRain},
                                                            {"#48a8ff", "#182a7c", FrostField},
                                                            {"#ff7a2e", "#7a1430", FireBurst}}};
  DrawSkillOf(kSkills, pen, which);
}

void DrawPartnerSkill(const Pen& pen, int which) {
  static const std::array<Skill, kPartnerSkills> kSkills = {{{"#d8404a", "#4a0c28", FireBall},
                                                             {"#3a6ae0", "#141a6a", IceShards},
                                                             {"#4fd86a", "#0f5248", Healing},
                                                             {"#5fb8e8", "#1a3a6a", ArrowRain},
                                                             {"#ff9a5a", "#7a2a1a", Guard},
                                                             {"#7a4ad0", "#2a1058", Poison},
                                                             {"#e0505a", "#6a1430", WarCry},
                                                             {"#ffc85a", "#7a4a1a", Quake},
                                                             {"#ffe07a", "#6a7a1a", Vines},
                                                             {"#ff9ac8", "#8a2a6a", HolyLight},
                                                             {"#5a3ab0", "#180838", ShadowClaw},
                                                             {"#9fe8ff", "#1a5a9a", Wave},
                                                             {"#3ac8a0", "#0c4a5a", Gust},
                                                             {"#ffb03a", "#9a3a12", Bomb},
                                                             {"#8a5ae0", "#34186a", Roar},
                                                             {"#4a5ad8", "#180c54", StarShower}}};
  DrawSkillOf(kSkills, pen, which);
}

void DrawPassiveSkill(const Pen& pen, int which) {
  static const std::array<Skill, kPassiveSkills> kSkills = {
      {{"#ff7a5a", "#7a1a3a",
        [](const Pen& at) { Raised(at, [](const Pen& sign) { DrawSwords(sign, kBlade); }); }},
       {"#b07aff", "#3a1a7a",
        [](const Pen& at) { Raised(at, [](const Pen& sign) { DrawEye(sign, "#ff4a6a"); }); }},
       {"#ffd45e", "#9a5a12",
        [](const Pen& at) { Raised(at, [](const Pen& sign) { DrawCoin(sign, kGold); }); }},
       {"#5ac8ff", "#1a4a8a",
        [](const Pen& at) { Raised(at, [](const Pen& sign) { DrawWing(sign, Qt::white); }); }},
       {"#8fe05a", "#1f5a48",
        [](const Pen& at) { Raised(at, [](const Pen& sign) { DrawHeart(sign, "#ff5f7e"); }); }}}};
  DrawSkillOf(kSkills, pen, which);
}

}  // namespace Tessera::Art
