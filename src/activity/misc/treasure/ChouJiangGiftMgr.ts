/*
 * Keeps the bought gifts and the draws in hand as the server last pushed them, and answers
 * questions about the running gift activity. Plan, id and end time are not stored but asked of the
 * activity at each call, so ChouJiangGiftCfg picks its rows by the current plan.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { TakenList } from '../../../common/claim/TakenList';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_BgChouJiangGift, Activity_KaifuChouJiangGift } from '../../../ids/activities';
import { Func_ChouJiangGift } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { act, type ActivityHandle } from '../../base/act';

/**
 * Covers both activities that can carry the gifts, so callers need not know which one is running.
 */
const running = (): ActivityHandle => act(Activity_BgChouJiangGift, Activity_KaifuChouJiangGift);

/** Gifts bought for the draws that come with them, and the draws in hand. */
export class ChouJiangGiftMgr {
  static ins = singleState(() => new ChouJiangGiftMgr());
  private readonly gifts = new TakenList();
  private lotteryTimes = 0;

  static isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_ChouJiangGift) && running().isOpen();
  static getPlanId = (): number => running().plan();

  clear(): void {
    this.gifts.clear();
    this.lotteryTimes = 0;
  }
  /**
   * Replaces both values and adds nothing up: lotteryTimes is the whole number of draws in hand,
   * not those newly gained.
   */
  setLotteryGift({ gifts, lotteryTimes }: Messages['LotteryGiftNty']): void {
    this.gifts.init(gifts);
    this.lotteryTimes = lotteryTimes;
  }
  getActivityId = (): number => running().id;
  getGifts = (): number[] => this.gifts.all();
  isInGifts = (id: number): boolean => this.gifts.has(id);
  getLotteryTimes = (): number => this.lotteryTimes;
  /**
   * Rounds the remaining time down to whole seconds before it is made into text.
   */
  getOverTime = (): string => toCountDownTimeStr_Long(Math.floor(running().endTime() - NetTimer.ins().getServerTime()));
}
