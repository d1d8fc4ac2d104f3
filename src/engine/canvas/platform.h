// What the game asks of the system around it. Without a window nothing happens.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

// The language that the system is set to: "Korean", "English", "Japanese", "ChineseSimplified",
// "ChineseTraditional" or "Spanish"; anything else is English.
std::string SystemLanguage();
// Chooses the typefaces for a language of that list.
void UseLanguage(std::string_view language);
// Opens a page in the player's browser; only https addresses are followed.
bool OpenWebAddress(std::string_view address);
// Ends the program after the current frame.
void QuitProgram();

}  // namespace Tessera
