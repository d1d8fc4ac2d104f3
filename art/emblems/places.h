// Buildings and objects for icons and banners.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

void DrawHouse(const Pen& pen, QColor roof);
// `towers` is the number of towers, 1 to 3, including the middle one.
void DrawCastle(const Pen& pen, QColor wall, QColor roof, int towers);
void DrawTower(const Pen& pen, QColor stone);
void DrawGate(const Pen& pen, QColor light);
void DrawArena(const Pen& pen);
void DrawMap(const Pen& pen);
void DrawCalendar(const Pen& pen, QColor colour);
void DrawQuestBoard(const Pen& pen);
void DrawWantedBill(const Pen& pen, const Drawing& sign);
void DrawDragon(const Pen& pen, QColor colour);
// A wheel of luck, and its parts as separate pictures: only the sectors turn, so that the light on the rim
// and the hub stays in place.
void DrawWheel(const Pen& pen, int sectors);
void DrawWheelRim(const Pen& pen, int lamps);
void DrawWheelSectors(const Pen& pen, int sectors);
void DrawWheelHub(const Pen& pen);
// Coloured cells with a die on them.
void DrawBoard(const Pen& pen);
void DrawGear(const Pen& pen, QColor colour);

}  // namespace Tessera::Art
