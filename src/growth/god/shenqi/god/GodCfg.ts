import type { AttrPair } from '../../../../common/growth/fcSums';
import { TableCfg } from '../../../../common/TableCfg';
import { single } from '../../../../platform/single';
import { type Cost, NO_COST } from '../ShenqiCfg';

const PILLS = 'god_medicine';
const POINTS = 'god_meridian';
/** Attributes that a point can have. */
const POINT_ATTRS = 4;

export interface MedicineRow {
  type: number;
  name: string;
  attrtype1: number;
  attrval1: number;
  attrtype2?: number;
  attrval2?: number;
}

/** Divine pills, and the points of the meridians: nine steps a stage, of which the last is the breakthrough. */
export class GodCfg extends TableCfg {
  static ins = single(() => new GodCfg());
  getMedicineIds(): number[] {
    return this.ids(PILLS);
  }
  getMedicine(itemId: number): MedicineRow | undefined {
    return this.row(PILLS, itemId);
  }
  getMaxStage(): number {
    return this.top(POINTS, {}, 'stage');
  }
  getPointCost(stage: number, lv: number): Cost {
    return this.at<{ consume: Cost }>(POINTS, { stage, lv })?.consume ?? NO_COST;
  }
  getPointAttrs(stage: number, lv: number): AttrPair[] {
    return this.attrs(this.at(POINTS, { stage, lv }), POINT_ATTRS).filter(([attrType]) => attrType);
  }
  getPointItemIds(): number[] {
    return this.ids(POINTS).map((id) => this.col(POINTS, id, 'consume', NO_COST)[0]);
  }
}
