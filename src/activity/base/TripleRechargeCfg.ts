import { PlanTable } from './PlanTable';

interface Row {
  /** The product of the platform that is sold. */
  recharge_id: number;
  gold: number;
  icon: number;
}
/** The number of the richest picture, which all later rows share. */
const LAST_ICON = 4;

/** Products of which one brings three times its gold. */
export class TripleRechargeCfg extends PlanTable<Row> {
  getRechargeId = (id: number): number => this.cell(id, 'recharge_id') ?? 0;
  getGold = (id: number): number => this.cell(id, 'gold') ?? 0;
  getIconImg = (id: number): string => `290jinbilibao${Math.min(LAST_ICON, this.cell(id, 'icon') ?? 1)}`;
}
