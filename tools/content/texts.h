// The game's texts: for each key a list of six, or one text that is the same in all languages.
#pragma once

#include "source.h"

namespace Tessera::Content {

// The row of the language table for a key's six texts. Refuses empty texts and placeholders that differ.
Source LanguageRow(const std::string& key, const Source& texts);

}  // namespace Tessera::Content
