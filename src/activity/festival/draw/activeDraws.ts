import { FestivalActiveTreasureMgr } from '../../base/draw/FestivalActiveTreasureMgr';
import { act } from '../../base/act';
import { NationalActiveTreasureMgr } from './NationalActiveTreasureMgr';

const PLAN_NATIONAL = 8;
/** Draws in hand of the wheel for who plays every day. */
export const activeDraws = (activityId: number): number =>
  (act(activityId).plan() === PLAN_NATIONAL ? NationalActiveTreasureMgr : FestivalActiveTreasureMgr).ins().getLeftCount(activityId);
