#include "sound/studio/synth.h"

namespace Tessera::Sounds {

namespace {

constexpr double kTau = 2.0 * std::numbers::pi;

// Returns the correction that rounds the jump of a saw or square wave, so that it aliases less.
double Corner(double phase, double step) {
  if (phase < step) {
    const double t = phase / step;
    return t + t - t * t - 1.0;
  }
  if (phase > 1.0 - step) {
    const double t = (phase - 1.0) / step;
    return t * t + t + t + 1.0;
  }
  return 0.0;
}

double WaveValue(Wave wave, double phase, double step) {
  switch (wave) {
    case Wave::Sine:
      return std::sin(kTau * phase);
    case Wave::Triangle:
      return 1.0 - 4.0 * std::abs(phase - 0.5);
    case Wave::Saw:
      return 2.0 * phase - 1.0 - Corner(phase, step);
    case Wave::Square: {
      const double half = phase < 0.5 ? phase + 0.5 : phase - 0.5;
      return (phase < 0.5 ? 1.0 : -1.0) + Corner(phase, step) - Corner(half, step);
    }
  }
  return 0.0;
}

}  // namespace

Curve Constant(double value) {
  return [value](double) { return value; };
}

Curve Line(std::initializer_list<std::pair<double, double>> points) {
  return [points = std::vector(points)](double t) {
    if (t <= points.front().first) return points.front().second;
    for (size_t i = 1; i < points.size(); ++i) {
      const auto& [fromTime, from] = points[i - 1];
      const auto& [toTime, to] = points[i];
      if (t < toTime) return from + (to - from) * (t - fromTime) / (toTime - fromTime);
    }
    return points.back().second;
  };
}

Curve Glide(double from, double to, double seconds) {
  return [=](double t) { return from * std::pow(to / from, std::clamp(t / seconds, 0.0, 1.0)); };
}

Curve Strike(double attack, double decay) {
  return [=](double t) {
    if (t < attack) return t / attack;
    return std::exp2(-10.0 * (t - attack) / decay);
  };
}

Curve Pass(double peak, double end) {
  return [=](double t) {
    if (t >= end) return 0.0;
    const double part = t < peak ? t / peak : (end - t) / (end - peak);
    return part * part * (3.0 - 2.0 * part);
  };
}

Curve operator*(Curve a, Curve b) {
  return [a = std::move(a), b = std::move(b)](double t) { return a(t) * b(t); };
}

Curve operator*(Curve a, double factor) {
  return [a = std::move(a), factor](double t) { return a(t) * factor; };
}

Curve Waver(Curve base, double hertz, double depth) {
  return
      [=, base = std::move(base)](double t) { return base(t) * (1.0 + depth * std::sin(kTau * hertz * t)); };
}

Mono Tone(double seconds, Wave wave, const Curve& hertz, const Curve& level) {
  Mono out(ToFrames(seconds));
  double phase = 0.0;
  for (size_t i = 0; i < out.size(); ++i) {
    const double t = ToSeconds(i);
    const double step = hertz(t) / kSampleRate;
    out[i] = float(level(t) * WaveValue(wave, phase, step));
    phase += step;
    phase -= std::floor(phase);
  }
  return out;
}

Mono FrequencyModulated(double seconds, const Curve& hertz, double ratio, const Curve& index,
                        const Curve& level) {
  Mono out(ToFrames(seconds));
  double carrier = 0.0, modulator = 0.0;
  for (size_t i = 0; i < out.size(); ++i) {
    const double t = ToSeconds(i);
    const double step = hertz(t) / kSampleRate;
    out[i] = float(level(t) * std::sin(kTau * carrier + index(t) * std::sin(kTau * modulator)));
    carrier += step;
    modulator += step * ratio;
  }
  return out;
}

Mono Noise(double seconds, const Curve& level, Dice& dice) {
  Mono out(ToFrames(seconds));
  for (size_t i = 0; i < out.size(); ++i) out[i] = float(level(ToSeconds(i)) * dice.Between(-1, 1));
  return out;
}

Mono Crackle(double seconds, const Curve& perSecond, const Curve& level, Dice& dice) {
  Mono out(ToFrames(seconds));
  for (size_t i = 0; i < out.size(); ++i) {
    const double t = ToSeconds(i);
    if (dice.Between(0, 1) < perSecond(t) / kSampleRate)
      out[i] = float(level(t) * dice.Between(0.3, 1) * (dice.Between(0, 1) < 0.5 ? -1 : 1));
  }
  return out;
}

Mono Pluck(double seconds, double hertz, double decay, double softness, Dice& dice) {
  const double period = kSampleRate / hertz;
  const auto whole = size_t(period - 0.5);
  const double rest = period - 0.5 - double(whole);
  const double loss = std::pow(10.0, -3.0 * period / kSampleRate / decay);

  Mono string(whole + 2);
  double previous = 0.0;
  for (float& sample : string) {
    previous += (1.0 - 0.92 * softness) * (dice.Between(-1, 1) - previous);
    sample = float(previous);
  }

  Mono out(ToFrames(seconds));
  size_t head = 0;
  const size_t length = string.size();
  double last = 0.0;
  for (float& sample : out) {
    const double now = string[(head + length - whole) % length];
    const double before = string[(head + length - whole - 1) % length];
    const double delayed = now + rest * (before - now);
    const double next = loss * 0.5 * (delayed + last);
    last = delayed;
    string[head] = float(next);
    head = (head + 1) % length;
    sample = float(next);
  }
  return out;
}

// {ratio, level, decay} of each resonance. Some ratios are those of real bodies: 1, 2.76, 5.40 and 8.93
// belong to a metal bar.
const Body kSteelBlade{{1, 0.7, 0.50},    {1.51, 0.5, 0.42}, {2.76, 1.0, 0.36}, {4.07, 0.6, 0.26},
                       {5.40, 0.8, 0.20}, {7.21, 0.5, 0.14}, {8.93, 0.6, 0.10}, {11.4, 0.4, 0.07}};
const Body kThinBlade{
    {1, 0.5, 0.30}, {2.32, 0.9, 0.26}, {4.25, 1.0, 0.20}, {6.63, 0.7, 0.13}, {9.38, 0.5, 0.08}};
const Body kShieldPlate{
    {1, 1.0, 0.26}, {1.59, 0.9, 0.22}, {2.14, 0.7, 0.18}, {2.65, 0.6, 0.14}, {3.50, 0.5, 0.10}};
const Body kWoodBlock{{1, 1.0, 0.09}, {2.57, 0.5, 0.05}, {4.95, 0.2, 0.03}};
const Body kGlassCup{{1, 1.0, 0.60}, {2.32, 0.4, 0.40}, {4.25, 0.3, 0.25}, {6.63, 0.15, 0.15}};
const Body kCoinEdge{{1, 1.0, 0.34}, {1.34, 0.6, 0.28}, {2.41, 0.5, 0.18}, {3.27, 0.4, 0.10}};
const Body kSmallBell{{0.5, 0.2, 0.9}, {1, 1.0, 0.80},   {1.19, 0.3, 0.6},
                      {2, 0.5, 0.55},  {2.74, 0.3, 0.3}, {4.1, 0.2, 0.2}};
const Body kStoneSlab{
    {1, 1.0, 0.12}, {1.41, 0.8, 0.10}, {1.93, 0.7, 0.08}, {2.72, 0.5, 0.06}, {3.88, 0.4, 0.04}};

Mono Struck(double seconds, const Body& body, double hertz, double size, Dice& dice) {
  Mono out(ToFrames(seconds));
  for (const Mode& mode : body) {
    const double frequency = hertz * mode.ratio * (1.0 + 0.006 * dice.Nudge());
    if (frequency > 0.45 * kSampleRate) continue;
    const Curve level = Strike(0.0006, 1.6 * mode.decay * size);
    const double start = dice.Between(0, kTau);
    for (size_t i = 0; i < out.size(); ++i) {
      const double t = ToSeconds(i);
      out[i] += float(mode.level * level(t) * std::sin(kTau * frequency * t + start));
    }
  }
  return out;
}

Mono Filtered(Mono input, Filter kind, const Curve& hertz, double focus) {
  double first = 0.0, second = 0.0, frequency = 0.0, g = 0.0;
  const double damping = 1.0 / focus;
  for (size_t i = 0; i < input.size(); ++i) {
    if (const double now = hertz(ToSeconds(i)); now != frequency) {
      frequency = now;
      g = std::tan(std::numbers::pi * std::clamp(now / kSampleRate, 0.0003, 0.48));
    }
    const double high = (input[i] - (damping + g) * first - second) / (1.0 + g * (damping + g));
    const double band = g * high + first;
    const double low = g * band + second;
    first = g * high + band;
    second = g * band + low;
    input[i] = float(kind == Filter::LowPass ? low : kind == Filter::HighPass ? high : damping * band);
  }
  return input;
}

Mono Distorted(Mono input, double amount) {
  const double makeUp = 1.0 / std::tanh(amount);
  for (float& sample : input) sample = float(makeUp * std::tanh(amount * sample));
  return input;
}

Mono Whoosh(double seconds, const Curve& hertz, double focus, const Curve& level, Dice& dice) {
  Mono air = Filtered(Noise(seconds, Constant(1), dice), Filter::BandPass, hertz, focus);
  air = Filtered(std::move(air), Filter::BandPass, hertz, focus * 0.6);
  // A narrower band lets less noise through. The factor keeps the loudness about the same.
  for (size_t i = 0; i < air.size(); ++i) air[i] *= float(2.2 * std::sqrt(focus) * level(ToSeconds(i)));
  return air;
}

Mono Thump(double high, double low, double seconds) {
  const Curve hertz = Glide(high, low, 0.35 * seconds);
  Mono blow = Distorted(Tone(seconds, Wave::Sine, hertz, Strike(0.001, 1.4 * seconds)), 3.0);
  const Mono knuckles = Tone(seconds, Wave::Triangle, hertz * 3.02, Strike(0.0008, 0.45 * seconds));
  for (size_t i = 0; i < blow.size(); ++i) blow[i] = 0.75f * blow[i] + 0.4f * knuckles[i];
  return blow;
}

}  // namespace Tessera::Sounds
