// Red dots for skills: where the next level of one can be paid.
#pragma once

namespace Tessera::AlarmSkillSystem {

// Both only light their dot; a press on its carrier puts it out.
void OnCheckSkillNewIcon();
void OnCheckPassiveSkillTab();

}  // namespace Tessera::AlarmSkillSystem
