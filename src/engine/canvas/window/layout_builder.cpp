#include "engine/canvas/window/layout_builder.h"

#include <QUrl>
#include <algorithm>

#include "engine/canvas/layouts.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/screen_stack.h"
#include "engine/canvas/window/slot_parent_item.h"
#include "engine/canvas/window/text_item.h"
#include "engine/canvas/window/touch_items.h"
#include "engine/log.h"
#include "engine/object_view.h"
#include "engine/qt_private/input_items.h"
#include "engine/scene_object.h"
#include "engine/view/window/stage_view.h"

namespace Tessera {

namespace {

constexpr const char* kModule = "Larkspire";
constexpr const char* kMissingLayout = "KitMissingLayout";

// Turns off Qt's cache of compiled layouts. After an update of the game, cached layouts may not fit its item
// types: popups would have no titles, for example.
[[maybe_unused]] const bool kIsCacheOff = qputenv("QML_DISABLE_DISK_CACHE", "1");

QUrl UrlOf(const std::filesystem::path& file) {
  return QUrl::fromLocalFile(QString::fromStdString(std::filesystem::absolute(file).string()));
}

}  // namespace

LayoutBuilder::LayoutBuilder(const std::filesystem::path& content) {
  qmlRegisterType<PictureItem>(kModule, 1, 0, "Picture");
  qmlRegisterType<TextItem>(kModule, 1, 0, "Label");
  qmlRegisterType<ButtonItem>(kModule, 1, 0, "ButtonArea");
  qmlRegisterType<SliderItem>(kModule, 1, 0, "SliderArea");
  qmlRegisterType<SlotParentItem>(kModule, 1, 0, "SlotParent");
  qmlRegisterType<FigureItem>(kModule, 1, 0, "Figures");
  RegisterScrollArea(kModule);
  std::error_code error;
  for (const auto& entry : std::filesystem::recursive_directory_iterator(content / "screens", error)) {
    if (entry.path().extension() != ".qml") continue;
    const std::string name = entry.path().stem().string();
    if (entry.path().parent_path().filename() == "kit") {
      qmlRegisterType(UrlOf(entry.path()), kModule, 1, 0, name.c_str());
      if (name != kMissingLayout) continue;
    }
    files_[name] = entry.path();
  }
  if (error) LogWarning("there are no layouts in " + content.string());
  before_ = Layouts::SetBuilder([this](std::string_view name, SceneObject& root) { Build(name, root); });
}

LayoutBuilder::~LayoutBuilder() {
  Layouts::SetBuilder(std::move(before_));
}

QQmlComponent& LayoutBuilder::ComponentOf(std::string_view name) {
  auto found = components_.find(name);
  if (found == components_.end()) {
    const auto file = files_.find(name);
    auto component = file == files_.end() ? std::make_unique<QQmlComponent>(&engine_)
                                          : std::make_unique<QQmlComponent>(&engine_, UrlOf(file->second));
    if (component->isError()) LogError("layout " + component->errorString().toStdString());
    found = components_.emplace(std::string(name), std::move(component)).first;
  }
  return *found->second;
}

std::string LayoutBuilder::FaultOf(std::string_view name) {
  if (!files_.contains(name)) return "there is no layout " + std::string(name);
  return ComponentOf(name).errorString().toStdString();
}

QQuickItem* LayoutBuilder::Make(std::string_view name, QQuickItem* parent) {
  QQmlComponent& component = ComponentOf(name);
  QObject* made = component.beginCreate(engine_.rootContext());
  auto* item = qobject_cast<QQuickItem*>(made);
  if (item) {
    item->setParentItem(parent);
    item->setParent(parent);
  }
  component.completeCreate();
  if (item) return item;
  delete made;
  LogError("the layout " + std::string(name) + " isn't an item");
  return nullptr;
}

const std::vector<LayoutPart>& LayoutBuilder::PartsOf(std::string_view name) {
  const auto [found, isNew] = parts_.try_emplace(std::string(name));
  if (!isNew) return found->second;
  if (const std::unique_ptr<QQuickItem> item(Make(name, GameCanvas().screens)); item)
    found->second = ReadParts(*item);
  return found->second;
}

void LayoutBuilder::Build(std::string_view name, SceneObject& root) {
  if (!ComponentOf(name).isReady()) {
    if (name == kMissingLayout) return;
    return BuildMissing(name, root);
  }
  LayoutSource source{*this, std::string(name), {}};
  for (const LayoutPart& part : PartsOf(name)) {
    const bool isRoot = source.objects.empty();
    SceneObject& object = isRoot ? root : SceneObject::Create(part.name, source.objects[part.parent].Get());
    source.objects.emplace_back(object);
    // Set the initial state before the object gets its view, which would record it as a change by the game.
    if (!part.isActive) object.SetActive(false);
    part.addWidgets(object);
    object.SetView(std::make_unique<ItemView>(object));
  }
  ItemView* view = ItemView::Of(&root);
  if (!view) return;
  view->SetSource(std::move(source));
  if (ItemView* parent = ItemView::Of(root.Parent())) parent->ExpectEntries();
  view->EnsureItemIfVisible();
}

void LayoutBuilder::MakeItems(SceneObject& root) {
  const LayoutSource& source = *ItemView::Of(&root)->Source();
  QQuickItem* parent = nullptr;
  for (const SceneObject* above = root.Parent(); above && !parent; above = above->Parent())
    parent = ItemOf(above);
  QQuickItem* item = Make(source.name, parent ? parent : GameCanvas().Of(source.layer));
  if (!item) return;
  // Hide the item until everything is in place, because effects play as soon as they appear.
  item->setVisible(false);

  const std::vector<QQuickItem*> items = ItemsOfParts(*item);
  std::vector<QPointer<QQuickItem>> unused;  // items whose objects the game has destroyed
  for (size_t i = 0; i < std::min(items.size(), source.objects.size()); ++i) {
    if (ItemView* part = ItemView::Of(source.objects[i].Get()))
      part->Join(*items[i]);
    else
      unused.emplace_back(items[i]);
  }
  for (const QPointer<QQuickItem>& each : unused) delete each;
  for (const Handle<SceneObject>& object : source.objects)
    if (ItemView* part = ItemView::Of(object.Get()); part && object.Get() != &root) part->ShowAgain();
  ItemView::Of(&root)->ShowAgain();
  root.View()->OnTreeChanged(root);
  root.View()->OnChanged(root);
}

void LayoutBuilder::BuildMissing(std::string_view name, SceneObject& root) {
  Build(kMissingLayout, root);
  if (auto* title = root.GetInChildren<Text>()) title->Set(name);
  if (auto* close = root.GetInChildren<Button>())
    close->OnClick.Add([screen = Handle<SceneObject>(root)] {
      if (screen) screen->SetActive(false);
    });
}

void Layouts::Expect(SceneObject& screen) {
  ItemView* view = ItemView::Of(&screen);
  if (!view || screen.IsActiveSelf()) return;
  view->LayOut();
  if (view->Item()) ArePicturesThere(*view->Item());
}

void Layouts::MoveToLayer(SceneObject& screen, CanvasLayer layer) {
  const ItemView* view = ItemView::Of(&screen);
  if (!view) return;
  if (view->Source()) view->Source()->layer = layer;
  if (view->Item()) view->Item()->setParentItem(GameCanvas().Of(layer));
}

void Layouts::SetLayerShown(CanvasLayer layer, bool isShown) {
  if (QQuickItem* item = GameCanvas().Of(layer)) item->setVisible(isShown);
}

}  // namespace Tessera
