/*
 * Gathers the parts of the xingjun into one object for the app: panels by id, the table and
 * manager classes, skills, fighting allies and badge rules. The first passive's skills and those
 * of the second stand under separate owner keys. The callback for the allies hands over the stage,
 * which becomes the level of the active skill in a fight.
 */
import type { Feature } from '../../../app/Feature';
import { PSkillOwner_Xingjun2 } from '../../../battle/skillOwners';
import { SimKind } from '../../../battle/unitKinds';
import * as dots from '../../../dot/rules/xingjun';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import * as Panel from '../../../ids/panels';
import { companionSkills, secondPassives } from '../companionSkills';
import { lineupAllies } from '../lineupAllies';
import { Aux2XingjunCfg } from './Aux2XingjunCfg';
import { Aux2XingjunMgr } from './Aux2XingjunMgr';
import { XingjunBattleUI } from './XingjunBattleUI';
import { XingjunDetailUI } from './XingjunDetailUI';
import { XingjunUI } from './XingjunUI';
import { XingjunYuanmaiUI } from './XingjunYuanmaiUI';

/** The first passive skill shows its name once, as its xingjun appears. */
const { passiveNameUrl: _url, ...skills } = companionSkills(AuxType_xingjun);

/**
 * `satisfies` checks the shape against `Feature` but keeps the exact type of each entry, which an
 * annotation would widen.
 */
export const xingjun = {
  panels: {
    [Panel.Panel_XingjunBattleUI]: XingjunBattleUI,
    [Panel.Panel_XingjunDetailUI]: XingjunDetailUI,
    [Panel.Panel_XingjunUI]: XingjunUI,
    [Panel.Panel_XingjunYuanmaiUI]: XingjunYuanmaiUI,
  },
  smallPanels: [Panel.Panel_XingjunBattleUI],
  companions: { [AuxType_xingjun]: { cfg: Aux2XingjunCfg, mgr: Aux2XingjunMgr } },
  skills: { [AuxType_xingjun]: skills, [PSkillOwner_Xingjun2]: secondPassives(AuxType_xingjun) },
  allies: lineupAllies(AuxType_xingjun, SimKind.Xingjun, (mgr, typeId) => mgr.getStageLv(typeId)),
  dots,
} satisfies Feature;
