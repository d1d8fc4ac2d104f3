#include "quests/guide/dialogue.h"

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "core/data/resource_load_system.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/black_wall.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "core/text/language_system.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/utf8.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"

namespace Tessera {

std::string SpecialTextConvertUISystem::GetSpecialStringReplace(std::string description) {
  constexpr std::string_view kPlace = "{Name}";
  const std::string& name = GetData::UserInfo()->DisplayNickname;
  for (size_t at = 0; (at = description.find(kPlace, at)) != std::string::npos; at += name.size())
    description.replace(at, kPlace.size(), name);
  return description;
}

void DialogueUIManager::OnInit() {
  SetKeyTexts(*this);
  for (const ButtonEnum next : {ButtonEnum::Button_Next, ButtonEnum::Button_Guide_Next}) {
    ButtonUIDic[next].OnClick.Add({this, &DialogueUIManager::OnNextButtonClick});
    ButtonExtension::OnAddDelayOnClickEvent(ButtonUIDic[next], .35);  // a double tap would skip a line
  }
  ButtonUIDic[ButtonEnum::Button_Skip].OnClick.Add({this, &DialogueUIManager::OnSkipButtonClick});
}

// --- Opening and closing

void DialogueUIManager::OnOpenStoryUI(std::vector<std::string> dialogueList, Action talkEndAction) {
  Open(std::move(dialogueList), std::move(talkEndAction), true);
}

void DialogueUIManager::OnOpenGuideUI(std::vector<std::string> dialogueKeyList, Action talkEndAction) {
  Open(std::move(dialogueKeyList), std::move(talkEndAction), false);
}

void DialogueUIManager::Open(std::vector<std::string> lines, Action endAction, bool isStory) {
  OnCloseUI();
  lines_ = std::move(lines);
  endAction_ = std::move(endAction);
  isStory_ = isStory;
  if (lines_.empty()) return End();
  WindowUIDic[WindowEnum::Window_Talk].SetActive(isStory);
  WindowUIDic[WindowEnum::Window_Guide].SetActive(false);
  ButtonUIDic[ButtonEnum::Button_Skip].SetActive(isStory);
  PreloadPortrait(0);
  SetActive(true);
  if (!isStory) return RestartRoutine(guideHandle_, PlayGuideDialogue(), this);
  ShowNextTalk();
  SoundManager::GetInstance().VolumeSys.OnStartDialogueBackgroundVolumeDown();
}

void DialogueUIManager::OnCloseStoryUI() {
  if (isStory_) OnCloseUI();
}

void DialogueUIManager::OnCloseUI() {
  isStory_ = false;
  guideHandle_.Stop();
  SoundManager::GetInstance().VolumeSys.OnStopDialogueBackgroundVolumeDown();
  SetActive(false);
}

// Starts the guide's dialogue once the fight is visible. Then runs until the dialogue closes, and makes its
// window flat whenever a menu is open below the fight.
Routine DialogueUIManager::PlayGuideDialogue() {
  SceneObject& window = WindowUIDic[WindowEnum::Window_Guide];
  constexpr double kPortraitLoadTime = .3;
  co_await Seconds(kPortraitLoadTime);
  co_await Until([] { return !Screen<BlackWallUIManager>().IsOpenUI(); });
  // Otherwise the previous text would be visible for one frame.
  TextUIDic[TextEnum::Set_Guide_Talk].Set("");
  ImageUIic[ImageEnum::Set_Guide_Profile].Set(ImageUIic[ImageEnum::Set_Next_Face].Get());
  window.SetVeiled(true);
  window.SetActive(true);
  for (bool isHeard = false;; co_await NextFrame()) {
    WindowUIDic[WindowEnum::Window_Above_Sheet].SetActive(Screen<GlobalMenuUIManager>().IsFightAbove());
    if (isHeard || window.IsVeiled()) continue;
    isHeard = true;
    ShowNextTalk();
  }
}

void DialogueUIManager::End() {
  const Action end = std::exchange(endAction_, {});
  OnCloseUI();
  // Otherwise one tap too many on the guide's speech would open the list of stages.
  ButtonExtension::OnDelay(Screen<StageInfoUIManager>().ButtonUIDic["Stage_Info_Button"], 2);
  end();
}

void DialogueUIManager::OnNextButtonClick() {
  if (lines_.size() <= 1) return End();
  lines_.erase(lines_.begin());
  ShowNextTalk();
}

void DialogueUIManager::OnSkipButtonClick() {
  if (isStory_) End();
}

// --- A line

void DialogueUIManager::ShowNextTalk() {
  const DialogueInfo line = LanguageSystem::GetDialogueInfo(lines_.front());
  SoundDialogueVoiceSystem::OnVoiceStop();
  if (RunData<GetDataRealTime>().LanguageUse == "Korean" && !IsBlank(line.KR_Voice_Sound_Key)) {
    SoundDialogueVoiceSystem::OnVoicePlay(line.KR_Voice_Sound_Key);
  } else {
    SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Talk");
  }
  isStory_ ? ShowInTalkWindow(line) : ShowInGuideWindow(line);
  if (lines_.size() > 1) PreloadPortrait(1);
}

// Loads the speaker's portrait early, so that it doesn't appear later than his text.
void DialogueUIManager::PreloadPortrait(size_t line) {
  ImageUIic[ImageEnum::Set_Next_Face].Set(
      GetSprite::Path(LanguageSystem::GetDialogueInfo(lines_[line]).Char_Icon_Address));
}

void DialogueUIManager::ShowInTalkWindow(const DialogueInfo& line) {
  Type(TextUIDic[TextEnum::Set_Talk], line.MyLanguageTalk);
  const bool hasSpeaker = !IsBlank(line.Char_Icon_Address);
  Image& portrait = ImageUIic[ImageEnum::Set_Avatar_Image];
  portrait.SetActive(hasSpeaker);
  portrait.Set(GetSprite::Path(line.Char_Icon_Address));
  const std::string name = hasSpeaker ? GetWord::Key(line.Char_Name_Language_Key) : "";
  TextUIDic[TextEnum::Set_Avatar_Name].Set(SpecialTextConvertUISystem::GetSpecialStringReplace(name));
}

// If the translation is missing, shows the English text: that is better than no explanation.
void DialogueUIManager::ShowInGuideWindow(const DialogueInfo& line) {
  const std::string& talk = IsBlank(line.MyLanguageTalk) ? line.English : line.MyLanguageTalk;
  Type(TextUIDic[TextEnum::Set_Guide_Talk], talk);
  ImageUIic[ImageEnum::Set_Guide_Profile].Set(GetSprite::Path(line.Char_Icon_Address));
}

// Shows the text letter by letter.
void DialogueUIManager::Type(Text& label, const std::string& talk) {
  constexpr double kLettersASecond = 80;
  const std::string text = SpecialTextConvertUISystem::GetSpecialStringReplace(talk);
  label.Set(text);
  const double letters = double(ToLetters(text).size());
  GameTweens().Stop(label);
  GameTweens().Start(label, 0, letters, letters / kLettersASecond,
                     [&label](double count) { label.SetVisibleCharacters(int(count)); },
                     {.ease = Ease::Linear, .onComplete = [&label] { label.SetVisibleCharacters(-1); }});
}

}  // namespace Tessera
