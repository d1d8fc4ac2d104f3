// Texts as pictures for the world: names and words over units.
#pragma once

#include <QFont>
#include <string>

#include "engine/view/picture.h"

namespace Tessera {

// The heavy letters of everything that stands in the world.
QFont WorldFont(double size);
// Painted again whenever it is needed, so that the many names met in a day take no memory.
const Picture* TextPicture(const std::string& text, int size);
// The same in a speech bubble. Only the first `letters` are there yet.
const Picture* SpeechPicture(const std::string& text, int letters);
// What joins the bubble with its speaker, at the origin of both pictures. Lies over the bubble's lower line.
const Picture* SpeechTip();

}  // namespace Tessera
