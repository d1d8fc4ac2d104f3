// The game's texts: for each key a list of six, or one text that is the same in all languages.
#pragma once

#include "source.h"

namespace Tessera::Content {

// Makes the language table's row from a key's texts. Throws a SourceError if a text is missing or empty, or
// if the placeholders differ between languages.
Source LanguageRow(const std::string& key, const Source& texts);

}  // namespace Tessera::Content
