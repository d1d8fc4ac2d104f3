// Short shows of light, sparks and smoke. `content/motion/effects.json` describes each as layers of pictures
// that move once from one place to another.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/record.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"

namespace Tessera {

// With which hits of a cast a layer begins.
NAMED_ENUM(EffectHit, First, Each, Last)

struct EffectLayer {
  struct Place {
    double x = 0, y = 0, scale = 1, wide = 1, turn = 0;
    RECORD_FIELDS(x, y, scale, wide, turn)
  };
  struct Spread {
    double x = 0, y = 0, way = 0, scale = 0, turn = 0, start = 0;
    RECORD_FIELDS(x, y, way, scale, turn, start)
  };
  struct Spot {
    double x = 0, y = 0;
    RECORD_FIELDS(x, y)
  };
  // From the ground, below all figures, up to what passes even before who casts.
  enum class Depth { Ground, Veil, Standing, Above, Front };

  std::vector<std::string> frames;  // names of pictures
  EffectHit hit = EffectHit::First;
  double start = 0, seconds = 0;
  Place at, from, to;
  Spread spread;  // how much each copy differs
  Ease ease = Ease::OutQuad;
  std::vector<Spot> places;  // where the copies stand, taken in turn over all hits
  double after = 0;          // seconds from copy to copy
  double flat = 1;           // ways are squeezed to this height, as on the ground
  double rounds = 1;         // how often the film runs
  double shake = 0;          // of the whole picture, when the layer begins
  double arc = 0;
  double alpha = 1, fadeIn = 0, fadeOut = .3;
  int count = 1;
  double around = 0;
  bool isRepeated = false, isLight = false;
  bool isLying = false;      // turned on the ground, then squeezed
  bool isAtVictims = false;  // a copy on each of them, or
  bool isLink = false;       // a line from one to the next
  Colour tint;
  Depth depth = Depth::Standing;
};

// The cast that an effect belongs to.
struct EffectCast {
  int hits = 1;
  double interval = 0;        // seconds from hit to hit
  std::vector<Vec2> victims;  // where they stand in the world
  // Of somebody whom the player doesn't steer: fainter, and nothing of it on the ground.
  bool isQuiet = false;
};

struct Effect {
  std::vector<EffectLayer> layers;
  double seconds = 0;  // until the last layer is over; repeated layers count once
  bool isEndless = false;

  // The effect of that name; nullptr for an unknown one.
  static const Effect* Find(std::string_view name);
};

class EffectRenderer : public Renderer {
 public:
  explicit EffectRenderer(std::string_view effect = {}) { SetEffect(effect); }

  // Begins when its object is shown, and anew with every Play.
  void SetEffect(std::string_view effect);
  void Play();
  void SetCast(EffectCast cast) { cast_ = std::move(cast); }
  void SetVictims(std::vector<Vec2> victims) { cast_.victims = std::move(victims); }
  void Stop() { isPlaying_ = false; }
  bool IsPlaying() const { return isPlaying_; }

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnEnable() override { Play(); }
  void OnDisable() override { Stop(); }
  void OnUpdate(double seconds) override;
  void OnReturnToPool() override;

  // Makes a pool template of every effect, under the effect's name.
  static void AddTemplates();

 private:
  struct Hits {
    int first, end;
  };
  Hits HitsOf(const EffectLayer& layer) const;
  void ShakeBetween(double before, double now) const;
  void DrawHit(const EffectLayer& layer, int number, int hit, const Affine& place, Colour tint,
               SpriteList& out) const;
  // From here to a place in the world, in the effect's own units.
  Vec2 WayTo(Vec2 world) const;
  // Puts a copy on its victim; gives how much wider it must be to reach there from the one before.
  double Join(const EffectLayer& layer, int copy, const Picture& picture, Vec2& at, double& turn) const;

  const Effect* effect_ = nullptr;
  std::vector<std::vector<const Picture*>> frames_;  // of each layer
  EffectCast cast_;
  double time_ = 0;
  double veil_ = 1;  // what is left of the effect's veil since another one covers the ground
  bool isPlaying_ = false;
  unsigned seed_ = 0;  // of the small differences between the copies
};

}  // namespace Tessera
