import { Aux2BaseMgr } from '../../growth/aux2/Aux2BaseMgr';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner } from '../../ids/auxTypes';
import type { Aux2PartnerCfg } from './Aux2PartnerCfg';

/** The player's partners, of whom two fight beside the role. */
export class Aux2PartnerMgr extends Aux2BaseMgr {
  protected override get cfg(): Aux2PartnerCfg {
    return this.getCfg();
  }
  getCfg(): Aux2PartnerCfg {
    return Aux2Mgr.ins().getCfg(AuxType_partner);
  }

  /** The star of its active skill, from 1 on. */
  getUpSkillStarLv(typeId: number): number {
    return Math.max(this.getSkillXiLianCnt(typeId), 1);
  }
  getActSkillLv(typeId: number): number {
    return this.getUpSkillStarLv(typeId);
  }
  /** How far the levels of all partners together have come. */
  getQiyuanLv(): number {
    const cfg = this.getCfg();
    const total = this.getTotalLv();
    const top = this.getMaxQiyuanLv();
    let lv = 0;
    while (lv < top && cfg.getQiyuanActLv(lv + 1) <= total) lv++;
    return lv;
  }
  getMaxQiyuanLv(): number {
    return this.getCfg().getMaxQiyuanActLv();
  }
}
