#include "shop/offers/target_offer_strip.h"

#include "battle/stage/stage_records.h"
#include "core/data/resource_load_system.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "shop/offers/target_offer_screen.h"
#include "shop/offers/target_offers.h"

namespace Tessera {

namespace {

using Strip = ShopTargetMainGuideUIManager;
struct OfferButton {
  ShopTargetEnum type;
  Strip::ButtonEnum button;
  Strip::TextEnum name, timer;
  Strip::ImageEnum icon;
};
constexpr OfferButton kButtons[] = {
    {ShopTargetEnum::Stage, Strip::ButtonEnum::Button_Stage, Strip::TextEnum::Set_Stage_Name,
     Strip::TextEnum::Set_Stage_Timer, Strip::ImageEnum::Set_Stage_Icon},
    {ShopTargetEnum::Level, Strip::ButtonEnum::Button_Level, Strip::TextEnum::Set_Level_Name,
     Strip::TextEnum::Set_Level_Timer, Strip::ImageEnum::Set_Level_Icon},
    {ShopTargetEnum::Class, Strip::ButtonEnum::Button_Class, Strip::TextEnum::Set_Class_Name,
     Strip::TextEnum::Set_Class_Timer, Strip::ImageEnum::Set_Class_Icon}};

}  // namespace

void ShopTargetMainGuideUIManager::OnInit() {
  for (const OfferButton& each : kButtons)
    ButtonUIDic[each.button].OnClick.Add([type = each.type] {
      Screen<ShopTargetUIManager>().OnOpenUI(ShopTargetRecordSystem::GetCorrectPlayTargetKey(type));
    });
}

void ShopTargetMainGuideUIManager::OnOpenUI() {
  RestartRoutine(openHandle_, Open());
}

void ShopTargetMainGuideUIManager::OnCloseUI() {
  openHandle_.Stop();
  monitorHandle_.Stop();
  SetActive(false);
}

Routine ShopTargetMainGuideUIManager::Open() {
  co_await Until([] { return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld; });
  ShopTargetStartSystem::OnStartCheckNewOrOld();
  ShopTargetCountDownSystem::OnStartCountDown();
  bool isAnyRunning = false;
  for (const OfferButton& each : kButtons) {
    const std::string key = ShopTargetRecordSystem::GetCorrectPlayTargetKey(each.type);
    ButtonUIDic[each.button].SetActive(!key.empty());
    if (key.empty()) continue;
    isAnyRunning = true;
    const ShopTargetInfo& info = *ShopTargetInfoSystem::GetShopTargetInfo(key);
    TextUIDic[each.name].Set(GetWord::Key(info.Icon_Language_Key));
    ImageUIic[each.icon].Set(GetSprite::Path(info.Title_Icon_Address));
  }
  SetActive(isAnyRunning);
  if (isAnyRunning) RestartRoutine(monitorHandle_, Monitor(), this);
}

Routine ShopTargetMainGuideUIManager::Monitor() {
  for (;; co_await Seconds(1))
    for (const ShopTargetCountRowData& offer : RunData<ShopContainer>().ShopTargetCountList)
      for (const OfferButton& each : kButtons)
        if (each.type == offer.TargetType)
          TextUIDic[each.timer].Set(GetDateTime::GetSecondsToDayHmOrHm(offer.RemainSeconds));
}

}  // namespace Tessera
