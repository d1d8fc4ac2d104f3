// Creates the objects of the layout content/screens/NAME.qml, one for each of its named items. In a game
// without a window, a layout is an empty object instead, and its widgets are created when code first asks for
// them.
#pragma once

#include <functional>
#include <string_view>

namespace Tessera {

class SceneObject;

// The layers of the canvas. Overlay is in front, and stays visible when power-save mode hides Screens.
enum class CanvasLayer { Screens, Overlay };

class Layouts {
 public:
  // Creates the objects of a layout below `root`. LayoutBuilder sets this function; a game without a window
  // has none. SetBuilder returns the previous one.
  using Builder = std::function<void(std::string_view name, SceneObject& root)>;
  static Builder SetBuilder(Builder builder);

  // Creates an object with the layout's contents below it, as the last child of `parent` or, without a
  // parent, at the root of the scene.
  static SceneObject& Create(std::string_view name, SceneObject* parent = nullptr, bool isActive = true);

  // Prepares a screen that the player is about to open: makes its items and starts loading their pictures.
  static void Expect(SceneObject& screen);

  // New screens are on CanvasLayer::Screens. Without a window these functions do nothing.
  static void MoveToLayer(SceneObject& screen, CanvasLayer layer);
  static void SetLayerShown(CanvasLayer layer, bool isShown);
};

}  // namespace Tessera
