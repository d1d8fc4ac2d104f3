#include "mainscreen/fight/boss_life.h"

#include <cmath>

#include "battle/stage/stage_kinds.h"
#include "core/screens/rolling_gauge.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {
constexpr double kOpen = .3, kFront = .1, kBehind = 1, kBehindInContents = .5, kHit = .16, kFade = .4;
constexpr double kTremble = 9, kSwell = .12;
}  // namespace

void BossLifeUIManager::OnOpenUI(std::string_view name) {
  TextUIDic[TextEnum::Set_Boss_Name].Set(name);
  GetObjectUIDic[GetObjectEnum::Get_Hit].SetOpacity(0);
  Fill(GetObjectEnum::Get_Life_Slider);
  Fill(GetObjectEnum::Get_Lost_Slider);
  SceneObject& bar = WindowUIDic[WindowEnum::Window_Life];
  Object().SetOpacity(1);
  SetActive(true);
  GameTweens().Stop(*this);
  GameTweens().Start(*this, 0, 1, kOpen,
                     [&bar](double wide) {
                       bar.SetScale({wide, 1});
                     },
                     {.ease = Ease::OutBack});
}

void BossLifeUIManager::Fill(GetObjectEnum bar) {
  if (auto* slider = GetObjectUIDic[bar].Get<Slider>()) slider->Set(1);
}

void BossLifeUIManager::Roll(GetObjectEnum bar, double share, double seconds) {
  if (auto* slider = GetObjectUIDic[bar].Get<Slider>()) AnimateGauge(*slider, share, seconds);
}

void BossLifeUIManager::OnUpdateFill(double share) {
  Roll(GetObjectEnum::Get_Life_Slider, share, kFront);
  const bool isMainStage = StageKind::Played().type == StageEnum::MainWorld;
  Roll(GetObjectEnum::Get_Lost_Slider, share, isMainStage ? kBehind : kBehindInContents);
}

void BossLifeUIManager::OnHit() {
  SceneObject& bar = WindowUIDic[WindowEnum::Window_Life];
  SceneObject& white = GetObjectUIDic[GetObjectEnum::Get_Hit];
  GameTweens().Stop(white);
  GameTweens().Start(white, 1, 0, kHit,
                     [&](double left) {
                       white.SetOpacity(.7 * left);
                       bar.SetScale({1, 1 + kSwell * left});
                       bar.SetPosition({kTremble * left * std::sin(left * 20), 0});
                     },
                     {.ease = Ease::Linear});
}

void BossLifeUIManager::OnCloseUI() {
  if (!Object().IsActiveSelf()) return;
  GameTweens().Stop(*this);
  GameTweens().Start(*this, 1, 0, kFade, [this](double opacity) { Object().SetOpacity(opacity); },
                     {.onComplete = [this] { SetActive(false); }});
}

}  // namespace Tessera
