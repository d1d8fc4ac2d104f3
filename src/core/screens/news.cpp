#include "core/screens/news.h"

#include <utility>

#include "core/screens/ui_manager.h"
#include "engine/log.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

constexpr double kBreath = .4;  // between two windows
std::span<const NewsRow> news;
Sights (*lookAtScreen)();

}  // namespace

void SetNews(std::span<const NewsRow> rows, Sights (*look)()) {
  news = rows;
  lookAtScreen = look;
}

void Tell(News told, Action open) {
  if (auto* system = UIManager::GetInstance().Object().Get<NewsSystem>())
    return system->Tell(told, std::move(open));
  open();
}

bool IsWaiting(News kind) {
  const auto* system = UIManager::GetInstance().Object().Get<NewsSystem>();
  return system && system->IsWaiting(kind);
}

void NewsSystem::Tell(News kind, Action open) {
  const std::pair news(kind, std::move(open));
  if (news == open_) return news.second();
  if (std::ranges::find(told_, news) == told_.end()) told_.push_back(news);
  OpenNext(lookAtScreen());
}

void NewsSystem::OnUpdate(double seconds) {
  if (!UIManager::GetInstance().IsDone) return;
  const Sights seen = lookAtScreen();
  calm_ = seen & (Sight::Window | Sight::Question) ? 0 : calm_ + seconds;
  if (calm_ > 0) open_ = {};
  OpenNext(seen);

  Sights taken = 0;
  for (const NewsRow& row : news) {
    if (!row.window || !row.isThere()) continue;
    const bool isAboveSheet = seen & Sight::Sheet;
    const Sights place = isAboveSheet && row.place ? Sight::Sky | Sight::Middle : row.place;
    const bool hasRoom = !(row.waitsFor & seen) && !(place & taken);
    if (hasRoom) taken |= place;
    SceneObject& window = row.window();
    window.SetVeiled(!hasRoom);
    const Vec2 rise{0, isAboveSheet ? row.aboveSheet : 0};
    if (row.aboveSheet != 0 && window.Position() != rise) window.SetPosition(rise);
  }
}

void NewsSystem::OpenNext(Sights seen) {
  if (calm_ < kBreath) return;
  for (const NewsRow& row : news) {
    if (row.waitsFor & seen) continue;
    const auto next = std::ranges::find(told_, row.news, &std::pair<News, Action>::first);
    if (next == told_.end()) continue;
    open_ = *next;
    told_.erase(next);
    Guarded(EnumName(row.news), Action(open_.second));
    return;
  }
}

}  // namespace Tessera
