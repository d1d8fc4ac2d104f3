// Creates screens and slots from content/screens: the items of a layout and an object for each item with an
// object name. Layouts are compiled at first use and kept.
#pragma once

#include <QQmlComponent>
#include <QQmlEngine>
#include <filesystem>
#include <map>
#include <memory>
#include <string>

#include "engine/canvas/layouts.h"

class QQuickItem;

namespace Tessera {

class LayoutBuilder {
 public:
  // From now on Layouts::Create makes items; `content` is the folder that the build makes.
  explicit LayoutBuilder(const std::filesystem::path& content);
  ~LayoutBuilder();

  // A layout that doesn't exist or can't be read gives a window with its name and a button to close it.
  void Build(std::string_view name, SceneObject& root);
  // All layouts by name, with their files.
  const std::map<std::string, std::filesystem::path, std::less<>>& Files() const { return files_; }
  // What is wrong with a layout; empty when it can be used.
  std::string FaultOf(std::string_view name);

 private:
  QQmlComponent& ComponentOf(std::string_view name);
  void BuildMissing(std::string_view name, SceneObject& root);

  Layouts::Builder before_;
  QQmlEngine engine_;
  std::map<std::string, std::filesystem::path, std::less<>> files_;
  std::map<std::string, std::unique_ptr<QQmlComponent>, std::less<>> components_;
};

}  // namespace Tessera
