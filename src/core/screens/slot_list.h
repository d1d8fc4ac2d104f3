// A list of a screen: one entry for each row. Entries are made when they are first needed and kept; those
// without a row hide. The class of the entries names their layout:
//
//   class ServerUISlot : public UIBase {
//    public:
//     static constexpr std::string_view kLayout = "ServerUISlot";
//   ...
//   SlotList<ServerUISlot> servers_;
//   servers_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List], rows,
//                 [](ServerUISlot& slot, const ServerRowData& row) { slot.Show(row); });
#pragma once

#include <cstddef>
#include <functional>
#include <ranges>
#include <utility>
#include <vector>

#include "engine/canvas/layouts.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

// Tables begin with the weakest things; a list that the player opens for the best ones is filled from its
// end.
enum class SlotOrder { FirstRowFirst, LastRowFirst };

template <class Entry>
class SlotList {
 public:
  // `onMade` runs once for each entry, to bind its buttons.
  explicit SlotList(SlotOrder order = SlotOrder::FirstRowFirst, std::function<void(Entry&)> onMade = {})
      : order_(order), onMade_(std::move(onMade)) {}

  // Makes entries ahead, hidden, so that a long list opens at once.
  void Prepare(SceneObject& list, size_t count) {
    while (entries_.size() < count) {
      Entry& entry = Layouts::Create(Entry::kLayout, &list).template Add<Entry>();
      entry.Object().SetActive(false);
      entries_.push_back(&entry);
      if (onMade_) onMade_(entry);
    }
  }

  template <std::ranges::sized_range Rows, class Fill>
  void Show(SceneObject& list, Rows&& rows, Fill fill) {
    const size_t count = std::ranges::size(rows);
    Prepare(list, count);
    shown_ = count;
    size_t row = 0;
    for (auto&& each : rows) {
      Entry& entry = (*this)[row++];
      fill(entry, each);
      entry.Object().SetActive(true);
    }
    for (size_t i = count; i < entries_.size(); ++i) entries_[i]->Object().SetActive(false);
  }

  size_t Count() const { return shown_; }
  // The entry of a row that is shown.
  Entry& operator[](size_t row) const {
    return *entries_[order_ == SlotOrder::FirstRowFirst ? row : shown_ - 1 - row];
  }

 private:
  SlotOrder order_;
  std::function<void(Entry&)> onMade_;
  std::vector<Entry*> entries_;  // in the order in which the list shows them
  size_t shown_ = 0;
};

}  // namespace Tessera
