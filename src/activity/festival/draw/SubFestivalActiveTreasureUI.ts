/*
 * Feeds the shared wheel of EarnedWheelUI with the draws, steps and badge of an activity that
 * rewards daily play. The player's progress comes from the manager and the goals from
 * FestivalActiveTreasureCfg, both by the activity's id or kind of source. On top of the base's
 * drawing, refresh writes today's points and the time online.
 */
import { SN } from '../../../boot/SN';
import { Activity_FestivalNationalActiveTreasure } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { NetMsg_FESTIVALSCHOOLOPEN_onKaixueActiveLottryNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { FestivalActiveTreasureMgr, Source_Active, Source_Free, Source_Online } from '../../base/draw/FestivalActiveTreasureMgr';
import type { DrawSource } from './ActiveTreasureItem_IR';
import { EarnedWheelUI } from './EarnedWheelUI';
import { FestivalActiveTreasureCfg } from './FestivalActiveTreasureCfg';

/** A wheel for who plays every day. */
export class SubFestivalActiveTreasureUI extends EarnedWheelUI {
  /** Points of today. */
  declare currActivelabel: Label;
  /** Minutes online, and the next goal. */
  declare onlineTimeLabel: Label;
  protected readonly push = NetMsg_FESTIVALSCHOOLOPEN_onKaixueActiveLottryNty;

  protected get mgr(): FestivalActiveTreasureMgr {
    return FestivalActiveTreasureMgr.ins();
  }
  protected override get draws(): number {
    return this.mgr.getLeftCount(this.activityId);
  }
  protected override get dotType(): number {
    // One class serves two activities, and each has its own badge.
    return this.activityId === Activity_FestivalNationalActiveTreasure ? Badge.FestivalActiveTreasureTicket : Badge.WonderfulActiveTreasureTicket;
  }
  protected override get sources(): DrawSource[] {
    const sources = FestivalActiveTreasureCfg.ins().getAllCount(this.activityId);
    // The order here is the order of the lines: free, points, online. Each step gives one line,
    // and meeting its goal exactly counts as reached. All three kinds must be present in the
    // config's answer, or the map call throws.
    return [Source_Free, Source_Active, Source_Online].flatMap((kind) =>
      sources[kind]!.map(([need, count]) => ({
        text: SN.GS(`active_treasure_tip${kind}`).replace('PARAM1', String(need)),
        count,
        reached: this.mgr.getParam(kind) >= need,
      })),
    );
  }
  protected override refresh(): void {
    super.refresh();
    this.currActivelabel.text = String(this.mgr.getParam(Source_Active));
    this.refreshOnlineTime();
  }
  override update_1min(dt: number): void {
    super.update_1min(dt);
    this.playback.redraw(); // the minute may have earned a draw
  }
  private refreshOnlineTime(): void {
    const online = this.mgr.getParam(Source_Online);
    const goals = FestivalActiveTreasureCfg.ins()
      .getAllCount(this.activityId)
      [Source_Online]!.map(([minutes]) => minutes);
    // The first goal still above the time online, which relies on goals in rising order. With 10,
    // 30 and 60, 15 minutes show 15/30 and exactly 30 show 30/60; 75 find no higher goal, so the
    // last one is used and the time is capped to 60/60. Without goals both are 0.
    const next = goals.find((minutes) => minutes > online) ?? goals.at(-1) ?? 0;
    this.onlineTimeLabel.text = [Math.min(online, next), next].map((minutes) => minutes + SN.GS('fen')).join('/');
  }
}
