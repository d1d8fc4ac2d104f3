#include "mainscreen/triumph.h"

#include "companions/skins/avatar_looks.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/key_texts.h"
#include "core/screens/news.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/effect_renderer.h"

namespace Tessera {

namespace {

constexpr double kBefore = .4, kCounting = .8;  // the old record is recognised, then passed
constexpr double kToRead = 2;

std::string NumberText(double number) {
  return number < 1 ? "0" : GetWord::ShortNumber(number);
}

}  // namespace

void Celebrate(const Triumph& triumph) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;  // it would light up the dark screen
  Tell(News::Reward, [triumph] { Screen<TriumphUIManager>().OnOpenUI(triumph); });
}

void TriumphUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &TriumphUIManager::OnCloseUI});
  SceneObject::Create("Confetti", &GetObjectUIDic[GetObjectEnum::Get_Confetti])
      .Add<EffectRenderer>("Victory_Confetti");
}

void TriumphUIManager::OnOpenUI(const Triumph& triumph) {
  OnCloseUI();
  isGreat_ = !triumph.name.empty() || triumph.now > triumph.before;
  WindowUIDic[WindowEnum::Window_Stage].SetActive(isGreat_);
  WindowUIDic[WindowEnum::Window_Band].SetActive(!isGreat_);

  SceneObject& hero = GetObjectUIDic[GetObjectEnum::Get_Hero];
  hero.SetActive(triumph.figure.empty());
  if (triumph.figure.empty()) ShowHeroCheering(hero);
  ImageUIic[ImageEnum::Set_Figure].Set(triumph.figure);
  ImageUIic[ImageEnum::Set_Emblem].Set(triumph.emblem);

  TextUIDic[TextEnum::Set_Title].Set(triumph.title);
  TextUIDic[TextEnum::Set_Reached].Set(triumph.name);
  TextUIDic[TextEnum::Set_Measure].Set(triumph.measure);
  TextUIDic[TextEnum::Set_Gain].Set(isGreat_ ? triumph.gain : NumberText(triumph.before));
  TextUIDic[TextEnum::Set_Things_Title].Set(triumph.thingsTitle);
  things_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Thing], triumph.things,
               [](MessageThingSlotUIEntity& slot, ShownThing thing) {
                 thing.name.clear();
                 slot.Show(thing);
               });

  SetActive(true);
  ButtonUIDic[ButtonEnum::Button_Close].BecomeAnother();  // the fight was there
  // Who does as always goes on behind the band: it takes neither his back key nor his taps.
  if (isGreat_)
    UIManager::GetInstance().AndroidBackButtonCloseSys.OnAddStack({this, &TriumphUIManager::OnCloseUI});
  UpdateManager::GetInstance().StageChangeEvent.Add({this, &TriumphUIManager::OnReturnToFront});
  RestartRoutine(showing_, Show(triumph), this);
}

Routine TriumphUIManager::Show(Triumph triumph) {
  if (triumph.name.empty()) {
    Count(triumph);
    co_await Seconds(kBefore + kCounting);
  }
  if (isGreat_) Stamp(triumph);
  co_await Seconds(kToRead);
  OnCloseUI();
}

void TriumphUIManager::Count(const Triumph& triumph) {
  const double from = isGreat_ ? triumph.before : 0;
  const auto show = [this, best = triumph.before](double number) {
    TextUIDic[TextEnum::Set_Reached].Set(NumberText(number));
    ImageUIic[ImageEnum::Set_Share].SetFill(best > 0 ? number / best : 0);
  };
  show(from);
  const auto grow = [show](double number) {
    show(number);
    SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Effect_Stat_Up_Button");
  };
  GameTweens().Start(*this, from, triumph.now, kCounting, grow, {.delay = kBefore, .ease = Ease::OutCubic});
}

void TriumphUIManager::Stamp(const Triumph& triumph) {
  if (triumph.before > 0) TextUIDic[TextEnum::Set_Gain].Set("+" + NumberText(triumph.now - triumph.before));
  ShowStamped(true);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(triumph.sound);
}

void TriumphUIManager::ShowStamped(bool isShown) {
  for (const GetObjectEnum part :
       {GetObjectEnum::Get_Title, GetObjectEnum::Get_Things, GetObjectEnum::Get_Confetti})
    GetObjectUIDic[part].SetActive(isShown);
}

// The screens from which the stage was entered open behind it.
void TriumphUIManager::OnReturnToFront() {
  if (!IsOpenUI()) return;
  UIManager& screens = UIManager::GetInstance();
  screens.RaiseScreenOf(Object(), false);
  if (isGreat_) screens.AndroidBackButtonCloseSys.OnAddStack({this, &TriumphUIManager::OnCloseUI});
}

void TriumphUIManager::OnCloseUI() {
  showing_.Stop();
  GameTweens().Stop(*this);
  ShowStamped(false);
  HideScreen(*this);
}

}  // namespace Tessera
