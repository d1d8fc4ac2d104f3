#include "mainscreen/fight/damage_count.h"

#include "battle/stage/stage_records.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "mainscreen/fight/battle_bar.h"

namespace Tessera {

using TextEnum = BattleBarUIManager::TextEnum;
using ImageEnum = BattleBarUIManager::ImageEnum;
using WindowEnum = BattleBarUIManager::WindowEnum;
using GetObjectEnum = BattleBarUIManager::GetObjectEnum;

namespace {

constexpr double kFlash = .5, kSwell = .16;

double Damage() {
  return RunData<StageContainer>().HitDamage;
}

}  // namespace

void BattleBarUIDamageCountSystem::OnStartView() {
  findMark_ = {};
  next_ = {};
  bar_.TextUIDic[TextEnum::Set_Damage_Count].Set("-");
  bar_.WindowUIDic[WindowEnum::Window_Damage_Count].SetActive(true);
}

void BattleBarUIDamageCountSystem::OnSetMarks(FindMark findMark) {
  findMark_ = std::move(findMark);
  last_ = 0;
  next_ = findMark_(Damage());
  bar_.GetObjectUIDic[GetObjectEnum::Get_Mark_Reached].SetOpacity(0);
  bar_.WindowUIDic[WindowEnum::Window_Damage_Mark].SetActive(next_.has_value());
  ShowMark();
}

void BattleBarUIDamageCountSystem::OnCountUIUpdate() {
  bar_.TextUIDic[TextEnum::Set_Damage_Count].Set(GetWord::ShortNumber(Damage()));
  ShowProgress();
}

void BattleBarUIDamageCountSystem::OnHideUI() {
  bar_.WindowUIDic[WindowEnum::Window_Damage_Count].SetActive(false);
  bar_.WindowUIDic[WindowEnum::Window_Damage_Mark].SetActive(false);
}

// --- The marks

void BattleBarUIDamageCountSystem::ShowMark() {
  if (!next_) return;  // the last mark stays visible
  bar_.TextUIDic[TextEnum::Set_Mark_Name].Set(next_->name);
  bar_.TextUIDic[TextEnum::Set_Mark_Damage].Set(GetWord::ShortNumber(next_->damage));
  ShowProgress();
}

void BattleBarUIDamageCountSystem::ShowProgress() {
  if (!next_) return;
  Image& gauge = bar_.ImageUIic[ImageEnum::Set_Mark_Slider];
  if (Damage() <= next_->damage) return gauge.SetFill((Damage() - last_) / (next_->damage - last_));
  gauge.SetFill(1);
  last_ = next_->damage;
  next_ = findMark_(Damage());
  Celebrate();
  ShowMark();
}

void BattleBarUIDamageCountSystem::Celebrate() {
  SceneObject& light = bar_.GetObjectUIDic[GetObjectEnum::Get_Mark_Reached];
  if (GameTweens().IsRunning(light)) return;  // still flashes for the previous mark
  SoundManager::GetInstance().BattleEffectPlaySys.OnPlay("Sound_Goal_Reached");
  SceneObject& mark = bar_.WindowUIDic[WindowEnum::Window_Damage_Mark];
  GameTweens().Start(light, 1, 0, kFlash, [&](double left) {
    light.SetOpacity(left);
    mark.SetScale(1 + kSwell * left);
  });
}

}  // namespace Tessera
