// The bosses. Each is drawn in three layers, so that the game can move parts such as wings and heads.
// content/motion/bosses.json holds the points around which the layers turn.
#pragma once

#include "art/monsters/anatomy.h"

namespace Tessera::Art {

struct Boss {
  const char* name;
  Look look;
  void (*back)(Sheet&, const Look&);
  void (*body)(Sheet&, const Look&);
  void (*front)(Sheet&, const Look&);
};

void DrawDragonBack(Sheet& sheet, const Look& look);
void DrawDragonBody(Sheet& sheet, const Look& look);
void DrawDragonHead(Sheet& sheet, const Look& look);

void DrawWorldDragonWings(Sheet& sheet, const Look& look);
void DrawWorldDragonBody(Sheet& sheet, const Look& look);
void DrawWorldDragonHead(Sheet& sheet, const Look& look);

void DrawCobraTail(Sheet& sheet, const Look& look);
void DrawCobraBody(Sheet& sheet, const Look& look);
void DrawCobraHead(Sheet& sheet, const Look& look);

void DrawTortoiseShell(Sheet& sheet, const Look& look);
void DrawTortoiseBody(Sheet& sheet, const Look& look);
void DrawTortoiseHead(Sheet& sheet, const Look& look);

void DrawLichCape(Sheet& sheet, const Look& look);
void DrawLichBody(Sheet& sheet, const Look& look);
void DrawLichSkull(Sheet& sheet, const Look& look);

void DrawKnightCape(Sheet& sheet, const Look& look);
void DrawKnightBody(Sheet& sheet, const Look& look);
void DrawKnightHelm(Sheet& sheet, const Look& look);

void DrawKrakenArms(Sheet& sheet, const Look& look);
void DrawKrakenBody(Sheet& sheet, const Look& look);
void DrawKrakenGrasp(Sheet& sheet, const Look& look);

void DrawGazerWings(Sheet& sheet, const Look& look);
void DrawGazerBody(Sheet& sheet, const Look& look);
void DrawGazerEye(Sheet& sheet, const Look& look);

void DrawSpiderLegs(Sheet& sheet, const Look& look);
void DrawSpiderBody(Sheet& sheet, const Look& look);
void DrawSpiderHead(Sheet& sheet, const Look& look);

void DrawTreantCrown(Sheet& sheet, const Look& look);
void DrawTreantTrunk(Sheet& sheet, const Look& look);
void DrawTreantClaw(Sheet& sheet, const Look& look);

void DrawYetiSpines(Sheet& sheet, const Look& look);
void DrawYetiBody(Sheet& sheet, const Look& look);
void DrawYetiHead(Sheet& sheet, const Look& look);

}  // namespace Tessera::Art
