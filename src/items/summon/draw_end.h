// How every summon ends: the player sees what came, and then draws again, on and on, or closes. A screen that
// draws fills its KitDrawEnd with one, and tells it of each draw that is paid and given:
//
//   drawEnd_.OnShow(itemKeys, {{count, price}});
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
// On a button that draws: how many things, and at what price.
void ShowDrawOffer(const DrawOffer& offer, Text& count, Text& price, Image& icon);

class DrawEnd {
 public:
  struct AgainButton {
    Button* button;
    Text *count, *price;
    Image* icon;
  };
  // What has a name of its own on each screen.
  struct Widgets {
    SceneObject *reveal, *panel;
    Button *skip, *close;
    std::vector<AgainButton> again;
  };
  struct Rules {
    RevealUIEntity::Pace pace;
    std::function<void(size_t offer)> draw;        // once more
    std::function<Missing(size_t offer)> missing;  // if it isn't the price alone
    Action refused;                                // follows a press that can't be paid
    Action close;                                  // the screen's own way, which ends with OnClose()
    std::function<void(int inARow)> revealed;      // nobody skipped; so many things since he began
    std::string_view continueKey;                  // on the button that draws the last offer on and on
    double rest = 0;                               // seconds between two of these draws
    // On the same button meanwhile, which is then the only one. Without it all buttons come and go as ever.
    std::string_view stopKey = {};
    bool restsWithoutMoney = false;  // the same button, which otherwise says what is missing
  };

  void OnInit(UIBase& screen, Widgets widgets, Rules rules);
  void OnShow(const std::vector<std::string>& itemKeys, std::vector<DrawOffer> offers);
  // Everything is in its place at once.
  void OnSkip();
  void OnStopContinueGacha();
  void OnClose();

  // That came last, in their order; equal ones of a large draw together.
  const std::vector<GachaSlotUIEntity*>& Things() const { return reveal_->Things(); }
  // Whether the player looks at a summon just now.
  static bool IsAnyShown();
  // Ends draws that go on, whichever screen shows them.
  static void OnStopAny();

 private:
  void OnContinueGachaButton();
  void OnDrawAgain(size_t offer);
  Routine DrawAfterRest();
  void OnRevealed();
  void OnPrinted();
  void ShowButtons();
  Missing MissingForDraw(size_t offer) const;
  bool IsSkippable() const;
  size_t Largest() const { return offers_.size() - 1; }

  UIBase* screen_ = nullptr;
  RevealUIEntity* reveal_ = nullptr;
  Widgets widgets_{};
  Rules rules_{};
  std::vector<DrawOffer> offers_;  // in the order of their buttons; empty while nothing is shown
  RoutineHandle next_;             // the draw that follows by itself
  bool isPrinting_ = false;
  bool isContinueGacha_ = false;
  int continueGachaCount_ = 0;
};

}  // namespace Tessera
