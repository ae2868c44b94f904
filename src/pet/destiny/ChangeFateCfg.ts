import { SN } from '../../boot/SN';
import { getCnfMaxId } from '../../common/cnfRows';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { AttrPair } from '../../common/growth/fcSums';
import { rowByThreshold } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The names and icons of the fates. */
const FATES = 'pet_tm_fate';
/** The levels of the fates, each with the value from which on it holds. */
const FATE_LEVELS = 'pet_tm_fate_lv';
/** The levels of the super fate, which the four values reach together. */
const SUPER_FATES = 'pet_tm_super_fate';
const SUPER_SKILLS = 'pet_tm_super_fate_skill';
/** The table of the breaks, a row for each level. */
const LEVELS = 'pet_tm_change_fate';
/** The price of a change by the number of locked fates. */
const LOCKS = 'pet_tm_fate_lock';
const ATTRS_OF_FATE = 2;

export const SUPER_FATE = 5;
export const TOP_VALUE = 100;

interface FateLevel {
  lv: number;
  /** The value from which on the row holds. */
  val: number;
  desc: string;
}

/** The four fates: what their values are worth, and what it costs to change them. */
export class ChangeFateCfg extends TableCfg {
  static ins = single(() => new ChangeFateCfg());

  getAllFateIds(): number[] {
    return this.ids(FATES).filter((id) => id !== SUPER_FATE);
  }
  getName(id: number): string {
    return this.col(FATES, id, 'name', '');
  }
  getIcon(id: number): string {
    return this.image('tianming', this.col(FATES, id, 'icon'));
  }

  private levelAt(id: number, value: number): FateLevel | undefined {
    const ids = this.ids(FATE_LEVELS).filter((row) => this.col(FATE_LEVELS, row, 'fate_id') === id);
    return rowByThreshold<FateLevel>(FATE_LEVELS, 'val', value, { ids });
  }
  private levelAfter(id: number, value: number): FateLevel | undefined {
    return this.at(FATE_LEVELS, { fate_id: id, lv: this.getFateLv(id, value) + 1 });
  }
  getFateLv(id: number, value: number): number {
    return this.levelAt(id, value)?.lv ?? 0;
  }
  getSingleAttrs(id: number, value: number): AttrPair[] {
    return this.attrs(this.levelAt(id, value), ATTRS_OF_FATE);
  }
  /** What all fates give together; nothing before the first values have come. */
  getAttrs(values: readonly number[]): AttrPair[] {
    return this.getAllFateIds()
      .slice(0, values.length)
      .flatMap((id, i) => this.getSingleAttrs(id, values[i]))
      .filter(([attrType]) => attrType);
  }
  getFateDesc(id: number, value: number): string {
    return this.levelAt(id, value)?.desc ?? '';
  }
  getNextFateDesc(id: number, value: number): string {
    return this.levelAfter(id, value)?.desc ?? '';
  }
  getNextFateVal(id: number, value: number): number {
    return this.levelAfter(id, value)?.val ?? TOP_VALUE;
  }

  /** The super fate that the values reach; 0 for none. */
  getSuperFateId(values: readonly number[]): number {
    const sum = values.reduce((total, value) => total + value, 0);
    return rowByThreshold(SUPER_FATES, 'need_point', sum)?.id ?? 0;
  }
  getSuperFateLv(id: number): number {
    return this.col(SUPER_FATES, id, 'lv', 0);
  }
  getSuperFateMaxLv(): number {
    return this.getSuperFateLv(getCnfMaxId(SN.CNF(SUPER_FATES)));
  }
  getSuperFateSkillId(id: number): number {
    return this.col(SUPER_FATES, id, 'skill_id', 0);
  }
  getSuperFateName(skillId: number): string {
    return this.col(SUPER_SKILLS, skillId, 'name', '');
  }
  getSuperFateDesc(skillId: number): string {
    return this.col(SUPER_SKILLS, skillId, 'desc', '');
  }
  getSuperFateNextId(id: number): number {
    return id + 1;
  }
  /** What the four values have to add up to for the super fate. */
  getSuperFateNeedPoint(id: number): number {
    return this.col(SUPER_FATES, id, 'need_point', 0);
  }

  getChangeFateItemId(): number {
    return GlobalUtil.ins().getValue('pet_tm_change_fate_item');
  }
  getChangeFateItemCost(): number {
    return GlobalUtil.ins().getValue('pet_tm_change_fate_item_count');
  }
  /** Gold; nothing for a number of locks that nobody may set. */
  getLockCost(locks: number): number | undefined {
    return this.col(LOCKS, locks, 'gold');
  }
  getFateMaxLv(): number {
    return getCnfMaxId(SN.CNF(LEVELS));
  }
  getEnergyCost(lv: number): number {
    return this.col(LEVELS, lv, 'energy', 0);
  }
  getBreakCond(lv: number): number {
    return this.col(LEVELS, lv, 'cond', 0);
  }
  getPoint(lv: number): number {
    return this.col(LEVELS, lv, 'point', 0);
  }
}
