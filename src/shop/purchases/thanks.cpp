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
#include "engine/ordered_map.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "items/popups/item_look.h"

namespace Tessera {

namespace {

struct Thanks {
  OrderedMap<std::string, ItemList> goods;  // by their words
  bool isDue = false;
  std::weak_ptr<bool> shown;  // ends with the notice
};

constexpr double kToRead = 7;

Routine CloseOnceRead(std::weak_ptr<bool> shown) {
  co_await Seconds(kToRead);
  if (!shown.expired()) Alert::NoticePopup::Close();
}

void Show() {
  Thanks& thanks = RunData<Thanks>();
  if (!std::exchange(thanks.isDue, false)) return;  // shown meanwhile, over the shop
  std::string words;
  ItemList first, others;
  for (const auto& [wordsKey, goods] : thanks.goods) {
    if (!wordsKey.empty()) words += (words.empty() ? "" : "\n") + GetWord::Key(wordsKey);
    std::ranges::copy(goods, std::back_inserter(first.empty() ? first : others));
  }
  const auto shown = std::make_shared<bool>();
  thanks.shown = shown;
  Alert::NoticePopup::Open(
      GetWord::Key("Lang_Purchase_System_Success_Title"),
      {words, {Speaker::Guide_Laughing, ThingsOf(first), ThingsOf(others)}}, [shown] {},
      GetWord::Key("Lang_Default_UI_Enter_Button"));
  StartRoutine(CloseOnceRead(shown));
}

}  // namespace

void ThankFor(std::string_view wordsKey, const ItemList& goods) {
  Thanks& thanks = RunData<Thanks>();
  if (!thanks.isDue && thanks.shown.expired()) thanks = {};
  std::ranges::copy(goods, std::back_inserter(thanks.goods[std::string(wordsKey)]));
  thanks.isDue = true;
  // Who has just bought them is told at once, also while a fight that he entered goes on behind the shop.
  const bool isReading = UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack();
  isReading ? Show() : Tell(News::Message, Show);
}

}  // namespace Tessera
