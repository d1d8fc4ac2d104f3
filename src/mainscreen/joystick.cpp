#include "mainscreen/joystick.h"

#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_animation.h"
#include "battle/world_manager.h"
#include "engine/canvas/layouts.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

constexpr double kRadius = 130;    // of the background, in canvas pixels
constexpr double kDeadZone = .12;  // share of the radius

Routine StartMove() {
  co_await NextFrame();
  PlayerManager::GetInstance().CustomMoveSys.OnCustomMove();
}

}  // namespace

void DynamicJoystick::OnInit() {
  Button& area = ButtonUIDic[ButtonEnum::Button_Touch_Area];
  area.OnPointerDown.Add({this, &DynamicJoystick::OnPointerDown});
  area.OnPointerUp.Add({this, &DynamicJoystick::OnPointerUp});
  area.OnDrag.Add({this, &DynamicJoystick::OnDrag});
  ShowBackground(false);
}

void DynamicJoystick::ShowBackground(bool isShown) {
  GetObjectUIDic[GetObjectEnum::Get_Background].SetActive(isShown);
}

void DynamicJoystick::OnPointerDown() {
  const PlayerEntity* player = WorldManager::GetInstance().PlayerEnt;
  if (!player || player->AvatarStatusType == AvatarStatusEnum::Stun || player->IsDashPlay) return;
  isUseHandle_ = true;
  hasPlace_ = false;
  RestartRoutine(customMoveHandle_, StartMove(), this);
}

void DynamicJoystick::OnDrag(Vec2 finger) {
  if (!isUseHandle_) return;
  if (!hasPlace_) centre_ = finger;
  hasPlace_ = true;
  Vec2 way = finger - centre_;
  // Beyond the rim the finger pulls the background along.
  if (const double length = way.Length(); length > kRadius) {
    way = way * (kRadius / length);
    centre_ = finger - way;
  }
  GetObjectUIDic[GetObjectEnum::Get_Background].SetPosition(centre_);
  GetObjectUIDic[GetObjectEnum::Get_Handle].SetPosition(way);
  ShowBackground(true);

  const Vec2 input{way.x / kRadius, -way.y / kRadius};
  PlayerManager::GetInstance().CustomMoveSys.Direction = input.Length() > kDeadZone ? input : Vec2{};
}

void DynamicJoystick::OnPointerUp() {
  if (!isUseHandle_) return;
  OnPointerOff();
  if (PlayerEntity* player = WorldManager::GetInstance().PlayerEnt)
    PlayerBehaviorAnimationSystem::OnAttack(*player);
}

void DynamicJoystick::OnPointerOff() {
  if (!isUseHandle_) return;
  isUseHandle_ = false;
  customMoveHandle_.Stop();
  PlayerCustomMoveSystem& move = PlayerManager::GetInstance().CustomMoveSys;
  move.Direction = {};
  move.SetCustomMoveEnd();
  ShowBackground(false);
}

// --- Showing and hiding

void JoystickSystem::OnInit() {
  SetJoystick();
  OnJoystickClose();
}

void JoystickSystem::SetJoystick() {
  SceneObject& object = Layouts::Create(DynamicJoystick::kLayout, &Object());
  object.SetAsFirstSibling();  // all other screens get touches first
  joystick_ = object.Add<DynamicJoystick>();
  joystick_->OnInit();
}

void JoystickSystem::OnJoystickOpen() {
  isWanted_ = true;
  Refresh();
}

void JoystickSystem::OnJoystickClose() {
  isWanted_ = false;
  Refresh();
}

void JoystickSystem::SetCovered(bool isCovered) {
  isCovered_ = isCovered;
  Refresh();
}

void JoystickSystem::Refresh() {
  const bool isShown = isWanted_ && !isCovered_;
  if (!isShown) joystick_->OnPointerOff();
  joystick_->SetActive(isShown);
}

}  // namespace Tessera
