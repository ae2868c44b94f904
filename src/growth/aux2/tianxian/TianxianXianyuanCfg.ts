import { SN } from '../../../boot/SN';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { getQualityColorLCBGStr } from '../../../common/uiQuality';
import { fontTag } from '../../../common/uiRichText';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { single } from '../../../platform/single';
import { escapeText } from '../../../platform/text/markup';
import { Aux2Mgr } from '../Aux2Mgr';

const TABLE = 'tianxian_xianyuan';

/** Bonds of fate: sets of tianxian that give more when all of them are there. */
export class TianxianXianyuanCfg extends TableCfg {
  static ins = single(() => new TianxianXianyuanCfg());

  getXianyuanIds(): number[] {
    return this.ids(TABLE);
  }
  getName(id: number): string {
    return this.col(TABLE, id, 'name', '');
  }
  getTianxianIds(id: number): readonly number[] {
    return this.col(TABLE, id, 'tianxian_ids', []);
  }
  /** The attributes that the bond gives the role. */
  getRoleAttrList(id: number): readonly AttrPair[] {
    return this.col(TABLE, id, 'role_attr', []);
  }
  /** The skill that each member gains, in the members' order. */
  getPSSkillIds(id: number): readonly (readonly [kind: number, skillId: number])[] {
    return this.col(TABLE, id, 'passive_skill_id', []);
  }
  getOrder(id: number): number {
    return this.col(TABLE, id, 'order', 0);
  }
  getFc(id: number): number {
    return fcOfEach(this.getRoleAttrList(id));
  }
  /** The skill that a member gains, as markup. */
  getSkillDesc(tianxianId: number, skillId: number): string {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_tianxian);
    const coloured = (name: string): string => fontTag(getQualityColorLCBGStr(cfg.getQuality(tianxianId)), escapeText(name));
    return coloured(cfg.getName(tianxianId)) + SN.GS('tianxian_xianyuan_skill') + coloured(cfg.getXianyuanSkillName(skillId));
  }
}
