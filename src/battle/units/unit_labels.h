// What stands over a unit's head: its name, its life and its family.
#pragma once

#include <string>
#include <string_view>

#include "engine/routine.h"
#include "engine/scene_object.h"

namespace Tessera {

class MonsterEntity;
class PlayerEntity;

class PlayerNicknameComponent : public Component {
 public:
  void OnSetNickname(std::string_view name);
  void OnSetClass(std::string_view icon);  // the path of a picture
  void OnClassHide();
  void OnNicknameHide();
  const std::string& Nickname() const { return nickname_; }

  void OnReturnToPool() override;

 private:
  std::string nickname_;
};

// The life that a unit or a monster has left. Of the pooled template "WorldHPBarEntity".
class WorldHpBarEntity : public Component {
 public:
  bool IsActive = false;  // it is being shown
  bool IsUse = true;      // it may be shown

  // Full, hidden and ready for use. `size` is 1 for people and larger for larger monsters.
  void OnInit(double size);
  void OnShow();
  void OnHide();
  void OnSetUse() { IsUse = true; }
  void OnSetNotUse() { IsUse = false; }
  // Shows the bar and lets it fall to that share: the front quickly, what was lost slowly behind it.
  void OnUpdateFill(double share);

  void OnDisable() override;

  // Equips an object of the template "WorldHPBarEntity".
  static void Equip(SceneObject& object);
  // The bar of a unit: a new one below `unit` when it has none yet.
  static WorldHpBarEntity& Attach(SceneObject& unit, WorldHpBarEntity* existing, double size);
};

// The family of a human monster, shown for a moment when it appears.
class WorldGuildInfoEntity : public Component {
 public:
  void OnInit(MonsterEntity& monster);
  void OnShowTime(double seconds, std::string_view icon, std::string_view name);
  void OnHide();
  void OnStop();

 private:
  RoutineHandle show_;
};

class PlayerWorldHpBarSystem {
 public:
  void OnSetHpBarEntity(PlayerEntity& entity, double size);
  void OnSetHpBarHide(PlayerEntity& entity);
  void OnUpdateUI(PlayerEntity& entity);
};

class PlayerNicknameSystem {
 public:
  // After the player has taken another name.
  void OnPlayerNicknameUpdate();
  void OnSetPlayerNickname(PlayerEntity& entity, std::string_view name);
};

class PlayerSkillDialogSystem {
 public:
  // The unit says the name of the skill it casts.
  void OnShowDialog(PlayerEntity& entity, std::string_view skillKey);
};

}  // namespace Tessera
