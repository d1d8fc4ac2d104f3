// Safe references to objects that may be destroyed. Each use of a pooled object counts as a new life, and a
// Handle belongs to one life of its target. The handle becomes empty as soon as the target is destroyed or
// goes back to its pool, and stays empty if the pool gives out the same object again.
#pragma once

#include <cstdint>

namespace Tessera {

// Base of everything that handles may point to. Main thread only.
class Tracked {
 public:
  Tracked();
  Tracked(const Tracked&) = delete;
  Tracked& operator=(const Tracked&) = delete;

  // Starts a new life: handles made so far become empty, and the object itself stays usable.
  void ForgetHandles();

 protected:
  ~Tracked();

 private:
  template <class T>
  friend class Handle;
  static uint32_t LifeAt(uint32_t slot);

  uint32_t slot_;
};

template <class T>
class Handle {
 public:
  Handle() = default;
  Handle(T* target) : target_(target) {  // NOLINT: implicit on purpose
    if (!target) return;
    slot_ = static_cast<const Tracked*>(target)->slot_;
    life_ = Tracked::LifeAt(slot_);
  }
  Handle(T& target) : Handle(&target) {}  // NOLINT

  // The target, or nullptr if it has been destroyed or has gone back to its pool.
  T* Get() const { return target_ && Tracked::LifeAt(slot_) == life_ ? target_ : nullptr; }
  T* operator->() const { return Get(); }
  T& operator*() const { return *Get(); }
  explicit operator bool() const { return Get() != nullptr; }
  friend bool operator==(const Handle& a, const Handle& b) { return a.Get() == b.Get(); }

 private:
  T* target_ = nullptr;
  uint32_t slot_ = 0;
  uint32_t life_ = 0;
};

}  // namespace Tessera
