// The damage counter of fights for a high score, with a gauge that fills up to the next goal. These goals are
// called marks. Such a fight sets its marks when it begins:
//
//   Screen<BattleBarUIManager>().DamageCountSys.OnSetMarks([](double damage) { return NextStep(damage); });
#pragma once

#include <functional>
#include <optional>
#include <string>

namespace Tessera {

class BattleBarUIManager;

// A goal that is reached once the total damage is higher than `damage`.
struct DamageMark {
  double damage = 0;
  std::string name;
};

class BattleBarUIDamageCountSystem {
 public:
  // Returns the first mark that `damage` hasn't reached, or nothing if all are reached.
  using FindMark = std::function<std::optional<DamageMark>(double damage)>;

  explicit BattleBarUIDamageCountSystem(BattleBarUIManager& bar) : bar_(bar) {}
  void OnStartView();  // shows the counter, at first without marks
  void OnSetMarks(FindMark findMark);
  void OnCountUIUpdate();  // call after every hit
  void OnHideUI();

 private:
  void ShowMark();
  void ShowProgress();
  void Celebrate();

  BattleBarUIManager& bar_;
  FindMark findMark_;
  std::optional<DamageMark> next_;
  double last_ = 0;  // damage of the previous mark
};

}  // namespace Tessera
