#include "flicker_finder.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <cstring>
#include <span>
#include <utility>

#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/screen_stack.h"
#include "engine/canvas/window/slot_parent_item.h"
#include "engine/canvas/window/text_item.h"
#include "engine/qt_private/drawing.h"

namespace Tessera {

namespace {

constexpr long kFew = 4;    // a state that lasts no longer than this many frames flickers
constexpr long kLong = 10;  // a state that lasts longer than this many frames looks permanent

// Layouts and objects that show something briefly on purpose.
constexpr std::string_view kBrief[] = {
    "RevealUI",                   // summoned items land one after another
    "KitDrawControls",            // its buttons appear after the last item
    "ServerLoadingUI",            // an answer may arrive at any moment
    "RankingUI",                  // the old ranks stay until the answer arrives
    "ChatUI",                     // messages may arrive at any moment
    "FlowNoticeUI",               // a new notice replaces the last one at once
    "GetItemListUI",              // items may be picked up in quick succession
    "Slot_Content_Active_Skill",  // a skill that is ready may be cast at once
    "Set_Gift",                   // bounces through the fight
    "Set_Timer_Slider",           // turns red when little time is left
};
// Signs over the fight. They appear when there is room, but a boss or a window may need it at any moment.
constexpr std::string_view kSigns[] = {"Window_Guide", "Window_Tip", "Window_Life", "OpenNoticeUI"};

bool IsSeen(const QQuickItem& item) {
  constexpr double kFaint = .1;
  double opacity = item.isVisible() ? 1 : 0;
  for (const QQuickItem* around = &item; around && opacity > kFaint; around = around->parentItem())
    opacity *= around->opacity();
  return opacity > kFaint;
}

// Returns the item's text or the name of its picture. Empty for other items, effects and preloaded pictures.
std::string ShownBy(const QQuickItem& item) {
  if (const auto* text = qobject_cast<const TextItem*>(&item)) return text->Text().toStdString();
  const auto* picture = qobject_cast<const PictureItem*>(&item);
  if (!picture || picture->width() <= 1 || picture->Name().startsWith("Effect/")) return "";
  return picture->Name().toStdString();
}

std::string WithoutNumbers(std::string text) {
  std::erase_if(text,
                [](unsigned char sign) { return std::isdigit(sign) || std::strchr(".,:%+-/ KMBT", sign); });
  return text;
}

// True if two texts or pictures differ only in numbers, or are states of the same button.
bool IsSame(const std::string& one, const std::string& other) {
  const auto isState = [](const std::string& state, const std::string& of) {
    return state.starts_with(of + "_");
  };
  return isState(one, other) || isState(other, one) || WithoutNumbers(one) == WithoutNumbers(other);
}

// Returns the item's place in its parent, independent of its scale and rotation.
QPointF PlaceOf(const QQuickItem& item) {
  const QPointF fixed = item.transformOriginPoint();
  return item.parentItem() ? item.mapToItem(item.parentItem(), fixed) - fixed : QPointF();
}

bool AreFar(QPointF one, QPointF other) {
  return std::hypot(one.x() - other.x(), one.y() - other.y()) > 8;
}

std::string LayoutOf(const QQuickItem& item) {
  const std::string name = item.metaObject()->className();
  return name.substr(0, name.find("_QML"));
}

bool IsOneOf(std::span<const std::string_view> names, const QQuickItem& item) {
  return std::ranges::find(names, LayoutOf(item)) != names.end() ||
         std::ranges::find(names, item.objectName().toStdString()) != names.end();
}

bool IsBriefOnPurpose(const QQuickItem& item) {
  for (const QQuickItem* around = &item; around; around = around->parentItem())
    if (IsOneOf(kBrief, *around) || around->property("moving").toBool())  // a list that is being scrolled
      return true;
  return false;
}

bool IsLayer(const QQuickItem* item) {
  return !item || item == GameCanvas().screens || item == GameCanvas().overlay;
}

// Returns the layout of the item's screen, followed by the named objects down to the item.
std::string PathOf(const QQuickItem& item) {
  std::string path;
  for (const QQuickItem* around = &item;; around = around->parentItem()) {
    if (IsLayer(around->parentItem())) return LayoutOf(*around) + path;
    if (!around->objectName().isEmpty()) path = "/" + around->objectName().toStdString() + path;
  }
}

bool IsCovered(const QQuickItem& item) {
  for (const QQuickItem* layer : {GameCanvas().overlay, GameCanvas().screens}) {
    const QList<QQuickItem*> screens = layer->childItems();
    for (auto screen = screens.rbegin(); screen != screens.rend(); ++screen) {
      if (*screen == &item || (*screen)->isAncestorOf(&item)) return false;
      if ((*screen)->isVisible() && CoversFrom(**screen) <= 0) return true;
    }
  }
  return false;
}

std::string ForFrames(long count) {
  return " for " + std::to_string(count) + (count == 1 ? " frame" : " frames");
}

}  // namespace

// Two touches in quick succession may cause brief changes that neither would cause alone. Ignores them.
void FlickerFinder::OnTouch() {
  const long since = frame_ - std::exchange(touchedAt_, frame_);
  if (since > 0 && since < kLong) awayUntil_ = std::max(awayUntil_, frame_ + kLong);
}

void FlickerFinder::IgnoreChanges() {
  awayUntil_ = frame_ + 30;
  leaps_.clear();
  std::erase_if(things_, [](const auto& entry) { return !entry.second.item; });
}

void FlickerFinder::Look() {
  ++frame_;
  PlaceItems(window_);
  for (QQuickItem* item : TakeChanges(window_)) Note(*item);
  JudgeVisibility();
  JudgeLeaps();
}

void FlickerFinder::Note(QQuickItem& item) {
  Thing& thing = things_[&item];
  if (thing.item != &item) thing = {.item = &item, .since = frame_ - kLong - 1};
  if (IsSeen(item) != thing.isSeen) {
    NoteVisibility(thing);
    for (QQuickItem* child : item.childItems()) Note(*child);
  } else if (thing.isSeen) {
    NoteContents(thing);
    NotePlace(thing);
  }
}

void FlickerFinder::NoteVisibility(Thing& thing) {
  const long lasted = frame_ - thing.since;
  if (lasted <= kFew && thing.before > kLong && !thing.shows.empty() && !thing.hasFaded)
    comings_.push_back(&thing);
  thing.isSeen = !thing.isSeen;
  thing.hasFaded = !thing.isSeen && thing.item->isVisible();
  thing.since = frame_;
  thing.before = lasted;
  if (!thing.isSeen) return;
  thing.shows = ShownBy(*thing.item);
  thing.place = thing.placeBefore = PlaceOf(*thing.item);
  thing.showsSince = thing.placeSince = frame_;
}

// If items appear or vanish together, only the outermost counts: a window may close just after something has
// appeared in it.
void FlickerFinder::JudgeVisibility() {
  for (const Thing* thing : comings_) {
    const Thing* outermost = thing;
    for (const QQuickItem* around = thing->item->parentItem(); around; around = around->parentItem()) {
      const auto found = things_.find(around);
      if (found == things_.end() || found->second.since != frame_) break;
      outermost = &found->second;
    }
    if (outermost->before > kFew || IsBriefOnPurpose(*thing->item) || IsOneOf(kSigns, *outermost->item))
      continue;
    // Not a fault: a stage that begins closes the window that the player has just opened.
    const long since = frame_ - thing->before;
    if (IsLayer(outermost->item->parentItem()) && since - touchedAt_ <= kFew) continue;
    Suspect(*outermost->item, since,
            (thing->isSeen ? "is hidden" : "is visible") + ForFrames(thing->before) + ": " + thing->shows);
  }
  comings_.clear();
}

void FlickerFinder::NoteContents(Thing& thing) {
  const std::string shows = ShownBy(*thing.item);
  if (shows == thing.shows) return;
  // Not a fault: a moment after a press, a button may show that something for the next press is missing.
  const bool isPressed = thing.showsSince != thing.since && shows.starts_with("Kit/Button_");
  if (!isPressed && !IsSame(shows, thing.shows)) {
    const long since = std::exchange(thing.showsSince, frame_);
    if (frame_ - since <= kFew && !thing.shows.empty())
      Suspect(*thing.item, since,
              "shows \"" + thing.shows + "\"" + ForFrames(frame_ - since) + ", then \"" + shows + "\"");
  }
  thing.shows = shows;
}

void FlickerFinder::NotePlace(Thing& thing) {
  const QPointF place = PlaceOf(*thing.item);
  if (place == thing.place) return;
  const long since = std::exchange(thing.placeSince, frame_);
  // A new entry of a list may move at first, while the other entries make room for it.
  const bool isNew = since == thing.since && !qobject_cast<SlotParentItem*>(thing.item->parentItem());
  if (frame_ - since <= kFew && AreFar(thing.place, place) && (isNew || !AreFar(thing.placeBefore, place)) &&
      HasBeenShown(*thing.item))
    leaps_.push_back({&thing, frame_, since});
  thing.placeBefore = std::exchange(thing.place, place);
}

// True if the player could see the item before this frame. A container without visible contents doesn't
// count.
bool FlickerFinder::HasBeenShown(const QQuickItem& item) const {
  const auto found = things_.find(&item);
  if (found == things_.end() || !found->second.isSeen || found->second.since == frame_) return false;
  return !ShownBy(item).empty() || std::ranges::any_of(item.childItems(), [this](const QQuickItem* child) {
    return HasBeenShown(*child);
  });
}

// Reports only items that stay at their new place. Any other was just passing through in an animation.
void FlickerFinder::JudgeLeaps() {
  std::erase_if(leaps_, [this](const Leap& leap) {
    if (frame_ - leap.at < kFew) return false;
    if (leap.thing->item && leap.thing->isSeen && leap.thing->placeSince == leap.at)
      Suspect(*leap.thing->item, leap.since, "is at another place" + ForFrames(leap.at - leap.since));
    return true;
  });
}

void FlickerFinder::Suspect(const QQuickItem& item, long since, const std::string& fault) {
  if (since <= std::max(touchedAt_, awayUntil_) || IsBriefOnPurpose(item) || IsCovered(item)) return;
  const std::string path = PathOf(item);
  if (told_.insert(path).second) tell_(path + " " + fault);
}

}  // namespace Tessera
