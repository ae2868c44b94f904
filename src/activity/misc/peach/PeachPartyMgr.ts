import { Activity_BgPeachParty, Activity_KaifuPeachParty } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { act, type ActivityHandle } from '../../base/act';
import { PeachPartyCfg, type TimesReward } from './PeachPartyCfg';
import { PeachType } from './PeachPartyUtil';

type Info = NonNullable<Messages['PeachUserInfoNty']['info']>;
const noInfo = (): Info => ({ pickTimes: 0, gifts: [], peach: [], freeFertilizationTimes: 0 });

export const peachParty = (): ActivityHandle => act(Activity_BgPeachParty, Activity_KaifuPeachParty);

/** The player's tree in the peach party. */
export class PeachPartyMgr {
  static ins = singleState(() => new PeachPartyMgr());
  private info = noInfo();

  clear(): void {
    this.info = noInfo();
  }
  setPeachUserInfo(info: Info | null): void {
    this.info = info ?? noInfo();
  }

  getNowPickCount = (): number => this.info.pickTimes;
  /** Rewards for picking that were taken. */
  getPeachGifts = (): readonly number[] => this.info.gifts;
  /** The grade of each peach by its place, from 0 on. */
  getPeachsInfo = (): Info['peach'] => this.info.peach;
  getPeachFreeFertilizationTimes = (): number => this.info.freeFertilizationTimes;

  isOpen = (): boolean => peachParty().isOpen();
  getActivityId = (): number => peachParty().id;
  getPlanId = (): number => peachParty().plan();
  isGiftCanGet = ({ id, times }: TimesReward): boolean => this.getNowPickCount() >= times && !this.getPeachGifts().includes(id);
  isHasGiftCanGet = (): boolean => PeachPartyCfg.ins().getTimeRewardCnf(this.getPlanId()).some(this.isGiftCanGet);
  /** All peaches are ripe; so too before the server has told of any. */
  isAllPeachMaxLv = (): boolean => this.getPeachsInfo().every(({ cv }) => cv >= PeachType.xian);
}
