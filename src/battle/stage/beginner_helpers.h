// Five friends who fight beside a new player on the first stages.
#pragma once

#include <vector>

namespace Tessera {

struct BattleData;
class PlayerEntity;

class StageBeginnerHelperSystem {
 public:
  void OnSetFiveHelpers(int stageLevel);
  // One helper, at work somewhere on the field.
  PlayerEntity& GetGuidePlayer(int stageLevel);
  void OnSetBattleData(BattleData& battleData, int stageLevel);
  void SetSkillUseByPlayer(PlayerEntity& otherPlayer);
  void SetSkillNotUseByPlayer(PlayerEntity& otherPlayer);
  void OnClearHelpers();

 private:
  std::vector<int> helperIdList_;  // instance ids of their objects
};

}  // namespace Tessera
