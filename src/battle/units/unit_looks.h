// How a figure of parts looks: what it wears and the face it makes.
#pragma once

#include <string>
#include <string_view>

#include "companions/skin_table.h"
#include "engine/routine.h"
#include "engine/scene_object.h"

namespace Tessera {

class PlayerEntity;
class RigRenderer;

// The parts of the figure, by name; also of human monsters and townspeople.
class PlayerCustomSkinComponent : public Component {
 public:
  void OnInit();
  // `sprite` is the path of a picture; an empty one leaves the part bare.
  void OnSetPart(std::string_view part, std::string_view sprite);
  void OnSetEyes(std::string_view sprite) { OnSetPart("Parts_Eyes", sprite); }
  const std::string& EquipSkinKey() const { return skinKey_; }
  void SetEquipSkinKey(std::string_view key) { skinKey_ = key; }

  RoutineHandle ExpressionHandle;  // the face being made

  void OnReturnToPool() override { skinKey_.clear(); }

 private:
  RigRenderer* rig_ = nullptr;
  std::string skinKey_;
};

class PlayerExpressionSystem {
 public:
  void OnChangeExpression(PlayerEntity& entity, SkinExpressionEnum expression);
  void OnSkillPlayPlayerExpression(PlayerEntity& entity);
  void OnAttackPlayerExpression(PlayerEntity& entity);
};

class PlayerSkinEquipSystem {
 public:
  // Dresses the player's own character when the play begins.
  void OnStartFirstSkinSetting();
};

}  // namespace Tessera
