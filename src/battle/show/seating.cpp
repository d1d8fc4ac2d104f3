#include "battle/show/seating.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <utility>
#include <vector>

#include "battle/effects/object_entity.h"
#include "battle/monsters/boss_entrance.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/figures.h"
#include "battle/show/seats.h"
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

using Standing = std::vector<Seated*>;  // all who stand on the field

// The lower, the sooner he takes his place. Others have their distance from the hero on top.
constexpr double kGreatBoss = -1, kStruck = 0, kBoss = 1, kFriendsEnemy = 2, kFriend = 3, kOther = 4,
                 kFollower = 100;

struct Guest {
  Seated* seated;
  const ObjectEntity* fighter;  // nullptr for who only comes along
  Vec2 own;                     // where the fight has him
  Seat seat;
  double rank;
};

// Where somebody wants to stand, and whom he looks at from there.
struct Wish {
  Vec2 place;
  const Seat* enemy = nullptr;
};

Seat SeatOfFollower(const Seated& follower) {
  const double size = follower.Object().Scale().y;
  return {.at = follower.Place(),
          .half = kFollowerShape.x * size,
          .height = kFollowerShape.y * size,
          .farthest = GameWorldView().HalfInSight() - kFollowerShape.x * size,
          .air = kFollowerAir,
          .slides = kReturnsHome,
          .order = kBehind};
}

Seat SeatOf(const ObjectEntity& fighter) {
  const Figure figure = Figure::Of(fighter);
  Seat seat{.at = figure.Place(),
            .half = figure.HalfPicture(),
            .height = figure.Height(),
            .face = figure.FaceFrom()};
  const double edge = GameWorldView().HalfInSight();
  seat.farthest = std::max(0., edge - seat.half);
  // Where nobody fights at his side, people belong to their places.
  if (!figure.monster && !StageKind::Played().hasPartners) seat.slides = kReturnsHome;
  // A boss who is a picture, and not a person. His tail may lie behind others, but not outside.
  if (!figure.isBoss || !figure.monster->MonsterBodySpriteRenderer) return seat;
  seat.half = kBossPicture * BossReach(*figure.monster, seat.at.y, true);
  seat.farthest = std::max(kGreatFromMiddle, edge - BossReach(*figure.monster, seat.at.y, false));
  // The great stand behind everybody, like a mountain.
  if (seat.half > kGreat) seat.order = kBehind;
  return seat;
}

// On that side of an enemy, face to face.
Vec2 Facing(const Seat& seat, const Seat& enemy, double side) {
  return {enemy.at.x + side * (kBlade + kShoulders * (seat.half + enemy.half)), enemy.at.y};
}

// Whether that place is within reach of him, where the fight has him or where there is room for him.
bool IsMet(const Guest& guest, Vec2 place) {
  const double way = std::min(Distance(guest.own, place), Distance(guest.seat.InSight(guest.own), place));
  return way < kMelee + guest.seat.half;
}

class Company {
 public:
  explicit Company(const PlayerEntity& hero)
      : hero_(hero), seenFrom_(AsideOfScenery()), heroAt_(hero.Object().WorldPosition() + seenFrom_) {
    FindGuests();
    FindStruck();
  }

  void TakeSeats() {
    SeatHero();
    for (Guest& guest : guests_) {
      const Wish wish = WishOf(guest);
      guest.seat.at = seats_.Take(guest.seat, wish.place, guest.seated->Place());
      guest.seated->Take(guest.seat, SideOf(guest, wish.enemy), wish.place != guest.own);
      if (!isFight_ && &guest == &guests_[0] && guest.rank <= kBoss) KeepFreeTo(guest.seat);
    }
  }

 private:
  // Who fills the field is seen at one place, and so is the fight around him: before his feet.
  static Vec2 AsideOfScenery() {
    const Standing& all = RunData<Standing>();
    const auto scenery = std::ranges::find_if(all, &Seated::IsScenery);
    return scenery == all.end() ? Vec2() : (*scenery)->Place() - (*scenery)->Object().WorldPosition();
  }

  // By rank. Who has fallen lies where he is.
  void FindGuests() {
    for (Seated* seated : RunData<Standing>()) {
      const ObjectEntity* fighter = seated->Object().Get<ObjectEntity>();
      if (&seated->Object() == &hero_.Object() || seated->IsScenery()) continue;
      if (fighter && fighter->PlayerEnt && PlayerDieSystem::IsDie(*fighter->PlayerEnt)) continue;
      const Vec2 own = seated->Object().WorldPosition() + seenFrom_;
      const Seat seat = fighter ? SeatOf(*fighter) : SeatOfFollower(*seated);
      guests_.push_back({seated, fighter, own, seat, fighter ? RankOf(*fighter, seat, own) : kFollower});
    }
    std::ranges::stable_sort(guests_, {}, &Guest::rank);
  }

  double RankOf(const ObjectEntity& fighter, const Seat& seat, Vec2 own) const {
    const MonsterEntity* monster = fighter.MonsterEnt.Get();
    if (seat.order == kBehind) return kGreatBoss;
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

  // Between two blows the hero has no target; a boss stays where he faces him. Beside the great he stands
  // also while he strikes others, or he would stand on them.
  void FindStruck() {
    if (hero_.IsCustomMove) return;  // he is seen where the player steers him
    for (Guest& guest : guests_) {
      if (guest.rank > kBoss || struck_) return;
      guest.seat.face = kStruckFaceFrom;
      guest.seat.slides = kStruckSlides;
      if (IsMet(guest, heroAt_)) struck_ = &guest;
    }
  }

  // He makes room for the great: they must be seen as well, and level with him.
  void SeatHero() {
    seat_ = SeatOf(*hero_.ObjectEnt);
    seat_.order = kHeroOrder;
    seat_.air = kAir;
    Vec2 place = heroAt_;
    if (struck_) {
      side_ = struck_->seat.at.x < seat_.at.x ? -1 : 1;
      double gap = Facing(struck_->seat, seat_, 1).x - seat_.at.x;
      // Where the picture is too narrow for both, he stands before the edge of the great, clear of the icons.
      const double room = seat_.farthest + struck_->seat.farthest;
      if (gap > room) {
        struck_->seat.half -= (gap - room) / kShoulders;
        gap = room;
      }
      place.x = side_ * std::min(side_ * place.x, struck_->seat.farthest - gap);
      place.y = struck_->seat.InSight({place.x + side_ * gap, place.y}).y;
    }
    seat_.at = seats_.Take(seat_, place, place);
    hero_.Object().Get<Seated>()->Take(seat_, struck_ ? side_ : 0, place != heroAt_);
    hero_.SortingGroupCom->RaiseFor(2 * kSeatingSeconds);  // nothing but words and numbers passes before him
  }

  // Nobody stands between two who are about to fight, nor behind the names under which they meet.
  void KeepFreeTo(const Seat& enemy) {
    Seat between{.at = (enemy.at + seat_.at) * .5, .half = std::abs(enemy.at.x - seat_.at.x) / 2};
    between.height = seat_.height;
    between.face = 0;
    if (!StageKind::Played().hasPartners) {
      between.half += seat_.half;
      between.height += kNameplate;
    }
    seats_.Keep(between);
  }

  Wish WishOf(Guest& guest) {
    if (!guest.fighter) return {PlaceBesideHero(*guest.seated)};
    if (&guest == struck_) return {Facing(guest.seat, seat_, side_), &seat_};
    // Whoever has come to the hero looks at him, also from the place that was left.
    if (guest.fighter->MonsterEnt) return {guest.own, IsMet(guest, heroAt_) ? &seat_ : nullptr};
    if (isFight_) guest.seat.slides = kReturnsHome;
    const Guest* enemy = EnemyOf(guest);
    if (!enemy || enemy->rank > kFriendsEnemy) return {guest.own};
    // Before the fight they are at their places already.
    if (isFight_ && !IsMet(*enemy, guest.own)) return {guest.own};
    // The hero has the other side.
    const double side = enemy == struck_ ? side_ : guest.own.x < enemy->own.x ? -1 : 1;
    if (enemy->seat.order != kBehind) return {Facing(guest.seat, enemy->seat, side), &enemy->seat};
    guest.seat.slides = kSlidesAtGreat;
    const Vec2 place = kAtGreat[friendsAtGreat_++ % std::size(kAtGreat)];
    return {enemy->seat.at + Vec2{side * place.x, place.y}, &enemy->seat};
  }

  // In a fight they don't care for a step; in its pauses they stand in order.
  Vec2 PlaceBesideHero(const Seated& follower) const {
    const Vec2 beside = follower.Beside, last = follower.Place();
    const Vec2 place = seat_.at + Vec2{hero_.IsFlip ? beside.x : -beside.x, beside.y};
    return isFight_ && Distance(place, last) < kNearHim ? last : place;
  }

  // Before the first blow and between two nobody has a target; friends stay at the great.
  const Guest* EnemyOf(const Guest& guest) const {
    const PlayerEntity* unit = guest.fighter->PlayerEnt.Get();
    if (!unit) return nullptr;
    const ObjectEntity* target = unit->PlayerTargetingCom.TargetObjectEnt.Get();
    return target || !struck_ || struck_->seat.order != kBehind ? Find(target) : struck_;
  }

  const Guest* Find(const ObjectEntity* fighter) const {
    const auto found = std::ranges::find(guests_, fighter, &Guest::fighter);
    return fighter && found != guests_.end() ? &*found : nullptr;
  }

  // From where he is seen, or he would walk backwards to the other side of his enemy.
  static double SideOf(const Guest& guest, const Seat* enemy) {
    if (!enemy) return 0;
    const Vec2 from = guest.seated->IsNew() ? guest.seat.at : Figure::Of(*guest.fighter).Place();
    return from.x < enemy->at.x ? 1 : -1;
  }

  const PlayerEntity& hero_;
  const Vec2 seenFrom_;  // the fight's own places
  const Vec2 heroAt_;    // where the fight has him
  const bool isFight_ = RunData<GetDataRealTime>().IsBattleStart;
  std::vector<Guest> guests_;
  Guest* struck_ = nullptr;  // whom he strikes, when he is there
  Seat seat_;                // the hero's
  double side_ = 0;          // on which the struck one stands
  Seats seats_;
  size_t friendsAtGreat_ = 0;
};

}  // namespace

void Seated::OnAwake() {
  picture_ = Object().Get<SortingGroup>();
}

void Seated::OnStart() {
  animator_ = Object().GetInChildren<Animator>();
}

void Seated::OnEnable() {
  RunData<Standing>().push_back(this);
  Appear();
}

void Seated::OnDisable() {
  std::erase(RunData<Standing>(), this);
}

void Seated::Take(const Seat& seat, double looks, bool stays) {
  picture_->Order = seat.order;
  own_ = Object().WorldPosition();
  aside_ = seat.at - own_;
  looks_ = looks;
  stays_ = stays;
  if (std::exchange(isNew_, false)) picture_->Aside = aside_;
}

void Seated::WaitAt(Vec2 place) {
  const double way = place.x - (Object().WorldPosition() + picture_->Aside).x;
  aside_ = place - Object().WorldPosition();
  looks_ = std::abs(way) > kSetsOff ? way : -place.x;  // at last to the middle
  stays_ = true;
}

void Seated::Stay(double seconds) {
  aside_ = picture_->Aside;
  stays_ = true;
  untilNext_ = seconds;
}

void Seated::OnBodyTurned() {
  picture_->IsTurned = !picture_->IsTurned;
}

void Seated::Appear() {
  ForgetPlace();
  StartRoutine(ComeIntoSight(), *this);
}

// Or its next place would follow from where it was seen last.
void Seated::ForgetPlace() {
  picture_->Aside = aside_ = {};
  looks_ = 0;
  stays_ = false;
  isNew_ = true;
  isWalking_ = false;
  hesitated_ = kTurnsAfter;  // already, so that the first picture shows it right
}

// Where it is seen is settled in the next frame. Until then nothing of it may show, nor its shadow or its
// life.
Routine Seated::ComeIntoSight() {
  Object().SetOpacity(0);
  co_await NextFrame();
  Object().SetOpacity(1);
}

bool Seated::IsScenery() const {
  return picture_->Order < kBehind;
}

Vec2 Seated::Place() const {
  return Object().WorldPosition() + aside_;
}

void Seated::OnUpdate(double seconds) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return ForgetPlace();
  const Vec2 pushed = Object().WorldPosition() - own_;
  own_ = own_ + pushed;
  if (stays_) {
    aside_ = aside_ - pushed;
    picture_->Aside = picture_->Aside - pushed;
  }
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  // Who comes while the hero is gone is seen before there is a place for him, and walks there.
  if (hero && !hero->Object().IsActive()) isNew_ = false;
  if (hero && &hero->Object() == &Object() && ((untilNext_ -= seconds) <= 0 || HasSomebodyArrived())) {
    untilNext_ = kSeatingSeconds;
    Company(*hero).TakeSeats();
  }
  Walk(seconds);
}

bool Seated::HasSomebodyArrived() {
  return std::ranges::any_of(RunData<Standing>(),
                             [](const Seated* seated) { return seated->isNew_ && !seated->IsScenery(); });
}

void Seated::Walk(double seconds) {
  const PlayerEntity* unit = Object().Get<PlayerEntity>();
  const bool lies = unit && PlayerDieSystem::IsDie(*unit);
  if (lies) aside_ = picture_->Aside;  // where he has fallen
  const Vec2 way = aside_ - picture_->Aside;
  const double length = way.Length();
  isWalking_ = length > (isWalking_ ? 0 : kSetsOff);
  const double speed = isWalking_ ? std::clamp(length * kAsideSpeed, kSlowest, kFastest) : 0;
  if (speed * seconds >= length) {
    picture_->Aside = aside_;
  } else if (isWalking_) {
    picture_->Aside = picture_->Aside + way * (speed * seconds / length);
  }
  if (!animator_) return;
  animator_->Steps = speed / kFastest;
  if (!lies) Turn(seconds);
}

// In a crowd somebody's next enemy often stands behind him for a moment only.
void Seated::Turn(double seconds) {
  const bool isRight = animator_->Object().Scale().x < 0, wantsRight = looks_ != 0 ? looks_ > 0 : isRight;
  hesitated_ = wantsRight == isSeenRight_ ? 0 : hesitated_ + seconds;
  if (hesitated_ > kTurnsAfter || (hesitated_ > 0 && IsInEarnest())) isSeenRight_ = wantsRight;
  picture_->IsTurned = isRight != isSeenRight_;
}

// Who strikes or is steered turns at once.
bool Seated::IsInEarnest() const {
  const PlayerEntity* unit = Object().Get<PlayerEntity>();
  if (!unit) return false;
  const AvatarStatusEnum status = unit->AvatarStatusType;
  return status == AvatarStatusEnum::AttackDelay || status == AvatarStatusEnum::SkillPlay ||
         status == AvatarStatusEnum::CustomMove;
}

}  // namespace Tessera
