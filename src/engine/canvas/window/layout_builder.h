// Creates screens and slots from the layouts in content/screens. Build() creates a SceneObject for each item
// that has an object name. MakeItems() creates the items that display these objects, but only when they are
// needed. Layouts are compiled at first use and kept.
#pragma once

#include <QQmlComponent>
#include <QQmlEngine>
#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/canvas/layouts.h"
#include "engine/canvas/window/layout_parts.h"

class QQuickItem;

namespace Tessera {

class LayoutBuilder {
 public:
  // Makes Layouts::Create use the layouts in `content`, the folder of the built content.
  explicit LayoutBuilder(const std::filesystem::path& content);
  ~LayoutBuilder();

  // Creates the objects of a layout below `root`. If the layout doesn't exist or can't be read, creates a
  // window with its name and a close button instead.
  void Build(std::string_view name, SceneObject& root);
  // Creates the items of the layout whose root object is `root`.
  void MakeItems(SceneObject& root);
  // The files of all layouts, by layout name.
  const std::map<std::string, std::filesystem::path, std::less<>>& Files() const { return files_; }
  // Returns an error message if the layout doesn't exist or can't be compiled, otherwise an empty text.
  std::string FaultOf(std::string_view name);

 private:
  QQmlComponent& ComponentOf(std::string_view name);
  QQuickItem* Make(std::string_view name, QQuickItem* parent);
  const std::vector<LayoutPart>& PartsOf(std::string_view name);
  void BuildMissing(std::string_view name, SceneObject& root);

  Layouts::Builder before_;
  QQmlEngine engine_;
  std::map<std::string, std::filesystem::path, std::less<>> files_;
  std::map<std::string, std::unique_ptr<QQmlComponent>, std::less<>> components_;
  std::map<std::string, std::vector<LayoutPart>, std::less<>> parts_;
};

}  // namespace Tessera
