import { SN } from '../../../boot/SN';
import { Activity_FestivalConsumeRank, Activity_WonderfulConsumeRank } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { DayRankTable } from '../../hefu/HefuRankTable';

/** The festival's activity comes first, then that of the wonderful activities. */
const ACTIVITIES = [Activity_FestivalConsumeRank, Activity_WonderfulConsumeRank, Activity_FestivalConsumeRank] as const;

/** What the places of who spends most during a festival win. */
export class FestivalConsumeRankCfg extends DayRankTable {
  static ins = single(() => new FestivalConsumeRankCfg('festival_consume_rankreward', ACTIVITIES));

  getActivityId = (): number => this.activityId;
  /** The condition that a place has besides the rank; empty for places that win nothing. */
  getCondStr(place: number): string {
    const id = this.getId(this.getPlan(), place);
    return id === undefined ? '' : SN.GS('festival_consumerank_condition').replace('CNT', String(this.getCond(id)));
  }
}
