#include "core/screens/button_needs.h"

#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {
struct NewNeeds {
  std::vector<Handle<ButtonNeed>> all;
};
}  // namespace

void ButtonExtension::OnSetNeed(Button& button, std::function<Missing()> missing, Action onRefused) {
  button.Refuses = [missing, onRefused] {
    const Missing now = missing();
    if (!now) return false;
    return onRefused(), IsRefused(now);
  };
  button.Object().Add<ButtonNeed>().OnInit(button, std::move(missing));
}

bool ButtonExtension::IsRefused(const Missing& missing) {
  if (!missing) return false;
  Alert::FlowNotice::Text(GetWord::Key(missing.Key, missing.Places));
  UpdateManager::GetInstance().ButtonRepeatSys.OnStopRepeat();
  return true;
}

void ButtonExtension::OnShowNewNeeds() {
  for (const Handle<ButtonNeed>& need : std::exchange(RunData<NewNeeds>().all, {}))
    if (need && need->IsActive()) need->OnUpdate(0);
}

void ButtonNeed::OnInit(Button& button, std::function<Missing()> missing) {
  button_ = &button;
  missing_ = std::move(missing);
}

void ButtonNeed::OnEnable() {
  RunData<NewNeeds>().all.emplace_back(this);
}

void ButtonNeed::OnUpdate(double) {
  const Missing missing = missing_();
  button_->SetPoor(bool(missing), missing.IsInNote);
}

}  // namespace Tessera
