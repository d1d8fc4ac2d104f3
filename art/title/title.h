// The title: the hero's leap at a dragon before the spire. All its pictures lie on the same canvas of
// 1080 x 1920; between 420 and 1180 everything happens, above stands the name, below the first choices.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

// The landscape behind all others, which long screens stretch.
QImage DrawTitleScene();

QImage DrawTitleDragon();
QImage DrawTitleMonsters();
QImage DrawTitlePartners();
// The hero with the light that his sword leaves.
QImage DrawTitleHero();
QImage DrawTitleCloud();
QImage DrawTitleMote();

// The game's name in each script that has it, a lark's wing on the first letter. In English and Korean a
// sword is the i.
QImage DrawEnglishLogo();
QImage DrawKoreanLogo();
QImage DrawJapaneseLogo();
QImage DrawTaiwanLogo();

}  // namespace Tessera::Art
