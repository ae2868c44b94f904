import type { AttrPair } from '../../common/growth/fcSums';
import { single } from '../../platform/single';
import { JibanBaseCfg } from './JibanBaseCfg';

/** The bonds of partners, which strengthen the partners too. */
export class PartnerJibanCfg extends JibanBaseCfg {
  static ins = single(() => new PartnerJibanCfg());
  protected readonly table = 'partner_jiban_ex';
  protected readonly skillTable = 'partner_jiban_passiveskill';

  getPartnerIds(jibanId: number): readonly number[] {
    return this.col(this.table, jibanId, 'partner_ids', []);
  }
  getMemberIds(jibanId: number): readonly number[] {
    return this.getPartnerIds(jibanId);
  }
  getPartnerAttrList(jibanId: number): readonly AttrPair[] {
    return this.col(this.table, jibanId, 'partner_attr', []);
  }
  /** The skills that each partner gains: its id, and the ids of the skills. */
  getPSSkillIds(jibanId: number): readonly (readonly number[])[] {
    return this.col(this.table, jibanId, 'passive_skill_id', []);
  }
  /** Against its name: only a bond that says true here is listed. */
  getInvisible(jibanId: number): boolean {
    return !!this.col(this.table, jibanId, 'invisible', false);
  }
}
