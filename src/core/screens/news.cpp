#include "core/screens/news.h"

#include <algorithm>
#include <utility>

#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "engine/object_view.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

std::span<const NewsRule> rules;
Sights (*look)();

NewsSystem* System() {
  return UIManager::GetInstance().Object().Get<NewsSystem>();
}

void Place(SceneObject& sign, const NewsRule& rule, Sights seen) {
  const auto* found =
      std::ranges::find_if(rule.rises, [seen](const auto& each) { return !(each.during & ~seen); });
  const NewsRule::Rise rise = found == std::end(rule.rises) ? NewsRule::Rise() : *found;
  sign.SetPosition({rise.right, -rise.by});
  ObjectView* view = rule.width > 0 ? sign.View() : nullptr;
  if (view) view->SetSize({rise.width > 0 ? rise.width : rule.width, view->Size().y});
}

void ShowSigns(Sights seen) {
  using enum NewsRule::Place;
  const bool isAboveSheet = seen & Sight::Sheet;
  bool isTaken[size_t(Middle) + 1] = {};
  for (const NewsRule& rule : rules) {
    if (!rule.sign || !rule.sign().IsActive()) continue;
    const NewsRule::Place place = isAboveSheet && rule.place == Middle ? Sky : rule.place;
    const bool rests = rule.waitsFor & seen || isTaken[size_t(place)];
    isTaken[size_t(place)] |= !rests && place != Free;
    rule.sign().SetVeiled(rests);
    if (rule.rises->during) Place(rule.sign(), rule, seen);
  }
}

}  // namespace

void SetNews(std::span<const NewsRule> news, Sights (*lookAtScreen)()) {
  rules = news;
  look = lookAtScreen;
}

void Tell(News news, Action open) {
  NewsSystem* system = System();
  system ? system->Tell(news, std::move(open)) : open();
}

bool IsWaiting(News news) {
  const NewsSystem* system = System();
  return system && system->IsWaiting(news);
}

void NewsSystem::Tell(News news, Action open) {
  const Told told{news, std::move(open)};
  if (told == open_) return told.open();
  if (std::ranges::find(waiting_, told) == waiting_.end()) waiting_.push_back(told);
  OpenNext();
}

bool NewsSystem::IsWaiting(News news) const {
  return std::ranges::find(waiting_, news, &Told::news) != waiting_.end();
}

void NewsSystem::OnUpdate(double) {
  if (!UIManager::GetInstance().IsDone) return;
  OpenNext();
  ShowSigns(look());
}

void NewsSystem::OpenNext() {
  if (!UIManager::GetInstance().IsDone) return;
  const Sights seen = SeenLately();
  for (const NewsRule& rule : rules) {
    const auto next = std::ranges::find(waiting_, rule.news, &Told::news);
    if (next == waiting_.end() || rule.waitsFor & seen) continue;
    open_ = *next;
    waiting_.erase(next);
    Guarded(EnumName(rule.news), Action(open_.open));  // which may tell something itself
    return;
  }
}

// One window doesn't open in the moment in which another closes.
Sights NewsSystem::SeenLately() {
  constexpr double kBreath = .4;
  const double now = GameClock().RealTime();
  const Sights seen = look();
  if (!(seen & (Sight::Window | Sight::Question))) open_ = {};
  Sights lately = seen;
  for (size_t i = 0; i < lastSeen_.size(); ++i) {
    const Sights sight = 1u << i;
    if (seen & sight) lastSeen_[i] = now;
    if (lastSeen_[i] > 0 && now - lastSeen_[i] < kBreath) lately |= sight;
  }
  return lately;
}

}  // namespace Tessera
