#include "companions/pets/pet_roulette.h"

#include <algorithm>
#include <cmath>

#include "companions/pets/pet_screen.h"
#include "companions/pets/pets.h"
#include "core/numbers/number_system.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "engine/clock.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_alerts.h"
#include "items/popups/reward_popup.h"
#include "items/price.h"

namespace Tessera {

namespace {

constexpr int kInSight = 3;           // visible symbols of a reel; the middle one counts
constexpr double kBetweenReels = .2;  // seconds from the start of one reel to the next
constexpr int kQuickPlays = 30;

void PlaySound(std::string_view key) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(key);
}

double Wrapped(double place, int symbols) {
  const double rest = std::fmod(place, symbols);
  return rest < 0 ? rest + symbols : rest;
}

const std::vector<std::string>& Keys() {
  return PetDataInfoSystem::GetRouletteInfo().Roulette_Item_Keys;
}

Price PriceOf(int plays) {
  const PetRouletteInfo& info = PetDataInfoSystem::GetRouletteInfo();
  return {info.Need_Item_Key, plays * info.Need_Item_Amount};
}

void AddWon(const PetRouletteRewardRowData& row, ItemList& won) {
  if (row.Reward_Item_Amount > 0)
    won.push_back({.ItemKey = row.Reward_Item_Key, .Amount = row.Reward_Item_Amount});
}

}  // namespace

void PetRewardItemSlotUIEntity::OnInit(std::string_view key) {
  ItemKey = key;
  ImageUIic[ImageEnum::Set_Icon].Set(ItemDataInfoSystem::GetItemIcon(key));
}

// --- How a reel turns

ReelMotion::ReelMotion(double start, int goal, int symbols)
    : start_(start), way_(3 * symbols + Wrapped(start - goal, symbols)), goal_(goal), symbols_(symbols) {}

double ReelMotion::PlaceAt(double seconds) const {
  if (seconds <= 0) return start_;
  if (seconds >= kSpin + kLanding) return goal_;
  const double pace = way_ / (kSpin + kLanding / 2);
  const double landing = std::max(0., seconds - kSpin);
  const double gone = pace * (seconds - landing * landing / (2 * kLanding));
  return Wrapped(start_ - gone, symbols_);
}

// --- The machine

// The strip of each reel repeats its first symbols at the end, so that there is no gap below the last symbol.
void FoodPlayButtonUISystem::OnInit() {
  for (size_t reel = 0; reel < kReels; ++reel)
    for (size_t i = 0; i < Keys().size() + kInSight; ++i)
      SlotUISystem::GetSlotToContent<PetRewardItemSlotUIEntity>(
          screen_.SlotContentUIDic["Slot_Content_Food_" + std::to_string(reel)])
          .OnInit(Keys()[i % Keys().size()]);
  for (const auto& [button, plays] : {std::pair{"Button_Food_Play", 1}, {"Button_Food_Play_30", kQuickPlays}})
    ButtonExtension::OnSetNeed(screen_.ButtonUIDic[button],
                               [plays = plays] { return MissingFor(PriceOf(plays)); });
}

void FoodPlayButtonUISystem::OnRefreshUI() {
  if (!play_.IsRunning())
    for (size_t reel = 0; reel < kReels; ++reel) SetReel(reel, 0);
  SetPlayButtonAmount();
}

void FoodPlayButtonUISystem::SetPlayButtonAmount() {
  const PetRouletteInfo& info = PetDataInfoSystem::GetRouletteInfo();
  screen_.TextUIDic["Set_Food_Play_Need_Amount"].Set(NumberSystem::HeldOfNeeded(
      ItemGetInventorySystem::GetItemAmount(info.Need_Item_Key), info.Need_Item_Amount, HeldForm::Digits));
  screen_.ImageUIic["Set_Food_Play_Need_Icon"].Set(ItemDataInfoSystem::GetItemIcon(info.Need_Item_Key));
}

void FoodPlayButtonUISystem::SetPlayButtonInteractable(bool isInteractable) {
  for (const char* button : {"Button_Food_Play", "Button_Food_Play_30"})
    screen_.ButtonUIDic[button].SetInteractable(isInteractable);
}

void FoodPlayButtonUISystem::SetReel(size_t reel, double place) {
  places_[reel] = place;
  if (auto* strip = screen_.GetObjectUIDic["Get_Scroll_Food_Slot_" + std::to_string(reel)].Get<ScrollView>())
    strip->SetPosition({0, 1 - place / Symbols()});
}

int FoodPlayButtonUISystem::Symbols() const {
  return int(Keys().size());
}

std::string_view FoodPlayButtonUISystem::Shown(size_t reel) const {
  return Keys()[size_t(std::lround(places_[reel]) + kInSight / 2) % Keys().size()];
}

// --- A play

void FoodPlayButtonUISystem::OnStartPlay() {
  if (!Pay(PriceOf(1))) return;
  SetPlayButtonAmount();
  SetPlayButtonInteractable(false);
  const PetRouletteRewardRowData& row = PetDataInfoSystem::GetPickRouletteRewardData();
  rewardList_.clear();
  AddWon(row, rewardList_);
  ItemToInventorySystem::OnAddItemListToInventory(rewardList_);
  RestartRoutine(play_, Play(rewardList_.empty() ? MissedStops() : StopsOf(row.Roulette_Spin_Keys)),
                 &screen_);
}

FoodPlayButtonUISystem::Stops FoodPlayButtonUISystem::StopsOf(
    const std::vector<std::string>& spinKeys) const {
  Stops stops{};
  for (size_t reel = 0; reel < kReels; ++reel)
    stops[reel] = int(std::ranges::find(Keys(), spinKeys.at(reel)) - Keys().begin());
  return stops;
}

// Returns random stops for a play that wins nothing. The last two reels always differ, because three equal
// symbols would look like a prize.
FoodPlayButtonUISystem::Stops FoodPlayButtonUISystem::MissedStops() const {
  const int first = Chance().Whole(0, Symbols()), second = Chance().Whole(0, Symbols());
  return {first, second, (second + Chance().Whole(1, Symbols())) % Symbols()};
}

Routine FoodPlayButtonUISystem::Play(Stops stops) {
  PlaySound("Sound_Roulette");
  std::vector<ReelMotion> motions;
  for (size_t reel = 0; reel < kReels; ++reel)
    motions.emplace_back(places_[reel], (stops[reel] + Symbols() - kInSight / 2) % Symbols(), Symbols());
  const double start = GameClock().GameTime();
  for (size_t resting = 0; resting < kReels;) {
    co_await NextFrame();
    for (size_t reel = resting; reel < kReels; ++reel) {
      const double seconds = GameClock().GameTime() - start - double(reel) * kBetweenReels;
      SetReel(reel, motions[reel].PlaceAt(seconds));
      if (seconds < ReelMotion::kSpin + ReelMotion::kLanding) continue;
      ++resting;
      PlaySound("Sound_Wheel_Tick");
    }
  }
  SetPlayButtonAmount();  // the prize may have been leaves, which pay for plays
  SetPlayButtonInteractable(true);
}

void FoodPlayButtonUISystem::OnStopPlay() {
  if (!play_.IsRunning()) return;
  play_.Stop();
  Alert::ItemGet::ToastList(rewardList_);
  SetPlayButtonInteractable(true);
}

void FoodPlayButtonUISystem::OnStartQuick30Play() {
  if (!Pay(PriceOf(kQuickPlays))) return;
  ItemList won;
  for (int play = 0; play < kQuickPlays; ++play) AddWon(PetDataInfoSystem::GetPickRouletteRewardData(), won);
  ItemToInventorySystem::OnAddItemListToInventory(won);
  PetFoodPlaySystem::OnRewardListInsertBlank(won, kQuickPlays);
  Screen<ToastGetItemPopupUIManager>().OnOpenUI(won);  // the popup leaves out the blanks
  SetPlayButtonAmount();
}

}  // namespace Tessera
