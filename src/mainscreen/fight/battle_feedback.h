// What the fight says to the player: a number for every hit, and the dark moment of a defeat.
#pragma once

#include "core/screens/key_texts.h"
#include "engine/canvas/ui_base.h"
#include "engine/view/floating_numbers.h"

namespace Tessera {

// Shows nothing while the screen is off to save power, or when the player has switched the numbers off.
class DamageUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "DamageUI";
  void OnInit() { SetActive(true); }
  // `at`: the head of the unit hit.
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
  WIDGETS(WindowEnum, Window_Words)
  void OnInit() { SetKeyTexts(*this); }
  // Fades in, stays and fades out; a second call begins anew.
  void OnFadeInOutUITween(double startSeconds, double delay, double endSeconds);
  void OnCloseUI() { SetActive(false); }
};

}  // namespace Tessera
