import { act } from '../../activity/base/act';
import { Activity_KaifuLimitTimePushGift, Activity_KaifuPetGift } from '../../ids/activities';
import { single } from '../../platform/single';
import { CommonGiftMgr } from './CommonGiftMgr';
import { PetGiftCfg } from './PetGiftCfg';

/** The column `type` of the table "exclusive_aux_gift_open_cond". */
export const ExclusiveGiftType = { PetGift: 1, LimitTimePushGift: 2 } as const;

/** Gifts around the player's pets, and others that the server offers for a short time. */
export class PetGiftMgr {
  static ins = single(() => new PetGiftMgr());

  getAllOpenIds(type: number): number[] {
    const cfg = PetGiftCfg.ins();
    return cfg.getAllIds(type).filter((id) => act(cfg.getActivityId(id)).plan() === id);
  }
  /** Gifts of both types stand in one table, and a server may tell of each under either activity. */
  isBought(id: number): boolean {
    return [Activity_KaifuPetGift, Activity_KaifuLimitTimePushGift].some((activityId) => CommonGiftMgr.ins().isInCommonGift(activityId, id));
  }
  /** A gift of this `ExclusiveGiftType` is offered and not bought yet. */
  isPetGiftOpen(type: number): boolean {
    return this.getAllOpenIds(type).some((id) => !this.isBought(id));
  }
  /** Server time in seconds, 0 when none is offered. */
  getEndTime(type: number): number {
    return Math.max(0, ...this.getAllOpenIds(type).map((id) => act(PetGiftCfg.ins().getActivityId(id)).endTime()));
  }
}
