#include "art/hero/poses.h"

#include <map>

#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

struct Bone {
  double degrees = 0, x = 0, y = 0, stretch = 1;

  QTransform Around(Point pivot) const {
    return QTransform()
        .translate(pivot.x() + x, pivot.y() + y)
        .rotate(degrees)
        .scale(stretch, 1)
        .translate(-pivot.x(), -pivot.y());
  }
};

struct Pose {
  Bone root, body, head, rightArm, weapon, leftArm, rightFoot, leftFoot, back;
};

const std::map<QString, Pose> kPoses = {
    {"Idle", {.head = {-1.5}, .rightArm = {14}, .weapon = {-62}, .leftArm = {-16}}},
    {"Run",
     {.root = {7, 0, -10},
      .body = {4},
      .head = {-2, 8, 2},
      .rightArm = {58},
      .weapon = {-140},
      .leftArm = {-54, 4},
      .rightFoot = {46, -26, -20},
      .leftFoot = {-26, 18, -8},
      .back = {20}}},
    {"Attack",
     {.root = {6, 16},
      .body = {9},
      .head = {0, 4, 4},
      .rightArm = {-74, 44, 4},
      .weapon = {132},
      .leftArm = {60, -10},
      .rightFoot = {18, -38},
      .leftFoot = {-6, 32},
      .back = {24, 0, 0, 1.25}}},
    {"Leap",
     {.root = {10},
      .body = {6},
      .head = {-6, 4, 2},
      .rightArm = {-82, 50, 0},
      .weapon = {176},
      .leftArm = {66, -6, -4},
      .rightFoot = {62, -44, -6},
      .leftFoot = {-30, 40, 2}}},
    {"Cast",
     {.root = {-2, 0, -30},
      .body = {-3},
      .head = {-5},
      .rightArm = {70, -40},
      .weapon = {-112},
      .leftArm = {-104, 12, -2},
      .rightFoot = {20},
      .leftFoot = {14},
      .back = {10, 0, 0, 1.15}}},
    {"Die",
     {.root = {-84, 40, -26},
      .head = {-6},
      .rightArm = {40},
      .weapon = {136},
      .leftArm = {-80},
      .rightFoot = {22},
      .leftFoot = {-24}}},
};

}  // namespace

QTransform PartTransform(const QString& poseName, const QString& part) {
  const Pose& pose = kPoses.at(poseName);
  const QTransform root = pose.root.Around({0, -60});
  const QTransform body = pose.body.Around({0, -40}) * root;
  const QTransform rightArm = pose.rightArm.Around(kRightShoulder) * body;
  const std::map<QString, QTransform> moved = {
      {"Parts_R_Foot", pose.rightFoot.Around({-20, -40}) * root},
      {"Parts_L_Foot", pose.leftFoot.Around({24, -40}) * root},
      {"Parts_Back", pose.back.Around({0, -110}) * body},
      {"Parts_R_Arm", rightArm},
      {"Parts_RCArm", rightArm},
      {"Parts_R_Weapon", pose.weapon.Around(kRightHand) * rightArm},
      {"Parts_L_Arm", pose.leftArm.Around(kLeftShoulder) * body},
      {"Parts_LCArm", pose.leftArm.Around(kLeftShoulder) * body},
  };
  if (const auto found = moved.find(part); found != moved.end()) return found->second;
  for (const char* onHead : {"Parts_Head", "Parts_Eyes", "Parts_Glasses", "Parts_Hair", "Parts_Back_2"})
    if (part == onHead) return pose.head.Around({0, -120}) * body;
  return body;
}

}  // namespace Tessera::Art
