// Checks that all monsters, fairies and pets have a style of motion, and that the style has clips. Human
// monsters aren't checked, because they move like the hero.
#include "engine/view/motion.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <sstream>

#include "engine/engine.h"
#include "engine/view/monster_look.h"
#include "places.h"

namespace Tessera {
namespace {

// Returns the name of the motion file for a family of pictures. Empty if the family shows no monsters,
// fairies or pets.
std::string MotionsOf(const std::string& family) {
  if (family.starts_with("Monster/")) return "monster";
  return family.starts_with("Fairy/") || family.starts_with("Pet/") ? "companion" : "";
}

// The pictures of bosses, fairies and pets are also stored in separate layers.
bool IsLayer(const std::string& picture) {
  return picture.ends_with("/Back") || picture.ends_with("/Body") || picture.ends_with("/Front");
}

TEST(MotionContent, EveryCreatureMovesInAStyleThatHasClips) {
  Engine engine{{.content = kContentFolder}};
  int creatures = 0;
  for (const Picture& picture : GamePictures().All()) {
    const std::string motions = MotionsOf(GamePictures().Pages()[size_t(picture.page)].family);
    if (motions.empty() || IsLayer(picture.name)) continue;
    ++creatures;
    const MonsterLook* look = MonsterLook::Find(picture.name);
    if (!look) {
      ADD_FAILURE() << picture.name << " has no motion";
      continue;
    }
    const std::vector<MotionClip>& clips = Motions::Get(motions).Clips();
    std::istringstream words(look->motion);
    for (std::string style; words >> style;) {
      const auto isOfStyle = [&](const MotionClip& clip) { return clip.name.starts_with(style + "/"); };
      EXPECT_TRUE(std::ranges::any_of(clips, isOfStyle))
          << picture.name << " moves as \"" << style << "\", which has no clips in " << motions << ".json";
    }
  }
  EXPECT_GT(creatures, 0);
}

}  // namespace
}  // namespace Tessera
