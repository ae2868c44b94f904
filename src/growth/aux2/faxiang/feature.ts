/*
 * Gathers what the faxiang add to the game into one object: panels, list cells, the config and
 * manager of their companion type, skill lookups, allies for a fight and badge rules. It holds no
 * state; the lookups ask the shared `Aux2Mgr` at the time of the call.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/faxiang';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import type { LocalMsg_FAXIANG_SelSkillBook } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { Aux2Mgr } from '../Aux2Mgr';
import { companionSkills, wideSkills } from '../companionSkills';
import { faxiangAllies } from './allies';
import { Aux2FaxiangCfg } from './Aux2FaxiangCfg';
import { Aux2FaxiangMgr } from './Aux2FaxiangMgr';
import { FaxiangBattleSelUI } from './FaxiangBattleSelUI';
import { FaxiangDetailUI } from './FaxiangDetailUI';
import { FaxiangItem_IR } from './FaxiangItem_IR';
import { FaxiangSkillSelUI } from './FaxiangSkillSelUI';
import { FaxiangSkillTipUI } from './FaxiangSkillTipUI';
import { FaxiangStageCell } from './FaxiangStageCell';
import { FaxiangUI } from './FaxiangUI';

/**
 * Merges into the shared interface, which ties the payload's type to the message id.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The book that the player has chosen in the bag, to be learnt or raised. */
    [LocalMsg_FAXIANG_SelSkillBook]: { bookId: number };
  }
}

/**
 * `satisfies` checks the object against `Feature` but keeps the exact type of its entries.
 */
export const faxiang = {
  panels: {
    [Panel.Panel_FaxiangBattleSelUI]: FaxiangBattleSelUI,
    [Panel.Panel_FaxiangDetailUI]: FaxiangDetailUI,
    [Panel.Panel_FaxiangSkillSelUI]: FaxiangSkillSelUI,
    [Panel.Panel_FaxiangSkillTipUI]: FaxiangSkillTipUI,
    [Panel.Panel_FaxiangUI]: FaxiangUI,
  },
  smallPanels: [Panel.Panel_FaxiangSkillTipUI],
  cells: { FaxiangItem_IR, FaxiangStageCell },
  companions: { [AuxType_faxiang]: { cfg: Aux2FaxiangCfg, mgr: Aux2FaxiangMgr } },
  skills: {
    [AuxType_faxiang]: {
      ...companionSkills(AuxType_faxiang),
      ...wideSkills(AuxType_faxiang),
      // Written after both spreads, so this entry and the next win over any of the same name from
      // there.
      activeNameUrl: (skillId) => Aux2Mgr.ins().getCfg(AuxType_faxiang).getActSkillBattleNameUrl(skillId),
      getBaseHp: (typeId) => Aux2Mgr.ins().getCfg(AuxType_faxiang).getBaseHp(typeId),
    },
  },
  allies: faxiangAllies,
  dots,
} satisfies Feature;
