// A stage without a game: shows the figures, their movements, effects and numbers.
//   stage_demo CONTENT PICTURE SECONDS [show]   saves what is seen after that time; without a picture it runs
// Shows: fight, boss, poses, crowd.
#include <QElapsedTimer>
#include <QGuiApplication>
#include <QImage>
#include <QQuickWindow>
#include <QTimer>
#include <cstdio>

#include "engine/engine.h"
#include "engine/view/animator.h"
#include "engine/view/effect_renderer.h"
#include "engine/view/floating_numbers.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"
#include "engine/view/rig_renderer.h"
#include "engine/view/window/stage_view.h"
#include "engine/view/world_view.h"

using namespace Tessera;

namespace {

Animator& AddHero(std::string_view skin, Vec2 position, bool facesRight = true, double scale = 1) {
  SceneObject& unit = SceneObject::Create(skin);
  unit.Add<SortingGroup>();
  unit.SetPosition(position);
  SceneObject& body = SceneObject::Create("PlayerBody", &unit);
  body.SetScale({facesRight ? -scale : scale, scale});
  Animator& animator = body.Add<Animator>("hero");
  body.Add<RigRenderer>().SetSkin(skin);
  SceneObject& name = SceneObject::Create("Name", &unit);
  name.SetPosition({0, 4.1});
  name.Add<LabelRenderer>().Text = "Larkspire";
  return animator;
}

Animator& AddMonster(std::string_view name, Vec2 position) {
  SceneObject& unit = SceneObject::Create(name);
  unit.Add<SortingGroup>();
  unit.SetPosition(position);
  SceneObject& body = SceneObject::Create("Body", &unit);
  Animator& animator = body.Add<Animator>("monster");
  body.Add<SpriteRenderer>();
  ShowMonster(body, "Monster/" + std::string(name));
  SceneObject& life = SceneObject::Create("Life", &unit);
  life.SetPosition({0, MonsterLook::Of(name).height / kUnitPixels + .3});
  auto& gauge = life.Add<GaugeRenderer>();
  gauge.Fill = {1, .3f, .31f};
  gauge.Share = .3 + .1 * double(name.size() % 7);
  return animator;
}

void After(double seconds, std::function<void()> what) {
  StartRoutine([](double seconds, std::function<void()> what) -> Routine {
    co_await Seconds(seconds);
    what();
  }(seconds, std::move(what)));
}

void Hit(Animator& target, std::string text, NumberStyle style, std::string caption = {}) {
  const Vec2 at = target.Object().WorldPosition();
  target.Object().Get<Renderer>()->Flash = 1;
  After(.1, [&target] { target.Object().Get<Renderer>()->Flash = 0; });
  PopNumber(at + Vec2{0, 1.6}, text, style, caption);
  SceneObject& effect = SceneObject::Create("Hit");
  effect.SetPosition(at + Vec2{0, -.01});
  effect.Add<EffectRenderer>("Effect_Monster_Hit");
  GameWorldView().Shake(style == NumberStyle::Normal ? 0 : .25);
}

void ShowFight() {
  GameWorldView().SetMap("Map_01");
  Animator& hero = AddHero("Item_Skin_Player_Default", {-3.2, -1.2});
  AddMonster("Bristleback", {.3, 2.8}).SetBool("IsRun", true);
  AddMonster("CragGolem", {3.7, 1.1});
  Animator& slime = AddMonster("Mossling", {.2, -.4});
  Animator& mushroom = AddMonster("Buttoncap", {3.9, -2.5});
  Animator& bat = AddMonster("Duskwing", {.2, -3.8});
  AddMonster("Snapbloom", {-3.6, 2.6});
  for (int i = 0; i < 20; ++i) {
    const char* strikes[] = {"OnAttackNormal", "OnAttackNormal2", "OnAttackNormal3"};
    After(.3 + i * .8, [&hero, strike = strikes[i % 3], i] {
      hero.SetTrigger(strike);
      SceneObject& slash = SceneObject::Create("Slash", &hero.Object());
      slash.Add<EffectRenderer>("Effect_Slash_Type_" + std::to_string(i % 3 + 1));
    });
    After(.45 + i * .8, [&slime, i] {
      Hit(slime, i % 2 ? "8,214" : "127K!", i % 2 ? NumberStyle::Normal : NumberStyle::SuperCritical);
    });
    After(.55 + i * .8, [&mushroom] { Hit(mushroom, "31.6K", NumberStyle::Critical); });
    After(.4 + i * .8, [&bat] { bat.SetTrigger("OnAttack"); });
    After(.35 + i * .8, [&bat] { Hit(bat, "6,402", NumberStyle::SkillNormal); });
  }
}

void ShowBoss() {
  GameWorldView().SetMap("Map_05");
  Animator& hero = AddHero("Item_Skin_Player_Class_04", {-4, -1.6});
  Animator& boss = AddMonster("Emberking", {1.9, -1.1});
  After(.2, [&hero] { hero.SetTrigger("OnSkillMagic"); });
  After(.5, [&boss] { Hit(boss, "1.04M", NumberStyle::HyperCritical, "DIVINE HIT"); });
  After(.6, [&boss] { Hit(boss, "482K!", NumberStyle::SkillSuperCritical); });
  After(1.2, [&boss] { boss.SetTrigger("OnAttack"); });
}

void ShowPoses() {
  GameWorldView().SetMap("Map_03");
  const char* triggers[] = {"OnIdle",          "OnMove",        "OnAttackNormal", "OnAttackNormal2",
                            "OnAttackNormal3", "OnAttackMagic", "OnSkillMagic",   "OnStun",
                            "OnDie",           "OnFly"};
  const char* skins[] = {"Item_Skin_Player_Default", "Item_Skin_Player_07", "Item_Skin_Player_12",
                         "Item_Skin_Player_Class_04", "Item_Skin_Player_Class_09"};
  for (int i = 0; i < 10; ++i) {
    Animator& hero = AddHero(skins[i % 5], {-5 + (i % 3) * 4.6, 5 - i / 3 * 4.6});
    hero.SetTrigger(triggers[i]);
  }
}

// One figure and one movement: "solo/OnAttackNormal/Item_Skin_Player_07", "solo/IsRun/Mossling".
void ShowSolo(const std::string& show) {
  const size_t skin = show.rfind('/');
  if (show.starts_with("solo/IsRun")) return AddMonster(show.substr(skin + 1), {0, 0}).SetBool("IsRun", true);
  AddHero(show.substr(skin + 1), {0, 0}, true, 1.5).SetTrigger(show.substr(5, skin - 5));
}

void ShowCrowd() {
  GameWorldView().SetMap("Map_02");
  const char* skins[] = {"Item_Skin_Player_Default", "Item_Skin_Player_07", "Item_Skin_Player_12",
                         "Item_Skin_Player_Class_04", "Item_Skin_Player_Class_09"};
  for (int i = 0; i < 200; ++i)
    AddHero(skins[i % 5], {-6 + i % 20 * .6, 4 - i / 20 * .85}, i % 2, .5)
        .SetTrigger(i % 3 ? "OnMove" : "OnIdle");
}

}  // namespace

int main(int count, char** words) {
  QGuiApplication application(count, words);
  Engine engine({words[1], {}, 1});
  const std::string show = count > 4 ? words[4] : "fight";
  show.starts_with("solo") ? ShowSolo(show)
  : show == "boss"         ? ShowBoss()
  : show == "poses"        ? ShowPoses()
  : show == "crowd"        ? ShowCrowd()
                           : ShowFight();

  QQuickWindow window;
  window.resize(1080, 1920);
  StageView stage(window.contentItem());
  stage.setSize(QSizeF(1080, 1920));
  // A figure as it stands between the widgets of a screen.
  SceneObject& widget = SceneObject::Create("Get_Avatar");
  widget.SetView(std::make_unique<ObjectView>());
  SceneObject& avatar = SceneObject::Create("Avatar", &widget);
  avatar.SetScale({-1, 1});
  avatar.Add<Animator>("hero");
  avatar.Add<RigRenderer>().SetSkin("Item_Skin_Player_12");
  avatar.Get<RigRenderer>()->SetPart("Parts_R_Weapon", "WeaponSkin/Item_Skin_Weapon_02");
  FigureItem figure(window.contentItem());
  figure.SetWidget(&widget);
  figure.setSize(QSizeF(300, 400));
  figure.setPosition(QPointF(740, 1480));
  window.show();
  while (!window.isExposed()) application.processEvents();

  if (count <= 3 || std::string(words[3]) == "run") {
    window.resize(720, 1280);
    stage.setSize(QSizeF(720, 1280));
    int frames = 0;
    QElapsedTimer timer, since;
    since.start();
    timer.start();
    QObject::connect(&window, &QQuickWindow::frameSwapped, &window, [&] {
      engine.RunFrame(double(timer.restart()) / 1000);
      if (++frames % 100 == 0)
        std::printf("%.1f ms a frame\n", double(since.restart()) / 100), std::fflush(stdout);
      window.update();
    });
    return application.exec();
  }
  // A strip of frames: SECONDS is "first:step:count".
  double first = 0, step = .1;
  int frames = 1;
  std::sscanf(words[3], "%lf:%lf:%d", &first, &step, &frames);
  const auto run = [&](double seconds) {
    for (; seconds > 1e-6; seconds -= 1 / 60.) {
      engine.RunFrame(std::min(seconds, 1 / 60.));
      stage.update();
      figure.update();
      application.processEvents();
    }
  };
  run(first);
  for (int i = 0; i < frames; ++i) {
    for (int settle = 0; settle < 3; ++settle) {
      engine.RunFrame(0);
      stage.update();
      figure.update();
      window.grabWindow();
    }
    QString name = words[2];
    if (frames > 1) name.replace(".png", QString("-%1.png").arg(i, 2, 10, QChar('0')));
    window.grabWindow().save(name);
    run(step);
  }
  return 0;
}
