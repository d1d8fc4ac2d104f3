// The damage of a race as it grows, and the next mark in its reach. A race says what its marks are when its
// fight begins:
//
//   Screen<BattleBarUIManager>().DamageCountSys.OnSetMarks([](double damage) { return NextStep(damage); });
#pragma once

#include <functional>
#include <optional>
#include <string>

namespace Tessera {

class BattleBarUIManager;

// Reached by more damage than this.
struct DamageMark {
  double damage = 0;
  std::string name;
};

class BattleBarUIDamageCountSystem {
 public:
  // The first mark that so much damage hasn't reached; nothing when it has reached all.
  using FindMark = std::function<std::optional<DamageMark>(double damage)>;

  explicit BattleBarUIDamageCountSystem(BattleBarUIManager& bar) : bar_(bar) {}
  void OnStartView();  // without marks
  void OnSetMarks(FindMark findMark);
  void OnCountUIUpdate();  // with every hit
  void OnHideUI();

 private:
  void ShowMark();
  void ShowWay();
  void Celebrate();

  BattleBarUIManager& bar_;
  FindMark findMark_;
  std::optional<DamageMark> next_;
  double last_ = 0;  // the mark before the next one
};

}  // namespace Tessera
