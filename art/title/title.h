// The picture behind the loading screen: the hero leaps at a dragon. The landscape and the figures share a
// canvas of 1080 x 1920.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

// The landscape behind everything else. Tall screens stretch it.
QImage DrawTitleScene();

QImage DrawTitleDragon();
QImage DrawTitleMonsters();
QImage DrawTitlePartners();
// The hero and the trail of his sword.
QImage DrawTitleHero();
QImage DrawTitleCloud();
QImage DrawTitleMote();

// The game's name in four languages, with a lark's wing on the first letter. A sword replaces the i in
// English and a vertical stroke in Korean.
QImage DrawEnglishLogo();
QImage DrawKoreanLogo();
QImage DrawJapaneseLogo();
QImage DrawTaiwanLogo();

}  // namespace Tessera::Art
