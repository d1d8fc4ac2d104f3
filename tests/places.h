// The folders from which the tests read.
#pragma once

#include <string>

namespace Tessera {

extern const std::string kSourceFolder;  // the project's root
// Tables and texts of the tests' own build, with the game's pictures, fonts and sounds.
extern const std::string kContentFolder;

}  // namespace Tessera
