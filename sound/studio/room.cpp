#include "sound/studio/room.h"

#include <array>

namespace Tessera::Sounds {

namespace {

constexpr size_t kLineCount = 12;

// One delay line of the echo network. Its length wavers slowly, so that no note rings like metal.
class EchoLine {
 public:
  EchoLine(double frames, double turn) : buffer_(size_t(frames) + 64), frames_(frames), turn_(turn) {}

  double Read() {
    turn_ += 0.7 / kSampleRate;
    turn_ -= std::floor(turn_);
    const double back = frames_ + 9.0 * std::sin(2.0 * std::numbers::pi * turn_);
    const auto whole = size_t(back);
    const double rest = back - double(whole);
    const size_t length = buffer_.size();
    const double near = buffer_[(head_ + length - whole) % length];
    const double far = buffer_[(head_ + length - whole - 1) % length];
    return near + rest * (far - near);
  }

  void Write(double value) {
    buffer_[head_] = value;
    head_ = (head_ + 1) % buffer_.size();
  }

  double Frames() const { return frames_; }

 private:
  std::vector<double> buffer_;
  double frames_, turn_;
  size_t head_ = 0;
};

// One step of a one-pole filter. The caller keeps the state.
double LowPass(double& state, double input, double hertz) {
  state += (1.0 - std::exp(-2.0 * std::numbers::pi * hertz / kSampleRate)) * (input - state);
  return state;
}

}  // namespace

Stereo EchoOf(const Stereo& dry, const Room& room) {
  constexpr std::array<double, kLineCount> lengths{0.0297, 0.0331, 0.0371, 0.0411, 0.0437, 0.0479,
                                                   0.0521, 0.0571, 0.0617, 0.0673, 0.0719, 0.0787};
  std::vector<EchoLine> lines;
  std::array<double, kLineCount> loss{}, damping{};
  for (size_t k = 0; k < kLineCount; ++k) {
    lines.emplace_back(lengths[k] * room.size * kSampleRate, double(k) / kLineCount);
    loss[k] = std::pow(10.0, -3.0 * lines[k].Frames() / kSampleRate / room.seconds);
  }

  const size_t lead = ToFrames(room.delay);
  Stereo wet(dry.Size() + lead + ToFrames(1.1 * room.seconds));
  double leftLow = 0.0, rightLow = 0.0;
  for (size_t i = lead; i < wet.Size(); ++i) {
    const size_t source = i - lead;
    double left = source < dry.Size() ? dry.left[source] : 0.0;
    double right = source < dry.Size() ? dry.right[source] : 0.0;
    left -= LowPass(leftLow, left, room.lowCut);
    right -= LowPass(rightLow, right, room.lowCut);

    std::array<double, kLineCount> heard{};
    double sum = 0.0;
    for (size_t k = 0; k < kLineCount; ++k) {
      heard[k] = loss[k] * LowPass(damping[k], lines[k].Read(), room.highCut);
      sum += heard[k];
    }
    for (size_t k = 0; k < kLineCount; ++k) {
      const double sign = k % 4 < 2 ? 1.0 : -1.0;
      lines[k].Write(heard[k] - 2.0 / kLineCount * sum + sign * (k % 2 == 0 ? left : right));
    }
    for (size_t k = 0; k < kLineCount; ++k) {
      const double sign = k % 3 == 0 ? -0.35 : 0.35;
      (k % 2 == 0 ? wet.left : wet.right)[i] += float(sign * heard[k]);
    }
  }
  return wet;
}

}  // namespace Tessera::Sounds
