#include "services/population.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdio>
#include <optional>
#include <vector>

#include "core/encoding/compression.h"
#include "core/encoding/packed_score.h"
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

// --- Battle snapshots, in the game's own format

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

// --- A player's progress by stage, measured with the simulated player of tools/economy

struct Progress {
  double stage, level, damage, critical, superCritical, hyperCritical, power, weapon, skillLevel;
};
constexpr Progress kCourse[] = {
    {1, 1, 2e3, 1.5, 1.5, 1.5, 5e4, 1, 1},
    {14, 19, 6.8e4, 5.8, 1.5, 1.5, 3.5e6, 1, 4},
    {23, 31, 1.3e5, 8, 1.5, 1.5, 1.1e7, 1, 7},
    {74, 155, 5.7e6, 27, 2.5, 1.6, 8.2e9, 7, 28},
    {138, 277, 2.2e7, 48, 3.3, 1.7, 9.8e10, 8, 40},
    {219, 436, 9e7, 75, 4.4, 1.9, 1.1e12, 10, 52},
    {385, 665, 5.1e8, 106, 6.2, 2.1, 1.7e13, 15, 69},
    {600, 1028, 1.6e9, 181, 8, 2.1, 1.6e14, 16, 93},
    {929, 1477, 4.5e9, 245, 11, 2.7, 1.3e15, 16, 120},
    {1259, 1839, 7.8e9, 308, 13, 3, 3.9e15, 17, 120},
};

// Returns a value of kCourse for any stage. Between two rows, and beyond the last one, the value is a power
// function of the stage.
double ProgressAt(int stage, double Progress::*value) {
  const Progress* next = std::begin(kCourse) + 1;
  while (next + 1 != std::end(kCourse) && next->stage < stage) ++next;
  const Progress &from = next[-1], &to = next[0];
  const double share = std::log(stage / from.stage) / std::log(to.stage / from.stage);
  return from.*value * std::pow(to.*value / (from.*value), share);
}

int ClassAt(int stage) {
  constexpr int kStages[] = {30, 70, 120, 180, 250, 350, 500, 700, 1000, 1500};
  return int(std::upper_bound(std::begin(kStages), std::end(kStages), stage) - std::begin(kStages));
}

// Invented players have 70 to 100 % of the power and damage that kCourse gives for their stage, so that real
// players can overtake them.
StoredBattleData BattleDataAt(int stage, Random& random) {
  const double strength = random.Between(.7, 1);
  StoredBattleData data;
  data.BattlePower = std::floor(ProgressAt(stage, &Progress::power) * strength);
  data.NormalDamage = std::floor(ProgressAt(stage, &Progress::damage) * strength);
  data.CriticalDamage = data.NormalDamage * ProgressAt(stage, &Progress::critical);
  data.SuperCriticalDamage = data.CriticalDamage * ProgressAt(stage, &Progress::superCritical);
  data.HyperCriticalDamage = data.SuperCriticalDamage * ProgressAt(stage, &Progress::hyperCritical);
  data.CriticalChance = .95 * std::pow(std::min(1., stage / 74.), .7);
  data.SuperCriticalChance = std::min(.9, stage / 1500.);
  data.HyperCriticalChance = std::clamp((stage - 600) / 5000., 0., .9);
  data.FullHp = data.CurrentHp = data.NormalDamage * 100;
  return data;
}

std::vector<StoredSkill> SkillsAt(int stage, Random& random) {
  constexpr int kSlotStages[] = {5, 20, 60, 130, 220}, kLastSkill = 13;
  std::array<int, kLastSkill> numbers;
  for (int i = 0; i < kLastSkill; ++i) numbers[size_t(i)] = i + 1;
  std::vector<StoredSkill> skills(std::size(kSlotStages));
  for (int i = 0; i < int(skills.size()) && stage >= kSlotStages[i]; ++i) {
    std::swap(numbers[size_t(i)], numbers[size_t(random.Whole(i, kLastSkill))]);
    skills[size_t(i)].IsUse = true;
    skills[size_t(i)].SkillItemKey = Numbered("Item_Skill_Active_", numbers[size_t(i)]);
    skills[size_t(i)].SkillLevel = std::min(120, int(ProgressAt(stage, &Progress::skillLevel)));
  }
  return skills;
}

// An invented player's costume: a random one, that of a class he has reached, or the default one. The
// player's avatar contains `number`, and his battle snapshot contains `key`.
struct Costume {
  int number = 0;
  std::string key = "Item_Skin_Player_Default";
};
Costume CostumeAt(int stage, Random& random) {
  constexpr int kFirstClassCostume = 31, kCostumes = 22;
  if (random.Percent(60) && stage > 10) {
    const int number = random.Whole(2, kCostumes + 1);
    return {number, Numbered("Item_Skin_Player_", number)};
  }
  const int grade = random.Whole(0, ClassAt(stage) + 1);
  if (grade == 0) return {};
  return {kFirstClassCostume + grade - 1, Numbered("Item_Skin_Player_Class_", grade)};
}

// --- Invented players

struct Person {
  std::string player;
  int stage = 1;
};

void AddPerson(Database& store, int serverNo, int stage, DateTime now, Random& random) {
  const int weapon = std::clamp(int(ProgressAt(stage, &Progress::weapon) * random.Between(.75, 1.05)), 1, 28);
  const Costume costume = CostumeAt(stage, random);

  StoredSnapshot snapshot;
  snapshot.PlayfabId = NewPlayerId(random);
  snapshot.Nickname = FreeName(store, random);
  snapshot.Level = int(ProgressAt(stage, &Progress::level));
  snapshot.ClassLevel = ClassAt(stage);
  snapshot.EquipWeaponItemKey = Numbered("Item_Weapon_", weapon);
  snapshot.EquipSkinItemKey = costume.key;
  snapshot.BattleDataUse = BattleDataAt(stage, random);
  snapshot.BattlePower = snapshot.BattleDataUse.BattlePower;
  snapshot.ActiveSkillPlayList = SkillsAt(stage, random);
  snapshot.RegisterDate = now.AddDays(-random.Between(0, 5));

  const std::string server = std::to_string(serverNo);
  const std::string avatar = R"({"L":[[)" + server + "," + std::to_string(costume.number) + "," +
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
  std::string SkinItemKey;
  double BattlePower = 0;
  int CurrentStageLevel = 0, StageRanking = 0;
  std::string Message;
  RECORD_FIELDS(ChatID, Nickname, ChatTimeKey, Level, ClassLevel, TierLevel, SkinItemKey, BattlePower,
                CurrentStageLevel, StageRanking, Message)
};

struct Line {
  size_t language;  // index in AllNameWords; the sender's name should be in this language, too
  const char* text;
};

std::string NameOf(Database& store, const Person& person) {
  auto name = store.Query("SELECT display_name FROM accounts WHERE player = ?", person.player);
  return name.Next() ? name.Text(0) : "";
}

std::string CostumeOf(Database& store, const Person& person, int serverNo) {
  StoredSnapshot snapshot;
  auto row = store.Query("SELECT value FROM user_data WHERE player = ? AND key = ?", person.player,
                         "OnlineBattleData@" + std::to_string(serverNo));
  if (row.Next()) FromJson(Compression::Decompress(row.Text(0)).value_or(""), snapshot);
  return snapshot.EquipSkinItemKey;
}

void AddTalk(Database& store, int serverNo, const std::vector<Person>& people, DateTime now) {
  constexpr size_t kEnglish = 0, kKorean = 1, kJapanese = 2, kChinese = 3;
  constexpr Line kLines[] = {{kKorean, "안녕하세요! 오늘 처음 시작했어요"},
                             {kEnglish, "welcome! spend your first diamonds on weapons"},
                             {kKorean, "결투장 시즌 언제 시작하나요?"},
                             {kEnglish, "monday, one o'clock utc"},
                             {kJapanese, "ボスつよい…"},
                             {kChinese, "光暈劍好帥"},
                             {kEnglish, "just passed stage 100, finally"}};
  size_t sender = people.size() - 20;  // index in `people`, near the end, where the beginners are
  double age = 5400;
  for (const Line& line : kLines) {
    const auto speaks = [&](const std::string& name) {
      return std::ranges::any_of(AllNameWords()[line.language].first,
                                 [&](const char* word) { return name.starts_with(word); });
    };
    for (size_t asked = 0; asked < people.size() && !speaks(NameOf(store, people[sender % people.size()]));
         ++asked)
      ++sender;
    const Person& person = people[sender % people.size()];
    sender += 37;
    StoredChat chat;
    chat.ChatID = person.player;
    chat.Nickname = NameOf(store, person);
    chat.ChatTimeKey = now.AddSeconds(-age).ToDateTimeText() + ".0001000";
    chat.TierLevel = TierOf(person.stage);
    chat.SkinItemKey = CostumeOf(store, person, serverNo);
    chat.Message = line.text;
    age *= .7;
    store.Run("INSERT INTO messages(channel, sender, player, text) VALUES(?, ?, ?, ?)",
              "Larkspire@Global@" + std::to_string(serverNo), chat.Nickname, person.player, ToJson(chat));
  }
}

std::vector<Person> PopulateServer(Database& store, int serverNo, DateTime now) {
  std::vector<Person> people = PeopleOf(store, serverNo);
  if (!people.empty()) return people;
  Random random{uint64_t(serverNo)};
  for (int i = 0; i < kPeoplePerServer; ++i) {
    // Many players have just begun, and few are far ahead.
    const double progress = std::pow(double(i + 1) / kPeoplePerServer, 3);
    AddPerson(store, serverNo, 2 + int(progress * (kHighestStage - 2) * random.Between(.9, 1)), now, random);
  }
  people = PeopleOf(store, serverNo);
  AddTalk(store, serverNo, people, now);
  return people;
}

// --- Scores

// Returns nullopt if the player has no score on this board.
std::optional<int> ScoreOf(const Person& person, const std::string& board, Random& random) {
  const int stage = person.stage;
  const auto inTier = [&](int tier) { return TierOf(stage) == tier ? std::optional(stage) : std::nullopt; };
  if (board == "Stage") return stage;
  if (board == "TierB") return inTier(1);
  if (board == "TierA") return inTier(2);
  if (board == "TierS") return inTier(3);
  if (board == "Level") return int(ProgressAt(stage, &Progress::level));
  if (board == "Class") return ClassAt(stage);
  if (board == "Tower") return 1 + stage / 13;
  const double power = ProgressAt(stage, &Progress::power);
  if (board == "Power") return power > 1e14 ? std::optional(int(power / 1e14)) : std::nullopt;
  if (board == "Deal" || board == "WorldBoss")
    return RankingIntOrDoubleConvertSystem::GetDoubleToInt(power * random.Between(10, 30));
  // Up to 840 points, which a player gets in a week by winning six duels a day.
  if (board == "Arena" && random.Percent(70)) return 10 * random.Whole(1, 85);
  return std::nullopt;
}

}  // namespace

void PopulateBoard(Database& store, const std::string& board, int serverNo, int version, int day,
                   DateTime now) {
  const bool isArena = board == "Arena";
  const std::string part = isArena ? board + "/" + std::to_string(day) : board;
  if (store.Run("INSERT OR IGNORE INTO peopled VALUES(?, ?, ?)", serverNo, part, version) == 0) return;
  Random random(std::hash<std::string>()(board) + uint64_t(serverNo) * 7919 + uint64_t(version));
  const std::string name = board + "@" + std::to_string(serverNo);
  for (const Person& person : PopulateServer(store, serverNo, now)) {
    const std::optional<int> score = ScoreOf(person, board, random);
    if (!score) continue;
    const int reached = isArena ? *score * day / 70 * 10 : *score;  // duels give and take whole tens
    store.Run(
        "INSERT INTO statistics VALUES(?, ?, ?, ?) "
        "ON CONFLICT(board, version, player) DO UPDATE SET value = max(value, excluded.value)",
        name, version, person.player, reached);
  }
}

void PopulateChannel(Database& store, const std::string& channel, DateTime now) {
  const size_t at = channel.rfind('@');
  const int serverNo = at == std::string::npos ? 0 : std::atoi(channel.c_str() + at + 1);
  if (serverNo > 0) PopulateServer(store, serverNo, now);
}

}  // namespace Tessera
