// Plays effects, such as light, sparks and smoke. `content/motion/effects.json` describes each of them as
// layers of pictures that move from one place to another.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/record.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"

namespace Tessera {

// The hits of a cast that start a layer.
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
  // Ground and Veil are below all figures; a veil tints the ground. Standing is among the figures, Above is
  // in front of the crowd, and Front is in front of the caster, too.
  enum class Depth { Ground, Veil, Standing, Above, Front };

  std::vector<std::string> frames;  // names of pictures
  EffectHit hit = EffectHit::First;
  double start = 0, seconds = 0;
  Place at, from, to;
  Spread spread;  // random differences between the copies of the picture
  Ease ease = Ease::OutQuad;
  std::vector<Spot> places;  // offsets of the copies, used in turn over all hits
  double after = 0;          // seconds from one copy to the next
  double flat = 1;           // factor on vertical movement, for paths along the ground
  double rounds = 1;         // how many times the frames are played while the layer lasts
  double shake = 0;          // strength of the camera shake when the layer starts
  double arc = 0;
  double alpha = 1, fadeIn = 0, fadeOut = .3;
  int count = 1;
  double around = 0;
  bool isRepeated = false, isLight = false;
  bool isLying = false;      // the picture is turned, then squeezed by `flat`
  bool isAtVictims = false;  // one copy on each target
  bool isLink = false;       // with isAtVictims: a line from one target to the next
  Colour tint;
  Depth depth = Depth::Standing;
};

// One cast of a skill. The layers of its effect start with its hits and can be placed on its targets.
struct EffectCast {
  int hits = 1;
  double interval = 0;        // seconds from one hit to the next
  std::vector<Vec2> victims;  // positions of the targets in the world
  // True for casts of units that fight beside the hero. Their effects are fainter, with no layers on the
  // ground and no camera shake.
  bool isQuiet = false;
};

struct Effect {
  std::vector<EffectLayer> layers;
  double seconds = 0;  // duration of a cast with one hit on one target; repeated layers count once
  bool isEndless = false;

  // Returns the effect with this name, or nullptr if there is none.
  static const Effect* Find(std::string_view name);
};

class EffectRenderer : public Renderer {
 public:
  explicit EffectRenderer(std::string_view effect = {}) { SetEffect(effect); }

  // Sets the effect and starts it. The effect restarts with each Play() and when the object becomes active.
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

  // Adds a pool template for every effect, under the effect's name.
  static void AddTemplates();

 private:
  struct Hits {
    int first, end;
  };
  Hits HitsOf(const EffectLayer& layer) const;
  void ShakeBetween(double before, double now) const;
  void DrawHit(const EffectLayer& layer, int number, int hit, const Affine& place, Colour tint,
               SpriteList& out) const;
  // Returns the offset from the effect to a place in the world, in the effect's own units.
  Vec2 WayTo(Vec2 world) const;
  // Moves a copy to its target. If the layer is a link, the copy becomes a line from the previous target to
  // this one; the first line begins at the effect. Returns the factor on the picture's width that gives the
  // line its length, or 1 if the layer isn't a link.
  double Join(const EffectLayer& layer, int copy, const Picture& picture, Vec2& at, double& turn) const;

  const Effect* effect_ = nullptr;
  std::vector<std::vector<const Picture*>> frames_;  // pictures of each layer
  EffectCast cast_;
  double time_ = 0;
  double veil_ = 1;  // opacity of the veil; fades out once a newer effect has one
  bool isPlaying_ = false;
  unsigned seed_ = 0;  // determines the random differences between the copies
};

}  // namespace Tessera
