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
const activity = act(Activity_BgSeckillBuy, Activity_KaifuSeckillBuy);

/** The flash sale: its stage, and what is left of its goods. */
export class SeckillBuyMgr {
  static ins = singleState(() => new SeckillBuyMgr());
  private shopId = 0;
  private startTime = 0;
  private endTiime = 0;
  private stage = 0;
  private producList: readonly Product[] = [];

  /** The stage stays until the next one starts. */
  clear(): void {
    this.shopId = 0;
    this.producList = [];
  }
  setActInfo(shopId: number, startTime: number, endTime: number, stage: number): void {
    [this.shopId, this.startTime, this.endTiime, this.stage] = [shopId, startTime, endTime, stage];
  }
  setProductInfo(shopId: number, productList: readonly Product[]): void {
    this.shopId = shopId;
    this.producList = productList;
  }

  getShopId = (): number => this.shopId;
  getCurIds = (): number[] => this.producList.map(({ id }) => id);
  private find = (id: number): Product | undefined => this.producList.find((product) => product.id === id);
  /** Purchases left for the player, and for all players. */
  getLave = (id: number): number => this.find(id)?.lave ?? 0;
  getAllLave = (id: number): number => this.find(id)?.allLave ?? 0;
  getCurStage = (): number => this.stage;
  getSeckillStartTime = (): number => this.startTime;
  getSeckillEndTime = (): number => this.endTiime;
  /** 1 before the stage, 2 while it sells, 3 after it. */
  getSeckillStatus(): number {
    const now = NetTimer.ins().getServerTime();
    if (now < this.startTime) return Seckill_Soon;
    return now <= this.endTiime ? Seckill_Running : Seckill_Over;
  }
  isSelling = (id: number): boolean => this.getSeckillStatus() === Seckill_Running && SeckillBuyCfg.ins().getStage(id) === this.stage;
  /** Something is left of what is sold now. */
  isHasSeckill = (): boolean => this.isOpen() && this.producList.some(({ id, lave, allLave }) => lave > 0 && allLave > 0 && this.isSelling(id));

  /** 0 while neither runs. */
  getActivityId = (): number => (this.isOpen() ? activity.id : 0);
  isOpen = (): boolean => activity.isOpen();
  getActivityStartTime = (): number => activity.startTime();
  getActivityEndTime = (): number => activity.endTime();
  getPlanId = (): number => activity.plan() || 1;
  /** 1 on the activity’s first day, by the server’s calendar. */
  getOpenDay = (): number => activity.day();
}
