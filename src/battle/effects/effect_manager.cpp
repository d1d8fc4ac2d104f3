#include "battle/effects/effect_manager.h"

#include "battle/effects/effect_table.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/monsters/monster_entity.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

void SetScale(SceneObject& effect, const EffectInfo& info, bool isFlip) {
  effect.SetScale({isFlip ? -info.Scale : info.Scale, info.Scale});
}

void SetLook(SceneObject& effect, const EffectLook& look) {
  effect.SetScale(effect.Scale() * look.size);
  if (auto* picture = effect.Get<EffectRenderer>()) {
    picture->Order = look.order;
    picture->SetCast(look.cast);
  }
}

// Returns a hidden object for the effect, or nullptr if `info` is nullptr.
SceneObject* Take(const EffectInfo* info) {
  if (!info) return nullptr;
  SceneObject& effect = ObjectPoolManager::GetInstance().GetEffect(info->Prefab_Name);
  effect.SetActive(false);
  return &effect;
}

const EffectInfo* RowToPlay(std::string_view effectKey) {
  return RunData<GetDataRealTime>().IsPowerSaveMode ? nullptr
                                                    : EffectSTO::GetInstance().EffectInfoDic.Find(effectKey);
}

// Shows the effect for `seconds` and returns it to its pool. An effect that is attached to an object also
// ends when that object returns to its pool. Otherwise it could appear again when the object is reused.
Routine Play(Handle<SceneObject> effect, Handle<SceneObject> attachedTo, double delay, double seconds) {
  const int effectId = effect->InstanceId();
  const bool isAttached(attachedTo);
  const auto waitFor = [=](double duration) {
    return Until([=, end = GameClock().GameTime() + duration] {
      return GameClock().GameTime() >= end || !effect || (isAttached && !attachedTo);
    });
  };
  if (delay > 0) co_await waitFor(delay);
  if (effect) effect->SetActive(true);
  co_await waitFor(seconds);
  if (effect) {
    WorldEffectListSystem::OnReleaseListByObject(*effect);
    ObjectPoolManager::GetInstance().ReleaseEffect(*effect);
  }
  EffectManager::GetInstance().PlayHandleSys.OnRemoveHandle(effectId);
}

void StartPlay(std::string_view effectKey, const EffectInfo& info, SceneObject& effect, int ownerId,
               SceneObject* attachedTo) {
  WorldEffectListSystem::OnAdd(effectKey, effect, ownerId);
  const RoutineHandle handle = StartRoutine(Play(effect, attachedTo, info.Delay_Seconds, info.Play_Seconds));
  EffectManager::GetInstance().PlayHandleSys.OnAddHandle(effect.InstanceId(), handle);
}

// Returns the part of the unit that is mirrored when the unit turns round.
SceneObject& BodyOf(const ObjectEntity& entity) {
  if (entity.PlayerEnt && entity.PlayerEnt->PlayerBody) return *entity.PlayerEnt->PlayerBody;
  if (entity.MonsterEnt) return *entity.MonsterEnt->BodyTransform;
  return entity.Object();
}

void Show(EffectEntity& effect, bool isShown) {
  effect.IsUse = isShown;
  if (effect.EffectObject) effect.EffectObject->SetActive(isShown);
}

// `effect` stays valid: the unit's object keeps it, and the routine ends when that object returns to its
// pool.
Routine ShowOwnEffect(EffectEntity* effect) {
  if (effect->DelaySeconds > 0) co_await Seconds(effect->DelaySeconds);
  Show(*effect, true);
  co_await Seconds(effect->PlaySeconds);
  Show(*effect, false);
}

}  // namespace

EffectRenderer* EffectTargetPositionPlaySystem::OnStartPositionEffect(Vec2 spawnPosition,
                                                                      std::string_view effectKey,
                                                                      int instanceId, bool isFlip,
                                                                      const EffectLook& look) {
  const EffectInfo* info = RowToPlay(effectKey);
  SceneObject* effect = Take(info);
  if (!effect) return nullptr;
  effect->SetPosition(spawnPosition + Vec2{info->Position_X, info->Position_Y});
  SetScale(*effect, *info, isFlip);
  SetLook(*effect, look);
  StartPlay(effectKey, *info, *effect, instanceId, nullptr);
  return effect->Get<EffectRenderer>();
}

void EffectAttachPlaySystem::OnPlayEffect(std::string_view effectKey, SceneObject& attachTransform,
                                          int instanceId, bool isFlip, const EffectLook& look) {
  const EffectInfo* info = RowToPlay(effectKey);
  SceneObject* effect = Take(info);
  if (!effect) return;
  effect->SetParent(&attachTransform);
  effect->SetPosition({info->Position_X, info->Position_Y});
  SetScale(*effect, *info, isFlip);
  SetLook(*effect, look);
  StartPlay(effectKey, *info, *effect, instanceId, &attachTransform);
}

void EffectObjectOnlyOnePlaySystem::OnAttachAndEffectPlay(std::string_view effectKey,
                                                          ObjectEntity& objectEntity, bool isFlip) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  EffectEntity* effect = objectEntity.AttachEffectDic.Find(effectKey);
  if (!effect) effect = GetAttachPreLoad(effectKey, objectEntity, isFlip);
  if (effect) StartRoutine(ShowOwnEffect(effect), objectEntity);
}

EffectEntity* EffectObjectOnlyOnePlaySystem::GetAttachPreLoad(std::string_view effectKey,
                                                              ObjectEntity& objectEntity, bool isFlip) {
  if (objectEntity.AttachEffectDic.Has(effectKey)) return nullptr;
  const EffectInfo* info = EffectSTO::GetInstance().EffectInfoDic.Find(effectKey);
  SceneObject* object = Take(info);
  if (!object) return nullptr;
  object->SetParent(&BodyOf(objectEntity));
  object->SetPosition({info->Position_X, info->Position_Y});
  SetScale(*object, *info, isFlip);

  EffectEntity& effect = objectEntity.AttachEffectDic[effectKey];
  effect.EffectKey = effectKey;
  effect.EffectObject = object;
  effect.DelaySeconds = info->Delay_Seconds;
  effect.PlaySeconds = info->Play_Seconds;
  return &effect;
}

void EffectPlayHandleSystem::OnAddHandle(int effectObjectId, RoutineHandle handle) {
  OnRemoveHandle(effectObjectId);
  handles_[effectObjectId] = handle;
}

void EffectPlayHandleSystem::OnRemoveHandle(int effectObjectId) {
  RoutineHandle* handle = handles_.Find(effectObjectId);
  if (!handle) return;
  handle->Stop();
  handles_.Remove(effectObjectId);
}

}  // namespace Tessera
