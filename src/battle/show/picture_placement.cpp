#include "battle/show/picture_placement.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <utility>
#include <vector>

#include "battle/effects/object_entity.h"
#include "battle/monsters/boss_entrance.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/figures.h"
#include "battle/show/spot_picker.h"
#include "battle/stage/stage_kinds.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_damage.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"

namespace Tessera {

using namespace FightLook;

namespace {

using FieldPlacements = std::vector<PicturePlacement*>;  // all figures on the field

// Places are assigned in this order, lowest rank first. The distance from the hero is added to kOther.
constexpr double kWideBoss = -1, kHeroTarget = 0, kBoss = 1, kFriendsEnemy = 2, kFriend = 3, kOther = 4,
                 kFollower = 100;

struct PlacedFigure {
  PicturePlacement* placement;
  const ObjectEntity* fighter;  // nullptr for followers
  Vec2 home;                    // position in the fight, plus PicturePlacer::sceneryOffset_
  PictureSpot spot;
  double rank;
};

// The place that a figure wants, and the enemy it faces there.
struct Wish {
  Vec2 place;
  const PictureSpot* enemy = nullptr;
};

PictureSpot SpotOfFollower(const PicturePlacement& follower) {
  const double size = follower.Object().Scale().y;
  return {.at = follower.Place(),
          .halfWidth = kFollowerShape.x * size,
          .height = kFollowerShape.y * size,
          .maxDistance = GameWorldView().VisibleHalfWidth() - kFollowerShape.x * size,
          .margin = kFollowerAir,
          .moveCost = kHomeMoveCost,
          .order = kBehind};
}

PictureSpot SpotOf(const ObjectEntity& fighter) {
  const Figure figure = Figure::Of(fighter);
  PictureSpot spot{.at = figure.Place(),
                   .halfWidth = figure.HalfPicture(),
                   .height = figure.Height(),
                   .face = figure.FaceFrom()};
  const double edge = GameWorldView().VisibleHalfWidth();
  spot.maxDistance = std::max(0., edge - spot.halfWidth);
  // In stages without partners, such as the town and duels, characters return to their own places.
  if (!figure.monster && !StageKind::Played().hasPartners) spot.moveCost = kHomeMoveCost;
  // Others may cover part of a boss's picture. Its back edge stays on the screen, unless the boss is too
  // wide. Human bosses are treated like other characters.
  if (!figure.isBoss || !figure.monster->MonsterBodySpriteRenderer) return spot;
  spot.halfWidth = kBossPicture * BossReach(*figure.monster, spot.at.y, true);
  spot.maxDistance = std::max(kWideBossFromMiddle, edge - BossReach(*figure.monster, spot.at.y, false));
  if (spot.halfWidth > kWideBossReach) spot.order = kBehind;
  return spot;
}

// Returns the place at which `spot` faces `enemy`, on the enemy's left (-1) or right (1) side.
Vec2 Facing(const PictureSpot& spot, const PictureSpot& enemy, double side) {
  return {enemy.at.x + side * (kOpponentGap + kShoulders * (spot.halfWidth + enemy.halfWidth)), enemy.at.y};
}

// Returns whether the figure is close enough to `place` to fight there. Near the edge of the screen, its
// picture is shown away from its position in the fight. Then the nearer of the two positions counts.
bool IsInReach(const PlacedFigure& figure, Vec2 place) {
  const double way =
      std::min(Distance(figure.home, place), Distance(figure.spot.InSight(figure.home), place));
  return way < kMelee + figure.spot.halfWidth;
}

class PicturePlacer {
 public:
  explicit PicturePlacer(const PlayerEntity& hero)
      : hero_(hero),
        sceneryOffset_(SceneryOffset()),
        heroAt_(hero.Object().WorldPosition() + sceneryOffset_) {
    FindFigures();
    FindOpponent();
  }

  void PlaceAll() {
    PlaceHero();
    for (PlacedFigure& figure : figures_) {
      const Wish wish = WishOf(figure);
      figure.spot.at = picker_.Take(figure.spot, wish.place, figure.placement->Place());
      figure.placement->Take(figure.spot, SideOf(figure, wish.enemy), wish.place != figure.home);
      if (!isFight_ && &figure == &figures_[0] && figure.rank <= kBoss) KeepFreeTo(figure.spot);
    }
  }

 private:
  // If a figure fills the field (IsScenery), returns the distance from its position in the fight to its
  // picture. All other pictures are shifted by the same distance, so that the fight takes place at that
  // figure's feet.
  static Vec2 SceneryOffset() {
    const FieldPlacements& all = RunData<FieldPlacements>();
    const auto scenery = std::ranges::find_if(all, &PicturePlacement::IsScenery);
    return scenery == all.end() ? Vec2() : (*scenery)->Place() - (*scenery)->Object().WorldPosition();
  }

  // Collects all figures that need a place, by rank. The fallen stay where they are.
  void FindFigures() {
    for (PicturePlacement* placement : RunData<FieldPlacements>()) {
      const ObjectEntity* fighter = placement->Object().Get<ObjectEntity>();
      if (&placement->Object() == &hero_.Object() || placement->IsScenery()) continue;
      if (fighter && fighter->PlayerEnt && PlayerDieSystem::IsDie(*fighter->PlayerEnt)) continue;
      const Vec2 home = placement->Object().WorldPosition() + sceneryOffset_;
      const PictureSpot spot = fighter ? SpotOf(*fighter) : SpotOfFollower(*placement);
      figures_.push_back(
          {placement, fighter, home, spot, fighter ? RankOf(*fighter, spot, home) : kFollower});
    }
    std::ranges::stable_sort(figures_, {}, &PlacedFigure::rank);
  }

  double RankOf(const ObjectEntity& fighter, const PictureSpot& spot, Vec2 home) const {
    const MonsterEntity* monster = fighter.MonsterEnt.Get();
    if (spot.order == kBehind) return kWideBoss;
    if (&fighter == hero_.PlayerTargetingCom.TargetObjectEnt.Get()) return kHeroTarget;
    const bool isRival = !monster && fighter.TeamNumber != hero_.ObjectEnt->TeamNumber;
    if (isRival || (monster && monster->IsBoss)) return kBoss;
    if (!monster) return kFriend;
    const bool isMet = std::ranges::any_of(
        WorldManager::GetInstance().PartnerPlayerEntList, [&](const PlayerEntity* partner) {
          return partner->PlayerTargetingCom.TargetObjectEnt.Get() == &fighter;
        });
    return isMet ? kFriendsEnemy : kOther + Distance(home, heroAt_);
  }

  // Finds the opponent that the hero faces, if one is within reach: an oversized boss, else the hero's
  // target, else another boss or rival. If only the target counted, the hero would stand on top of an
  // oversized boss while he attacks others, and turn away from a boss whenever he has no target for a moment.
  void FindOpponent() {
    if (hero_.IsCustomMove) return;  // his picture has to go where the player steers him
    for (PlacedFigure& figure : figures_) {
      if (figure.rank > kBoss || opponent_) return;
      figure.spot.face = kOpponentFaceFrom;
      figure.spot.moveCost = kOpponentMoveCost;
      if (IsInReach(figure, heroAt_)) opponent_ = &figure;
    }
  }

  // Gives the hero a place with room for his opponent next to him, at the same height.
  void PlaceHero() {
    heroSpot_ = SpotOf(*hero_.ObjectEnt);
    heroSpot_.order = kHeroOrder;
    heroSpot_.margin = kAir;
    Vec2 place = heroAt_;
    if (opponent_) {
      side_ = opponent_->spot.at.x < heroSpot_.at.x ? -1 : 1;
      double gap = Facing(opponent_->spot, heroSpot_, 1).x - heroSpot_.at.x;
      // If there isn't enough room for both between the icons at the sides, the hero covers part of the
      // opponent.
      const double room = heroSpot_.maxDistance + opponent_->spot.maxDistance;
      if (gap > room) {
        opponent_->spot.halfWidth -= (gap - room) / kShoulders;
        gap = room;
      }
      place.x = side_ * std::min(side_ * place.x, opponent_->spot.maxDistance - gap);
      place.y = opponent_->spot.InSight({place.x + side_ * gap, place.y}).y;
    }
    heroSpot_.at = picker_.Take(heroSpot_, place, place);
    hero_.Object().Get<PicturePlacement>()->Take(heroSpot_, opponent_ ? side_ : 0, place != heroAt_);
    hero_.SortingGroupCom->RaiseFor(2 * kPlacementSeconds);  // in front of the crowd and most effects
  }

  // Keeps the space between the hero and his next opponent free. On stages without partners, also keeps the
  // names of both fighters visible.
  void KeepFreeTo(const PictureSpot& enemy) {
    PictureSpot between{.at = (enemy.at + heroSpot_.at) * .5,
                        .halfWidth = std::abs(enemy.at.x - heroSpot_.at.x) / 2};
    between.height = heroSpot_.height;
    between.face = 0;
    if (!StageKind::Played().hasPartners) {
      between.halfWidth += heroSpot_.halfWidth;
      between.height += kNameplate;
    }
    picker_.Keep(between);
  }

  Wish WishOf(PlacedFigure& figure) {
    if (!figure.fighter) return {PlaceBesideHero(*figure.placement)};
    if (&figure == opponent_) return {Facing(figure.spot, heroSpot_, side_), &heroSpot_};
    // Monsters that have reached the hero face him, even if they had to move aside.
    if (figure.fighter->MonsterEnt) return {figure.home, IsInReach(figure, heroAt_) ? &heroSpot_ : nullptr};
    if (isFight_) figure.spot.moveCost = kHomeMoveCost;
    const PlacedFigure* enemy = EnemyOf(figure);
    if (!enemy || enemy->rank > kFriendsEnemy) return {figure.home};
    // Friends take their place at an enemy before the fight begins, or once they have reached the enemy.
    if (isFight_ && !IsInReach(*enemy, figure.home)) return {figure.home};
    // Friends attack the hero's opponent from the other side.
    const double side = enemy == opponent_ ? side_ : figure.home.x < enemy->home.x ? -1 : 1;
    if (enemy->spot.order != kBehind) return {Facing(figure.spot, enemy->spot, side), &enemy->spot};
    figure.spot.moveCost = kMoveCostAtWideBoss;
    const Vec2 place = kSpotsAtWideBoss[friendsAtWideBoss_++ % std::size(kSpotsAtWideBoss)];
    return {enemy->spot.at + Vec2{side * place.x, place.y}, &enemy->spot};
  }

  // Returns the follower's place beside the hero. During a fight, the follower keeps its last place if that
  // is near enough. In the pauses, it takes the exact place.
  Vec2 PlaceBesideHero(const PicturePlacement& follower) const {
    const Vec2 beside = follower.PreferredOffset, last = follower.Place();
    const Vec2 place = heroSpot_.at + Vec2{hero_.IsFlip ? beside.x : -beside.x, beside.y};
    return isFight_ && Distance(place, last) < kFollowerTolerance ? last : place;
  }

  // Returns the target of a friend. While the friend has none, returns the oversized boss that the hero
  // faces, if there is one.
  const PlacedFigure* EnemyOf(const PlacedFigure& figure) const {
    const PlayerEntity* unit = figure.fighter->PlayerEnt.Get();
    if (!unit) return nullptr;
    const ObjectEntity* target = unit->PlayerTargetingCom.TargetObjectEnt.Get();
    return target || !opponent_ || opponent_->spot.order != kBehind ? Find(target) : opponent_;
  }

  const PlacedFigure* Find(const ObjectEntity* fighter) const {
    const auto found = std::ranges::find(figures_, fighter, &PlacedFigure::fighter);
    return fighter && found != figures_.end() ? &*found : nullptr;
  }

  // Returns the direction from the figure's current place to the enemy. If its new place counted instead, a
  // figure that walks to the other side of the enemy would walk backwards.
  static double SideOf(const PlacedFigure& figure, const PictureSpot* enemy) {
    if (!enemy) return 0;
    const Vec2 from = figure.placement->IsNew() ? figure.spot.at : Figure::Of(*figure.fighter).Place();
    return from.x < enemy->at.x ? 1 : -1;
  }

  const PlayerEntity& hero_;
  const Vec2 sceneryOffset_;  // added to all positions in the fight, see SceneryOffset()
  const Vec2 heroAt_;         // the hero's position in the fight, plus sceneryOffset_
  const bool isFight_ = RunData<GetDataRealTime>().IsBattleStart;
  std::vector<PlacedFigure> figures_;
  PlacedFigure* opponent_ = nullptr;  // the opponent that the hero faces, if there is one
  PictureSpot heroSpot_;
  double side_ = 0;  // -1 if opponent_ is to the hero's left, 1 if to his right
  SpotPicker picker_;
  size_t friendsAtWideBoss_ = 0;
};

}  // namespace

void PicturePlacement::OnAwake() {
  picture_ = Object().Get<SortingGroup>();
}

void PicturePlacement::OnStart() {
  animator_ = Object().GetInChildren<Animator>();
}

void PicturePlacement::OnEnable() {
  RunData<FieldPlacements>().push_back(this);
  Appear();
}

void PicturePlacement::OnDisable() {
  std::erase(RunData<FieldPlacements>(), this);
}

void PicturePlacement::Take(const PictureSpot& spot, double looks, bool stays) {
  picture_->Order = spot.order;
  fightPosition_ = Object().WorldPosition();
  offset_ = spot.at - fightPosition_;
  looks_ = looks;
  stays_ = stays;
  if (std::exchange(isNew_, false)) picture_->PictureOffset = offset_;
}

void PicturePlacement::WaitAt(Vec2 place) {
  const double way = place.x - (Object().WorldPosition() + picture_->PictureOffset).x;
  offset_ = place - Object().WorldPosition();
  looks_ = std::abs(way) > kSetsOff ? way : -place.x;  // if already there, faces the middle
  stays_ = true;
}

void PicturePlacement::Stay(double seconds) {
  offset_ = picture_->PictureOffset;
  stays_ = true;
  untilNext_ = seconds;
}

void PicturePlacement::OnBodyTurned() {
  picture_->IsTurned = !picture_->IsTurned;
}

void PicturePlacement::Appear() {
  ForgetPlace();
  StartRoutine(HideUntilPlaced(), *this);
}

// Resets the picture. Otherwise its next place would depend on where it was shown last.
void PicturePlacement::ForgetPlace() {
  picture_->PictureOffset = offset_ = {};
  looks_ = 0;
  stays_ = false;
  isNew_ = true;
  isWalking_ = false;
  hesitated_ = kTurnsAfter;  // no delay: the figure faces the correct side from the first frame on
}

// Hides the figure, its shadow and its HP bar for one frame, until its place is known.
Routine PicturePlacement::HideUntilPlaced() {
  Object().SetOpacity(0);
  co_await NextFrame();
  Object().SetOpacity(1);
}

bool PicturePlacement::IsScenery() const {
  return picture_->Order < kBehind;
}

Vec2 PicturePlacement::Place() const {
  return Object().WorldPosition() + offset_;
}

void PicturePlacement::OnUpdate(double seconds) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return ForgetPlace();
  const Vec2 pushed = Object().WorldPosition() - fightPosition_;
  fightPosition_ = fightPosition_ + pushed;
  if (stays_ && !IsSteered()) {
    offset_ = offset_ - pushed;
    picture_->PictureOffset = picture_->PictureOffset - pushed;
  }
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  // Places are assigned only while the hero is on the field. A unit that appears while he is away walks to
  // its place later instead of jumping there.
  if (hero && !hero->Object().IsActive()) isNew_ = false;
  if (hero && &hero->Object() == &Object() && ((untilNext_ -= seconds) <= 0 || HasNewFigure())) {
    untilNext_ = kPlacementSeconds;
    PicturePlacer(*hero).PlaceAll();
  }
  Walk(seconds);
}

bool PicturePlacement::HasNewFigure() {
  return std::ranges::any_of(RunData<FieldPlacements>(), [](const PicturePlacement* placement) {
    return placement->isNew_ && !placement->IsScenery();
  });
}

bool PicturePlacement::IsSteered() const {
  const PlayerEntity* unit = Object().Get<PlayerEntity>();
  return unit && unit->IsCustomMove;
}

// Returns the highest speed at which the picture may walk along `way` to its place. While the player steers
// the hero, his picture hurries only in that direction. Otherwise, beside a boss, it would first run back to
// the hero's real position, whatever the player wants. In other directions, the picture is always slower than
// the hero, even if the thumb has moved only a little.
double PicturePlacement::Fastest(Vec2 way) const {
  if (!IsSteered()) return kFastest;
  const Vec2 steered = PlayerManager::GetInstance().CustomMoveSys.Direction;
  const double along = (way.x * steered.x + way.y * steered.y) / way.Length();
  return std::max(kSlowest * steered.Length(), along * kFastest);
}

void PicturePlacement::Walk(double seconds) {
  const PlayerEntity* unit = Object().Get<PlayerEntity>();
  const bool lies = unit && PlayerDieSystem::IsDie(*unit);
  if (lies) offset_ = picture_->PictureOffset;  // the fallen stay where they are
  const Vec2 way = offset_ - picture_->PictureOffset;
  const double length = way.Length();
  isWalking_ = length > (isWalking_ ? 0 : kSetsOff);
  const double speed = isWalking_ ? std::min(std::max(length * kAsideSpeed, kSlowest), Fastest(way)) : 0;
  if (speed * seconds >= length) {
    picture_->PictureOffset = offset_;
  } else if (isWalking_) {
    picture_->PictureOffset = picture_->PictureOffset + way * (speed * seconds / length);
  }
  // Keeps the steered hero's picture on the screen, which it could leave because it returns slowly. A picture
  // that is already outside moves back without a jump.
  if (IsSteered() && RunData<GetDataRealTime>().IsBattleStart) {
    const PictureSpot spot = SpotOf(*unit->ObjectEnt);
    const Vec2 back = spot.InSight(spot.at) - spot.at;
    const double most = (kFastest + unit->BattleDataUse.MoveSpeed) * seconds;
    picture_->PictureOffset = picture_->PictureOffset + back * std::min(1., most / back.Length());
  }
  if (!animator_) return;
  animator_->Steps = speed / kFastest;
  if (!lies) Turn(seconds);
}

// Turns with a delay: in a crowd, a unit's next enemy is often behind it for a moment only.
void PicturePlacement::Turn(double seconds) {
  const bool isRight = animator_->Object().Scale().x < 0;
  const bool wantsRight = looks_ != 0 && !IsSteered() ? looks_ > 0 : isRight;
  hesitated_ = wantsRight == isSeenRight_ ? 0 : hesitated_ + seconds;
  if (hesitated_ > kTurnsAfter || (hesitated_ > 0 && MustTurnAtOnce())) isSeenRight_ = wantsRight;
  picture_->IsTurned = isRight != isSeenRight_;
}

// Returns whether the unit attacks or is steered by the player. Such a unit turns without delay.
bool PicturePlacement::MustTurnAtOnce() const {
  const PlayerEntity* unit = Object().Get<PlayerEntity>();
  if (!unit) return false;
  const AvatarStatusEnum status = unit->AvatarStatusType;
  return status == AvatarStatusEnum::AttackDelay || status == AvatarStatusEnum::SkillPlay ||
         status == AvatarStatusEnum::CustomMove;
}

}  // namespace Tessera
