// Renders one score as a sound file. Prints its loudness and remarks on its melodies.
//   larkspire_music SOUNDFONT FILE.score FILE.ogg
#include <cstdio>
#include <exception>
#include <filesystem>

#include "sound/music/performance.h"
#include "sound/music/proof_reading.h"
#include "sound/studio/loudness.h"
#include "sound/studio/ogg_file.h"

int main(int count, char** words) {
  using namespace Tessera::Sounds;
  if (count != 4) {
    std::fprintf(stderr, "usage: larkspire_music SOUNDFONT FILE.score FILE.ogg\n");
    return 2;
  }
  try {
    constexpr double quality = 0.3;
    const Score score = ReadScore(words[2]);
    const Stereo sound = PerformScore(score, Sampler(words[1]));
    WriteOgg(words[3], sound, quality);
    const double loudness = score.isLoop ? PieceLoudness(sound) : BurstLoudness(sound);
    std::printf("%s\n", Measured(std::filesystem::path(words[3]).stem(), sound, loudness).c_str());
    for (const std::string& remark : ReviewScore(score)) std::printf("    %s\n", remark.c_str());
  } catch (const std::exception& problem) {
    std::fprintf(stderr, "%s\n", problem.what());
    return 1;
  }
}
