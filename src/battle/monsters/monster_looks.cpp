#include "battle/monsters/monster_looks.h"

#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_table.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_looks.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "engine/view/monster_look.h"
#include "engine/view/rig_renderer.h"
#include "engine/view/world_view.h"
#include "growth/families.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {
constexpr double kFamilySeconds = 3;
// kBodyShare: factor from the width of the shadow to half the width of the collider.
constexpr double kBodyShare = .36 * kFigureSize, kBodyDepth = .25;
}  // namespace

void MonsterSizeSystem::OnSetSize(MonsterEntity& monster, double size) {
  monster.Object().SetScale(size);
}

void MonsterMoveSpeedSystem::OnSetSpeed(MonsterEntity& monster, std::string_view statKey) {
  const StatInfoData* stat =
      StatManager::GetInstance().StatGetSTOSys.GetStatInfoSingle(statKey, StatEnum::MoveSpeedStat);
  OnSetSpeed(monster, stat ? stat->Start_Value : 0);
}

void MonsterMoveSpeedSystem::OnSetSpeed(MonsterEntity& monster, double speed) {
  monster.BattleDataUse.MoveSpeed = float(speed);
}

void MonsterMoveSpeedSystem::OnSetRandomSpeed(MonsterEntity& monster, double start, double end) {
  OnSetSpeed(monster, Chance().Between(start, end));
}

void MonsterSpriteSheetAnimationChangeSystem::OnSetAnimation(MonsterEntity& monster,
                                                             std::string_view imageAddress) {
  ShowMonster(*monster.BodyTransform, imageAddress);
  monster.Collider->SetSize({monster.MonsterBodySpriteRenderer->ShadowWidth * kBodyShare, kBodyDepth});
}

void ExpectMonsters(const std::vector<std::string>& monsterKeys) {
  std::vector<std::string> pictures;
  for (const std::string& key : monsterKeys) {
    if (const MonsterInfo* info = MonsterSTO::GetInstance().Dic.Find(key))
      pictures.push_back(info->Monster_Image_Address);
    if (const MonsterHumanInfo* clothes = MonsterSTO::GetInstance().MonsterHumanDic.Find(key))
      for (const auto& [part, picture] : *clothes) pictures.push_back(picture);
  }
  GameWorldView().Expect(pictures);
}

void MonsterHumanSkinSystem::OnSetSkin(MonsterEntity& monster, const MonsterHumanInfo& info) {
  monster.BodyTransform->Get<RigRenderer>()->Undress();
  for (const auto& [part, picture] : info) monster.PlayerCustomSkinCom->OnSetPart(part, picture);
}

void MonsterHumanSkinSystem::OnSetSkin(MonsterEntity& monster, std::string_view monsterKey) {
  if (const MonsterHumanInfo* info = MonsterDataInfoSystem::GetMonsterHumanInfo(monsterKey))
    OnSetSkin(monster, *info);
}

std::string MonsterElementalSystem::GetElementalIcon(ElementalEnum element) {
  return "ItemElementalStone/Elemental_Stone_" + std::string(EnumName(element));
}

void MonsterElementalFamilyGuildSystem::OnShowGuildInfoEntity(MonsterEntity& monster) {
  monster.WorldGuildInfoEnt->OnShowTime(kFamilySeconds,
                                        AbilityFamilySystem::GetFamilyIcon(monster.ElementalType),
                                        AbilityFamilySystem::GetFamilyName(monster.ElementalType));
}

}  // namespace Tessera
