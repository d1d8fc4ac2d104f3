#include "screen_faults.h"

#include <algorithm>
#include <cctype>
#include <string_view>

#include "core/screens/ui_manager.h"
#include "engine/canvas/window/item_view.h"
#include "engine/scene_object.h"
#include "engine/view/picture.h"

namespace Tessera {

namespace {

// Buttons, and layouts of buttons, that may do nothing. For example, each KitSlot is a button, but some only
// show an item.
constexpr std::string_view kIdle[] = {"BlackWall",
                                      "ChatSlotUI",  // messages from the system
                                      "CollectionEquipmentItemSlotUI",
                                      "CollectionSkillSlotUI",
                                      "ContentDungeonChapterRewardSlotUI",
                                      "PetFairySlotUI"};

constexpr std::string_view kReels = "Slot_Content_Food_";  // the reels of the pets' game are equal

// Lists with no more entries than this may be equal. For example, the player can promote a fairy with all
// three fairies that are offered.
constexpr int kShortList = 3;

bool IsIdle(const SceneObject& button) {
  for (const SceneObject* around = &button; around; around = around->Parent())
    if (std::ranges::find(kIdle, around->Name()) != std::end(kIdle)) return true;
  return false;
}

// True if the text contains a key, such as "Lang_Default_Notice", or a place that wasn't filled in.
bool IsUnfinished(std::string_view text) {
  const auto isLetter = [&](size_t at) {
    return at < text.size() && std::isalnum(static_cast<unsigned char>(text[at]));
  };
  for (size_t at = text.find('_'); at != text.npos; at = text.find('_', at + 1))
    if (isLetter(at - 1) && isLetter(at + 1)) return true;
  return text.find('{') != text.npos;
}

}  // namespace

void ScreenFaults::Look() {
  for (const SceneObject* screen : UIManager::GetInstance().Object().Children()) {
    LookAt(*screen);
    lists_.clear();
    CompareLists(*screen);
  }
}

void ScreenFaults::LookAt(const SceneObject& object) {
  if (!object.IsActiveSelf()) return;
  if (const auto* text = object.Get<Text>()) {
    if (IsUnfinished(text->Get())) Tell(object, "shows \"" + text->Get() + "\"");
    if (text->Get().empty() && object.Name().starts_with("Set_Lang_")) Tell(object, "has no text");
  }
  const auto* image = object.Get<Image>();
  if (image && !image->Get().empty() && !GamePictures().Find(image->Get()))
    Tell(object, "uses the missing picture " + image->Get());
  const auto* button = object.Get<Button>();
  if (button && button->IsInteractable() && button->OnClick.IsEmpty() && button->OnPointerDown.IsEmpty() &&
      !IsIdle(object))
    Tell(object, "does nothing");
  const auto* slider = object.Get<Slider>();
  if (slider && slider->OnChange.IsEmpty() && ItemOf(&object) && ItemOf(&object)->isEnabled())
    Tell(object, "does nothing");
  for (const SceneObject* child : object.Children()) LookAt(*child);
}

void ScreenFaults::CompareLists(const SceneObject& object) {
  if (!object.IsActiveSelf()) return;
  if (!object.Name().starts_with("Slot_Content")) {
    for (const SceneObject* child : object.Children()) CompareLists(*child);
  } else if (std::ranges::count_if(object.Children(), &SceneObject::IsActiveSelf) > kShortList &&
             !object.Name().starts_with(kReels)) {
    const std::string contents = ContentsOf(object);
    const auto [equal, isNew] = lists_.try_emplace(contents, object.Name());
    if (!isNew && !contents.empty()) Tell(object, "shows the same as " + equal->second);
  }
}

void ScreenFaults::Tell(const SceneObject& object, const std::string& fault) {
  std::string path;
  for (const SceneObject* around = &object; around->Parent(); around = around->Parent())
    path = around->Name() + (path.empty() ? "" : "/") + path;
  path += " " + fault;
  if (told_.insert(path).second) tell_(path);
}

std::string ContentsOf(const SceneObject& object) {
  if (!object.IsActiveSelf()) return "";
  std::string all;
  if (const auto* text = object.Get<Text>()) all += text->Get();
  const auto* image = object.Get<Image>();
  if (image && !image->Get().starts_with("Kit/")) all += image->Get();
  if (!all.empty()) all += '|';
  for (const SceneObject* child : object.Children()) all += ContentsOf(*child);
  return all;
}

}  // namespace Tessera
