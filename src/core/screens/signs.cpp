#include "core/screens/signs.h"

#include <algorithm>
#include <vector>

#include "core/screens/ui_manager.h"
#include "engine/object_view.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

// A hidden sign returns after there has been room for it for this many frames. Otherwise the sign would
// flicker when a player closes a window and opens another one at once.
constexpr int kFramesFree = 6;

std::span<const SignRule> rules;
std::vector<int> framesFree;  // for how many frames each rule's sign has had room
Sights (*look)();

void Place(SceneObject& sign, const SignRule& rule, Sights seen) {
  const auto* found =
      std::ranges::find_if(rule.rises, [seen](const auto& each) { return !(each.during & ~seen); });
  const SignRule::Rise rise = found == std::end(rule.rises) ? SignRule::Rise() : *found;
  sign.SetPosition({rise.right, -rise.by});
  ObjectView* view = rule.width > 0 ? sign.View() : nullptr;
  if (view) view->SetSize({rise.width > 0 ? rise.width : rule.width, view->Size().y});
}

}  // namespace

void SetSigns(std::span<const SignRule> rows, Sights (*lookAtScreen)()) {
  rules = rows;
  framesFree.assign(rows.size(), 0);
  look = lookAtScreen;
}

void SignSystem::OnArrange() {
  using enum SignRule::Place;
  if (!UIManager::GetInstance().IsDone) return;
  const Sights seen = look();
  bool isTaken[size_t(Middle) + 1] = {};
  for (const SignRule& rule : rules) {
    if (!rule.sign().IsActive()) continue;
    const SignRule::Place place = seen & Sight::Sheet && rule.place == Middle ? Sky : rule.place;
    const bool rests = rule.waitsFor & seen || isTaken[size_t(place)];
    isTaken[size_t(place)] |= !rests && place != Free;
    int& free = framesFree[size_t(&rule - rules.data())];
    free = rests ? 0 : free + 1;
    rule.sign().SetVeiled(rests || (rule.sign().IsVeiled() && free < kFramesFree));
    if (rule.rises->during) Place(rule.sign(), rule, seen);
  }
}

}  // namespace Tessera
