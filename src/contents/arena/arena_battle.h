// What one sees of a duel in the arena.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ArenaBattleUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ArenaBattleUI";
};

}  // namespace Tessera
