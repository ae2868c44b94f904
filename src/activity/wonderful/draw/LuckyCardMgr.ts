import { SN } from '../../../boot/SN';
import { Activity_FestivalLuckyCard, Activity_WonderfulLuckyCard } from '../../../ids/activities';
import { Func_FestivalActivity, Func_WonderfulActivity } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';

const CARDS = 12;
const FACE_DOWN = -1;

/** Cards that are turned over for gold that was spent, at a festival or among the wonderful activities. */
export class LuckyCardMgr {
  static ins = singleState(() => new LuckyCardMgr());
  private info = SN.PBMSG('LuckyDrawInfo');

  clear(): void {
    this.info = SN.PBMSG('LuckyDrawInfo');
  }
  initInfo(info: Messages['LuckyDrawInfo']): void {
    this.info = info;
  }
  /** Draws that were earned. */
  getTotalCount = (): number => this.info.totalTimes;
  getUsedCount = (): number => this.info.alreadyTimes;
  getLeftCount = (): number => this.info.totalTimes - this.info.alreadyTimes;
  /** Gold that was spent. */
  getGold = (): number => this.info.gold;
  isGot = (id: number): boolean => this.info.getReward.includes(id);
  /** The reward that a card has shown; -1 while it lies face down. */
  getId = (position: number): number => this.info.reward.find(({ ck }) => ck === position)?.cv ?? FACE_DOWN;
  isZeroCard = (): boolean => this.info.reward.length === 0;
  isGotAll = (): boolean => this.info.reward.length >= CARDS;
  getLeftCanFanpai = (): number => Math.max(0, CARDS - this.info.reward.length);
  /** The activity that runs; the wonderful one goes first. */
  getActivityId(): number {
    const runs = ActivityMgr.ins().isActivityOpen;
    return !runs(Activity_WonderfulLuckyCard) && runs(Activity_FestivalLuckyCard) ? Activity_FestivalLuckyCard : Activity_WonderfulLuckyCard;
  }
  getFuncIdByActivityId = (activityId: number): number =>
    activityId === Activity_FestivalLuckyCard ? Func_FestivalActivity : Func_WonderfulActivity;
}
