// What a developer wants to have when play begins: things in the inventory, and a later stage.
#pragma once

#include <string>
#include <vector>

namespace Tessera {

class HeadStart {
 public:
  // `gifts` are items with their amounts: "Item_Diamond=5000". Stage 0 leaves the player where he is.
  HeadStart(std::vector<std::string> gifts, int stage) : gifts_(std::move(gifts)), stage_(stage) {}

  // After each frame, until the player can play.
  void Step();

 private:
  std::vector<std::string> gifts_;
  int stage_;
  bool isDone_ = false;
};

}  // namespace Tessera
