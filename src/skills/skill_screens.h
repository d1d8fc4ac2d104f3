// The screens of skills.
#pragma once

#include "skills/active_skill_bar.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_inventory_screen.h"
