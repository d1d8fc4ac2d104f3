// Feedback from the fight: the damage of hits as numbers, and the dark screen after a defeat.
#pragma once

#include "core/screens/key_texts.h"
#include "engine/canvas/ui_base.h"
#include "engine/view/floating_numbers.h"

namespace Tessera {

// Shows the damage numbers, except in power-save mode or if the player has turned them off.
class DamageUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "DamageUI";
  void OnInit() { SetActive(true); }
  // `at.position` is a point on the unit that was hit. The number appears a little above this point.
  void OnShowDamage(double damage, const NumberStart& at, bool isSkill) {
    Show(damage, at, isSkill ? NumberStyle::SkillNormal : NumberStyle::Normal);
  }
  void OnShowCriticalDamage(double damage, const NumberStart& at, bool isSkill) {
    Show(damage, at, isSkill ? NumberStyle::SkillCritical : NumberStyle::Critical);
  }
  void OnShowSuperCriticalDamage(double damage, const NumberStart& at, bool isSkill) {
    Show(damage, at, isSkill ? NumberStyle::SkillSuperCritical : NumberStyle::SuperCritical);
  }
  void OnShowHyperCriticalDamage(double damage, const NumberStart& at, bool isSkill) {
    Show(damage, at, isSkill ? NumberStyle::SkillHyperCritical : NumberStyle::HyperCritical);
  }

 private:
  void Show(double damage, const NumberStart& at, NumberStyle style);
};

class PlayerDieUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PlayerDieUI";
  WIDGETS(WindowEnum, Window_Face, Window_Words)
  void OnInit() { SetKeyTexts(*this); }
  // Fades in, stays and fades out. Another call restarts it.
  void OnFadeInOutUITween(double startSeconds, double delay, double endSeconds);
  void OnCloseUI() { SetActive(false); }
};

}  // namespace Tessera
