#pragma once

#include <string_view>

namespace Tessera {

// Opens the page whose address is the text with this key. Shows a notice if the page can't be opened.
void OpenWebPage(std::string_view addressKey);

}  // namespace Tessera
