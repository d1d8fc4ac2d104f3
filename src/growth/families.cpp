#include "growth/families.h"

#include "core/data/custom_log.h"
#include "core/text/get_word.h"

namespace Tessera {

namespace {

const FamilyInfo& FamilyOf(ElementalEnum elementalType, std::string_view question) {
  static const FamilyInfo none;
  const FamilyInfo* family = FamilySTO::GetInstance().FamilyInfoDic.Find(EnumName(elementalType));
  if (family) return *family;
  CustomLog::ErrorStop(std::string(question) + " Fault > " + std::string(EnumName(elementalType)));
  return none;
}

}  // namespace

std::string AbilityFamilySystem::GetFamilyIcon(ElementalEnum elementalType) {
  if (elementalType == ElementalEnum::None) return {};
  return FamilyOf(elementalType, "GetFamilyIcon").Icon_Address;
}

std::string AbilityFamilySystem::GetFamilyName(ElementalEnum elementalType) {
  return GetWord::Key(FamilyOf(elementalType, "GetFamilyName").Name_Language_Key);
}

}  // namespace Tessera
