// Works out the formulas and series of a table; content/tables/README.md tells how they are written.
#pragma once

#include "source.h"

namespace Tessera::Content {

Source Expand(const Source& source);

}  // namespace Tessera::Content
