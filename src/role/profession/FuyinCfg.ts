import { SN } from '../../boot/SN';
import { fromTables, sortCnfsById } from '../../common/cnfRows';
import { TableCfg } from '../../common/TableCfg';
import { decimalStr } from '../../common/uiFormat';
import { single } from '../../platform/single';
import { RoleMgr } from '../RoleMgr';

const TABLE = 'fuyin';

/** A level: what it gives, and what the step to the next one costs. */
interface LevelRow {
  fuyin_id: number;
  lv: number;
  cost: number;
  hp: number;
  atk: number;
  defense: number;
}

/** Runes: each is bound to one skill of the role. */
export class FuyinCfg extends TableCfg {
  static ins = single(() => new FuyinCfg());
  /** The levels of each rune. */
  private readonly levels = fromTables(() => {
    const levels = new Map<number, Map<number, LevelRow>>();
    for (const row of sortCnfsById<LevelRow>(SN.CNF('fuyin_upgrade'))) {
      const ofRune = levels.get(row.fuyin_id) ?? new Map<number, LevelRow>();
      levels.set(row.fuyin_id, ofRune.set(row.lv, row));
    }
    return levels;
  });

  getAllIds = (): number[] => this.ids(TABLE);
  /** The runes of the role's race, ascending. */
  getAllSkillIds = (): number[] => this.getAllIds().filter((id) => this.col(TABLE, id, 'race') === RoleMgr.ins().getRace());
  /** The rune of a skill, 0 for none. */
  getFuyinId = (skillId: number): number => this.getAllIds().find((id) => this.col(TABLE, id, 'skill_id') === skillId) ?? 0;
  skillId2FuyinId = (skillId: number): number => this.getFuyinId(skillId) || -1;
  getSkillName = (id: number): string => this.col(TABLE, id, 'name', '');
  getFuyinTarget = (id: number): number => this.col(TABLE, id, 'target', 0);
  getSkillIconUrl = (id: number): string => this.image('fuyin', this.col(TABLE, id, 'icon'));
  getBattleNameUrl = (id: number): string => this.image('battlename', this.col(TABLE, id, 'battlename'));
  /** The role's level from which on the role has the rune. */
  getSkillUnlockLv = (_id: number): number => 1;

  /** The share of the attack that the rune adds: 0.5 is half of it. */
  getFuyinDmgRate = (id: number, lv: number): number => this.formula(TABLE, id, 'dmg_rate_formula', lv);
  getFuyinDmgAdd = (id: number, lv: number): number => this.formula(TABLE, id, 'dmg_add_formula', lv);
  getSkillDesc(id: number, lv: number): string {
    return this.col(TABLE, id, 'desc', '')
      .replace('dmg_rate', () => `${(100 * this.getFuyinDmgRate(id, lv)).toFixed(2)}%`)
      .replace('dmg_add', () => decimalStr(this.getFuyinDmgAdd(id, lv)));
  }

  /** The level above which no rune rises. */
  getFuyinUpCostCnt = (): number => 200;
  /** Items for the step from this level to the next; `undefined` where the table knows no step. */
  getSkillUpCost = (id: number, lv: number): number | undefined => this.levels().get(id)?.get(lv)?.cost || undefined;
  getHp = (id: number, lv: number): number => this.sum(id, lv, 'hp');
  getAtk = (id: number, lv: number): number => this.sum(id, lv, 'atk');
  getDef = (id: number, lv: number): number => this.sum(id, lv, 'defense');

  /** Adds up what a rune gives: every level adds to those before it. */
  private sum(id: number, lv: number, column: 'hp' | 'atk' | 'defense'): number {
    let sum = 0;
    for (const row of this.levels().get(id)?.values() ?? []) if (row.lv <= lv) sum += row[column];
    return sum;
  }
}
