/*
 * Gathers what the tianxian add to the app in one object: panels by id, cells, the table and
 * manager of the companion type, skill sources, allies and badge rules. Nothing is registered
 * here; whoever reads the object does that. `satisfies` checks it against `Feature` while its own,
 * narrower type is kept.
 */
import type { Feature } from '../../../app/Feature';
import { PSkillOwner_Tianxian2 } from '../../../battle/skillOwners';
import { SimKind } from '../../../battle/unitKinds';
import * as dots from '../../../dot/rules/tianxian';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import type { LocalMsg_TIANXiAN_replaceXianyuan } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { companionSkills, secondPassives } from '../companionSkills';
import { lineupAllies } from '../lineupAllies';
import { Aux2TianxianCfg } from './Aux2TianxianCfg';
import { Aux2TianxianMgr } from './Aux2TianxianMgr';
import { HuahunExpCell, HuahunSlotCell } from './huahunCells';
import { TianxianBattleUI } from './TianxianBattleUI';
import { TianxianDetailTipUI } from './TianxianDetailTipUI';
import { TianxianDetailUI } from './TianxianDetailUI';
import { TianxianSkillCell } from './TianxianSkillCell';
import { TianxianSkillTipUI } from './TianxianSkillTipUI';
import { TianxianUI } from './TianxianUI';
import { TianxianXianyuanUI } from './TianxianXianyuanUI';

/**
 * Merges into the app's payload map, so that whoever raises this message and whoever listens are
 * checked against the same shape. The key is needed only as a type, which is why its import is a
 * type import.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_TIANXiAN_replaceXianyuan]: { xianyuanId: number };
  }
}

/**
 * Skills stand under two owner keys, one for the companion skills and one for the second passives,
 * both built for the same companion type. The callback given to `lineupAllies` reads the stage
 * level.
 */
export const tianxian = {
  panels: {
    [Panel.Panel_TianxianBattleUI]: TianxianBattleUI,
    [Panel.Panel_TianxianDetailTipUI]: TianxianDetailTipUI,
    [Panel.Panel_TianxianDetailUI]: TianxianDetailUI,
    [Panel.Panel_TianxianSkillTipUI]: TianxianSkillTipUI,
    [Panel.Panel_TianxianUI]: TianxianUI,
    [Panel.Panel_TianxianXianyuanUI]: TianxianXianyuanUI,
  },
  smallPanels: [Panel.Panel_TianxianBattleUI],
  cells: { HuahunExpCell, HuahunSlotCell, TianxianSkillCell },
  companions: { [AuxType_tianxian]: { cfg: Aux2TianxianCfg, mgr: Aux2TianxianMgr } },
  skills: { [AuxType_tianxian]: companionSkills(AuxType_tianxian), [PSkillOwner_Tianxian2]: secondPassives(AuxType_tianxian) },
  allies: lineupAllies(AuxType_tianxian, SimKind.Tianxian, (mgr, typeId) => mgr.getStageLv(typeId)),
  dots,
} satisfies Feature;
