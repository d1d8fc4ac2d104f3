// Every value of what one sees of a fight beyond the fight itself, in one place. None of them changes its
// course, and in power-save mode nothing of it runs. Distances are units of the field, times seconds, sizes
// shares.
#pragma once

#include "engine/vec2.h"
#include "engine/view/world_view.h"

namespace Tessera::FightLook {

// --- Who stands in front

constexpr int kBehind = -1, kHeroOrder = 1, kBurstOrder = 2;
constexpr double kHeroLight = 3.2;  // width of the ring on the ground, by which one finds him

// --- Who makes way for whom

constexpr double kSeatingSeconds = .1;  // from one look for places to the next
// Two pictures hide each other when they are nearer to the side than this share of both halves, and the one
// in front reaches above this share of the other's height, where the face begins.
constexpr double kShoulders = .85, kFaceFrom = .45, kStruckFaceFrom = .1;
constexpr double kRow = .4;   // nobody stands nearer before another
constexpr double kAir = .45;  // more around the hero
// What counts when somebody looks for a place: all of a face that is hidden, each unit away from his own
// place, and each unit that he has to walk; less of whom the hero strikes, and of friends at the great.
constexpr double kHidden = 9, kReturns = .5, kSlides = 1.6, kStruckSlides = .1, kSlidesAtGreat = .4,
                 kReturnsHome = .2;
constexpr double kNearHim = 2;    // so near to his place, a follower doesn't move for it during a fight
constexpr double kNameplate = 1;  // what a name needs above the head
constexpr double kFarSeat = 5;    // who is farther away is in nobody's way
// How low and how high somebody may stand. Who is tall stands lower, but nobody has to go below the last
// value: the heads of the tallest end behind the boss bar.
constexpr double kLowest = -4, kHighest = 4.4, kHighestOfTallest = 0;
constexpr double kMelee = 2.4;           // who is nearer to an enemy's body than this is fighting him
constexpr double kBlade = kAir;          // between two who fight; nearer, they would make way for each other
constexpr double kGreat = 1.8;           // bosses who reach farther to each side are drawn behind everybody
constexpr double kBossPicture = .75;     // the share of a boss's reach that others leave free
constexpr double kGreatFromMiddle = .9;  // so far aside may also those stand who are too wide for the screen
// Where friends strike the great, from their feet: outwards, on the side that the hero leaves free, and up.
constexpr Vec2 kAtGreat[] = {{1.9, -.5}, {.2, -2}, {-1.5, -2.5}};
constexpr Vec2 kFollowerShape{1.2, 2.6};  // half as wide, and as high, as one of size 1 is
constexpr double kFollowerAir = .35;      // or they would look piled up
// Pictures walk to their places: units a second, more for a longer way, and none sets off for less than a
// step.
constexpr double kAsideSpeed = 7, kSlowest = 1.2, kFastest = 4.5, kSetsOff = .35;
constexpr double kTurnsAfter = .15;  // shorter, and they would turn round and back again

constexpr double kNameSeconds = 3;  // somebody is introduced, and then known

// --- A hit, by its tier. Only the hero's own are loud

struct HitLook {
  double still;   // striker and victim keep the pose of the blow
  double burst;   // size
  double recoil;  // of the victim, away from who struck
  double nearer;  // the picture comes
  double shake;
  double white = 1;
};
constexpr HitLook kHits[] = {
    {.033, 1.3, .24, 0, 0},
    {.067, 1.5, .34, 0, 0},
    {.1, 1.7, .44, .025, .15},
    {.133, 1.9, .54, .05, .3},
};
constexpr HitLook kQuietHit{0, .65, .06, 0, 0, .45};
// Skills strike many and often, and are loud enough themselves.
constexpr HitLook kSkillHit{0, .8, .12, 0, 0, .5};
constexpr double kSlash = .6;  // size of the swirl around a critical one
constexpr double kQuietWhiteOfBoss = .15;
constexpr double kAfterwards = .7;  // what is left of the white when they move on
constexpr double kBossRecoil = .4;  // beside that of others
constexpr double kTremble = .09;
constexpr double kRecoilOut = .05, kRecoilBack = .15, kWhiteSeconds = .1;
constexpr double kZoomIn = .033, kZoomOut = .18;
constexpr double kBurstTowards = .15;  // of half the victim's body, to who struck
constexpr double kHitAlong =
    1.3;  // size of the numbers of those whom the hero only hits along, beside friends'
constexpr double kHighestNumber = 2.5;  // above the victim's feet

// --- A kill, by the tier of the last hit

struct FallLook {
  double still;
  double way, height;  // of the flight
  double seconds;
  double turn;  // degrees
};
constexpr FallLook kFalls[] = {
    {.067, 3.4, 1.3, .3, 140},
    {.067, 3.9, 1.6, .34, 200},
    {.1, 4.4, 2, .38, 260},
    {.133, 4.9, 2.6, .42, 320},
};
constexpr FallLook kQuietFall{.033, 2.2, .9, .26, 80};
constexpr Vec2 kStruckShape{.82, 1.12};
constexpr double kStruckWay = .18;
constexpr double kFallFrom = 1.1, kFallTo = .85;  // size on the way
constexpr double kFallWhite = .33;                // the share of the way after which it has its colours again
constexpr double kShadowLoss = .4;                // at the top of the arc
constexpr double kVanish = .1;

// --- The end of a boss

constexpr WorldView::Approach kBossEndZoom{.12, .07, .5, .45};
constexpr double kBossEndShake = .8, kBossCrackShake = .35;
constexpr double kBossWhite = .17, kBossTremble = .12, kBossSwell = .12;
struct BossCrack {
  double at;
  Vec2 place;  // on its body
};
constexpr BossCrack kBossCracks[] = {{.2, {-.7, .5}}, {.34, {.8, 1}}, {.48, {-.1, 1.6}}};
constexpr double kBossThrown = .62, kBossThrow = 1.2, kBossTurn = 40, kBossGone = .3;
constexpr int kBossPuffs = 5;
constexpr Vec2 kBossRing{1.4, 1};

// --- Between two phases, and after a victory

constexpr double kCheerFaster = 1.07;                       // each friend than the last
constexpr double kLeapAt = .38, kCrouch = .05, kLeap = .1;  // the light takes him at .5
constexpr double kLeapHeight = 3, kLandFrom = .8, kLand = .12;
// From left to right: where friends are seen who wait for the hero.
constexpr Vec2 kFriendsSeen[] = {{-4.4, -.4}, {-2.8, .3}, {0, -1.9}, {2.6, .3}, {4.2, -.4}};
constexpr double kFarewellAt = .9;  // the word of victory finds them there
constexpr double kFarewellApart = .06, kFarewellHop = .16;
constexpr WorldView::Approach kVictoryZoom{.3, .3, 1.35, .01};  // until the wall between the stages is black
constexpr double kWordHeight = 557;                             // canvas pixels: the middle of "VICTORY!"

// --- Loot

constexpr double kCoinGrows = .5;  // in the middle of the way
constexpr double kGatherSeconds = .4, kGatherRing = .8, kIntoHands = .15;
constexpr Vec2 kGatherAfter{.05, .3}, kGatherAfterOfBoss{.02, .45};  // from, to

}  // namespace Tessera::FightLook
