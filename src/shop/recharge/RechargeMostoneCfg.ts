/*
 * Reads the stone table for the plan that the manager reports at the moment of the call, so
 * results change with the running activity and should not be kept. Every lookup goes through the
 * same filtered list of ids.
 */
import { SN } from '../../boot/SN';
import type { RewardList } from '../../common/item/records';
import { getCnfIdsByPlan } from '../../common/planRows';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { RechargeMostoneMgr } from './RechargeMostoneMgr';

const TABLE = 'recharge_stone';
interface StoneRow {
  plan: number;
  recharge_id: number;
  reward: RewardList;
  /** 1 for a product that is not listed. */
  yincang?: number;
}

/** Which products bring stones, by the plan of the activity that runs. */
export class RechargeMostoneCfg extends TableCfg {
  static ins = single(() => new RechargeMostoneCfg());

  getAllIds(): number[] {
    const ids = getCnfIdsByPlan(SN.CNF(TABLE), RechargeMostoneMgr.ins().getPlanId());
    // An empty column counts as listed; only the value 1 hides a row.
    return ids.filter((id) => this.col(TABLE, id, 'yincang') !== 1);
  }
  getRechargeIdById(id: number): number {
    return this.getCnfById(id)?.recharge_id ?? 0;
  }
  getCnfById(id: number): StoneRow | undefined {
    // A row of another plan or an unlisted one gives undefined even though the table holds it, and
    // its recharge id then becomes 0.
    return this.getAllIds().includes(id) ? this.row<StoneRow>(TABLE, id) : undefined;
  }
  /** By id. */
  getCnfs(): Record<number, StoneRow> {
    return Object.fromEntries(this.getAllIds().map((id) => [id, this.row<StoneRow>(TABLE, id)!]));
  }
}
