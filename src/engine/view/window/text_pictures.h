// Texts as pictures for the world: names and words over units, and speech bubbles.
#pragma once

#include <QFont>
#include <string>

#include "engine/view/picture.h"

namespace Tessera {

// Returns the bold font of all texts in the world.
QFont WorldFont(double size);
// Returns a text as a picture, or nullptr if the text is blank. Its pixels are painted again whenever
// they are needed, so that the many names that appear in a day take hardly any memory.
const Picture* TextPicture(const std::string& text, int size);
// Returns a speech bubble that is large enough for the whole text, but shows only its first `letters`
// characters.
const Picture* SpeechPicture(const std::string& text, int letters);
// Returns the tip that connects the bubble with its speaker. It has its origin at the same point as the
// bubble, and is drawn over the bubble's lower outline.
const Picture* SpeechTip();

}  // namespace Tessera
