// Stats of the player's own growth: abilities, artifacts, class and class cards.
#pragma once

namespace Tessera {

namespace StatAbilityInventorySystem {
void SetGoldAbilityCalculateToDic();
void SetStatPointAbilityCalculateToDic();
}  // namespace StatAbilityInventorySystem

namespace StatArtifactInventorySystem {
void SetArtifactCalculateToDic();
}  // namespace StatArtifactInventorySystem

namespace StatClassGradeSystem {
void SetClassGradeCalculateToDic();
}  // namespace StatClassGradeSystem

namespace StatClassCardToStatDicSystem {
void OnSetSelectClassCardPresetStatToStatDic();
}  // namespace StatClassCardToStatDicSystem

}  // namespace Tessera
