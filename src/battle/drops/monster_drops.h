// The items that monsters drop. They are chosen when a monster appears and queued when it dies. The number of
// drops per frame is limited, so that many deaths at once don't make the game stutter.
#pragma once

#include <string_view>

#include "engine/component.h"

namespace Tessera {

class MonsterEntity;

namespace MonsterDropItemListSystem {
void OnSetStageDropReward(MonsterEntity& monster, std::string_view rewardPackKey, int stageLevel);
void OnSetStageBossReward(MonsterEntity& monster, int stageLevel);
void OnSetStoryReward(MonsterEntity& monster, std::string_view packKey);
}  // namespace MonsterDropItemListSystem

class ItemDropMonoUpdateSystem : public Component {
 public:
  void OnStageDrop(const MonsterEntity& monster);
  void OnUpdate(double) override;
  // Immediately gives the player all items that are queued or on the field. Call this before a save that may
  // be the last one.
  static void OnGetAll();
};

}  // namespace Tessera
