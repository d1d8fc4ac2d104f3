#include "battle/units/unit_looks.h"

#include <vector>

#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/skins/skin_data.h"
#include "companions/skins/skin_equip.h"
#include "engine/scene_object.h"
#include "engine/view/rig_renderer.h"

namespace Tessera {

namespace {

// Returns the picture of the eyes for `expression`, or nullptr if it doesn't change them.
const std::string* EyesOf(const SkinInfo& skin, SkinExpressionEnum expression) {
  switch (expression) {
    case SkinExpressionEnum::None:
      return &skin.Parts_Eyes;
    case SkinExpressionEnum::Fun:
      return &skin.Expression_Fun;
    case SkinExpressionEnum::Smile:
      return &skin.Expression_Smile;
    case SkinExpressionEnum::Angry:
      return &skin.Expression_Angry;
    case SkinExpressionEnum::Sad:
      return &skin.Expression_Sad;
    case SkinExpressionEnum::Attack:
      return &skin.Expression_Attack;
    default:
      return nullptr;
  }
}

struct Face {
  SkinExpressionEnum expression;
  double seconds;
};
// Shows the expressions one after the other, and then the usual one.
Routine MakeFaces(PlayerEntity* entity, std::vector<Face> faces) {
  for (const Face& face : faces) {
    PlayerExpressionSystem::OnChangeExpression(*entity, face.expression);
    co_await Seconds(face.seconds);
  }
  PlayerExpressionSystem::OnChangeExpression(*entity, SkinExpressionEnum::None);
}

}  // namespace

void PlayerCustomSkinComponent::OnAwake() {
  rig_ = Object().Get<RigRenderer>();
}

void PlayerCustomSkinComponent::OnSetPart(std::string_view part, std::string_view sprite) {
  rig_->SetPart(part, sprite);
}

void PlayerExpressionSystem::OnChangeExpression(PlayerEntity& entity, SkinExpressionEnum expression) {
  const SkinInfo* skin = entity.PlayerCustomSkinCom->EquipSkin;
  if (const std::string* eyes = skin ? EyesOf(*skin, expression) : nullptr)
    entity.PlayerCustomSkinCom->OnSetEyes(*eyes);
}

void PlayerExpressionSystem::OnSkillPlayPlayerExpression(PlayerEntity& entity) {
  StartRoutine(MakeFaces(&entity, {{SkinExpressionEnum::Fun, .5}, {SkinExpressionEnum::Smile, .5}}), entity);
}

void PlayerExpressionSystem::OnAttackPlayerExpression(PlayerEntity& entity) {
  StartRoutine(MakeFaces(&entity, {{SkinExpressionEnum::Attack, .3}}), entity);
}

void PlayerSkinEquipSystem::OnStartFirstSkinSetting() {
  PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  if (owner) SkinEquipSystem::OnEquip(*owner, SkinInfoDataSystem::GetEquipSkinItemKey());
}

}  // namespace Tessera
