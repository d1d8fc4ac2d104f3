// Where the tests find what they read.
#pragma once

#include <string>

namespace Tessera {

extern const std::string kSourceFolder;  // of the project
extern const std::string
    kContentFolder;  // tables and texts of the tests' own build, beside pictures and sounds

}  // namespace Tessera
