// The one instance of each scene-wide manager. A manager is created by the first call that asks for it, as an
// object named after it that outlives scene changes, and equips itself in its OnInit, which the start-up
// calls in order.
#pragma once

#include <cxxabi.h>

#include <cstdlib>
#include <string>
#include <typeinfo>

#include "engine/scene_object.h"

namespace Tessera {

template <class T>
class Singleton : public Component {
 public:
  static T& GetInstance() {
    if (T* existing = instance_.Get()) return *existing;
    if (T* found = GameScene().FindComponent<T>()) {
      instance_ = found;
      return *found;
    }
    SceneObject& object = SceneObject::Create(TypeName());
    object.KeepAcrossScenes();
    T& made = object.Add<T>();
    instance_ = &made;
    return made;
  }
  static bool CheckInstance() { return bool(instance_); }

 private:
  static std::string TypeName() {
    char* full = abi::__cxa_demangle(typeid(T).name(), nullptr, nullptr, nullptr);
    const std::string name = full ? full : typeid(T).name();
    std::free(full);
    return name.substr(name.rfind(':') + 1);
  }
  inline static Handle<T> instance_;
};

}  // namespace Tessera
