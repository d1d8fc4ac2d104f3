#include "items/summon/draw_controls.h"

#include <utility>

#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_auto_tracking.h"
#include "items/item_info.h"
#include "items/popups/reward_popup.h"

namespace Tessera {

namespace {

struct ShownDraw {
  DrawControls* controls = nullptr;
};

// Whether something covers the summon, so that the player can't stop repeated draws.
bool IsCovered() {
  return IsMessageInFront() || Screen<ToastGetItemPopupUIManager>().IsOpenUI();
}

}  // namespace

void ShowDrawOffer(const DrawOffer& offer, Text& count, Text& price, Image& icon) {
  count.Set(GetWord::Key("Lang_Default_UI_N_Count_Gacha", {std::to_string(offer.count)}));
  price.Set(std::to_string(offer.price.Amount));
  icon.Set(ItemDataInfoSystem::GetItemIcon(offer.price.ItemKey));
}

void DrawControls::OnInit(UIBase& screen, Widgets widgets, Rules rules) {
  screen_ = &screen;
  widgets_ = std::move(widgets);
  rules_ = std::move(rules);
  reveal_ = &SlotUISystem::GetSlotToContent<RevealUIEntity>(*widgets_.reveal);
  reveal_->OnInit(rules_.pace);

  widgets_.skip->OnClick.Add({this, &DrawControls::OnSkip});
  widgets_.close->OnClick.Add([this] {
    if (!IsSkippable()) rules_.close();
  });
  for (size_t offer = 0; offer < widgets_.again.size(); ++offer) {
    Button& again = *widgets_.again[offer].button;
    again.OnClick.Add([this, offer] { OnDrawAgain(offer); });
    ButtonExtension::OnSetNeed(
        again, [this, offer] { return MissingForDraw(offer); }, rules_.refused);
  }
  Button& repeatButton = screen.ButtonUIDic["Button_Continue"];
  repeatButton.OnClick.Add({this, &DrawControls::OnContinueGachaButton});
  if (rules_.isDisabledWithoutMoney) return;
  ButtonExtension::OnSetNeed(repeatButton, [this] {
    return isContinueGacha_ || offers_.empty() ? Missing() : MissingForDraw(Largest());
  });
}

Missing DrawControls::MissingForDraw(size_t offer) const {
  if (offers_.empty()) return {};
  return rules_.missing ? rules_.missing(offer) : MissingFor(offers_[offer].price);
}

bool DrawControls::IsAnyShown() {
  return RunData<ShownDraw>().controls;
}

void DrawControls::OnStopAny() {
  if (DrawControls* shown = RunData<ShownDraw>().controls) shown->OnStopContinueGacha();
}

// --- The result

void DrawControls::OnShow(const std::vector<std::string>& itemKeys, std::vector<DrawOffer> offers) {
  RunData<ShownDraw>().controls = this;
  offers_ = std::move(offers);
  isPrinting_ = true;
  reveal_->OnShow(itemKeys, {this, &DrawControls::OnRevealed});
  ShowButtons();
  // These buttons can reappear while the player is still tapping. He wants only one draw, so they ignore taps
  // for a moment.
  for (const AgainButton& again : widgets_.again) again.button->MarkActionChanged();
}

// A single item appears too fast to be skipped: the button would only flash up.
bool DrawControls::IsSkippable() const {
  return isPrinting_ && Things().size() > 1;
}

void DrawControls::OnSkip() {
  if (!isPrinting_) return;
  reveal_->OnSkip();
  OnResultShown();
}

void DrawControls::OnRevealed() {
  continueGachaCount_ += int(Things().size());
  if (rules_.revealed) rules_.revealed(continueGachaCount_);
  OnResultShown();
}

void DrawControls::OnResultShown() {
  isPrinting_ = false;
  if (isContinueGacha_) RestartRoutine(next_, PauseThenDraw(), reveal_);
  ShowButtons();
}

void DrawControls::OnClose() {
  if (offers_.empty()) return;
  reveal_->OnStop();
  isPrinting_ = false;
  OnStopContinueGacha();
  continueGachaCount_ = 0;
  offers_.clear();
  RunData<ShownDraw>().controls = nullptr;
}

// --- Drawing again

void DrawControls::OnDrawAgain(size_t offer) {
  if (isPrinting_) return;
  next_.Stop();
  rules_.draw(offer);
  if (!isPrinting_) OnStopContinueGacha();  // the draw was refused
}

Routine DrawControls::PauseThenDraw() {
  co_await Seconds(rules_.rest);
  co_await Until([] { return !IsCovered(); });
  // If the next draw isn't possible, the draws stop and the last result stays visible.
  ButtonExtension::IsRefused(MissingForDraw(Largest())) ? OnStopContinueGacha() : OnDrawAgain(Largest());
}

void DrawControls::OnContinueGachaButton() {
  if (isContinueGacha_) return OnStopContinueGacha();
  isContinueGacha_ = true;
  continueGachaCount_ = 0;
  OnDrawAgain(Largest());
}

void DrawControls::OnStopContinueGacha() {
  next_.Stop();
  isContinueGacha_ = false;
  ShowButtons();
}

void DrawControls::ShowButtons() {
  if (offers_.empty()) return;
  for (size_t i = 0; i < widgets_.again.size(); ++i) {
    const AgainButton& again = widgets_.again[i];
    ShowDrawOffer(offers_[i], *again.count, *again.price, *again.icon);
  }
  ShowPurse(screen_->TextUIDic["Set_Money"], screen_->ImageUIic["Set_Money_Icon"],
            offers_.back().price.ItemKey);
  const bool isStopAlone = isContinueGacha_ && !rules_.stopKey.empty();
  const bool isOver = !IsSkippable() && !isStopAlone;
  if (isOver && !widgets_.panel->IsActiveSelf()) {
    widgets_.close->MarkActionChanged();  // "Skip" or "Stop" was in its place
    // Pressing a button whose draw isn't possible closes the new result, so ignore late taps on it.
    for (size_t i = 0; i < widgets_.again.size(); ++i)
      if (rules_.refused && MissingForDraw(i)) widgets_.again[i].button->MarkActionChanged();
  }
  widgets_.panel->SetActive(isOver);
  widgets_.skip->SetActive(IsSkippable() && !isStopAlone);

  SceneObject& check = screen_->GetObjectUIDic["Get_Continue_Check"];
  Button& repeatButton = screen_->ButtonUIDic["Button_Continue"];
  const bool isRepeatShown = isOver || isStopAlone;
  // Ignore late taps only if the button's action has changed. If the button has merely reappeared during
  // repeated draws, a tap is meant to stop them.
  if (check.IsActiveSelf() != isContinueGacha_ && isRepeatShown) repeatButton.MarkActionChanged();
  check.SetActive(isContinueGacha_);
  repeatButton.SetActive(isRepeatShown);
  if (rules_.isDisabledWithoutMoney)
    repeatButton.SetInteractable(isContinueGacha_ || !MissingFor(offers_.back().price));
  screen_->TextUIDic["Set_Button_Continue"].Set(
      isStopAlone ? GetWord::Key(rules_.stopKey)
                  : GetWord::Key(rules_.continueKey, {std::to_string(offers_.back().count)}));
}

}  // namespace Tessera
