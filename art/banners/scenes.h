// The scenes on the banners, and other pictures that are made in the same way.
#pragma once

#include <vector>

#include "art/catalogue.h"
#include "art/recipe.h"

namespace Tessera::Art {

struct Scene {
  QString name;
  QColor edge;  // colour of a thin line within the frame
  void (*paint)(Sheet&);
};

std::vector<Scene> ContentScenes();  // adventures and challenges, such as the tower
std::vector<Scene> DungeonScenes();
std::vector<Scene> GiftScenes();    // daily gifts, the exchange and the roulettes
std::vector<Scene> NoviceScenes();  // events for new players
std::vector<Scene> HallScenes();    // backgrounds of the summons for gear and relics

// Adds a picture for each dungeon, which shows its opponents.
void AddOpponents(Catalogue& catalogue);
// Adds the pages of the journal of Ibby, the player's guide.
void AddJournal(Catalogue& catalogue);

}  // namespace Tessera::Art
