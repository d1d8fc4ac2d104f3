#include "art/title/title.h"

#include "art/catalogue.h"

namespace Tessera::Art {

void AddTitle(Catalogue& catalogue) {
  catalogue.push_back(
      {.name = "Title/Scene", .family = "Title_Scene", .draw = DrawTitleScene, .trim = false});
  const std::pair<const char*, QImage (*)()> pictures[] = {
      {"Dragon", DrawTitleDragon},       {"Monsters", DrawTitleMonsters}, {"Partners", DrawTitlePartners},
      {"Hero", DrawTitleHero},           {"Cloud", DrawTitleCloud},       {"Mote", DrawTitleMote},
      {"Logo_English", DrawEnglishLogo}, {"Logo_Korean", DrawKoreanLogo}, {"Logo_Japanese", DrawJapaneseLogo},
      {"Logo_Taiwan", DrawTaiwanLogo}};
  for (const auto& [name, draw] : pictures)
    catalogue.push_back({.name = QString("Title/") + name, .family = "Title", .draw = draw});
}

}  // namespace Tessera::Art
