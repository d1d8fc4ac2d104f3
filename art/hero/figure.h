// People of the game, such as the hero and the partners. A figure is a row of data, an Outfit, that picks one
// painter for each piece and gives the colours. Its parts are painted separately, so that they can be posed.
//
// The middle of the ground under the figure is (0,0), and up is negative. The figure looks to the right. The
// top of its head is at y = -316; hats reach up to about -500.
#pragma once

#include "art/catalogue.h"
#include "art/recipe.h"

namespace Tessera::Art {

struct Outfit;
using PaintPiece = void (*)(Sheet& sheet, const Outfit& outfit);

// A weapon, painted upright with the hand that holds it at (0,0).
struct Weapon {
  void (*paint)(Sheet& sheet, const Weapon& weapon) = nullptr;
  QColor blade = "#dfe9f7", guard = "#f4c04a", jewel = "#49c8ff";
};

enum class Lashes { Bold, Long, Sharp };

// The pieces of a figure and their colours. pieces.h has most of the painters; nullptr leaves the piece out.
struct Outfit {
  QColor skin = "#ffd9b8";
  QColor eye = "#2fa6e8";
  Lashes lashes = Lashes::Bold;
  PaintPiece hair = nullptr;
  QColor hairColour = "#ff9a3c";
  PaintPiece hat = nullptr;  // lies over the hair and moves with the head
  PaintPiece glasses = nullptr;

  PaintPiece armour = nullptr;
  PaintPiece sleeve = nullptr;  // painted with the shoulder at (0,0); used for both arms
  QColor main = "#3f7bea", trim = "#f4c04a", second = "#e9eef8", jewel = "#49c8ff";
  QColor boots = "#2f4fae";

  PaintPiece back = nullptr;
  QColor backColour = "#e2413f";
  PaintPiece halo = nullptr;
  PaintPiece tail = nullptr;
  QColor tailColour = "#ffffff";
  PaintPiece shield = nullptr;
  Weapon weapon = {};
};

// The hero's first outfit.
const Outfit& HeroOutfit();
// Ibby, the scholar who explains the game.
const Outfit& GuideOutfit();
// The costume of the class `grade`, 1 to 10, and the look of a weapon by its number, from 1.
const Outfit& ClassOutfit(int grade);
const Weapon& WeaponSkin(int number);
void AddGuardians(Catalogue& catalogue);

// Adds all parts of an outfit: `path`/Parts_Hair ..., their wide contours `path`/Parts_Hair_Line ..., and the
// eyes in several expressions, `path`/Parts_Eyes_Closed and so on. `path` is also their family; `scale` is in
// pixels per unit.
inline constexpr double kFigureScale = 1.2;
void AddFigure(Catalogue& catalogue, const QString& path, const Outfit& outfit, double scale = kFigureScale);
// Adds the head alone, fitted into a square of 160 pixels.
void AddPortrait(Catalogue& catalogue, const QString& name, const QString& family, const Outfit& outfit);
// The head without a contour, cut out as tightly as possible.
QImage HeadPicture(const Outfit& outfit);
// Adds a thing that a figure holds in its right hand, and its wide contour as `name`_Line. `paint` draws it
// upright around the hand at (0,0); most things reach 140 to 190 above it. `name` is also the family.
using PaintHeld = std::function<void(Sheet&)>;
void AddHeld(Catalogue& catalogue, const QString& name, const PaintHeld& paint);
// Adds the icon of a held thing, in which the thing is rotated by 40 degrees.
void AddHeldIcon(Catalogue& catalogue, const QString& name, const QString& family, const PaintHeld& paint);
// Returns the whole figure in a pose: "Idle", "Run", "Attack", "Leap", "Cast" or "Die". In the picture, the
// middle of the ground under the figure is at kPosedOrigin * `scale`.
inline const Point kPosedOrigin{420, 530};
QImage PosedFigure(const Outfit& outfit, const QString& pose, double scale);

}  // namespace Tessera::Art
