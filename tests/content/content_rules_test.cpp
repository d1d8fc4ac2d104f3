// Every rule between tables, texts, pictures and sounds. Most faults in the content are silent in play, so
// each kind gets a line here.
#include "content/content_rules.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

#include "account/signin/login_screen.h"
#include "account/title/server_notice.h"
#include "account/title/server_select.h"
#include "account/title/title_news.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/stage_table.h"
#include "battle/units/player_table.h"
#include "companions/skin_table.h"
#include "contents/content_table.h"
#include "core/data/setting_sto.h"
#include "core/effects/effect_table.h"
#include "core/screens/item_list_popup.h"
#include "core/screens/item_toasts.h"
#include "core/screens/reward_popup.h"
#include "core/screens/screen_table.h"
#include "core/sound/sound_table.h"
#include "core/start/loading_screen.h"
#include "core/text/language_table.h"
#include "engine/canvas/layout_reader.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "growth/ability_tables.h"
#include "items/equipment_table.h"
#include "items/item_box_table.h"
#include "items/item_table.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/map_manager.h"
#include "mainscreen/stage_list.h"
#include "places.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_tables.h"
#include "social/nickname_table.h"
#include "social/post_table.h"
#include "stats/stat_table.h"

namespace Tessera::ContentCheck {
namespace {

// One line a table: it can be read, and its record knows every member.
const TableCheck kTables[] = {
    // clang-format off
    Loads<AbilitySTO>(),
    Loads<ContentSTO>(),
    Loads<EffectSTO>(),
    Loads<EquipmentSTO>(),
    Loads<ItemBoxSTO>(),
    Loads<ItemSTO>(),
    Loads<LanguageSTO>(),
    Loads<MainMenuSTO>(),
    Loads<MapSTO>(),
    Loads<MonsterSTO>(),
    Loads<PlayerSTO>(),
    Loads<PostboxSTO>(),
    Loads<SettingSTO>(),
    Loads<SkillSTO>(),
    Loads<SkinSTO>(),
    Loads<SoundSTO>(),
    Loads<StageSTO>(),
    Loads<StatSTO>(),
    Loads<StringFilterSTO>(),
    // clang-format on
};

// One line a rule.
const Rule kRules[] = {
    {"AbilitySTO.GoldUpDic.*.Icon_Address", Picture},
    {"AbilitySTO.GoldUpDic.*.Need_Item_Key", RowOf("ItemSTO.Dic")},
    {"AbilitySTO.StatPointUpDic.*.Icon_Address", Picture},
    {"AbilitySTO.StatPointUpDic.*.Need_Item_Key", RowOf("ItemSTO.Dic")},
    {"EffectSTO.EffectInfoDic.*.Play_Seconds", Positive},
    {"EquipmentSTO.EquipmentCollectionInfoDic.*.Collection_Item_Keys.*", RowOf("ItemSTO.Dic")},
    {"EquipmentSTO.WeaponDic.*", Key(RowOf("ItemSTO.Dic"))},
    {"EquipmentSTO.WeaponDic.*.Sprite_Address", Picture},
    {"ItemBoxSTO.ItemBoxDic.*.Box_Item_Keys.*", RowOf("ItemBoxSTO.ItemBoxDropDic")},
    {"ItemBoxSTO.ItemBoxDropDic.*", Key(RowOf("ItemSTO.Dic"))},
    {"ItemBoxSTO.ItemBoxDropDic.*.*.Drop_Item_Amount", Positive},
    {"ItemBoxSTO.ItemBoxDropDic.*.*.Drop_Item_Key", RowOf("ItemSTO.Dic")},
    {"ItemSTO.Dic.*.Desc_Language_Key", TextKey},
    {"ItemSTO.Dic.*.Icon_Resources_Address", Picture},
    {"ItemSTO.Dic.*.Name_Language_Key", TextKey},
    {"ItemSTO.ItemPackDic.*.*.Item_Key", RowOf("ItemSTO.Dic")},
    {"PostboxSTO.*.*.Duration_Day", Positive},
    {"PostboxSTO.*.*.Reward_Item_Package_Key", RowOf("ItemSTO.ItemPackDic")},
    {"PostboxSTO.*.*.Title_Language_Key", TextKey},
    {"MainMenuSTO.MainMenuInfoDic.*.Icon_Address", Picture},
    {"MainMenuSTO.MainMenuInfoDic.*.Name_Language_Key", TextKey},
    {"MapSTO.Dic.*.Map_Prefab_Address", Picture},
    {"MonsterSTO.Dic.*.Monster_Image_Address", Picture},
    {"MonsterSTO.Dic.*.Name_Language_Key", TextKey},
    {"MonsterSTO.MonsterHumanDic.*.Parts_Body", Picture},
    {"MonsterSTO.MonsterHumanDic.*.Parts_R_Weapon", Picture},
    {"SettingSTO.ChatRankColorList.*.RankLimit", Positive},
    {"SettingSTO.PlayerFamilyIconAddress", Picture},
    {"SettingSTO.PostboxShopProductIconPath", Picture},
    {"SkillSTO.ActiveDic.*.Start_Damage_Per", Positive},
    {"SkillSTO.ActiveDic.*.Start_Target_Count", Positive},
    {"SkinSTO.SkinDic.*.Expression_Attack", Picture},
    {"SkinSTO.SkinDic.*.Parts_Body", Picture},
    {"SkinSTO.SkinMakerInfoDic.*.Recipe_Pack_Key", RowOf("ItemSTO.ItemPackDic")},
    {"SkinSTO.SkinWeaponInfoDic.*.Sprite_Address", Picture},
    {"SoundSTO.Dic.*.Audio_Address", Sound},
    {"StageSTO.Dic.*.Battle_Time", Positive},
    {"StageSTO.Dic.*.Map_Key", RowOf("MapSTO.Dic")},
    {"StageSTO.Dic.*.Monster_Reward_Pack_Keys.*", RowOf("ItemSTO.ItemPackDic")},
    {"StageSTO.Dic.*.Stage_Reward_Pack_Key", RowOf("ItemSTO.ItemPackDic")},
    {"StageSTO.StageQuickRewardInfoDic.*.Need_Item_Key", RowOf("ItemSTO.Dic")},
    {"StageSTO.StageTierRewardInfoDic.*.Reward_Pack_Key", RowOf("ItemSTO.ItemPackDic")},
    {"StageSTO.Dic.*.Spawn_Boss_Key", OrBlank(RowOf("MonsterSTO.Dic"))},
    {"StageSTO.Dic.*.Spawn_Monster_Keys.*", RowOf("MonsterSTO.Dic")},
    {"StageSTO.StageTierInfoDic", NoGaps("Stage_Min", "Stage_Max")},
};

// One line a layout that isn't in the screen table: those of the start, and the entries of lists.
const std::pair<std::string_view, WidgetLists> kOtherLayouts[] = {
    {"ActiveSkillSlotUI", WidgetListsOf<ActiveSkillSlotUIEntity>()},
    {"StageListSlotUI", WidgetListsOf<StageListSlotUIEntity>()},
    {"JoystickUI", WidgetListsOf<DynamicJoystick>()},
    {"LoadingUI", WidgetListsOf<LoadingUIManager>()},
    {"MainIconMenuSlotUI", WidgetListsOf<MainIconMenuSlotUIEntity>()},
    {"MiniItemSlotUI", WidgetListsOf<MiniItemSlotUIEntity>()},
    {"ToastGetItemPopupSlotUI", WidgetListsOf<ToastGetItemPopupSlotUIEntity>()},
    {"ToastGetItemSlotUI", WidgetListsOf<ToastGetItemSlotUIEntity>()},
    {"LoginUI", WidgetListsOf<LoginUIManager>()},
    {"NewsPopupTitleSlotUI", WidgetListsOf<NewsPopupTitleSlotUIEntity>()},
    {"ServerNoticeSlotUI", WidgetListsOf<ServerNoticeSlotUIEntity>()},
    {"ServerSelectUI", WidgetListsOf<ServerSelectUIManager>()},
    {"ServerUISlot", WidgetListsOf<ServerUISlot>()},
    {"TermsAgreeUI", WidgetListsOf<TermsAgreeUIManager>()},
};

class ContentTest : public testing::Test {
 protected:
  Engine engine{{.content = kContentFolder}};
};

TEST_F(ContentTest, TablesLoad) {
  std::set<std::string> known;
  for (const TableCheck& table : kTables) {
    known.insert(std::string(table.name));
    for (const std::string& fault : table.faults()) ADD_FAILURE() << fault;
  }
  for (const auto& file : std::filesystem::directory_iterator(kContentFolder + "/STO"))
    EXPECT_TRUE(known.contains(file.path().stem())) << file.path().stem() << " needs a line in kTables";
}

TEST_F(ContentTest, RulesHold) {
  for (const Rule& rule : kRules) {
    const std::vector<Found> values = FindValues(rule.where);
    EXPECT_FALSE(values.empty()) << rule.where << " names nothing";
    for (const Found& found : values) {
      const std::string fault = rule.check(found);
      EXPECT_TRUE(fault.empty()) << found.where << ": " << fault;
    }
  }
}

// Names that the code expects and the layout lacks.
void ExpectAll(WidgetLists::Names expected, const LayoutReport::Names& offered, std::string_view layout) {
  for (const std::string_view name : expected)
    EXPECT_TRUE(std::find(offered.begin(), offered.end(), name) != offered.end())
        << layout << " lacks " << name;
}

TEST_F(ContentTest, LayoutsHaveTheWidgetsOfTheirScreens) {
  std::map<std::string_view, WidgetLists> expected;
  for (const ScreenRow& screen : ScreenTable()) expected[EnumName(screen.value)] = screen.widgets();
  for (const auto& [name, widgets] : kOtherLayouts) expected[name] = widgets;

  LayoutReader reader(kContentFolder);
  for (const std::string& name : reader.Names()) {
    LayoutReport layout = reader.Read(name);
    EXPECT_EQ(layout.fault, "") << name;
    for (const std::string& twice : layout.duplicates) ADD_FAILURE() << name << " has " << twice << " twice";
    for (const std::string& picture : layout.pictures)
      ADD_FAILURE() << name << " shows \"" << picture << "\", which nobody drew";
    const WidgetLists& widgets = expected[name];
    layout.texts.insert(layout.texts.end(), layout.plainTexts.begin(), layout.plainTexts.end());
    ExpectAll(widgets.buttons, layout.buttons, name);
    ExpectAll(widgets.texts, layout.texts, name);
    ExpectAll(widgets.images, layout.images, name);
    ExpectAll(widgets.tabContents, layout.tabContents, name);
    ExpectAll(widgets.slotContents, layout.slotContents, name);
    ExpectAll(widgets.windows, layout.windows, name);
    ExpectAll(widgets.objects, layout.objects, name);
  }
}

// The keys of texts that stand between quotes. Those that end in "_" are put together at run time.
std::set<std::string> TextKeysIn(const std::string& source) {
  std::set<std::string> keys;
  for (const std::string_view start : {"\"Lang_", "\"URL_"}) {
    for (size_t at = 0; (at = source.find(start, at)) != std::string::npos; ++at) {
      const size_t end = source.find('"', at + 1);
      const std::string key = source.substr(at + 1, end - at - 1);
      if (!key.ends_with('_')) keys.insert(key);
    }
  }
  return keys;
}

TEST_F(ContentTest, EveryTextThatTheGameNamesIsWritten) {
  const auto& texts = LanguageSTO::GetInstance().Dic;
  for (const std::string& folder : {kSourceFolder + "/src", kContentFolder + "/STO"}) {
    for (const auto& file : std::filesystem::recursive_directory_iterator(folder)) {
      if (!file.is_regular_file()) continue;
      for (const std::string& key : TextKeysIn(ReadFile(file.path()).value_or("")))
        EXPECT_TRUE(texts.Has(key)) << file.path() << " names " << key << ", which has no text";
    }
  }
}

}  // namespace
}  // namespace Tessera::ContentCheck
