#pragma once

#include <string_view>

namespace Tessera {

// The page whose address stands in the texts. Who has no browser is told.
void OpenWebPage(std::string_view addressKey);

}  // namespace Tessera
