import { Activity_KuafuKFBZ, Activity_KuafuTTBZ } from '../../../ids/activities';
import { KfbzCfg } from '../kfbz/KfbzCfg';
import { TTBZCfg } from '../ttbz/TTBZCfg';
import { TXDYCfg } from '../txdy/TXDYCfg';
import type { CupCfg } from './CupCfg';

/** The bets of an event; without one, those of the tournament of all servers. */
export function cupCfg(activityId?: number): CupCfg {
  if (activityId === Activity_KuafuTTBZ) return TTBZCfg.ins();
  return activityId === Activity_KuafuKFBZ ? KfbzCfg.ins() : TXDYCfg.ins();
}
