// A list on a screen, with one entry per row. Entries are created when they are first needed, and reused.
// Entries without a row are hidden. The class of the entries names their layout:
//
//   class ServerUISlot : public UIBase {
//    public:
//     static constexpr std::string_view kLayout = "ServerUISlot";
//   ...
//   SlotList<ServerUISlot> ServerSlotList;
//   ServerSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List], rows,
//                 [](ServerUISlot& slot, const ServerRowData& row) { slot.Show(row); });
#pragma once

#include <cstddef>
#include <functional>
#include <ranges>
#include <vector>

#include "core/screens/ui_tools.h"
#include "engine/scene_object.h"

namespace Tessera {

template <class Entry>
class SlotList {
 public:
  // Runs once for each entry, to bind its buttons.
  std::function<void(Entry&)> OnMade;

  // Creates hidden entries in advance, so that a long list opens without a delay.
  void Prepare(SceneObject& list, size_t count) {
    while (entries_.size() < count) {
      Entry& entry = SlotUISystem::GetSlotToContent<Entry>(list);
      entry.SetActive(false);
      entries_.push_back(&entry);
      if (OnMade) OnMade(entry);
    }
  }

  template <std::ranges::forward_range Rows, class Fill>
  void Show(SceneObject& list, Rows&& rows, Fill fill) {
    const size_t count = size_t(std::ranges::distance(rows));
    Prepare(list, count);
    shown_ = count;
    size_t row = 0;
    for (auto&& each : rows) {
      Entry& entry = (*this)[row++];
      fill(entry, each);
      entry.SetActive(true);
    }
    for (size_t i = count; i < entries_.size(); ++i) entries_[i]->SetActive(false);
  }

  size_t Count() const { return shown_; }
  // Returns the entry of a visible row.
  Entry& operator[](size_t row) const { return *entries_[row]; }

 private:
  std::vector<Entry*> entries_;
  size_t shown_ = 0;
};

}  // namespace Tessera
