import type { RewardList } from '../../../common/item/records';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { MagicLimitTimeUnlockCfg } from './MagicLimitTimeUnlockCfg';

/** A system that recharging unlocks ahead of time, and rewards on the way. */
export class MagicLimitTimeUnlockMgr {
  static ins = singleState(() => new MagicLimitTimeUnlockMgr());
  private fromServer?: Messages['GenerateTotalRechargeNty'];

  clear(): void {
    delete this.fromServer;
  }
  initRechargeInfo(recharged: Messages['GenerateTotalRechargeNty']): void {
    this.fromServer = recharged;
  }
  getPlan = (): number => MagicLimitTimeUnlockCfg.ins().getPlan();
  /** Yuan that were recharged for it. */
  getRmb = (): number => this.fromServer?.rmb ?? 0;
  /** Everything may be taken, whatever was recharged. */
  getSpecialMark = (): boolean => !!this.fromServer?.specialMark;
  getRewards = (): readonly number[] => this.fromServer?.gifts ?? [];
  isInRewards = (id: number): boolean => this.getRewards().includes(id);

  getLastId = (): number => MagicLimitTimeUnlockCfg.ins().getIds().at(-1) ?? 0;
  /** The money that the last step takes; nothing without a plan. */
  getLastMoney = (): number | undefined => MagicLimitTimeUnlockCfg.ins().getMoney(this.getLastId());
  getLastReward = (): RewardList => MagicLimitTimeUnlockCfg.ins().getReward(this.getLastId());
  getPower = (): number => MagicLimitTimeUnlockCfg.ins().getPower(MagicLimitTimeUnlockCfg.ins().getIds()[0] ?? 0);

  isPaid = (id: number): boolean => this.getRmb() >= (MagicLimitTimeUnlockCfg.ins().getMoney(id) ?? Infinity);
  isAllCanGet = (): boolean => this.isPaid(this.getLastId());
  isDot = (id: number): boolean => !this.isInRewards(id) && (this.getSpecialMark() || this.isPaid(id));
}
