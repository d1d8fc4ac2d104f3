#include "battle/show/figures.h"

#include <algorithm>

#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/fight_look.h"
#include "battle/show/picture_placement.h"
#include "battle/units/player_entity.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"
#include "engine/view/rig_renderer.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {
// Art units: half the width of a person, and the height at which the face begins.
constexpr double kPersonHalf = 125, kPersonFace = 120;

double UnitsHigh(const Figure& figure) {
  if (const SpriteRenderer* picture = figure.monster ? figure.monster->MonsterBodySpriteRenderer : nullptr)
    return PictureHeight(picture->Picture);
  const RigRenderer* rig = figure.animator ? figure.animator->Object().Get<RigRenderer>() : nullptr;
  return rig ? rig->Height() : 0;
}
}  // namespace

Figure Figure::Of(const ObjectEntity& entity) {
  Figure figure;
  figure.object = &entity.Object();
  figure.group = entity.Object().Get<SortingGroup>();
  figure.monster = entity.MonsterEnt.Get();
  if (figure.monster) {
    figure.animator = figure.monster->MonsterAnimator;
    figure.isBoss = figure.monster->IsBoss;
  } else if (const PlayerEntity* player = entity.PlayerEnt.Get()) {
    figure.animator = player->RigAnimator;
  }
  figure.renderer = figure.animator ? figure.animator->Object().Get<Renderer>() : nullptr;
  return figure;
}

Vec2 Figure::Place() const {
  return object->WorldPosition() + group->PictureOffset;
}

bool Figure::IsSeenRight() const {
  const double looks = object->Get<PicturePlacement>()->Looks();
  return looks != 0 ? looks > 0 : animator->Object().Scale().x < 0;
}

double Figure::HalfWidth() const {
  const Collider* body = object->Get<Collider>();
  return body ? body->WorldBounds().half.x : 0;
}

double Figure::Height() const {
  const Vec2 feet = object->WorldPosition();
  const double pixelsOfUnit = WorldToCanvas(feet).y - WorldToCanvas(feet + Vec2{0, 1}).y;
  return UnitsHigh(*this) * object->Scale().y * SizeAtDepth(feet.y) / pixelsOfUnit;
}

double Figure::FaceFrom() const {
  const bool isMonster = monster && monster->MonsterBodySpriteRenderer;
  return isMonster ? FightLook::kFaceFrom : kPersonFace / std::max(UnitsHigh(*this), kPersonFace);
}

double Figure::HalfPicture() const {
  const SpriteRenderer* sprite = monster ? monster->MonsterBodySpriteRenderer : nullptr;
  const Picture* picture = sprite ? GamePictures().Find(sprite->Picture) : nullptr;
  const double units = picture ? picture->width / picture->scale / 2 : kPersonHalf;
  const Vec2 feet = object->WorldPosition();
  const double pixelsOfUnit = WorldToCanvas(feet + Vec2{1, 0}).x - WorldToCanvas(feet).x;
  return units * object->Scale().y * SizeAtDepth(feet.y) / pixelsOfUnit;
}

}  // namespace Tessera
