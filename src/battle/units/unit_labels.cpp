#include "battle/units/unit_labels.h"

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/fight_look.h"
#include "battle/units/player_entity.h"
#include "battle/units/speech_bubble.h"
#include "battle/world_manager.h"
#include "engine/clock.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"
#include "items/item_info.h"

namespace Tessera {

namespace {
constexpr double kFrontSeconds = .1, kBehindSeconds = 1;
constexpr double kBarWidth = 1.4, kBarHeight = 4.25;  // world units, for a character of size 1
constexpr Colour kPlayerLife{.34f, .84f, .24f};
constexpr double kIconHeight = .62, kIconScale = .42;  // for the icon above the name

SpriteRenderer& AddIcon(SceneObject& label) {
  SceneObject& icon = SceneObject::Create("Icon", &label);
  icon.SetPosition({0, kIconHeight});
  icon.SetScale(kIconScale);
  return icon.Add<SpriteRenderer>();
}
}  // namespace

// --- Names

PlayerNicknameComponent& PlayerNicknameComponent::Equip(SceneObject& object) {
  PlayerNicknameComponent& label = object.Add<PlayerNicknameComponent>();
  label.name_ = &object.Add<LabelRenderer>();
  label.classIcon_ = &AddIcon(object);
  return label;
}

void PlayerNicknameComponent::OnSetNickname(std::string_view name) {
  name_->Text = name;
}
void PlayerNicknameComponent::OnSetClass(std::string_view icon) {
  classIcon_->Picture = icon;
}

void PlayerNicknameComponent::OnFadeAfter(double seconds) {
  OnStay();
  GameTweens().Start(*this, 1, 0, 1, [this](double opacity) { Object().SetOpacity(opacity); },
                     {.delay = seconds});
}

void PlayerNicknameComponent::OnStay() {
  GameTweens().Stop(*this);
  Object().SetOpacity(1);
}

void PlayerNicknameComponent::OnReturnToPool() {
  OnSetClass({});
  OnStay();
}

void PlayerNicknameSystem::OnPlayerNicknameUpdate() {
  PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  const UserInfoData* account = GetData::UserInfo();
  if (!owner || !account) return;
  OnSetPlayerNickname(*owner, account->DisplayNickname);
  // Names fade during a fight. The new name is shown for a while.
  if (owner->PlayerNicknameCom->Object().Opacity() < 1)
    owner->PlayerNicknameCom->OnFadeAfter(FightLook::kNameSeconds);
}

void PlayerNicknameSystem::OnSetPlayerNickname(PlayerEntity& entity, std::string_view name) {
  entity.PlayerNicknameCom->OnSetNickname(name);
}

// --- HP bars

void WorldHpBarEntity::Equip(SceneObject& object) {
  WorldHpBarEntity& bar = object.Add<WorldHpBarEntity>();
  bar.gauge_ = &object.Add<GaugeRenderer>();
}

WorldHpBarEntity& WorldHpBarEntity::Attach(SceneObject& unit, WorldHpBarEntity* existing) {
  if (!existing)
    existing = ObjectPoolManager::GetInstance().GetPrefab("WorldHPBarEntity", &unit).Get<WorldHpBarEntity>();
  existing->OnInit();
  return *existing;
}

void WorldHpBarEntity::OnInit() {
  OnHide();
  IsUse = true;
  gauge_->Width = kBarWidth;
  gauge_->Share = gauge_->Trail = 1;
}

void WorldHpBarEntity::OnShow() {
  IsActive = true;
  SetActive(true);
}

void WorldHpBarEntity::OnHide() {
  IsActive = false;
  SetActive(false);
}

void WorldHpBarEntity::OnUpdateFill(double share) {
  if (!IsUse) return;
  if (!IsActive) OnShow();
  Tweens& tweens = GameTweens();
  tweens.Stop(*this);
  tweens.Start(*this, gauge_->Share, share, kFrontSeconds, [this](double now) { gauge_->Share = now; });
  tweens.Start(*this, gauge_->Trail, share, kBehindSeconds, [this](double now) { gauge_->Trail = now; });
}

void WorldHpBarEntity::OnDisable() {
  GameTweens().Stop(*this);
}

void PlayerWorldHpBarSystem::OnSetHpBarEntity(PlayerEntity& entity) {
  entity.WorldHPBarEnt = &WorldHpBarEntity::Attach(entity.Object(), entity.WorldHPBarEnt);
  entity.WorldHPBarEnt->Object().SetPosition({0, kBarHeight});
  entity.WorldHPBarEnt->Object().Get<GaugeRenderer>()->Fill = kPlayerLife;
}

void PlayerWorldHpBarSystem::OnSetHpBarHide(PlayerEntity& entity) {
  if (!entity.WorldHPBarEnt) return;
  entity.WorldHPBarEnt->OnHide();
  entity.WorldHPBarEnt->OnSetNotUse();
}

void PlayerWorldHpBarSystem::OnUpdateUI(PlayerEntity& entity) {
  if (entity.WorldHPBarEnt) entity.WorldHPBarEnt->OnUpdateFill(entity.BattleDataUse.GetHpFillAmount());
}

void PlayerSkillDialogSystem::OnShowDialog(PlayerEntity& entity, std::string_view skillKey) {
  entity.DialogueCom->OnShowDialogueBySkill(GetWord::ItemName(skillKey));
}

// --- Families

WorldGuildInfoEntity& WorldGuildInfoEntity::Equip(SceneObject& object) {
  WorldGuildInfoEntity& family = object.Add<WorldGuildInfoEntity>();
  family.name_ = &object.Add<LabelRenderer>();
  family.icon_ = &AddIcon(object);
  object.SetActive(false);
  return family;
}

void WorldGuildInfoEntity::OnShowTime(double seconds, std::string_view icon, std::string_view name) {
  name_->Text = name;
  icon_->Picture = icon;
  RestartRoutine(show_, Show(seconds), this);
}

Routine WorldGuildInfoEntity::Show(double seconds) {
  Object().SetOpacity(1);
  SetActive(true);
  co_await Seconds(seconds);
  while (Object().Opacity() > 0) {
    co_await NextFrame();
    Object().SetOpacity(Object().Opacity() - GameClock().FrameSeconds());
  }
  OnHide();
}

void WorldGuildInfoEntity::OnHide() {
  SetActive(false);
}

}  // namespace Tessera
