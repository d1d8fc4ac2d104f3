// People of the game: heroes, partners, helpers. A figure is a row of data, an Outfit, that picks one painter
// for each piece and gives the colours. Its parts are drawn apart, so that they can be posed.
//
// Space: the ground centre is (0,0), up is negative, the figure looks to the right and is 330 to 390 tall.
#pragma once

#include "art/catalogue.h"
#include "art/recipe.h"

namespace Tessera::Art {

struct Outfit;
using PaintPiece = void (*)(Sheet& sheet, const Outfit& outfit);

// Painted upright around the hand that holds it.
struct Weapon {
  void (*paint)(Sheet& sheet, const Weapon& weapon) = nullptr;
  QColor blade = "#dfe9f7", guard = "#f4c04a", jewel = "#49c8ff";
};

enum class Lashes { Bold, Long, Sharp };

// Pieces that are left out aren't drawn. Painters to choose from stand in pieces.h.
struct Outfit {
  QColor skin = "#ffd9b8";
  QColor eye = "#2fa6e8";
  Lashes lashes = Lashes::Bold;
  PaintPiece hair = nullptr;
  QColor hairColour = "#ff9a3c";
  PaintPiece hat = nullptr;  // lies over the hair and moves with the head
  PaintPiece glasses = nullptr;

  PaintPiece armour = nullptr;
  PaintPiece sleeve = nullptr;  // painted around the shoulder, for both arms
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

// What the hero wears at first.
const Outfit& HeroOutfit();
// The scholar who explains the game.
const Outfit& GuideOutfit();
// What the player wears who has reached a class, 1 to 10, and the weapons that can be had as looks.
const Outfit& ClassOutfit(int grade);
const Weapon& WeaponSkin(int number);
void AddGuardians(Catalogue& catalogue);

// All parts of an outfit: `path`/Parts_Hair ..., their wide contours `path`/Parts_Hair_Line ..., and the eyes
// of each expression, `path`/Parts_Eyes_Closed and so on. `path` is the family too,
// `scale` the pixels for each unit.
inline constexpr double kFigureScale = 1.2;
void AddFigure(Catalogue& catalogue, const QString& path, const Outfit& outfit, double scale = kFigureScale);
// The head alone, fitted into a square of 160 pixels.
void AddPortrait(Catalogue& catalogue, const QString& name, const QString& family, const Outfit& outfit);
// The same head without a contour, cut out as tightly as possible.
QImage HeadPicture(const Outfit& outfit);
// Something that a figure holds in its right hand, and its wide contour, `name`_Line. `paint` draws it
// upright around the hand at (0,0), about 200 long. `name` is the family too.
using PaintHeld = std::function<void(Sheet&)>;
void AddHeld(Catalogue& catalogue, const QString& name, const PaintHeld& paint);
// The same thing lying aslant, as the icon of an item.
void AddHeldIcon(Catalogue& catalogue, const QString& name, const QString& family, const PaintHeld& paint);
// The assembled figure in a pose: "Idle", "Run", "Attack", "Leap", "Cast" or "Die". Its ground centre
// lies at kPosedOrigin, in units.
inline const Point kPosedOrigin{420, 530};
QImage PosedFigure(const Outfit& outfit, const QString& pose, double scale);

}  // namespace Tessera::Art
