// Safe references to things that come and go. A Handle remembers which life of its target it was made for: it
// is empty as soon as the target is destroyed or goes back to its pool, even if the same object is lent out
// again.
#pragma once

#include <cstdint>

namespace Tessera {

// Base of everything that handles may point to. Main thread only.
class Tracked {
 public:
  Tracked();
  Tracked(const Tracked&) = delete;
  Tracked& operator=(const Tracked&) = delete;

  // Ends this life: handles made so far are empty from now on, the object itself stays usable.
  void ForgetHandles();

 protected:
  ~Tracked();

 private:
  template <class T>
  friend class Handle;
  static uint32_t LifeAt(uint32_t seat);

  uint32_t seat_;
};

template <class T>
class Handle {
 public:
  Handle() = default;
  Handle(T* target) : target_(target) {  // NOLINT: a pointer is a handle
    if (!target) return;
    seat_ = static_cast<const Tracked*>(target)->seat_;
    life_ = Tracked::LifeAt(seat_);
  }
  Handle(T& target) : Handle(&target) {}  // NOLINT

  // The target, or nullptr when that life of it is over.
  T* Get() const { return target_ && Tracked::LifeAt(seat_) == life_ ? target_ : nullptr; }
  T* operator->() const { return Get(); }
  T& operator*() const { return *Get(); }
  explicit operator bool() const { return Get() != nullptr; }
  friend bool operator==(const Handle& a, const Handle& b) { return a.Get() == b.Get(); }

 private:
  T* target_ = nullptr;
  uint32_t seat_ = 0;
  uint32_t life_ = 0;
};

}  // namespace Tessera
