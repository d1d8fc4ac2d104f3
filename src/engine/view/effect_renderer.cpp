#include "engine/view/effect_renderer.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <map>
#include <numbers>
#include <optional>

#include "engine/json.h"
#include "engine/object_pool.h"
#include "engine/resources.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

constexpr double kVeilFade = .1;  // seconds
constexpr float kQuietOpacity = .55f;

// A layer as stored in the file; see content/motion/README.md.
struct WrittenLayer : EffectLayer {
  struct End {
    std::optional<double> x, y, scale, wide, turn;
    RECORD_FIELDS(x, y, scale, wide, turn)
  };
  std::string picture, film, colour;
  End to;
  bool repeat = false, additive = false, behind = false, veil = false, over = false, first = false,
       lies = false, victims = false, link = false;
  RECORD_FIELDS(picture, film, colour, frames, hit, start, seconds, at, from, to, ease, places, after, flat,
                rounds, shake, arc, alpha, fadeIn, fadeOut, count, around, spread, repeat, additive, behind,
                veil, over, first, lies, victims, link)
};

std::vector<std::string> FramesOf(const WrittenLayer& written) {
  if (!written.frames.empty()) return written.frames;
  if (written.film.empty()) return {written.picture};
  std::vector<std::string> frames;
  for (int i = 1; GamePictures().Find(written.film + "/" + std::to_string(i)); ++i)
    frames.push_back(written.film + "/" + std::to_string(i));
  return frames;
}

// Converts "#rrggbb". Returns white if the text is empty.
Colour ColourOf(const std::string& written) {
  unsigned rgb = 0;
  if (written.size() != 7 || std::sscanf(written.c_str(), "#%6x", &rgb) != 1) return {};
  return {float(rgb >> 16) / 255, float(rgb >> 8 & 255) / 255, float(rgb & 255) / 255};
}

EffectLayer LayerOf(const WrittenLayer& written) {
  EffectLayer layer = written;
  layer.frames = FramesOf(written);
  layer.seconds = std::max(layer.seconds, .01);
  const auto& [from, to] = std::tie(written.from, written.to);
  layer.to = {to.x.value_or(from.x), to.y.value_or(from.y), to.scale.value_or(from.scale),
              to.wide.value_or(from.wide), to.turn.value_or(from.turn)};
  layer.isRepeated = written.repeat;
  layer.isLight = written.additive;
  layer.isLying = written.lies;
  layer.isAtVictims = written.victims;
  layer.isLink = written.link;
  layer.tint = ColourOf(written.colour);
  using Depth = EffectLayer::Depth;
  layer.depth = written.veil     ? Depth::Veil
                : written.behind ? Depth::Ground
                : written.first  ? Depth::Front
                : written.over   ? Depth::Above
                                 : Depth::Standing;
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
      effect.seconds = std::max(effect.seconds, layer.start + std::abs(layer.spread.start) +
                                                    layer.after * layer.count + layer.seconds);
      effect.isEndless |= layer.repeat;
    }
  }
  return effects;
}

// Returns a pseudo-random number from -1 to 1 for one property of one copy. It is the same in every frame.
double RandomFor(unsigned seed, int layer, int copy, int property) {
  unsigned mixed =
      seed * 2654435761u + unsigned(layer) * 40503u + unsigned(copy) * 9176u + unsigned(property);
  mixed ^= mixed >> 15;
  mixed *= 2246822519u;
  mixed ^= mixed >> 13;
  mixed *= 3266489917u;
  mixed ^= mixed >> 16;
  return mixed / 2147483648. - 1;
}

// Seed of the newest effect with a veil, a layer that tints the ground. The veils of older effects fade out,
// because several at once would hide the map.
unsigned newestVeil = 0;

std::vector<Sprite>& ListOf(EffectLayer::Depth depth, SpriteList& out) {
  switch (depth) {
    case EffectLayer::Depth::Ground:
    case EffectLayer::Depth::Veil:
      return out.ground;
    case EffectLayer::Depth::Above:
      return out.above;
    case EffectLayer::Depth::Front:
      return out.front;
    default:
      return out.standing;
  }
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
  veil_ = 1;
  seed_ = ++played;
  isPlaying_ = effect_ != nullptr;
  const auto isVeil = [](const EffectLayer& layer) { return layer.depth == EffectLayer::Depth::Veil; };
  if (effect_ && !cast_.isQuiet && std::ranges::any_of(effect_->layers, isVeil)) newestVeil = seed_;
}

void EffectRenderer::OnReturnToPool() {
  Renderer::OnReturnToPool();
  cast_ = {};
}

void EffectRenderer::OnUpdate(double seconds) {
  if (!isPlaying_) return;
  const double before = time_;
  time_ += seconds;
  if (seed_ != newestVeil) veil_ = std::max(0., veil_ - seconds / kVeilFade);
  if (!cast_.isQuiet) ShakeBetween(before, time_);
  const double lastHit = std::max(cast_.hits - 1, 0) * cast_.interval;
  if (!effect_->isEndless && time_ >= effect_->seconds + lastHit) isPlaying_ = false;
}

EffectRenderer::Hits EffectRenderer::HitsOf(const EffectLayer& layer) const {
  switch (layer.hit) {
    case EffectHit::Each:
      return {0, cast_.hits};
    case EffectHit::Last:
      return {std::max(cast_.hits - 1, 0), cast_.hits};
    default:
      return {0, 1};
  }
}

void EffectRenderer::ShakeBetween(double before, double now) const {
  for (const EffectLayer& layer : effect_->layers) {
    if (layer.shake <= 0) continue;
    const auto [first, end] = HitsOf(layer);
    for (int hit = first; hit < end; ++hit)
      if (const double at = layer.start + hit * cast_.interval; before <= at && at < now)
        GameWorldView().Shake(layer.shake);
  }
}

Vec2 EffectRenderer::WayTo(Vec2 world) const {
  const Vec2 here = Object().WorldPosition(), way = WorldToCanvas(world) - WorldToCanvas(here);
  const Vec2 scale = Object().WorldScale() * SizeAtDepth(here.y);
  return {way.x / scale.x, way.y / scale.y};
}

void EffectRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  if (!isPlaying_) return;
  if (cast_.isQuiet) tint.alpha *= kQuietOpacity;
  for (size_t i = 0; i < effect_->layers.size(); ++i) {
    const EffectLayer& layer = effect_->layers[i];
    if (cast_.isQuiet && layer.depth <= EffectLayer::Depth::Veil) continue;
    const auto [first, end] = HitsOf(layer);
    for (int hit = first; hit < end; ++hit) DrawHit(layer, int(i), hit, place, tint, out);
  }
}

double EffectRenderer::Join(const EffectLayer& layer, int copy, const Picture& picture, Vec2& at,
                            double& turn) const {
  const Vec2 end = WayTo(cast_.victims[size_t(copy)]);
  if (!layer.isLink) {
    at = at + end;
    return 1;
  }
  const Vec2 begin = copy ? WayTo(cast_.victims[size_t(copy - 1)]) : Vec2{}, line = end - begin;
  at = at + (begin + end) * .5;
  turn += std::atan2(line.y, line.x) * 180 / std::numbers::pi;
  return line.Length() / (picture.width / picture.scale);
}

void EffectRenderer::DrawHit(const EffectLayer& layer, int number, int hit, const Affine& place, Colour tint,
                             SpriteList& out) const {
  const auto& [from, to, spread] = std::tie(layer.from, layer.to, layer.spread);
  const std::vector<const Picture*>& frames = frames_[size_t(number)];
  const int count = layer.isAtVictims ? int(cast_.victims.size()) : layer.count;
  for (int i = 0; i < count; ++i) {
    const int copy = hit * count + i;  // counted over all hits
    const auto r = [&](int property) { return RandomFor(seed_, number, copy, property); };
    const double start = layer.start + hit * cast_.interval + i * layer.after + spread.start * std::abs(r(0));
    double share = (time_ - start) / layer.seconds;
    if (layer.isRepeated && share > 0) share -= std::floor(share);
    if (share < 0 || share >= 1) continue;
    const double film = share * layer.rounds - std::floor(share * layer.rounds);
    const Picture* picture =
        frames.empty() ? nullptr : frames[std::min(size_t(film * double(frames.size())), frames.size() - 1)];
    if (!picture) continue;

    const double done = Eased(layer.ease, share);
    const auto between = [&](double a, double b) { return a + (b - a) * done; };
    const double around = i * layer.around / std::max(count, 1);
    const double further = 1 + spread.way * r(1), larger = 1 + spread.scale * r(2);
    Vec2 way = Affine::Turn(around)(Vec2{between(from.x, to.x), between(from.y, to.y)} * further);
    way.y *= layer.flat;
    const double lift = layer.arc * 4 * share * (1 - share);
    const double scale = between(from.scale, to.scale) * larger;
    double wide = between(from.wide, to.wide);
    double turn = between(from.turn, to.turn) + spread.turn * r(3) + around;
    double opacity = layer.alpha;
    if (layer.fadeIn > 0) opacity *= std::min(1., share / layer.fadeIn);
    if (layer.fadeOut > 0) opacity *= std::min(1., (1 - share) / layer.fadeOut);
    if (layer.depth == EffectLayer::Depth::Veil) opacity *= veil_;

    Vec2 at = Vec2{layer.at.x + spread.x * r(4), layer.at.y + spread.y * r(5) - lift} + way;
    if (!layer.places.empty()) {
      const EffectLayer::Spot& spot = layer.places[size_t(copy) % layer.places.size()];
      at = at + Vec2{spot.x, spot.y};
    }
    if (layer.isAtVictims) {
      const double reach = Join(layer, i, *picture, at, turn);
      if (layer.isLink) wide *= reach / scale;
    }
    const Colour colour{tint.red * layer.tint.red, tint.green * layer.tint.green, tint.blue * layer.tint.blue,
                        tint.alpha * float(opacity)};
    const Affine lying = layer.isLying ? Affine::Stretch({1, layer.flat}) : Affine();
    ListOf(layer.depth, out)
        .push_back(
            {picture,
             place * Affine::Shift(at) * lying * Affine::Turn(turn) * Affine::Stretch({scale * wide, scale}),
             colour, 0, layer.isLight});
  }
}

}  // namespace Tessera
