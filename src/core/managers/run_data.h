// What a feature remembers while the game runs and never saves: made by the first call that asks for it, gone
// with the game.
//
//   RunData<StageContainer>().CurrentPhase = 1;
#pragma once

#include <memory>
#include <vector>

#include "core/managers/singleton.h"

namespace Tessera {

class RunStore : public Singleton<RunStore> {
 public:
  template <class T>
  T& Get() {
    static const size_t place = places_++;
    if (parts_.size() <= place) parts_.resize(place + 1);
    if (!parts_[place]) parts_[place] = std::make_shared<T>();
    return *static_cast<T*>(parts_[place].get());
  }

 private:
  inline static size_t places_ = 0;
  std::vector<std::shared_ptr<void>> parts_;
};

template <class T>
T& RunData() {
  return RunStore::GetInstance().Get<T>();
}

}  // namespace Tessera
