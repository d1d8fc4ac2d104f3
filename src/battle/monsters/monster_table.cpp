#include "battle/monsters/monster_table.h"

#include "core/data/custom_log.h"
#include "core/text/get_word.h"

namespace Tessera {

const MonsterInfo* MonsterDataInfoSystem::GetMonsterInfo(std::string_view monsterKey) {
  const MonsterInfo* info = MonsterSTO::GetInstance().Dic.Find(monsterKey);
  if (!info) CustomLog::DevelopWarning("GetMonsterInfo > Monster Key Fault > " + std::string(monsterKey));
  return info;
}

const MonsterHumanInfo* MonsterDataInfoSystem::GetMonsterHumanInfo(std::string_view monsterKey) {
  return MonsterSTO::GetInstance().MonsterHumanDic.Find(monsterKey);
}

const MonsterActPatternInfo* MonsterDataInfoSystem::GetActPatternInfo(std::string_view monsterKey) {
  const MonsterInfo* info = MonsterSTO::GetInstance().Dic.Find(monsterKey);
  return info ? MonsterSTO::GetInstance().ActPatternDic.Find(info->Pattern_Key) : nullptr;
}

std::string MonsterSTOSystem::GetBossName(std::string_view bossKey) {
  if (const MonsterInfo* info = MonsterSTO::GetInstance().Dic.Find(bossKey))
    return GetWord::Key(info->Name_Language_Key);
  CustomLog::ErrorStop("GetBossName: unknown boss key: " + std::string(bossKey));
  return {};
}

}  // namespace Tessera
