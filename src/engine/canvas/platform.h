// Access to the operating system. Without a window, OpenWebAddress and QuitProgram do nothing.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

// Returns the English name of the system's language, such as "Korean" or "French"; for Chinese
// "ChineseSimplified" or "ChineseTraditional".
std::string SystemLanguage();
// Chooses the typefaces for one of the game's languages.
void UseLanguage(std::string_view language);
// Opens an http, https or mailto address in the player's browser or mail program. Also opens "terms.html",
// which ships with the game.
bool OpenWebAddress(std::string_view address);
// Ends the program after the current frame.
void QuitProgram();

}  // namespace Tessera
