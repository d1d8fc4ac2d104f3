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

struct EffectLayer {
  struct Place {
    double x = 0, y = 0, scale = 1, wide = 1, turn = 0;
    RECORD_FIELDS(x, y, scale, wide, turn)
  };
  struct Spread {
    double x = 0, y = 0, way = 0, scale = 0, turn = 0, start = 0;
    RECORD_FIELDS(x, y, way, scale, turn, start)
  };
  std::vector<std::string> frames;  // names of pictures
  double start = 0, seconds = 0;
  Place at, from, to;
  Spread spread;  // how much each copy differs
  Ease ease = Ease::OutQuad;
  double arc = 0;
  double alpha = 1, fadeIn = 0, fadeOut = .3;
  int count = 1;
  double around = 0;
  bool isRepeated = false, isLight = false, isBehind = false;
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
  void Stop() { isPlaying_ = false; }
  bool IsPlaying() const { return isPlaying_; }

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnEnable() override { Play(); }
  void OnDisable() override { Stop(); }
  void OnUpdate(double seconds) override;

  // Makes a pool template of every effect, under the effect's name.
  static void AddTemplates();

 private:
  void DrawLayer(const EffectLayer& layer, int number, const Affine& place, Colour tint,
                 SpriteList& out) const;

  const Effect* effect_ = nullptr;
  std::vector<std::vector<const Picture*>> frames_;  // of each layer
  double time_ = 0;
  bool isPlaying_ = false;
  unsigned seed_ = 0;  // of the small differences between the copies
};

}  // namespace Tessera
