import { Activity_KaifuMagicLimitTimeUnlock } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

/** What a recharge unlocks, step by step. pending: all but the price of each step */
export class MagicLimitTimeUnlockCfg extends PlanTable<{ money: number }> {
  static ins = single(() => new MagicLimitTimeUnlockCfg('fm_limit_unlock', [Activity_KaifuMagicLimitTimeUnlock]));

  getMoney(id: number): number | undefined {
    return this.cell(id, 'money');
  }
}
