// Layers that show the state of an item slot: chosen, locked, done, empty.
#include "art/interface/kit.h"

namespace Tessera::Art {

namespace {

const QColor kVeil = WithAlpha("#1d1238", .69);

void PaintRing(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 96, 96, 24).subtracted(RoundedBox(9, 9, 78, 78, 16)), Qt::white);
  sheet.Flat(RoundedBox(2, 2, 92, 92, 22).subtracted(RoundedBox(7, 7, 82, 82, 18)), QColor("#ffd23f"));
}

void PaintEmpty(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 96, 96, 26), kInk);
  sheet.Flat(RoundedBox(4, 4, 88, 88, 22), QColor("#6d5f9a"));
  sheet.Flat(RoundedBox(10, 10, 76, 76, 17), Downwards(10, 86, "#33275c", "#4a3c7c"));
}

// A dark veil over a slot. Its sign shows whether the slot is locked or done.
void PaintVeil(Sheet& sheet, int pixels, const Paint& sign) {
  sheet.Flat(RoundedBox(4, 4, 176, 176, 27), kVeil);
  sheet.Painter().drawImage(QPointF(92 - pixels / 2., 92 - pixels / 2.), DrawSign(pixels, sign));
}

}  // namespace

void AddSlots(Catalogue& catalogue) {
  AddPiece(catalogue, "Slot_Ring", {96, 96}, {30, 30, 30, 30}, PaintRing);
  AddPiece(catalogue, "Slot_Veil", {96, 96}, {30, 30, 30, 30},
           [](Sheet& sheet) { sheet.Flat(RoundedBox(0, 0, 96, 96, 28), kVeil); });
  AddPiece(catalogue, "Slot_Locked", {184, 184}, {},
           [](Sheet& sheet) { PaintVeil(sheet, 76, PaintPadlock); });
  AddPiece(catalogue, "Slot_Done", {184, 184}, {}, [](Sheet& sheet) { PaintVeil(sheet, 116, PaintCheck); });
  AddPiece(catalogue, "Slot_Empty", {96, 96}, {30, 30, 30, 30}, PaintEmpty);
}

}  // namespace Tessera::Art
