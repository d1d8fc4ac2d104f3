// The list of everything the art program draws. Each subject (monsters, maps, icons ...) adds its pictures
// here by the name under which the game asks for them; the program draws them in parallel, trims them and
// packs them into atlas pages, one set of pages for each family, so that the game can load and drop a family
// as a whole.
#pragma once

#include <QImage>
#include <QMargins>
#include <QPointF>
#include <QString>
#include <functional>
#include <vector>

namespace Tessera::Art {

struct Picture {
  // Resource path, for example "Monster/Slime_Green" or "Skin/Item_Skin_Player_Default/Parts_Hair".
  QString name;
  // Pages are loaded by family: the parts of one figure, the icons of one list. What is shown without the
  // rest is a family of its own, or the game would read megabytes for one sword.
  QString family;
  // Draws the picture at its final size. Runs on any thread and must give the same pixels every time.
  std::function<QImage()> draw;
  // Where the drawing space's point (0,0) lies in the drawn picture, in pixels. For units: the ground centre.
  QPointF origin;
  // Pixels of the drawn picture for each unit of the drawing space.
  double scale = 1;
  // Borders that keep their size when the picture is stretched; all zero for an ordinary picture.
  QMargins border;
  // Pictures that must keep their transparent edge (nine-patches, tiles) are not trimmed.
  bool trim = true;
};

using Catalogue = std::vector<Picture>;

// One call a subject; main.cpp runs them all.
void AddInterface(Catalogue& catalogue);
void AddHero(Catalogue& catalogue);
void AddCompanions(Catalogue& catalogue);
void AddMonsters(Catalogue& catalogue);
void AddItems(Catalogue& catalogue);
void AddEmblems(Catalogue& catalogue);
void AddBanners(Catalogue& catalogue);
void AddMaps(Catalogue& catalogue);
void AddEffects(Catalogue& catalogue);
void AddTitle(Catalogue& catalogue);
// Assembled figures for the gallery only; the game doesn't have them.
void AddPreviews(Catalogue& catalogue);
void AddPartnerPreviews(Catalogue& catalogue);

}  // namespace Tessera::Art
