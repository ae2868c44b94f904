import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { sortBy } from '../../../common/lists/sortBy';
import { getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { Activity_WonderfulRechargeLuxuryGift } from '../../../ids/activities';
import { act } from '../act';
import { PlateCfg } from './PlateCfg';
import { type RewardData, toRewardData } from './rewardData';
import { treasureIdStr, treasureOneTimeCostStr, treasureTenTimeCostStr } from './treasureNames';

/** The prizes and prices of a treasure that has a panel of its own. */
export class TreasureBaseCfg extends PlateCfg {
  private readonly treasure_base_name: string;

  constructor(private readonly treasure_id: number) {
    const table = treasureIdStr(treasure_id);
    super(table);
    this.treasure_base_name = table;
  }
  /** The price of one draw in gold. */
  getTreasureOneTimeCost = (): number => GlobalUtil.ins().getValue(treasureOneTimeCostStr(this.treasure_id));
  getTreasureTenTimesCost = (): number => GlobalUtil.ins().getValue(treasureTenTimeCostStr(this.treasure_id));
  getPosition = (id: number): number => this.col(this.treasure_base_name, id, 'position', 0);

  /** The rows that hold today. For all treasures the day is that of the luxury gift. */
  getAllIds(plan: number, table: string): number[] {
    return getCnfIdsByPlanAndServerDay(SN.CNF(table), plan, act(Activity_WonderfulRechargeLuxuryGift).day());
  }
  getAllPreviewIds = (plan: number): number[] => this.getAllIds(plan, this.treasure_base_name);
  /** The prizes of the preview, in the order of their places. */
  getAllPreviewRewardInfo(plan: number): RewardData[] {
    const infos = this.getAllPreviewIds(plan).map((id) =>
      toRewardData({
        id,
        itemId: this.getItemId(id),
        count: this.getItemCount(id),
        effect: this.getRewardEffect(id),
        position: this.getPosition(id),
      }),
    );
    return sortBy(infos, ({ position }) => position);
  }
  /** The key of the rules: the first that a row of the plan names. */
  getDescKey = (plan: number): string =>
    this.getAllPreviewIds(plan)
      .map((id): string => this.col(this.treasure_base_name, id, 'desckey', ''))
      .find(Boolean) ?? '';
}
