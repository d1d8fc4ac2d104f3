// The screens of buffs.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class BuffInventoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "BuffInventoryUI";
};
class BuffMiniInventoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "BuffMiniInventoryUI";
};
class BuffHiddenUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "BuffHiddenUI";
};

}  // namespace Tessera
