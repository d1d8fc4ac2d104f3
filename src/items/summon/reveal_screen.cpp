#include "items/summon/reveal_screen.h"

#include <utility>

#include "account/save_load_manager.h"
#include "battle/stage/stage_screens.h"
#include "core/data/setting_sto.h"
#include "core/screens/key_texts.h"
#include "core/screens/last_tap.h"
#include "core/screens/ui_manager.h"
#include "items/item_auto_tracking.h"
#include "items/summon/draw_play.h"

namespace Tessera {

void GachaUIManager::OnInit() {
  SetKeyTexts(*this);
  constexpr ButtonEnum kRetries[] = {ButtonEnum::Retry_Type1_Button, ButtonEnum::Retry_Type2_Button,
                                     ButtonEnum::Retry_Type3_Button};
  const auto missingFor = [this](GachaCountEnum size) {
    return CurrentGachaKey.empty() ? Missing() : GachaPlayUISystem::MissingForDraw(CurrentGachaKey, size);
  };
  for (int size = 0; size < EnumCount<GachaCountEnum>(); ++size) {
    Button& retry = ButtonUIDic[kRetries[size]];
    retry.OnClick.Add([this, size] { Retry(GachaCountEnum(size)); });
    ButtonExtension::OnSetNeed(retry, [missingFor, size] { return missingFor(GachaCountEnum(size)); },
                               {this, &GachaUIManager::OnCloseUI});
  }
  ButtonUIDic[ButtonEnum::Skip_Button].OnClick.Add({this, &GachaUIManager::OnSkip});
  Button& goOn = ButtonUIDic[ButtonEnum::Button_Continue];
  goOn.OnClick.Add({this, &GachaUIManager::OnContinueGachaButton});
  ButtonExtension::OnSetNeed(goOn, [this, missingFor] {  // whoever draws on and on may always stop
    return isContinueGacha_ ? Missing() : missingFor(GachaCountEnum::Type3);
  });
  ButtonExtension::OnAddClickOnceSeen(ButtonUIDic[ButtonEnum::Close_Button], [this] {
    if (!isPrinting_) OnCloseUI();
  });
  reveal_ =
      &SlotUISystem::GetSlotToContent<RevealUIEntity>(SlotContentUIDic[SlotContentEnum::Slot_Content_Reveal]);
  reveal_->OnInit(Speaker::Orben);
}

void GachaUIManager::OnOpenUI(std::string_view gachaKey, const std::vector<std::string>& itemKeys) {
  CurrentGachaKey = gachaKey;
  StageUiOnOffSystem::OnClose(StageScreen::ItemLog);
  ShowButtons(true);
  ShowScreen(*this);
  reveal_->OnShow(ItemGachaSystem::GetGachaInfo(gachaKey).Gacha_Icon_Address, itemKeys,
                  {this, &GachaUIManager::OnRevealed}, isContinueGacha_);
}

void GachaUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  reveal_->OnStop();
  isPrinting_ = false;
  SetContinue(false);
  continueGachaCount_ = 0;
  if (std::exchange(isSavePending_, false))
    SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("GachaSave");
  HideScreen(*this);
  StageUiOnOffSystem::OnOpen(StageScreen::ItemLog);
}

void GachaUIManager::OnRevealed() {
  continueGachaCount_ += int(Slots().Count());
  if (continueGachaCount_ > SettingSTO::GachaQuickSaveCountLimit) isSavePending_ = true;
  isPrinting_ = false;
  if (isContinueGacha_ &&
      !ButtonExtension::IsRefused(GachaPlayUISystem::MissingForDraw(CurrentGachaKey, GachaCountEnum::Type3)))
    return Retry(GachaCountEnum::Type3);
  SetContinue(false);
  ShowButtons(false);
  reveal_->TellHaul();
}

void GachaUIManager::OnSkip() {
  if (!isPrinting_) return;
  reveal_->OnSkip();
  ShowButtons(false);
  reveal_->TellHaul();
}

// --- Drawing again

void GachaUIManager::Retry(GachaCountEnum size) {
  if (!isPrinting_) GachaPlayUISystem::OnGacha(CurrentGachaKey, size);
}

void GachaUIManager::OnContinueGachaButton() {
  if (isContinueGacha_) {
    SetContinue(false);
    return ShowButtons(isPrinting_);
  }
  SetContinue(true);
  continueGachaCount_ = 0;
  Retry(GachaCountEnum::Type3);
}

void GachaUIManager::SetContinue(bool isOn) {
  isContinueGacha_ = isOn;
  GetObjectUIDic[GetObjectEnum::Get_Continue_Check].SetActive(isOn);
}

void GachaUIManager::ShowButtons(bool isPrinting) {
  isPrinting_ = isPrinting;
  for (int size = 0; size < EnumCount<GachaCountEnum>(); ++size) {
    const std::string type = "Type" + std::to_string(size + 1);
    ShowDrawOffer(CurrentGachaKey, GachaCountEnum(size), TextUIDic["Set_Retry_" + type + "_Button"],
                  TextUIDic["Set_" + type + "_Need_Item_Amount"],
                  ImageUIic["Set_" + type + "_Need_Item_Icon"]);
  }
  ShowPurse(TextUIDic[TextEnum::Set_Money], ImageUIic[ImageEnum::Set_Money_Icon],
            ItemGachaSystem::GetGachaInfo(CurrentGachaKey).Gacha_Need_Item_Key);
  GetObjectUIDic[GetObjectEnum::Get_Gacha_Button_Panel].SetActive(!isPrinting);
  ButtonUIDic[ButtonEnum::Skip_Button].SetActive(isPrinting && !isContinueGacha_);
  ButtonUIDic[ButtonEnum::Button_Continue].SetActive(!isPrinting || isContinueGacha_);
  TextUIDic[TextEnum::Set_Button_Continue].Set(
      isPrinting
          ? GetWord::Key("Lang_Gacha_UI_Button_Continue_Stop")
          : GetWord::Key("Lang_Gacha_UI_Button_Continue", {std::to_string(ItemGachaSystem::GetSTOTypeCount(
                                                              CurrentGachaKey, GachaCountEnum::Type3))}));
}

}  // namespace Tessera
