import { fromTables } from '../../../common/cnfRows';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const LINKS = 'hunyuan_link';
interface LinkRow {
  item_cost?: [itemId: number, count: number];
  addition?: number;
  need_lv?: number;
}

/** The links of the elements with the primal chaos, each of which multiplies what its element gives. */
export class HunyuanCfg extends TableCfg {
  static ins = single(() => new HunyuanCfg());
  /** The row of each link's level, by element and level. */
  private readonly rowIds = fromTables(
    () => new Map(this.ids(LINKS).map((id) => [`${this.col(LINKS, id, 'lingbao_id')}_${this.col(LINKS, id, 'lv')}`, id])),
  );

  getId(eleId: number, lv: number): number | undefined {
    return this.rowIds().get(`${eleId}_${lv}`);
  }
  /** What the step from this level to the next takes; a count of 0 where there is no row. */
  getCost(eleId: number, lv: number): readonly [itemId: number, count: number] {
    return this.link(eleId, lv).item_cost ?? [0, 0];
  }
  /** By how much the link raises its element at this level, in ten thousandths. */
  getAddition(eleId: number, lv: number): number {
    const last = Math.min(lv, this.getMaxLv(eleId));
    let sum = 0;
    for (let at = 0; at <= last; at++) sum += this.link(eleId, at).addition ?? 0;
    return sum;
  }
  /** The level that every element must have reached for the link's next level. */
  getUpNeedEleLv(eleId: number, lv: number): number {
    return this.link(eleId, lv).need_lv ?? 0;
  }
  getMaxLv(eleId: number): number {
    return this.top(LINKS, { lingbao_id: eleId }, 'lv');
  }
  private link(eleId: number, lv: number): LinkRow {
    return this.row<LinkRow>(LINKS, this.getId(eleId, lv) ?? 0) ?? {};
  }
}
