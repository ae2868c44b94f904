import { SN } from '../../../boot/SN';
import { getCnfIdsByPlanAndServerDayOpenDay } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { act } from '../act';
import type { Place } from '../draw/WheelBaseUI';
import { SLOTS } from '../draw/wheelSlots';

/** The prizes that lie on a wheel while an activity takes the place of the everyday one. */
interface Wonderful {
  table: string;
  activityId: number;
}

/** The prizes of a wheel that is always there, by their place from 1 to 12. */
export class PlateCfg extends TableCfg {
  constructor(
    private readonly table: string,
    private readonly wonderful: Wonderful = { table: '', activityId: 0 },
  ) {
    super();
  }
  /** -1 for a place without a row. */
  getId(position: number): number {
    return this.ids(this.table).find((id) => this.col(this.table, id, 'position') === position) ?? -1;
  }
  getItemId(id: number): number {
    return this.col(this.table, id, 'item_id', 0);
  }
  getItemCount(id: number): number {
    return this.col(this.table, id, 'item_count', 0);
  }
  /** The number of a particle system, 0 for none. */
  getRewardEffect(id: number): number {
    return this.col(this.table, id, 'reward_effect', 0);
  }

  /** Today's row of a place; nothing on a day that the plan leaves out. */
  getWonderfulId(plan: number, position: number): number | undefined {
    const { table, activityId } = this.wonderful;
    return getCnfIdsByPlanAndServerDayOpenDay(SN.CNF(table), plan, act(activityId).day(), position, 'position')[0];
  }
  getWonderfulItemId(id: number): number {
    return this.col(this.wonderful.table, id, 'item_id', 0);
  }
  getWonderfulItemCount(id: number): number {
    return this.col(this.wonderful.table, id, 'item_count', 0);
  }
  getWonderfulRewardEffect(id: number): number {
    return this.col(this.wonderful.table, id, 'reward_effect', 0);
  }

  /** The prizes that lie on the wheel of this activity now. */
  getPlaces(activityId = 0): Place[] {
    const positions = Array.from({ length: SLOTS }, (_, i) => i + 1);
    if (!activityId || activityId !== this.wonderful.activityId)
      return positions.map((position) => this.getId(position)).map((id) => this.place(this.table, id));
    const plan = act(activityId).plan();
    return positions.map((position) => this.place(this.wonderful.table, this.getWonderfulId(plan, position) ?? -1));
  }
  private place(table: string, id: number): Place {
    const cell = (column: string): number => this.col(table, id, column, 0);
    return { reward: [cell('item_id'), cell('item_count')], light: cell('reward_effect') };
  }
}
