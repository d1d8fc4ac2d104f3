#include "sound/effects/recipe.h"

#include "sound/studio/harmony.h"

namespace Tessera::Sounds {

namespace {

double HighestLevel(const Mono& sound) {
  double highest = 1e-9;
  for (float sample : sound) highest = std::max(highest, double(std::abs(sample)));
  return highest;
}

int PitchOf(const std::string& name) {
  size_t position = 0;
  const int pitch = ReadNoteName(name, position);
  return pitch + 12 * (name[position] - '0' + 1);
}

}  // namespace

Canvas& Canvas::Put(double at, Mono layer, double decibels, double pan) {
  const double angle = (pan + 1.0) * std::numbers::pi / 4.0;
  Stereo seated(layer.size());
  for (size_t i = 0; i < layer.size(); ++i) {
    seated.left[i] = layer[i] * float(std::cos(angle));
    seated.right[i] = layer[i] * float(std::sin(angle));
  }
  sound_.Mix(seated, ToFrames(at), std::numbers::sqrt2 * DecibelsToGain(decibels) / HighestLevel(layer));
  return *this;
}

Canvas& Canvas::Put(double at, Stereo layer, double decibels) {
  const double highest = std::max(HighestLevel(layer.left), HighestLevel(layer.right));
  sound_.Mix(layer, ToFrames(at), DecibelsToGain(decibels) / highest);
  return *this;
}

Canvas& Canvas::In(const Room& room, double decibels) {
  sound_.Mix(EchoOf(sound_, room), 0, DecibelsToGain(decibels));
  return *this;
}

double Note(const std::string& name) {
  return PitchToHertz(PitchOf(name));
}

const char* Climbing(const Kit& kit, const std::vector<const char*>& notes) {
  return notes[size_t(kit.take) % notes.size()];
}

std::vector<ChimeNote> Rising(const std::vector<const char*>& names, double step) {
  std::vector<ChimeNote> notes;
  for (size_t i = 0; i < names.size(); ++i) {
    const double share = double(i) / double(names.size());
    notes.push_back({double(i) * step, names[i], int(78 + 34 * share)});
  }
  return notes;
}

Stereo Chime(Kit& kit, const std::string& instrument, const std::vector<ChimeNote>& notes, double length) {
  std::vector<SampledNote> played;
  for (const ChimeNote& written : notes)
    played.push_back({.start = written.at,
                      .length = length,
                      .pitch = PitchOf(written.name),
                      .velocity = written.velocity});
  return kit.sampler.Play(instrument, played);
}

Stereo Sparkle(Kit& kit, double seconds, int count) {
  static const std::vector<std::string> notes{"D7", "E7", "F#7", "A7", "B7", "D8", "E8"};
  Canvas canvas;
  for (int i = 0; i < count; ++i) {
    const double share = (i + kit.dice.Between(0, 0.8)) / count;
    const auto choice = size_t(kit.dice.Between(0, double(notes.size())));
    const double softer = kit.dice.Between(0, 5), pan = kit.dice.Between(-0.8, 0.8);
    canvas.Put(share * seconds, Struck(0.35, kGlassCup, Note(notes[choice]), 0.35, kit.dice),
               -16.0 * share - softer, pan);
  }
  return canvas.Sound();
}

Mono Swing(Kit& kit, double seconds, double hertz) {
  const Curve path = Line({{0, 0.35 * hertz}, {0.4 * seconds, hertz}, {seconds, 0.45 * hertz}});
  return Whoosh(seconds, path, 1.6, Pass(0.38 * seconds, seconds), kit.dice);
}

Mono Clang(Kit& kit, double hertz, double size) {
  Mono ring = Struck(0.9 * size + 0.1, kSteelBlade, hertz, size, kit.dice);
  const Mono edge = Filtered(Noise(0.03, Strike(0.0003, 0.025), kit.dice), Filter::HighPass, Constant(3500));
  for (size_t i = 0; i < edge.size(); ++i) ring[i] += 2.5f * edge[i];
  return ring;
}

Mono Puff(Kit& kit, double seconds, double hertz) {
  Mono air = Noise(seconds, Strike(0.004, seconds), kit.dice);
  return Filtered(std::move(air), Filter::LowPass, Glide(hertz, 0.12 * hertz, 0.8 * seconds), 0.9);
}

}  // namespace Tessera::Sounds
