// What monsters leave: decided when they appear, queued when they die, and handed out a few each frame, so
// that many deaths at once don't stop the picture.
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
  // Gives the player at once what is queued or lies about, before a save that may be the last one.
  static void OnGetAll();
};

}  // namespace Tessera
