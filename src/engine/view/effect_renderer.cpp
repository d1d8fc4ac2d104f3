#include "engine/view/effect_renderer.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <optional>

#include "engine/json.h"
#include "engine/object_pool.h"
#include "engine/resources.h"

namespace Tessera {

namespace {

// A layer as it is written; see content/motion/README.md.
struct WrittenLayer : EffectLayer {
  struct End {
    std::optional<double> x, y, scale, wide, turn;
    RECORD_FIELDS(x, y, scale, wide, turn)
  };
  std::string picture;
  End to;
  bool repeat = false, additive = false, behind = false;
  RECORD_FIELDS(picture, frames, start, seconds, at, from, to, ease, arc, alpha, fadeIn, fadeOut, count,
                around, spread, repeat, additive, behind)
};

EffectLayer LayerOf(const WrittenLayer& written) {
  EffectLayer layer = written;
  if (layer.frames.empty()) layer.frames = {written.picture};
  layer.seconds = std::max(layer.seconds, .01);
  const auto& [from, to] = std::tie(written.from, written.to);
  layer.to = {to.x.value_or(from.x), to.y.value_or(from.y), to.scale.value_or(from.scale),
              to.wide.value_or(from.wide), to.turn.value_or(from.turn)};
  layer.isRepeated = written.repeat;
  layer.isLight = written.additive;
  layer.isBehind = written.behind;
  return layer;
}

using Effects = std::map<std::string, Effect, std::less<>>;

const Effects& AllEffects() {
  static Effects effects;
  if (!effects.empty()) return effects;
  OrderedMap<std::string, std::vector<WrittenLayer>> written;
  GameResources().Read("motion/effects.json", written);
  for (const auto& [name, layers] : written) {
    Effect& effect = effects[name];
    for (const WrittenLayer& layer : layers) {
      effect.layers.push_back(LayerOf(layer));
      effect.seconds = std::max(effect.seconds, layer.start + std::abs(layer.spread.start) + layer.seconds);
      effect.isEndless |= layer.repeat;
    }
  }
  return effects;
}

// A steady number from -1 to 1 for one property of one copy.
double Differing(unsigned seed, int layer, int copy, int property) {
  unsigned mixed =
      seed * 2654435761u + unsigned(layer) * 40503u + unsigned(copy) * 9176u + unsigned(property);
  mixed ^= mixed >> 15;
  mixed *= 2246822519u;
  mixed ^= mixed >> 13;
  mixed *= 3266489917u;
  mixed ^= mixed >> 16;
  return mixed / 2147483648. - 1;
}

}  // namespace

const Effect* Effect::Find(std::string_view name) {
  const Effects& effects = AllEffects();
  const auto found = effects.find(name);
  return found == effects.end() ? nullptr : &found->second;
}

void EffectRenderer::AddTemplates() {
  for (const auto& [name, effect] : AllEffects())
    GamePools().AddTemplate(name, [name = name](SceneObject& object) { object.Add<EffectRenderer>(name); });
}

void EffectRenderer::SetEffect(std::string_view effect) {
  effect_ = effect.empty() ? nullptr : Effect::Find(effect);
  frames_.clear();
  if (!effect_) return;
  for (const EffectLayer& layer : effect_->layers) {
    std::vector<const Picture*>& frames = frames_.emplace_back();
    for (const std::string& name : layer.frames) frames.push_back(GamePictures().Find(name));
  }
  Play();
}

void EffectRenderer::Play() {
  static unsigned played = 0;
  time_ = 0;
  seed_ = ++played;
  isPlaying_ = effect_ != nullptr;
}

void EffectRenderer::OnUpdate(double seconds) {
  if (!isPlaying_) return;
  time_ += seconds;
  if (!effect_->isEndless && time_ >= effect_->seconds) isPlaying_ = false;
}

void EffectRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  if (!isPlaying_) return;
  for (size_t i = 0; i < effect_->layers.size(); ++i) DrawLayer(effect_->layers[i], int(i), place, tint, out);
}

void EffectRenderer::DrawLayer(const EffectLayer& layer, int number, const Affine& place, Colour tint,
                               SpriteList& out) const {
  const auto& [from, to, spread] = std::tie(layer.from, layer.to, layer.spread);
  for (int copy = 0; copy < layer.count; ++copy) {
    const auto r = [&](int property) { return Differing(seed_, number, copy, property); };
    double share = (time_ - layer.start - spread.start * std::abs(r(0))) / layer.seconds;
    if (layer.isRepeated && share > 0) share -= std::floor(share);
    if (share < 0 || share >= 1) continue;

    const double done = Eased(layer.ease, share);
    const auto between = [&](double a, double b) { return a + (b - a) * done; };
    const double around = copy * layer.around / std::max(layer.count, 1);
    const double further = 1 + spread.way * r(1), larger = 1 + spread.scale * r(2);
    const Vec2 way = Affine::Turn(around)(Vec2{between(from.x, to.x), between(from.y, to.y)} * further);
    const double lift = layer.arc * 4 * share * (1 - share);
    const double scale = between(from.scale, to.scale) * larger;
    const double turn = between(from.turn, to.turn) + spread.turn * r(3) + around;
    double opacity = layer.alpha;
    if (layer.fadeIn > 0) opacity *= std::min(1., share / layer.fadeIn);
    if (layer.fadeOut > 0) opacity *= std::min(1., (1 - share) / layer.fadeOut);

    const std::vector<const Picture*>& frames = frames_[size_t(number)];
    const Picture* picture = frames[std::min(size_t(share * double(frames.size())), frames.size() - 1)];
    if (!picture) continue;
    const Vec2 at = Vec2{layer.at.x + spread.x * r(4), layer.at.y + spread.y * r(5) - lift} + way;
    Colour colour = tint;
    colour.alpha *= float(opacity);
    (layer.isBehind ? out.ground : out.standing)
        .push_back({picture,
                    place * Affine::Shift(at) * Affine::Turn(turn) *
                        Affine::Stretch({scale * between(from.wide, to.wide), scale}),
                    colour, 0, layer.isLight});
  }
}

}  // namespace Tessera
