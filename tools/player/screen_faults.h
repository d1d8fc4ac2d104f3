// Finds faults that no screen may show, whatever the player has done:
//
// - an empty label named `Set_Lang_...`
// - a text that contains a key or an unfilled place, such as "{0}"
// - a picture that doesn't exist
// - a button or slider that does nothing
// - two lists with the same contents
#pragma once

#include <functional>
#include <map>
#include <set>
#include <string>

namespace Tessera {

class SceneObject;

class ScreenFaults {
 public:
  // Reports each fault only once.
  explicit ScreenFaults(std::function<void(const std::string& fault)> tell) : tell_(std::move(tell)) {}

  // Looks at all open screens. Needs a window.
  void Look();

 private:
  void LookAt(const SceneObject& object);
  // Compares the lists of a screen, but not those within the entries of a list.
  void CompareLists(const SceneObject& object);
  void Tell(const SceneObject& object, const std::string& fault);

  std::function<void(const std::string& fault)> tell_;
  std::set<std::string> told_;
  std::map<std::string, std::string> lists_;  // names of the current screen's lists, by their contents
};

// Returns the texts and pictures that the player sees in an object, without the kit's frames and buttons.
std::string ContentsOf(const SceneObject& object);

}  // namespace Tessera
