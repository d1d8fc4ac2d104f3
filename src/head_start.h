// Lets a developer begin play with given items and at a later stage.
#pragma once

#include <string>
#include <vector>

namespace Tessera {

class HeadStart {
 public:
  // `gifts` are items with their amounts: "Item_Diamond=5000". Stage 0 leaves the player where he is.
  HeadStart(std::vector<std::string> gifts, int stage) : gifts_(std::move(gifts)), stage_(stage) {}

  // Call after each frame. Until play has begun, sets the stage each time. Then gives the items, once.
  void Step();

 private:
  std::vector<std::string> gifts_;
  int stage_;
  bool isDone_ = false;
};

}  // namespace Tessera
