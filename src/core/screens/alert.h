// The one way to tell the player something. All texts are shown as given; look them up with GetWord first.
//
//   Alert::FlowNotice::Key("Lang_Default_UI_Not_Enough_Goods");
//   Alert::ChoicePopup::Open(title, description, [] { Buy(); }, acceptText);
//
// To ask within a routine and wait for the answer, use AskPlayer (retry_dialogue.h).
#pragma once

#include <concepts>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/action.h"
#include "engine/enum_names.h"

namespace Tessera {

// Who explains and asks: the pictures "Speaker/", some with another mood.
NAMED_ENUM(Speaker, Guide, Guide_Laughing, Orben, Serafin, Serafin_Weeping, Marco, Bardo, Nadir,
           Nadir_Gloating, Brunhild, Rubina, Bix, Karin, Karin_Napping)

// One of the things that a window is about: goods, a price, what a draw may bring. `ThingsOf`
// (items/popups/item_look.h) makes them.
struct ShownThing {
  std::string icon, ground, stars, amount, name;
};

// Who looks over the window's upper edge, and what lies below its words.
struct Subject {
  Speaker speaker = Speaker::Guide;
  std::vector<ShownThing> things = {};
  std::vector<ShownThing> more = {};  // another kind, in lines of its own
};

// What a window says. Words alone are enough; a subject may stand beside them:
//
//   Alert::NoticePopup::Open(title, {text, {Speaker::Bardo, ThingsOf(pieces)}});
struct Message {
  template <std::convertible_to<std::string_view> Words>
  Message(const Words& words, Subject subject = {})
      : words(std::string_view(words)), subject(std::move(subject)) {}

  std::string words;
  Subject subject;
};

namespace Alert {

// A line that fades away by itself.
namespace FlowNotice {
void Key(std::string_view langKey);
void Text(std::string_view text);
}  // namespace FlowNotice

// A text with one button. The back key closes it without running the action.
namespace NoticePopup {
void Open(std::string_view title, const Message& message, Action acceptAction = {},
          std::string_view acceptText = "");
void OpenBig(std::string_view title, const Message& message, Action acceptAction = {},
             std::string_view acceptText = "");
// For notices after which the game can't go on: nothing covers or replaces it, and the back key runs the
// action.
void OpenFatal(std::string_view title, const Message& message, Action quitAction,
               std::string_view acceptText);
void Close();
}  // namespace NoticePopup

// What a screen is about: a large notice behind its button with the question mark.
namespace Help {
void Key(std::string_view langKey, Speaker speaker = Speaker::Guide);
void Text(const Message& message);
}  // namespace Help

// A question with three outcomes: accepted, refused, or dismissed by the back key or by another question.
namespace ChoicePopup {
void Open(std::string_view title, const Message& message, Action acceptAction, std::string_view acceptText,
          Action cancelAction = {}, std::string_view cancelText = "", Action dismissAction = {});
void Close();
}  // namespace ChoicePopup

}  // namespace Alert

}  // namespace Tessera
