#include "items/item_info.h"

#include "core/data/custom_log.h"
#include "core/data/resource_load_system.h"
#include "core/text/get_word.h"
#include "core/text/language_system.h"

namespace Tessera {

namespace ItemDataInfoSystem {
static const ItemInfo* Find(std::string_view itemKey, std::string_view report);
}  // namespace ItemDataInfoSystem

namespace {

constexpr int kHighestGrade = 7, kMaxStars = 4;

const ItemInfo* Row(std::string_view itemKey) {
  return ItemSTO::GetInstance().Dic.Find(itemKey);
}

std::string Numbered(std::string_view series, int number) {
  return GetSprite::Path(std::string(series) + std::to_string(number));
}

std::string Stars(int number) {
  return Numbered("GradeSprites/star_grade_", number);
}

std::string BackgroundOf(int grade) {
  return Numbered("ClassFrames/Inventory_Slot_Background_Class_", grade);
}

std::string FrameOf(int grade) {
  return Numbered("ClassFrames/Item_Frame_Class_", grade);
}

}  // namespace

const ItemInfo* ItemDataInfoSystem::Find(std::string_view itemKey, std::string_view report) {
  const ItemInfo* info = Row(itemKey);
  if (!info) CustomLog::ErrorStop(std::string(report) + std::string(itemKey));
  return info;
}

const ItemInfo& ItemDataInfoSystem::GetItemInfo(std::string_view itemKey) {
  static const ItemInfo none;
  const ItemInfo* info = Find(itemKey, "GetItemInfo Item Key Failed : ");
  return info ? *info : none;
}

std::string ItemDataInfoSystem::GetItemIcon(std::string_view itemKey) {
  if (IsBlank(itemKey)) return "";
  const ItemInfo* info = Find(itemKey, "GetItemIcon Fault Key : ");
  return info ? GetSprite::Path(info->Icon_Resources_Address) : "";
}

std::string ItemDataInfoSystem::GetItemName(std::string_view itemKey) {
  const ItemInfo* info = Find(itemKey, "GetItemName Failed : ");
  return info ? GetWord::Key(info->Name_Language_Key) : "";
}

std::string ItemDataInfoSystem::GetItemDescByLanguage(std::string_view itemKey) {
  const ItemInfo* info = Find(itemKey, "GetItemDescByLanguage Item Key Failed");
  return info ? GetWord::Key(info->Desc_Language_Key) : "";
}

std::string ItemDataInfoSystem::GetItemDescKey(std::string_view itemKey) {
  const ItemInfo* info = Find(itemKey, "GetItemDescKey Item Key Failed");
  return info ? info->Desc_Language_Key : "";
}

ItemTypeEnum ItemDataInfoSystem::GetItemType(std::string_view itemKey) {
  return GetItemInfo(itemKey).Item_Type;
}

int ItemDataInfoSystem::GetItemClassGrade(std::string_view itemKey) {
  return GetItemInfo(itemKey).Grade;
}

std::string ItemDataInfoSystem::GetClassGradeNameByLanguage(std::string_view itemKey) {
  constexpr std::string_view kReport = "GetClassGradeNameByLanguage Item Key Failed";
  const ItemInfo* info = Find(itemKey, kReport);
  if (!info || info->Grade < 1) return "";
  if (info->Grade <= kHighestGrade) return GetItemClassGradeTextByGradeLevel(info->Grade);
  CustomLog::ErrorStop(std::string(kReport) + std::string(itemKey));
  return "";
}

std::string ItemDataInfoSystem::GetItemClassGradeTextByGradeLevel(int gradeLevel) {
  return GetWord::Key("Lang_Default_UI_Class_Grade_" + std::to_string(gradeLevel));
}

int ItemDataInfoSystem::GetStarGrade(std::string_view itemKey) {
  const ItemInfo* info = Find(itemKey, "GetStarGrade Fault Key : ");
  return info ? info->Star : -1;
}

std::string ItemDataInfoSystem::GetItemStarGradeSprite(int starGrade) {
  if (starGrade <= kMaxStars) return Stars(starGrade);
  CustomLog::ErrorStop("GetItemStarGradeSprite Star Grade Over 4");
  return "";
}

std::string ItemDataInfoSystem::GetItemStarGradeSprite(std::string_view itemKey) {
  return GetItemStarGradeSprite(GetStarGrade(itemKey));
}

std::vector<std::string> ItemDataInfoSystem::GetEquipItemByClassAndStar(ItemTypeEnum itemType, int classNum,
                                                                        int starNum) {
  std::vector<std::string> keys;
  for (const auto& [key, info] : ItemSTO::GetInstance().Dic)
    if (info.Item_Type == itemType && info.Grade == classNum && info.Star == starNum) keys.push_back(key);
  return keys;
}

int ItemFrameBackgroundImageSystem::GetClassGrade(std::string_view itemKey) {
  if (const ItemInfo* info = Row(itemKey)) return info->Grade;
  CustomLog::DevelopWarning("GetClassGrade Fail > " + std::string(itemKey));
  return -1;
}

std::string ItemFrameBackgroundImageSystem::GetItemClassBackgroundImage(std::string_view itemKey) {
  return BackgroundOf(GetClassGrade(itemKey));
}

void ItemFrameBackgroundImageSystem::GetOutBackgroundFrameIcon(std::string_view itemKey,
                                                               std::string& background, std::string& icon,
                                                               std::string& frame) {
  const ItemInfo* info = Row(itemKey);
  if (!info) CustomLog::ErrorStop("GetOutBackgroundFrameIcon Fail Key : " + std::string(itemKey));
  background = info ? BackgroundOf(info->Grade) : "";
  icon = info ? GetSprite::Path(info->Icon_Resources_Address) : "";
  frame = info ? FrameOf(info->Grade) : "";
}

bool ItemCheckSystem::IsRandomBoxTrue(std::string_view itemKey) {
  const ItemInfo* info = Row(itemKey);
  return info && info->Item_Type == ItemTypeEnum::RandomBox;
}

std::string GetWord::ItemName(std::string_view itemKey) {
  return ItemDataInfoSystem::GetItemName(itemKey);
}

std::string GetSprite::ItemIcon(std::string_view itemKey) {
  return ItemDataInfoSystem::GetItemIcon(itemKey);
}

}  // namespace Tessera
