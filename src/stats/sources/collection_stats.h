// Stats of the four books of the collection.
#pragma once

namespace Tessera {

class StatCollectionSystem {
 public:
  void SetCollectionMonsterMaterialCalculateToDic();
};

class StatCollectionProductToDicSystem {
 public:
  void SetCollectionProductCalculateToDic();
};

class StatEquipmentCollectionStatToDicSystem {
 public:
  void SetCalculateToDic();
};

class StatSkillCollectionStatToDicSystem {
 public:
  void SetCalculateToDic();
};

}  // namespace Tessera
