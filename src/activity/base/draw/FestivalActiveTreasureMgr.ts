import { GlobalUtil } from '../../../common/GlobalUtil';
import { Activity_FestivalNationalActiveTreasure } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { FuliOnlineGiftMgr } from '../../../shop/fuli/FuliOnlineGiftMgr';
import { ActivityCalendarMgr } from '../../../task/lilian/calendar/ActivityCalendarMgr';
import { FestivalActiveTreasureCfg } from '../../festival/draw/FestivalActiveTreasureCfg';

type Push = Messages['KaixueActiveLottryNty'];
type Progress = Omit<Push, 'actId'>;

/** The sources of draws. */
export const Source_Free = 1;
export const Source_Online = 2;
export const Source_Active = 3;
const nothingYet: Progress = { day: 0, count: 0, remainFree: 0, gotCfgId: [] };

/** A wheel for who plays every day: minutes online and points of the day earn its draws. It turns at festivals and among the wonderful activities. */
export class FestivalActiveTreasureMgr {
  static ins = singleState(() => new FestivalActiveTreasureMgr());
  private festival = nothingYet;
  private wonderful = nothingYet;

  clear(): void {
    this.festival = this.wonderful = nothingYet;
  }
  initData({ actId, ...progress }: Push): void {
    if (actId === Activity_FestivalNationalActiveTreasure) this.festival = progress;
    else this.wonderful = progress;
  }
  private of(activityId: number): Progress {
    return activityId === Activity_FestivalNationalActiveTreasure ? this.festival : this.wonderful;
  }
  /** Draws already made. */
  getCount = (activityId: number): number => this.of(activityId).count;
  getFreeCount = (activityId: number): number => this.of(activityId).remainFree;
  /** The day of the activity, by which the prizes change. */
  getDay = (activityId: number): number => this.of(activityId).day;
  getGotItemIds = (activityId: number): readonly number[] => this.of(activityId).gotCfgId;
  getLeftCount = (activityId: number): number => this.timeAndActiveCount(activityId) + this.getFreeCount(activityId) - this.getCount(activityId);

  /** Draws earned by minutes and points. */
  timeAndActiveCount(activityId: number): number {
    return this.earned(FestivalActiveTreasureCfg.ins().getAllCount(activityId));
  }
  protected earned(sources: ReturnType<FestivalActiveTreasureCfg['getAllCount']>): number {
    const earned = [Source_Online, Source_Active].flatMap((kind) => sources[kind].filter(([needed]) => needed <= this.getParam(kind)));
    return earned.reduce((sum, [, draws]) => sum + draws, 0);
  }
  /** How far the player has come with a source. */
  getParam(kind: number): number {
    if (kind === Source_Free) return GlobalUtil.ins().getValue('activity_xunbao_free_count');
    if (kind === Source_Online) return Math.floor(FuliOnlineGiftMgr.ins().getOnlineTime() / 60);
    return kind === Source_Active ? ActivityCalendarMgr.ins().getActiveVal() : 0;
  }
}
