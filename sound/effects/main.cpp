// Makes the sound effects, or only the named ones.
//   larkspire_effects SOUNDFONT FOLDER [KEY...]
// KEY.ogg is the effect, KEY.2.ogg, KEY.3.ogg and so on are further takes of it. A complete run without
// errors also writes effects.txt, the list of all takes with length, loudness and highest level.
#include <cstdio>
#include <exception>
#include <filesystem>
#include <fstream>
#include <set>

#include "sound/effects/recipe.h"
#include "sound/studio/loudness.h"
#include "sound/studio/ogg_file.h"

namespace {

using namespace Tessera::Sounds;

// Makes one take, counted from 0, and returns its line for effects.txt.
std::string Make(const Effect& effect, int number, const std::filesystem::path& folder,
                 const Sampler& sampler) {
  constexpr double quality = 0.4;
  const std::string name = effect.key + (number > 0 ? "." + std::to_string(number + 1) : "");
  Kit kit{sampler, Dice(name), number};
  Stereo sound = effect.make(kit);
  for (Mono* side : {&sound.left, &sound.right})
    *side = Filtered(std::move(*side), Filter::HighPass, Constant(45));
  Trim(sound);
  sound.Scale(DecibelsToGain(effect.loudness - BurstLoudness(sound)));
  Limit(sound, DecibelsToGain(kHighestPeak));
  WriteOgg(folder / (name + ".ogg"), sound, quality);
  return Measured(name, sound, BurstLoudness(sound));
}

}  // namespace

int main(int count, char** words) {
  if (count < 3) {
    std::fprintf(stderr, "usage: larkspire_effects SOUNDFONT FOLDER [KEY...]\n");
    return 2;
  }
  std::vector<Effect> effects;
  for (const auto& family : {InterfaceEffects(), GrowthEffects(), LuckEffects(), PlaceEffects(),
                             BattleEffects(), BossEffects(), SkillEffects()})
    effects.insert(effects.end(), family.begin(), family.end());
  const std::filesystem::path folder = words[2];
  const std::set<std::string> wanted(words + 3, words + count);
  const Sampler sampler(words[1]);

  // One at a time: FluidSynth instances share their samples, and may corrupt them when they run in parallel.
  std::string report;
  bool isWhole = true;
  for (const Effect& effect : effects) {
    if (!wanted.empty() && !wanted.contains(effect.key)) continue;
    try {
      for (int number = 0; number < effect.takes; ++number)
        report += Make(effect, number, folder, sampler) + "\n";
    } catch (const std::exception& problem) {
      std::fprintf(stderr, "%s: %s\n", effect.key.c_str(), problem.what());
      isWhole = false;
    }
  }
  if (!wanted.empty()) std::printf("%s", report.c_str());
  isWhole = isWhole && !report.empty();
  if (isWhole && wanted.empty()) std::ofstream(folder / "effects.txt") << report;
  return isWhole ? 0 : 1;
}
