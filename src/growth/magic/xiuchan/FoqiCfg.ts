import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';

const STAGES = 'xc_foqi_stage';
const FOQI = 'xc_foqi';
const XIANZHEN = 'xc_xianzhen';
const XIANFA = 'xc_xianfa';
const LINGNENG = 'xc_lingneng';
const LINGNENG_LEVELS = 'xc_lingneng_level';
const BASE = 'xc_base';
const MAX_ATTRS = 4;

/** Paid with energies, not with items. */
export type EnergyCost = readonly (readonly [lingnengId: number, count: number])[];
interface XianzhenRow {
  cd?: number;
  cost?: EnergyCost;
}

/** The five lines of foqi with the array (xianzhen) that gathers it, the methods (xianfa) learnt with it, and the energies (lingneng). */
export abstract class FoqiCfg extends TableCfg {
  getFoqiMaxStage(): number {
    return this.top(FOQI, {}, 'star');
  }
  getFoqiNameByLv(star: number): string {
    return this.col(STAGES, star, 'name', '');
  }
  getFoqiMaxLv(line: number, star: number): number {
    return this.top(FOQI, { line, star }, 'lv');
  }
  /** What the next step of a line takes; 0 where none follows. */
  getFoqiUpgradeCost(line: number, star: number, lv: number): number {
    return this.at<{ cost?: number }>(FOQI, { line, star, lv })?.cost ?? 0;
  }
  /** All that the line gives at this star and level. */
  getFoqiUpgradeAttrs(line: number, star: number, lv: number): AttrPair[] {
    return this.given(this.at(FOQI, { line, star, lv }));
  }

  getFoqiXianzhenMaxLv(): number {
    return this.top(XIANZHEN, {}, 'lv');
  }
  /** What the array's next level takes; nothing where none follows. */
  getFoqiXianzhenUpgradeCost(lv: number): EnergyCost | undefined {
    return this.at<XianzhenRow>(XIANZHEN, { lv })?.cost;
  }
  /** Seconds between two gatherings. */
  getFoqiXianzhenChanchuCD(lv: number): number {
    return this.at<XianzhenRow>(XIANZHEN, { lv })?.cd ?? 0;
  }

  getFofaMaxLv(type: number): number {
    return this.top(XIANFA, { type }, 'lv');
  }
  getXianfaName(type: number): string {
    return this.at<{ name?: string }>(XIANFA, { type, lv: 0 })?.name ?? '';
  }
  /** Foqi points; 0 where no level follows. */
  getXianfaUpgradeCost(type: number, lv: number): number {
    return this.at<{ cost?: number }>(XIANFA, { type, lv })?.cost ?? 0;
  }
  /** Daoheng for each period of production. */
  getXianfaDHRate(type: number, lv: number): number {
    return this.at<{ dh_rate?: number }>(XIANFA, { type, lv })?.dh_rate ?? 0;
  }

  getLingnengIds(): number[] {
    return this.ids(LINGNENG);
  }
  getLingnengName(id: number): string {
    return this.col(LINGNENG, id, 'name', '');
  }
  getLingnengQuality(id: number): number {
    return this.col(LINGNENG, id, 'quality', 1);
  }
  getLingnengIconUrl(id: number): string {
    return this.image('xiuchan', this.col(LINGNENG, id, 'icon'));
  }
  /** The small icon of an energy, beside costs. */
  getLingnengMoneyIconUrl(id: number): string {
    return this.image('xiuchan', this.col(LINGNENG, id, 'money_icon'));
  }
  getLingnengUpgradeMaxLv(id: number): number {
    return this.top(LINGNENG_LEVELS, { type: id }, 'lv');
  }
  /** What the next level of an energy takes of the energy itself; 0 where none follows. */
  getLingnengUpgradeCost(id: number, lv: number): number {
    return this.at<{ cost?: number }>(LINGNENG_LEVELS, { type: id, lv })?.cost ?? 0;
  }
  /** The points that the energy can take. */
  getLingnengFuguiCount(id: number, lv: number): number {
    return this.at<{ fugui?: number }>(LINGNENG_LEVELS, { type: id, lv })?.fugui ?? 0;
  }
  /** Seconds of one period of production. */
  getLingnengFuguiTime(): number {
    return this.base('fugui_time', 0);
  }

  /** Single values of the whole system. */
  protected base<T>(column: string, none: T): T {
    return this.col<T>(BASE, 1, column, none);
  }
  protected given(row: object | undefined): AttrPair[] {
    return this.attrs(row, MAX_ATTRS).filter(([attrType]) => attrType);
  }
}
