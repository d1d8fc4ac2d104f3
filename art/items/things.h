// Single things that serve as icons or as parts of them: on a ticket, a box, a skill, a menu button. Most are
// 80 to 100 units large, around the middle of the icon space.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

// Turns a drawing function into a Drawing by binding its other arguments, such as colours.
template <typename Draw, typename... Colours>
Drawing With(Draw draw, Colours... colours) {
  return [=](const Pen& pen) { draw(pen, colours...); };
}

// Two signs on one picture: the second small in the lower right corner.
inline Drawing Marked(Drawing large, Drawing small) {
  return [=](const Pen& pen) {
    large(pen.At(-5, -4, .9));
    small(pen.At(27, 25, .46));
  };
}

// --- treasure.cpp: currencies, materials and containers
void DrawCoin(const Pen& pen, QColor metal);
void DrawCoinPile(const Pen& pen);
void DrawDiamond(const Pen& pen, QColor colour);
void DrawRuby(const Pen& pen, QColor colour);
void DrawCrystals(const Pen& pen, QColor colour);
// Crystals arranged like petals.
void DrawCrystalBloom(const Pen& pen, QColor colour);
// A carved stone. `tips` is the number of points of its star. With 4, the stone has another shape.
void DrawRuneStone(const Pen& pen, QColor colour, int tips);
void DrawIngot(const Pen& pen, QColor colour);
void DrawOre(const Pen& pen, QColor rock, QColor vein);
void DrawDie(const Pen& pen, QColor colour, int pips);
void DrawKey(const Pen& pen, QColor colour);
// `rank` 0 to 14: five materials in three stages each: plain, crowned, and open with gold inside.
void DrawTreasureChest(const Pen& pen, int rank);
// A crate that shows on its front what is inside.
void DrawCrate(const Pen& pen, QColor colour, QColor trim, const Drawing& content);
// A crate without its lid; the content sticks out.
void DrawOpenCrate(const Pen& pen, QColor colour, QColor trim, const Drawing& content);
void DrawTicket(const Pen& pen, QColor colour, const Drawing& content);
void DrawPotion(const Pen& pen, QColor liquid);
void DrawBook(const Pen& pen, QColor cover, const Drawing& sign);
void DrawScroll(const Pen& pen, QColor seal);
void DrawSack(const Pen& pen, QColor cloth, const Drawing& sign);
void DrawGift(const Pen& pen, QColor paper, QColor ribbon);

// --- signs.cpp: simple silhouettes that stay readable when small
void DrawStar(const Pen& pen, QColor colour);
void DrawHeart(const Pen& pen, QColor colour);
void DrawArrowUp(const Pen& pen, QColor colour);
void DrawShield(const Pen& pen, QColor colour, QColor trim);
void DrawSkull(const Pen& pen, QColor colour);
void DrawPaw(const Pen& pen, QColor colour);
void DrawFlame(const Pen& pen, QColor outer, QColor inner);
void DrawSnowflake(const Pen& pen, QColor colour);
void DrawBolt(const Pen& pen, QColor colour);
void DrawDrop(const Pen& pen, QColor colour);
void DrawMoon(const Pen& pen, QColor colour);
void DrawSun(const Pen& pen, QColor colour);
void DrawLeaf(const Pen& pen, QColor colour);
void DrawFlower(const Pen& pen, QColor petals, QColor heart);
void DrawWhirl(const Pen& pen, QColor colour);
void DrawPeak(const Pen& pen, QColor colour);
void DrawEye(const Pen& pen, QColor iris);
void DrawWing(const Pen& pen, QColor colour);
void DrawSwords(const Pen& pen, QColor metal);
void DrawSword(const Pen& pen, QColor metal);
void DrawTarget(const Pen& pen, QColor colour);
void DrawCrown(const Pen& pen, QColor colour);
void DrawHourglass(const Pen& pen, QColor sand);
void DrawBoot(const Pen& pen, QColor colour);
void DrawMedal(const Pen& pen, QColor metal, QColor ribbon);
void DrawBell(const Pen& pen, QColor colour);
void DrawTemple(const Pen& pen, QColor light);

}  // namespace Tessera::Art
