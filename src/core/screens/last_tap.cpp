#include "core/screens/last_tap.h"

#include <utility>

#include "engine/canvas/widgets.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

class Appearance : public Component {
 public:
  void OnEnable() override { lastTap_.Now(); }
  bool IsTooSoon() const { return lastTap_.IsTooSoon(); }

 private:
  LastTap lastTap_;
};

}  // namespace

void ButtonExtension::OnAddClickOnceSeen(Button& button, Action onClick) {
  button.OnClick.Add([&appearance = button.Object().Add<Appearance>(), onClick = std::move(onClick)] {
    if (!appearance.IsTooSoon()) onClick();
  });
}

}  // namespace Tessera
