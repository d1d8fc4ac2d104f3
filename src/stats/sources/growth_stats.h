// Stats of the player's own growth: abilities, artifacts, class and class cards.
#pragma once

#include <string_view>

namespace Tessera {

namespace StatDicEnum {
inline constexpr std::string_view AbilityGold = "AbilityGold";
inline constexpr std::string_view AbilityStatPoint = "AbilityStatPoint";
inline constexpr std::string_view Artifact = "Artifact";
inline constexpr std::string_view ClassGrade = "ClassGrade";
inline constexpr std::string_view ClassCardPreset = "ClassCardPreset";
}  // namespace StatDicEnum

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
