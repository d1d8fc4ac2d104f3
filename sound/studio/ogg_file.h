#pragma once

#include <string>

#include "sound/studio/audio.h"

namespace Tessera::Sounds {

// Writes a stereo Ogg Vorbis file. `quality` runs from 0 to 1.
// The same sound gives the same bytes every time. Throws std::runtime_error when the file cannot be written.
void WriteOgg(const std::string& path, const Stereo& sound, double quality);

}  // namespace Tessera::Sounds
