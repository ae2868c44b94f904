/*
 * Reads the prize rows of one treasure and the prices of its draws. init must come first, as it
 * sets the id that the prices are looked up with and the table name that the cell readers use. The
 * preview goes from a plan to the row ids for that plan and day, then cell by cell to prize
 * records in order of their place.
 */
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { sortBy } from '../../../common/lists/sortBy';
import { getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_WonderfulRechargeLuxuryGift } from '../../../ids/activities';
import { act } from '../act';
import { type RewardData, toRewardData } from '../treasure/rewardData';
import { treasureIdStr, treasureOneTimeCostStr, treasureTenTimeCostStr } from '../treasure/treasureTables';

/**
 * An empty key is not looked up at all and gives a price of 0.
 */
const priceOf = (key: string): number => (key ? GlobalUtil.ins().getValue(key) : 0);

/** The prizes of one treasure: there is one for each. */
export class TreasureBaseCfg extends TableCfg {
  treasure_base_name = '';
  treasure_id = 0;

  init(treasureId: number): void {
    this.treasure_id = treasureId;
    this.treasure_base_name = treasureIdStr(treasureId);
  }
  private cell(id: number, column: string): number {
    return this.col(this.treasure_base_name, id, column, 0);
  }
  /** The first row with this place; -1 for none. */
  getId(position: number): number {
    // Passes neither plan nor day, unlike getAllIds; where several ids share a place, the first in
    // the order of the ids wins.
    return this.ids(this.treasure_base_name).find((id) => this.getPosition(id) === position) ?? -1;
  }
  /** Whatever the treasure, the day is that of the luxury gift. */
  getAllIds(plan: number, table: string): number[] {
    return getCnfIdsByPlanAndServerDay(SN.CNF(table), plan, act(Activity_WonderfulRechargeLuxuryGift).day());
  }
  getItemId = (id: number): number => this.cell(id, 'item_id');
  getItemCount = (id: number): number => this.cell(id, 'item_count');
  getRewardEffect = (id: number): number => this.cell(id, 'reward_effect');
  getPosition = (id: number): number => this.cell(id, 'position');
  /** In gold. */
  getTreasureOneTimeCost = (): number => priceOf(treasureOneTimeCostStr(this.treasure_id));
  getTreasureTenTimesCost = (): number => priceOf(treasureTenTimeCostStr(this.treasure_id));

  getAllPreviewIds(plan: number): number[] {
    return this.getAllIds(plan, this.treasure_base_name);
  }
  getAllPreviewRewardInfo(plan: number): RewardData[] {
    const prizes = this.getAllPreviewIds(plan).map((id) =>
      toRewardData({
        id,
        itemId: this.getItemId(id),
        count: this.getItemCount(id),
        effect: this.getRewardEffect(id),
        position: this.getPosition(id),
      }),
    );
    return sortBy(prizes, ({ position }) => position);
  }
  /**
   * One filled row is enough: the first non-empty desckey among the rows for the plan and day is
   * taken, and '' if there is none.
   */
  getDescKey(plan: number): string {
    const keys = this.getAllPreviewIds(plan).map((id) => this.col(this.treasure_base_name, id, 'desckey', ''));
    return keys.find(Boolean) ?? '';
  }
}
