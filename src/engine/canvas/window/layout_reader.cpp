#include "engine/canvas/layout_reader.h"

#include <QGuiApplication>
#include <QQuickItem>
#include <algorithm>

#include "engine/canvas/layouts.h"
#include "engine/canvas/ui_base.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/layout_builder.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/engine.h"

namespace Tessera {

namespace {

template <class Widget>
std::vector<std::string> NamesIn(const WidgetDic<Widget>& dic) {
  std::vector<std::string> names;
  for (const auto& [name, widget] : dic.All()) names.push_back(name);
  return names;
}

// A dictionary keeps only the last widget of each name, so any other widget with that name is a duplicate.
void FindDuplicates(UIBase& screen, SceneObject& object, LayoutReport::Names& duplicates) {
  const std::string& name = object.Name();
  const auto check = [&](auto& dic, auto* widget) {
    auto* kept = dic.Find(name);
    if (widget && kept && kept != widget) duplicates.push_back(name);
  };
  check(screen.ButtonUIDic, object.Get<Button>());
  check(object.Get<PlainText>() ? screen.TextLegacyUIDic : screen.TextUIDic, object.Get<Text>());
  check(screen.ImageUIic, object.Get<Image>());
  for (auto* dic :
       {&screen.WindowUIDic, &screen.TabContentUIDic, &screen.GetObjectUIDic, &screen.SlotContentUIDic})
    check(*dic, &object);
  for (SceneObject* child : object.Children()) FindDuplicates(screen, *child, duplicates);
}

void FindMissingPictures(const QQuickItem& item, LayoutReport::Names& missing) {
  if (const auto* picture = qobject_cast<const PictureItem*>(&item)) {
    const std::string name = picture->Name().toStdString();
    if (!name.empty() && !GamePictures().Find(name)) missing.push_back(name);
  }
  for (const QQuickItem* child : item.childItems()) FindMissingPictures(*child, missing);
}

}  // namespace

struct LayoutReader::Parts {
  explicit Parts(const std::filesystem::path& content) {
    if (!qGuiApp) {
      if (qEnvironmentVariableIsEmpty("QT_QPA_PLATFORM")) qputenv("QT_QPA_PLATFORM", "offscreen");
      application = std::make_unique<QGuiApplication>(argumentCount, arguments);
    }
    builder = std::make_unique<LayoutBuilder>(content);
    if (!Engine::IsRunning()) engine = std::make_unique<Engine>(EngineOptions{.content = content});
  }

  int argumentCount = 1;
  char name[10] = "larkspire";
  char* arguments[2] = {name, nullptr};
  std::unique_ptr<QGuiApplication> application;
  std::unique_ptr<LayoutBuilder> builder;
  std::unique_ptr<Engine> engine;
};

LayoutReader::LayoutReader(const std::filesystem::path& content) : parts_(std::make_unique<Parts>(content)) {}
LayoutReader::~LayoutReader() = default;

std::vector<std::string> LayoutReader::Names() const {
  std::vector<std::string> names;
  for (const auto& [name, file] : parts_->builder->Files()) names.push_back(name);
  return names;
}

LayoutReport LayoutReader::Read(std::string_view name) {
  LayoutReport report;
  report.fault = parts_->builder->FaultOf(name);
  if (!report.fault.empty()) return report;

  SceneObject& root = Layouts::Create(name);
  auto& screen = root.Add<UIBase>();
  report.buttons = NamesIn(screen.ButtonUIDic);
  report.texts = NamesIn(screen.TextUIDic);
  report.images = NamesIn(screen.ImageUIic);
  report.tabContents = NamesIn(screen.TabContentUIDic);
  report.slotContents = NamesIn(screen.SlotContentUIDic);
  report.windows = NamesIn(screen.WindowUIDic);
  report.objects = NamesIn(screen.GetObjectUIDic);
  report.plainTexts = NamesIn(screen.TextLegacyUIDic);
  FindDuplicates(screen, root, report.duplicates);
  if (const QQuickItem* item = ItemOf(&root)) FindMissingPictures(*item, report.pictures);
  root.Destroy();
  GameScene().RemoveDestroyed();
  return report;
}

}  // namespace Tessera
