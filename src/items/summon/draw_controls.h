// Shows the result of a summon of gear, relics or partners, then lets the player draw again, draw repeatedly
// or close. The screen with the result has a DrawControls, which controls the KitDrawControls of its layout.
// Call OnShow after each draw, once its items are in the inventory:
//
//   drawControls_.OnShow(itemKeys, {{count, price}});
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "core/screens/button_needs.h"
#include "engine/action.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "items/price.h"
#include "items/summon/reveal.h"

namespace Tessera {

struct DrawOffer {
  int count;
  Price price;
};
// Shows the number of items and the price on a button that draws.
void ShowDrawOffer(const DrawOffer& offer, Text& count, Text& price, Image& icon);

class DrawControls {
 public:
  struct AgainButton {
    Button* button;
    Text *count, *price;
    Image* icon;
  };
  // The widgets whose names differ between the screens.
  struct Widgets {
    SceneObject *reveal, *panel;
    Button *skip, *close;
    std::vector<AgainButton> again;
  };
  struct Rules {
    RevealUIEntity::Pace pace;
    std::function<void(size_t offer)> draw;        // pays, draws again and calls OnShow()
    std::function<Missing(size_t offer)> missing;  // if empty, a draw needs only its price
    Action refused;  // runs when a draw button is pressed but a draw isn't possible
    Action close;    // closes the result and calls OnClose()
    // Runs after each reveal that wasn't skipped. `inARow` is the number of items in all such reveals since
    // the screen opened or repeated draws began. Equal items of a large draw count as one.
    std::function<void(int inARow)> revealed;
    std::string_view continueKey;  // text of the repeat button, which repeats the largest draw
    double rest = 0;               // seconds between a result and the next repeated draw
    // If set, repeated draws hide all other buttons, and the repeat button shows this text. If empty, all
    // buttons appear and disappear as for a single draw.
    std::string_view stopKey = {};
    // Disables the repeat button if the player can't pay. If false, a press shows what is missing.
    bool isDisabledWithoutMoney = false;
  };

  void OnInit(UIBase& screen, Widgets widgets, Rules rules);
  void OnShow(const std::vector<std::string>& itemKeys, std::vector<DrawOffer> offers);
  // Shows the whole result at once.
  void OnSkip();
  void OnStopContinueGacha();
  void OnClose();

  // The items of the last draw, in order. In a large draw, equal items share an entry.
  const std::vector<GachaSlotUIEntity*>& Things() const { return reveal_->Things(); }
  // Whether any DrawControls shows a result.
  static bool IsAnyShown();
  // Stops repeated draws, whichever screen shows them.
  static void OnStopAny();

 private:
  void OnContinueGachaButton();
  void OnDrawAgain(size_t offer);
  Routine PauseThenDraw();
  void OnRevealed();
  void OnResultShown();
  void ShowButtons();
  Missing MissingForDraw(size_t offer) const;
  bool IsSkippable() const;
  size_t Largest() const { return offers_.size() - 1; }

  UIBase* screen_ = nullptr;
  RevealUIEntity* reveal_ = nullptr;
  Widgets widgets_{};
  Rules rules_{};
  std::vector<DrawOffer> offers_;  // in the order of their buttons; empty while nothing is shown
  RoutineHandle next_;             // waits, then starts the next repeated draw
  bool isPrinting_ = false;
  bool isContinueGacha_ = false;
  int continueGachaCount_ = 0;
};

}  // namespace Tessera
