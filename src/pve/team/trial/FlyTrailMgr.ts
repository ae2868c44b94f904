import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { MINUTE } from '../../../common/timeUnits';
import { Activity_PlayFlyTrail, Activity_PlayFlyTrail2 } from '../../../ids/activities';
import { Func_PlayActivityOpenNotice } from '../../../ids/functions';
import { LocalMsg_PLAYACTIVITY_Open } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import { Clock } from '../../../platform/Clock';
import { forThisLogin, singleState } from '../../../platform/single';
import { type Hours, sessionNow } from '../../../task/play/playActivities';

type Slot = Messages['FeishengshilianActInfoNty']['activityInfos'][number];
const SOON = 5 * MINUTE;
const now = (): number => NetTimer.ins().getServerTime();

/** The fly trail: twice a day teams fight a row of bosses, whose wounds last from fight to fight. */
export class FlyTrailMgr {
  static ins = singleState(() => new FlyTrailMgr());
  private info?: Messages['FeishengshilianInfoNty'];
  private slots: readonly Slot[] = [];

  clear(): void {
    this.info = undefined;
    this.slots = [];
  }
  initFlyTrailInfo(info: Messages['FeishengshilianInfoNty']): void {
    this.info = info;
  }
  initActivityInfos(slots: readonly Slot[]): void {
    this.slots = slots;
    if (!FuncMgr.ins().isFuncOpen(Func_PlayActivityOpenNotice)) return;
    const notice = (): void => {
      if (this.getIsOpen()) SN.DLM(LocalMsg_PLAYACTIVITY_Open, { activity_id: Activity_PlayFlyTrail });
    };
    Clock.ins().nextFrame(forThisLogin(notice));
  }

  /** Rewarded assists that are left. */
  getAssistTimes(): number {
    return this.info ? GlobalUtil.ins().getValue('feishengshilian_assist_count') - this.info.assisted : 0;
  }
  getHasEnter(): boolean {
    return !!this.info?.hadEnterAct;
  }
  /** The health of the boss that the role has come to. */
  getBossHp(): number {
    return this.info?.bossHp ?? 0;
  }
  getBossMaxHp(): number {
    return Math.max(this.info?.bossMaxHp ?? 1, 1);
  }
  getCurGuanqiaId(): number {
    return this.info?.guanqiaId ?? 0;
  }
  /** Teams that the role may still create. */
  getChallengeCnt(): number {
    return this.info?.remainCreateTeamCount ?? 1;
  }
  /** Rewarded challenges that are left. */
  getRemainTime(): number {
    return this.info?.remainTime ?? 0;
  }
  /** The bosses that are defeated. */
  getGuanqiaIds(): readonly number[] {
    return this.info?.guanqiaIds ?? [];
  }
  checkHasChallenge(id: number): boolean {
    return this.getGuanqiaIds().includes(id);
  }
  /** Bosses that the role itself has fought. */
  getSelfGuanqiaIds(): readonly number[] {
    return this.info?.guanqiaIds2 ?? [];
  }
  checkSelfHasChallenge(id: number): boolean {
    return this.getSelfGuanqiaIds().includes(id);
  }

  /** False before the server has told the times. */
  hasSlots(): boolean {
    return this.slots.length > 0;
  }
  private isWithin(activityId: number, before = 0): boolean {
    return this.slots.some((slot) => slot.activityId === activityId && slot.startTime - before <= now() && now() <= slot.endTime);
  }
  getIsOpenByActivityId(activityId: number): boolean {
    return this.isWithin(activityId);
  }
  /** One of its two activities runs. */
  getIsOpen(): boolean {
    return this.isWithin(Activity_PlayFlyTrail) || this.isWithin(Activity_PlayFlyTrail2);
  }
  /** The time from five minutes before a start until the end. */
  isOpenStartFiveMinute(): boolean {
    return this.isWithin(Activity_PlayFlyTrail, SOON) || this.isWithin(Activity_PlayFlyTrail2, SOON);
  }
  /** Server time in seconds, 0 when unknown. */
  getStartTimeByActivityId(activityId: number): number {
    return this.slots.find((slot) => slot.activityId === activityId)?.startTime ?? 0;
  }
  getEndTimeByActivityId(activityId: number): number {
    return this.slots.find((slot) => slot.activityId === activityId)?.endTime ?? 0;
  }
  getHours(): Hours | undefined {
    return sessionNow(this.slots.map(({ startTime, endTime }) => [startTime, endTime]));
  }
  /** Seconds until the next start of today, 0 when there is none. */
  getOpenRemainTime(): number {
    const isOver = now() > this.getEndTimeByActivityId(Activity_PlayFlyTrail);
    return Math.max(this.getStartTimeByActivityId(isOver ? Activity_PlayFlyTrail2 : Activity_PlayFlyTrail) - now(), 0);
  }
  /** The trial opens soon, so the HUD tells of it. */
  isFlyTrailTipVisible(): boolean {
    const left = this.getOpenRemainTime();
    return !this.getIsOpen() && left > 0 && left < MINUTE * GlobalUtil.ins().getValue('feishengshilian_forenotice_time');
  }
}
