import type { AttrPair } from '../../common/growth/fcSums';
import { TableCfg } from '../../common/TableCfg';

/** The tables of one family of bonds (jiban): sets of companions that strengthen the role when all are owned. */
export abstract class JibanBaseCfg extends TableCfg {
  protected abstract readonly table: string;
  protected abstract readonly skillTable: string;

  /** The members of a bond. */
  abstract getMemberIds(jibanId: number): readonly number[];

  getJibanIds(): number[] {
    return this.ids(this.table);
  }
  getName(jibanId: number): string {
    return this.col(this.table, jibanId, 'name', '');
  }
  /** The level that each member should have; 0 for any. */
  getLv(jibanId: number): number {
    return this.col(this.table, jibanId, 'lv', 0);
  }
  getItemId(jibanId: number): number {
    return this.col(this.table, jibanId, 'item_id', 0);
  }
  getRoleAttrList(jibanId: number): readonly AttrPair[] {
    return this.col(this.table, jibanId, 'role_attr', []);
  }
  getFc(jibanId: number): number {
    return this.col(this.table, jibanId, 'fc', 0);
  }
  getOrder(jibanId: number): number {
    return this.col(this.table, jibanId, 'order', 0);
  }
  /** What the bond's skill does, as markup. */
  getPSSkillDesc(jibanId: number): string {
    return this.col(this.table, jibanId, 'act_skill_desc', '');
  }

  /** The passive type of a skill that bonds give. */
  getPSkillPassiveType(skillId: number): number {
    return this.col(this.skillTable, skillId, 'passive_type', 0);
  }
  getPSkillBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.col(this.skillTable, skillId, 'battlename', ''));
  }
}
