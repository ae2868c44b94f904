import { SN } from '../../../boot/SN';
import { fromTables, getCnfIds, rowRecord } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { ChouJiangGiftMgr } from './ChouJiangGiftMgr';

interface GiftRow {
  plan: number;
  /** Gold. */
  price?: number;
  /** The draws that come with the gift. */
  count: number;
  reward: RewardList;
}
interface DialRow {
  plan: number;
  position: number;
  item_id: number;
  /** The flying equipment behind the item that is shown. */
  fly_euqip_id?: number;
}
type Rows<Row> = Readonly<Record<number, Row>>;

/** The rows of a table, by plan and id. */
function byPlan<Row extends { plan: number }>(table: string): Map<number, Record<number, Row>> {
  const plans = new Map<number, Record<number, Row>>();
  for (const id of getCnfIds(SN.CNF(table))) {
    const row: Row = rowRecord(SN.CNF(table), id)!;
    plans.set(row.plan, { ...plans.get(row.plan), [id]: row });
  }
  return plans;
}

/** Gifts that come with draws, and the dial for these. */
export class ChouJiangGiftCfg {
  static ins = single(() => new ChouJiangGiftCfg());
  private readonly gifts = fromTables(() => byPlan<GiftRow>('lottery_gift'));
  private readonly dial = fromTables(() => byPlan<DialRow>('lottery_gift_treasure'));

  /** The gifts of the running plan. */
  getGiftCnfs(): Rows<GiftRow> | undefined {
    return this.gifts().get(ChouJiangGiftMgr.getPlanId());
  }
  getDialRewardCnfs(): Rows<DialRow> | undefined {
    return this.dial().get(ChouJiangGiftMgr.getPlanId());
  }
  private find(is: (row: DialRow) => boolean): DialRow | undefined {
    return Object.values(this.getDialRewardCnfs() ?? {}).find(is);
  }
  getItemIdByPosition = (slot: number): number | undefined => this.find(({ position }) => position === slot)?.item_id;
  /** The item that the dial shows for a prize, most often the prize itself. */
  getItemIdByFlyEquipId = (id: number): number => this.find((row) => row.fly_euqip_id === id)?.item_id ?? id;
  /** -1 for an item that is not on the dial. */
  getPosition = (itemId: number): number => this.find((row) => row.item_id === itemId)?.position ?? -1;
}
