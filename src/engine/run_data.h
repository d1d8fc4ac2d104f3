// State that a feature keeps while the game runs and never saves. The first call creates it, and it is
// destroyed with the engine.
//
//   RunData<StageContainer>().CurrentPhase = 1;
#pragma once

#include <memory>
#include <vector>

namespace Tessera {

class RunStore {
 public:
  template <class T>
  T& Get() {
    const size_t place = PlaceOf<T>();
    if (parts_.size() <= place) parts_.resize(place + 1);
    if (!parts_[place]) parts_[place] = std::make_shared<T>();
    return *static_cast<T*>(parts_[place].get());
  }
  void Clear() { parts_.clear(); }

 private:
  template <class T>
  static size_t PlaceOf() {
    static const size_t place = places_++;
    return place;
  }
  inline static size_t places_ = 0;
  std::vector<std::shared_ptr<void>> parts_;
};

RunStore& GameRun();

template <class T>
T& RunData() {
  return GameRun().Get<T>();
}

}  // namespace Tessera
