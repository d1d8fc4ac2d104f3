// Icons of the abilities that the hero trains with gold or with stat points.
#include "art/emblems/emblems.h"
#include "art/items/skills.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

// One star for critical hits, two for super critical and three for hyper critical ones.
void CriticalStars(const Pen& pen, int degree) {
  for (int i = 0; i <= degree; ++i) DrawStar(pen.At((i - degree / 2.) * 24, 33, .32), "#ffe25a");
}

// The damage of critical hits: a star with two more points for each higher degree.
void CriticalDamage(const Pen& pen, int degree) {
  static const QColor kColours[] = {"#ffb03a", "#ff5f5a", "#c86aff"};
  pen.Shape(Star(0, 0, 46, 8 + degree * 2, .58), kColours[degree], kSolid);
  pen.Flat(Star(0, 0, 27, 8 + degree * 2, .6), "#fff6c0");
  DrawSword(pen.At(0, -4, .74, 45), "#f4f8ff");
  CriticalStars(pen, degree);
}

void CriticalChance(const Pen& pen, int degree) {
  static const QColor kColours[] = {"#ff9a3a", "#f0404e", "#a04ae0"};
  DrawTarget(pen, kColours[degree]);
  CriticalStars(pen, degree);
}

}  // namespace

void AddAbilities(Catalogue& catalogue) {
  struct Ability {
    const char* name;
    Drawing sign;
  };
  const Drawing attack = With(DrawSword, "#eaf2ff"), gold = With(DrawCoin, kGold),
                experience = With(DrawStar, "#fff07a"), treasure = With(DrawTreasureChest, 6);
  const Ability kForGold[] = {{"AttackStat", attack},
                              {"CriticalChancePerStat", With(CriticalChance, 0)},
                              {"CriticalAttackPerStat", With(CriticalDamage, 0)},
                              {"SuperCriticalChancePerStat", With(CriticalChance, 1)},
                              {"SuperCriticalAttackPerStat", With(CriticalDamage, 1)},
                              {"HyperCriticalChancePerStat", With(CriticalChance, 2)},
                              {"HyperCriticalAttackPerStat", With(CriticalDamage, 2)},
                              {"GetGoldPerStat", gold},
                              {"GetExpPerStat", experience},
                              {"GetTreasureChancePerStat", treasure}};
  const Ability kForPoints[] = {{"AttackStat", With(DrawSwords, "#eaf2ff")},
                                {"GetGoldPerStat", gold},
                                {"GetExpPerStat", experience},
                                {"GetTreasureChancePerStat", treasure},
                                {"GetEnchantStonePerStat", With(DrawRuneStone, "#9a6af0", 3)},
                                {"GetSkillStoneChancePerStat", With(DrawRuneStone, "#3fa8f0", 4)},
                                {"SuperCriticalAttackPerStat", With(CriticalDamage, 1)},
                                {"HyperCriticalAttackPerStat", With(CriticalDamage, 2)}};
  // Abilities that cost gold have round frames, those that cost stat points angular ones.
  const Path round = Ellipse(0, 0, 41, 41);
  const Path cut = Silhouette("0,-44! 34,-26! 34,24! 0,44! -34,24! -34,-26!");
  for (const Ability& ability : kForGold)
    catalogue.push_back(Icon(QString("Ability/Ability_Gold_") + ability.name, "Icons_Ability",
                             [sign = ability.sign, round](const Pen& pen) {
                               pen.Shape(Ellipse(0, 0, 48, 48), kGold, kSmall);
                               DrawField(pen, round, "#e0704a", "#5a1a3a");
                               sign(pen.At(0, 0, .68));
                             }));
  for (const Ability& ability : kForPoints)
    catalogue.push_back(Icon(QString("Ability/Ability_Stat_Point_") + ability.name, "Icons_Ability",
                             [sign = ability.sign, cut](const Pen& pen) {
                               pen.Shape("0,-53! 42,-31! 42,29! 0,53! -42,29! -42,-31!", "#8fe05a", kSmall);
                               DrawField(pen, cut, "#4fc8a0", "#14405a");
                               sign(pen.At(0, 0, .62));
                             }));
}

}  // namespace Tessera::Art
