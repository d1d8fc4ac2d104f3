// Declares what a button needs before it can be used:
//
//   ButtonExtension::OnSetNeed(spin, [] {
//     return HasPoints() ? "" : "Lang_Spin_King_UI_Alert_Not_Have_Point";
//   });
//
// While something is missing, the button is grey, and a press shows what is missing instead of acting.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/canvas/widgets.h"

namespace Tessera {

// Why a button can't be used: the key of a text, and the values for its placeholders. An empty key means that
// nothing is missing.
struct Missing {
  std::string_view Key;
  std::vector<std::string> Places;
  bool IsInNote = false;

  Missing(std::string_view key = "", std::vector<std::string> places = {})  // NOLINT: implicit on purpose
      : Key(key), Places(std::move(places)) {}
  Missing(const char* key) : Key(key) {}  // NOLINT
  explicit operator bool() const { return !Key.empty(); }
};

// For a reason that a note on the button already shows, such as a price, a stage or a remaining count. The
// note turns red.
inline Missing InNote(Missing missing) {
  missing.IsInNote = true;
  return missing;
}

namespace ButtonExtension {

// `onRefused` runs before the notice of a refused press, for example to close the window of an event that is
// over.
void OnSetNeed(Button& button, std::function<Missing()> missing, Action onRefused = {});
// Returns whether something is missing. If so, shows a notice that says what, and stops the repetition of a
// held button. Actions that can also start without their button call this themselves.
bool IsRefused(const Missing& missing);
// Updates the buttons that appeared in this frame. Call after each frame; otherwise they would show their
// previous state for one frame.
void OnShowNewNeeds();

}  // namespace ButtonExtension

// Checks in every frame what an active button needs, and greys the button while something is missing.
class ButtonNeed : public Component {
 public:
  void OnInit(Button& button, std::function<Missing()> missing);
  void OnEnable() override;
  void OnUpdate(double) override;

 private:
  Button* button_ = nullptr;
  std::function<Missing()> missing_;
};

}  // namespace Tessera
