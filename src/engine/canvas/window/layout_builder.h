// Creates screens and slots from content/screens: an object for each item of a layout with an object name,
// and the items once they are needed. Layouts are compiled at first use and kept.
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
  // From now on Layouts::Create makes items; `content` is the folder that the build makes.
  explicit LayoutBuilder(const std::filesystem::path& content);
  ~LayoutBuilder();

  // A layout that doesn't exist or can't be read gives a window with its name and a button to close it.
  void Build(std::string_view name, SceneObject& root);
  // Makes the items of an object with which a layout begins.
  void MakeItems(SceneObject& root);
  // All layouts by name, with their files.
  const std::map<std::string, std::filesystem::path, std::less<>>& Files() const { return files_; }
  // What is wrong with a layout; empty when it can be used.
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
