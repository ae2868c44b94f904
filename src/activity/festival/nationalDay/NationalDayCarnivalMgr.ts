/*
 * Keeps what the player recharged and which rewards were taken, and works out the points from the
 * recharges on demand. init replaces both values together and clear runs it with nothing, so no
 * points have to be stored or reset apart. The steps come from NationalDayCarnivalCfg.
 */
import { TakenList } from '../../../common/claim/TakenList';
import { Activity_FestivalNationalDayCarnival, Activity_WonderfulNationalDayCarnival } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { runningOf } from '../../base/ActivityTimes';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import { carnivals, NationalDayCarnivalCfg } from './NationalDayCarnivalCfg';

/** The carnival of the national day: recharging brings points, and these rewards. */
export class NationalDayCarnivalMgr {
  static ins = singleState(() => new NationalDayCarnivalMgr());
  private rmb = 0;
  private readonly received = new TakenList();

  clear(): void {
    this.init(0, []);
  }
  /** `rmb`: what was recharged, in yuan. */
  init(rmb: number, receiveIds: readonly number[]): void {
    this.rmb = rmb;
    this.received.init(receiveIds);
  }
  getRmb = (): number => this.rmb;
  getReceiveIds = (): number[] => this.received.all();
  isGot = (id: number): boolean => this.received.has(id);
  /** The points of all steps that the recharges reach. */
  getHighPoint(): number {
    const cfg = NationalDayCarnivalCfg.ins();
    // A step without an amount counts as Infinity and is not reached by a finite sum.
    const reached = cfg.getAllRechIds().filter((id) => this.rmb >= (cfg.getRmb(id) ?? Infinity));
    // Steps add up: with 5 points at 10 yuan and 20 at 50, 60 yuan give 25 points and 49 give 5.
    return reached.reduce((sum, id) => sum + cfg.getPoint(id), 0);
  }
  getActivityId = (): number => runningOf(carnivals);
  isOpen = (): boolean => FWActivityUtil.isOpen(Activity_FestivalNationalDayCarnival, Activity_WonderfulNationalDayCarnival);
}
