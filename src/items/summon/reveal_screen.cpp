#include "items/summon/reveal_screen.h"

#include <utility>

#include "account/save_load_manager.h"
#include "battle/stage/stage_screens.h"
#include "core/data/setting_sto.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "items/summon/draw_play.h"

namespace Tessera {

void GachaUIManager::OnInit() {
  SetKeyTexts(*this);
  std::vector<DrawControls::AgainButton> again;
  for (int size = 1; size <= EnumCount<GachaCountEnum>(); ++size) {
    const std::string type = "Type" + std::to_string(size);
    again.push_back({&ButtonUIDic["Retry_" + type + "_Button"], &TextUIDic["Set_Retry_" + type + "_Button"],
                     &TextUIDic["Set_" + type + "_Need_Item_Amount"],
                     &ImageUIic["Set_" + type + "_Need_Item_Icon"]});
  }
  drawControls_.OnInit(
      *this,
      {.reveal = &SlotContentUIDic[SlotContentEnum::Slot_Content_Reveal],
       .panel = &GetObjectUIDic[GetObjectEnum::Get_Gacha_Button_Panel],
       .skip = &ButtonUIDic[ButtonEnum::Skip_Button],
       .close = &ButtonUIDic[ButtonEnum::Close_Button],
       .again = again},
      {.pace = {.sound = "Sound_Item_Pick_Up"},
       .draw = [this](size_t size) { GachaPlayUISystem::OnGacha(CurrentGachaKey, GachaCountEnum(size)); },
       .missing =
           [this](size_t size) {
             return GachaPlayUISystem::MissingForDraw(CurrentGachaKey, GachaCountEnum(size));
           },
       .refused = {this, &GachaUIManager::OnCloseUI},
       .close = {this, &GachaUIManager::OnCloseUI},
       .revealed = [this](int inARow) { isSavePending_ |= inARow > SettingSTO::GachaQuickSaveCountLimit; },
       .continueKey = "Lang_Gacha_UI_Button_Continue",
       .rest = .1,
       .stopKey = "Lang_Gacha_UI_Button_Continue_Stop",
       .isDisabledWithoutMoney = true});
}

void GachaUIManager::OnOpenUI(std::string_view gachaKey, const std::vector<std::string>& itemKeys) {
  CurrentGachaKey = gachaKey;
  StageUiOnOffSystem::OnClose(StageScreen::ItemLog);
  ShowScreen(*this);
  std::vector<DrawOffer> offers;
  for (int size = 0; size < EnumCount<GachaCountEnum>(); ++size)
    offers.push_back(GachaPlayUISystem::OfferOf(gachaKey, GachaCountEnum(size)));
  drawControls_.OnShow(itemKeys, offers);
}

void GachaUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  drawControls_.OnClose();
  if (std::exchange(isSavePending_, false))
    SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("GachaSave");
  HideScreen(*this);
  StageUiOnOffSystem::OnOpen(StageScreen::ItemLog);
}

}  // namespace Tessera
