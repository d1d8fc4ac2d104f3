#include "account/title/title_news.h"

#include "account/server_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/key_texts.h"
#include "core/screens/text_hyper_link.h"
#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/object_view.h"
#include "engine/scene_object.h"
#include "services/playfab.h"

namespace Tessera {

namespace {

constexpr double kFreshSeconds = 600;
constexpr double kLongestAnswer = 20;

// All stores share one list: items with the tag are for the App Store, those without it for the others.
std::vector<TitleNewsItem> OfThisMarket(std::vector<TitleNewsItem> news) {
  constexpr std::string_view kTag = "[ios]";
  const bool isApple = DataManager::GetInstance().CurrentMarket == BuildMarketEnum::AppStore;
  std::erase_if(news, [&](const TitleNewsItem& item) {
    return (item.Title.find(kTag) != std::string::npos) != isApple;
  });
  for (TitleNewsItem& item : news)
    for (size_t at; (at = item.Title.find(kTag)) != std::string::npos;) item.Title.erase(at, kTag.size());
  return news;
}

// Scrolls the row of titles until `title` is in the middle. Otherwise part of a long title could be hidden.
void ScrollToTitle(const SceneObject& title, ScrollView& strip) {
  const double width = strip.ViewportSize().x, hidden = strip.ContentSize().x - width;
  if (hidden <= 0 || !title.View()) return;
  const double middle = strip.PlaceInContent(title).x + title.View()->Size().x / 2;
  strip.SetPosition({(middle - width / 2) / hidden, 1});
}

}  // namespace

void ServerTitleNewsSystem::OnLoadWaitNews() {
  IsComplete = false;
  PlayFab().GetTitleNews([this](const Answer<std::vector<TitleNewsItem>>& answer) {
    if (!answer.IsFailed()) {
      DataManager& data = DataManager::GetInstance();
      data.NewsList = OfThisMarket(answer.value);
      data.NewsLoadDateTime = GameClock().DeviceTime();
    }
    IsComplete = true;
  });
}

void NewsPopupUIManager::OnInit() {
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Description].Object().Add<TextHyperLink>();
  for (const ButtonEnum button : {ButtonEnum::BlackWall, ButtonEnum::Accept_Button})
    ButtonUIDic[button].OnClick.Add(Action(this, &NewsPopupUIManager::OnCloseUI));
  NewsTabSlotList.OnMade = [this](NewsPopupTitleSlotUIEntity& slot) {
    slot.ButtonUIDic[NewsPopupTitleSlotUIEntity::ButtonEnum::Button_Show].OnClick.Add(
        [this, &slot] { OnShowNewsBodyButtonClick(slot.SlotNo); });
  };
}

void NewsPopupUIManager::OnOpenUI() {
  if (!DataManager::GetInstance().NewsList.empty() && !IsOpen && !opening_.IsRunning())
    GameRoutines().Start(opening_, Open(), this);
}

Routine NewsPopupUIManager::Open() {
  DataManager& data = DataManager::GetInstance();
  if (data.NewsLoadDateTime.AddSeconds(kFreshSeconds) < GameClock().DeviceTime()) {
    ServerTitleNewsSystem& news = ServerManager::GetInstance().TitleNewsSys;
    news.OnLoadWaitNews();
    co_await UntilOrTimeout([&] { return news.IsComplete; }, kLongestAnswer);
    if (data.NewsList.empty()) co_return;
  }
  int number = 0;
  NewsTabSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Title], data.NewsList,
                       [&number](NewsPopupTitleSlotUIEntity& slot, const TitleNewsItem& news) {
                         slot.SlotNo = number++;
                         slot.TextUIDic[NewsPopupTitleSlotUIEntity::TextEnum::Set_Title].Set(news.Title);
                       });
  OnShowNewsBodyButtonClick(0);
  ShowScreen(*this);
}

void NewsPopupUIManager::OnCloseUI() {
  HideScreen(*this);
}

void NewsPopupUIManager::OnShowNewsBodyButtonClick(int slotNo) {
  const TitleNewsItem& news = DataManager::GetInstance().NewsList.at(size_t(slotNo));
  TextUIDic[TextEnum::Set_Heading].Set(news.Title);
  TextUIDic[TextEnum::Set_Description].Set(news.Body);
  if (auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Scroll].Get<ScrollView>()) scroll->SetPosition({0, 1});
  if (auto* strip = GetObjectUIDic[GetObjectEnum::Get_Titles].Get<ScrollView>())
    ScrollToTitle(NewsTabSlotList[size_t(slotNo)].Object(), *strip);
  // The item that is being read can't be chosen again.
  for (size_t i = 0; i < NewsTabSlotList.Count(); ++i)
    NewsTabSlotList[i].ButtonUIDic[NewsPopupTitleSlotUIEntity::ButtonEnum::Button_Show].SetInteractable(
        int(i) != slotNo);
}

}  // namespace Tessera
