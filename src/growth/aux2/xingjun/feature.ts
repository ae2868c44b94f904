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

export const xingjun = {
  panels: {
    [Panel.Panel_XingjunBattleUI]: XingjunBattleUI,
    [Panel.Panel_XingjunDetailUI]: XingjunDetailUI,
    [Panel.Panel_XingjunUI]: XingjunUI,
    [Panel.Panel_XingjunYuanmaiUI]: XingjunYuanmaiUI,
  },
  smallPanels: [Panel.Panel_XingjunBattleUI],
  companions: { [AuxType_xingjun]: { cfg: Aux2XingjunCfg, mgr: Aux2XingjunMgr } },
  skills: { [AuxType_xingjun]: companionSkills(AuxType_xingjun), [PSkillOwner_Xingjun2]: secondPassives(AuxType_xingjun) },
  allies: lineupAllies(AuxType_xingjun, SimKind.Xingjun, (mgr, typeId) => mgr.getStageLv(typeId)),
  dots,
} satisfies Feature;
