// How a figure of parts looks: what it wears and the face it makes.
#pragma once

#include <string>
#include <string_view>

#include "companions/skins/skin_table.h"
#include "engine/component.h"

namespace Tessera {

class PlayerEntity;
class RigRenderer;

// The parts of the figure, by name; also of human monsters and townspeople.
class PlayerCustomSkinComponent : public Component {
 public:
  const SkinInfo* EquipSkin = nullptr;  // what the figure wears, if it is a skin

  // `sprite` is the path of a picture; an empty one leaves the part bare.
  void OnSetPart(std::string_view part, std::string_view sprite);
  void OnSetEyes(std::string_view sprite) { OnSetPart("Parts_Eyes", sprite); }

  void OnAwake() override;
  void OnReturnToPool() override { EquipSkin = nullptr; }

 private:
  RigRenderer* rig_ = nullptr;
};

namespace PlayerExpressionSystem {
void OnChangeExpression(PlayerEntity& entity, SkinExpressionEnum expression);
void OnSkillPlayPlayerExpression(PlayerEntity& entity);
void OnAttackPlayerExpression(PlayerEntity& entity);
}  // namespace PlayerExpressionSystem

namespace PlayerSkinEquipSystem {
// Dresses the player's own character when the play begins.
void OnStartFirstSkinSetting();
}  // namespace PlayerSkinEquipSystem

}  // namespace Tessera
