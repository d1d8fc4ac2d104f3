#include "companions/partners/partner_summon_screen.h"

#include "companions/partners/partner_draws.h"
#include "companions/partners/partner_table.h"
#include "companions/skins/avatar_looks.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/numbers.h"
#include "engine/scene_object.h"
#include "growth/abilities/ability_screen.h"
#include "items/item_auto_tracking.h"
#include "items/item_info.h"
#include "items/price.h"
#include "items/summon/draw_chances.h"
#include "shop/ad_rewards.h"

namespace Tessera {

namespace {

constexpr std::string_view kSizes[] = {"Type_1", "Type_2", "Type_3"};
constexpr double kBetweenDraws = 1;
constexpr int kGuests = 4;

int CountOf(const PetSummonInfo& info, size_t size) {
  const int counts[] = {info.Type_1_Count, info.Type_2_Count, info.Type_3_Count};
  return counts[size];
}

Price PriceOf(const PetSummonInfo& info, int count) {
  return {info.Gacha_Need_Item_Key, Times(info.Gacha_Need_Item_Amount, count)};
}

std::vector<PopupItem> Chances(std::string_view summonKey) {
  const PetSummonRateListContainData& rates =
      *PetSummonSTO::GetInstance().PetSummonRateListDic.Find(summonKey);
  return ChancesOf(rates.GetItemKeyList, rates.RateList, ItemDataInfoSystem::GetItemClassGrade,
                   ItemDataInfoSystem::GetItemClassGradeTextByGradeLevel);
}

}  // namespace

// --- A kind of summon

void PetSummonSlotUIEntity::OnInit(std::string_view key) {
  SummonKey = key;
  const PetSummonInfo& info = *PetSummonInfoSystem::GetPetSummonInfo(key);
  TextUIDic[TextEnum::Set_Slot_Title].Set(GetWord::Key(info.Title_Language_Key));
  ImageUIic[ImageEnum::Set_Item_Icon].Set(info.Icon_Address);
  TextUIDic[TextEnum::Set_Gacha_Count_Ad].Set(
      GetWord::Key("Lang_Default_N_Times", {std::to_string(info.Type_Ad_Count)}));
  PetSummonUIManager& screen = Screen<PetSummonUIManager>();
  ButtonUIDic[ButtonEnum::Button_Ad].OnClick.Add([this, &screen] { screen.OnAdGachaPlay(SummonKey); });
  for (size_t size = 0; size < std::size(kSizes); ++size) {
    Button& summon = ButtonUIDic["Button_" + std::string(kSizes[size])];
    summon.OnClick.Add(
        [this, &screen, count = CountOf(info, size)] { screen.OnPaidGachaPlay(SummonKey, count); });
    summon.Object().Add<Irreversible>();  // may be below the result's close button
    ButtonExtension::OnSetNeed(summon,
                               [&info, size] { return MissingFor(PriceOf(info, CountOf(info, size))); });
  }
  ButtonUIDic[ButtonEnum::Button_Chances].OnClick.Add([this] {
    Alert::NoticePopup::OpenBig(TextUIDic[TextEnum::Set_Slot_Title].Get(),
                                {"", {Speaker::Rubina, Chances(SummonKey)}});
  });
}

void PetSummonSlotUIEntity::OnRefreshUI() {
  const PetSummonInfo& info = *PetSummonInfoSystem::GetPetSummonInfo(SummonKey);
  for (size_t size = 0; size < std::size(kSizes); ++size) {
    const std::string name(kSizes[size]);
    const int count = CountOf(info, size);
    TextUIDic["Set_Gacha_Count_" + name].Set(GetWord::Key("Lang_Default_N_Times", {std::to_string(count)}));
    ShowPrice(PriceOf(info, count), TextUIDic["Set_Gacha_Need_Item_Count_" + name],
              ImageUIic["Set_Gacha_Need_Item_Icon_" + name]);
  }
  TextUIDic[TextEnum::Set_Ad_Daily_Count].Set(
      "(" + std::to_string(PetSummonRecordSystem::GetAdDailySummonCount(SummonKey)) + "/" +
      std::to_string(info.Max_Ad_Count) + ")");
  if (!countDown_.IsRunning() || !PetSummonCheckSystem::IsAdGachaDelayRemain(SummonKey))
    RestartRoutine(countDown_, CountDown(), this);
}

// Counts the seconds itself, because the server's clock advances in steps of ten seconds.
Routine PetSummonSlotUIEntity::CountDown() {
  SceneObject& wait = GetObjectUIDic[GetObjectEnum::Get_Ad_Gacha_Wait];
  Button& ad = ButtonUIDic[ButtonEnum::Button_Ad];
  if (PetSummonCheckSystem::IsAdGachaDelayRemain(SummonKey)) {
    const DateTime end = PetSummonRecordSystem::GetSummonCountDataOrNull(SummonKey)->AdSummonEndDateTime;
    wait.SetActive(true);
    ad.SetInteractable(false);
    for (double left = SecondsBetween(GetDateTime::GetServerTime(), end); left > 0; --left) {
      TextUIDic[TextEnum::Set_Ad_Timer].Set(GetDateTime::GetSecondsToMs(left));
      co_await Seconds(1);
    }
  }
  wait.SetActive(false);
  ad.SetInteractable(true);
  ad.SetPoor(PetSummonCheckSystem::IsAdGachaDailyLimitOverTrue(SummonKey));
}

// --- The screen

void PetSummonUIManager::OnInit() {
  using Summons = PetSummonUIManager;
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Title].Set(GetWord::Key("Lang_Gacha_Partner_Summon"));
  const PetSummonSettingData& settings = PetSummonSTO::GetInstance().PetSummonSettingUseData;
  ImageUIic[ImageEnum::Set_Banner].Set(settings.Banner_Address);
  ShowPurse(TextUIDic[TextEnum::Set_Goods_First_Amount], ImageUIic[ImageEnum::Set_Goods_First_Icon],
            settings.Need_First_Item_Key, .5);
  ShowPurse(TextUIDic[TextEnum::Set_Goods_Second_Amount], ImageUIic[ImageEnum::Set_Goods_Second_Icon],
            settings.Need_Second_Item_Key, .5);

  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &Summons::OnCloseUI});
  for (const auto& [key, info] : PetSummonSTO::GetInstance().PetSummonInfoDic) {
    auto& slot = SlotUISystem::GetSlotToContent<PetSummonSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Gacha]);
    slot.OnInit(key);
    PetSummonSlotDic[key] = &slot;
  }
  drawControls_.OnInit(*this,
                       {.reveal = &SlotContentUIDic[SlotContentEnum::Slot_Content_Item],
                        .panel = &GetObjectUIDic[GetObjectEnum::Get_Button_Panel],
                        .skip = &ButtonUIDic[ButtonEnum::Button_Skip],
                        .close = &ButtonUIDic[ButtonEnum::Button_Gacha_Win_Close]},
                       {.draw = [this](size_t) { OnPaidGachaPlay(summonKey_, count_); },
                        .close = {this, &Summons::OnCloseGachaWindowUI},
                        .continueKey = "Lang_Pet_Summon_UI_Continue_Button_N",
                        .rest = kBetweenDraws});
}

void PetSummonUIManager::OnOpenUI() {
  ShowGuests();
  ShowScreen(*this);
  RefreshSlots();
}

// Shows the strongest partners with their weapons.
void PetSummonUIManager::ShowGuests() {
  const auto& partners = PartnerSTO::GetInstance().PartnerInfoDic;
  int place = 0;
  for (auto row = partners.end(); row != partners.begin() && place < kGuests;) {
    const PartnerInfo& partner = (--row)->second;
    ShowPartnerAvatar(GetObjectUIDic["Get_Guest_" + std::to_string(++place)], partner.Skin_Key,
                      partner.Weapon_Item_Key);
  }
}

void PetSummonUIManager::OnCloseUI() {
  OnCloseGachaWindowUI();
  for (const auto& [key, slot] : PetSummonSlotDic) slot->OnStopCountDown();
  HideScreen(*this);
}

void PetSummonUIManager::RefreshSlots() {
  if (!IsOpenUI()) return;
  for (const auto& [key, slot] : PetSummonSlotDic) slot->OnRefreshUI();
}

// --- Summoning

void PetSummonUIManager::OnPaidGachaPlay(std::string_view summonKey, int count) {
  const std::vector<std::string> partners = PetSummonDrawSystem::OnPaidDraw(summonKey, count);
  if (partners.empty()) return;
  summonKey_ = summonKey;
  count_ = count;
  Reveal(partners);
}

void PetSummonUIManager::OnAdGachaPlay(std::string_view summonKey) {
  if (PetSummonCheckSystem::IsAdGachaDailyLimitOverTrue(summonKey))
    return Alert::FlowNotice::Key("Lang_Gacha_UI_Day_Over");
  if (PetSummonCheckSystem::IsAdGachaDelayRemain(summonKey))
    return Alert::FlowNotice::Key("Lang_Gacha_UI_Wait_Time");
  const PetSummonInfo* info = PetSummonInfoSystem::GetPetSummonInfo(summonKey);
  if (!info) return;
  if (PetSummonCheckSystem::IsHaveMaxOver(summonKey, info->Type_Ad_Count))
    return Alert::FlowNotice::Key("Lang_Pet_Summon_UI_Gacha_Over");
  AdManager::OnShowAd([this, key = std::string(summonKey), count = info->Type_Ad_Count] {
    if (!adDraw_.IsRunning()) RestartRoutine(adDraw_, DrawForAd(key, count), this);
  });
}

Routine PetSummonUIManager::DrawForAd(std::string summonKey, int count) {
  co_await Seconds(.1);
  // Stop automatic summons. Otherwise they would continue with the kind and size of this summon.
  drawControls_.OnStopContinueGacha();
  const std::vector<std::string> partners = PetSummonDrawSystem::OnAdDraw(summonKey);
  summonKey_ = std::move(summonKey);
  count_ = count;
  RefreshSlots();
  if (IsOpenUI()) Reveal(partners);
}

void PetSummonUIManager::Reveal(const std::vector<std::string>& partners) {
  gachaWindow_.Open(WindowUIDic[WindowEnum::Window_Gacha], {this, &PetSummonUIManager::OnCloseGachaWindowUI});
  const PetSummonInfo& info = *PetSummonInfoSystem::GetPetSummonInfo(summonKey_);
  drawControls_.OnShow(partners, {{count_, PriceOf(info, count_)}});
}

void PetSummonUIManager::OnCloseGachaWindowUI() {
  if (!gachaWindow_.IsOpen()) return;
  drawControls_.OnClose();
  gachaWindow_.Close();
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  if (hero.PartnerUIMgr->IsOpenUI()) hero.PartnerUIMgr->OnRefreshAllUI();
}

}  // namespace Tessera
