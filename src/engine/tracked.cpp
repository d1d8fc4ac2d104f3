#include "engine/tracked.h"

#include <vector>

namespace Tessera {

namespace {

// A tracked object's slot is its index in `lives`. The number there changes when the object is destroyed or
// goes back to its pool, which empties its old handles. `free` lists the slots of destroyed objects, for
// reuse. The lists are never destroyed: static variables may still hold tracked objects when the program
// ends.
struct Slots {
  std::vector<uint32_t> lives;
  std::vector<uint32_t> free;
};

Slots& AllSlots() {
  static Slots& slots = *new Slots;
  return slots;
}

}  // namespace

Tracked::Tracked() {
  Slots& slots = AllSlots();
  if (slots.free.empty()) {
    slot_ = uint32_t(slots.lives.size());
    slots.lives.push_back(1);
  } else {
    slot_ = slots.free.back();
    slots.free.pop_back();
  }
}

Tracked::~Tracked() {
  ForgetHandles();
  AllSlots().free.push_back(slot_);
}

void Tracked::ForgetHandles() {
  ++AllSlots().lives[slot_];
}

uint32_t Tracked::LifeAt(uint32_t slot) {
  return AllSlots().lives[slot];
}

}  // namespace Tessera
