// Finds faults that no screen may show, whatever the player has done:
//
// - an empty label named `Set_Lang_...`
// - a text that contains a key or an unfilled place, such as "{0}"
// - a picture that doesn't exist
// - a button or slider that does nothing
// - two lists with the same contents
#pragma once

#include <functional>
#include <string>

namespace Tessera {

class SceneObject;

// Returns the texts and pictures that the player sees in an object, without the kit's frames and buttons.
std::string ContentsOf(const SceneObject& object);

// Calls `tell` for each fault on the open screens. Needs a window.
void FindScreenFaults(const std::function<void(const std::string& fault)>& tell);

}  // namespace Tessera
