// What stands over a unit's head: its name, its life and its family.
#pragma once

#include <string_view>

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class GaugeRenderer;
class LabelRenderer;
class PlayerEntity;
class SpriteRenderer;

class PlayerNicknameComponent : public Component {
 public:
  void OnSetNickname(std::string_view name);
  void OnSetClass(std::string_view icon);  // the path of a picture
  // Introduces somebody whose name the fight doesn't need.
  void OnFadeAfter(double seconds);
  void OnStay();

  void OnReturnToPool() override;

  // Equips an object below a unit.
  static PlayerNicknameComponent& Equip(SceneObject& object);

 private:
  LabelRenderer* name_ = nullptr;
  SpriteRenderer* classIcon_ = nullptr;
};

// The life that a unit or a monster has left. Of the pooled template "WorldHPBarEntity".
class WorldHpBarEntity : public Component {
 public:
  bool IsActive = false;  // it is being shown
  bool IsUse = true;      // it may be shown

  // Full, hidden and ready for use.
  void OnInit();
  void OnShow();
  void OnHide();
  void OnSetNotUse() { IsUse = false; }
  // Shows the bar and lets it fall to that share: the front quickly, what was lost slowly behind it.
  void OnUpdateFill(double share);

  void OnDisable() override;
  void OnReturnToPool() override { OnHide(); }

  // Equips an object of the template "WorldHPBarEntity".
  static void Equip(SceneObject& object);
  // The bar of a unit: a new one below `unit` when it has none yet.
  static WorldHpBarEntity& Attach(SceneObject& unit, WorldHpBarEntity* existing);

 private:
  GaugeRenderer* gauge_ = nullptr;
};

// The family of a human monster, shown for a moment when it appears.
class WorldGuildInfoEntity : public Component {
 public:
  void OnShowTime(double seconds, std::string_view icon, std::string_view name);
  void OnHide();
  void OnStop() { show_.Stop(); }

  // Equips an object below a monster.
  static WorldGuildInfoEntity& Equip(SceneObject& object);

 private:
  Routine Show(double seconds);

  LabelRenderer* name_ = nullptr;
  SpriteRenderer* icon_ = nullptr;
  RoutineHandle show_;
};

namespace PlayerWorldHpBarSystem {
void OnSetHpBarEntity(PlayerEntity& entity);
void OnSetHpBarHide(PlayerEntity& entity);
void OnUpdateUI(PlayerEntity& entity);
}  // namespace PlayerWorldHpBarSystem

namespace PlayerNicknameSystem {
// After the player has taken another name.
void OnPlayerNicknameUpdate();
void OnSetPlayerNickname(PlayerEntity& entity, std::string_view name);
}  // namespace PlayerNicknameSystem

namespace PlayerSkillDialogSystem {
// The unit says the name of the skill it casts.
void OnShowDialog(PlayerEntity& entity, std::string_view skillKey);
}  // namespace PlayerSkillDialogSystem

}  // namespace Tessera
