import { TableCfg } from '../common/TableCfg';

/** A table of passive skills. */
export abstract class PSkillTableCfg extends TableCfg {
  protected abstract readonly passive: string;

  getPassiveSkillLv = (id: number): number => this.col(this.passive, id, 'lv', 0);
  getPSkillPassiveType = (id: number): number => this.col(this.passive, id, 'passive_type', 0);
  /** The picture of its name, which shows when it takes effect. */
  getPSkillBattleNameUrl = (id: number): string => this.image('battlename', this.col(this.passive, id, 'battlename'));
}
