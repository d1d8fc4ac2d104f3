#include "growth/classes/class_slot.h"

#include "core/screens/key_texts.h"
#include "core/screens/ui_tools.h"
#include "engine/log.h"
#include "engine/scene_object.h"
#include "growth/classes/class_cards.h"
#include "growth/classes/class_grades.h"

namespace Tessera {

void AbilityInventoryClassChallengeSlotUIEntity::OnInit(int classLevel, const ClassGradeInfo& info) {
  ClassLevel = classLevel;
  SetKeyTexts(*this);
  for (const TextEnum title : {TextEnum::Set_Class_Title, TextEnum::Set_Closed_Title})
    TextUIDic[title].Set(GetWord::Key(info.Name_Language_Key));
  TextUIDic[TextEnum::Set_Class_Stat_Explain].Set(GetWord::Key(info.Description_Language_Key));
  for (const ImageEnum emblem :
       {ImageEnum::Set_Card_Slot_Image, ImageEnum::Set_Class_Emblem, ImageEnum::Set_Closed_Emblem})
    ImageUIic[emblem].Set(info.Icon_Address);
}

void AbilityInventoryClassChallengeSlotUIEntity::OnRefreshUI() {
  const bool isClear = AbilityClassGradeSystem::IsClear(ClassLevel);
  GetObjectUIDic[GetObjectEnum::Get_Lock].SetActive(!isClear);
  if (!isClear) return;
  GetObjectUIDic[GetObjectEnum::Get_Card_Upgrade_Lock].SetActive(
      AbilityClassGradeCheckSystem::IsCardLock(ClassLevel));
  const ClassCardRowData* card = AbilityClassGradeDataInfoSystem::GetClassCardPresetData(ClassLevel);
  if (!card) return LogError("classCardData Fault");
  GetObjectUIDic[GetObjectEnum::Get_Not_Setting].SetActive(!card->IsUse);
  if (!card->IsUse) return;
  const ClassCardStatInfo* info = AbilityClassGradeDataInfoSystem::GetClassCardStatInfo(card->CardStatKey);
  ImageUIic[ImageEnum::Set_Card_Ground].Set("Kit/Tile_" +
                                            std::to_string(info ? int(info->Stat_Grade_Type) : 1));
  ImageUIic[ImageEnum::Set_Card_Slot_Image].Set(
      AbilityClassGradeDataInfoSystem::GetClassCardSetIcon(card->CardStatKey));
  Text& explain = TextUIDic[TextEnum::Set_Card_Stat_Explain];
  explain.Set(AbilityClassGradeDataInfoSystem::GetCardStatExplain(ClassLevel));
  explain.SetColour(AbilityClassGradeDataInfoSystem::GetCardStatExplainColor(ClassLevel));
}

void AbilityInventoryClassChallengeSlotUIEntity::OnPlayReroll() {
  Replay(GetObjectUIDic[GetObjectEnum::Get_Card_Sparks]);
}

}  // namespace Tessera
