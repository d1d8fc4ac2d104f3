// Where an event's finds are exchanged.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ExchangeUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ExchangeUI";
};

}  // namespace Tessera
