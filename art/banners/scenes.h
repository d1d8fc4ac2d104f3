// What the banners show: each is a place of its own with those who live there.
#pragma once

#include "art/catalogue.h"
#include "art/recipe.h"

namespace Tessera::Art {

// --- contents.cpp
void PaintDragonInSmoke(Sheet& sheet);
void PaintTowerFromBelow(Sheet& sheet);
void PaintDungeonGate(Sheet& sheet);
void PaintDuel(Sheet& sheet);
void PaintBanditLand(Sheet& sheet);
void PaintLivingBook(Sheet& sheet);

// --- dungeons.cpp
void PaintSpiritTemple(Sheet& sheet);
void PaintCrystalCave(Sheet& sheet);
void PaintMithrilMine(Sheet& sheet);
void PaintStormPeak(Sheet& sheet);
void PaintRollingDice(Sheet& sheet);

// --- opponents.cpp: who waits there, without the place
void AddOpponents(Catalogue& catalogue);

// --- journal.cpp: what Ibby has drawn into hers
void AddJournal(Catalogue& catalogue);

// --- gifts.cpp: events that give something for coming or playing
void PaintDayPath(Sheet& sheet);
void PaintSevenSteps(Sheet& sheet);
void PaintCirclingChests(Sheet& sheet);
void PaintLeafTrade(Sheet& sheet);
void PaintRisingWheel(Sheet& sheet);
void PaintPrizeBoard(Sheet& sheet);

// --- novices.cpp: the first days of a hero
void PaintFloatingStairs(Sheet& sheet);
void PaintSwordInRock(Sheet& sheet);
void PaintCampfire(Sheet& sheet);
void PaintStarfall(Sheet& sheet);
void PaintForge(Sheet& sheet);
void PaintFlyingBooks(Sheet& sheet);
void PaintCrowning(Sheet& sheet);

// --- halls.cpp: where the pools of the summons stand
void PaintWeaponHall(Sheet& sheet);
void PaintArmorHall(Sheet& sheet);
void PaintGloveHall(Sheet& sheet);
void PaintHelmetHall(Sheet& sheet);
void PaintArtifactHall(Sheet& sheet);

}  // namespace Tessera::Art
