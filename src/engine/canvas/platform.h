// What the game asks of the system around it. Without a window nothing happens.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

// The English name of the language that the system is set to, as in "Korean" or "French"; Chinese is
// "ChineseSimplified" or "ChineseTraditional".
std::string SystemLanguage();
// Chooses the typefaces for one of the game's languages.
void UseLanguage(std::string_view language);
// Opens a page in the player's browser, or a letter to write: an http, https or mailto address, or
// "terms.html", which ships with the game.
bool OpenWebAddress(std::string_view address);
// Ends the program after the current frame.
void QuitProgram();

}  // namespace Tessera
