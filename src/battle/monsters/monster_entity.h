// A monster or boss in the world.
#pragma once

#include <string>

#include "battle/units/battle_data.h"
#include "battle/units/unit_enums.h"
#include "engine/scene_object.h"

namespace Tessera {

class Collider;
class ObjectEntity;

NAMED_ENUM(MonsterKindEnum, None, Human, Sprite, SpriteSheet)

class MonsterFlashWhiteComponent : public Component {
 public:
  void OnFlash(bool) {}
};

class MonsterEntity : public Component {
 public:
  std::string MonsterKey;
  bool IsBoss = false;
  MonsterKindEnum MonsterKindType = MonsterKindEnum::None;
  AvatarStatusEnum AvatarStatusType = AvatarStatusEnum::Idle;
  BattleData BattleDataUse;
  Tessera::Collider* Collider = nullptr;
  MonsterFlashWhiteComponent* FlashWhiteCom = nullptr;
  ObjectEntity* ObjectEnt = nullptr;

  // After every hit that it survives.
  void SetBehaviorResume() {}
};

}  // namespace Tessera
