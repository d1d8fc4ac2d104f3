#include "shop/purchases/thanks.h"

#include <algorithm>
#include <iterator>
#include <memory>
#include <string>
#include <utility>

#include "core/screens/alert.h"
#include "core/screens/news.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "items/popups/item_look.h"

namespace Tessera {

namespace {

struct Thanks {
  ItemList mailed, given;
  bool isDue = false;
  std::weak_ptr<bool> shown;  // ends with the notice
};

void Show() {
  Thanks& thanks = RunData<Thanks>();
  if (!std::exchange(thanks.isDue, false)) return;  // shown meanwhile, over the shop
  std::string words;
  if (!thanks.mailed.empty()) words = GetWord::Key("Lang_Purchase_System_Success_Desc");
  if (!thanks.given.empty())
    words += (words.empty() ? "" : "\n") + GetWord::Key("Lang_Purchase_System_Success_Monthly");
  const auto shown = std::make_shared<bool>();
  thanks.shown = shown;
  Alert::NoticePopup::Open(
      GetWord::Key("Lang_Purchase_System_Success_Title"),
      {words, {Speaker::Guide_Laughing, ThingsOf(thanks.mailed), ThingsOf(thanks.given)}}, [shown] {},
      GetWord::Key("Lang_Default_UI_Enter_Button"));
}

void ThankFor(const ItemList& goods, ItemList Thanks::*kind) {
  Thanks& thanks = RunData<Thanks>();
  if (!thanks.isDue && thanks.shown.expired()) thanks = {};
  std::ranges::copy(goods, std::back_inserter(thanks.*kind));
  thanks.isDue = true;
  // Who has just bought them is told at once, also while a fight that he entered goes on behind the shop.
  const bool isReading = UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack();
  isReading ? Show() : Tell(News::Message, Show);
}

}  // namespace

void ThankForMail(const ItemList& goods) {
  ThankFor(goods, &Thanks::mailed);
}

void ThankForTodaysShare(const ItemList& goods) {
  ThankFor(goods, &Thanks::given);
}

}  // namespace Tessera
