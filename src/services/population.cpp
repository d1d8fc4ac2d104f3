#include "services/population.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdio>
#include <optional>
#include <vector>

#include "core/encoding/compression.h"
#include "engine/json.h"
#include "engine/random.h"

namespace Tessera {

namespace {

constexpr int kPeoplePerServer = 420;
constexpr int kHighestStage = 2400;
// The first stages of the upper tiers, as in the game's stage table.
constexpr int kFirstStageOfTierA = 301;
constexpr int kFirstStageOfTierS = 1001;

int TierOf(int stage) {
  return stage >= kFirstStageOfTierS ? 3 : stage >= kFirstStageOfTierA ? 2 : 1;
}

// --- Names

struct NameWords {
  double weight;
  std::vector<const char*> first, second;
};

const std::vector<NameWords>& AllNameWords() {
  static const std::vector<NameWords> words = {
      {3,
       {"Moss", "Amber", "Silver", "Wild", "Tiny", "Lunar", "Misty", "Brave", "Quiet", "Rusty", "Frost",
        "Ember", "Nova", "Lazy", "Sunny", "Velvet"},
       {"Fox", "Wren", "Otter", "Lark", "Fern", "Moth", "Bear", "Finch", "Koi", "Hare", "Owl", "Lynx", "Toad",
        "Crow", "Pike", "Newt"}},
      {4,
       {"푸른", "작은", "졸린", "용감한", "조용한", "빛나는", "배고픈", "하얀", "새벽", "달빛", "겨울",
        "느긋한", "붉은", "춤추는", "떠도는", "행복한"},
       {"여우", "고래", "토끼", "기사", "종달새", "고양이", "나무꾼", "마법사", "감자", "구름", "별", "늑대",
        "찹쌀떡", "참새", "바람", "용사"}},
      {2,
       {"ひだまり", "つきよ", "こはる", "そらいろ", "あめ", "ねむり", "ゆきの", "もりの", "まよなか",
        "ほしぞら", "はらぺこ", "のんびり"},
       {"ねこ", "うさぎ", "くま", "ヒバリ", "タヌキ", "ことり", "キツネ", "まる", "ペンギン", "すずめ",
        "リス", "ひつじ"}},
      {2,
       {"青山", "白雲", "月下", "清風", "紅葉", "夜雨", "星河", "北海", "春日", "寒江", "飛雪", "流光"},
       {"孤狼", "小狐", "劍客", "雲雀", "行者", "白鹿", "老虎", "書生", "蒼鷹", "青龍", "游魚", "仙人"}}};
  return words;
}

std::string NewName(Random& random) {
  std::vector<double> weights;
  for (const NameWords& words : AllNameWords()) weights.push_back(words.weight);
  const NameWords& words = AllNameWords()[size_t(random.Weighted(weights))];
  std::string name = words.first[size_t(random.Whole(0, int(words.first.size())))];
  name += words.second[size_t(random.Whole(0, int(words.second.size())))];
  if (random.Percent(25)) name += std::to_string(random.Whole(1, 100));
  return name;
}

std::string FreeName(Database& store, Random& random) {
  for (;;) {
    const std::string name = NewName(random);
    if (!store.Query("SELECT 1 FROM accounts WHERE display_name = ? COLLATE NOCASE", name).Next())
      return name;
  }
}

std::string NewPlayerId(Random& random) {
  char text[20];
  std::snprintf(text, sizeof text, "%016llX", static_cast<unsigned long long>(random.Next()));
  return text;
}

// --- Battle snapshots, in the form in which the game stores its own

struct StoredBattleData {
  double BattlePower = 0, NormalDamage = 0, CriticalDamage = 0, CriticalChance = 0, SuperCriticalChance = 0,
         SuperCriticalDamage = 0, HyperCriticalChance = 0, HyperCriticalDamage = 0, CurrentHp = 0, FullHp = 0;
  float AttackSpeed = 1, MoveSpeed = 5;
  double GetGoldPer = 0, GetExpPer = 0;
  float GetSkillStoneChance = 0, GetTreasureChance = 0;
  double GetEnchantStoneChance = 0;
  float GetMonsterDropItemChance = 0, SpawnChanceBigMonster = 0, SpawnChanceGoldTree = 0,
        SpawnChanceGoldTreeTwice = 0, DecreaseAllSkillCoolTimePer = 0, DecreaseMonsterHpPer = 0,
        DecreaseStageKillCountPer = 0, DecreaseBossHpPer = 0, AttackRange = 1, AttackDelay = .1f;
  RECORD_FIELDS(BattlePower, NormalDamage, CriticalDamage, CriticalChance, SuperCriticalChance,
                SuperCriticalDamage, HyperCriticalChance, HyperCriticalDamage, CurrentHp, FullHp, AttackSpeed,
                MoveSpeed, GetGoldPer, GetExpPer, GetSkillStoneChance, GetTreasureChance,
                GetEnchantStoneChance, GetMonsterDropItemChance, SpawnChanceBigMonster, SpawnChanceGoldTree,
                SpawnChanceGoldTreeTwice, DecreaseAllSkillCoolTimePer, DecreaseMonsterHpPer,
                DecreaseStageKillCountPer, DecreaseBossHpPer, AttackRange, AttackDelay)
};

struct StoredSkill {
  bool IsUse = false;
  int CurrentStatusType = 0, ActionConditionType = 2;
  std::optional<std::string> SkillItemKey;
  float CoolTime = 0, MaxCoolTime = 0;
  int SkillClassLevel = 1, SkillLevel = 1;
  RECORD_FIELDS(IsUse, CurrentStatusType, ActionConditionType, SkillItemKey, CoolTime, MaxCoolTime,
                SkillClassLevel, SkillLevel)
};

struct StoredSnapshot {
  std::string PlayfabId, Nickname;
  int Level = 1, ClassLevel = 0;
  double BattlePower = 0;
  std::string EquipWeaponItemKey, EquipSkinItemKey;
  StoredBattleData BattleDataUse;
  std::vector<StoredSkill> ActiveSkillPlayList;
  DateTime RegisterDate;
  double NormalDamage = 0, CriticalDamage = 0, SuperCriticalDamage = 0, HyperCriticalDamage = 0, FullHP = 0,
         HPRecovery = 0, CriticalChance = 0, SuperCriticalChance = 0, HyperCriticalChance = 0;
  int Ranking = 0, Point = 0;
  RECORD_FIELDS(PlayfabId, Nickname, Level, ClassLevel, BattlePower, EquipWeaponItemKey, EquipSkinItemKey,
                BattleDataUse, ActiveSkillPlayList, RegisterDate, NormalDamage, CriticalDamage,
                SuperCriticalDamage, HyperCriticalDamage, FullHP, HPRecovery, CriticalChance,
                SuperCriticalChance, HyperCriticalChance, Ranking, Point)
};

std::string Numbered(const char* key, int number) {
  return key + std::string(number < 10 ? "0" : "") + std::to_string(number);
}

// Damage grows with the stages as the monsters' strength does.
double DamageAt(int stage) {
  return 10 * std::pow(double(stage), 4.6);
}
double PowerAt(int stage) {
  return DamageAt(stage) * 12;
}
int LevelAt(int stage) {
  return stage * 3 + 5;
}

StoredBattleData BattleDataAt(int stage, Random& random) {
  const double progress = double(stage) / kHighestStage;
  StoredBattleData data;
  data.BattlePower = std::floor(PowerAt(stage));
  data.NormalDamage = std::floor(DamageAt(stage) * random.Between(.85, 1.15));
  data.CriticalDamage = data.NormalDamage * 2;
  data.SuperCriticalDamage = data.NormalDamage * 4;
  data.HyperCriticalDamage = data.NormalDamage * 8;
  data.CriticalChance = std::min(.8, .05 + progress);
  data.SuperCriticalChance = progress * .5;
  data.HyperCriticalChance = progress * .2;
  data.FullHp = data.CurrentHp = std::floor(data.NormalDamage * random.Between(25, 40));
  return data;
}

std::vector<StoredSkill> SkillsAt(int stage, Random& random) {
  constexpr int kSlots = 5, kLastSkill = 13;
  std::array<int, kLastSkill> numbers;
  for (int i = 0; i < kLastSkill; ++i) numbers[size_t(i)] = i + 1;
  std::vector<StoredSkill> skills(kSlots);
  const int count = std::min(kSlots, 1 + stage / 60);
  for (int i = 0; i < count; ++i) {
    std::swap(numbers[size_t(i)], numbers[size_t(random.Whole(i, kLastSkill))]);
    skills[size_t(i)].IsUse = true;
    skills[size_t(i)].SkillItemKey = Numbered("Item_Skill_Active_", numbers[size_t(i)]);
    skills[size_t(i)].SkillLevel = 1 + stage / 40;
  }
  return skills;
}

// --- People

struct Person {
  std::string player;
  int stage = 1;
};

void AddPerson(Database& store, int serverNo, int stage, DateTime now, Random& random) {
  const int weapon = std::clamp(1 + stage / 130, 1, 19);
  const int skin = random.Whole(1, 6);  // 1 is the look of the first day

  StoredSnapshot snapshot;
  snapshot.PlayfabId = NewPlayerId(random);
  snapshot.Nickname = FreeName(store, random);
  snapshot.Level = LevelAt(stage);
  snapshot.ClassLevel = stage / 150;
  snapshot.EquipWeaponItemKey = Numbered("Item_Weapon_", weapon);
  snapshot.EquipSkinItemKey =
      skin == 1 || skin == 6 ? "Item_Skin_Player_Default" : Numbered("Item_Skin_Player_Class_", skin);
  snapshot.BattleDataUse = BattleDataAt(stage, random);
  snapshot.BattlePower = snapshot.BattleDataUse.BattlePower;
  snapshot.ActiveSkillPlayList = SkillsAt(stage, random);
  snapshot.RegisterDate = now.AddDays(-random.Between(0, 5));

  const std::string server = std::to_string(serverNo);
  const std::string avatar = R"({"L":[[)" + server + "," + std::to_string(skin == 6 ? 0 : skin) + "," +
                             std::to_string(weapon) + "," + std::to_string(TierOf(stage)) + "]]}";
  store.Run("INSERT INTO accounts(player, display_name, avatar_url) VALUES(?, ?, ?)", snapshot.PlayfabId,
            snapshot.Nickname, avatar);
  store.Run("INSERT INTO people VALUES(?, ?, ?)", snapshot.PlayfabId, serverNo, stage);
  store.Run("INSERT INTO user_data VALUES(?, ?, ?, 1, ?)", snapshot.PlayfabId, "OnlineBattleData@" + server,
            Compression::Compress(ToJson(snapshot)), now.Ticks());
}

std::vector<Person> PeopleOf(Database& store, int serverNo) {
  std::vector<Person> people;
  auto rows = store.Query("SELECT player, stage FROM people WHERE server = ? ORDER BY stage DESC", serverNo);
  while (rows.Next()) people.push_back({rows.Text(0), int(rows.Whole(1))});
  return people;
}

struct StoredChat {
  std::string ChatID, Nickname, ChatTimeKey;
  int Level = 0, ClassLevel = 0, TierLevel = 1;
  std::string SkinItemKey = "Item_Skin_Player_Default";
  double BattlePower = 0;
  int CurrentStageLevel = 0, StageRanking = 0;
  std::string Message;
  RECORD_FIELDS(ChatID, Nickname, ChatTimeKey, Level, ClassLevel, TierLevel, SkinItemKey, BattlePower,
                CurrentStageLevel, StageRanking, Message)
};

void AddTalk(Database& store, int serverNo, const std::vector<Person>& people, DateTime now) {
  const char* lines[] = {"안녕하세요! 오늘 처음 시작했어요",
                         "welcome! spend your first diamonds on weapons",
                         "아레나 시즌 언제 시작하나요?",
                         "monday, one o'clock utc",
                         "ボスつよい…",
                         "光暈劍好帥",
                         "just passed stage 100, finally"};
  size_t place = 11;
  double age = 5400;
  for (const char* line : lines) {
    const Person& person = people[place % people.size()];
    place += 37;
    StoredChat chat;
    chat.ChatID = person.player;
    auto name = store.Query("SELECT display_name FROM accounts WHERE player = ?", person.player);
    if (name.Next()) chat.Nickname = name.Text(0);
    chat.ChatTimeKey = now.AddSeconds(-age).ToDateTimeText() + ".0001000";
    chat.TierLevel = TierOf(person.stage);
    chat.Message = line;
    age *= .7;
    store.Run("INSERT INTO messages(channel, sender, player, text) VALUES(?, ?, ?, ?)",
              "Larkspire@Global@" + std::to_string(serverNo), chat.Nickname, person.player, ToJson(chat));
  }
}

std::vector<Person> PeopleServer(Database& store, int serverNo, DateTime now) {
  std::vector<Person> people = PeopleOf(store, serverNo);
  if (!people.empty()) return people;
  Random random{uint64_t(serverNo)};
  for (int i = 0; i < kPeoplePerServer; ++i) {
    // Many have just begun and few are far ahead.
    const double progress = std::pow(double(i + 1) / kPeoplePerServer, 3);
    AddPerson(store, serverNo, 2 + int(progress * (kHighestStage - 2) * random.Between(.9, 1)), now, random);
  }
  people = PeopleOf(store, serverNo);
  AddTalk(store, serverNo, people, now);
  return people;
}

// --- Scores

// Damage on a board: six digits and the order of magnitude before them.
int PackedScore(double value) {
  int power = 0;
  while (value >= 1e6) {
    value /= 10;
    ++power;
  }
  return power * 1'000'000 + int(value);
}

// Nothing when the person doesn't stand on that board.
std::optional<int> ScoreOf(const Person& person, const std::string& board, Random& random) {
  const int stage = person.stage;
  const auto inTier = [&](int tier) { return TierOf(stage) == tier ? std::optional(stage) : std::nullopt; };
  if (board == "Stage") return stage;
  if (board == "TierB") return inTier(1);
  if (board == "TierA") return inTier(2);
  if (board == "TierS") return inTier(3);
  if (board == "Level") return LevelAt(stage);
  if (board == "Class") return stage / 150;
  if (board == "Tower") return 1 + stage / 8;
  if (board == "Power")
    return PowerAt(stage) > 1e14 ? std::optional(int(PowerAt(stage) / 1e14)) : std::nullopt;
  if (board == "Deal") return PackedScore(DamageAt(stage) * random.Between(200, 400));
  if (board == "WorldBoss") return PackedScore(DamageAt(stage) * random.Between(100, 300));
  if (board == "Arena" && random.Percent(70)) return 10 * random.Whole(1, 8 + stage * 60 / kHighestStage);
  return std::nullopt;
}

}  // namespace

void PeopleBoard(Database& store, const std::string& board, int serverNo, int version, DateTime now) {
  if (store.Run("INSERT OR IGNORE INTO peopled VALUES(?, ?, ?)", serverNo, board, version) == 0) return;
  Random random(std::hash<std::string>()(board) + uint64_t(serverNo) * 7919 + uint64_t(version));
  const std::string name = board + "@" + std::to_string(serverNo);
  for (const Person& person : PeopleServer(store, serverNo, now))
    if (const std::optional<int> score = ScoreOf(person, board, random))
      store.Run("INSERT INTO statistics VALUES(?, ?, ?, ?)", name, version, person.player, *score);
}

}  // namespace Tessera
