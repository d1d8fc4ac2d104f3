#include <gtest/gtest.h>

#include "core/data/player_prefs_system.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/sound/sound_table.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "places.h"

namespace Tessera {
namespace {

class SoundTest : public testing::Test {
 protected:
  SoundTest() {
    GameSound().onPlay = [this](SoundSource, std::string_view key) { played += std::string(key) + " "; };
    sound.OnInit();
    PlayerPrefsSystem::OnSetSoundVolume(AudioMixerEnum::BGMVolume, -10);
    PlayerPrefsSystem::OnSetSoundVolume(AudioMixerEnum::SFXVolume, -20);
  }

  void RunSeconds(double seconds) {
    for (int i = 0; i < int(seconds * 100 + .5); ++i) engine.RunFrame(.01);
  }
  std::string Played() { return std::exchange(played, {}); }
  // Returns the levels of the music, the fight and the music of content screens.
  std::vector<double> Levels() const {
    return {GameSound().Level(AudioMixerEnum::BGMVolume), GameSound().Level(AudioMixerEnum::FightVolume),
            GameSound().Level(AudioMixerEnum::BGMBridgeVolume)};
  }
  using L = std::vector<double>;

  Engine engine{{.content = kContentFolder, .isSilent = true}};
  SoundManager& sound = SoundManager::GetInstance();
  std::string played;
};

TEST_F(SoundTest, TheMusicOfAContentScreenReplacesThatOfTheStage) {
  sound.PlaySys.OnBGMPlayLoop("Sound_Main_BGM", 1);
  EXPECT_EQ(Levels()[0], -80) << "the music starts silently and fades in";
  RunSeconds(1.1);
  EXPECT_EQ(Levels(), L({-10, 0, -80}));

  sound.PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  RunSeconds(1.1);
  EXPECT_EQ(Levels(), L({-80, -80, -10}));
  EXPECT_EQ(Played(), "Sound_Main_BGM Sound_Menu_Content ");
  sound.PlaySys.OnBGMPlayLoop("Sound_Main_BGM", 1);  // the next stage starts behind the screen
  RunSeconds(1.1);
  EXPECT_EQ(Levels(), L({-80, -80, -10}));
  EXPECT_EQ(GameSound().Level(AudioMixerEnum::SFXVolume), -20) << "the screen's own sounds keep their volume";
  Played();

  sound.PlaySys.OnBGMBridgeStop();
  sound.PlaySys.OnBGMBridgeStop();  // has no effect without an open screen
  RunSeconds(1.1);
  EXPECT_EQ(Levels(), L({-10, 0, -80}));
  EXPECT_EQ(Played(), "Sound_Main_BGM ");
}

TEST_F(SoundTest, AScreensMusicPlaysEvenWhileThePreviousOneFades) {
  sound.PlaySys.OnBGMPlayLoop("Sound_Main_BGM", 1);
  sound.PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  RunSeconds(1);
  sound.PlaySys.OnBGMBridgeStop();
  RunSeconds(.5);
  sound.PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Story");
  RunSeconds(1.1);
  EXPECT_EQ(Levels(), L({-80, -80, -10}));
}

TEST_F(SoundTest, ADialogueLowersTheMusicButNotTheSavedVolume) {
  sound.PlaySys.OnBGMPlayLoop("Sound_Main_BGM", 1);
  RunSeconds(1.1);
  sound.VolumeSys.OnStopDialogueBackgroundVolumeDown();  // has no effect while nobody speaks
  sound.VolumeSys.OnStartDialogueBackgroundVolumeDown();
  sound.VolumeSys.OnStartDialogueBackgroundVolumeDown();
  RunSeconds(.3);
  EXPECT_EQ(Levels(), L({-45, 0, -80}));
  EXPECT_EQ(PlayerPrefsSystem::OnGetSoundVolume(AudioMixerEnum::BGMVolume), -10);

  sound.PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Story");
  RunSeconds(1.1);
  EXPECT_EQ(Levels(), L({-80, -80, -45}));
  sound.VolumeSys.OnStopDialogueBackgroundVolumeDown();
  RunSeconds(.3);
  EXPECT_EQ(Levels(), L({-80, -80, -10}));
}

TEST_F(SoundTest, TheFightIsQuieterWhileAnyWindowIsOpen) {
  UIAndroidBackButtonCloseSystem& windows = UIManager::GetInstance().AndroidBackButtonCloseSys;
  const Action menu = +[] {}, question = +[] {};
  sound.PlaySys.OnBGMPlayLoop("Sound_Main_BGM", 1);
  windows.OnAddStack(menu);
  windows.OnAddStack(question);
  windows.OnRemoveStack(question);
  RunSeconds(1.1);
  EXPECT_EQ(Levels(), L({-10, -40, -80}));
  windows.OnRemoveStack(menu);
  RunSeconds(.4);
  EXPECT_EQ(Levels(), L({-10, 0, -80}));

  sound.PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  windows.OnAddStack(menu);
  RunSeconds(.5);
  EXPECT_GT(Levels()[0], -30) << "a new window doesn't shorten the fade of the music";
}

TEST_F(SoundTest, FiftyDeathsMakeOneSound) {
  for (int i = 0; i < 50; ++i) sound.BattleEffectPlaySys.OnMonsterDiePlay();
  sound.BattleEffectPlaySys.OnBossDiePlay();
  EXPECT_EQ(Played(), "Sound_Monster_Die Sound_Boss_Die ");
  RunSeconds(.25);
  sound.BattleEffectPlaySys.OnMonsterDiePlay();
  EXPECT_EQ(Played(), "Sound_Monster_Die ");
}

TEST_F(SoundTest, InPowerSaveModeOnlyVoicesPlay) {
  RunData<GetDataRealTime>().IsPowerSaveMode = true;
  sound.PlaySys.OnBGMPlayLoop("Sound_Main_BGM", 1);
  sound.PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  sound.PlaySys.OnUIButtonSoundPlay();
  sound.PlaySys.OnEffectOnlyOnePlay("Sound_Effect_Level_Up", 1);
  sound.BattleEffectPlaySys.OnDefaultAttackSoundPlay(0);
  EXPECT_EQ(Played(), "");
  SoundDialogueVoiceSystem::OnVoicePlay("Sound_Victory");
  EXPECT_EQ(Played(), "Sound_Victory ");
}

TEST_F(SoundTest, EveryKeyHasItsSound) {
  for (std::string_view key : kEnumNames<SoundKeyEnum>) {
    const std::string_view clip = sound.STOSys.GetAudioClip(key);
    EXPECT_FALSE(clip.empty()) << key;
  }
  EXPECT_EQ(sound.STOSys.GetAudioClip("Sound_Unknown"), "");
}

}  // namespace
}  // namespace Tessera
