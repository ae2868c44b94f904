import { FuncMgr } from '../../../app/FuncMgr';
import type { Ally } from '../../../battle/sim/SimActorData';
import { SimKind } from '../../../battle/unitKinds';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import { Func_Tiannv } from '../../../ids/functions';
import { AuxMgr } from '../AuxMgr';

/** The tiannv as an ally in fights, with what her own line gives. Everybody who has her is helped. */
export function tiannvAllies(): Ally[] {
  const mgr = AuxMgr.ins().getMgr(AuxType_tiannv);
  const lv = mgr.getLv();
  if (!lv || !FuncMgr.ins().isFuncOpen(Func_Tiannv)) return [];
  return [
    {
      type: SimKind.Tiannv,
      protoId: lv,
      name: mgr.getCfg().getName(lv),
      lv,
      base_val_data: { hp: mgr.getUpgradeTotalHp(), atk: mgr.getUpgradeTotalAtk(), defense: mgr.getUpgradeTotalDef() },
      skill_list: mgr.getActOrderSkillLisForBattle(),
      skin_data: { [AuxType_tiannv]: mgr.calcCompSkinId() },
    },
  ];
}
