#include "engine/canvas/window/screen_stack.h"

#include <malloc.h>

#include <algorithm>
#include <limits>
#include <ranges>

#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/touch_items.h"
#include "engine/clock.h"
#include "engine/qt_private/drawing.h"
#include "engine/view/window/stage_view.h"

namespace Tessera {

namespace {

// Many screens are opened again soon; those that nobody has opened yet aren't missed. The more there are, the
// sooner they go.
constexpr int kStepsKept = 300, kStepsUnseen = 30;
constexpr int kFew = 4;
// The fight above stands still meanwhile. Where reading takes longer, a part comes without its last pictures.
constexpr int kLongestHeld = 15;

// Has what is missing read, all at once.
bool ArePicturesThere(const QQuickItem& item) {
  const auto* picture = qobject_cast<const PictureItem*>(&item);
  const auto* figures = qobject_cast<const FigureItem*>(&item);
  bool areThere = (!picture || picture->IsReady()) && (!figures || figures->IsReady());
  for (const QQuickItem* child : item.childItems())
    if (IsSetVisible(*child) && !ArePicturesThere(*child)) areThere = false;
  return areThere;
}

template <class Screens>
bool Has(const Screens& screens, const QQuickItem* screen) {
  return std::find(screens.begin(), screens.end(), screen) != screens.end();
}

// Its buttons are as new to the player as their pictures: a tap that was meant for what he saw till then
// would press them.
void OnSeen(const QQuickItem& screen) {
  for (QQuickItem* child : screen.childItems()) {
    if (!child->isVisible()) continue;
    if (auto* button = qobject_cast<ButtonItem*>(child)) button->ShownOrHiddenAt = GameClock().RealTime();
    OnSeen(*child);
  }
}

}  // namespace

// The layout says so, or the ground that it stands on.
double CoversFrom(const QQuickItem& screen) {
  double from = std::numeric_limits<double>::infinity();
  if (screen.opacity() != 1 || screen.scale() != 1) return from;
  const auto look = [&from](const QQuickItem* item) {
    const QVariant own = item->property("coversFrom");
    if (own.isValid() && IsSetVisible(*item)) from = std::min(from, own.toDouble());
  };
  look(&screen);
  for (const QQuickItem* ground : screen.childItems()) look(ground);
  return from;
}

void ScreenStack::CountClosed(const QQuickItem& layer) {
  for (QQuickItem* screen : layer.childItems()) {
    if (IsSetVisible(*screen)) {
      stepsLeft_.erase(screen);
      continue;
    }
    const auto [found, isNew] =
        stepsLeft_.try_emplace(screen, Has(complete_, screen) ? kStepsKept : kStepsUnseen);
    found->second -= 1 + int(stepsLeft_.size()) / kFew;
    if (found->second > 0) continue;
    stepsLeft_.erase(found);
    delete screen;
    // What they took lies scattered among what stays; otherwise the system would never get it back.
    if (stepsLeft_.empty()) malloc_trim(0);
    return;  // one a step, since large ones take a while
  }
}

bool ScreenStack::IsPartMissing() {
  const auto isSettled = [this](const QPointer<const QQuickItem>& part) {
    const QQuickItem* screen = part;
    while (screen && !Has(complete_, screen)) screen = screen->parentItem();
    return !screen || !part->isVisible() || ArePicturesThere(*part);
  };
  auto& parts = GameCanvas().newParts;
  std::erase_if(parts, isSettled);
  stepsHeld_ = parts.empty() ? 0 : stepsHeld_ + 1;
  if (stepsHeld_ > kLongestHeld) parts.clear();
  return !parts.empty();
}

void ScreenStack::Refresh(QQuickItem& worldFrame) {
  for (const QQuickItem* layer : {GameCanvas().overlay, GameCanvas().screens}) CountClosed(*layer);
  Screens complete;
  bool isCovered = false;
  double shown = worldFrame.parentItem()->height();
  isWaiting_ = false;
  for (const QQuickItem* layer : {GameCanvas().overlay, GameCanvas().screens}) {
    if (!IsSetVisible(*layer)) continue;  // in power-save mode; its pictures have gone
    for (QQuickItem* screen : std::views::reverse(layer->childItems())) {
      if (!IsSetVisible(*screen)) continue;
      const bool isComplete = Has(complete_, screen) || (!isCovered && ArePicturesThere(*screen));
      if (isComplete) complete.emplace_back(screen);
      SetDrawn(*screen, !isCovered && isComplete);
      isWaiting_ |= !isCovered && !isComplete;
      if (!isComplete) continue;
      const double from = CoversFrom(*screen);
      isCovered |= from <= 0;
      shown = std::min(shown, from);
    }
  }
  SetDrawn(worldFrame, !isCovered);
  if (!isCovered) worldFrame.setHeight(shown);
  isReplacing_ = isWaiting_ && std::ranges::any_of(complete_, [&](const QQuickItem* screen) {
                   return !screen || !Has(complete, screen);
                 });
  GameCanvas().isPartMissing = IsPartMissing();
  isReplacing_ |= GameCanvas().isPartMissing;
  if (isReplacing_) return;
  for (const QQuickItem* screen : complete)
    if (!Has(complete_, screen)) OnSeen(*screen);
  complete_ = std::move(complete);
}

}  // namespace Tessera
