// Stats of the player's own growth: abilities, artifacts, class and class cards.
#pragma once

namespace Tessera {

class StatAbilityInventorySystem {
 public:
  void SetGoldAbilityCalculateToDic();
  void SetStatPointAbilityCalculateToDic();
};

class StatArtifactInventorySystem {
 public:
  void SetArtifactCalculateToDic();
};

class StatClassGradeSystem {
 public:
  void SetClassGradeCalculateToDic();
};

class StatClassCardToStatDicSystem {
 public:
  void OnSetSelectClassCardPresetStatToStatDic();
};

}  // namespace Tessera
