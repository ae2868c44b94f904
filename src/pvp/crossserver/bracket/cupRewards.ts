import { Activity_KuafuTTBZ } from '../../../ids/activities';
import { TTBZCfg } from '../ttbz/TTBZCfg';
import { TXDYCfg } from '../txdy/TXDYCfg';
import type { CupCfg } from './CupCfg';

/** The bets of an event; without one, those of the tournament of all servers. pending: those of the overlords' */
export const cupCfg = (activityId?: number): CupCfg => (activityId === Activity_KuafuTTBZ ? TTBZCfg.ins() : TXDYCfg.ins());
