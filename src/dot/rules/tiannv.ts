/*
 * Lights the dot of a single tiannv skill when its line can be raised. The skill id picks the
 * price, from which the item ids are taken and the amounts dropped.
 */
import { rule } from '../../app/dot/rule';
import { canRaise } from '../../common/growth/Line';
import { tnSkillLine } from '../../growth/aux1/tiannv/tnSkills';
import { AuxType_tiannv } from '../../ids/auxTypes';
import { DotEvent_AuxUpgrade, DotEvent_AuxUpgradeSkill, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_Tiannv } from '../../ids/functions';

export const Dot_subAuxTiannvUI_skillComp = rule((skillId: number) => ({
  func: Func_Tiannv,
  events: [DotEvent_PlayerUpgrade, DotEvent_AuxUpgrade, DotEvent_AuxUpgradeSkill],
  items: tnSkillLine.price(skillId).map(([itemId]) => itemId),
  own: [AuxType_tiannv, skillId],
  test: () => canRaise(tnSkillLine, skillId),
}));
