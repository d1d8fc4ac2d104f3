#include "sound/music/performance.h"

#include "sound/studio/loudness.h"
#include "sound/studio/room.h"
#include "sound/studio/synth.h"

namespace Tessera::Sounds {

namespace {

constexpr double kPreRoll = 0.25;  // seconds before the first beat, for grace notes and slow instruments
constexpr double kTail = 4.0;

double BeatToSeconds(const Score& score, double beat) {
  const double whole = std::floor(beat + 1e-6);
  const double part = std::max(0.0, beat - whole);
  // The off-beat eighth moves to the swing point. The times between the eighths shift in proportion.
  const double swung =
      part < 0.5 ? part * 2.0 * score.swing : score.swing + (part - 0.5) * 2.0 * (1.0 - score.swing);
  return (whole + swung) * 60.0 / score.tempo;
}

// Change of velocity by the position in the bar: the first beat is the loudest, off-beats are the softest.
int BeatWeight(const Score& score, double beat) {
  const double inBar = std::fmod(beat + 0.01, score.barLength);
  if (inBar < 0.05) return 6;
  return std::fmod(inBar, 1.0) < 0.05 ? 2 : -3;
}

// Makes long notes swell and then vibrate, as musicians do. The SoundFont's "Expr." instruments follow
// controller 2.
void AddBreath(std::vector<Control>& controls, double start, double length, int velocity) {
  constexpr int breath = 2, vibrato = 1;
  controls.push_back({start, vibrato, 0});
  if (length < 0.45) {
    controls.push_back({start, breath, velocity});
    return;
  }
  constexpr int steps = 12;
  for (int i = 0; i < steps; ++i) {
    const double share = double(i) / steps;
    const double bloom = 0.88 + 0.2 * std::sin(std::numbers::pi * std::min(1.0, 0.1 + 0.9 * share));
    controls.push_back({start + share * length, breath, int(velocity * bloom)});
    if (share > 0.3) controls.push_back({start + share * length, vibrato, int(30 * share)});
  }
}

Stereo PlayPart(const Score& score, const Part& part, const Sampler& sampler) {
  Dice dice(part.name + score.title);
  const Note& sample = part.notes[part.notes.size() / 2];
  const std::string instrument = part.instrument + (part.isBreathing ? " Expr." : "");
  const double early =
      part.isDrums ? 0.0 : std::min(0.12, sampler.SpeakingDelay(instrument, sample.pitch, sample.velocity));

  std::vector<SampledNote> notes;
  std::vector<Control> controls;
  double chordStart = -1.0;
  int chordIndex = 0;
  for (const Note& note : part.notes) {
    const double start = BeatToSeconds(score, note.start);
    const double length = BeatToSeconds(score, note.start + note.length) - start;
    chordIndex = note.start == chordStart ? chordIndex + 1 : 0;
    chordStart = note.start;
    const double played =
        std::max(0.0, kPreRoll + start - early + part.strum * chordIndex + 0.005 * dice.Nudge());
    const double held = length * part.gate + part.ring * 60.0 / score.tempo;
    const int velocity = note.velocity + BeatWeight(score, note.start) + int(std::lround(5 * dice.Nudge()));
    notes.push_back({played, held, note.pitch, velocity});
    if (part.isBreathing && chordIndex == 0) AddBreath(controls, played, length, velocity);
  }
  return sampler.Play(instrument, notes, kTail, controls);
}

// Raises the level above `hertz` by `decibels`.
void Brighten(Mono& sound, double hertz, double decibels) {
  const Mono highs = Filtered(sound, Filter::HighPass, Constant(hertz));
  const auto share = float(DecibelsToGain(decibels) - 1.0);
  for (size_t i = 0; i < highs.size(); ++i) sound[i] += share * highs[i];
}

// Sets a part's tone colour, its loudness in the mix and its position from left to right.
void PlaceInMix(Stereo& sound, const Part& part) {
  for (Mono* side : {&sound.left, &sound.right}) {
    *side = Filtered(std::move(*side), Filter::HighPass, Constant(part.lowCut));
    if (part.bright != 0.0) Brighten(*side, 4000, part.bright);
  }
  const double gain = DecibelsToGain(part.level - 20.0 - PieceLoudness(sound));
  const double angle = (part.pan + 1.0) * std::numbers::pi / 4.0;
  const double left = std::numbers::sqrt2 * std::cos(angle) * gain,
               right = std::numbers::sqrt2 * std::sin(angle) * gain;
  for (float& sample : sound.left) sample *= float(left);
  for (float& sample : sound.right) sample *= float(right);
}

// Folds the sound before the first beat and after the last bar into the loop. The loop starts a moment before
// the first beat: Vorbis blurs a drum that falls on the very first sample of a file.
Stereo Wrapped(const Stereo& sound, size_t length) {
  Stereo loop(length);
  const size_t lead = ToFrames(kPreRoll - 0.02);
  for (size_t i = 0; i < sound.Size(); ++i) {
    const size_t place = (i + length * (lead / length + 1) - lead) % length;
    loop.left[place] += sound.left[i];
    loop.right[place] += sound.right[i];
  }
  return loop;
}

// Brings the upper frequencies of a mix closer to fixed levels relative to the whole, so that all pieces are
// similarly bright.
void Balance(Stereo& mix) {
  struct Band {
    Filter kind;
    double hertz, focus, level;  // `level`: wanted loudness relative to the whole mix, in dB
  };
  constexpr Band bands[]{{Filter::BandPass, 3800, 1.2, -6.0},
                         {Filter::BandPass, 7500, 1.2, -9.0},
                         {Filter::HighPass, 11000, 0.7, -13.0}};
  constexpr double share = 0.7, mostCut = -3.0, mostLift = 7.0;
  for (const Band& band : bands) {
    // `part` is the band with soft edges; its level is changed. `core` has steeper edges, for measuring.
    Stereo part, core;
    for (Mono Stereo::*side : {&Stereo::left, &Stereo::right}) {
      part.*side = Filtered(mix.*side, band.kind, Constant(band.hertz), band.focus);
      core.*side = Filtered(part.*side, band.kind, Constant(band.hertz), band.focus);
    }
    const double level = PieceLoudness(core) - PieceLoudness(mix);
    mix.Mix(part, 0, DecibelsToGain(std::clamp(share * (band.level - level), mostCut, mostLift)) - 1.0);
  }
}

void Master(Stereo& mix, const Score& score) {
  const auto measured = [&] { return score.isLoop ? PieceLoudness(mix) : BurstLoudness(mix); };
  Balance(mix);
  if (score.isLoop) Ride(mix, 0.35);
  mix.Scale(DecibelsToGain(-18.0 - measured()));
  Glue(mix, -19.0, 1.6);
  mix.Scale(DecibelsToGain(score.loudness - measured()));
  Limit(mix, DecibelsToGain(kHighestPeak));
}

}  // namespace

Stereo PerformScore(const Score& score, const Sampler& sampler) {
  Stereo mix, send;
  for (const Part& part : score.parts) {
    if (part.notes.empty()) continue;
    Stereo sound = PlayPart(score, part, sampler);
    PlaceInMix(sound, part);
    mix.Mix(sound);
    send.Mix(sound, 0, part.hall);
  }
  Room room = kHall;
  room.seconds = score.hallSeconds;
  mix.Mix(EchoOf(send, room));

  const size_t length = ToFrames(score.length * 60.0 / score.tempo);
  if (!score.isLoop) {
    mix.Resize(std::min(mix.Size(), length + ToFrames(kPreRoll + 0.7 * score.hallSeconds)));
    Trim(mix);
    Master(mix, score);
    return mix;
  }
  // Repeats the loop a little more than twice, masters the result, and keeps only the second pass, so that
  // the levels at its start and end match.
  const Stereo loop = Wrapped(mix, length);
  Stereo rounds(2 * length + ToFrames(0.1));
  for (size_t i = 0; i < rounds.Size(); ++i) {
    rounds.left[i] = loop.left[i % length];
    rounds.right[i] = loop.right[i % length];
  }
  Master(rounds, score);
  const auto from = long(length);
  Stereo result;
  result.left.assign(rounds.left.begin() + from, rounds.left.begin() + 2 * from);
  result.right.assign(rounds.right.begin() + from, rounds.right.begin() + 2 * from);
  return result;
}

}  // namespace Tessera::Sounds
