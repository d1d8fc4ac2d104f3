// The list of the pictures that the art program draws. Each folder adds its pictures under the names by which
// the game asks for them.
#pragma once

#include <QImage>
#include <QMargins>
#include <QPointF>
#include <QString>
#include <functional>
#include <vector>

namespace Tessera::Art {

struct Picture {
  // Resource path, for example "Monster/Mossling" or "Skin/Item_Skin_Player_Default/Parts_Hair".
  QString name;
  // Pictures of a family share atlas pages. To show one picture, the game reads its whole page: a picture
  // that is usually shown alone needs a family of its own. "Icons_..." are families with small pages.
  QString family;
  // Draws the picture at its final size. Runs on any thread and must give the same pixels every time.
  std::function<QImage()> draw;
  // Position of the drawing space's (0,0) in the drawn picture, in pixels. For figures, this is the middle
  // of the ground under them.
  QPointF origin;
  // Pixels of the drawn picture for each unit of the drawing space.
  double scale = 1;
  // Borders that keep their size when the picture is stretched; all zero for an ordinary picture.
  QMargins border;
  // Whether transparent edges are cut off. Nine-patches must keep them.
  bool trim = true;
};

using Catalogue = std::vector<Picture>;

// Each of these functions adds the pictures of one folder in art/.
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
