// Shows notices, popups and questions to the player. Functions called Key take the key of a text. The others
// show texts as given, so look them up with GetWord first.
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

// The character who speaks in a popup. Each value names a picture in "Speaker/". Some characters have a
// second value for another mood.
NAMED_ENUM(Speaker, Guide, Guide_Laughing, Orben, Serafin, Serafin_Weeping, Marco, Bardo, Nadir,
           Nadir_Gloating, Brunhild, Rubina, Bix, Karin, Karin_Napping)

// An item shown in a popup: goods, a price, a possible result of a summon. Usually created by `ThingsOf`
// (items/popups/item_look.h).
struct PopupItem {
  std::string icon, ground, stars, amount, name;
};

// The character behind the popup's upper edge, and the items shown below the text.
struct Subject {
  Speaker speaker = Speaker::Guide;
  std::vector<PopupItem> things = {};
  std::vector<PopupItem> more = {};  // a second group of items, in rows of its own
};

// The text of a popup, optionally with a subject:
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

// A notice with one button. The back key closes the notice without running the action.
namespace NoticePopup {
void Open(std::string_view title, const Message& message, Action acceptAction = {},
          std::string_view acceptText = "");
void OpenBig(std::string_view title, const Message& message, Action acceptAction = {},
             std::string_view acceptText = "");
// For errors after which the game can't continue. No other notice or question replaces this one, and the back
// key runs the action.
void OpenFatal(std::string_view title, const Message& message, Action quitAction,
               std::string_view acceptText);
void Close();
}  // namespace NoticePopup

// Explains a screen or the chances of a summon, in a large notice.
namespace Help {
void Key(std::string_view langKey, Speaker speaker = Speaker::Guide);
void Text(const Message& message);
}  // namespace Help

// A question with three outcomes: accepted, refused, or dismissed, for example by the back key or by another
// question.
namespace ChoicePopup {
void Open(std::string_view title, const Message& message, Action acceptAction, std::string_view acceptText,
          Action cancelAction = {}, std::string_view cancelText = "", Action dismissAction = {});
void Close();
}  // namespace ChoicePopup

}  // namespace Alert

}  // namespace Tessera
