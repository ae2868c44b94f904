import { NetTimer } from '../../../app/NetTimer';
import { Activity_BgSeckillBuy, Activity_KaifuSeckillBuy } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { act } from '../../base/act';
import { SeckillBuyCfg } from './SeckillBuyCfg';

export const Seckill_Soon = 1;
export const Seckill_Running = 2;
export const Seckill_Over = 3;

type Product = Messages['LimitSpikeShopNty']['productList'][number];
const makeState = () => ({ shopId: 0, startTime: 0, endTiime: 0, stage: 0, producList: [] as readonly Product[] });
const activity = act(Activity_BgSeckillBuy, Activity_KaifuSeckillBuy);

/** The flash sale: its stage, and what is left of its goods. */
export class SeckillBuyMgr {
  static ins = singleState(() => new SeckillBuyMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  setActInfo(shopId: number, startTime: number, endTiime: number, stage: number): void {
    this.state = { ...this.state, shopId, startTime, endTiime, stage };
  }
  setProductInfo(shopId: number, producList: readonly Product[]): void {
    this.state = { ...this.state, shopId, producList };
  }

  getShopId = (): number => this.state.shopId;
  getCurIds = (): number[] => this.state.producList.map(({ id }) => id);
  private find = (id: number): Product | undefined => this.state.producList.find((product) => product.id === id);
  /** Purchases left for the player, and for all players. */
  getLave = (id: number): number => this.find(id)?.lave ?? 0;
  getAllLave = (id: number): number => this.find(id)?.allLave ?? 0;
  getCurStage = (): number => this.state.stage;
  getSeckillStartTime = (): number => this.state.startTime;
  getSeckillEndTime = (): number => this.state.endTiime;
  /** The state of the present stage: 1 before it, 2 while it sells, 3 after it. */
  getSeckillStatus(): number {
    const now = NetTimer.ins().getServerTime();
    if (now < this.state.startTime) return Seckill_Soon;
    return now <= this.state.endTiime ? Seckill_Running : Seckill_Over;
  }
  isSelling = (id: number): boolean => this.getSeckillStatus() === Seckill_Running && SeckillBuyCfg.ins().getStage(id) === this.state.stage;
  /** Something is left of the goods that are on sale now. */
  isHasSeckill = (): boolean => this.isOpen() && this.state.producList.some(({ id, lave, allLave }) => lave > 0 && allLave > 0 && this.isSelling(id));

  /** The activity that runs, 0 for none. */
  getActivityId = (): number => (this.isOpen() ? activity.id : 0);
  isOpen = (): boolean => activity.isOpen();
  getActivityStartTime = (): number => activity.startTime();
  getActivityEndTime = (): number => activity.endTime();
  getPlanId = (): number => activity.plan() || 1;
  /** 1 on the activity’s first day, by the server’s calendar. */
  getOpenDay = (): number => activity.day();
}
