// Pictures of skills: a bright field in the skill's colour, with a sign in front.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

inline constexpr int kActiveSkills = 15;
void DrawActiveSkill(const Pen& pen, int which);

inline constexpr int kPartnerSkills = 16;
void DrawPartnerSkill(const Pen& pen, int which);

inline constexpr int kPassiveSkills = 5;
void DrawPassiveSkill(const Pen& pen, int which);

// Only the bright field, as a background for other pictures.
void DrawField(const Pen& pen, const Path& frame, QColor bright, QColor deep);

}  // namespace Tessera::Art
