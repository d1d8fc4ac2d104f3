#include "engine/view/monster_look.h"

#include <map>
#include <vector>

#include "engine/json.h"
#include "engine/resources.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

const std::string kMonsters = "Monster/";

struct WrittenJoints {
  std::vector<double> Back, Front;
  RECORD_FIELDS(Back, Front)
};

std::map<std::string, MonsterLook, std::less<>> ReadAll() {
  std::map<std::string, MonsterLook, std::less<>> looks;
  for (const auto& [picture, motion] : MotionSTO::GetInstance().Dic) looks[picture].motion = motion;
  OrderedMap<std::string, WrittenJoints> bosses;
  GameResources().Read("motion/bosses.json", bosses);
  for (const auto& [name, joints] : bosses) {
    MonsterLook& look = looks[kMonsters + name];
    if (joints.Back.size() == 2) look.backJoint = {joints.Back[0], joints.Back[1]};
    if (joints.Front.size() == 2) look.headJoint = {joints.Front[0], joints.Front[1]};
  }
  return looks;
}

}  // namespace

const MonsterLook* MonsterLook::Find(std::string_view picture) {
  static const std::map<std::string, MonsterLook, std::less<>> looks = ReadAll();
  const auto found = looks.find(Resources::Plain(picture));
  return found == looks.end() ? nullptr : &found->second;
}

const MonsterLook& MonsterLook::Of(std::string_view picture) {
  static const MonsterLook usual;
  const MonsterLook* look = Find(picture);
  return look ? *look : usual;
}

double PictureHeight(std::string_view picture) {
  constexpr double kUsual = 220;
  const Picture* drawn = GamePictures().Find(picture);
  return drawn ? drawn->originY / drawn->scale : kUsual;
}

void ShowMonster(SceneObject& object, std::string_view picture) {
  auto* sprite = object.Get<SpriteRenderer>();
  sprite->Picture = picture;
  // The shadow is a little narrower than the picture, because the picture reaches beyond the feet. Wings cast
  // no shadow.
  const Picture* body = GamePictures().Find(std::string(picture) + "/Body");
  const Picture* drawn = body ? body : GamePictures().Find(picture);
  sprite->ShadowWidth = drawn ? drawn->width / drawn->scale / kUnitPixels * .86 : 2.4;
  if (auto* animator = object.GetInParents<Animator>()) animator->SetStyle(MonsterLook::Of(picture).motion);
}

}  // namespace Tessera
