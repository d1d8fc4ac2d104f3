#include "sound/studio/sampler.h"

#include <fluidsynth.h>

#include <memory>
#include <stdexcept>

namespace Tessera::Sounds {

namespace {

using Settings = std::unique_ptr<fluid_settings_t, void (*)(fluid_settings_t*)>;
using Synth = std::unique_ptr<fluid_synth_t, void (*)(fluid_synth_t*)>;

struct Event {
  size_t frame;
  int rank;  // order at the same moment: 0 controllers, 1 released keys, 2 struck keys
  int first, second;
};

std::vector<Event> ToEvents(const std::vector<SampledNote>& notes, const std::vector<Control>& controls) {
  std::vector<Event> events;
  for (const SampledNote& note : notes) {
    events.push_back({ToFrames(note.start), 2, note.pitch, std::clamp(note.velocity, 1, 127)});
    events.push_back({ToFrames(note.start + note.length), 1, note.pitch, 0});
  }
  for (const Control& control : controls)
    events.push_back({ToFrames(control.start), 0, control.number, std::clamp(control.value, 0, 127)});
  std::stable_sort(events.begin(), events.end(), [](const Event& a, const Event& b) {
    return a.frame != b.frame ? a.frame < b.frame : a.rank < b.rank;
  });
  return events;
}

// Puts the named instrument on a channel and returns that channel. Drum kits use the tenth channel.
int SelectInstrument(fluid_synth_t* synth, int soundFont, const std::string& instrument) {
  constexpr int drumBank = 128, drumChannel = 9;
  fluid_sfont_t* font = fluid_synth_get_sfont_by_id(synth, soundFont);
  fluid_sfont_iteration_start(font);
  while (fluid_preset_t* preset = fluid_sfont_iteration_next(font)) {
    if (instrument != fluid_preset_get_name(preset)) continue;
    const int bank = fluid_preset_get_banknum(preset);
    const int channel = bank == drumBank ? drumChannel : 0;
    fluid_synth_program_select(synth, channel, soundFont, bank, fluid_preset_get_num(preset));
    return channel;
  }
  throw std::runtime_error("the SoundFont has no instrument '" + instrument + "'");
}

}  // namespace

Sampler::Sampler(std::string soundFontPath) : path_(std::move(soundFontPath)) {
  for (int level : {FLUID_WARN, FLUID_INFO}) fluid_set_log_function(level, nullptr, nullptr);
}

Stereo Sampler::Play(const std::string& instrument, const std::vector<SampledNote>& notes, double tail,
                     const std::vector<Control>& controls) const {
  // Use a new synthesiser for each call. Otherwise, notes of earlier calls could still change the sound.
  const Settings settings(new_fluid_settings(), delete_fluid_settings);
  fluid_settings_setnum(settings.get(), "synth.sample-rate", kSampleRate);
  fluid_settings_setnum(settings.get(), "synth.gain", 0.6);
  fluid_settings_setint(settings.get(), "synth.reverb.active", 0);
  fluid_settings_setint(settings.get(), "synth.chorus.active", 0);
  fluid_settings_setint(settings.get(), "synth.dynamic-sample-loading",
                        1);  // reads only the instrument in use
  const Synth synth(new_fluid_synth(settings.get()), delete_fluid_synth);
  const int soundFont = fluid_synth_sfload(synth.get(), path_.c_str(), 0);
  if (soundFont < 0) throw std::runtime_error("cannot read the SoundFont " + path_);
  fluid_synth_set_interp_method(synth.get(), -1, FLUID_INTERP_7THORDER);
  const int channel = SelectInstrument(synth.get(), soundFont, instrument);

  double end = 0.0;
  for (const SampledNote& note : notes) end = std::max(end, note.start + note.length);
  Stereo out(ToFrames(end + tail));
  size_t done = 0;
  const auto playUntil = [&](size_t frame) {
    frame = std::min(frame, out.Size());
    if (frame <= done) return;
    fluid_synth_write_float(synth.get(), int(frame - done), out.left.data(), int(done), 1, out.right.data(),
                            int(done), 1);
    done = frame;
  };
  for (const Event& event : ToEvents(notes, controls)) {
    playUntil(event.frame);
    if (event.rank == 0) fluid_synth_cc(synth.get(), channel, event.first, event.second);
    if (event.rank == 1) fluid_synth_noteoff(synth.get(), channel, event.first);
    if (event.rank == 2) fluid_synth_noteon(synth.get(), channel, event.first, event.second);
  }
  playUntil(out.Size());
  return out;
}

double Sampler::SpeakingDelay(const std::string& instrument, int pitch, int velocity) const {
  constexpr int breath = 2;
  const Stereo note = Play(instrument, {{.start = 0, .length = 0.6, .pitch = pitch, .velocity = velocity}},
                           0.0, {{.start = 0, .number = breath, .value = velocity}});
  constexpr size_t step = kSampleRate / 200;
  std::vector<double> levels;
  for (size_t i = 0; i + step <= note.Size(); i += step) {
    double energy = 0.0;
    for (size_t k = i; k < i + step; ++k)
      energy += note.left[k] * note.left[k] + note.right[k] * note.right[k];
    levels.push_back(std::sqrt(energy));
  }
  const double loud = 0.35 * *std::max_element(levels.begin(), levels.end());
  const auto speaks = std::find_if(levels.begin(), levels.end(), [&](double level) { return level >= loud; });
  return double(speaks - levels.begin()) * step / kSampleRate;
}

}  // namespace Tessera::Sounds
