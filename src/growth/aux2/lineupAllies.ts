import type { Allies } from '../../battle/fightRules';
import type { Ally } from '../../battle/sim/SimActorData';
import type { SimKind } from '../../battle/unitKinds';
import { Aux2BattleState_Prepare } from '../../ids/aux2BattleStates';
import { sumFighterAttrs } from '../../role/combatAttrs';
import type { Aux2BaseMgr } from './Aux2BaseMgr';
import { Aux2Mgr } from './Aux2Mgr';

/**
 * The companions of a line-up; who stands by takes the place of one that has died.
 * `skillLv`: of the active skill; `own`: its looks, and what other features give it.
 */
export const lineupAllies =
  (auxType: number, type: SimKind, skillLv: (mgr: Aux2BaseMgr, typeId: number) => number, own?: (typeId: number) => Partial<Ally>): Allies =>
  () => {
    const mgr = Aux2Mgr.ins().getMgr(auxType);
    const cfg = Aux2Mgr.ins().getCfg(auxType);
    const standing = mgr.getBattleIds().filter((typeId) => mgr.isBattle(typeId) || mgr.isPrepare(typeId));
    return standing.map((typeId) => ({
      type,
      protoId: typeId,
      name: mgr.getName(typeId),
      lv: mgr.getLv(typeId),
      base_val_data: sumFighterAttrs(mgr.attrsInFight(typeId)),
      skill_list: [{ skill_id: cfg.getActSkillId(typeId), skill_lv: Math.max(skillLv(mgr, typeId), 1) }],
      waits: mgr.getBattleState(typeId) === Aux2BattleState_Prepare,
      ...own?.(typeId),
    }));
  };
