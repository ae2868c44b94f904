import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Info = Messages['FireworksNty'];
const empty = (): Info => ({ fireTimes: 0, canFireTimes: 0, gold: 0, gifts: [] });

/** Fireworks that the player earns by spending gold. */
export class FireworksGiftMgr {
  static ins = singleState(() => new FireworksGiftMgr());
  private info = empty();

  clear(): void {
    this.info = empty();
  }
  initFireworksInfo(info: Info): void {
    this.info = info;
  }
  getFireTimes = (): number => this.info.fireTimes;
  getCanFireTimes = (): number => this.info.canFireTimes;
  /** Spent gold that counts towards the next fireworks. */
  getGold = (): number => this.info.gold;
  getLeftFireTimes = (): number => this.info.canFireTimes - this.info.fireTimes;
  isGotGift = (id: number): boolean => this.info.gifts.includes(id);
}
