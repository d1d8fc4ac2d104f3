// Fills the labels that are named after the key of their text: "Set_Lang_Default_Notice" shows
// "Lang_Default_Notice".
#pragma once

#include "core/text/get_word.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

inline void SetKeyTexts(UIBase& screen) {
  constexpr std::string_view kLabel = "Set_";
  for (const auto& [name, text] : screen.TextUIDic.All())
    if (name.starts_with("Set_Lang_") && text) text.Get()->Set(GetWord::Key(name.substr(kLabel.size())));
}

}  // namespace Tessera
