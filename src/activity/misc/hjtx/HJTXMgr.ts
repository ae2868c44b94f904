import { TakenList } from '../../../common/claim/TakenList';
import { Activity_KaifuHJTX } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { HJTXCfg } from './HJTXCfg';
import { PosNum } from './values';

type Info = Messages['HuanjingtanxianNty'];

const makeState = () => ({ pos: 0, layer: 0, freeTimes: 0, throwTimes: 0, cfgIds: [] as readonly number[], received: new TakenList() });

/** Where the player is in the illusion, a dice board with one layer above the other. */
export class HJTXMgr {
  static ins = singleState(() => new HJTXMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initData(info: Info): void {
    this.afterThrow(info);
    this.state.cfgIds = info.cfgIds;
  }
  afterThrow({ curSite, curLayer, freeCount, count }: Omit<Info, 'cfgIds'>): void {
    this.state = { ...this.state, pos: curSite, layer: curLayer + 1, freeTimes: freeCount, throwTimes: count };
  }
  initAwardData({ rewardIds }: Messages['HuanjingtanxianRewardNty']): void {
    this.state.received.init(rewardIds);
  }

  getPos = (): number => this.state.pos;
  /** The present layer, from 1 on. */
  getLayer = (): number => this.state.layer;
  /** How many layers were passed. */
  getLayerNum = (): number => Math.max(this.state.layer - 1, 0);
  getFreeTimes = (): number => this.state.freeTimes;
  getThrowTimes = (): number => this.state.throwTimes;
  getCfgIds = (): readonly number[] => this.state.cfgIds;
  isReceivedAward = (id: number): boolean => this.state.received.has(id);
  isActivityOpen = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuHJTX);

  /** What lies on a cell: [item, count]. */
  getPosItem(cell: number): [itemId: number, count: number] {
    const row = HJTXCfg.ins().getItemCfg(this.state.cfgIds[cell % PosNum] ?? 0);
    return row ? [row.item_id, row.item_count] : [1, 1];
  }
  /** The cells on the way; one that leads to 0 ends on the last cell of the layer. */
  getPaths(from: number, to: number): number[] {
    const last = to === 0 ? PosNum - 1 : to;
    return Array.from({ length: Math.max(last - from, 0) }, (_, i) => from + i + 1);
  }
  /** The price of the next throw in gold; nothing without a row. */
  getThrowCost(): number | undefined {
    const rows = HJTXCfg.ins().getThrowCostCfgs();
    return (rows.find(({ id }) => id > this.state.throwTimes) ?? rows.at(-1))?.gold_cost;
  }
  /** The layer at which automatic throws stop: 11, 21, 31 ... */
  getAutoThrowStopLayer = (): number => 10 * Math.floor(this.state.layer / 10) + 11;
}
