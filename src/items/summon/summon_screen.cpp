#include "items/summon/summon_screen.h"

#include "core/data/setting_sto.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/item_look.h"
#include "items/summon/draw_chances.h"
#include "items/summon/draw_play.h"
#include "items/summon/level_rewards.h"
#include "mainscreen/global_menu.h"
#include "quests/new_icons.h"

namespace Tessera {

namespace {

constexpr std::string_view kSizeNames[] = {"Type_1", "Type_2", "Type_3"};
constexpr double kRestAfterDraw = 1;

}  // namespace

// --- A pool

void GachaInventorySlotUIEntity::OnInit(std::string_view key) {
  GachaKey = key;
  const ItemGachaInfo& pool = ItemGachaSystem::GetGachaInfo(key);
  TextUIDic[TextEnum::Set_Slot_Title].Set(GetWord::Key(pool.Name_Language_Key));
  ImageUIic[ImageEnum::Set_Hall].Set(pool.Gacha_Hall_Address);
  ImageUIic[ImageEnum::Set_Item_Icon].Set(pool.Gacha_Icon_Address);
  TextUIDic[TextEnum::Set_Gacha_Count_Ad].Set(
      GetWord::Key("Lang_Gacha_Inventory_Set_System_Ad_Button",
                   {std::to_string(SettingSTO::GetInstance().AdGachaToGetAmount)}));

  for (int size = 0; size < EnumCount<GachaCountEnum>(); ++size) {
    Button& draw = ButtonUIDic["Gacha_Button_" + std::string(kSizeNames[size])];
    draw.OnClick.Add([this, size] { GachaPlayUISystem::OnGacha(GachaKey, GachaCountEnum(size)); });
    draw.Object().Add<Irreversible>();  // may be below the cross of the level rewards
    ButtonExtension::OnAddDelayOnClickEvent(draw, kRestAfterDraw);
    ButtonExtension::OnSetNeed(
        draw, [this, size] { return GachaPlayUISystem::MissingForDraw(GachaKey, GachaCountEnum(size)); });
  }
  Button& ad = ButtonUIDic[ButtonEnum::Ad_Gacha_Button];
  ad.OnClick.Add([this] { AdGachaPlayUISystem::OnAdGacha(GachaKey); });
  ButtonExtension::OnAddDelayOnClickEvent(ad, kRestAfterDraw);
  ButtonUIDic[ButtonEnum::Gacha_Guide_Button].OnClick.Add([this] {
    // If all relics are at their maximum level, the list of chances would be empty.
    if (ItemGachaSystem::IsArtifact(GachaKey) && ItemGachaArtifactSystem::IsAllMaxLevel())
      return Alert::Help::Key("Lang_Gacha_UI_Alert_Artifact_All_Max", Speaker::Orben);
    Alert::Help::Text(
        {GetWord::Key(ItemGachaSystem::GetGachaInfo(GachaKey).Help_Language_Key), ChancesOf(GachaKey)});
  });
  Button& levelRewards = ButtonUIDic[ButtonEnum::Button_Level_Reward];
  levelRewards.OnClick.Add([this] { Screen<GachaInventoryUIManager>().OnOpenLevelRewardWindowUI(GachaKey); });

  if (ItemGachaSystem::IsArtifact(key)) {
    WindowUIDic[WindowEnum::Window_Gacha_Level].SetActive(false);
    levelRewards.SetActive(false);
  } else {
    const std::string dot = "GachaLevelReward" + std::string(EnumName(ItemGachaSystem::GetGachaType(key)));
    ButtonExtension::OnAddNewIconAreaThenOnClickEvent(levelRewards, *EnumFromName<NewIconObjectEnum>(dot));
  }
}

void GachaInventorySlotUIEntity::OnRefreshUI() {
  for (int size = 0; size < EnumCount<GachaCountEnum>(); ++size) {
    const std::string name(kSizeNames[size]);
    ShowDrawOffer(GachaPlayUISystem::OfferOf(GachaKey, GachaCountEnum(size)),
                  TextUIDic["Set_Gacha_Count_" + name], TextUIDic["Set_Gacha_Need_Item_Count_" + name],
                  ImageUIic["Set_Gacha_Need_Item_Icon_" + name]);
  }
  if (!ItemGachaSystem::IsArtifact(GachaKey)) ShowGauge();

  const bool isDayOver = ItemGachaAdCountSystem::IsAdGachaDailyLimitOverTrue(GachaKey);
  TextUIDic[TextEnum::Set_Ad_Daily_Count].Set(ItemGachaAdCountSystem::GetDailyLimitCountText(GachaKey));
  ButtonUIDic[ButtonEnum::Ad_Gacha_Button].SetInteractable(!isDayOver);
  if (ItemGachaAdCountSystem::GetAdGachaDelayTime(GachaKey) <= 0) {
    countDown_.Stop();
    GetObjectUIDic[GetObjectEnum::Get_Ad_Gacha_Wait].SetActive(false);
  } else if (!countDown_.IsRunning()) {
    RestartRoutine(countDown_, CountDown(), this);
  }
}

void GachaInventorySlotUIEntity::ShowGauge() {
  const ItemGachaRateData* band = ItemGachaSystem::GetCurrentGachaRateData(GachaKey);
  if (!band) return;
  const int count = ItemGachaSystem::GetGachaCount(GachaKey);
  const bool isLast = band->Level >= SettingSTO::GetInstance().GachaEquipMaxLevel;
  TextUIDic[TextEnum::Set_Gacha_Level].Set(GetWord::Key(
      ItemGachaSystem::GetGachaInfo(GachaKey).Level_Language_Key, {std::to_string(band->Level)}));
  TextUIDic[TextEnum::Set_Gacha_Gauge_Count].Set(
      isLast ? "Max" : std::to_string(count) + "/" + std::to_string(band->Count_Range_End));
  ImageUIic[ImageEnum::Set_Gacha_Gauge_Fill].SetFill(
      isLast ? 1
             : double(count - band->Count_Range_Start) / (band->Count_Range_End - band->Count_Range_Start));
}

Routine GachaInventorySlotUIEntity::CountDown() {
  SceneObject& wait = GetObjectUIDic[GetObjectEnum::Get_Ad_Gacha_Wait];
  wait.SetActive(true);
  for (double left = ItemGachaAdCountSystem::GetAdGachaDelayTime(GachaKey); left > 0; --left) {
    TextUIDic[TextEnum::Set_Ad_Timer].Set(TimeConverter::GetMinuteAndSecondsBySeconds(left));
    co_await Seconds(1);
  }
  wait.SetActive(false);
}

// --- A level's reward

void GachaInventoryLevelRewardSlotUIEntity::Show(std::string_view levelRewardKey) {
  GachaLevelRewardKey = levelRewardKey;
  const ItemGachaLevelRewardInfo& reward =
      *ItemGachaSTO::GetInstance().LevelRewardInfoDic.Find(levelRewardKey);
  TextUIDic[TextEnum::Set_Clear_Level].Set(std::to_string(reward.Level));

  const ItemList items = ItemPackSystem::GetItemPackOriginList(reward.Reward_Item_Pack_Key);
  for (size_t i = 0; i < 2; ++i) {
    const std::string number = std::to_string(i + 1);
    Image& frame = ImageUIic["Set_Item_Frame_" + number];
    frame.SetActive(i < items.size());
    if (i >= items.size()) continue;
    ShowItemLook(items[i].ItemKey, ImageUIic["Set_Item_Icon_" + number], frame);
    TextUIDic["Set_Item_Amount_" + number].Set(std::to_string(items[i].Amount));
  }
  const bool isClaimed = ItemGachaLevelRewardSystem::IsAlreadyClaimed(levelRewardKey);
  GetObjectUIDic[GetObjectEnum::Get_Lock].SetActive(isClaimed);
  GetObjectUIDic[GetObjectEnum::Get_Can_Claim_Panel].SetActive(
      !isClaimed && ItemGachaLevelRewardSystem::IsLevelPass(levelRewardKey));
}

// --- The screen

void GachaInventoryUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &GachaInventoryUIManager::OnCloseUI});
  for (const ButtonEnum button : {ButtonEnum::Button_Back_Wall, ButtonEnum::Button_Win_Level_Reward_Close})
    ButtonUIDic[button].OnClick.Add({this, &GachaInventoryUIManager::OnCloseLevelRewardWindowUI});
  for (const auto& [key, pool] : ItemGachaSTO::GetInstance().InfoDic) {
    auto& slot = SlotUISystem::GetSlotToContent<GachaInventorySlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Gacha]);
    slot.OnInit(key);
    GachaSlotEntityDic[key] = &slot;
  }
  LevelRewardSlots.OnMade = [](GachaInventoryLevelRewardSlotUIEntity& slot) {
    slot.ButtonUIDic[GachaInventoryLevelRewardSlotUIEntity::ButtonEnum::Button_Claim].OnClick.Add([&slot] {
      ItemGachaLevelRewardSystem::OnClaim(slot.GachaLevelRewardKey);
      slot.Show(slot.GachaLevelRewardKey);
    });
  };
}

void GachaInventoryUIManager::OnOpenUI() {
  OnRefreshSlots();
  OnCloseLevelRewardWindowUI();
  ShowMenu(*this, GlobalMenuUIManager::ButtonEnum::GachaUI_Button);
}

void GachaInventoryUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  OnCloseLevelRewardWindowUI();
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::GachaUI_Button);
}

void GachaInventoryUIManager::OnRefreshSlots() {
  for (const auto& [key, slot] : GachaSlotEntityDic) slot->OnRefreshUI();
}

void GachaInventoryUIManager::OnOpenLevelRewardWindowUI(std::string_view gachaKey) {
  ShowLevelRewards(gachaKey);
  levelRewards_.Open(WindowUIDic[WindowEnum::Window_Level_Reward],
                     {this, &GachaInventoryUIManager::OnCloseLevelRewardWindowUI});
}

void GachaInventoryUIManager::ShowLevelRewards(std::string_view gachaKey) {
  std::vector<std::string_view> keys;
  for (const auto& [key, reward] : ItemGachaSTO::GetInstance().LevelRewardInfoDic)
    if (reward.Gacha_Info_Key == gachaKey) keys.push_back(key);
  LevelRewardSlots.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Level_Reward], keys,
                        [](auto& slot, std::string_view key) { slot.Show(key); });
}

}  // namespace Tessera
