// Creates the objects of a layout. With a window they come from content/screens/NAME.qml, one object for each
// named item; without one a layout is a bare object whose widgets appear when they are asked for.
#pragma once

#include <functional>
#include <string_view>

namespace Tessera {

class SceneObject;

// Overlays stand in front of all screens and stay when the screens are switched off to save power.
enum class CanvasLayer { Screens, Overlay };

class Layouts {
 public:
  // Builds the named items of a layout below `root`; set by the window, absent without one. Returns the one
  // that was set before.
  using Builder = std::function<void(std::string_view name, SceneObject& root)>;
  static Builder SetBuilder(Builder builder);

  // A new object with everything of the layout below it, as the last child of `parent`.
  static SceneObject& Create(std::string_view name, SceneObject* parent = nullptr, bool isActive = true);

  // Screens begin on the layer of the screens. Without a window both do nothing.
  static void MoveToLayer(SceneObject& screen, CanvasLayer layer);
  static void SetLayerShown(CanvasLayer layer, bool isShown);
};

}  // namespace Tessera
