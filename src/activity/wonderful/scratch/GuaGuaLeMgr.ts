import { NetTimer } from '../../../app/NetTimer';
import { getDiffDays } from '../../../common/dateTexts';
import type { RewardList } from '../../../common/item/records';
import { Activity_BgGuaGuaLe, Activity_KaifuGuaGuaLe } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { act, type ActivityHandle } from '../../base/act';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { GuaGuaLeCfg } from './GuaGuaLeCfg';

/** Scratch cards for spent gold, nine to a board. */
export class GuaGuaLeMgr {
  static ins = singleState(() => new GuaGuaLeMgr());
  readonly maxCount = 9;
  /** Gold spent while the activity runs. */
  private consumeVal = 0;
  private personCardNum = 0;
  private usedTimes = 0;
  /** The rewards that were uncovered, by card. */
  private readonly cards = new Map<number, number>();

  clear(): void {
    this.consumeVal = this.personCardNum = this.usedTimes = 0;
    this.clearCards();
  }
  /** Forgets the cards, for a new board. */
  clearCards(): void {
    this.cards.clear();
  }
  initData(info: Messages['GuagualeNty']): void {
    this.consumeVal = info.consume;
    this.setData(info);
  }
  setData({ num, count, cards }: Messages['GuagualeRes']): void {
    this.personCardNum = num;
    this.usedTimes = count;
    for (const { ck, cv } of cards) this.cards.set(ck, cv);
  }

  /** The prize of a card; 0 while it is covered. */
  getCfgIdByIdx = (idx: number): number => this.cards.get(idx) ?? 0;
  isMaxCardsReward = (): boolean => this.cards.size >= this.maxCount;
  getUsedGuaTimes = (): number => this.usedTimes;
  getCosumeVal = (): number => this.consumeVal;
  getPersonCardNum = (): number => this.personCardNum;
  /** How many cards the player can scratch. */
  getLeftTimes = (): number => GuaGuaLeCfg.ins().getGuaTimes(this.consumeVal) - this.usedTimes;

  /** The activity that runs; that of the server's opening goes first. */
  private get activity(): ActivityHandle {
    return act(Activity_KaifuGuaGuaLe, Activity_BgGuaGuaLe);
  }
  getActivityId = (): number => this.activity.id;
  isOpen = (): boolean => this.activity.isOpen();
  getPlanId = (): number => this.activity.plan();
  /** The big prize, which goes by the day of the server on which the activity began. */
  getBigReward(): RewardList {
    const since = getDiffDays(NetTimer.ins().getServerTime(), this.activity.startTime());
    return GuaGuaLeCfg.ins().getBigReward(this.getPlanId(), Math.max(KaifuActivityMgr.ins().getOpenServerDays() - since, 1));
  }
}
