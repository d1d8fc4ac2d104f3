// The screens of other players.
#pragma once

#include "core/screens/plain_screen.h"
#include "social/chat/chat_screen.h"
#include "social/ranking/ranking_screen.h"

namespace Tessera {

class HelperPopupUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "HelperPopupUI";
};

}  // namespace Tessera
