// The screens of skins, fairies, partners and pets.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class SkinPopupUIManager : public PlainScreen {};
class SkinMakerUIManager : public PlainScreen {};
class PetFairyUIManager : public PlainScreen {};
class PetFairyCollectionUIManager : public PlainScreen {};
class PartnerUIManager : public PlainScreen {};
class PetSummonUIManager : public PlainScreen {};
class PartnerWeaponUIManager : public PlainScreen {};

}  // namespace Tessera
