#include "contents/town/npc_entity.h"

#include <algorithm>

#include "battle/effects/object_entity.h"
#include "battle/units/player_entity.h"
#include "battle/units/speech_bubble.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_labels.h"
#include "battle/world_manager.h"
#include "companions/skins/skin_equip.h"
#include "companions/skins/skin_table.h"
#include "contents/town/npc_table.h"
#include "contents/town/townspeople.h"
#include "core/managers/get_data_real_time.h"
#include "core/text/get_word.h"
#include "engine/clock.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

constexpr double kWalk = 2.5;    // units per second
constexpr double kArrived = .1;  // units from the goal
constexpr double kBetween = 1;   // seconds before each step of a daily routine
constexpr double kLookAgain = .5;

// While somebody talks, the others skip the lines of their daily routines.
bool IsSomebodyTalking() {
  return std::ranges::any_of(WorldManager::GetInstance().NpcEntList,
                             [](const NpcEntity* npc) { return npc->IsTalking(); });
}

void Dress(PlayerEntity& figure, std::string_view skinKey) {
  const SkinSTO& skins = SkinSTO::GetInstance();
  const SkinInfo* skin = skins.SkinDic.Find(skinKey);
  if (!skin) skin = skins.PartnerSkinDic.Find(skinKey);
  if (skin) SkinEquipSystem::SetSkinFromSkinPartsDic(figure, *skin);
}

}  // namespace

NpcEntity* NpcEntity::Create(const NpcMapPlaceRowData& place) {
  const NpcInfo* info = NpcDataInfoSystem::GetNpcInfo(place.Npc_Key);
  if (!info) return nullptr;
  SceneObject& object = SceneObject::Create("Npc");
  PlayerEntity::Equip(object);
  NpcEntity& npc = object.Add<NpcEntity>();
  npc.NpcKey = place.Npc_Key;
  npc.place_ = &place;
  npc.figure_ = object.Get<PlayerEntity>();
  PlayerEntity& figure = *npc.figure_;
  figure.OnInit();
  figure.SetOtherPlayerWallColliderTriggerSet();
  figure.ObjectEnt->TeamNumber = WorldManager::GetInstance().PlayerEnt->ObjectEnt->TeamNumber;
  object.SetWorldPosition({place.Position_X, place.Position_Y});
  object.SetScale(place.Npc_Size);
  Dress(figure, info->Skin_Key);
  figure.PlayerNicknameCom->OnSetNickname(
      info->Name_Language_Key.empty() ? std::string() : GetWord::Key(info->Name_Language_Key));
  PlayerAvatarDirectionSystem::OnSetToSight(figure,
                                            place.Default_Direction_Type == NpcDefaultDirectionEnum::Right);
  PlayerBehaviorAnimationSystem::OnIdleForce(figure);
  return &npc;
}

bool NpcEntity::IsTalking() const {
  return figure_->DialogueCom->Object().IsActive();
}

void NpcEntity::OnRelease() {
  act_.Stop();
  face_.Stop();
  figure_->DialogueCom->OnCloseUI();
  Object().Destroy();
}

// --- Daily routine

void NpcEntity::OnStartAct() {
  RestartRoutine(act_, Act(), this);
}

Routine NpcEntity::Act() {
  const std::vector<const NpcActPatternRowData*> steps = NpcDataInfoSystem::GetActPatternList(NpcKey);
  if (steps.empty()) co_return;
  for (size_t at = 0;;) {
    co_await Seconds(kBetween);
    const NpcActPatternRowData& step = *steps[at];
    if (!step.Talk_Language_Key.empty() && !isInEyeContact_ && !IsSomebodyTalking())
      figure_->DialogueCom->OnShowDialogueByTalk(GetWord::Key(step.Talk_Language_Key));

    const std::vector<double>& values = step.Action_Values;
    switch (step.Action_Type) {
      case NpcPatternActionEnum::Idle:
        co_await Seconds(values.at(0));
        break;
      case NpcPatternActionEnum::RandomIdle:
        co_await Seconds(Chance().Between(values.at(0), values.at(1)));
        break;
      case NpcPatternActionEnum::TargetMove:
      case NpcPatternActionEnum::RandomMove:
        for (const Vec2 goal = GoalOf(step); !Walk(goal);) co_await NextFrame();
        break;
    }
    const size_t next =
        step.Next_Index > 0 ? size_t(step.Next_Index - 1) : Chance().Whole(0, int(steps.size()));
    at = std::min(next, steps.size() - 1);
  }
}

Vec2 NpcEntity::GoalOf(const NpcActPatternRowData& step) const {
  const std::vector<double>& values = step.Action_Values;
  if (step.Action_Type == NpcPatternActionEnum::TargetMove) return {values.at(0), values.at(1)};
  return {Chance().Between(values.at(0), values.at(1)), Chance().Between(values.at(2), values.at(3))};
}

bool NpcEntity::Walk(Vec2 goal) {
  if (isInEyeContact_ || !RunData<GetDataRealTime>().IsBattleStart) return false;
  const Vec2 at = Object().WorldPosition(), way = goal - at;
  const double length = way.Length();
  if (length < kArrived) {
    PlayerBehaviorAnimationSystem::OnIdle(*figure_);
    return true;
  }
  PlayerAvatarDirectionSystem::OnSetDirection(*figure_, way);
  PlayerBehaviorAnimationSystem::OnMoveOnlyAnimation(*figure_);
  Object().SetWorldPosition(at + way * std::min(1., kWalk * GameClock().FrameSeconds() / length));
  return false;
}

// --- Meeting the hero

void NpcEntity::OnStartEyeContact() {
  isInEyeContact_ = true;
  PlayerBehaviorAnimationSystem::OnIdle(*figure_);
  // Ends the lines that people say during their routines.
  for (NpcEntity* npc : WorldManager::GetInstance().NpcEntList) npc->figure_->DialogueCom->OnCloseUI();
  const std::vector<std::string>& lines = place_->Default_Talk_Language_Keys;
  if (!lines.empty())
    figure_->DialogueCom->OnShowDialogueByTalk(GetWord::Key(lines[Chance().Whole(0, int(lines.size()))]));
  RestartRoutine(face_, FaceHero(), this);
}

Routine NpcEntity::FaceHero() {
  while (isInEyeContact_) {
    const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
    PlayerAvatarDirectionSystem::OnSetDirection(*figure_,
                                                hero.Object().WorldPosition() - Object().WorldPosition());
    co_await Seconds(kLookAgain);
  }
}

}  // namespace Tessera
