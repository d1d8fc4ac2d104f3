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

using Standing = std::vector<PicturePlacement*>;  // all figures on the field

// Places are assigned in this order, lowest rank first. The distance from the hero is added to kOther.
constexpr double kWideBoss = -1, kStruck = 0, kBoss = 1, kFriendsEnemy = 2, kFriend = 3, kOther = 4,
                 kFollower = 100;

struct Guest {
  PicturePlacement* seated;
  const ObjectEntity* fighter;  // nullptr for followers
  Vec2 own;                     // position in the fight, plus PicturePlacer::seenFrom_
  PictureSpot seat;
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
  PictureSpot seat{.at = figure.Place(),
                   .halfWidth = figure.HalfPicture(),
                   .height = figure.Height(),
                   .face = figure.FaceFrom()};
  const double edge = GameWorldView().VisibleHalfWidth();
  seat.maxDistance = std::max(0., edge - seat.halfWidth);
  // In stages without partners, such as the town and duels, characters return to their own places.
  if (!figure.monster && !StageKind::Played().hasPartners) seat.moveCost = kHomeMoveCost;
  // Others may cover part of a boss's picture. Its back edge stays on the screen, unless the boss is too
  // wide. Human bosses are treated like other characters.
  if (!figure.isBoss || !figure.monster->MonsterBodySpriteRenderer) return seat;
  seat.halfWidth = kBossPicture * BossReach(*figure.monster, seat.at.y, true);
  seat.maxDistance = std::max(kWideBossFromMiddle, edge - BossReach(*figure.monster, seat.at.y, false));
  if (seat.halfWidth > kWideBossReach) seat.order = kBehind;
  return seat;
}

// Returns the place at which `seat` faces `enemy`, on the enemy's left (-1) or right (1) side.
Vec2 Facing(const PictureSpot& seat, const PictureSpot& enemy, double side) {
  return {enemy.at.x + side * (kBlade + kShoulders * (seat.halfWidth + enemy.halfWidth)), enemy.at.y};
}

// Returns whether the figure can fight at `place`: its position in the fight, or the nearest one where it is
// visible, has to be close enough.
bool IsInReach(const Guest& guest, Vec2 place) {
  const double way = std::min(Distance(guest.own, place), Distance(guest.seat.InSight(guest.own), place));
  return way < kMelee + guest.seat.halfWidth;
}

class PicturePlacer {
 public:
  explicit PicturePlacer(const PlayerEntity& hero)
      : hero_(hero), seenFrom_(AsideOfScenery()), heroAt_(hero.Object().WorldPosition() + seenFrom_) {
    FindGuests();
    FindOpponent();
  }

  void PlaceAll() {
    PlaceHero();
    for (Guest& guest : guests_) {
      const Wish wish = WishOf(guest);
      guest.seat.at = picker_.Take(guest.seat, wish.place, guest.seated->Place());
      guest.seated->Take(guest.seat, SideOf(guest, wish.enemy), wish.place != guest.own);
      if (!isFight_ && &guest == &guests_[0] && guest.rank <= kBoss) KeepFreeTo(guest.seat);
    }
  }

 private:
  // Returns how far a figure that fills the field is shown from its position in the fight. Everybody else is
  // shifted by the same distance, so that the fight takes place at its feet.
  static Vec2 AsideOfScenery() {
    const Standing& all = RunData<Standing>();
    const auto scenery = std::ranges::find_if(all, &PicturePlacement::IsScenery);
    return scenery == all.end() ? Vec2() : (*scenery)->Place() - (*scenery)->Object().WorldPosition();
  }

  // Collects all figures that need a place, by rank. The fallen stay where they are.
  void FindGuests() {
    for (PicturePlacement* seated : RunData<Standing>()) {
      const ObjectEntity* fighter = seated->Object().Get<ObjectEntity>();
      if (&seated->Object() == &hero_.Object() || seated->IsScenery()) continue;
      if (fighter && fighter->PlayerEnt && PlayerDieSystem::IsDie(*fighter->PlayerEnt)) continue;
      const Vec2 own = seated->Object().WorldPosition() + seenFrom_;
      const PictureSpot seat = fighter ? SpotOf(*fighter) : SpotOfFollower(*seated);
      guests_.push_back({seated, fighter, own, seat, fighter ? RankOf(*fighter, seat, own) : kFollower});
    }
    std::ranges::stable_sort(guests_, {}, &Guest::rank);
  }

  double RankOf(const ObjectEntity& fighter, const PictureSpot& seat, Vec2 own) const {
    const MonsterEntity* monster = fighter.MonsterEnt.Get();
    if (seat.order == kBehind) return kWideBoss;
    if (&fighter == hero_.PlayerTargetingCom.TargetObjectEnt.Get()) return kStruck;
    const bool isRival = !monster && fighter.TeamNumber != hero_.ObjectEnt->TeamNumber;
    if (isRival || (monster && monster->IsBoss)) return kBoss;
    if (!monster) return kFriend;
    const bool isMet = std::ranges::any_of(
        WorldManager::GetInstance().PartnerPlayerEntList, [&](const PlayerEntity* partner) {
          return partner->PlayerTargetingCom.TargetObjectEnt.Get() == &fighter;
        });
    return isMet ? kFriendsEnemy : kOther + Distance(own, heroAt_);
  }

  // Finds the opponent that the hero faces, if one is within reach: an oversized boss, else his target, else
  // another boss or rival. If only the target counted, he would stand on top of an oversized boss while he
  // attacks others, and turn away from a boss between two hits, when he has no target.
  void FindOpponent() {
    if (hero_.IsCustomMove) return;  // his picture has to go where the player steers him
    for (Guest& guest : guests_) {
      if (guest.rank > kBoss || opponent_) return;
      guest.seat.face = kOpponentFaceFrom;
      guest.seat.moveCost = kOpponentMoveCost;
      if (IsInReach(guest, heroAt_)) opponent_ = &guest;
    }
  }

  // Gives the hero a place with room for his opponent next to him, at the same height.
  void PlaceHero() {
    seat_ = SpotOf(*hero_.ObjectEnt);
    seat_.order = kHeroOrder;
    seat_.margin = kAir;
    Vec2 place = heroAt_;
    if (opponent_) {
      side_ = opponent_->seat.at.x < seat_.at.x ? -1 : 1;
      double gap = Facing(opponent_->seat, seat_, 1).x - seat_.at.x;
      // If the screen is too narrow for both, the hero covers part of the boss, but isn't hidden by icons.
      const double room = seat_.maxDistance + opponent_->seat.maxDistance;
      if (gap > room) {
        opponent_->seat.halfWidth -= (gap - room) / kShoulders;
        gap = room;
      }
      place.x = side_ * std::min(side_ * place.x, opponent_->seat.maxDistance - gap);
      place.y = opponent_->seat.InSight({place.x + side_ * gap, place.y}).y;
    }
    seat_.at = picker_.Take(seat_, place, place);
    hero_.Object().Get<PicturePlacement>()->Take(seat_, opponent_ ? side_ : 0, place != heroAt_);
    hero_.SortingGroupCom->RaiseFor(2 * kSeatingSeconds);  // in front of the crowd and most effects
  }

  // Keeps the space between the hero and his next opponent free. On stages without partners, also keeps the
  // space around their names free.
  void KeepFreeTo(const PictureSpot& enemy) {
    PictureSpot between{.at = (enemy.at + seat_.at) * .5, .halfWidth = std::abs(enemy.at.x - seat_.at.x) / 2};
    between.height = seat_.height;
    between.face = 0;
    if (!StageKind::Played().hasPartners) {
      between.halfWidth += seat_.halfWidth;
      between.height += kNameplate;
    }
    picker_.Keep(between);
  }

  Wish WishOf(Guest& guest) {
    if (!guest.fighter) return {PlaceBesideHero(*guest.seated)};
    if (&guest == opponent_) return {Facing(guest.seat, seat_, side_), &seat_};
    // Monsters that have reached the hero face him, even if they had to move aside.
    if (guest.fighter->MonsterEnt) return {guest.own, IsInReach(guest, heroAt_) ? &seat_ : nullptr};
    if (isFight_) guest.seat.moveCost = kHomeMoveCost;
    const Guest* enemy = EnemyOf(guest);
    if (!enemy || enemy->rank > kFriendsEnemy) return {guest.own};
    // Friends take their place at an enemy before the fight begins, or once they have reached the enemy.
    if (isFight_ && !IsInReach(*enemy, guest.own)) return {guest.own};
    // Friends attack the hero's opponent from the other side.
    const double side = enemy == opponent_ ? side_ : guest.own.x < enemy->own.x ? -1 : 1;
    if (enemy->seat.order != kBehind) return {Facing(guest.seat, enemy->seat, side), &enemy->seat};
    guest.seat.moveCost = kMoveCostAtWideBoss;
    const Vec2 place = kSpotsAtWideBoss[friendsAtGreat_++ % std::size(kSpotsAtWideBoss)];
    return {enemy->seat.at + Vec2{side * place.x, place.y}, &enemy->seat};
  }

  // During a fight, followers ignore small distances; in its pauses they take their exact places.
  Vec2 PlaceBesideHero(const PicturePlacement& follower) const {
    const Vec2 beside = follower.PreferredOffset, last = follower.Place();
    const Vec2 place = seat_.at + Vec2{hero_.IsFlip ? beside.x : -beside.x, beside.y};
    return isFight_ && Distance(place, last) < kNearHim ? last : place;
  }

  // Returns the target of a friend. While he has none, before the first hit and between two hits, returns the
  // oversized boss that the hero fights, if there is one.
  const Guest* EnemyOf(const Guest& guest) const {
    const PlayerEntity* unit = guest.fighter->PlayerEnt.Get();
    if (!unit) return nullptr;
    const ObjectEntity* target = unit->PlayerTargetingCom.TargetObjectEnt.Get();
    return target || !opponent_ || opponent_->seat.order != kBehind ? Find(target) : opponent_;
  }

  const Guest* Find(const ObjectEntity* fighter) const {
    const auto found = std::ranges::find(guests_, fighter, &Guest::fighter);
    return fighter && found != guests_.end() ? &*found : nullptr;
  }

  // Returns the side to face, judged from where the figure is shown now. Judged from its new place, the
  // figure would walk backwards if that place is on the other side of the enemy.
  static double SideOf(const Guest& guest, const PictureSpot* enemy) {
    if (!enemy) return 0;
    const Vec2 from = guest.seated->IsNew() ? guest.seat.at : Figure::Of(*guest.fighter).Place();
    return from.x < enemy->at.x ? 1 : -1;
  }

  const PlayerEntity& hero_;
  const Vec2 seenFrom_;  // added to all positions in the fight, see AsideOfScenery
  const Vec2 heroAt_;    // the hero's position in the fight, plus seenFrom_
  const bool isFight_ = RunData<GetDataRealTime>().IsBattleStart;
  std::vector<Guest> guests_;
  Guest* opponent_ = nullptr;  // the opponent that the hero faces, if there is one
  PictureSpot seat_;           // the hero's
  double side_ = 0;            // -1 if opponent_ is to the hero's left, 1 if to his right
  SpotPicker picker_;
  size_t friendsAtGreat_ = 0;
};

}  // namespace

void PicturePlacement::OnAwake() {
  picture_ = Object().Get<SortingGroup>();
}

void PicturePlacement::OnStart() {
  animator_ = Object().GetInChildren<Animator>();
}

void PicturePlacement::OnEnable() {
  RunData<Standing>().push_back(this);
  Appear();
}

void PicturePlacement::OnDisable() {
  std::erase(RunData<Standing>(), this);
}

void PicturePlacement::Take(const PictureSpot& seat, double looks, bool stays) {
  picture_->Order = seat.order;
  fightPosition_ = Object().WorldPosition();
  offset_ = seat.at - fightPosition_;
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
  hesitated_ = kTurnsAfter;  // no delay: the first frame already shows the right side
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
  if (stays_) {
    offset_ = offset_ - pushed;
    picture_->PictureOffset = picture_->PictureOffset - pushed;
  }
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  // Places are assigned only while the hero is on the field. A unit that appears before walks to its place
  // later instead of jumping.
  if (hero && !hero->Object().IsActive()) isNew_ = false;
  if (hero && &hero->Object() == &Object() && ((untilNext_ -= seconds) <= 0 || HasNewFigure())) {
    untilNext_ = kSeatingSeconds;
    PicturePlacer(*hero).PlaceAll();
  }
  Walk(seconds);
}

bool PicturePlacement::HasNewFigure() {
  return std::ranges::any_of(RunData<Standing>(), [](const PicturePlacement* seated) {
    return seated->isNew_ && !seated->IsScenery();
  });
}

void PicturePlacement::Walk(double seconds) {
  const PlayerEntity* unit = Object().Get<PlayerEntity>();
  const bool lies = unit && PlayerDieSystem::IsDie(*unit);
  if (lies) offset_ = picture_->PictureOffset;  // the fallen stay where they are
  const Vec2 way = offset_ - picture_->PictureOffset;
  const double length = way.Length();
  isWalking_ = length > (isWalking_ ? 0 : kSetsOff);
  const double speed = isWalking_ ? std::clamp(length * kAsideSpeed, kSlowest, kFastest) : 0;
  if (speed * seconds >= length) {
    picture_->PictureOffset = offset_;
  } else if (isWalking_) {
    picture_->PictureOffset = picture_->PictureOffset + way * (speed * seconds / length);
  }
  if (!animator_) return;
  animator_->Steps = speed / kFastest;
  if (!lies) Turn(seconds);
}

// Turns with a delay: in a crowd, a unit's next enemy is often behind it for a moment only.
void PicturePlacement::Turn(double seconds) {
  const bool isRight = animator_->Object().Scale().x < 0, wantsRight = looks_ != 0 ? looks_ > 0 : isRight;
  hesitated_ = wantsRight == isSeenRight_ ? 0 : hesitated_ + seconds;
  if (hesitated_ > kTurnsAfter || (hesitated_ > 0 && MustTurnAtOnce())) isSeenRight_ = wantsRight;
  picture_->IsTurned = isRight != isSeenRight_;
}

// Returns whether the unit attacks or is steered by the player. It then turns without delay.
bool PicturePlacement::MustTurnAtOnce() const {
  const PlayerEntity* unit = Object().Get<PlayerEntity>();
  if (!unit) return false;
  const AvatarStatusEnum status = unit->AvatarStatusType;
  return status == AvatarStatusEnum::AttackDelay || status == AvatarStatusEnum::SkillPlay ||
         status == AvatarStatusEnum::CustomMove;
}

}  // namespace Tessera
