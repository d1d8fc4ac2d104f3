// A figure of nineteen parts: the hero, other players, partners, guests and human monsters.
#pragma once

#include <array>
#include <string>
#include <string_view>

#include "engine/view/motion.h"
#include "engine/view/renderers.h"

namespace Tessera {

class RigRenderer : public Renderer {
 public:
  // From back to front.
  static constexpr std::array<std::string_view, 19> kParts = {
      "Parts_Tail",      "Parts_Back",     "Parts_Back_2", "Parts_L_Weapon", "Parts_L_Arm",
      "Parts_LCArm",     "Parts_L_Shield", "Parts_L_Foot", "Parts_R_Foot",   "Parts_Body",
      "Parts_BodyArmor", "Parts_Head",     "Parts_Eyes",   "Parts_Glasses",  "Parts_Hair",
      "Parts_R_Weapon",  "Parts_R_Arm",    "Parts_RCArm",  "Parts_R_Shield"};

  // One part: the key of a skin, or the path of a picture ("WeaponSkin/..."); an empty text takes it off.
  // Names that aren't parts are left alone.
  void SetPart(std::string_view part, std::string_view skin);
  void Undress();
  // From the ground to the top of what it wears on its head, in art units.
  double Height() const;
  // The same clothes as another figure.
  void DressAs(const RigRenderer& other) { parts_ = other.parts_; }

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnReturnToPool() override;

 private:
  struct Part {
    const Picture* picture = nullptr;
    const Picture* contour = nullptr;
    const Picture* closed = nullptr;  // eyes only
  };
  std::array<Part, kParts.size()> parts_;
};

}  // namespace Tessera
