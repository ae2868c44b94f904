import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

export type Cost = readonly [itemId: number, count: number];
export const NO_COST: Cost = [0, 0];
/** Attributes of a row. */
export const COLUMNS = 3;
export interface StepRow {
  consume?: Cost;
  coin_cost?: number;
}

const TABLE = 'shenqi';
const STAGES = 'shenqi_up';
const QILING = 'shenqi_qiling';

/** The divine artifacts, their stages, and the spirits that all of them wake together. */
export class ShenqiCfg extends TableCfg {
  static ins = single(() => new ShenqiCfg());

  getShenqiIds(): number[] {
    return this.ids(TABLE);
  }
  getShenqiName(id: number): string {
    return this.col(TABLE, id, 'name', '');
  }
  getShenqiQuality(id: number): number {
    return this.col(TABLE, id, 'quality', 0);
  }
  getShenqiIconUrl(id: number): string {
    return this.image('item', this.col(TABLE, id, 'icon'));
  }
  /** The artifact that an item activates, 0 for other items. */
  getIdByItemId(itemId: number): number {
    return this.ids(TABLE).find((id) => this.getActivateItem(id)[0] === itemId) ?? 0;
  }
  getShenqiResId(id: number): number {
    return this.col(TABLE, id, 'res_id', 0);
  }
  getResKey(resId: number): string {
    return resId ? `shenqi_${resId}` : '';
  }
  getActivateItem(id: number): Cost {
    return this.col(TABLE, id, 'active_item', NO_COST);
  }
  getActivateAttrs(id: number): AttrPair[] {
    return this.attrs(this.row(TABLE, id), COLUMNS);
  }

  getMaxStage(id: number): number {
    return this.top(STAGES, { type: id }, 'lv');
  }
  /** What the step that reaches the stage takes. */
  getUpItem(id: number, stage: number): Cost {
    return this.stage(id, stage)?.consume ?? NO_COST;
  }
  getUpCoin(id: number, stage: number): number {
    return this.stage(id, stage)?.coin_cost ?? 0;
  }
  /** What the artifact gives at a stage, from 1 on. */
  getAttrs(id: number, stage: number): AttrPair[] {
    return this.attrs(this.stage(id, stage), COLUMNS);
  }
  private stage(type: number, lv: number): StepRow | undefined {
    return this.at<StepRow>(STAGES, { type, lv });
  }

  /** A level of the qiling is the sum of all stages that wakes it. */
  getQilingMinActiveLv(): number {
    return this.ids(QILING)[0] ?? Infinity;
  }
  getQilingMaxActiveLv(): number {
    return this.ids(QILING).at(-1) ?? 0;
  }
  /** The level that the stages of all artifacts reach together; 0 below the first one. */
  getQilingCurLv(totalStage: number): number {
    return this.ids(QILING).findLast((lv) => lv <= totalStage) ?? 0;
  }
  /** The next level; after the last one the last one again. */
  getQilingNextLv(lv: number): number {
    return this.ids(QILING).find((next) => next > lv) ?? lv;
  }
  getQilingAttrs(lv: number): AttrPair[] {
    return this.attrs(this.row(QILING, lv), COLUMNS);
  }
}
