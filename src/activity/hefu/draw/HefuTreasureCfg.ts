import { Activity_HefuTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { WheelTable } from '../../base/draw/WheelTable';

/** The wheel of a merged server. pending: its lucky tiers */
export class HefuTreasureCfg extends WheelTable {
  static ins = single(() => new HefuTreasureCfg());

  constructor() {
    super('hefu_xunbao', [Activity_HefuTreasure], { plan: 'plan_id' });
  }
}
