// Expands the formulas and series of a table. content/tables/README.md explains how they are written.
#pragma once

#include <map>
#include <string>

#include "source.h"

namespace Tessera::Content {

using Tables = std::map<std::string, Source, std::less<>>;

// `tables`: the tables whose rows a series can go through.
Source Expand(const Source& source, const Tables& tables = {});

}  // namespace Tessera::Content
