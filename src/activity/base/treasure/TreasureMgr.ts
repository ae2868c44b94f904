import { GlobalUtil } from '../../../common/GlobalUtil';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';
import { PerActivity } from '../PerActivity';
import { GodPetDialCfg } from './GodPetDialCfg';

const constant = (key: string) => (): number => GlobalUtil.ins().getValue(key);
type Progress = Pick<Messages['TreasureProgress'], 'count' | 'extraParam' | 'rewardIds'>;
const makeState = () => ({
  isFirst: false,
  lucky: 0,
  petGroupId: 0,
  petRewardIds: [] as readonly number[],
  nextTime: Infinity,
  progress: new PerActivity((): Progress => ({ count: 0, extraParam: 0, rewardIds: [] })),
});

/** The draws that never end, the treasure wheel and the dials of the gods, and how far the draws of other activities have come. */
export class TreasureMgr {
  static ins = singleState(() => new TreasureMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initTreasure({ isFirst, lucky, petGroupId, petRewardIds, infos }: Messages['TreasureNty']): void {
    withProps(this.state, { isFirst, lucky, petGroupId, petRewardIds });
    for (const info of infos) this.state.progress.set(info.activityId, info);
  }
  initWonderfulTreasure({ nextTime }: Messages['WonderfulTreasureNty']): void {
    this.state.nextTime = nextTime;
  }

  /** The price of one draw in gold: of the wheel, and of both dials. */
  getTreasureOneTimeCost = constant('treasure_one_times_cost');
  getTreasureTenTimesCost = constant('treasure_ten_times_cost');
  getTreasureFiftyTimesCost = constant('treasure_fifty_times_cost');
  /** Items that pay for a draw: of the wheel, the lucky dial and the dial of the god equipment. */
  getTreasureVoucherId = constant('treasure_lottery_voucher');
  getShenyinVoucherId = constant('shenyin_lottery_voucher');
  getGodEquipVoucherId = constant('godequip_lottery_voucher');

  /** The next draw of the wheel is the role's first and brings more. */
  getFindTreasureFirstStatus = (): boolean => this.state.isFirst;
  /** The luck that the treasure wheel has brought so far. */
  getLucky = (): number => this.state.lucky;
  /** Server seconds from which the wonderful treasure may be drawn for free; never, before the server has spoken of it. */
  getTreasureNextTime = (): number => this.state.nextTime;

  /** The group of prizes that the dial of the god pet shows; 0 before the server has told. */
  getPetGroupId = (): number => this.state.petGroupId;
  setPetGroupId(group: number): void {
    this.state.petGroupId = group;
  }
  /** The item that one draw of the god pet's dial takes. */
  getRefineMonsterId = (): number => GodPetDialCfg.ins().getCostItemId(this.state.petGroupId);
  getRefineMonsterCost = (): number => GodPetDialCfg.ins().getCostItemCount(this.state.petGroupId);
  /** The prize was won before; the god pet's dial gives each only once. */
  isPetRewardGone = (id: number): boolean => this.state.petRewardIds.includes(id);
  isGetAllReward = (): boolean => GodPetDialCfg.ins().getIds(this.state.petGroupId).every(this.isPetRewardGone);

  getTreaCount = (activityId: number): number => this.state.progress.get(activityId).count;
  /** What earns the draws of an activity, such as a recharge or a level: how far the player is. */
  getExtraParam = (activityId: number): number => this.state.progress.get(activityId).extraParam;
  isCanDrawReward = (activityId: number, need: number): boolean => this.getExtraParam(activityId) >= need;
  isHasDrawReward = (activityId: number, id: number): boolean => this.state.progress.get(activityId).rewardIds.includes(id);
}
