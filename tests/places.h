// The folders from which the tests read.
#pragma once

#include <string>

namespace Tessera {

extern const std::string kSourceFolder;  // the project's root
// The content folder of the tests: tables and texts that are built for them, and the rest from the game.
extern const std::string kContentFolder;

}  // namespace Tessera
