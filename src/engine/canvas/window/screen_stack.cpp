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

// Steps after which the items of a closed screen are deleted. Many screens are soon opened again, so those
// that the player has seen are kept for longer. If many screens are closed, a step counts as several: one
// more for every kFew of them.
constexpr int kStepsKept = 300, kStepsUnseen = 30;
constexpr int kFew = 4;
// Steps for which the last frame stays while a new part of a screen is loading. The fight above the menu also
// stands still meanwhile, so after these steps the part appears without its missing pictures.
constexpr int kLongestHeld = 15;

template <class Screens>
bool Has(const Screens& screens, const QQuickItem* screen) {
  return std::find(screens.begin(), screens.end(), screen) != screens.end();
}

// Marks all buttons of a screen as just shown, because the player first sees them now. Otherwise a tap that
// was meant for the previous frame would press them.
void OnSeen(const QQuickItem& screen) {
  for (QQuickItem* child : screen.childItems()) {
    if (!child->isVisible()) continue;
    if (auto* button = qobject_cast<ButtonItem*>(child)) button->ShownOrHiddenAt = GameClock().RealTime();
    OnSeen(*child);
  }
}

// Whether a new screen or part can be shown. Lays it out first: until then, all entries of a list are at its
// top, and even those that belong out of view would request their pictures.
bool IsComplete(const QQuickItem& item) {
  PlaceItems(*item.window());
  return ArePicturesThere(item);
}

}  // namespace

bool ArePicturesThere(const QQuickItem& item) {
  const auto* picture = qobject_cast<const PictureItem*>(&item);
  const auto* figures = qobject_cast<const FigureItem*>(&item);
  bool areThere = (!picture || picture->IsReady()) && (!figures || figures->IsReady());
  for (const QQuickItem* child : item.childItems())
    if (IsSetVisible(*child) && !ArePicturesThere(*child)) areThere = false;
  return areThere;
}

// The layout or one of its direct children, such as the background, sets `coversFrom`.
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

void ScreenStack::DeleteClosedScreens(const QQuickItem& layer) {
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
    // The freed memory is scattered among memory in use. Without this call the system wouldn't get it back.
    if (stepsLeft_.empty()) malloc_trim(0);
    return;  // only one screen at a time, because deleting a large one takes a while
  }
}

bool ScreenStack::IsPartMissing() {
  const auto isSettled = [this](const QPointer<const QQuickItem>& part) {
    const QQuickItem* screen = part;
    while (screen && !Has(complete_, screen)) screen = screen->parentItem();
    return !screen || !part->isVisible() || IsComplete(*part);
  };
  auto& parts = GameCanvas().newParts;
  std::erase_if(parts, isSettled);
  stepsHeld_ = parts.empty() ? 0 : stepsHeld_ + 1;
  if (stepsHeld_ > kLongestHeld) parts.clear();
  return !parts.empty();
}

void ScreenStack::Refresh(QQuickItem& worldFrame) {
  for (const QQuickItem* layer : {GameCanvas().overlay, GameCanvas().screens}) DeleteClosedScreens(*layer);
  Screens complete;
  bool isCovered = false;
  double shown = worldFrame.parentItem()->height();
  isWaiting_ = false;
  for (const QQuickItem* layer : {GameCanvas().overlay, GameCanvas().screens}) {
    if (!IsSetVisible(*layer)) continue;  // power-save mode hides the layer and unloads its pictures
    for (QQuickItem* screen : std::views::reverse(layer->childItems())) {
      if (!IsSetVisible(*screen)) continue;
      const bool isComplete = Has(complete_, screen) || (!isCovered && IsComplete(*screen));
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
