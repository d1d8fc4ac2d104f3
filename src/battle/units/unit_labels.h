// The labels over a unit's head: its name, its HP and its family.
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
  // Shows the name for `seconds`, then fades it out. For fights, where names would cover each other.
  void OnFadeAfter(double seconds);
  void OnStay();

  void OnReturnToPool() override;

  // Turns `object`, a child of a unit, into its name label.
  static PlayerNicknameComponent& Equip(SceneObject& object);

 private:
  LabelRenderer* name_ = nullptr;
  SpriteRenderer* classIcon_ = nullptr;
};

// The HP bar of a unit or monster. Component of the pooled template "WorldHPBarEntity".
class WorldHpBarEntity : public Component {
 public:
  bool IsActive = false;  // visible now
  bool IsUse = true;      // may be shown

  // Resets the bar: full, hidden and ready for use.
  void OnInit();
  void OnShow();
  void OnHide();
  void OnSetNotUse() { IsUse = false; }
  // Shows the bar and lets it sink to `share`: the front quickly, and the lost part slowly behind it.
  void OnUpdateFill(double share);

  void OnDisable() override;
  void OnReturnToPool() override { OnHide(); }

  // Adds the components of a bar to a new object of the template "WorldHPBarEntity".
  static void Equip(SceneObject& object);
  // Resets and returns the unit's bar. Creates one if `existing` is nullptr.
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

  // Turns `object`, a child of a monster, into its family label.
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
// Shows the player's current name above the hero.
void OnPlayerNicknameUpdate();
void OnSetPlayerNickname(PlayerEntity& entity, std::string_view name);
}  // namespace PlayerNicknameSystem

namespace PlayerSkillDialogSystem {
// Shows the name of the cast skill in the unit's speech bubble.
void OnShowDialog(PlayerEntity& entity, std::string_view skillKey);
}  // namespace PlayerSkillDialogSystem

}  // namespace Tessera
