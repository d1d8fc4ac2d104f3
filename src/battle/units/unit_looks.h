// The looks of a figure made of parts: its clothes and its facial expression.
#pragma once

#include <string>
#include <string_view>

#include "companions/skins/skin_table.h"
#include "engine/component.h"

namespace Tessera {

class PlayerEntity;
class RigRenderer;

// Sets the named parts of a figure. Human monsters and townspeople have this component too.
class PlayerCustomSkinComponent : public Component {
 public:
  const SkinInfo* EquipSkin = nullptr;  // nullptr if the figure doesn't wear a skin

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
// Dresses the hero when the game begins.
void OnStartFirstSkinSetting();
}  // namespace PlayerSkinEquipSystem

}  // namespace Tessera
