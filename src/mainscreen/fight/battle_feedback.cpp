#include "mainscreen/fight/battle_feedback.h"

#include "core/managers/get_data_real_time.h"
#include "core/screens/black_wall.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"

namespace Tessera {

void DamageUIManager::Show(double damage, const NumberStart& at, NumberStyle style) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode || !RunData<GetDataRealTime>().IsShowDamage) return;
  constexpr double kAbove = .5;
  NumberStart start = at;
  start.position.y += kAbove;
  GameNumbers().Pop(start, GetWord::ShortNumber(damage), style,
                    style >= NumberStyle::SkillNormal ? GetWord::Key("Lang_Damage_UI_Skill") : "");
}

void PlayerDieUIManager::OnFadeInOutUITween(double startSeconds, double delay, double endSeconds) {
  GameTweens().Stop(*this);
  SoundManager::GetInstance().BattleEffectPlaySys.OnPlay("Sound_Player_Die");
  if (auto* wall = FindScreen<BlackWallUIManager>()) wall->OnShowNoTip(startSeconds + delay + endSeconds);
  const auto fade = [this](double opacity) { Object().SetOpacity(opacity); };
  fade(startSeconds > 0 ? 0 : 1);
  SetActive(true);
  if (startSeconds > 0) GameTweens().Start(*this, 0, 1, startSeconds, fade);
  GameTweens().Start(*this, 1, 0, endSeconds, fade,
                     {.delay = startSeconds + delay, .onComplete = [this] { OnCloseUI(); }});
}

}  // namespace Tessera
