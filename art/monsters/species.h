// The species of the common monsters. Most serve several monsters, in different colours.
#pragma once

#include "art/monsters/anatomy.h"

namespace Tessera::Art {

void DrawSlime(Sheet& sheet, const Look& look);
void DrawJelly(Sheet& sheet, const Look& look);
void DrawGhost(Sheet& sheet, const Look& look);

void DrawMushroom(Sheet& sheet, const Look& look);
void DrawFlower(Sheet& sheet, const Look& look);
void DrawCactus(Sheet& sheet, const Look& look);
void DrawStump(Sheet& sheet, const Look& look);
void DrawPumpkin(Sheet& sheet, const Look& look);

void DrawBoar(Sheet& sheet, const Look& look);
void DrawHedgehog(Sheet& sheet, const Look& look);
void DrawWolf(Sheet& sheet, const Look& look);
void DrawLizard(Sheet& sheet, const Look& look);
void DrawSpear(Sheet& sheet);

void DrawBat(Sheet& sheet, const Look& look);
void DrawOwl(Sheet& sheet, const Look& look);
void DrawHornet(Sheet& sheet, const Look& look);

void DrawBeetle(Sheet& sheet, const Look& look);
void DrawCrab(Sheet& sheet, const Look& look);
void DrawSnail(Sheet& sheet, const Look& look);
void DrawPuffer(Sheet& sheet, const Look& look);

void DrawGolem(Sheet& sheet, const Look& look);
void DrawCandle(Sheet& sheet, const Look& look);
void DrawSnowman(Sheet& sheet, const Look& look);
void DrawMimic(Sheet& sheet, const Look& look);
void DrawCastle(Sheet& sheet, const Look& look);

// Places at which a figure wears hats, tools and other things as the boss of a stage. Empty for species that
// are never such bosses.
struct Places {
  Point head, face, chin;
  Point hand, otherHand;  // `hand` is the one towards the hero
  Point back;
  double hatSize = 1;
};

struct Species {
  void (*draw)(Sheet&, const Look&);
  Anchors anchors;
  Places places;
  void (*drawTool)(Sheet&) = nullptr;  // paints the tool in the monster's hand; nullptr if it has none
};

struct Monster {
  const char* name;
  Species species;
  Look look;
  Addition addition = Addition::None;
};

const Monster& CommonMonster(const QString& name);
// Draws the monster. `hasHat` and `hasTool` are false for a boss that has another hat or tool instead.
void DrawFigure(Sheet& sheet, const Monster& monster, bool hasHat = true, bool hasTool = true);

}  // namespace Tessera::Art
