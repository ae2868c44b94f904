import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';
import { PerActivity } from '../../base/PerActivity';

type Info = Messages['HolidayContinuousConsumeNty'];

/** On how many days of a festival the player has spent enough gold. */
export class FestivalContinueConsumeMgr {
  static ins = singleState(() => new FestivalContinueConsumeMgr());
  private readonly infos = new PerActivity((): Info => ({ actId: 0, gold: 0, day: 0, maxDay: 0 }));

  clear(): void {
    this.infos.clear();
  }
  updateInfo(info: Info): void {
    this.infos.set(info.actId, info);
  }
  getTodayGold = (activityId: number): number => this.infos.get(activityId).gold;
  getDay = (activityId: number): number => this.infos.get(activityId).day;
  /** The longest run of days so far, by which the rewards go. */
  getMaxDay = (activityId: number): number => this.infos.get(activityId).maxDay;
  isGotGift = (id: number, activityId: number): boolean => ActivityMgr.ins().isInActivityIdList(activityId, id);
}
