// What the banners show: each is a place of its own with those who live there.
#pragma once

#include <vector>

#include "art/catalogue.h"
#include "art/recipe.h"

namespace Tessera::Art {

struct Scene {
  QString name;
  QColor edge;  // a thin line within the frame
  void (*paint)(Sheet&);
};

std::vector<Scene> ContentScenes();  // the adventures that the game offers
std::vector<Scene> DungeonScenes();
std::vector<Scene> GiftScenes();    // events that give something for coming or playing
std::vector<Scene> NoviceScenes();  // the first days of a hero
std::vector<Scene> HallScenes();    // where the pools of the summons stand

// Who waits in each dungeon, without the place.
void AddOpponents(Catalogue& catalogue);
// What Ibby has drawn into hers.
void AddJournal(Catalogue& catalogue);

}  // namespace Tessera::Art
