// What the press of a button needs, told once for look and deed:
//
//   ButtonExtension::OnSetNeed(spin, [] {
//     return HasPoints() ? "" : "Lang_Spin_King_UI_Alert_Not_Have_Point";
//   });
//
// While something is missing the button is grey, and a press says what it is instead of acting.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/canvas/widgets.h"

namespace Tessera {

// The key of a text that says it, and what fills its places. Empty when nothing is missing.
struct Missing {
  std::string_view Key;
  std::vector<std::string> Places;
  bool IsInNote = false;

  Missing(std::string_view key = "", std::vector<std::string> places = {})  // NOLINT: a key is enough
      : Key(key), Places(std::move(places)) {}
  Missing(const char* key) : Key(key) {}  // NOLINT
  explicit operator bool() const { return !Key.empty(); }
};

// What the button's own note tells already: a price, a stage, how many are left. The note turns red.
inline Missing InNote(Missing missing) {
  missing.IsInNote = true;
  return missing;
}

namespace ButtonExtension {

// `onRefused` follows a press that couldn't go through.
void OnSetNeed(Button& button, std::function<Missing()> missing, Action onRefused = {});
// Says what is missing, if anything is; a held button rests. Deeds that can also be done without a button ask
// so.
bool IsRefused(const Missing& missing);
// After each frame: buttons that came in it would be seen for one picture as they were before.
void OnShowNewNeeds();

}  // namespace ButtonExtension

// On a button with a need: keeps its looks true while it can be seen.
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
