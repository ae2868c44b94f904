import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { sortBy } from '../../../common/lists/sortBy';
import { getCnfIdsByPlan } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_WonderfulMagicRingTreasure } from '../../../ids/activities';
import { DrawCost_Gold, DrawCost_Voucher } from '../../../ids/drawCosts';
import { type RewardData, toRewardData } from '../treasure/rewardData';
import { act } from '../act';

/** The tables of a treasure hunt. Each hunt names its own in `initCfgList`. */
export abstract class XunBaoBaseCfg extends TableCfg {
  /** Rewards, costs, and the global constants with the items that are tickets and points. What is missing has no effect. */
  cfg_name_list: readonly string[] = [];
  plan = 0;
  activityId = Activity_WonderfulMagicRingTreasure;

  constructor() {
    super();
    this.initCfgList();
  }
  protected initCfgList(): void {}
  setPlanId(plan?: number): void {
    this.plan = plan ?? act(this.activityId).plan();
  }

  private reward<T>(id: number, column: string, none: T): T {
    const [table] = this.cfg_name_list;
    return table ? this.col<T>(table, id, column, none) : none;
  }
  getAllIds(plan: number): number[] {
    const [table] = this.cfg_name_list;
    return table ? getCnfIdsByPlan(SN.CNF(table), plan) : [];
  }
  /** The prizes that have a place, in its order; without any, all that may be shown. */
  getPreviewReward(plan: number): RewardData[] {
    const rows = this.getAllIds(plan).map((id) =>
      toRewardData({
        id,
        itemId: this.getRewardItemId(id),
        count: this.getRewardItemCount(id),
        effect: this.getRewardEffect(id),
        position: this.getRewardPosition(id),
        undisplay: this.getRewardDisplay(id),
      }),
    );
    const placed = rows.filter(({ position }) => position > 0);
    return placed.length > 0 ? sortBy(placed, ({ position }) => position) : rows.filter(({ undisplay }) => !undisplay);
  }
  getPlanId = (id: number): number => this.reward(id, 'plan', 0);
  getRewardItemId = (id: number): number => this.reward(id, 'item_id', 0);
  getRewardItemCount = (id: number): number => this.reward(id, 'item_count', 0);
  /** 1 for a prize that the preview leaves out. */
  getRewardDisplay = (id: number): number => this.reward(id, 'undisplay', 0);
  getRewardPosition = (id: number): number => this.reward(id, 'position', 0);
  getRewardEffect = (id: number): number => this.reward(id, 'reward_effect', 0);
  getEffectStr = (id: number): string => String(this.reward<string | number>(id, 'reward_effect', ''));
  getModel = (id: number): string => this.reward(id, 'model', '');

  private cost(count: number, column: string): number {
    const table = this.cfg_name_list[1];
    return table ? this.col(table, count, column, 0) : 0;
  }
  /** The price of so many draws, in gold or tickets; 0 where they are not sold for that. */
  getCost(kind: number, count: number): number {
    if (kind === DrawCost_Gold) return this.cost(count, 'cost');
    return kind === DrawCost_Voucher ? this.cost(count, 'item_cost') : 0;
  }
  /** What draws bring beside their prizes. */
  getLottoryCoin = (count: number): number => this.cost(count, 'coin');
  getLottoryScore = (count: number): number => this.cost(count, 'score');
  private item(key: string | undefined): number {
    return key ? GlobalUtil.ins().getValue(key) : 0;
  }
  getVoucherId = (): number => this.item(this.cfg_name_list[2]);
  getScoreId = (): number => this.item(this.cfg_name_list[3]);
}
