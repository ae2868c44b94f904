import { roundUp } from '../../common/growth/roundDown';
import { TableCfg } from '../../common/TableCfg';
import { decimalStr } from '../../common/uiFormat';
import { single } from '../../platform/single';
import { RoleMgr } from '../RoleMgr';

/** The active skills of the role. */
export class SkillCfg extends TableCfg {
  static ins = single(() => new SkillCfg());
  init(): void {}

  getAllIds = (): number[] => this.ids('skillnew');
  /** The skills of the role's race, ascending. */
  getAllSkillIds = (): number[] => this.getAllIds().filter((id) => this.getSkillRace(id) === RoleMgr.ins().getRace());
  getSkillRace = (id: number): number => this.col('skillnew', id, 'race', 0);
  /** The skill at the same place among those of another race. */
  getSkillOfRace(id: number, race: number): number {
    const of = (skillRace: number): number[] => this.getAllIds().filter((one) => this.getSkillRace(one) === skillRace);
    return of(race)[of(this.getSkillRace(id)).indexOf(id)] ?? id;
  }
  getSkillUnlockLv = (id: number): number => this.col('skillnew', id, 'lv', 0);
  getSkillName = (id: number): string => this.col('skillnew', id, 'name', '');
  /** The share of the attack with which the skill hits: 0.5 is half of it. */
  getSkillDmgRate = (id: number): number => this.col('skillnew', id, 'dmg_rate', 0);
  getSkillType = (id: number): number => this.col('skillnew', id, 'type', 0);
  getSkillTarget = (id: number): number => this.col('skillnew', id, 'target', 0);
  getSkillIconUrl = (id: number): string => this.image('skill', this.col('skillnew', id, 'icon'));
  getBattleNameUrl = (id: number): string => this.image('battlename', this.col('skillnew', id, 'battlename'));
  getSkillDmgAdd = (id: number, lv: number): number => this.formula('skillnew', id, 'dmg_add_formula', lv);

  getSkillDesc(id: number, lv: number): string {
    return this.col('skillnew', id, 'desc', '')
      .replace('dmg_rate', () => `${roundUp(100 * this.getSkillDmgRate(id))}%`)
      .replace('dmg_add', () => decimalStr(this.getSkillDmgAdd(id, lv)));
  }

  getSkillUpCostCnt = (): number => this.ids('skillupcost').length;
  getSkillUpCost = (step: number): number => this.col('skillupcost', step, 'cost', 0);
}
