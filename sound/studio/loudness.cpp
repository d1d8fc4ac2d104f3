#include "sound/studio/loudness.h"

#include <array>
#include <cstdio>
#include <deque>

namespace Tessera::Sounds {

namespace {

// One second-order filter section.
struct Section {
  double b0, b1, b2, a1, a2;
  double x1 = 0, x2 = 0, y1 = 0, y2 = 0;

  double operator()(double x) {
    const double y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = y;
    return y;
  }
};

// Energy of each 0.1 s, weighted like human hearing with the filters of BS.1770 for 48 kHz.
std::vector<double> WeightedTenths(const Stereo& sound) {
  const size_t step = kSampleRate / 10;
  std::vector<double> tenths(sound.Size() / step + 1);
  for (const Mono* side : {&sound.left, &sound.right}) {
    Section shelf{1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585};
    Section highPass{1.0, -2.0, 1.0, -1.99004745483398, 0.99007225036621};
    for (size_t i = 0; i < side->size(); ++i) {
      const double heard = highPass(shelf((*side)[i]));
      tenths[i / step] += heard * heard / double(step);
    }
  }
  return tenths;
}

// Energies of all 0.4 s windows, one every 0.1 s; silence is assumed around the sound.
std::vector<double> Windows(const Stereo& sound) {
  std::vector<double> tenths = WeightedTenths(sound);
  tenths.insert(tenths.begin(), 3, 0.0);
  tenths.insert(tenths.end(), 3, 0.0);
  std::vector<double> result;
  for (size_t i = 0; i + 4 <= tenths.size(); ++i)
    result.push_back((tenths[i] + tenths[i + 1] + tenths[i + 2] + tenths[i + 3]) / 4.0);
  return result;
}

double ToLufs(double energy) {
  return energy > 1e-10 ? -0.691 + 10.0 * std::log10(energy) : -100.0;
}

double MeanAbove(const std::vector<double>& energies, double lufs) {
  double sum = 0.0;
  int count = 0;
  for (double energy : energies)
    if (ToLufs(energy) > lufs) {
      sum += energy;
      ++count;
    }
  return count > 0 ? sum / count : 0.0;
}

// For each sample, the highest level of both sides from this sample to just before the next one.
std::vector<float> Peaks(const Stereo& sound) {
  constexpr int reach = 8, phases = 4;
  std::array<std::array<double, 2 * reach>, phases> taps{};
  for (int phase = 1; phase < phases; ++phase)
    for (int k = 0; k < 2 * reach; ++k) {
      const double x = k - reach + 1 - double(phase) / phases;
      const double window = 0.5 + 0.5 * std::cos(std::numbers::pi * x / reach);
      taps[phase][k] = std::sin(std::numbers::pi * x) / (std::numbers::pi * x) * window;
    }

  std::vector<float> result(sound.Size());
  for (const Mono* side : {&sound.left, &sound.right})
    for (size_t i = 0; i < side->size(); ++i) {
      double highest = std::abs((*side)[i]);
      if (i >= reach && i + reach < side->size())
        for (int phase = 1; phase < phases; ++phase) {
          double value = 0.0;
          for (int k = 0; k < 2 * reach; ++k) value += taps[phase][k] * (*side)[i + k - reach + 1];
          highest = std::max(highest, std::abs(value));
        }
      result[i] = std::max(result[i], float(highest));
    }
  return result;
}

}  // namespace

double PieceLoudness(const Stereo& sound) {
  const std::vector<double> energies = Windows(sound);
  return ToLufs(MeanAbove(energies, ToLufs(MeanAbove(energies, -70.0)) - 10.0));
}

double BurstLoudness(const Stereo& sound) {
  const std::vector<double> energies = Windows(sound);
  return energies.empty() ? -100.0 : ToLufs(*std::max_element(energies.begin(), energies.end()));
}

double TruePeak(const Stereo& sound) {
  const std::vector<float> levels = Peaks(sound);
  return levels.empty() ? 0.0 : *std::max_element(levels.begin(), levels.end());
}

void Limit(Stereo& sound, double ceiling) {
  const std::vector<float> levels = Peaks(sound);
  const size_t reach = ToFrames(0.0025);

  // Takes the lowest gain needed anywhere within `reach`, then averages it over the same span. So the gain
  // changes smoothly, and has fallen far enough when the peak comes.
  std::vector<double> lowest(levels.size() + 2 * reach, 1.0);
  std::deque<size_t> falling;
  const auto needed = [&](size_t i) { return levels[i] > ceiling ? ceiling / levels[i] : 1.0; };
  for (size_t i = 0; i < lowest.size(); ++i) {
    if (i < levels.size()) {
      while (!falling.empty() && needed(falling.back()) >= needed(i)) falling.pop_back();
      falling.push_back(i);
    }
    while (!falling.empty() && falling.front() + 2 * reach < i) falling.pop_front();
    if (!falling.empty()) lowest[i] = needed(falling.front());
  }
  double sum = 0.0;
  for (size_t i = 0; i < 2 * reach && i < lowest.size(); ++i) sum += lowest[i];
  for (size_t i = 0; i < levels.size(); ++i) {
    const auto gain = float(std::min(1.0, sum / double(2 * reach)));
    sound.left[i] *= gain;
    sound.right[i] *= gain;
    if (i + 2 * reach < lowest.size()) sum += lowest[i + 2 * reach] - lowest[i];
  }
}

void Ride(Stereo& sound, double share) {
  const std::vector<double> tenths = WeightedTenths(sound);
  const double average = PieceLoudness(sound);
  constexpr size_t reach = 20;
  std::vector<double> moves;
  for (size_t i = 0; i < tenths.size(); ++i) {
    const size_t from = i > reach ? i - reach : 0, to = std::min(tenths.size(), i + reach);
    double energy = 0.0;
    for (size_t k = from; k < to; ++k) energy += tenths[k] / double(to - from);
    moves.push_back(std::clamp(share * (average - ToLufs(energy)), -6.0, 6.0));
  }
  constexpr double step = kSampleRate / 10;
  for (size_t i = 0; i < sound.Size(); ++i) {
    const double place = double(i) / step;
    const auto near = size_t(place);
    const size_t next = std::min(near + 1, moves.size() - 1);
    const double move = moves[near] + (place - double(near)) * (moves[next] - moves[near]);
    const auto gain = float(DecibelsToGain(move));
    sound.left[i] *= gain;
    sound.right[i] *= gain;
  }
}

void Glue(Stereo& sound, double threshold, double ratio) {
  const double rise = 1.0 - std::exp(-1.0 / (0.015 * kSampleRate));
  const double fall = 1.0 - std::exp(-1.0 / (0.180 * kSampleRate));
  double energy = 0.0;
  for (size_t i = 0; i < sound.Size(); ++i) {
    const double now = 0.5 * (sound.left[i] * sound.left[i] + sound.right[i] * sound.right[i]);
    energy += (now > energy ? rise : fall) * (now - energy);
    const double over = 10.0 * std::log10(energy + 1e-12) - threshold;
    if (over <= 0.0) continue;
    const auto gain = float(DecibelsToGain(-over * (1.0 - 1.0 / ratio)));
    sound.left[i] *= gain;
    sound.right[i] *= gain;
  }
}

void Trim(Stereo& sound) {
  const double peak = TruePeak(sound);
  const auto isHeard = [&](size_t i, double floor) {
    return std::max(std::abs(sound.left[i]), std::abs(sound.right[i])) > floor * peak;
  };
  size_t from = 0, to = sound.Size();
  while (from < to && !isHeard(from, 0.01)) ++from;
  while (to > from && !isHeard(to - 1, 0.004)) --to;
  from -= std::min(from, ToFrames(0.001));

  const auto cut = [&](Mono& side) { side = Mono(side.begin() + long(from), side.begin() + long(to)); };
  cut(sound.left);
  cut(sound.right);
  // Fades both ends, so that they don't click. The fade-out takes a quarter of the sound, but at most half a
  // second.
  const size_t fadeIn = std::min(sound.Size(), ToFrames(0.0005));
  const size_t fadeOut = std::min(sound.Size() / 4, ToFrames(0.5));
  const auto fade = [&](size_t i, size_t place, size_t length) {
    const auto gain = float(double(place) / double(length));
    sound.left[i] *= gain;
    sound.right[i] *= gain;
  };
  for (size_t i = 0; i < fadeIn; ++i) fade(i, i, fadeIn);
  for (size_t i = 0; i < fadeOut; ++i) fade(sound.Size() - 1 - i, i, fadeOut);
}

std::string Measured(const std::string& name, const Stereo& sound, double loudness) {
  char line[160];
  std::snprintf(line, sizeof line, "%-32s %7.2f s %6.1f LUFS %6.1f dBTP", name.c_str(),
                ToSeconds(sound.Size()), loudness, GainToDecibels(TruePeak(sound)));
  return line;
}

}  // namespace Tessera::Sounds
