import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The fly trail. pending: all but the server's word */
export class FlyTrailMgr {
  static ins = singleState(() => new FlyTrailMgr());
  protected info?: Messages['FeishengshilianInfoNty'];
  protected slots: Messages['FeishengshilianActInfoNty']['activityInfos'] = [];

  clear(): void {
    this.slots = [];
  }
  initFlyTrailInfo(info: Messages['FeishengshilianInfoNty']): void {
    this.info = info;
  }
  initActivityInfos(slots: Messages['FeishengshilianActInfoNty']['activityInfos']): void {
    this.slots = slots;
  }
  /** One of its two activities runs. */
  getIsOpen(): boolean {
    return false;
  }
  getIsOpenByActivityId(_activityId: number): boolean {
    return false;
  }
  /** Server time in seconds, 0 when unknown. */
  getEndTimeByActivityId(_activityId: number): number {
    return 0;
  }
  /** It opens soon. */
  isFlyTrailTipVisible(): boolean {
    return false;
  }
  /** Seconds. */
  getOpenRemainTime(): number {
    return 0;
  }
}
