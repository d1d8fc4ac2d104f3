// Makes the sound effects, or only the named ones.
//   larkspire_effects SOUNDFONT FOLDER [KEY...]
// KEY.ogg is the effect, KEY.2.ogg, KEY.3.ogg and so on are further takes of it. The list of what was made,
// with length, loudness and highest level, goes to effects.txt when it is complete.
#include <atomic>
#include <cstdio>
#include <exception>
#include <filesystem>
#include <fstream>
#include <set>
#include <thread>

#include "sound/effects/recipe.h"
#include "sound/studio/loudness.h"
#include "sound/studio/ogg_file.h"

namespace {

using namespace Tessera::Sounds;

struct Take {
  const Effect* effect;
  int number;  // from 0
  std::string report;
  std::string fault;
};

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

std::vector<Take> TakesOf(const std::vector<Effect>& effects, const std::set<std::string>& wanted) {
  std::vector<Take> takes;
  for (const Effect& effect : effects)
    for (int number = 0; number < effect.takes; ++number)
      if (wanted.empty() || wanted.contains(effect.key)) takes.push_back({&effect, number});
  return takes;
}

void MakeAll(std::vector<Take>& takes, const std::filesystem::path& folder, const Sampler& sampler) {
  std::atomic<size_t> next = 0;
  const auto work = [&] {
    for (size_t i = next++; i < takes.size(); i = next++) {
      try {
        takes[i].report = Make(*takes[i].effect, takes[i].number, folder, sampler);
      } catch (const std::exception& problem) {
        takes[i].fault = takes[i].effect->key + ": " + problem.what();
      }
    }
  };
  std::vector<std::jthread> workers;
  for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i) workers.emplace_back(work);
}

}  // namespace

int main(int count, char** words) {
  if (count < 3) {
    std::fprintf(stderr, "usage: larkspire_effects SOUNDFONT FOLDER [KEY...]\n");
    return 2;
  }
  std::vector<Effect> effects;
  for (const auto& family : {InterfaceEffects(), BattleEffects(), SkillEffects()})
    effects.insert(effects.end(), family.begin(), family.end());
  const std::filesystem::path folder = words[2];
  const std::set<std::string> wanted(words + 3, words + count);
  std::vector<Take> takes = TakesOf(effects, wanted);
  MakeAll(takes, folder, Sampler(words[1]));

  std::string report;
  bool isWhole = !takes.empty();
  for (const Take& take : takes) {
    report += take.report + "\n";
    if (take.fault.empty()) continue;
    std::fprintf(stderr, "%s\n", take.fault.c_str());
    isWhole = false;
  }
  if (!wanted.empty()) std::printf("%s", report.c_str());
  if (isWhole && wanted.empty()) std::ofstream(folder / "effects.txt") << report;
  return isWhole ? 0 : 1;
}
