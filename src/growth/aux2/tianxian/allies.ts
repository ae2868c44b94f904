/*
 * Turns the tianxian line-up into the plain records that a fight takes, reading state from the
 * manager and the skill from the table.
 */
import type { Ally } from '../../../battle/sim/SimActorData';
import { SimKind } from '../../../battle/unitKinds';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Aux2Mgr } from '../Aux2Mgr';

/** The tianxian of the line-up; who stands by takes the place of one that has died. */
export function tianxianAllies(): Ally[] {
  const [mgr, cfg] = [Aux2Mgr.ins().getMgr(AuxType_tianxian), Aux2Mgr.ins().getCfg(AuxType_tianxian)];
  const standing = mgr.getBattleIds().filter((typeId) => mgr.isBattle(typeId) || mgr.isPrepare(typeId));
  // `waits` marks those that stand by. The skill level follows the stage but never drops below 1,
  // so stages 0 and 1 both give level 1, and stage 2 gives 2.
  return standing.map((typeId) => ({
    type: SimKind.Tianxian,
    protoId: typeId,
    name: mgr.getName(typeId),
    lv: mgr.getLv(typeId),
    base_val_data: { hp: mgr.getUpHp(typeId), atk: mgr.getUpAtk(typeId), defense: mgr.getUpDef(typeId) },
    skill_list: [{ skill_id: cfg.getActSkillId(typeId), skill_lv: Math.max(mgr.getStageLv(typeId), 1) }],
    waits: !mgr.isBattle(typeId),
  }));
}
