// Draws a figure of up to nineteen parts: the hero, other players, partners, townspeople and human monsters.
#pragma once

#include <array>
#include <string>
#include <string_view>

#include "engine/view/motion.h"
#include "engine/view/renderers.h"

namespace Tessera {

class RigRenderer : public Renderer {
 public:
  // Names of the parts, from back to front.
  static constexpr std::array<std::string_view, 19> kParts = {
      "Parts_Tail",      "Parts_Back",     "Parts_Back_2", "Parts_L_Weapon", "Parts_L_Arm",
      "Parts_LCArm",     "Parts_L_Shield", "Parts_L_Foot", "Parts_R_Foot",   "Parts_Body",
      "Parts_BodyArmor", "Parts_Head",     "Parts_Eyes",   "Parts_Glasses",  "Parts_Hair",
      "Parts_R_Weapon",  "Parts_R_Arm",    "Parts_RCArm",  "Parts_R_Shield"};

  // Sets one part. `skin` is the key of a skin or the path of a picture ("WeaponSkin/..."); an empty one
  // removes the part. Does nothing if `part` isn't in kParts.
  void SetPart(std::string_view part, std::string_view skin);
  void Undress();
  // Returns the height from the ground to the top of the head, with hair and hat, in art units.
  double Height() const;
  void DressAs(const RigRenderer& other) { parts_ = other.parts_; }

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnReturnToPool() override;

 private:
  struct Part {
    const Picture* picture = nullptr;
    const Picture* contour = nullptr;
    const Picture* closed = nullptr;  // closed eyes; only for the part with the eyes
  };
  std::array<Part, kParts.size()> parts_;
};

}  // namespace Tessera
