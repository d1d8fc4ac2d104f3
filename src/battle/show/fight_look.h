// Constants for how a fight looks. None of them affects its course. Unless noted otherwise, distances are in
// units of the field, times in seconds, and sizes are factors.
#pragma once

#include "engine/vec2.h"
#include "engine/view/world_view.h"

namespace Tessera::FightLook {

// --- Drawing order

constexpr int kBehind = -1, kHeroOrder = 1, kBurstOrder = 2;
constexpr double kHeroLight = 3.2;  // width of the ring on the ground that makes the hero easy to find

// --- Places of the pictures, see picture_placement.h

constexpr double kPlacementSeconds = .1;  // interval at which places are assigned
// Two pictures can hide each other if their horizontal distance is less than kShoulders times the sum of
// their half widths. Other pictures shouldn't cover a monster's face, which begins at the share kFaceFrom of
// its height. For the hero's opponent, kOpponentFaceFrom replaces kFaceFrom, so that nearly the whole
// opponent stays visible.
constexpr double kShoulders = .85, kFaceFrom = .45, kOpponentFaceFrom = .1;
constexpr double kRow = .4;   // minimum vertical distance between pictures that overlap horizontally
constexpr double kAir = .45;  // extra distance around the hero
// A picture that makes room above or below another also moves aside, by this share of its half width.
// Otherwise crowds would form columns.
constexpr double kAside = .4;
// A picture takes the place with the lowest cost. kHidden is the cost of a completely hidden face,
// kDetourCost that of each unit of distance from the place it wants. The others are costs per unit that it
// has to walk: kOpponentMoveCost for the hero's opponent, kMoveCostAtWideBoss for friends who fight an
// oversized boss, kHomeMoveCost for figures that should return to their own places, and kMoveCost for all
// others.
constexpr double kHidden = 9, kDetourCost = .5, kMoveCost = 1.6, kOpponentMoveCost = .1,
                 kMoveCostAtWideBoss = .4, kHomeMoveCost = .2;
constexpr double kFollowerTolerance = 2;  // in a fight, a follower this close to its place doesn't move
constexpr double kNameplate = 1;          // space that a name needs above the head
constexpr double kFarSpot = 5;            // free places are searched next to pictures up to this far away
// Lowest and highest position of the feet. Tall figures have a lower upper limit, so that their heads stay
// visible, but it is never below kHighestOfTallest, even if a head then ends behind the boss bar.
constexpr double kLowest = -4, kHighest = 4.4, kHighestOfTallest = 0;
constexpr double kMelee = 2.4;  // a unit this close to an enemy's picture counts as fighting it
// Gap between two opponents. If it were smaller, they would make room for each other.
constexpr double kOpponentGap = kAir;
// Bosses are placed as if they were narrower: their half width counts as kBossPicture times the distance from
// the feet to the front edge. If this half width exceeds kWideBossReach, the boss is oversized and painted
// behind other fighters.
constexpr double kWideBossReach = 1.8;
constexpr double kBossPicture = .75;
constexpr double kWideBossFromMiddle = .9;  // bosses too wide for the screen may be this far from its middle
// Places of friends who fight an oversized boss, relative to its feet: x away from the hero, y up.
constexpr Vec2 kSpotsAtWideBoss[] = {{1.9, -.5}, {.2, -2}, {-1.5, -2.5}};
constexpr Vec2 kFollowerShape{1.2, 2.6};  // half the width, and the height, of a follower of size 1
constexpr double kFollowerAir = .35;      // extra distance; otherwise followers would look piled up
// Pictures walk to their places if these are more than kSetsOff away. The speed is kAsideSpeed times the
// remaining distance, but at least kSlowest and at most kFastest units per second.
constexpr double kAsideSpeed = 7, kSlowest = 1.2, kFastest = 4.5, kSetsOff = .35;
// Seconds before a picture turns round. With a shorter delay, it would often turn straight back.
constexpr double kTurnsAfter = .15;

constexpr double kNameSeconds = 3;  // in a fight, names fade after this time

// --- A hit. The hero's hits use kHits, by tier, or kSkillHit; all others use kQuietHit

struct HitLook {
  double freezeSeconds;  // seconds for which attacker and target freeze
  double burst;          // size of the burst on the target
  double recoil;         // distance by which the target's picture recoils
  double zoom;           // share by which the camera zooms in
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
// Skill hits come in quick succession and have effects of their own, so each gets a weak reaction.
constexpr HitLook kSkillHit{0, .8, .12, 0, 0, .5};
constexpr double kSlash = .6;  // size of the swirl around a critical hit
// Strength of the white flash when a quiet hit or a skill hits a boss. Such hits can be frequent, and
// something large that flashes more than three times a second can cause seizures.
constexpr double kFrequentWhiteOfBoss = .15;
constexpr double kWhiteAfterFreeze = .7;  // share of the white that is left when the freeze ends
constexpr double kBossRecoil = .4;        // factor on the recoil of bosses
constexpr double kTremble = .09;
constexpr double kRecoilOut = .05, kRecoilBack = .15, kWhiteSeconds = .1;
constexpr double kZoomIn = .033, kZoomOut = .18;
constexpr double kBurstTowards = .15;  // shift towards the attacker, as a share of the target's half width
// Size of the damage numbers when the hero hits an enemy that isn't his target.
constexpr double kSecondaryHitSize = 1.3;
constexpr double kHighestNumber = 2.5;  // damage numbers start at most this high above the target's feet

// --- A kill, by the tier of the last hit

struct FallLook {
  double freezeSeconds;
  double way, height;  // length and height of the flight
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
constexpr Vec2 kImpactShape{.82, 1.12};
constexpr double kImpactShift = .18;
constexpr double kFallFrom = 1.1, kFallTo = .85;  // size at the start and at the end of the flight
constexpr double kFallWhite = .33;                // share of the flight after which the white has faded
constexpr double kShadowLoss = .4;                // share by which the shadow shrinks at the top of the arc
constexpr double kVanish = .1;

// --- The death of a boss

constexpr WorldView::Zoom kBossEndZoom{.12, .07, .5, .45};
constexpr double kBossEndShake = .8, kBossCrackShake = .35;
constexpr double kBossTremble = .12, kBossSwell = .12;
struct BossCrack {
  double at;
  Vec2 place;  // relative to the boss's feet
};
constexpr BossCrack kBossCracks[] = {{.2, {-.7, .5}}, {.34, {.8, 1}}, {.48, {-.1, 1.6}}};
constexpr double kBossThrown = .62, kBossThrow = 1.2, kBossTurn = 40, kBossGone = .3;
constexpr int kBossPuffs = 5;
constexpr Vec2 kBossRing{1.4, 1};

// --- Between two phases, and after a victory

constexpr double kCheerFaster = 1.07;  // factor on the cheering speed from one friend to the next
// The hero leaps away between two phases. The stage hides him .5 s after the end of a phase, in mid-leap.
constexpr double kLeapAt = .38, kCrouch = .05, kLeap = .1;
constexpr double kLeapHeight = 3, kLandFrom = .8, kLand = .12;
// Places of the friends who wait for the hero, from left to right.
constexpr Vec2 kFriendsSeen[] = {{-4.4, -.4}, {-2.8, .3}, {0, -1.9}, {2.6, .3}, {4.2, -.4}};
constexpr double kExitAt = .9;  // late enough that everybody is still there when "VICTORY!" appears
constexpr double kExitApart = .06, kExitHop = .16;
constexpr WorldView::Zoom kVictoryZoom{.3, .3, 1.35, .01};  // lasts until the black wall has closed
constexpr double kWordHeight = 557;  // canvas pixels from the top down to the word "VICTORY!"

// --- Loot

constexpr double kCoinGrows = .5;  // share by which loot is larger halfway through its flight
constexpr double kGatherSeconds = .4, kGatherRing = .8, kIntoHands = .15;
// Minimum and maximum delay before a piece of loot flies to the place where the loot gathers.
constexpr Vec2 kGatherAfter{.05, .3}, kGatherAfterOfBoss{.02, .45};

}  // namespace Tessera::FightLook
