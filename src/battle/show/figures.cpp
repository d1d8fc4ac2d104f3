#include "battle/show/figures.h"

#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/units/player_entity.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {
constexpr double kPersonHeight = 270, kPersonHalf = 125;  // art units, with the hair
}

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
  return object->WorldPosition() + group->Aside;
}

bool Figure::IsSeenRight() const {
  return (animator->Object().Scale().x < 0) != group->IsTurned;
}

double Figure::HalfWidth() const {
  const Collider* body = object->Get<Collider>();
  return body ? body->WorldBounds().half.x : 0;
}

double Figure::Height() const {
  const SpriteRenderer* picture = monster ? monster->MonsterBodySpriteRenderer : nullptr;
  const double units = picture ? PictureHeight(picture->Picture) : kPersonHeight;
  const Vec2 feet = object->WorldPosition();
  const double pixelsOfUnit = WorldToCanvas(feet).y - WorldToCanvas(feet + Vec2{0, 1}).y;
  return units * object->Scale().y * SizeAtDepth(feet.y) / pixelsOfUnit;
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
